/*
 * Makes the three layers of a meeting with a label: the person, the face of their mood and the
 * office behind. People are sculpted, painted and given a mask with one value per pixel, while
 * faces and offices are vector drawings. All three are exported as functions, so nothing is drawn
 * until one is called. The offices are composed from small helpers that return markup, and room()
 * supplies the blurs that this markup refers to.
 */
import { light } from './kit/colour.mjs';
import { paint } from './kit/plate.mjs';
import { drawing, faceAlone } from './kit/sitter.mjs';
import { blur, repeat, sheet, stops } from './kit/vector.mjs';
import { sculpted } from './portraits.mjs';

/** The head of A&R of each label, in the order of the labels. The face of their mood is laid over the picture. */
const people = [
  {
    head: 'grayShort',
    skin: '#efc6a6',
    hair: '#d9d6d0',
    wears: ['pins', '#1b1f2e', '#39405c'],
    glasses: 'glasses',
  },
  { head: 'grayBun', skin: '#f3d0b4', hair: '#e4e0da', wears: ['plain', '#8d1f36'], glasses: 'glasses3' },
  { head: 'short5', skin: '#8a5638', wears: ['pins', '#26324a', '#4a5c80'], beard: 'moustache3' },
  { head: 'flatTop', skin: '#5c3a2a', wears: ['plain', '#e0b43c'], beard: 'goatee1' },
  { head: 'medium3', skin: '#fbdcc4', hair: '#e0b052', wears: ['plain', '#e9eef5'] },
  {
    head: 'noHair3',
    skin: '#e8b995',
    hair: '#b8b2a8',
    wears: ['check', '#6b4a2a', '#2a1a10'],
    beard: 'moustache6',
  },
  { head: 'bun', skin: '#b87a50', hair: '#1d1210', wears: ['plain', '#12756f'], glasses: 'glasses2' },
  { head: 'mediumBangs3', skin: '#f6d3b5', hair: '#c4552a', wears: ['check', '#c9452f', '#7a1f18'] },
  { head: 'twists2', skin: '#6f4630', wears: ['leaves', '#1f5c4a', '#f2b632'], beard: 'goatee2' },
  { head: 'bangs', skin: '#f3d3b0', hair: '#17131a', wears: ['plain', '#f08fb4'] },
  { head: 'longCurly', skin: '#c58a60', hair: '#2c1b18', wears: ['plain', '#e5502c'] },
  { head: 'noHair2', skin: '#5c3a2a', hair: '#cfcac2', wears: ['plain', '#15151c'], beard: 'full3' },
  { head: 'shaved3', skin: '#f0c3a0', hair: '#5fd0a0', wears: ['stripes', '#15151c', '#4a4a58'] },
  { head: 'pomp', skin: '#e3ad86', hair: '#4a2f20', wears: ['plain', '#2f5fe0'] },
  { head: 'hatBeanie', skin: '#6b4230', hair: '#c8322c', wears: ['plain', '#2b2b34'], beard: 'full2' },
  { head: 'afro', skin: '#8a5a3c', hair: '#2c1b18', wears: ['dots', '#6a2f8a', '#f0c860'] },
  { head: 'bantuKnots', skin: '#5c3a2a', wears: ['leaves', '#f2a22c', '#8a2f1f'] },
  { head: 'short2', skin: '#d9a27c', hair: '#141018', wears: ['plain', '#7a0f1c'], beard: 'moustache5' },
  {
    head: 'medium2',
    skin: '#fbdcc4',
    hair: '#d9a45a',
    wears: ['check', '#e8ded0', '#3a6a8a'],
    glasses: 'glasses5',
  },
  { head: 'dreads1', skin: '#7a4a33', wears: ['stripes', '#f3efe6', '#2f8a6a'] },
];

/**
 * The sculpting, the painting and the mask all use this one size; if they differed, the mask would
 * no longer lie on the pixels of the plate.
 */
const SIZE = 512;

