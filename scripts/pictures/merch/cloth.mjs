/*
 * Turns flat outlines with folds, ribs and seams into a lit colour picture and a mask of what the
 * cloth covers. Parts are handled in list order: sew builds a height field for one part, shades it
 * by its slopes and hands back light and cover; photograph then lets that cover darken what
 * already lies there and lays the part on top. crease and stitch do their set-up once and return
 * functions that sew asks pixel by pixel. blurred serves both the shading of hollows and the soft
 * shadows.
 */
import { dice } from '../kit/chance.mjs';
import { clamp, smooth } from '../kit/colour.mjs';
import { fractal, noise } from '../kit/noise.mjs';
import { flowing, profile } from '../kit/profile.mjs';

const SIZE = 720;
/** The lamp is large and at the upper left for everything in the store. */
const LAMP = [-0.42, -0.56, 0.71];

/**
 * Something sewn from undyed cloth, photographed from above on nothing. Its parts lie over one another as they are
 * listed; lengths are shares of the picture.
 *
 * A part has an `outline`, the `folds` that run through it, each `[from, bend, to, width, height]`, `drape(x, y)` for
 * its gentle waves, `ribs` and `seams` as `[points, kind]`. `tone` is how bright its cloth is.
 */
export function photograph(parts, { seed = 1, weave = 0.018 } = {}) {
  const light = new Float32Array(SIZE * SIZE);
  const cover = new Float32Array(SIZE * SIZE);
  for (const [place, part] of parts.entries()) {
    const own = sew(part, seed + place * 17, weave);
    // The shadow falls before the part is laid on, or it would darken the part itself. The first
    // part has nothing beneath it.
    if (place > 0) castShadow(light, own.cover, part.lift ?? 0.012);
    for (let i = 0; i < light.length; i++) {
      const over = own.cover[i];
      if (over === 0) continue;
      light[i] += (own.light[i] - light[i]) * over;
      cover[i] = Math.max(cover[i], over);
    }
  }
  const data = new Float32Array(SIZE * SIZE * 3);
  for (let i = 0; i < light.length; i++) {
    // In daylight, shadows are slightly blue.
    const shade = 1 - light[i];
    // Bare places keep light 0 yet come out with 0.03 in blue, so cover has to decide what is
    // seen. Light 0.5 gives 0.4825, 0.4925 and 0.515.
    data[i * 3] = clamp(light[i] - shade * 0.035);
    data[i * 3 + 1] = clamp(light[i] - shade * 0.015);
    data[i * 3 + 2] = clamp(light[i] + shade * 0.03);
  }
  return { width: SIZE, height: SIZE, data, cover };
}

function sew(part, seed, weave) {
  const {
    outline,
    folds = [],
    drape,
    ribs,
    seams = [],
    tone = 1,
    edge = 0.02,
    puff = 0.012,
    soft = 0.5,
  } = part;
  const line = profile(flowing(outline, 10), { from: [-0.05, -0.05], to: [1.05, 1.05], step: 0.006 });
  const creases = folds.map(crease);
  const wander = noise(seed);
  const crumple = fractal(seed + 3, 4);
  const height = new Float32Array(SIZE * SIZE);
  const cover = new Float32Array(SIZE * SIZE);
  for (let row = 0, i = 0; row < SIZE; row++) {
    for (let column = 0; column < SIZE; column++, i++) {
      const [x, y] = [(column + 0.5) / SIZE, (row + 0.5) / SIZE];
      const away = line(x, y);
      cover[i] = clamp(0.5 - away * SIZE * 0.9);
      // Heights go on for about 14 pixels outside the outline, because slopes and blurs at the
      // edge read neighbours there.
      if (away > 0.02) continue;
      const inside = clamp(-away / edge);
      // Folds and drape are sampled at a shifted place so that they waver, while ribs use the
      // plain x and y and stay even. The offset of 40 makes the two shifts differ.
      const wx = x + 0.012 * wander(x * 7, y * 7);
      const wy = y + 0.012 * wander(x * 7 + 40, y * 7);
      // A quarter circle: 0 at the outline, 0.866 of `puff` halfway through `edge`, and all of it
      // from there inwards. A negative `puff` makes a hollow.
      let h = puff * Math.sqrt(1 - (1 - inside) ** 2);
      for (const fold of creases) h += fold(wx, wy);
      h += soft * 0.006 * crumple(x * 4.2, y * 3.1);
      if (drape) h += drape(wx, wy, wander);
      if (ribs) h += ribs(x, y);
      height[i] = h;
    }
  }
  const wide = blurred(height, 14);
  const near = blurred(height, 4);
  const light = new Float32Array(SIZE * SIZE);
  const { roll } = dice(seed);
  const stitches = seams.map(stitch);
  // The outermost ring of pixels is left out, since the slopes read a neighbour on all four sides.
  for (let row = 1; row < SIZE - 1; row++) {
    for (let column = 1, i = row * SIZE + 1; column < SIZE - 1; column++, i++) {
      if (cover[i] === 0) continue;
      const dx = ((height[i + 1] - height[i - 1]) * SIZE) / 2;
      const dy = ((height[i + SIZE] - height[i - SIZE]) * SIZE) / 2;
      const lit = (-dx * LAMP[0] - dy * LAMP[1] + LAMP[2]) / Math.sqrt(dx * dx + dy * dy + 1);
      // Places lower than their blurred surroundings count as hollows; crests come out negative
      // and are clamped away.
      const hollow = clamp((wide[i] - height[i]) * 26) + clamp((near[i] - height[i]) * 40);
      const [x, y] = [(column + 0.5) / SIZE, (row + 0.5) / SIZE];
      let value = 0.3 + 0.9 * clamp(lit);
      // Pulls values towards 0.955, bright ones harder. Flat cloth has lit 0.71, so 0.939 becomes
      // about 0.940, while a full 1.2 drops to 1.053.
      value = 0.955 - (0.955 - value) * (value < 0.955 ? 0.92 : 0.4);
      value *= 1 - 0.3 * clamp(hollow);
      value *= 1 - 0.07 * smooth(0.2, 1.1, x * 0.5 + y * 0.62);
      for (const thread of stitches) value *= thread(x, y);
      value += (roll() + roll() - 1) * weave;
      light[i] = clamp(value * tone);
    }
  }
  return { light, cover };
}

