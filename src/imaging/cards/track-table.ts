import { formatNumber, withSign } from '../../core/format';
import { drawingSurface } from '../../platform/pictures';
import { type TrackerCard, trackerParts } from './album-tracker';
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
  const box = (colour: string, x: number, y: number, width: number, high: number) => {
    pen.fillStyle = colour;
    pen.fillRect(x, y, width, high);
  };
  const say = (
    text: string,
    x: number,
    middle: number,
    weight: number,
    size: number,
    colour = WHITE,
    align: CanvasTextAlign = 'left',
  ) => {
    pen.font = font(weight, size);
    pen.fillStyle = colour;
    pen.textAlign = align;
    write(pen, text, x, middle + size * 0.35);
  };
  box('#090909', 0, 0, WIDTH, height);

  pen.save();
  pen.beginPath();
  pen.rect(LEFT, 65, 220, 220);
  pen.clip();
  coverCrop(pen, cover, [LEFT, 65, 220, 220]);
  pen.restore();

  const slanted = (weight: number, size: number) => `italic ${font(weight, size)}`;
  const title = fitBlock(
    pen,
    (card.title || 'Album').toUpperCase(),
    { font: slanted, weight: 900, width: RIGHT - 340 },
    [
      [2, 58, 42],
      [3, 42, 20],
    ],
  );
  const artist = fitBlock(
    pen,
    (card.artist || 'Artist').toUpperCase(),
    { font, weight: 800, width: RIGHT - 340 },
    [[1, 31, 14]],
  );
  const pitch = title.size * 1.12;
  const top = 175 - (pitch * title.lines.length + 44) / 2;
  title.lines.forEach((line, place) => {
    pen.font = slanted(900, title.size);
    pen.fillStyle = WHITE;
    pen.textAlign = 'left';
    write(pen, line, 340, top + pitch * place + title.size * 0.85);
  });
  say(artist.lines[0] ?? '', 340, top + pitch * title.lines.length + 26, 800, artist.size, PINK);

  const sum = formatNumber(card.sum.now);
  box('#181818', LEFT, 315, RIGHT - LEFT, 92);
  say(`${sum} DAILY STREAMS`, 98, 361, 900, 43);

  const caption = (text: string, x: number, align?: CanvasTextAlign) =>
    say(text, x, 449, 900, 18, PINK, align);
  caption('#', 90);
  caption('TRACK', 160);
  caption('DAILY', COLUMNS.now, 'right');
  caption('CHANGE', COLUMNS.change, 'right');
  caption('TOTAL', COLUMNS.lifetime, 'right');

  const figures = [...card.tracks, card.sum];
  const sizeOf = (texts: string[], width: number) =>
    fitColumn(pen, texts, { font, weight: 900, sizes: [27, 14], width });
  const now = sizeOf(
    figures.map((row) => formatNumber(row.now)),
    210,
  );
  const change = sizeOf(
    figures.map((row) => withSign(row.change, formatNumber)),
    200,
  );
  const lifetime = sizeOf(
    figures.map((row) => formatNumber(row.lifetime)),
    225,
  );

  card.tracks.forEach((track, place) => {
    const middle = HEAD + ROW * place + 30;
    const tone = track.change < 0 ? '#ff6677' : '#39d98a';
    say(String(place + 1), 90, middle, 700, 18, 'rgba(255,255,255,.45)');
    const { size, lines } = fitBlock(pen, track.title, { font, weight: 800, width: 620 }, [
      [1, 24, 19],
      [2, 20, 13],
    ]);
    lines.forEach((line, at) => {
      say(line, 160, middle + (at - (lines.length - 1) / 2) * size * 1.15, 800, size);
    });
    say(formatNumber(track.now), COLUMNS.now, middle, 800, Math.min(24, now), WHITE, 'right');
    say(
      withSign(track.change, formatNumber),
      COLUMNS.change,
      middle,
      800,
      Math.min(24, change),
      tone,
      'right',
    );
    say(formatNumber(track.lifetime), COLUMNS.lifetime, middle, 800, Math.min(24, lifetime), WHITE, 'right');
    box('rgba(255,255,255,.09)', LEFT, HEAD + ROW * place + 64, RIGHT - LEFT, 1);
  });

  const band = end + 18;
  box(PINK, LEFT, band, RIGHT - LEFT, 86);
  say('TOTAL', 105, band + 43, 900, 27, '#111111');
  say(sum, COLUMNS.now, band + 43, 900, now, '#111111', 'right');
  say(formatNumber(card.sum.lifetime), COLUMNS.lifetime, band + 43, 900, lifetime, '#111111', 'right');
  say('CVT · CORVANTA SIMULATOR', WIDTH / 2, height - 33, 800, 17, 'rgba(255,255,255,.5)', 'center');
  return finish('image/png');
}
