/*
 * Draws the covers of two playlist services, each exported as pairs of name and drawing function.
 * Soundify covers hand SVG shapes and foil colours to foilBalloons(). Pulse covers are worked out
 * point by point: a shape function tells how far a point lies from the shape, negative inside, and
 * pulse() turns that distance into rings, glow and colour. The shapes measure from the centre in
 * fractions of the picture, with y pointing down.
 */
import { film, light, mix, smooth } from './kit/colour.mjs';
import { foilBalloons } from './kit/foil.mjs';
import { span } from './kit/march.mjs';
import { grain, paint } from './kit/plate.mjs';
import { repeat } from './kit/vector.mjs';

/**
 * Half of the stroke lies outside the path, so it adds 22 units all round and rounds the ten
 * corners.
 */
const star =
  '<path d="M320 66L392 222 562 242 436 358 470 526 320 442 170 526 204 358 78 242 248 222Z" stroke="#fff" stroke-width="44" stroke-linejoin="round"/>';
const bolt =
  '<path d="M376 62L150 356H292L238 580 494 262H348L430 62Z" stroke="#fff" stroke-width="36" stroke-linejoin="round"/>';
const flame =
  '<path d="M334 54C346 150 470 214 492 360C510 490 428 586 318 586C208 586 132 500 148 384C158 312 204 282 214 214C252 236 266 266 268 300C316 240 338 150 334 54Z"/>';
const lips = [
  '<path d="M66 318C130 220 196 172 246 172C284 172 304 192 320 206C336 192 356 172 394 172C444 172 510 220 574 318C540 320 470 300 320 300C170 300 100 320 66 318Z"/>',
  '<path d="M92 344C160 338 220 330 320 330C420 330 480 338 548 344C500 420 420 476 320 476C220 476 140 420 92 344Z"/>',
];
const microphone = {
  handle: '<path d="M268 250H372L352 606H288Z" stroke="#fff" stroke-width="30" stroke-linejoin="round"/>',
  head: '<circle cx="320" cy="172" r="128"/>',
  band: '<path d="M230 300H410" stroke="#fff" stroke-width="50" stroke-linecap="round"/>',
};
/**
 * Seven steps of 51.43 degrees close the circle.
 */
const petals = repeat(
  7,
  (i) => `<ellipse transform="rotate(${i * 51.43 + 12} 320 316)" cx="320" cy="170" rx="66" ry="122"/>`,
);
const turned = (angle, shape) => `<g transform="rotate(${angle} 320 320)">${shape}</g>`;

/** The playlists of Soundify: foil balloons, one sign each. */
const balloons = {
  'global-hits': {
    balloons: [{ shape: star, foil: '#ffc21a', deep: '#b35a00' }],
    wall: ['#ffd84a', '#ff9d0a'],
  },
  'rap-essentials': {
    balloons: [
      { shape: turned(38, microphone.handle), foil: '#8a5cff', deep: '#2b0f80' },
      { shape: turned(38, microphone.head), foil: '#f0edf5', deep: '#5a5370' },
      { shape: turned(38, microphone.band), foil: '#ffc63a', deep: '#9a5400' },
    ],
    wall: ['#4b3a78', '#150c2e'],
  },
  'pop-perfection': {
    balloons: lips.map((lip) => ({ shape: turned(-12, lip), foil: '#ff2447', deep: '#8c001c' })),
    wall: ['#ff9fb4', '#ff5476'],
  },
  'rock-anthems': {
    balloons: [{ shape: bolt, foil: '#ff3a16', deep: '#b01800' }],
    wall: ['#45464f', '#15151b'],
  },
  'indie-discovery': {
    balloons: [
      { shape: petals, foil: '#ffffff', deep: '#8fa8e0' },
      { shape: '<circle cx="320" cy="316" r="84"/>', foil: '#ffb81f', deep: '#b35a00' },
    ],
    wall: ['#5fd0b0', '#1f9a86'],
  },
  'viral-trends': {
    balloons: [{ shape: flame, foil: '#9a4bff', deep: '#3a0a9a' }],
    wall: ['#d6ff4a', '#a4e017'],
  },
};