/** A fold along a curve, highest in its middle, with one side steeper than the other. */
function crease([from, bend, to, width, amount]) {
  const points = Array.from({ length: 25 }, (_, i) => {
    const t = i / 24;
    const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t * t];
    return [from[0] * a + bend[0] * b + to[0] * c, from[1] * a + bend[1] * b + to[1] * c, t];
  });
  // Beyond 3.2 widths even the broadest flank, 1.248 widths, is down to about 0.0014 of its
  // height, so cutting it off there leaves no visible step.
  const reach = width * 3.2;
  const box = [0, 1].flatMap((k) => [
    Math.min(...points.map((point) => point[k])) - reach,
    Math.max(...points.map((point) => point[k])) + reach,
  ]);
  return (x, y) => {
    if (x < box[0] || x > box[1] || y < box[2] || y > box[3]) return 0;
    let nearest = Number.POSITIVE_INFINITY;
    let along = 0;
    let aside = 0;
    for (let i = 1; i < points.length; i++) {
      const [ax, ay, t] = points[i - 1];
      const [ex, ey] = [points[i][0] - ax, points[i][1] - ay];
      const [px, py] = [x - ax, y - ay];
      const part = clamp((px * ex + py * ey) / (ex * ex + ey * ey || 1));
      const distance = (px - ex * part) ** 2 + (py - ey * part) ** 2;
      if (distance >= nearest) continue;
      nearest = distance;
      along = t + part / 24;
      // The sign tells the side of the path. Flanks are wider on the right of the way from `from`
      // to `to`, so swapping those ends moves the steep side.
      aside = (ex * py - ey * px) / Math.sqrt(ex * ex + ey * ey || 1);
    }
    const taper = Math.sin(Math.PI * clamp(along)) ** 1.6;
    const wide = width * (0.84 + 0.2 * Math.tanh((2 * aside) / width)) * (0.75 + 0.45 * taper);
    return amount * taper * Math.exp(-nearest / (wide * wide));
  };
}

/** A seam is a groove; a `stitched` one has threads beside it. */
function stitch([points, kind = 'seam', strength = 1]) {
  const parts = points.slice(1).map((to, i) => [points[i], to]);
  return (x, y) => {
    let shade = 1;
    let gone = 0;
    for (const [[ax, ay], [bx, by]] of parts) {
      const [ex, ey] = [bx - ax, by - ay];
      const length = Math.sqrt(ex * ex + ey * ey);
      const along = ((x - ax) * ex + (y - ay) * ey) / length;
      // The overlap of 0.002, about 1.4 pixels, closes the gaps where pieces meet. Two equal
      // points give NaN, which fails this test and draws nothing.
      if (along > -0.002 && along < length + 0.002) {
        const off = Math.abs(((x - ax) * ey - (y - ay) * ex) / length) * SIZE;
        if (kind === 'stitched') {
          // Threads are 4 pixels long with gaps of 2, and `gone` carries the rhythm on across the
          // corners.
          const isThread = ((gone + along) * SIZE) % 6 < 4;
          if (off < 1.3 && isThread) shade = Math.min(shade, 1 - 0.17 * strength);
        } else if (off < 3) {
          shade = Math.min(shade, 1 - 0.26 * strength * (1 - off / 3));
        }
      }
      gone += length;
    }
    return shade;
  };
}

/** Each part throws a shadow on the parts below it, to the lower right. */
function castShadow(light, upper, lift) {
  const soft = blurred(upper, Math.round(lift * SIZE));
  const by = Math.round(lift * SIZE * 0.45);
  for (let row = SIZE - 1; row >= by; row--) {
    for (let column = SIZE - 1; column >= by; column--) {
      light[row * SIZE + column] *= 1 - 0.42 * soft[(row - by) * SIZE + column - by];
    }
  }
}

export function blurred(values, radius, size = SIZE) {
  let from = values;
  for (let round = 0; round < 2; round++)
    from = slide(slide(from, radius, size, 1, size), radius, size, size, 1);
  return from;
}

function slide(from, radius, size, step, line) {
  const to = new Float32Array(from.length);
  for (let each = 0; each < size; each++) {
    const start = each * line;
    let sum = 0;
    for (let k = -radius; k <= radius; k++) sum += from[start + clamp(k, 0, size - 1) * step];
    for (let at = 0; at < size; at++) {
      to[start + at * step] = sum / (radius * 2 + 1);
      // Moves the window on by one: with radius 4 at 10 it gains value 15 and drops value 6.
      // Beyond the ends the border value is repeated.
      sum +=
        from[start + Math.min(size - 1, at + radius + 1) * step] -
        from[start + Math.max(0, at - radius) * step];
    }
  }
  return to;
}