/**
 * Turns a description like those above into a plate with a mask. The figure is asked twice: once
 * for its paint and once, point by point, for where it is.
 */
export async function seated(person) {
  // This light hides the room() function of the module inside seated().
  const room = light('#6a5a78');
  const figure = await sculpted(drawing(person), { rim: light('#ffb066'), room, size: SIZE });
  const plate = paint(figure.person, { width: SIZE, fine: 2 });
  // Fills the mask row by row, sampling the middle of each pixel in coordinates from 0 to 1. Entry
  // 513 is column 1 of row 1, so it asks for the point 1.5 / 512 in both directions.
  const cover = Float32Array.from({ length: SIZE * SIZE }, (_, at) =>
    figure.there(((at % SIZE) + 0.5) / SIZE, (Math.floor(at / SIZE) + 0.5) / SIZE),
  );
  // The spread comes first, so this mask wins over a cover that the plate may already have.
  return { ...plate, cover };
}

/**
 * The position in the list is the only link to a label: inserting a person in the middle shifts
 * everyone after them.
 */
export const executives = people.map((person) => () => seated(person));

/** The moods of these people, from the friendliest to the worst. */
export const moods = Object.fromEntries(
  Object.entries({
    eager: 'smileBig',
    interested: 'driven',
    hesitant: 'suspicious',
    offended: 'veryAngry',
    leaving: 'rage',
  }).map(([mood, face]) => [mood, () => faceAlone(face)]),
);

/**
 * The gradient runs from top to bottom, first colour uppermost. Its id must differ from near and
 * far, which room() uses.
 */
const night = (id, ...colours) =>
  `<linearGradient id="${id}" x2="0" y2="1">${stops(...colours)}</linearGradient>`;
/**
 * Works only inside room(), which defines the far blur.
 */
const lamp = (x, y, size, colour, opacity = 0.8) =>
  `<circle cx="${x}" cy="${y}" r="${size}" fill="${colour}" opacity="${opacity}" filter="url(#far)"/>`;

/** The office behind them, out of focus: the bigger the label, the higher its floor. */
const room = (content) =>
  sheet(`<defs>${blur('near', 5)}${blur('far', 34)}</defs><g filter="url(#near)">${content}</g>`, {
    height: 420,
  });

/**
 * Here top is the y of the highest possible roof, so a larger number gives lower towers. Windows
 * reach 51 units across; with more than 11 towers they would stick out of the walls.
 */
const towers = (count, top, seed) =>
  repeat(count, (i) => {
    const x = (i * 640) / count;
    // Spreads the roofs over 130 units without chance: with top 190 and seed 2, the first two land
    // at 252 and 219.
    const height = top + ((i * 97 + seed * 31) % 130);
    // Windows stand three to a row. As 7 leaves 1 when divided by 3, the test picks the same
    // column in every row, and that column moves one to the right with each tower.
    return `<path d="M${x} 420V${height}h${640 / count - 7}V420z" fill="#141a3a"/>${repeat(24, (w) =>
      (w * 7 + i * 5 + seed) % 3 === 0
        ? `<path d="M${x + 9 + (w % 3) * 17} ${height + 14 + Math.floor(w / 3) * 22}h8v9h-8z" fill="#ffd48a"/>`
        : '',
    )}`;
  });

/**
 * Four frames fill the width with a margin of 34 on both sides; a fifth would start at 642,
 * outside the sheet.
 */
const frames = (colours, y) =>
  repeat(colours.length, (i) => {
    const x = 34 + i * 152;
    return `<rect x="${x}" y="${y}" width="116" height="136" fill="#120c12"/><rect x="${x + 8}" y="${y + 8}" width="100" height="120" fill="#2a1d22"/><circle cx="${x + 58}" cy="${y + 62}" r="42" fill="${colours[i]}"/><circle cx="${x + 58}" cy="${y + 62}" r="13" fill="#2a1d22"/>`;
  });

