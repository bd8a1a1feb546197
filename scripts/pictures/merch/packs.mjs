/*
 * Makes blank packs and discs in three ways. The poster and the large record sleeve are parts for
 * photograph, the two discs are shaded pixel by pixel through round, and the cases, bottles and
 * cartons are vector markup put together by sheet. The first two ways give width, height, data and
 * cover, whereas sheet gives text, so whoever calls the functions in `packs` has to handle both
 * kinds of result.
 */
import { dice } from '../kit/chance.mjs';
import { clamp, mix, smooth } from '../kit/colour.mjs';
import { noise } from '../kit/noise.mjs';
import { repeat, sheet, stops } from '../kit/vector.mjs';
import { photograph } from './cloth.mjs';

/**
 * polar and round both rely on this one value, so that the middle of the disc falls on the middle
 * of the picture.
 */
const SIZE = 720;

/**
 * The corners go round in order, as any other order would make the outline cross itself.
 */
const board = (left, top, right, bottom) => [
  [left, top, 1],
  [right, top, 1],
  [right, bottom, 1],
  [left, bottom, 1],
];

/** Card and paper: flat, with slightly worn edges. */
const printed = (outline, more = {}) => ({ outline, edge: 0.006, puff: 0.002, soft: 0.16, ...more });

const poster = () =>
  photograph(
    [
      printed(board(0.14, 0.11, 0.86, 0.89), {
        // The paper is highest near x 0.4, where the sine reaches its peak, and falls off towards
        // the right, with a weaker wave running down it.
        drape: (x, y) => 0.006 * Math.sin((x - 0.1) * 5.2) + 0.002 * Math.sin(y * 7 + x * 3),
        folds: [[[0.86, 0.8], [0.81, 0.84], [0.78, 0.89], 0.02, 0.004]],
      }),
    ],
    { seed: 61, weave: 0.004 },
  );

/** The record leaves a soft ring in the cardboard. */
const ring = (x, y) => 0.0005 * smooth(0.02, 0, Math.abs(Math.sqrt((x - 0.5) ** 2 + (y - 0.5) ** 2) - 0.44));

/** Sleeves fill the whole picture, and the screen puts them in place. */
const sleeve = () =>
  photograph([printed(board(0.008, 0.008, 0.992, 0.992), { ribs: ring })], { seed: 71, weave: 0.012 });

/**
 * The radius is 1 at the middle of a side and about 1.41 in the corners. As y points down, angles
 * grow clockwise: -2.35 is the upper left.
 */
const polar = (column, row) => {
  const [x, y] = [(column + 0.5) / SIZE - 0.5, (row + 0.5) / SIZE - 0.5];
  return { radius: Math.sqrt(x * x + y * y) * 2, angle: Math.atan2(y, x) };
};

/**
 * Calls `shade` where the disc has cover, which keeps the radius it gets below 0.992; elsewhere
 * data and cover stay 0. `shade` has to return three numbers, because they are copied straight
 * into the place of the pixel.
 */
function round(shade) {
  const data = new Float32Array(SIZE * SIZE * 3);
  const cover = new Float32Array(SIZE * SIZE);
  for (let row = 0, i = 0; row < SIZE; row++) {
    for (let column = 0; column < SIZE; column++, i++) {
      const at = polar(column, row);
      // The radius counts half the picture as 1, so half of SIZE turns it into pixels and the edge
      // fades over a single one.
      cover[i] = clamp((0.992 - at.radius) * SIZE * 0.5);
      if (cover[i] > 0) data.set(shade(at, column, row), i * 3);
    }
  }
  return { width: SIZE, height: SIZE, data, cover };
}

/** Light falls on the grooves in two fans. */
const fan = (angle, to, width) => Math.exp(-((Math.sin(angle - to) / width) ** 2));

