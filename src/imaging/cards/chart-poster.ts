/*
 * Makes chart posters in two stages, so that a post holds a few lines of JSON and not a whole
 * drawing. The first stage reads the shared state and freezes the date, the streak and the
 * shortened rows behind a mark. The second stage finds the mark, parses the JSON and builds an SVG
 * from it without reading the state, so an old poster keeps its date and figures as the career
 * goes on.
 */
import { dateInFull } from '../../core/calendar';
import type { ChartAlbum, ChartSong, ChartWeek } from '../../core/record/chart';
import { state } from '../../core/state';
import { isRightToLeft } from '../right-to-left';

type Chart = 'hot100' | 'top200';
type Entry = ChartSong | ChartAlbum;

/** The contents of a poster. */
interface Poster {
  chart: Chart;
  /** "JANUARY 8, 2024" */
  date: string;
  /** The weeks that the leader has spent at number one. */
  weeks: number;
  rows: { title: string; artist: string; isPlayer: boolean; lastRank: number }[];
}

/**
 * Ten rows of 72 exactly fill the space from the header's end at 220 to the footer at 940. More
 * rows would run into the footer.
 */
const ROWS = 10;
/**
 * Saved posts begin with this text. If it changes, their posters are no longer recognised and are
 * returned as plain text.
 */
const MARK = 'chart-poster:';

/**
 * Creates a poster of the week's top songs, for a post whose number one has no cover. Returns a short text that the
 * post stores instead of a picture. `drawnPicture` turns it into one.
 */
export function generateChartImage(chart: Chart, week: ChartWeek<Entry> = []): string {
  // Names are put in capitals before they are cut, because capitals can be longer: "ß" becomes
  // "SS". A missing last rank becomes 0, which `row` shows as a dash.
  const poster: Poster = {
    chart,
    date: dateInFull(state.date).toUpperCase(),
    weeks: weeksAtTop(chart, week[0]),
    rows: week.slice(0, ROWS).map(({ title, artist, isPlayer, lastRank }) => ({
      title: cut((title || 'Unknown').toUpperCase(), 26),
      artist: cut(artist || 'Unknown', 32),
      isPlayer: Boolean(isPlayer),
      lastRank: lastRank ?? 0,
    })),
  };
  return MARK + JSON.stringify(poster);
}

/** The picture for a stored text. Posters are drawn; anything else is a picture already. */
export function drawnPicture(picture: string): string {
  if (!picture.startsWith(MARK)) return picture;
  let drawing: string;
  try {
    // Nothing checks the shape of the parsed value, so the drawing has to be inside the `try` too:
    // valid JSON without a list of rows only fails there.
    drawing = drawPoster(JSON.parse(picture.slice(MARK.length)));
  } catch {
    // Restored backups can contain any text, which is then treated as a missing picture.
    return picture;
  }
  // `btoa` throws on characters above 255, such as "—" and "…", so the drawing is first turned
  // into UTF-8 bytes, with one character for each.
  const bytes = new TextEncoder().encode(drawing);
  return `data:image/svg+xml;base64,${btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))}`;
}

/** How many weeks in a row this entry has been number one, including the current one. */
function weeksAtTop(chart: Chart, leader: Entry | undefined): number {
  const printed: ChartWeek<Entry>[] = state.chartHistory[chart];
  // IDs are compared as text, so 7 and "7" are the same entry. Without an ID, the title and the
  // artist must both match.
  const isLeader = (entry: Entry | undefined) =>
    entry?.id === undefined
      ? entry?.title === leader?.title && entry?.artist === leader?.artist
      : String(entry.id) === String(leader?.id);
  // This is -1 if the entry has led every printed week, so five weeks give 5 - 1 + 1 = 5. If
  // another entry leads the newest printed week, the result would be 0, and the badge shows 1
  // instead.
  const since = printed.findLastIndex((week) => !isLeader(week[0]));
  return Math.max(1, printed.length - 1 - since);
}

function cut(text: string, most: number): string {
  // Spreading keeps both halves of an emoji together. The "…" counts as a letter: with a limit of
  // 26, a text of 27 becomes 25 letters and the mark.
  const letters = [...text];
  return letters.length > most ? `${letters.slice(0, most - 1).join('')}…` : text;
}

const LIME = '#3dff6e';
const BLACK = '#0a0a0a';
const WHITE = '#ffffff';

