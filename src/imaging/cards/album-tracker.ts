/*
 * Draws the stream figures of an album as a chart picture on a canvas: a head with title and sum,
 * a row for each track, and a total band. `drawTracker` makes its own surface and returns the
 * finished image, while `trackerPainter` loads the parts once and returns a function for a pen the
 * caller owns. Both await `trackerParts` before `paintTracker`, because text is measured in the
 * loaded font to choose sizes. The painting functions share one brush, which joins the pen to the
 * colours and font, so the font left on the pen by one step is what the next one measures with.
 */
import { drawingSurface } from '../../platform/pictures';
import { type CardFont, cardFont } from './card-font';
import { clearest, contrast, legible } from './legible';
import { imageFrom, roundRect } from './shapes';
import { cutText, fitColumn, write } from './text';

type Pen = CanvasRenderingContext2D;

/** Streams of one track, or of all of them. */
export interface Tracked {
  /** This week, or on an average day of it. */
  now: number;
  /**
   * Negative for a loss. Zero counts as a gain, both in sign and in colour.
   */
  change: number;
  /** The change in percent, or null if there were no streams before. */
  percent: number | null;
  lifetime: number;
}

export interface TrackerCard {
  title: string;
  artist: string;
  cover: string;
  /** The service, such as "Soundify", or "Total". */
  platform: string;
  /** "Mar. wk3 · 2031" */
  when: string;
  /**
   * Chooses the heading of the first figure column and nothing else; the figures are not
   * converted.
   */
  isDaily: boolean;
  /** `line` stands below the title: "ft. Ida Marlow". It may be empty. */
  tracks: readonly (Tracked & { title: string; line: string })[];
  /**
   * Printed as given, not added up from `tracks`, so the caller keeps the two in agreement.
   */
  sum: Tracked;
}

/** The colours of the ground, boxes, text, faint text and lines, and of text on the accent colour. */
const theme = (bg: string, panel: string, text: string, dim: string, rule: string, onAccent: string) => ({
  bg,
  panel,
  text,
  dim,
  rule,
  onAccent,
});

/**
 * The last colour of each theme is a first choice: `coloursOf` replaces it when its contrast with
 * the fill is below 4.
 */
export const THEMES = {
  black: theme('#0a0a0a', '#171717', '#ffffff', '#8c8c8c', '#2b2b2b', '#0a0a0a'),
  charcoal: theme('#15151c', '#20202a', '#ffffff', '#8f8fa2', '#32323f', '#15151c'),
  midnight: theme('#080d1a', '#101829', '#ffffff', '#7f8ba6', '#1e293f', '#080d1a'),
  plum: theme('#150b1e', '#20122c', '#ffffff', '#9a7fb0', '#33204a', '#150b1e'),
  paper: theme('#f6f2ea', '#e7e0d4', '#141414', '#6d6d6d', '#d2cabc', '#141414'),
  white: theme('#ffffff', '#f0f0f0', '#0d0d0d', '#767676', '#dcdcdc', '#0d0d0d'),
};

export interface TrackerStyle {
  theme: keyof typeof THEMES;
  /** "#rrggbb" */
  accent: string;
  /** Whether the cover is shown. */
  cover: boolean;
}

/** What has to be loaded before the picture can be drawn. */
export interface TrackerParts {
  font: CardFont;
  cover: HTMLImageElement | null;
}

/**
 * Loads font and cover side by side, and rejects if either load does. The capitals are passed as
 * well because the head prints title and artist in capitals, which can bring in letters the
 * originals lack: "ß" becomes "SS".
 */
export async function trackerParts({ title, artist, cover, tracks }: TrackerCard): Promise<TrackerParts> {
  const words = tracks.map(({ title, line }) => title + line).join('');
  const [font, picture] = await Promise.all([
    cardFont(`${title}${artist}${words}${title.toUpperCase()}${artist.toUpperCase()} +−—%,0123456789`),
    imageFrom(cover),
  ]);
  return { font, cover: picture };
}

const WIDTH = 1080;
const LEFT = 48;
const RIGHT = WIDTH - LEFT;
/** Where the tracks begin. */
const TABLE = 484;
/** The right edges of the columns. */
const COLUMNS = { now: 580, change: 744, percent: 872, lifetime: RIGHT };
const TITLES = 94;
const GAP = 14;
const WIDEST_TITLE = 466;
const BAND = 64;