/** A record without a colour; the screen adds it. */
function disc() {
  const { roll } = dice(3);
  // One roll for every pixel of radius, drawn beforehand, so that a groove keeps its brightness
  // all the way round.
  const grooves = Float32Array.from({ length: SIZE }, () => roll());
  const uneven = noise(8);
  return round(({ radius, angle }) => {
    // With the radius below 0.992 the index is at most 357, well within the list.
    const line = grooves[Math.floor(radius * SIZE * 0.5)];
    // Four smooth bands between the tracks, each about 3.6 pixels wide. They count as not grooved
    // and get the weaker shine.
    const isGap = [0.42, 0.55, 0.68, 0.82].some((gap) => Math.abs(radius - gap) < 0.005);
    const isGrooved = radius > 0.37 && radius < 0.955 && !isGap;
    // fan takes the sine of the difference, which is also 0 half a turn further on, so both lights
    // show on opposite sides of the hole.
    const light = 0.85 * fan(angle, -2.35, 0.2) + 0.4 * fan(angle, -1.2, 0.12);
    // The rim is dark towards the upper left and brightest at the lower right, where the cosine is
    // -1.
    const rim = smooth(0.945, 0.975, radius) * (0.5 - 0.5 * Math.cos(angle + 2.3));
    // In the middle of the strong fan `light` is about 0.85: a groove with a roll of 0.5 reaches
    // 0.892, a smooth band 0.756 before the next steps.
    let value = 0.62 + light * (isGrooved ? 0.24 + 0.16 * line : 0.16) + rim * 0.25;
    if (isGrooved) value += (line - 0.5) * 0.07 + 0.02 * uneven(radius * 60, angle * 2);
    else if (isGap) value -= 0.05;
    value -= 0.3 * smooth(0.978, 0.99, radius);
    return [value, value, value].map((channel) => clamp(channel));
  });
}

/**
 * The first and last colours are the same, so the spectrum comes round without a step.
 */
const RAINBOW = [
  [1, 0.42, 0.5],
  [1, 0.85, 0.4],
  [0.45, 0.95, 0.6],
  [0.4, 0.8, 1],
  [0.7, 0.55, 1],
  [1, 0.42, 0.5],
];
const spectrum = (at) => {
  // Adding 1 brings negative input into range: -0.3 becomes 0.7 and then 3.5, halfway between
  // entries 3 and 4. The place stays below 5, so `first + 1` is always in the list.
  const place = (((at % 1) + 1) % 1) * (RAINBOW.length - 1);
  const first = Math.floor(place);
  return mix(RAINBOW[first], RAINBOW[first + 1], place - first);
};

/** A compact disc splits the light into its colours. */
const compactDisc = () =>
  round(({ radius, angle }) => {
    // The inner third is clear plastic with three darker rings and returns early, before any
    // rainbow is mixed in.
    const isClear = radius < 0.33;
    const grey = 0.86 + 0.1 * Math.cos(2 * (angle + 2.3)) - 0.32 * smooth(0.975, 0.99, radius);
    if (isClear) {
      const rings = [0.325, 0.24, 0.15].some((each) => Math.abs(radius - each) < 0.008) ? -0.2 : 0;
      return [grey + rings, grey + rings, grey + rings + 0.02].map((channel) => clamp(channel));
    }
    // The angle jumps from π to -π at the left, and the colour jumps with it. It does not show
    // because `strength` is only about 0.005 there; a fan moved to that side would reveal a line.
    const colours = spectrum(radius * 1.6 + angle * 0.35);
    const strength = 0.62 * Math.max(fan(angle, -2.3, 0.34), 0.75 * fan(angle, -0.9, 0.22));
    return mix(
      [grey, grey, grey + 0.01],
      colours.map((channel) => clamp(channel * 1.08)),
      strength,
    ).map((channel) => clamp(channel));
  });

