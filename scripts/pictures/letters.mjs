import { fileURLToPath } from 'node:url';
import * as fontkit from 'fontkit';
import { clamp, smooth } from './kit/colour.mjs';
import { noise } from './kit/noise.mjs';
import { engrave, grain, look, paint } from './kit/plate.mjs';
import { n, repeat, sheet } from './kit/vector.mjs';

const archivo = fontkit.openSync(
  fileURLToPath(
    new URL(
      '../../node_modules/@fontsource-variable/archivo/files/archivo-latin-standard-normal.woff2',
      import.meta.url,
    ),
  ),
);

/** The letter as wide as it is tall, as far as the font can stretch it. */
function widest(letter) {
  const cuts = [62, 70, 80, 90, 100, 112, 125].map((wdth) => {
    const [glyph] = archivo.getVariation({ wght: 880, wdth }).glyphsForString(letter);
    const { minX, minY, maxX, maxY } = glyph.bbox;
    return { glyph, x: minX, y: minY, wide: maxX - minX, tall: maxY - minY };
  });
  const far = ({ wide, tall }) => Math.abs(Math.log(wide / tall));
  return cuts.reduce((best, cut) => (far(cut) < far(best) ? cut : best));
}

/** The outline of a letter in a box, which may stretch it a little. */
function outline(letter, { x, y, wide, tall }) {
  const cut = widest(letter);
  const upright = tall / cut.tall;
  const across = Math.min(wide / cut.wide, upright * 1.16);
  const left = x + (wide - cut.wide * across) / 2;
  const put = (value, i) => n(i % 2 ? y + tall - (value - cut.y) * upright : left + (value - cut.x) * across);
  const signs = { moveTo: 'M', lineTo: 'L', quadraticCurveTo: 'Q', bezierCurveTo: 'C', closePath: 'Z' };
  return cut.glyph.path.commands
    .map(({ command, args }) => signs[command] + args.map(put).join(' '))
    .join('');
}

const BLEED = { x: -22, y: -26, wide: 684, tall: 692 };
const ink = (path, more = '') => `<path fill="#fff" d="${path}" ${more}/>`;

/** Where a wide picture shows only the middle of the sleeve, these letters would be mere bars. */
const BARS = 'EFIJLT1';
const ROW = { tall: 348, apart: 26 };

/** A whole letter in the middle, among rows of pale ones. The rows above and below are moved by so many letters. */
function rows(letter, moved) {
  const { wide, tall } = widest(letter);
  const across = (ROW.tall * wide * 1.16) / tall;
  const step = across + ROW.apart;
  return [-1, 0, 1]
    .flatMap((row) =>
      [-3, -2, -1, 0, 1, 2, 3].map((place) => {
        const x = (640 - across) / 2 + step * (place + (row === 0 ? 0 : moved));
        const y = (640 - ROW.tall) / 2 + row * (ROW.tall + ROW.apart);
        const path = outline(letter, { x, y, wide: across, tall: ROW.tall });
        return ink(path, row === 0 && place === 0 ? '' : 'opacity=".17"');
      }),
    )
    .join('');
}

const whole = (letter) => (BARS.includes(letter) ? rows(letter, 0) : ink(outline(letter, BLEED)));

/** Three ways of setting the letter. */
const SETTINGS = [
  whole,
  // Cut by the grooves of a record.
  (letter) =>
    whole(letter) +
    repeat(
      7,
      (i) => `<circle cx="640" cy="640" r="${118 + i * 122}" fill="none" stroke="#000" stroke-width="11"/>`,
    ),
  // Cut in two, and the halves moved.
  (letter) => {
    if (BARS.includes(letter)) return rows(letter, 0.5);
    const path = outline(letter, { x: 12, y: -26, wide: 616, tall: 692 });
    return `<defs><clipPath id="a"><path d="M-99 -99H799V314H-99z"/></clipPath><clipPath id="b"><path d="M-99 326H799V799H-99z"/></clipPath></defs><g transform="translate(-17)"><g clip-path="url(#a)">${ink(path)}</g></g><g transform="translate(17)"><g clip-path="url(#b)">${ink(path)}</g></g>`;
  },
];

const PAPER = 0x1a / 255;

/** White ink on black card that has been in and out of the shelf: dry spots, worn edges, the ring of the record. */
async function sleeve(drawing, seed) {
  const plate = await engrave(sheet(`<rect width="640" height="640"/>${drawing}`));
  const tooth = noise(seed);
  return grain(
    paint(
      (x, y) => {
        const fine = tooth(x * 190, y * 190);
        const broad = tooth(x * 4, y * 4);
        const dry = smooth(0.72, 1, 0.5 * fine + 0.5 + 0.32 * broad);
        const ring = Math.hypot(x - 0.5, y - 0.5);
        const worn = smooth(0.012, 0, Math.abs(ring - 0.462)) * clamp(0.55 + broad + 0.5 * fine);
        const edge = Math.min(x, y, 1 - x, 1 - y);
        const rubbed = smooth(0.014, 0.002, edge + 0.012 * fine + 0.01 * broad);
        const laid = look(plate, x, y)[0] * (0.965 - 0.3 * dry - 0.09 * worn);
        const card = PAPER + 0.05 * worn + 0.2 * rubbed + 0.02 * (1 - x - y);
        const tone = card + (1 - card) * laid;
        return [tone, tone, tone];
      },
      { fine: 2 },
    ),
    0.014,
    seed,
  );
}

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789';

/** Sleeves for songs without a cover, by letter and setting: `S2`. */
export const letters = Object.fromEntries(
  [...LETTERS].flatMap((letter, place) =>
    SETTINGS.map((set, i) => [`${letter}${i + 1}`, () => sleeve(set(letter), 900 + place * 3 + i)]),
  ),
);
