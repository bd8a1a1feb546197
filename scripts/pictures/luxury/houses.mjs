/*
 * Builds four buildings from simple shapes and turns them into functions that render a picture. A
 * part is a pair of a distance function and a material, and the material may itself be a function
 * that picks a colour by position. The part lists are made once on loading; a call then merges
 * them with `assembled` and hands them to `onStage`. Heights count upwards from the stage floor at
 * y = 0. Parts overlap a little instead of just touching, and where two are equally near, the
 * earlier one in the list gives the material.
 */
import { light, smooth } from '../kit/colour.mjs';
import { span } from '../kit/march.mjs';
import { assembled, box, finish, onStage } from './stage.mjs';

/**
 * The coat of `finish.stone` is 0.03 and its metal 0, below what `onStage` asks for before it
 * follows a reflection, so these surfaces cost no bounce.
 */
const wall = (hex) => ({ colour: light(hex), finish: finish.stone });
const WHITE = wall('#e9e4da');
const STONE = wall('#c9b48e');
const CONCRETE = wall('#6c6d74');
const TIMBER = wall('#8a5730');
const LAWN = wall('#3f6b33');
const LEAVES = wall('#2c5a2c');
const SAND = wall('#ecd6a4');
const SLATE = { colour: light('#3d4b63'), finish: finish.matt };
const POOL = { colour: light('#23c4d6'), finish: finish.paint, shine: 0.75 };
/**
 * `shine` is added to the lamp's light, so lit panes keep their glow in shadow.
 */
const LAMPLIGHT = { colour: [1, 0.55, 0.2], finish: finish.glass, shine: 0.72 };
const NIGHT = { colour: light('#0d1420'), finish: finish.glass };

/** Windows; the light is on behind some of them. */
const panes =
  (wide, tall, frame = WHITE, lit = 0.72, edge = 0.07) =>
  ([x, y, z], normal) => {
    if (Math.abs(normal[1]) > 0.5) return frame;
    // Front and back walls count cells along x, side walls along z. The 40 keeps the count
    // positive, as `%` gives negative remainders below zero: x = -1.35 with cells of 0.3 gives
    // -4.5 + 40 = 35.5. Cells are laid from the world's origin, so moving a box shifts its
    // windows.
    const along = (Math.abs(normal[2]) > 0.5 ? x : z) / wide + 40;
    const up = y / tall + 40;
    const [a, b] = [Math.abs((along % 1) - 0.5), Math.abs((up % 1) - 0.5)];
    if (a > 0.5 - edge || b > 0.5 - edge) return frame;
    // A repeatable pseudo-random number from 0 to 1 for the cell, so a pane has one state over its
    // whole area and in every render. The 5 gives side walls another pattern.
    const chance =
      Math.abs(
        Math.sin(Math.floor(along) * 12.9 + Math.floor(up) * 78.2 + (Math.abs(normal[2]) > 0.5 ? 0 : 5)) *
          43758.5,
      ) % 1;
    return chance < lit ? LAMPLIGHT : NIGHT;
  };

const disc =
  ([cx, cy, cz], radius, high) =>
  (x, y, z) =>
    Math.max(span(x - cx, z - cz) - radius, Math.abs(y - cy) - high);
const ball =
  ([cx, cy, cz], radius) =>
  (x, y, z) =>
    span(x - cx, y - cy, z - cz) - radius;
/** A pointed roof on a round tower. */
const cone =
  ([cx, cy, cz], radius, high) =>
  (x, y, z) =>
    Math.max((span(x - cx, z - cz) - radius * (1 - (y - cy) / high)) * (high / span(radius, high)), cy - y);
/** A steep roof with a flat ridge. */
const hip =
  ([cx, cy, cz], [w, d], high, ridge = 0.25) =>
  (x, y, z) => {
    // Half depth shrinks from `d` at the eaves to `d * ridge` at the top.
    const left = 1 - (1 - ridge) * Math.min(1, Math.max(0, (y - cy) / high));
    const slope = high / span(high, d * (1 - ridge));
    // Both directions lose the same length, which gives all four slopes one pitch. With w 1.72, d
    // 0.64 and ridge 0.22, each loses 0.5 and leaves a top of about 1.22 by 0.14, in half sizes.
    return Math.max(
      (Math.abs(z - cz) - d * left) * slope,
      (Math.abs(x - cx) - (w - d * (1 - left))) * slope,
      cy - y,
      y - cy - high,
    );
  };
const tree = (x, z, size, ground = 0) => [
  [disc([x, ground + size * 0.4, z], size * 0.08, size * 0.4), TIMBER],
  [ball([x, ground + size * 1.05, z], size * 0.45), LEAVES],
];