/** The jewel case without its booklet: clear at the window, ribbed at the hinge. */
const jewelCase = () =>
  sheet(`<defs><linearGradient id="p" x2="1" y2="1">${stops('#f4f7fb', '#c9d0da@.4', '#e6ebf2@.62', '#aab3c0')}</linearGradient><linearGradient id="h">${stops('#8d96a5', '#dfe5ee@.3', '#b3bcc9@.7', '#7f8897')}</linearGradient><linearGradient id="g" x2="1" y2="1">${stops('#fff', '#fff@.5', '#fff')}</linearGradient></defs>
  <rect x="4" y="4" width="632" height="632" rx="10" fill="url(#p)"/><rect x="5.5" y="5.5" width="629" height="629" rx="9" fill="none" stroke="#fff" stroke-width="3" opacity=".9"/>
  <path d="M4 14Q4 4 14 4H70V636H14Q4 636 4 626Z" fill="url(#h)"/>${repeat(46, (i) => `<path d="M12 ${24 + i * 13}H62" stroke="#5f6878" stroke-opacity=".5" stroke-width="4"/><path d="M12 ${28 + i * 13}H62" stroke="#fff" stroke-opacity=".55" stroke-width="2"/>`)}
  <path d="M71 4V636" stroke="#5f6878" stroke-width="2.5" opacity=".6"/><rect x="80" y="14" width="546" height="612" fill="#fbfbfd"/><rect x="80" y="14" width="546" height="612" fill="none" stroke="#7d8696" stroke-opacity=".55" stroke-width="2"/>
  ${[
    [330, 4],
    [330, 626],
  ]
    .map(([x, y]) => `<path d="M${x} ${y}h52v10h-52z" fill="#fff" stroke="#8d96a5" stroke-width="1.5"/>`)
    .join('')}`);

/** @param {{ glass: string[], juice: string[], cap: string[], rim: string }} look */
const bottle =
  ({ glass, juice, cap, rim }) =>
  () =>
    sheet(
      `<defs><linearGradient id="a" x2="1">${stops(...glass)}</linearGradient><linearGradient id="j" x2="1" y2=".3">${stops(...juice)}</linearGradient><linearGradient id="c" x2="1">${stops(...cap)}</linearGradient><linearGradient id="s" y2="1" x2="0">${stops('#fff', '#fff')}</linearGradient><filter id="b" x="-1" y="-1" width="3" height="3"><feGaussianBlur stdDeviation="5"/></filter><clipPath id="k"><rect x="104" y="206" width="432" height="420" rx="40"/></clipPath></defs>
    <rect x="252" y="150" width="136" height="62" rx="6" fill="url(#c)"/><path d="M252 196H388" stroke="#000" stroke-opacity=".35" stroke-width="3"/>
    <rect x="222" y="14" width="196" height="146" rx="12" fill="url(#c)"/><path d="M222 150H418" stroke="#000" stroke-opacity=".4" stroke-width="3"/><path d="M234 20H406" stroke="#fff" stroke-opacity=".6" stroke-width="3" stroke-linecap="round"/>
    <rect x="104" y="206" width="432" height="420" rx="40" fill="url(#a)"/><rect x="130" y="232" width="380" height="352" rx="22" fill="url(#j)"/>
    <g clip-path="url(#k)"><path d="M116 214H150V620H116Z" fill="#fff" opacity=".5" filter="url(#b)"/><path d="M500 230H518V600H500Z" fill="#fff" opacity=".34" filter="url(#b)"/><path d="M150 604H490" stroke="#fff" stroke-width="10" opacity=".5" filter="url(#b)"/><path d="M330 200L560 200V430Z" fill="#fff" opacity=".08"/></g>
    <rect x="105.5" y="207.5" width="429" height="417" rx="39" fill="none" stroke="${rim}" stroke-width="3"/><rect x="130" y="232" width="380" height="352" rx="22" fill="none" stroke="#fff" stroke-opacity=".22" stroke-width="2"/>`,
    );

/**
 * Dark edges with two bright bands between them make the flat cap look round, since its gradient
 * runs from left to right.
 */
const METAL = ['#6e6f76', '#f4f4f7@.22', '#a6a7af@.5', '#e9e9ee@.72', '#5d5e66'];

/**
 * One drawing in three sets of colours; bottle returns a function, so nothing is drawn until it is
 * called. carton calls `noir` and shrinks it by replacing its width and height as exact text. If
 * sheet wrote them differently, the replacement would find nothing and the bottle would keep its
 * full size.
 */