/**
 * One track with a `line` makes every row 86 high, so that the top of a row stays a plain multiple
 * of its place.
 */
const rowHeight = ({ tracks }: TrackerCard): number => (tracks.some(({ line }) => line) ? 86 : 74);

/** The size of the picture in pixels. */
export const trackerSize = (card: TrackerCard): [width: number, height: number] => [
  WIDTH,
  TABLE + 144 + card.tracks.length * rowHeight(card),
];

/** The picture as a PNG data URL. The watermark stands in a band of its own below it. */
export async function drawTracker(
  card: TrackerCard,
  style: TrackerStyle,
  hasWatermark: boolean,
): Promise<string> {
  const parts = await trackerParts(card);
  const [width, height] = trackerSize(card);
  const { pen, write: finish } = drawingSurface(width, height + (hasWatermark ? BAND : 0));
  // Paints `height` pixels and no more, so the watermark band below needs a ground of its own. It
  // also leaves the baseline on alphabetic, which the watermark text relies on.
  paintTracker(pen, card, style, parts);
  if (hasWatermark) {
    pen.fillStyle = '#090909';
    pen.fillRect(0, height, width, BAND);
    pen.font = parts.font(800, 18);
    pen.fillStyle = 'rgba(255,255,255,.58)';
    pen.textAlign = 'center';
    write(pen, 'CVT · CORVANTA SIMULATOR', width / 2, height + BAND - 24);
  }
  return finish('image/png');
}

/** Loads what the picture needs, and returns what draws it. */
export async function trackerPainter(card: TrackerCard, style: TrackerStyle): Promise<(pen: Pen) => void> {
  // Awaited here so that the returned function is synchronous and can be called repeatedly without
  // loading again. It reads `card` and `style` at each call, as they are not copied.
  const parts = await trackerParts(card);
  return (pen) => paintTracker(pen, card, style, parts);
}

/** The streams of an album, track by track, as fans of charts post them. */
function paintTracker(pen: Pen, card: TrackerCard, style: TrackerStyle, parts: TrackerParts): void {
  const [width, height] = trackerSize(card);
  const { bg } = THEMES[style.theme];
  // Set once for the whole picture, as `say` does not set it: the y of each text is its baseline.
  pen.textBaseline = 'alphabetic';
  pen.fillStyle = bg;
  pen.fillRect(0, 0, width, height);
  const brush = brushFor(pen, style, parts.font);
  paintHead(brush, card, style.cover, parts.cover);
  paintTable(brush, card);
}

interface Lettering {
  weight: number;
  size: number;
  colour: string;
  align?: 'left' | 'right' | 'center';
}

type Brush = ReturnType<typeof brushFor>;

/** The colours of the picture, made strong enough to be read on any of the grounds. */
function coloursOf({ theme, accent }: Pick<TrackerStyle, 'theme' | 'accent'>) {
  const colours = THEMES[theme];
  // The fill is worked out first, because text on the accent is checked against this colour and
  // not against the accent used for lettering. The two can differ, since the fill passes its own
  // limit of 1.3.
  const fill = legible(accent, colours.bg, 1.3);
  return {
    ...colours,
    accent: legible(accent, colours.bg),
    fill,
    onAccent: contrast(colours.onAccent, fill) >= 4 ? colours.onAccent : clearest(fill, '#ffffff', '#0a0a0a'),
    up: legible('#4ade80', colours.bg),
    down: legible('#fb7185', colours.bg),
  };
}

function brushFor(pen: Pen, style: TrackerStyle, font: CardFont) {
  return {
    pen,
    font,
    ...coloursOf(style),
    box(colour: string, x: number, y: number, width: number, height: number) {
      pen.fillStyle = colour;
      pen.fillRect(x, y, width, height);
    },
    // Sets font, colour and alignment at every call, so no text depends on the one before. The
    // font stays on the pen afterwards, and `paintHead` measures with it.
    say(text: string, x: number, y: number, { weight, size, colour, align = 'left' }: Lettering) {
      pen.font = font(weight, size);
      pen.fillStyle = colour;
      pen.textAlign = align;
      write(pen, text, x, y);
    },
  };
}