/** Escapes names, which may come from a restored backup. */
const escaped = (value: unknown): string =>
  String(value).replace(/[&<>"']/g, (sign) => ENTITIES[sign as keyof typeof ENTITIES]);
/**
 * All signs are replaced in a single pass, so the "&" of a new entity isn't escaped again.
 */
const ENTITIES = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

interface Lettering {
  size: number;
  weight: number;
  fill?: string;
  anchor?: 'start' | 'middle' | 'end';
  spacing?: number;
  /** Stretches or squeezes the text to this width, because fonts differ between phones. */
  width?: number;
}

/**
 * `x` is the left edge, middle or right edge of the text, depending on the anchor, and `y` is its
 * baseline. Right-to-left text ignores the anchor.
 */
function text(content: unknown, x: number, y: number, how: Lettering): string {
  const { size, weight, fill = BLACK, anchor = 'start', spacing, width } = how;
  const look = [
    `font-family="Arial,sans-serif" font-size="${size}" font-weight="${weight}" fill="${fill}"`,
    // Right-to-left text ends at the left edge.
    isRightToLeft(String(content)) ? 'direction="rtl" text-anchor="end"' : `text-anchor="${anchor}"`,
    spacing ? `letter-spacing="${spacing}"` : '',
    width ? `textLength="${width}" lengthAdjust="spacingAndGlyphs"` : '',
  ];
  return `<text x="${x}" y="${y}" ${look.filter(Boolean).join(' ')}>${escaped(content)}</text>`;
}

const box = (x: number, y: number, width: number, height: number, look: string): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" ${look}/>`;

/**
 * Later shapes cover earlier ones, so the two grounds come first and the badge comes after the
 * logo, whose frame it overlaps. If there are fewer than ten rows, the black ground stays visible.
 */
function drawPoster({ chart, date, weeks, rows }: Poster): string {
  const isHot = chart === 'hot100';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 760 980" width="760" height="980">${[
    box(0, 0, 760, 980, `fill="${BLACK}"`),
    box(0, 0, 760, 220, `fill="${LIME}"`),
    text('tally', 28, 52, { size: 36, weight: 900, spacing: -1 }),
    text(`CHART DATED ${date}`, 732, 36, { size: 11, weight: 700, anchor: 'end', spacing: 1 }),
    isHot ? hot100() : top200(),
    numberOne(weeks),
    text('LAST WEEK', 732, 208, { size: 10, weight: 800, anchor: 'end', spacing: 1 }),
    ...rows.map(row),
    box(0, 940, 760, 40, 'fill="#050505"'),
    text(`TALLY CHARTS · ${isHot ? 'HOT 100' : 'TALLY 200'}`, 380, 965, {
      size: 11,
      weight: 700,
      fill: 'rgba(255,255,255,0.2)',
      anchor: 'middle',
      spacing: 2,
    }),
  ].join('')}</svg>`;
}

const OUTLINE = `rx="4" fill="none" stroke="${BLACK}" stroke-width="5"`;

/**
 * The word is centred in its frame, 24 + 224 / 2 = 136, and its fixed width leaves 14 on each
 * side. The number starts 12 after the frame, as in `top200`.
 */
const hot100 = (): string =>
  box(24, 72, 224, 118, OUTLINE) +
  text('HOT', 136, 165, { size: 110, weight: 900, anchor: 'middle', spacing: -4, width: 196 }) +
  text('100', 260, 176, { size: 118, weight: 900, spacing: -6 });

const top200 = (): string =>
  box(24, 72, 420, 118, OUTLINE) +
  text('TALLY', 234, 165, { size: 110, weight: 900, anchor: 'middle', spacing: -4, width: 380 }) +
  text('200', 456, 176, { size: 118, weight: 900, spacing: -6 });

function numberOne(weeks: number): string {
  // One or two digits fit into the least width of 160. Three digits need 8 * 3 + 140 = 164.
  const width = Math.max(160, 8 * String(weeks).length + 140);
  return (
    box(28, 168, width, 28, `rx="14" fill="${BLACK}"`) +
    text(`${weeks} ${weeks > 1 ? 'WEEKS' : 'WEEK'} AT NO. 1`, 28 + width / 2, 187, {
      size: 11,
      weight: 800,
      fill: LIME,
      anchor: 'middle',
      spacing: 1,
    })
  );
}

function row({ title, artist, isPlayer, lastRank }: Poster['rows'][number], place: number): string {
  const top = 220 + 72 * place;
  const middle = top + 36;
  // `place` starts at 0, so only the tenth row has two digits and gets smaller ones.
  const [rankSize, rankX] = place < 9 ? [42, 54] : [32, 52];
  return [
    box(0, top, 760, 72, `fill="${place % 2 ? BLACK : '#0f0f0f'}"`),
    `<line x1="0" y1="${top + 71}" x2="760" y2="${top + 71}" stroke="#1e1e1e" stroke-width="1"/>`,
    isPlayer ? box(0, top, 5, 72, `fill="${LIME}"`) : '',
    text(place + 1, rankX, middle + 0.36 * rankSize, {
      size: rankSize,
      weight: 900,
      fill: WHITE,
      anchor: 'middle',
    }),
    text(title, 108, middle - 8, { size: 19, weight: 900, fill: isPlayer ? LIME : WHITE }),
    text(artist, 108, middle + 16, { size: 13, weight: 500, fill: isPlayer ? '#a3f7b5' : '#888888' }),
    isPlayer
      ? box(640, middle - 13, 36, 18, `rx="4" fill="${LIME}" stroke="${LIME}" opacity="0.15"`) +
        text('YOU', 658, middle + 2, { size: 9, weight: 900, fill: LIME, anchor: 'middle' })
      : '',
    text(lastRank || '—', 732, middle + 6, { size: 18, weight: 900, fill: LIME, anchor: 'end' }),
  ].join('');
}