const bottles = {
  noir: bottle({
    glass: ['#3a3b44', '#0f0f14@.3', '#17171e@.75', '#33343d'],
    juice: ['#1d1d25', '#08080b', '#15151b'],
    cap: ['#08080a', '#54555e@.24', '#121216@.55', '#3c3d45@.78', '#050506'],
    rim: '#6a6b76',
  }),
  clear: bottle({
    glass: ['#e9eff6', '#c4d0de@.25', '#dfe8f1@.7', '#b4c2d2'],
    juice: ['#f5e6bd', '#e9cf8d', '#f1deae'],
    cap: METAL,
    rim: '#ffffff',
  }),
  rose: bottle({
    glass: ['#f9d9dd', '#e8aab4@.25', '#f6cfd5@.7', '#d98f9c'],
    juice: ['#f7b3bf', '#ea8698', '#f4a5b3'],
    cap: ['#8a5a3c', '#f9dcc2@.22', '#c98f68@.5', '#f4cfb0@.72', '#7a4c31'],
    rim: '#fff2f3',
  }),
};

/**
 * Definitions shared by three drawings, to be placed inside their `defs`. The ids `w` and `t` must
 * differ from those in bottle, because carton puts both into one document. The filter area reaches
 * a fifth beyond the shape on all sides to leave room for the shadow, which falls to the lower
 * right as in the photographs.
 */
const SHADOW = `<filter id="w" x="-.2" y="-.2" width="1.4" height="1.4"><feDropShadow dx="4" dy="8" stdDeviation="9" flood-opacity=".35"/></filter><linearGradient id="t" x2="1" y2="1">${stops('#ffffff', '#eceef2@.6', '#dcdfe6')}</linearGradient>`;

/** A small record half out of its sleeve, with the large hole that jukeboxes need. */
const small = () =>
  sheet(`<defs>${SHADOW}<radialGradient id="v">${stops('#2b2b31', '#0c0c0f@.55', '#26262c@.75', '#0a0a0c')}</radialGradient></defs>
  <g filter="url(#w)"><circle cx="400" cy="320" r="205" fill="url(#v)"/>${repeat(14, (i) => `<circle cx="400" cy="320" r="${196 - i * 7}" fill="none" stroke="#fff" stroke-opacity=".07"/>`)}<circle cx="400" cy="320" r="92" fill="#e9e5da"/><circle cx="400" cy="320" r="40" fill="#3a3a42"/></g>
  <g filter="url(#w)"><path d="M40 104H472V536H40Z" fill="url(#t)"/><path d="M40 104H472" stroke="#fff" stroke-width="3"/><path d="M466 104V536" stroke="#9aa0ac" stroke-opacity=".4" stroke-width="3"/></g>`);

/** The case of a cassette with a blank card. */
const tapeCase = () =>
  sheet(`<defs>${SHADOW}<linearGradient id="g" x2="1" y2="1">${stops('#ffffff', '#ffffff@.5', '#cfd5df')}</linearGradient></defs>
  <g filter="url(#w)"><rect x="130" y="30" width="380" height="580" rx="10" fill="#cdd4df"/><path d="M140 30H178V610H140A10 10 0 0 1 130 600V40A10 10 0 0 1 140 30Z" fill="#9fa8b8"/><path d="M184 40H500V600H184Z" fill="url(#t)"/></g>
  <path d="M184 40H350L184 380Z" fill="#fff" opacity=".5"/><rect x="131.500" y="31.500" width="377" height="577" rx="9" fill="none" stroke="#fff" stroke-width="3" opacity=".8"/>`);

/** A blank carton with its bottle in front. */
const carton = () =>
  sheet(`<defs>${SHADOW}</defs><g filter="url(#w)"><path d="M60 60H330V600H60Z" fill="url(#t)"/><path d="M330 60L366 84V578L330 600Z" fill="#bfc4ce"/></g>
  ${bottles.noir().replace('width="640" height="640"', 'x="250" y="220" width="380" height="380"')}`);

/**
 * The values are functions, so a pack is drawn when it is asked for, and again with each call.
 */
export const packs = {
  poster,
  'vinyl12-pack': sleeve,
  'vinyl-disc': disc,
  'cd-pack': jewelCase,
  'cd-disc': compactDisc,
  'vinyl7-pack': small,
  'cassette-pack': tapeCase,
  'fragrance-pack': carton,
  'fragrance-noir': bottles.noir,
  'fragrance-clear': bottles.clear,
  'fragrance-rose': bottles.rose,
};
