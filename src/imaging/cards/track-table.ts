import { formatNumber, withSign } from '../../core/format';
import { drawingSurface } from '../../platform/pictures';
import { type TrackerCard, trackerParts } from './album-tracker';
import type { CardFont } from './card-font';
import { coverCrop } from './shapes';
import { fitBlock, fitColumn, write } from './text';

const WIDTH = 1600;
const LEFT = 70;
const RIGHT = 1530;
const PINK = '#f4a9b8';
const WHITE = '#ffffff';
const HEAD = 485;
const ROW = 72;
/** The right edges of the columns. */
const COLUMNS = { now: 1010, change: 1240, lifetime: 1495 };

/** The daily streams of an album as a wide table, in one fixed design. Returns a PNG data URL. */
export async function drawTrackTable(card: TrackerCard): Promise<string> {
  const { font, cover } = await trackerParts(card);
  const end = HEAD + ROW * card.tracks.length;
  const height = Math.max(920, end + 168);
  const { pen, write: finish } = drawingSurface(WIDTH, height);
  const table: Table = { pen, font, sizes: sizesOf(card, pen, font) };
  box(pen, '#090909', 0, 0, WIDTH, height);

  pen.save();
  pen.beginPath();
  pen.rect(LEFT, 65, 220, 220);
  pen.clip();
  coverCrop(pen, cover, [LEFT, 65, 220, 220]);
  pen.restore();

  drawNames(table, card);
  const sum = formatNumber(card.sum.now);
  box(pen, '#181818', LEFT, 315, RIGHT - LEFT, 92);
  say(table, `${sum} DAILY STREAMS`, 98, 361, { weight: 900, size: 43 });
  drawCaptions(table);
  for (const [place, track] of card.tracks.entries()) drawRow(table, track, place);

  const band = end + 18;
  const inBand = { weight: 900, colour: '#111111' };
  box(pen, PINK, LEFT, band, RIGHT - LEFT, 86);
  say(table, 'TOTAL', 105, band + 43, { ...inBand, size: 27 });
  say(table, sum, COLUMNS.now, band + 43, { ...inBand, size: table.sizes.now, align: 'right' });
  say(table, formatNumber(card.sum.lifetime), COLUMNS.lifetime, band + 43, {
    ...inBand,
    size: table.sizes.lifetime,
    align: 'right',
  });
  say(table, 'CVT · CORVANTA SIMULATOR', WIDTH / 2, height - 33, {
    weight: 800,
    size: 17,
    colour: 'rgba(255,255,255,.5)',
    align: 'center',
  });
  return finish('image/png');
}

type Pen = CanvasRenderingContext2D;

interface Table {
  pen: Pen;
  font: CardFont;
  /** The font size of the figures in each column, so that the longest one fits. */
  sizes: Record<keyof typeof COLUMNS, number>;
}

interface Letters {
  weight: number;
  size: number;
  colour?: string;
  align?: CanvasTextAlign;
}

function box(pen: Pen, colour: string, x: number, y: number, width: number, height: number): void {
  pen.fillStyle = colour;
  pen.fillRect(x, y, width, height);
}

/** Writes a line of text around the height `middle`. */
function say({ pen, font }: Table, text: string, x: number, middle: number, letters: Letters): void {
  const { weight, size, colour = WHITE, align = 'left' } = letters;
  pen.font = font(weight, size);
  pen.fillStyle = colour;
  pen.textAlign = align;
  write(pen, text, x, middle + size * 0.35);
}

function sizesOf({ tracks, sum }: TrackerCard, pen: Pen, font: CardFont): Table['sizes'] {
  const rows = [...tracks, sum];
  const sizeOf = (texts: string[], width: number) =>
    fitColumn(pen, texts, { font, weight: 900, sizes: [27, 14], width });
  return {
    now: sizeOf(
      rows.map(({ now }) => formatNumber(now)),
      210,
    ),
    change: sizeOf(
      rows.map(({ change }) => withSign(change, formatNumber)),
      200,
    ),
    lifetime: sizeOf(
      rows.map(({ lifetime }) => formatNumber(lifetime)),
      225,
    ),
  };
}

/** The title of the album and its artist, beside the cover. */
function drawNames(table: Table, card: TrackerCard): void {
  const { pen, font } = table;
  const slanted: CardFont = (weight, size) => `italic ${font(weight, size)}`;
  const width = RIGHT - 340;
  const title = fitBlock(pen, (card.title || 'Album').toUpperCase(), { font: slanted, weight: 900, width }, [
    [2, 58, 42],
    [3, 42, 20],
  ]);
  const artist = fitBlock(pen, (card.artist || 'Artist').toUpperCase(), { font, weight: 800, width }, [
    [1, 31, 14],
  ]);
  const pitch = title.size * 1.12;
  const top = 175 - (pitch * title.lines.length + 44) / 2;
  for (const [place, line] of title.lines.entries()) {
    pen.font = slanted(900, title.size);
    pen.fillStyle = WHITE;
    pen.textAlign = 'left';
    write(pen, line, 340, top + pitch * place + title.size * 0.85);
  }
  say(table, artist.lines[0] ?? '', 340, top + pitch * title.lines.length + 26, {
    weight: 800,
    size: artist.size,
    colour: PINK,
  });
}

function drawCaptions(table: Table): void {
  const caption = (text: string, x: number, align?: CanvasTextAlign) =>
    say(table, text, x, 449, { weight: 900, size: 18, colour: PINK, align });
  caption('#', 90);
  caption('TRACK', 160);
  caption('DAILY', COLUMNS.now, 'right');
  caption('CHANGE', COLUMNS.change, 'right');
  caption('TOTAL', COLUMNS.lifetime, 'right');
}

function drawRow(table: Table, track: TrackerCard['tracks'][number], place: number): void {
  const { pen, font, sizes } = table;
  const middle = HEAD + ROW * place + 30;
  say(table, String(place + 1), 90, middle, { weight: 700, size: 18, colour: 'rgba(255,255,255,.45)' });
  const { size, lines } = fitBlock(pen, track.title, { font, weight: 800, width: 620 }, [
    [1, 24, 19],
    [2, 20, 13],
  ]);
  for (const [at, line] of lines.entries()) {
    say(table, line, 160, middle + (at - (lines.length - 1) / 2) * size * 1.15, { weight: 800, size });
  }
  const figure = (text: string, column: keyof typeof COLUMNS, colour?: string) =>
    say(table, text, COLUMNS[column], middle, {
      weight: 800,
      size: Math.min(24, sizes[column]),
      colour,
      align: 'right',
    });
  figure(formatNumber(track.now), 'now');
  figure(withSign(track.change, formatNumber), 'change', track.change < 0 ? '#ff6677' : '#39d98a');
  figure(formatNumber(track.lifetime), 'lifetime');
  box(pen, 'rgba(255,255,255,.09)', LEFT, HEAD + ROW * place + 64, RIGHT - LEFT, 1);
}
