/*
 * Draws a song's weekly figures as a picture for sharing. The font and the cover are loaded first,
 * and then everything is painted in one go on a surface of fixed size. The painting relies on the
 * pen's state: the baseline is set once for the whole card, and the alignment stays until it is
 * changed back.
 */
import { formatNumber } from '../../core/format';
import { usualGenre } from '../../data/genres';
import { drawingSurface } from '../../platform/pictures';
import { type CardFont, cardFont } from './card-font';
import { coverCrop, imageFrom, roundRect } from './shapes';
import { fitColumn, wrapped, write } from './text';

/** The contents of a song's card. */
export interface SongCard {
  title: string;
  artist: string;
  cover: string;
  genre: string;
  isExplicit: boolean;
  /** "Mar 5, 2024" */
  released: string;
  /** The service, such as "Soundify", or "Total". */
  platform: string;
  thisWeek: number;
  /** The change since the week before in percent. */
  change: number;
  lifetime: number;
}

const WIDTH = 1480;
const HEIGHT = 780;
const LEFT = 820;
const RIGHT = 1400;
const WHITE = '#fff';

/**
 * The keys must be spelled as `usualGenre` returns them; other genres get the fallback colour.
 * White text stands on these colours, and this week's number is written in them on white, so they
 * have to be dark enough for both.
 */
const PANELS: Record<string, string> = {
  'Hip-Hop': '#b5341f',
  Pop: '#b81e7d',
  'R&B': '#6d3bd6',
  Electronic: '#0e7490',
  Rock: '#a01f1f',
  Country: '#a85a12',
  Jazz: '#3f3fa8',
  Afrobeats: '#1f8a4c',
  Reggae: '#1f7a3a',
};

/** The background colour of a song's figures. */
export const panelColour = (genre: string): string =>
  Object.hasOwn(PANELS, usualGenre(genre)) ? PANELS[usualGenre(genre)]! : '#6d5566';

/** The artist's name as a handle. */
export const cardHandle = (name: string): string =>
  (name || 'artist').toLowerCase().replace(/[^a-z0-9]/g, '');

/** "+12.50%" */
export const growthOn = ({ change }: Pick<SongCard, 'change'>): string =>
  `${change >= 0 ? '+' : ''}${change.toFixed(2)}%`;

/** The card as a PNG data URL. */
export async function drawSongCard(card: SongCard): Promise<string> {
  // Canvas text doesn't change when a font arrives later, so the font has to be there before
  // painting. A cover that can't be loaded is null, and the card gets a gradient instead.
  const [font, cover] = await Promise.all([
    cardFont(`${card.title} ${card.artist} 0123456789`),
    imageFrom(card.cover),
  ]);
  const { pen, write: finish } = drawingSurface(WIDTH, HEIGHT);
  paintSongCard(pen, card, font, cover);
  return finish('image/png');
}

/** The cover is on the left, the figures are on the right. */
function paintSongCard(
  pen: CanvasRenderingContext2D,
  card: SongCard,
  font: CardFont,
  cover: HTMLImageElement | null,
): void {
  const panel = panelColour(card.genre);
  pen.fillStyle = panel;
  pen.fillRect(0, 0, WIDTH, HEIGHT);

  // This comes after the panel, because nothing clips the cover. A square one is drawn 780 wide,
  // from -20 to 760, and so covers a strip of the panel, but ends before the text at 820.
  coverCrop(pen, cover, [0, 0, 740, HEIGHT]);

  pen.textBaseline = 'top';
  const say = (text: string, x: number, y: number, weight: number, size: number, colour = WHITE) => {
    pen.font = font(weight, size);
    pen.fillStyle = colour;
    write(pen, text, x, y);
  };
  const sayFitting = (
    text: string,
    [x, y, width]: readonly [number, number, number],
    size: number,
    colour = WHITE,
  ) => {
    // The size goes down in steps of one to about half, where the text is accepted even if it is
    // still too wide.
    const fitted = fitColumn(pen, [text], { font, weight: 900, sizes: [size, size / 2], width });
    // If the text had to be made smaller, keep it in the middle of its line.
    say(text, x, y + (size - fitted) / 2, 900, fitted, colour);
  };

  say('S O N G', LEFT, 74, 800, 28);
  pen.textAlign = 'right';
  say(card.released, RIGHT, 78, 800, 24);
  pen.textAlign = 'left';

  // Lines break at 560, but a single long word may reach 820 + 640 = 1460, just inside the
  // picture, before the letters shrink.
  const title = wrapped(pen, card.title, { font, weight: 900, size: 64, width: 560, lines: 2, room: 640 });
  for (const [place, line] of title.lines.entries()) say(line, LEFT, 135 + 68 * place, 900, title.size);
  say(card.artist, LEFT, 145 + 68 * title.lines.length, 600, 31, 'rgba(255,255,255,.9)');

  // Everything below moves with the title: the box starts at 320 after one line and at 380 after
  // two.
  const pill = 260 + 60 * title.lines.length;
  roundRect(pen, [LEFT, pill, 245, 96], 15, WHITE);
  sayFitting(formatNumber(card.thisWeek), [848, pill + 22, 189], 45, panel);
  say(growthOn(card), 1098, pill + 28, 900, 34);
  say('THIS WEEK', LEFT, pill + 112, 800, 17, 'rgba(255,255,255,.7)');
  say(formatNumber(card.lifetime), LEFT, pill + 155, 900, 50);
  say('LIFETIME STREAMS', LEFT, pill + 216, 800, 17, 'rgba(255,255,255,.7)');

  if (card.isExplicit) {
    roundRect(pen, [34, 686, 185, 58], 4, '#050505');
    sayFitting('PARENTAL ADVISORY', [48, 697, 157], 16);
    say('EXPLICIT CONTENT', 67, 720, 800, 12);
  }

  say(`▥  ${card.platform}Snapshot`, LEFT, 665, 700, 29);
  say(`Layout by: @${cardHandle(card.artist)}`, LEFT, 708, 700, 17, 'rgba(255,255,255,.78)');
  pen.textAlign = 'right';
  say('CVT · CORVANTA SIMULATOR', RIGHT, 735, 900, 17, 'rgba(255,255,255,.62)');
}