/** The playlists of Pulse: rings of light that spread from a shape, in the playlist's own two colours. */
const pulses = {
  hits: { colours: ['#ff0050', '#00f2ea'], shape: (x, y) => span(x, y) - 0.13 },
  rap: {
    colours: ['#f2f2f5', '#5b5b66'],
    // The larger of the two equals |x| + |y|, which makes a diamond. The factor 0.72 is close to
    // 1/√2 and keeps the result near a true distance, so the rings stay evenly spaced.
    shape: (x, y) => Math.max(Math.abs(x + y), Math.abs(x - y)) * 0.72 - 0.12,
  },
  grey: { colours: ['#ff5fb0', '#8a2be2'], shape: heartShape },
  indie: {
    colours: ['#3f7bff', '#22d3ee'],
    // The radius swings between 0.105 and 0.195 five times around, with one petal pointing
    // straight up.
    shape: (x, y) => span(x, y) - 0.15 - 0.045 * Math.cos(5 * Math.atan2(x, -y)),
  },
  rock: { colours: ['#a9a4ff', '#4b2bd6'], shape: crescent },
  viral: {
    colours: ['#00f2ea', '#2358ff'],
    // A triangle with its point up: the first term is the flat base, the second both slanted sides
    // at once through |x|.
    shape: (x, y) => Math.max(y * 0.9 - 0.1, (Math.abs(x) * 1.7 - y - 0.16) * 0.52),
  },
};

/** A crescent moon: its dark part counts as the gap before the first ring. */
function crescent(x, y) {
  const disc = span(x, y) - 0.17;
  const lit = span(x - 0.09, y + 0.045) - 0.175;
  // Inside the bite the distance stops at 0.036, just under half a ring step of 0.074, so pulse()
  // still counts ring 0 there and leaves the middle dark.
  return disc < 0.036 && lit < 0 ? Math.min(-lit, 0.036) : disc;
}

function heartShape(x, y) {
  // Folds the heart to its right half, turns y upwards and enlarges by 3.4; both results divide by
  // 3.4 again to get back to picture units.
  const [u, v] = [Math.abs(x) * 3.4, -y * 3.4 + 0.5];
  // Above this diagonal the edge is a circle around (0.25, 0.75).
  if (u + v > 1) return (span(u - 0.25, v - 0.75) - Math.SQRT2 / 4) / 3.4;
  const along = Math.max(u + v, 0) / 2;
  // Below it the nearest edge is either the notch at (0, 1) or the straight side u = v; the sign
  // makes the inside negative.
  return (Math.min(span(u, v - 1), span(u - along, v - along)) * Math.sign(u - v)) / 3.4;
}

function pulse({ colours, shape }, seed) {
  const [first, second] = colours.map(light);
  const step = 0.074;
  return grain(
    paint((x, y) => {
      const away = shape(x - 0.5, y - 0.5);
      // Number of the nearest ring, 0 for the shape itself. At a distance of 0.1 this is ring 1,
      // with strength 0.65 and a gap of 0.026: too far from the line to be lit by more than glow.
      const count = Math.max(0, Math.round(away / step));
      const strength = 1 / (1 + count * 0.55);
      const gap = Math.abs(away - count * step);
      // The inside is filled whole; by the gap alone only its border would shine.
      const line = away < 0 ? 1 : smooth(0.004 + 0.017 * strength, 0.001 + 0.017 * strength, gap);
      const glow =
        0.16 * Math.exp(-Math.max(0, gap) * 70) * strength + 0.1 * Math.exp(-Math.max(0, away) * 7);
      const tone = mix(first, second, smooth(0, 4.5, count + 0.8 * (x + y - 1)));
      const lift = away < 0 ? 0.25 * smooth(0.3, -0.4, y - 0.5 + (x - 0.5) * 0.4) : 0;
      return film(tone.map((c) => c * (line * (0.35 + strength) * 1.3 + glow) + lift + 0.003));
    }),
    0.014,
    seed,
  );
}

export const soundifyPlaylists = Object.entries(balloons).map(([name, scene], i) => [
  name,
  () => foilBalloons({ ...scene, seed: 40 + i }),
]);

/**
 * Here light is an entry of pulses and hides the imported function; pulse() itself still uses the
 * import.
 */
export const pulsePlaylists = Object.entries(pulses).map(([name, light], i) => [
  name,
  () => pulse(light, 50 + i),
]);