function paintHead(brush: Brush, card: TrackerCard, hasCover: boolean, cover: HTMLImageElement | null): void {
  const { pen, font, say, box, accent, fill, onAccent, panel, dim } = brush;
  const line = { weight: 700, size: 25, colour: accent };
  say(card.platform.toUpperCase(), LEFT, 64, line);
  say(card.when, RIGHT, 64, { ...line, align: 'right' });

  const artist = (card.artist || 'Artist').toUpperCase();
  // With a cover, the artist stands in the frame that `paintCover` draws instead.
  if (!hasCover) say(artist, RIGHT, 126, { weight: 800, size: 24, colour: dim, align: 'right' });

  const left = hasCover ? 310 : LEFT;
  const top = hasCover ? 104 : 144;
  const width = RIGHT - left;
  const sized = (text: string, sizes: readonly [number, number], room: number) =>
    fitColumn(pen, [text], { font, weight: 900, sizes, width: room });

  const title = (card.title || 'Album').toUpperCase();
  const size = sized(title, [56, 26], width);
  const inTitle = { weight: 900, size, colour: accent, align: 'right' } as const;
  say(cutText(pen, title, width), RIGHT, top + size - 6, inTitle);

  // The boxes move up when the title is set smaller. With a cover and size 56, the bar begins at
  // 104 + 56 + 16 = 176 and the totals at 278.
  const bar = top + size + 16;
  const change = signed(card.sum.change);
  const changeSize = sized(change, [62, 26], width - 40);
  box(fill, left, bar, width, 88);
  say(change, left + width / 2, bar + 63, {
    weight: 900,
    size: changeSize,
    colour: onAccent,
    align: 'center',
  });

  const totals = bar + 102;
  // Fills what is left down to 336, the lower edge of the cover: from 278 that is 58, and with a
  // title of size 26 it is 88. Without a cover the totals can begin at 318, and the minimum of 56
  // applies.
  const height = Math.max(56, 336 - totals);
  const middle = totals + height / 2;
  box(panel, left, totals, width, height);
  say('total streams:', left + 22, middle + 9, { weight: 700, size: 24, colour: dim });
  const sum = grouped(card.sum.lifetime);
  // The label is measured in the font the `say` above has just left on the pen, so nothing may
  // come between them. The 58 is a margin of 22 at either end and 14 between label and sum.
  const sumSize = sized(sum, [46, 20], width - pen.measureText('total streams:').width - 58);
  say(sum, RIGHT - 22, middle + 15, { weight: 900, size: sumSize, colour: accent, align: 'right' });
  // Last, because the frame around the name reaches a little over the boxes.
  if (hasCover) paintCover(brush, artist, cover);
}

function paintCover(brush: Brush, artist: string, cover: HTMLImageElement | null): void {
  const { pen, font, say, box, accent, panel, bg, text } = brush;
  const square = [LEFT, 104, 232, 232] as const;
  // Clipping is undone by `restore`; without it the frame and the table would be cut to the
  // rounded square. The image is scaled to 232 by 232 whatever its proportions, and with no cover
  // the square stays empty.
  pen.save();
  roundRect(pen, square, 22, panel);
  pen.clip();
  if (cover) pen.drawImage(cover, ...square);
  pen.restore();

  // Reaches 8 pixels left of the cover and to x = 312, past the boxes that begin at 310. Its
  // centre is 40 + 272 / 2 = 176, where the name is written.
  const band = [40, 290, 272, 58] as const;
  box(bg, ...band);
  pen.strokeStyle = accent;
  pen.lineWidth = 3;
  pen.strokeRect(...band);
  const size = fitColumn(pen, [artist], { font, weight: 900, sizes: [25, 13], width: 246 });
  say(cutText(pen, artist, 246), 176, 328, { weight: 900, size, colour: text, align: 'center' });
}

/** The figures of a row as they are printed. */
const printed = ({ now, change, percent, lifetime }: Tracked) => ({
  now: grouped(now),
  change: signed(change),
  percent: inPercent(percent),
  lifetime: grouped(lifetime),
});