const palm = (x0, z0, high, bend, ground) => {
  const stem = (x, y, z) => {
    const up = Math.min(1, Math.max(0, (y - ground) / high));
    // The bend makes this more than the true distance in places; the 0.8 keeps marching steps from
    // jumping through the stem.
    return Math.max(span(x - x0 - bend * up * up, z - z0) - 0.035, y - ground - high, ground - y) * 0.8;
  };
  const crown = (x, y, z) => {
    const [dx, dy, dz] = [x - x0 - bend, y - ground - high, z - z0];
    const out = span(dx, dz);
    const leaf = (Math.atan2(dz, dx) / (2 * Math.PI)) * 8;
    // Distance sideways from the middle line of the nearest of eight leaves, as an arc length. At
    // the seam of `atan2` the count is 4 or -4, both whole, so no leaf is split.
    const across = (leaf - Math.round(leaf)) * ((2 * Math.PI) / 8) * out;
    // Leaves rise from the hub over the first 0.2, then the square takes over and bends them down:
    // at 0.56 they hang about 0.18 below it.
    const droop = dy - 0.16 * smooth(0, 0.2, out) + 1.1 * out * out;
    return (
      Math.max(Math.abs(droop) * 0.6 - 0.014, Math.abs(across) - 0.075 * (1 - out / 0.6), out - 0.56) * 0.55
    );
  };
  return [
    [stem, TIMBER],
    [crown, LEAVES],
  ];
};

/**
 * Later spreads win: the caller's `size` overrides `view`, which overrides the default camera.
 */
const house =
  (parts, view) =>
  (size = {}) =>
    onStage({ ...assembled(parts), eye: [-5.4, 3.4, 7], target: [0, 0.9, 0], lens: 2.9, ...view, ...size });

/** The upper floors of a tower, with the town far below. */
const penthouse = house(
  [
    [box([0, 0.5, 0], [1.35, 0.5, 1.1]), panes(0.3, 0.25, CONCRETE, 0.45)],
    [box([0, 1.04, 0], [1.75, 0.05, 1.4]), WHITE],
    [box([0.35, 1.38, -0.1], [1.05, 0.3, 0.95]), panes(0.52, 0.6, wall('#2a2b30'), 0.92, 0.03)],
    [box([0.3, 1.72, -0.1], [1.35, 0.05, 1.2]), WHITE],
    [box([0.6, 2.02, -0.25], [0.72, 0.27, 0.7]), panes(0.48, 0.54, wall('#2a2b30'), 0.92, 0.03)],
    [box([0.55, 2.33, -0.25], [0.98, 0.045, 0.92]), WHITE],
    [box([-1.2, 1.11, 0.42], [0.38, 0.025, 0.72], 0.01), POOL],
    [box([-0.55, 1.8, 0.7], [0.36, 0.025, 0.28], 0.01), POOL],
    ...tree(-1.45, -0.75, 0.42, 1.08),
    ...tree(-1.0, -1.0, 0.34, 1.08),
    ...tree(1.55, 1.1, 0.36, 1.08),
  ],
  { target: [0, 1.0, 0], eye: [-5.6, 3.9, 7], lens: 2.8 },
);

/** Glass and white concrete above a pool that ends in the view. */
const mansion = house(
  [
    [box([0, 0.12, 0], [2.5, 0.14, 1.7], 0.08), LAWN],
    [box([0.2, 0.28, 0.25], [2.1, 0.05, 1.3]), wall('#b9ada0')],
    [box([0.6, 0.66, -0.3], [1.4, 0.34, 0.7]), panes(0.56, 0.7, wall('#34302c'), 0.9, 0.03)],
    [box([0.55, 1.04, -0.2], [1.75, 0.06, 0.98]), WHITE],
    [box([-0.2, 1.42, -0.25], [1.45, 0.33, 0.72]), panes(0.58, 0.66, wall('#34302c'), 0.85, 0.03)],
    [box([-0.25, 1.79, -0.2], [1.75, 0.06, 0.98]), WHITE],
    [box([1.55, 1.1, -0.2], [0.16, 0.85, 0.8]), TIMBER],
    [box([-0.85, 0.335, 0.98], [0.95, 0.03, 0.36], 0.01), POOL],
    ...[0.5, 0.95, 1.4].map((x) => [box([x, 0.38, 1.1], [0.14, 0.04, 0.28], 0.03), WHITE]),
    ...palm(-2.15, 0.3, 1.7, -0.2, 0.2),
    ...palm(2.2, 0.75, 1.4, 0.15, 0.2),
    ...tree(-1.95, -1.1, 0.6, 0.2),
    ...tree(2.2, -0.9, 0.7, 0.2),
  ],
  { target: [0, 0.7, 0], lens: 2.75 },
);

