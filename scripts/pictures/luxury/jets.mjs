/*
 * Turns a table of measurements into a function that renders an aeroplane. The nose points to
 * negative x, y is height and z runs sideways; wings, engines and wheels are given for one side
 * and mirrored by `Math.abs(z)`. `jet` derives the curves of the body first, and hull, paint,
 * propeller and spinner all follow them, so a change of `rise` or `girth` moves these together.
 * The parts are built once per jet, and the returned function merely sets the camera and renders.
 */
import { clamp, light, smooth } from '../kit/colour.mjs';
import { span } from '../kit/march.mjs';
import { profile } from '../kit/profile.mjs';
import { assembled, cut, finish, onStage } from './stage.mjs';

/**
 * A bare colour, unlike the three materials below, so it has to be paired with a finish where it
 * is used.
 */
const WHITE = light('#eef1f5');
const GLASS = { colour: light('#0a0c12'), finish: finish.glass };
const DARK = { colour: light('#101014'), finish: finish.matt };
const METAL = { colour: [0.75, 0.76, 0.8], finish: finish.chrome };

/** A thin body with this outline: a wing seen from above, or a fin seen from the side. */
const plate = (points, thick) => {
  // Points have to stay within these bounds. The largest coordinate in use is 3.8, at the tail
  // wing of jet 3.
  const outline = profile(points, { from: [-4, -4], to: [4, 4], step: 0.03 });
  return (along, out, through) => cut(outline(along, out), Math.abs(through) - thick, 0.03);
};

/**
 * Lies along x, with `length` as half its length. One call gives a pair, at `cz` and `-cz`, and
 * the radius shrinks by 12% towards both ends.
 */
const tube =
  ([cx, cy, cz], length, radius) =>
  (x, y, z) =>
    cut(
      span(y - cy, Math.abs(z) - cz) - radius * (1 - 0.12 * ((x - cx) / length) ** 2),
      Math.abs(x - cx) - length,
      0.03,
    );

/** An aeroplane with its nose to the left, standing on its wheels. */
function jet({
  length,
  radius,
  high,
  wing,
  wingAt,
  fin,
  tailWing,
  tailAt,
  engines,
  windows,
  stripe,
  legs,
  propeller,
  view,
}) {
  const front = -length / 2;
  const girth = (x) => {
    const t = clamp((x - front) / length);
    // The root rounds the nose, and the last factor thins the tail to about 14% of the radius.
    // Both ramps run slightly past the ends, so the girth does not reach zero there.
    return radius * Math.sqrt(smooth(-0.02, 0.2, t)) * (1 - 0.86 * smooth(0.62, 1.02, t));
  };
  // The centre line climbs by about 0.62 radii towards the tail while the body thins, so the belly
  // sweeps up strongly and the back stays nearly level.
  const rise = (x) => high + radius * 0.62 * smooth(0.1, 0.55, x / length);
  const hull = (x, y, z) => {
    const beyond = Math.max(front - x, x + front);
    const round = span(y - rise(x), z) - Math.max(0.02, girth(x));
    // Past either end the gap along x joins the gap around the body; the 0.8 shortens the steps
    // because the taper makes the plain value too large.
    return beyond > 0 ? span(beyond, Math.max(round, 0)) * 0.8 : round * 0.8;
  };
  const wings = plate(wing, 0.035);
  const upright = plate(fin, 0.035);
  const level = plate(tailWing, 0.025);
  const painted = ([x, y, z]) => {
    const up = y - rise(x);
    const t = (x - front) / length;
    const side = Math.abs(z) > radius * 0.4;
    // The windscreen comes first, so it wins over stripe and white. The limit on z leaves a thin
    // post in the middle.
    if (t < 0.15 && t > 0.06 && up > girth(x) * 0.22 && up < girth(x) * 0.86 && Math.abs(z) > 0.012)
      return GLASS;
    const [from, to, count, size = 0.055] = windows;
    const pane = ((t - from) / (to - from)) * count;
    // Offsets are turned back into lengths before they are compared with `size`. Jet 2 has 6
    // windows over 0.34 of its length 6, so they sit 0.34 apart. The 0.75 makes them taller than
    // wide.
    if (
      side &&
      pane > 0 &&
      pane < count &&
      span(((pane % 1) - 0.5) * ((to - from) / count) * length, (up - radius * 0.2) * 0.75) < size
    ) {
      return GLASS;
    }
    const line = up + radius * 0.28 - 0.12 * smooth(0.5, 1, t);
    if (Math.abs(line) < 0.035 || up < -radius * 0.55) return { colour: stripe, finish: finish.paint };
    return { colour: WHITE, finish: finish.paint };
  };
  const trim = { colour: stripe, finish: finish.paint };
  // Wings climb by 0.09 for each unit outwards. A wheel's centre sits at its own radius, so it
  // touches the floor, and a leg with z0 of 0 gives a single wheel in the middle.
  const parts = [
    [hull, painted],
    [
      (x, y, z) => wings(x, Math.abs(z), y - wingAt - 0.09 * Math.abs(z)) * 0.9,
      { colour: WHITE, finish: finish.paint },
    ],
    [(x, y, z) => upright(x, y, z), trim],
    [(x, y, z) => level(x, Math.abs(z), y - tailAt) * 0.9, { colour: WHITE, finish: finish.paint }],
    ...engines.flatMap(({ at, long, wide }) => {
      const shell = tube(at, long, wide);
      // Cut out of the front of the shell to half of `long` before its centre. The fan's face lies
      // at 0.52, just ahead of that floor, so it shows inside the intake.
      const mouth = tube([at[0] - long, at[1], at[2]], long * 0.5, wide * 0.8);
      return [
        [
          (x, y, z) => Math.max(shell(x, y, z), -mouth(x, y, z)),
          ([x]) => (x < at[0] - long * 0.8 ? METAL : { colour: WHITE, finish: finish.paint }),
        ],
        [
          tube([at[0] - long * 0.4, at[1], at[2]], long * 0.12, wide * 0.8),
          ([, y, z]) => {
            // Doubled in the sine below, this gives seven bright and seven dark blades, a whole
            // number that closes without a seam.
            const turn = Math.atan2(y - at[1], Math.abs(z) - at[2]) * 3.5;
            return Math.sin(turn * 2) > 0 ? METAL : DARK;
          },
        ],
      ];
    }),
    ...legs.flatMap(([x0, z0, size]) => [
      [(x, y, z) => cut(span(x - x0, y - size) - size, Math.abs(Math.abs(z) - z0) - size * 0.42, 0.02), DARK],
      [(x, y, z) => Math.max(span(x - x0, Math.abs(z) - z0) - 0.03, y - high, size - y), METAL],
    ]),
  ];
  if (propeller) {
    parts.push([
      (x, y, z) => {
        const [up, out] = [y - rise(front), z];
        // Turns the blade by about 30 degrees around the nose.
        const turned = [up * 0.86 + out * 0.5, out * 0.86 - up * 0.5];
        return (
          Math.max(
            Math.abs(x - front + 0.04) - 0.02,
            Math.abs(turned[1]) - 0.055,
            Math.abs(turned[0]) - 0.62,
          ) * 0.8
        );
      },
      METAL,
    ]);
    parts.push([(x, y, z) => span((x - front + 0.02) * 0.7, y - rise(front), z) - 0.1, trim]);
  }
  return (size = {}) =>
    onStage({
      ...assembled(parts),
      eye: [-6.6, 2.1, 7.2],
      target: [0.1, 0.95, 0],
      lens: 2.75,
      ...view,
      ...size,
    });
}

