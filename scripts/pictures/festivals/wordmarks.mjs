/*
 * Builds one finished drawing per festival while the module loads. Each entry goes through mark,
 * which puts a sheet of its own height around pieces of SVG text: flat lettering from line,
 * stacked lettering from thick, and hand-written shapes. All lettering gets its outlines from set,
 * and every piece is placed on the same 700-wide canvas.
 */
import { set, type } from '../kit/type.mjs';
import { sheet } from '../kit/vector.mjs';

/**
 * Full-width lettering takes this as its width, and half of it, 350, is the default centre.
 * Hand-written paths and some positions, such as H700 and x: 700, repeat the number, so a change
 * here must be made there too.
 */
const WIDTH = 700;

/**
 * The options in how are spread last, so x: 0 with from: 'left' replaces 350 and 'middle'. The
 * text in around goes into the tag unchanged, as extra attributes such as a stroke.
 */
const line = (text, colour, how, around = '') =>
  `<path fill="${colour}" ${around} d="${set(text, { x: WIDTH / 2, from: 'middle', ...how })}"/>`;
/** Draws the same letters several times, the deepest first, so that they look thick. */
const thick = (text, colours, how, [dx, dy]) =>
  colours
    .map((colour, i) => {
      // Counts down to 0, so the last colour is the front layer and stays exactly at the given
      // position.
      const depth = colours.length - 1 - i;
      // With three colours and a step of [4, 6], y: 140 gives layers at (358, 152), (354, 146) and
      // (350, 140). An x of 0 is kept because ?? replaces only a missing one; y has no default and
      // must be given.
      const [x, y] = [(how.x ?? WIDTH / 2) + dx * depth, how.y + dy * depth];
      // The shifted x and y come after how, or its own position would win and all layers would
      // coincide.
      return line(text, colour, { ...how, x, y });
    })
    .join('');

/**
 * Later pieces are painted over earlier ones. Lists of pieces must be spread into the call, since
 * a nested array would be joined with commas.
 */
const mark = (height, ...content) => sheet(content.join(''), { width: WIDTH, height });

/** The lettering of each festival, as outlines, so that no fonts are needed to show it. */
export const wordmarks = {
  sxse: mark(
    190,
    line('SOUTH BY', '#10243a', { as: type.mono, x: 0, y: 78, size: 106, from: 'left', gap: -0.05 }),
    line('SOUTHEAST', '#10243a', {
      as: type.mono,
      x: 0,
      y: 176,
      width: WIDTH,
      from: 'left',
      gap: -0.05,
      tall: 0.92,
    }),
    '<path d="M596 14L656 56M664 22V62H620" fill="none" stroke="#ff5a3c" stroke-width="15"/>',
  ),
  moachella: mark(
    200,
    thick('Moachella', ['#ff5f8f', '#ff9a5c', '#fff1c9'], { as: type.script, y: 140, width: 620 }, [4, 6]),
  ),
  thunder: mark(
    200,
    `<g transform="skewX(-12) translate(22 0)">${thick('ROLLING', ['#ff7a1a', '#fff3d0'], { x: 312, y: 84, width: 600 }, [7, 7])}${thick('THUNDER', ['#ff7a1a', '#fff3d0'], { x: 352, y: 184, width: 660 }, [7, 7])}</g>`,
  ),
  prima: mark(
    130,
    line('primavision', '#2d1b69', { as: type.thin, y: 96, width: 692 }, 'stroke="#2d1b69" stroke-width="3"'),
  ),
  glasto: mark(
    150,
    thick('Glastonberry', ['#8e2018', '#ffd24a'], { as: type.slab, y: 112, width: 680 }, [5, 6]),
  ),
  essent: mark(
    190,
    line('Essential', '#ffe9c4', { as: type.poster, y: 116, width: 520 }),
    line(
      'FEST',
      '#ff8a3d',
      { as: type.thin, y: 178, size: 48, gap: 0.9 },
      'stroke="#ff8a3d" stroke-width="3"',
    ),
  ),
  afronat: mark(
    200,
    line('AFRO', '#ffcf2e', { as: type.slab, x: 0, y: 92, size: 124, from: 'left' }),
    line('NATIONS', '#fff1d0', { as: type.slab, x: 0, y: 192, width: WIDTH, from: 'left', tall: 0.7 }),
    ...['#f2542d', '#2fb866', '#ffcf2e'].map(
      (colour, i) =>
        `<path d="M${468 + i * 80} 6h66v84h-66z" fill="${colour}"/><path d="M${501 + i * 80} 22l22 26-22 26-22-26z" fill="#0b3d2c"/>`,
    ),
  ),
  freq: mark(
    200,
    line('FREQUENCY', '#ffffff', { as: type.narrow, y: 140, width: WIDTH, tall: 0.92 }),
    line('FEST', '#ff4b3e', { as: type.narrow, x: 700, y: 194, size: 46, from: 'right', gap: 0.06 }),
    ...[0, 1, 2].map(
      (i) => `<path d="M0 ${166 + i * 11}H${560 - i * 120}" stroke="#ff4b3e" stroke-width="5"/>`,
    ),
  ),
  tmrw: mark(
    170,
    thick('Tomorrowville', ['#0e9ab5', '#ffe9a8'], { as: type.gothic, y: 118, width: 680 }, [4, 5]),
  ),
  pallaz: mark(
    170,
    thick('PALLAZOZA', ['#1c1321', '#ffd23f'], { as: type.marker, y: 136, width: 670 }, [7, 7]),
  ),
  fuji: mark(
    150,
    line(
      'MOUNT FUJI',
      '#1d3f34',
      { as: type.thin, x: 0, y: 64, size: 66, from: 'left', gap: 0.06 },
      'stroke="#1d3f34" stroke-width="2"',
    ),
    line(
      'SOUND',
      '#1d3f34',
      { as: type.thin, x: 0, y: 138, size: 66, from: 'left', gap: 0.06 },
      'stroke="#1d3f34" stroke-width="2"',
    ),
    '<circle cx="632" cy="76" r="56" fill="#e2382c"/>',
  ),
  nation: mark(
    190,
    line('MADE IN THE', '#14110a', { as: type.narrow, x: 0, y: 62, width: 330, from: 'left' }),
    line('NATION', '#14110a', { as: type.wide, x: 0, y: 182, width: WIDTH, from: 'left', tall: 0.78 }),
    '<path d="M352 12H700V28H352zM352 40H700V56H352z" fill="#ff5a36"/>',
  ),
  pfn: mark(
    206,
    line('Paris', '#1a0f1c', { as: type.serif, x: 0, y: 92, size: 126, from: 'left', gap: -0.02 }),
    line('Fashion Night', '#1a0f1c', {
      as: type.serif,
      x: 0,
      y: 186,
      width: WIDTH,
      from: 'left',
      gap: -0.02,
      tall: 0.9,
    }),
    '<path d="M330 64H700" stroke="#c026a5" stroke-width="5"/>',
  ),
  nye: mark(
    190,
    line('COUNTDOWN', '#ffc85c', { as: type.neon, y: 96, width: 690 }),
    line(
      'NEW YEAR’S EVE',
      '#fff3cf',
      { as: type.thin, y: 172, size: 36, gap: 0.3 },
      'stroke="#fff3cf" stroke-width="2"',
    ),
  ),
};