function paintTable(brush: Brush, card: TrackerCard): void {
  const { pen, font, say, box, accent, fill, onAccent, text, dim, up, down } = brush;
  const rows = card.tracks.map(printed);
  const sum = printed(card.sum);
  // The sum is measured together with the tracks, so that a column has one size from the first row
  // to the total.
  const all = [...rows, sum];
  const column = (of: keyof typeof sum, weight: number, sizes: [number, number], width: number) => ({
    x: COLUMNS[of],
    weight,
    size: fitColumn(
      pen,
      all.map((row) => row[of]),
      { font, weight, sizes, width },
    ),
  });
  const now = column('now', 900, [27, 15], 190);
  // This width and the two below are the distance to the previous column less 14: 744 − 580 − 14 =
  // 150.
  const change = column('change', 800, [24, 13], 150);
  const percent = column('percent', 800, [24, 13], 114);
  const lifetime = column('lifetime', 800, [25, 13], 146);

  const head = { weight: 800, size: 21, colour: accent } as const;
  say('track', TITLES, 460, head);
  say(card.isDaily ? 'daily streams' : 'weekly streams', now.x, 460, { ...head, align: 'right' });
  say('change', change.x, 460, { ...head, align: 'right' });
  say('%change', percent.x, 460, { ...head, align: 'right' });
  say('total', lifetime.x, 460, { ...head, align: 'right' });

  const high = rowHeight(card);
  // The headings left another font on the pen, so the figures' own is set before measuring. With a
  // widest figure of 120, titles get 580 − 120 − 14 − 94 = 352. The 0 keeps the maximum finite
  // when there are no tracks.
  pen.font = font(now.weight, now.size);
  const widest = Math.max(0, ...rows.map((row) => pen.measureText(row.now).width));
  // A long title ends before the figures.
  const titles = Math.min(WIDEST_TITLE, now.x - widest - GAP - TITLES);
  card.tracks.forEach((track, place) => {
    const top = TABLE + place * high;
    const base = top + (track.line ? 38 : Math.round(high / 2) + 9);
    dashes(brush, top);
    say(String(place + 1), LEFT, base, { weight: 700, size: 19, colour: dim });
    // Needed although `say` sets the same font: `cutText` runs first, as its argument, and has to
    // measure in it.
    pen.font = font(900, 26);
    say(cutText(pen, track.title, titles), TITLES, base, { weight: 900, size: 26, colour: text });
    pen.font = font(700, 18);
    say(cutText(pen, track.line, titles), TITLES, base + 26, { weight: 700, size: 18, colour: dim });
    const row = rows[place]!;
    // Taken from the change for both figures, so the percentage has the same colour even when it
    // is a dash.
    const tone = track.change < 0 ? down : up;
    const figure = (words: string, { x, weight, size }: typeof now, colour: string) =>
      say(words, x, base, { weight, size, colour, align: 'right' });
    figure(row.now, now, text);
    figure(row.change, change, tone);
    figure(row.percent, percent, tone);
    figure(row.lifetime, lifetime, text);
  });

  // Also the end of the last row. The band is 96 high, which leaves 48 of the 144 in `trackerSize`
  // as ground below it.
  const band = TABLE + card.tracks.length * high;
  box(fill, 0, band, WIDTH, 96);
  say('Total', LEFT, band + 60, { weight: 900, size: 29, colour: onAccent });
  for (const [words, { x, size }] of [
    [sum.now, now],
    [sum.change, change],
    [sum.percent, percent],
    [sum.lifetime, lifetime],
  ] as const)
    say(words, x, band + 60, { weight: 900, size, colour: onAccent, align: 'right' });
}

function dashes({ pen, rule }: Brush, y: number): void {
  pen.strokeStyle = rule;
  pen.lineWidth = 2;
  pen.setLineDash([3, 7]);
  pen.beginPath();
  pen.moveTo(LEFT, y);
  pen.lineTo(RIGHT, y);
  pen.stroke();
  // Back to solid lines, or the frame around the name would be dashed when the same pen is painted
  // on again.
  pen.setLineDash([]);
}

/** "1 500 000", as charts print it. */
export const grouped = (amount: number): string =>
  String(Math.round(amount) || 0).replace(/\B(?=(\d{3})+(?!\d))/g, ' ');

/**
 * The sign is chosen before rounding, so 0 gives "+0" but −0.4 gives "−0". `grouped` gets the
 * absolute value, so that no second minus appears: −1500 becomes "−1 500".
 */
export const signed = (amount: number): string => (amount < 0 ? '−' : '+') + grouped(Math.abs(amount));

/** "+12,50%", or a dash if there is nothing to compare with. */
export const inPercent = (share: number | null): string =>
  share === null || !Number.isFinite(share)
    ? '—'
    : `${share < 0 ? '−' : '+'}${Math.abs(share).toFixed(2).replace('.', ',')}%`;
