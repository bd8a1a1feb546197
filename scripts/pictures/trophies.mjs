/*
 * Describes each trophy as a function from a point to its distance from the surface, negative
 * inside, and draws it by sending rays at that function. Forms are joined with Math.min, where the
 * nearer surface wins, and cut with Math.max. Heads and stands share one coordinate space, so
 * their offsets have to be changed together. Cameras and plate outlines are built once while the
 * module loads; a picture is painted only when a caller runs one of the exported functions.
 */
import { film, light, mix, smooth } from './kit/colour.mjs';
import { add, camera, dot, melt, span, unit } from './kit/march.mjs';
import { grain, paint } from './kit/plate.mjs';
import { flowing, profile } from './kit/profile.mjs';

const GOLD = [1, 0.66, 0.24];
const SILVER = [0.66, 0.68, 0.92];
const ROSE = [1, 0.52, 0.36];

const times = (a, by) => a.map((c) => c * by);
const tint = (a, by) => a.map((c, i) => c * by[i]);

/** What polished metal reflects: two windows and a lamp in a dark studio. */
function studio(ray, glow) {
  // Edges given high first make a ramp fall, so each product is bright only in a patch of
  // directions: here upward rays with x near -0.15.
  const above = smooth(0.45, 0.55, ray[1]) * smooth(0.8, 0.65, Math.abs(ray[0] + 0.15));
  const side = smooth(0.5, 0.56, ray[0]) * smooth(0.86, 0.8, ray[0]) * smooth(0.75, 0.55, Math.abs(ray[1]));
  const left = smooth(-0.78, -0.82, ray[0]) * smooth(0.6, 0.4, Math.abs(ray[1] - 0.1));
  const front = 0.85 * smooth(-0.3, 0.9, ray[2]) * smooth(-0.55, 0.75, ray[1] - 0.35 * ray[0]);
  const room = add(times(glow, 0.5 + 0.5 * smooth(0.2, -0.9, ray[1])), [1, 0.96, 0.9], 0.05 + front);
  return add(room, [3.6, 3.4, 3.1], above + 0.85 * side + 0.5 * left);
}

const cylinder = (x, y, z, radius, half, round = 0.04) => {
  // The form is shrunk by round and the distance then reduced by round, which softens the edges
  // but keeps the size: at radius 0.66 with round 0.04, out is 0.04 and the result 0. Deep inside,
  // the result stays at -round.
  const out = Math.max(span(x, z) - radius + round, 0);
  const over = Math.max(Math.abs(y) - half + round, 0);
  return span(out, over) - round;
};
const box = (x, y, z, [a, b, c], round = 0.05) =>
  span(
    Math.max(Math.abs(x) - a + round, 0),
    Math.max(Math.abs(y) - b + round, 0),
    Math.max(Math.abs(z) - c + round, 0),
  ) - round;
const rod = (p, a, b, radius) => {
  const [px, py, pz] = add(p, a, -1);
  const [bx, by, bz] = add(b, a, -1);
  // Clamping to 0..1 picks the nearest point between a and b and gives the rod round ends. The two
  // ends must differ, or this divides by zero.
  const along = Math.min(1, Math.max(0, (px * bx + py * by + pz * bz) / (bx * bx + by * by + bz * bz)));
  return span(px - bx * along, py - by * along, pz - bz * along) - radius;
};

/** An outline cut out of a flat plate, with soft edges. */
const cutOut = (points, half, round = 0.1) => {
  const outline = profile(points, { from: [-1.6, -1.6], to: [1.6, 1.6] });
  return (x, y, z) => {
    const out = outline(x, y) + round;
    const over = Math.abs(z) - half + round;
    // The first term gives the depth inside, the second the distance outside; at least one of them
    // is zero at any point.
    return Math.min(Math.max(out, over), 0) + span(Math.max(out, 0), Math.max(over, 0)) - round;
  };
};

/** The base of every trophy. */
const foot = (x, y, z) => cylinder(x, y + 1.5, z, 0.66, 0.24);
const collar = (x, y, z) => cylinder(x, y + 1.22, z, 0.5, 0.05, 0.03);