/**
 * Everything, window cells included, scales with `size`. The walls reach from 0.12 to 0.72 of it,
 * so they sink into the platform, which ends at 0.13, and into the roof, which starts at 0.7.
 */
const hut = (x, z, size, ground) => [
  [
    box([x, ground + size * 0.42, z], [size * 0.62, size * 0.3, size * 0.5]),
    panes(size * 0.42, size * 0.6, TIMBER, 0.95, 0.1),
  ],
  [box([x, ground + size * 0.08, z], [size * 0.9, size * 0.05, size * 0.78]), TIMBER],
  [hip([x, ground + size * 0.7, z], [size * 0.9, size * 0.78], size * 0.62, 0.06), wall('#b08a4e')],
];

/** A villa that has an island to itself. */
const villa = house(
  [
    [disc([0, 0.06, 0], 2.55, 0.06), { colour: light('#0fa3bd'), finish: finish.paint, shine: 0.25 }],
    [(x, y, z) => (span(x * 0.78, y * 3.2, z) - 1.28) * 0.5, SAND],
    ...hut(0.15, -0.15, 0.95, 0.36),
    ...hut(-1.75, 0.85, 0.42, 0.2),
    ...hut(-0.75, 1.6, 0.42, 0.2),
    ...hut(1.9, 0.95, 0.42, 0.2),
    [box([-1.1, 0.2, 0.75], [0.6, 0.02, 0.06]), TIMBER],
    ...palm(-0.95, -0.3, 1.5, -0.3, 0.3),
    ...palm(1.15, 0.25, 1.25, 0.3, 0.28),
    ...palm(1.0, -0.55, 1.65, 0.15, 0.28),
    ...palm(-0.6, 0.55, 0.95, -0.15, 0.3),
  ],
  { target: [0, 0.62, 0], eye: [-4.6, 4.2, 7], lens: 2.6 },
);

const tower = (x, z, radius, high) => [
  [
    disc([x, high / 2 + 0.1, z], radius, high / 2),
    ([px, y, pz]) => {
      // Eight columns of windows around the tower. Adding 20 keeps the count between 16 and 24,
      // and the seam falls on whole numbers, which lie in the stone between two windows.
      const turn = (Math.atan2(pz - z, px - x) / (2 * Math.PI)) * 8 + 20;
      const isPane = Math.abs((turn % 1) - 0.5) < 0.15 && Math.abs(((y / 0.42 + 0.1) % 1) - 0.5) < 0.28;
      return isPane ? LAMPLIGHT : STONE;
    },
  ],
  [disc([x, high + 0.1, z], radius + 0.05, 0.035), WHITE],
  [cone([x, high + 0.13, z], radius + 0.07, radius * 2.9), SLATE],
  [ball([x, high + 0.13 + radius * 2.9, z], 0.03), { colour: [1, 0.7, 0.25], finish: finish.gold }],
];

/** A castle, four hundred years old. */
const chateau = house(
  [
    [box([0, 0.05, 0.2], [2.7, 0.06, 1.9], 0.04), LAWN],
    [box([0, 0.115, 1.25], [0.26, 0.01, 0.85], 0.005), SAND],
    [box([0, 0.7, -0.3], [1.7, 0.62, 0.6]), panes(0.34, 0.42, STONE, 0.8, 0.24)],
    [box([0, 1.33, -0.3], [1.76, 0.035, 0.66]), WHITE],
    [hip([0, 1.36, -0.3], [1.72, 0.64], 0.72, 0.22), SLATE],
    [box([0, 0.85, 0.2], [0.5, 0.78, 0.3]), panes(0.34, 0.42, STONE, 0.95, 0.24)],
    [hip([0, 1.63, 0.2], [0.56, 0.38], 0.66, 0.15), SLATE],
    ...tower(-1.75, 0.2, 0.36, 1.55),
    ...tower(1.75, 0.2, 0.36, 1.55),
    ...tower(-1.7, -0.95, 0.3, 1.75),
    ...tower(1.7, -0.95, 0.3, 1.75),
    ...[-1.5, -1.0, -0.5, 0.5, 1.0, 1.5].flatMap((x) => [[cone([x, 0.1, 1.45], 0.13, 0.5), LEAVES]]),
    [disc([0, 0.14, 1.05], 0.24, 0.05), WHITE],
    [disc([0, 0.18, 1.05], 0.2, 0.03), POOL],
  ],
  { target: [0, 1.0, 0], lens: 2.5 },
);

/** The houses, by the number of their picture. */
export const houses = { 1: penthouse, 2: mansion, 3: villa, 4: chateau };
