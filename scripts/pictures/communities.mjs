/*
 * Draws a crowd picture for each community as 640 by 640 SVG, rasterises it and adds grain.
 * `gathering` takes a seed, a wall colour followed by coat colours, and a function that returns
 * the SVG worn by one figure. It returns an async function, so the drawing happens when an entry
 * of `communities` is called. Figures share one set of local coordinates, which the `worn` shapes
 * rely on to land on the head, chest or hand.
 */
import { dice } from './kit/chance.mjs';
import { engrave, grain } from './kit/plate.mjs';
import { n, sheet } from './kit/vector.mjs';

const SKINS = ['#f2c9a6', '#8a5638', '#d99a6c', '#5c3a2a', '#f9dcc4', '#b87a50'];
const HAIR = ['#1a1418', '#4a2a1c', '#c9822e', '#e8d2a0', '#7a1f2a', '#2a2a3a'];

/** A crowd of people with the same taste; `worn` is what each of them wears or holds. */
const gathering =
  (seed, [wall, ...coats], worn) =>
  async () => {
    // Created inside the returned function, so each call starts from the seed again and not where
    // an earlier call stopped.
    const { between, pick } = dice(seed);
    // Each row is height, scale and spacing. The order is also the painting order: the larger
    // figures at the bottom come last and cover the bodies behind them.
    const rows = [
      [170, 1.2, 4],
      [350, 1.6, 3],
      [570, 2.1, 2],
    ];
    const people = rows.flatMap(([y, size, count], row) =>
      Array.from({ length: count + 1 }, (_, i) => {
        // Odd rows move half a step, so heads show between those behind. With count 4 the figures
        // stand at 0, 160, 320, 480 and 640; the extra one fills the right edge.
        const x = ((i + (row % 2 ? 0.5 : 0)) * 640) / count;
        // Coat, skin and hair are picked first, then hair length, then the two offsets. Keep this
        // order and number of calls if existing crowds should stay the same.
        const [coat, skin, hair] = [pick(coats), pick(SKINS), pick(HAIR)];
        const long = between(0, 1) < 0.5;
        // The offset of up to 8 is applied outside the scale, so it is equally large in each row.
        // Long hair is painted before the coat and face, and `worn` last, on top of everything.
        return `<g transform="translate(${n(x + between(-8, 8))} ${n(y + between(-8, 8))}) scale(${size})">
        ${long ? `<path d="M-40 -14Q-44 -66 0 -66T40 -14Q44 30 40 44H-40Q-44 30 -40 -14z" fill="${hair}"/>` : ''}
        <path d="M-76 330V94Q-70 46 -20 42H20Q70 46 76 94V330H-76z" fill="${coat}"/><path d="M-14 20H14V46Q0 62 -14 46z" fill="${skin}"/>
        <path d="M-32 -22Q-34 -54 0 -54T32 -22Q34 32 0 34T-32 -22z" fill="${skin}"/><path d="M-35 -12Q-44 -66 0 -68T35 -12Q30 -34 10 -38 -14 -30 -35 -12z" fill="${hair}"/>
        <path d="M-13 -6v5M13 -6v5" stroke="#1a1418" stroke-width="6" stroke-linecap="round"/><path d="M-9 13Q0 21 9 13" fill="none" stroke="#1a1418" stroke-width="4" stroke-linecap="round"/>${worn(coat, i + row)}</g>`;
      }),
    );
    return grain(
      await engrave(sheet(`<rect width="640" height="640" fill="${wall}"/>${people.join('')}`)),
      0.014,
      seed,
    );
  };

const glasses = () =>
  '<g fill="#ff3d7f" fill-opacity=".75" stroke="#fff" stroke-width="4"><path d="M-13 4l-13-12a8 8 0 0 1 13-8 8 8 0 0 1 13 8zM15 4L2 -8a8 8 0 0 1 13-8 8 8 0 0 1 13 8z"/></g>';
/**
 * Colour goes by `i % 3` and the side of the peak by `i % 2`, so the combinations repeat after
 * six.
 */
const cap = (_, i) =>
  `<path d="M-37 -22Q-38 -72 0 -72T37 -22z" fill="${['#e5262c', '#15131a', '#f4ead5'][i % 3]}"/><path d="M${i % 2 ? '-37 -22H-66Q-60 -36 -37 -36' : '37 -22H66Q60 -36 37 -36'}z" fill="#2a2a33"/>`;
const beanie = (_, i) =>
  `<path d="M-37 -18Q-42 -78 0 -80T37 -18z" fill="${['#d9822e', '#3f6a5a', '#c9b48a', '#8a3a2a'][i % 4]}"/><path d="M-40 -32H40V-14H-40z" fill="#f2e2c0"/>`;
const headphones = () =>
  '<path d="M-38 -4V-20A38 44 0 0 1 38 -20V-4" fill="none" stroke="#15131a" stroke-width="10"/><rect x="-50" y="-18" width="20" height="36" rx="9" fill="#2ad1c4"/><rect x="30" y="-18" width="20" height="36" rx="9" fill="#2ad1c4"/>';
const lightStick = (_, i) =>
  `<g transform="translate(58 ${20 + (i % 2) * 14}) rotate(10)"><path d="M0 60V-20" stroke="#f4f0ff" stroke-width="12" stroke-linecap="round"/><circle cy="-44" r="40" fill="#ff8ad8" opacity=".35"/><circle cy="-44" r="25" fill="#ffd6f4"/></g>`;
const heart = () =>
  '<path d="M0 150C-40 122 -44 84 -20 82 -8 82 -2 90 0 98 2 90 8 82 20 82 44 84 40 122 0 150z" fill="#fff"/>';

export const communities = {
  popheads: gathering(401, ['#ffd23c', '#ff6fae', '#5b3df0', '#ffffff', '#2ab8e8'], glasses),
  hiphopheads: gathering(402, ['#1f2a6b', '#f2b430', '#e5262c', '#f4ead5', '#3a3a48'], cap),
  indie: gathering(403, ['#b9cdb4', '#7a4a2a', '#e8c98a', '#2f5a4a', '#c9603a'], beanie),
  producers: gathering(404, ['#15131f', '#3a3550', '#5a2a6b', '#2a4a5a', '#6a6478'], headphones),
  kpop: gathering(405, ['#4a1f8a', '#2a1050', '#7a3cc8', '#1f1440'], lightStick),
  own: gathering(406, ['#7c3aed', '#4a1fb0', '#9a5cff', '#c8a4ff', '#2a1466'], heart),
};