export const offices = {
  // Odd rows of bricks move left by 46, half of the 92 from one brick to the next, so the joints
  // are staggered.
  1: () =>
    room(
      `<rect width="640" height="640" fill="#4a2a22"/>${repeat(9, (row) =>
        repeat(
          8,
          (i) =>
            `<rect x="${i * 92 - (row % 2) * 46}" y="${row * 46}" width="86" height="40" fill="hsl(${14 + ((i + row) % 3) * 4} 40% ${22 + ((i * 3 + row) % 4) * 3}%)"/>`,
        ),
      )}<rect x="400" y="190" width="240" height="14" fill="#caa070"/>${repeat(4, (i) => `<rect x="${412 + i * 56}" y="${120 + (i % 2) * 14}" width="50" height="${70 - (i % 2) * 14}" fill="${['#b98a54', '#d0a468', '#a67a48', '#c4965c'][i]}"/>`)}${lamp(170, 70, 90, '#ffcf8a', 0.9)}<path d="M168 0h5v50h-5z" fill="#120a08"/><circle cx="170" cy="66" r="17" fill="#fff4d8"/>`,
    ),
  2: () =>
    room(
      `<rect width="640" height="640" fill="#1f3a40"/>${repeat(6, (i) => `<rect x="${20 + i * 106}" y="${30 + (i % 2) * 18}" width="88" height="122" fill="${['#ff6a3c', '#f2c230', '#e83a6a', '#3ad0b4', '#f3e6cf', '#8a5cff'][i]}"/><circle cx="${64 + i * 106}" cy="${82 + (i % 2) * 18}" r="26" fill="#1a1420"/>`)}<rect y="214" width="640" height="12" fill="#b98048"/>${repeat(44, (i) => `<rect x="${i * 15}" y="${232 + (i % 3) * 3}" width="11" height="120" fill="hsl(${(i * 67) % 360} 45% ${34 + (i % 4) * 7}%)"/>`)}${lamp(560, 120, 110, '#ffb45a', 0.55)}`,
    ),
  3: () =>
    room(
      `<rect width="640" height="640" fill="#3a2230"/>${lamp(120, 60, 120, '#ffb060', 0.6)}${lamp(520, 60, 120, '#ffb060', 0.6)}${frames(['#f0c24a', '#d9dde4', '#f0c24a', '#e0a83a'], 52)}<rect y="250" width="640" height="200" fill="#24141e"/><rect y="244" width="640" height="8" fill="#8a5a4a"/>`,
    ),
  // The inner svg squeezes the whole skyline into the window: a roof at 252 lands at 26 + 252 *
  // 270 / 420 = 188. The bar comes afterwards, to lie over the view.
  4: () =>
    room(
      `<rect width="640" height="640" fill="#3a2416"/>${repeat(8, (i) => `<path d="M${i * 80} 0h4v640h-4z" fill="#22130a"/>`)}${night('dusk', '#1a1c4a', '#8a3f6a', '#ff9a5a')}<rect x="300" y="26" width="320" height="270" fill="url(#dusk)"/><svg x="300" y="26" width="320" height="270" viewBox="0 0 640 420" preserveAspectRatio="none">${towers(7, 190, 2)}</svg><path d="M456 26h8v270h-8z" fill="#22130a"/>${lamp(90, 110, 100, '#ffc070', 0.75)}<path d="M50 110l24-50h40l24 50z" fill="#ffe2b0"/>`,
    ),
  // The far row is drawn first and the lower, wider towers cover its feet.
  5: () =>
    room(
      `${night('sky', '#04061c', '#1c2160', '#6a3f9a')}<rect width="640" height="640" fill="url(#sky)"/>${towers(11, 120, 1)}${towers(6, 230, 4)}${lamp(320, 400, 160, '#ff9a5a', 0.4)}${repeat(4, (i) => `<path d="M${i * 208 + 4} 0h7v640h-7z" fill="#05060f"/>`)}`,
    ),
};