/** A trophy in the light of its show. `head` is the form on top, which stands for what the show honours. */
function trophy({ head, metal = GOLD, glow, stand = foot, seed, turn = 0.26 }) {
  const [c, s] = [Math.cos(turn), Math.sin(turn)];
  const turned = (act) => (x, y, z) => act(x * c - z * s, y, x * s + z * c);
  const [body, stone] = [turned(head), turned(stand)];
  const colour = light(glow);
  const eye = [0, 0.5, 6.4];
  const ahead = unit(add([0, -0.08, 0], eye, -1));
  const shot = camera({
    eye,
    target: [0, -0.08, 0],
    lens: 3.05,
    steps: 160,
    caution: 0.75,
    distance: (x, y, z) => Math.min(body(x, y, z), stone(x, y, z)),
    backdrop(ray) {
      // Directions within about 26 degrees of the view (cosine 0.9) get a plain glow, so the
      // windows and the lamp show up in reflections and not behind the trophy.
      if (dot(ray, ahead) < 0.9) return studio(ray, colour);
      const out = span(ray[0], ray[1] + 0.02);
      return mix(times(colour, 0.75), [0.001, 0.001, 0.002], smooth(0, 0.3, out));
    },
    surface({ point, normal, ray, bounce, openness }) {
      const shine = bounce();
      const edge = (1 - Math.abs(dot(normal, ray))) ** 4;
      const open = openness(point, normal, 0.3);
      if (stone(...point) < body(...point))
        return add(times([0.02, 0.02, 0.024], open), shine, 0.09 + 0.5 * edge);
      const lit = Math.max(0, dot(normal, unit([-0.4, 0.7, 0.8])));
      return add(times(tint(shine, metal), 0.92 * (0.35 + 0.65 * open)), metal, 0.05 + 0.16 * lit);
    },
  });
  return () =>
    grain(
      paint((x, y) => film(shot(x, y))),
      0.014,
      seed,
    );
}

const star = Array.from({ length: 10 }, (_, i) => {
  const out = i % 2 ? 0.47 : 1.08;
  return [out * Math.sin((i * Math.PI) / 5), out * Math.cos((i * Math.PI) / 5)];
});
const heart = flowing(
  [
    [0, -0.95, true],
    [0.62, -0.35],
    [0.98, 0.25],
    [0.78, 0.75],
    [0.36, 0.78],
    [0, 0.45, true],
    [-0.36, 0.78],
    [-0.78, 0.75],
    [-0.98, 0.25],
    [-0.62, -0.35],
  ],
  10,
);
const play = [
  [-0.62, -0.82],
  [0.92, 0],
  [-0.62, 0.82],
];

const starPlate = cutOut(star, 0.26, 0.09);
const heartPlate = cutOut(heart, 0.34, 0.24);
const playPlate = cutOut(play, 0.24, 0.12);

/** Choice: a star in a raised hand. */
const choice = (x, y, z) => {
  const stem = cylinder(x, y + 0.62, z, 0.09, 0.6, 0.03);
  return Math.min(melt(starPlate(x, y - 0.42, z), stem, 0.08), collar(x, y, z));
};
/** Radio: a heart that sends out waves. */
const heartwave = (x, y, z) => {
  const wave = (radius) => {
    const up = y - 0.3;
    const arc = span(span(x, up) - radius, z) - 0.055;
    // Cuts the middle out of the ring and leaves an arc on either side: for radius 1.02, only the
    // parts more than 0.63 from the centre line remain.
    return Math.max(arc, 0.62 * radius - Math.abs(x));
  };
  // Dividing the point by 0.72 shrinks the plate; multiplying the result by 0.72 turns it back
  // into a distance in the trophy's own units.
  const core = heartPlate(x / 0.72, (y - 0.28) / 0.72, z / 0.72) * 0.72;
  const stem = cylinder(x, y + 0.85, z, 0.08, 0.45, 0.03);
  return Math.min(melt(core, stem, 0.1), wave(1.02), wave(1.32), collar(x, y, z));
};
/** Videos: a play sign in a frame. */
const storyboard = (x, y, z) => {
  const up = y - 0.35;
  const frame = Math.max(box(x, up, z, [1.32, 1.02, 0.16], 0.08), -box(x, up, z, [1.12, 0.82, 0.6], 0.08));
  const sign = playPlate((x - 0.02) / 0.66, up / 0.66, z / 0.66) * 0.66;
  const stem = cylinder(x, y + 0.92, z, 0.1, 0.32, 0.03);
  return Math.min(melt(frame, stem, 0.1), sign, collar(x, y, z));
};
/** Soul: a flame. */
const flame = (x, y, z) => {
  const up = (y + 0.72) / 2.1;
  const lean = 0.2 * Math.sin(up * 4.4) * up;
  const twist = up * 2.6;
  const [c, s] = [Math.cos(twist), Math.sin(twist)];
  const [a, b] = [(x - lean) * c - z * s, (x - lean) * s + z * c];
  // Zero outside 0..1, because a negative base with a fractional power would give NaN and spoil
  // the distance.
  const width = up > 0 && up < 1 ? 0.74 * Math.sin(Math.PI * up ** 0.62) ** 0.9 * (1 - 0.25 * up) : 0;
  const tongue = 1 + 0.2 * Math.cos(3 * Math.atan2(b, a));
  // Above and below the flame, the distance runs to its end points; the factor 2.1 turns up back
  // into units of y.
  const gap =
    up < 0 || up > 1 ? span(x - lean, z, (up < 0 ? up : up - 1) * 2.1) : span(a, b) - width * tongue;
  const stem = cylinder(x, y + 0.95, z, 0.12, 0.3, 0.03);
  // The gap is measured sideways only and so overstates the distance where the flame slopes; 0.45
  // shortens it to keep rays from stepping through.
  return Math.min(melt(gap * 0.45, stem, 0.1), collar(x, y, z));
};

