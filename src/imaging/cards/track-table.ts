/*
 * Lays out an album's daily streams on a canvas as wide as the table: a header with cover, title
 * and artist, a band with the sum, one row per track and a closing band with the totals. Nearly
 * all texts go through `say`, and plain areas through `box`. Every vertical position below the
 * rows hangs on `end`, so the picture grows with the album.
 */
import { firstLetters, formatNumber, withSign } from '../../core/format';
import { drawingSurface } from '../../platform/pictures';
import { type TrackerCard, trackerParts } from './album-tracker';
import type { CardFont } from './card-font';
import { coverCrop } from './shapes';
import { wrapped, write } from './text';

const WIDTH = 1600;
const LEFT = 70;
const RIGHT = 1530;
const PINK = '#f4a9b8';
const WHITE = '#ffffff';
const HEAD = 485;
const ROW = 72;
/** The right edges of the figures. */
const COLUMNS = { now: 1010, change: 1240, lifetime: 1515 };
/** Of a track's title, in letters. */
const LONGEST = 44;

/** The daily streams of an album as a wide table, in one fixed design. Returns a PNG data URL. */
export async function drawTrackTable(card: TrackerCard): Promise<string> {
  const { font, cover } = await trackerParts(card);
  const end = HEAD + ROW * card.tracks.length;
  // Up to three tracks fit the minimum of 920. Three end at 485 + 3 × 72 = 701, which needs only
  // 869, but four end at 773 and need 941.
  const height = Math.max(920, end + 168);
  const { pen, write: finish } = drawingSurface(WIDTH, height);
  pen.textBaseline = 'top';
  const box = (colour: string, x: number, y: number, width: number, high: number) => {
    pen.fillStyle = colour;
    pen.fillRect(x, y, width, high);
  };
  /** Writes a line of text below the height `y`. */
  const say = (text: string, x: number, y: number, letters: Letters) => {
    // Font, colour and alignment are set anew for each text, so nothing carries over from the one
    // before.
    const { weight, size, colour = WHITE, align = 'left', face = font } = letters;
    pen.font = face(weight, size);
    pen.fillStyle = colour;
    pen.textAlign = align;
    write(pen, text, x, y);
  };

  box('#090909', 0, 0, WIDTH, height);
  coverCrop(pen, cover, [LEFT, 65, 220, 220]);

  const slanted: CardFont = (weight, size) => `italic ${font(weight, size)}`;
  // Measured in the same slanted face that draws it, otherwise the line breaks wouldn't fit the
  // drawn words. The lines must be drawn at `title.size`, not at 58.
  const title = wrapped(pen, (card.title || 'Album').toUpperCase(), {
    font: slanted,
    weight: 900,
    size: 58,
    width: 1120,
    lines: 2,
    room: 1240,
  });
  for (const [place, line] of title.lines.entries())
    say(line, 340, 70 + 65 * place, { weight: 900, size: title.size, face: slanted });
  say((card.artist || 'Artist').toUpperCase(), 340, 210, { weight: 800, size: 31, colour: PINK });

  const sum = formatNumber(card.sum.now);
  box('#181818', LEFT, 315, RIGHT - LEFT, 92);
  say(`${sum} DAILY STREAMS`, 98, 337, { weight: 900, size: 43 });
  for (const [caption, x] of CAPTIONS) say(caption, x, 440, { weight: 900, size: 18, colour: PINK });

  for (const [place, track] of card.tracks.entries()) {
    const top = HEAD + ROW * place;
    const figure = (text: string, x: number, colour?: string) =>
      say(text, x, top + 14, { weight: 800, size: 24, colour, align: 'right' });
    say(String(place + 1), 90, top + 18, { weight: 700, size: 18, colour: 'rgba(255,255,255,.45)' });
    say(firstLetters(track.title, LONGEST), 160, top + 14, { weight: 800, size: 24 });
    figure(formatNumber(track.now), COLUMNS.now);
    // A change of exactly zero is green, because only negative ones are red.
    figure(withSign(track.change, formatNumber), COLUMNS.change, track.change < 0 ? '#ff6677' : '#39d98a');
    figure(formatNumber(track.lifetime), COLUMNS.lifetime);
    // The line lies 64 below the top of its row, which leaves 8 before the next row starts.
    box('rgba(255,255,255,.09)', LEFT, top + 64, RIGHT - LEFT, 1);
  }

  const inBand = { weight: 900, size: 27, colour: '#111111' };
  // The band ends at `end + 104`. The footer starts at `end + 126` or lower, so they can't
  // overlap.
  box(PINK, LEFT, end + 18, RIGHT - LEFT, 86);
  say('TOTAL', 105, end + 45, inBand);
  say(sum, COLUMNS.now, end + 45, { ...inBand, align: 'right' });
  say(formatNumber(card.sum.lifetime), COLUMNS.lifetime, end + 45, { ...inBand, align: 'right' });
  say('CVT · CORVANTA SIMULATOR', WIDTH / 2, height - 42, {
    weight: 800,
    size: 17,
    colour: 'rgba(255,255,255,.5)',
    align: 'center',
  });
  return finish('image/png');
}

interface Letters {
  weight: number;
  size: number;
  colour?: string;
  align?: CanvasTextAlign;
  face?: CardFont;
}

/**
 * These are left edges, while `COLUMNS` holds right edges. Whoever moves a column has to change
 * both.
 */
const CAPTIONS = [
  ['#', 90],
  ['TRACK', 160],
  ['DAILY', 880],
  ['CHANGE', 1110],
  ['TOTAL', 1320],
] as const;