/**
 * Goes around the outline in order: `swept(-0.4, 0.9, 2.7, 1.4)` has its front edge from -0.4 at
 * the body to 0.9 at the tip, where 0.3 of depth remains of 1.4.
 */
const swept = (root, tip, out, chord, end = 0.3) => [
  [root, 0],
  [tip, out],
  [tip + end, out],
  [root + chord, 0],
];

/** The jets, by the number of their picture. */
export const jets = {
  1: jet({
    length: 4.6,
    radius: 0.5,
    high: 0.95,
    wing: [
      [-0.95, 0],
      [-0.85, 3.1],
      [-0.2, 3.1],
      [-0.05, 0],
    ],
    wingAt: 1.5,
    fin: [
      [1.5, 1.1],
      [1.95, 2.1],
      [2.35, 2.1],
      [2.3, 1.1],
    ],
    tailWing: [
      [1.7, 0],
      [1.85, 1.1],
      [2.25, 1.1],
      [2.3, 0],
    ],
    tailAt: 1.3,
    engines: [],
    windows: [0.26, 0.5, 2, 0.2],
    stripe: light('#d7282f'),
    legs: [
      [-1.5, 0, 0.16],
      [0.1, 0.75, 0.2],
    ],
    propeller: true,
  }),
  2: jet({
    length: 6,
    radius: 0.42,
    high: 0.82,
    wing: swept(-0.4, 0.9, 2.7, 1.4),
    wingAt: 0.62,
    fin: [
      [1.9, 1.1],
      [2.7, 2.25],
      [3.2, 2.25],
      [2.9, 1.1],
    ],
    tailWing: swept(2.6, 3.0, 1.1, 0.6, 0.3),
    tailAt: 2.2,
    engines: [{ at: [1.65, 1.28, 0.62], long: 0.55, wide: 0.2 }],
    windows: [0.24, 0.58, 6, 0.07],
    stripe: light('#1b4fc4'),
    legs: [
      [-2.0, 0, 0.13],
      [0.6, 0.7, 0.16],
    ],
  }),
  3: jet({
    length: 7,
    radius: 0.42,
    high: 0.84,
    wing: swept(-0.7, 1.2, 3.2, 1.7, 0.35),
    wingAt: 0.6,
    fin: [
      [2.2, 1.1],
      [3.1, 2.45],
      [3.6, 2.45],
      [3.3, 1.1],
    ],
    tailWing: swept(3.0, 3.5, 1.3, 0.6, 0.3),
    tailAt: 2.4,
    engines: [{ at: [2.0, 1.3, 0.66], long: 0.68, wide: 0.23 }],
    windows: [0.18, 0.62, 9, 0.075],
    stripe: light('#0c1a33'),
    legs: [
      [-2.5, 0, 0.13],
      [0.7, 0.8, 0.16],
    ],
    view: { lens: 2.4 },
  }),
  4: jet({
    length: 7.2,
    radius: 0.56,
    high: 1.0,
    wing: swept(-1.0, 1.3, 3.6, 1.9, 0.35),
    wingAt: 0.78,
    fin: [
      [2.2, 1.3],
      [3.1, 2.9],
      [3.65, 2.9],
      [3.4, 1.3],
    ],
    tailWing: swept(2.7, 3.4, 1.5, 0.8, 0.3),
    tailAt: 1.5,
    engines: [{ at: [-0.55, 0.62, 1.35], long: 0.6, wide: 0.29 }],
    windows: [0.16, 0.78, 22, 0.042],
    stripe: light('#b8892b'),
    legs: [
      [-2.6, 0, 0.15],
      [0.8, 0.6, 0.2],
    ],
    view: { lens: 2.2, target: [0.25, 1.1, 0] },
  }),
};