/** Records: a gramophone. */
const mouth = unit([-0.5, 0.62, 0.62]);
const throat = [0.3, -0.42, -0.1];
const raised = (act) => (x, y, z) => act(x, y - 0.14, z);
const gramophone = raised((x, y, z) => {
  const p = [x, y, z];
  const [px, py, pz] = add(p, throat, -1);
  const along = dot([px, py, pz], mouth);
  const out = Math.sqrt(Math.max(0, px * px + py * py + pz * pz - along * along));
  const t = Math.min(1, Math.max(0, along / 1.35));
  // A thin shell around a curve, not a solid, so the horn is hollow. Its radius grows from 0.07 at
  // the throat to 1.05 at the mouth, with most of the flare near the end: halfway it is about
  // 0.24.
  const bell = span(out - (0.07 + 0.2 * t + 0.78 * t ** 3.4), Math.max(0, along - 1.35, -along)) - 0.035;
  const arm = Math.min(
    rod(p, throat, [0.62, -0.62, -0.2], 0.08),
    rod(p, [0.62, -0.62, -0.2], [0.58, -0.86, 0.1], 0.07),
  );
  const disc = cylinder(x, y + 0.93, z, 0.8, 0.035, 0.02);
  return Math.min(melt(bell * 0.55, arm, 0.08), disc, box(x, y + 1.66, z, [1.02, 0.05, 1.02], 0.03));
});
const cabinet = raised((x, y, z) => box(x, y + 1.3, z, [0.92, 0.32, 0.92], 0.07));

/** Charts: three steps, and a star on the last. */
const steps = (x, y, z) => {
  // Centring the box at half above -1.18 puts each step on the same floor, so a new height moves
  // only the top: 0.38 gives a top at -0.42.
  const step = (place, half) => box(x - 0.52 * place, y + 1.18 - half, z, [0.24, half, 0.3], 0.05);
  const above = starPlate((x - 0.52) / 0.36, (y - 1.12) / 0.36, z / 0.36) * 0.36;
  return Math.min(
    step(-1, 0.38),
    step(0, 0.64),
    step(1, 0.92),
    above,
    box(x, y + 1.24, z, [0.94, 0.05, 0.42], 0.03),
  );
};
const plinth = (x, y, z) => box(x, y + 1.5, z, [0.98, 0.22, 0.48], 0.05);

export const trophies = {
  gramophones: trophy({ head: gramophone, stand: cabinet, glow: '#a86a10', seed: 21, turn: 0.3 }),
  storyboards: trophy({ head: storyboard, metal: SILVER, glow: '#7a35e8', seed: 22, turn: 0.3 }),
  charts: trophy({ head: steps, stand: plinth, glow: '#0b74c9', seed: 26, turn: 0.24 }),
  soul: trophy({ head: flame, metal: ROSE, glow: '#b3261c', seed: 23 }),
  choice: trophy({ head: choice, glow: '#0c7f78', seed: 24 }),
  heartwave: trophy({ head: heartwave, metal: ROSE, glow: '#c01f6a', seed: 25 }),
};

/** The same trophies on the shelf of their winner, from the other side. */
export const onShelf = {
  'ama.png': trophy({ head: choice, metal: SILVER, glow: '#3b4bd8', seed: 31, turn: -0.4 }),
  'berammy.jpg': trophy({ head: gramophone, stand: cabinet, glow: '#7a2fd0', seed: 32, turn: -0.45 }),
  'bet.png': trophy({ head: flame, glow: '#a0521a', seed: 33, turn: -0.4 }),
  'ihart.jpg': trophy({ head: heartwave, metal: SILVER, glow: '#b3261c', seed: 34, turn: -0.35 }),
  'ma.jpg': trophy({ head: storyboard, glow: '#0c7f78', seed: 35, turn: -0.4 }),
};
