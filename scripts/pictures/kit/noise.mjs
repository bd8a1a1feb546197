/*
 * Makes repeatable noise: the seed is used once, to shuffle a table, and after that the same point
 * gives the same value in any order of calls. fractal sums several scaled readings of one such
 * noise.
 */
import { dice } from './chance.mjs';

/**
 * Flat at 0 and 1, so neighbouring cells join without a visible crease.
 */
const fade = (t) => t * t * t * (t * (t * 6 - 15) + 10);

/** Smooth gradient noise from about -1 to 1 over three dimensions. */
export function noise(seed) {
  const { roll } = dice(seed);
  const order = Array.from({ length: 256 }, (_, i) => i);
  for (let i = 255; i > 0; i--) {
    const j = Math.floor(roll() * (i + 1));
    [order[i], order[j]] = [order[j], order[i]];
  }
  // The order is stored twice because a hash up to 255 plus a coordinate up to 255 plus 1 reaches
  // index 511.
  const table = Uint8Array.from({ length: 512 }, (_, i) => order[i & 255]);

  const slope = (hash, x, y, z) => {
    const h = hash & 15;
    const u = h < 8 ? x : y;
    const v = h < 4 ? y : h === 12 || h === 14 ? x : z;
    return ((h & 1) === 0 ? u : -u) + ((h & 2) === 0 ? v : -v);
  };

  return (x, y, z = 0) => {
    const fx = Math.floor(x);
    const fy = Math.floor(y);
    const fz = Math.floor(z);
    const [X, Y, Z] = [fx & 255, fy & 255, fz & 255];
    const [px, py, pz] = [x - fx, y - fy, z - fz];
    const [u, v, w] = [fade(px), fade(py), fade(pz)];
    const a = table[X] + Y;
    const b = table[X + 1] + Y;
    const at = (corner, dx, dy, dz) => slope(table[corner + Z + dz], px - dx, py - dy, pz - dz);
    const blend = (from, to, t) => from + (to - from) * t;
    const [aa, ab, ba, bb] = [table[a], table[a + 1], table[b], table[b + 1]];
    return blend(
      blend(blend(at(aa, 0, 0, 0), at(ba, 1, 0, 0), u), blend(at(ab, 0, 1, 0), at(bb, 1, 1, 0), u), v),
      blend(blend(at(aa, 0, 0, 1), at(ba, 1, 0, 1), u), blend(at(ab, 0, 1, 1), at(bb, 1, 1, 1), u), v),
      w,
    );
  };
}

/** Noise with finer and finer detail laid over it: clouds, rock, water. */
export function fractal(seed, octaves = 5) {
  const base = noise(seed);
  return (x, y, z = 0) => {
    let sum = 0;
    let size = 0.5;
    let scale = 1;
    for (let i = 0; i < octaves; i++) {
      // Noise is 0 at whole-number points; the shift in z keeps the octaves from all vanishing
      // together at the origin.
      sum += size * base(x * scale, y * scale, z + i * 7.3);
      size /= 2;
      scale *= 2.03;
    }
    return sum;
  };
}
