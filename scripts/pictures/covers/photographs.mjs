/*
 * Paints photograph-like scenes from noise, with a brightness computed for each point of the
 * plate. Each exported maker takes a seed and colours and returns an async function; when called,
 * that prepares noise, colours and any masks once, and then paint asks for one point after
 * another. Colours are added and scaled freely above 1, then brought into range by film or by a
 * clamp and power as the last step before grain. Shapes such as people arrive as masks whose first
 * channel is a weight.
 */
import { dice } from '../kit/chance.mjs';
import { clamp, film, light, mix, ramp, smooth } from '../kit/colour.mjs';
import { span } from '../kit/march.mjs';
import { fractal } from '../kit/noise.mjs';
import { engrave, grain, look, paint } from '../kit/plate.mjs';
import { blur, n, repeat, sheet } from '../kit/vector.mjs';

const times = (colour, by) => colour.map((channel) => channel * by);
/**
 * Adds any number of colours channel by channel without a limit, so overlapping lights keep
 * growing brighter.
 */
const plus = (...colours) => [0, 1, 2].map((c) => colours.reduce((sum, colour) => sum + colour[c], 0));
const lights = (colours) => colours.map(light);
/**
 * Spreads the stops evenly: three colours land at 0, 0.5 and 1. At least two are needed, since one
 * would divide 0 by 0.
 */
const evenly = (colours) => colours.map((colour, i) => [i / (colours.length - 1), light(colour)]);
/** White shapes on black, as a mask for a lit scene. */
const mask = (shapes, defs = '') =>
  engrave(
    sheet(`<defs>${defs}</defs><rect width="640" height="640" fill="#000"/><g fill="#fff">${shapes}</g>`),
  );

/** Clouds from the window of a plane, towards the evening sun or away from it. */
export const clouds =
  (seed, sky, [lit, shade], { low = 0.1, thick = 0.5 } = {}) =>
  async () => {
    const heap = fractal(seed, 6);
    const air = evenly(sky);
    const [bright, dark] = lights([lit, shade]);
    const mass = (x, y) => {
      // Dividing x by depth makes the heaps wider towards the bottom, as if nearer: the scale is
      // 4.8 at the top and about 1.3 at the foot.
      const depth = 0.5 + y * 1.4;
      return (
        heap((x * 2.4) / depth + seed, y * 3.4, 0.4) +
        0.34 * heap(x * 7, y * 9, 3) +
        (y - 0.5) * (thick + 0.4) +
        low
      );
    };
    return grain(
      paint((x, y) => {
        const here = mass(x, y);
        const cover = smooth(0, 0.2, here);
        // Compares with a point up and to the left. Where the cloud is thinner there, the
        // difference is positive and the slope catches the light.
        const towards = here - mass(x - 0.035, y - 0.05);
        const body = mix(dark, bright, clamp(0.45 + towards * 3.4 - here * 0.25));
        return film(mix(ramp(air, y), body, cover));
      }),
      0.022,
      seed,
    );
  };

/** Silk thrown over some object. */
export const silk =
  (seed, [deep, cloth, shine], { turn = 0.7, folds = 7 } = {}) =>
  async () => {
    const hang = fractal(seed, 3);
    const [a, b, c] = lights([deep, cloth, shine]);
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    const height = (x, y) => {
      const pull = hang(x * 1.3, y * 1.3) * 2.3 + 0.5 * hang(x * 3, y * 3, 5);
      const at = (x * cos + y * sin) * folds + pull * 2.6;
      // Dividing by folds keeps the slopes about as steep when there are more folds, so the
      // shading does not change with their number.
      return (Math.sin(at) + 0.4 * Math.sin(at * 2.1 + pull * 3)) / folds;
    };
    return grain(
      paint((x, y) => {
        const e = 0.004;
        const here = height(x, y);
        // The slope comes from two neighbouring heights, so height runs three times for each
        // point.
        const [dx, dy] = [(height(x + e, y) - here) / e, (height(x, y + e) - here) / e];
        const long = span(dx, dy, 1);
        // The light on the normal (-dx, -dy, 1), with long bringing it to unit length. Flat cloth
        // gives 0.75; the lamp vector is slightly longer than 1, hence the clamp.
        const lit = clamp((0.55 * -dx - 0.5 * dy + 0.75) / long);
        // Flat cloth reaches only 0.8 here and gets no gloss, so just the folds leaning to the
        // lamp shine.
        const gloss = smooth(0.86, 1, (-0.3 * dx - 0.5 * dy + 0.8) / long) ** 2;
        return film(plus(mix(a, b, lit ** 1.6), times(c, gloss * 1.1)));
      }),
      0.02,
      seed,
    );
  };

/** Colour alone, out of focus. */
export const aura =
  (seed, colours, { size = 0.34 } = {}) =>
  async () => {
    const { between } = dice(seed);
    const [ground, ...glows] = lights(colours);
    // Each glow gets its own band of height and strays by at most 0.16, so chance cannot pile them
    // all in one place. With four glows the bands are at 0.15, 0.4, 0.65 and 0.9.
    const spots = glows.map((glow, i) => ({
      glow,
      x: between(0.1, 0.9),
      y: (i + 0.6) / glows.length + between(-0.16, 0.16),
      r: size * between(0.75, 1.4),
    }));
    const drift = fractal(seed, 2);
    return grain(
      paint((x, y) => {
        const [u, v] = [x + 0.16 * drift(x * 1.6, y * 1.6), y + 0.16 * drift(x * 1.6, y * 1.6, 9)];
        let seen = ground;
        // The weight is 1 at the centre of a spot and about 0.37 at its radius. Later spots cover
        // earlier ones.
        for (const spot of spots)
          seen = mix(seen, spot.glow, Math.exp(-((span(u - spot.x, v - spot.y) / spot.r) ** 2)));
        // The clamp must come before the power, because a negative channel would turn into NaN.
        return seen.map((channel) => clamp(channel) ** (1 / 2.2));
      }),
      0.045,
      seed,
    );
  };

/** City lights out of focus. */
export const bokeh = (seed, ground, lamps) => async () => {
  const { between, pick } = dice(seed);
  const [top, bottom] = lights(ground);
  const glows = lights(lamps);
  const discs = Array.from({ length: 54 }, () => {
    // Drawn before the rest because the radius depends on it: discs low in the picture are up to
    // about twice as large as those at the top. Changing the order of the draws changes the
    // picture for a given seed.
    const y = between(0.05, 0.95);
    return {
      x: between(-0.05, 1.05),
      y,
      r: between(0.028, 0.085) * (0.6 + y * 0.8),
      glow: pick(glows),
      on: between(0.16, 0.7),
    };
  });
  return grain(
    paint((x, y) => {
      let seen = mix(top, bottom, y);
      for (const { x: cx, y: cy, r, glow, on } of discs) {
        const away = span(x - cx, y - cy) / r;
        // Light is already 0 beyond 1.03 radii, so this only saves work. The fourth power
        // brightens the rim to 1.15 against 0.55 in the middle.
        if (away < 1.2)
          seen = plus(seen, times(glow, on * smooth(1.03, 0.95, away) * (0.55 + 0.6 * away ** 4)));
      }
      return film(seen);
    }),
    0.024,
    seed,
  );
};

/** The sea with the shutter open for a minute. */
export const horizon =
  (seed, sky, sea, { sun = [0.5, 0.3, 0.07], glow = '#ffb070', line = 0.56, on = '' } = {}) =>
  async () => {
    const air = evenly(sky);
    const water = evenly(sea);
    const shine = light(glow);
    const swell = fractal(seed, 4);
    const thing = await mask(on);
    const [sx, sy, sr] = sun;
    return grain(
      paint((x, y) => {
        // A sun radius of 0 leaves out the disc but keeps the halo. Without the check the soft
        // edge would still draw a dot.
        const disc = sr && smooth(sr + 0.003, sr - 0.003, span(x - sx, y - sy));
        const halo = Math.exp(-span(x - sx, y - sy) * 5);
        const above = plus(ramp(air, y / line), times(shine, disc * 2.4 + halo * 0.34));
        const down = (y - line) / (1 - line);
        // Near the horizon the second coordinate changes very fast, from about 33 there to 3.6 at
        // the bottom, which crowds distant waves into thin lines.
        const ripple = swell(x * (3 + 8 * (1 - down)), 2 / (0.06 + down * 0.5) + x * 0.4);
        // The sun's path widens from 0.05 at the horizon to 0.21 at the bottom, and the ripple
        // breaks it into glitter.
        const path = Math.exp(-(((x - sx) / (0.05 + 0.16 * down)) ** 2)) * smooth(-0.2, 0.35, ripple);
        const below = plus(times(ramp(water, down), 1 + 0.5 * ripple), times(shine, path * 0.9));
        const seen = mix(above, below, smooth(line - 0.0015, line + 0.0015, y));
        return film(mix(seen, [0.004, 0.004, 0.008], look(thing, x, y)[0]));
      }),
      0.022,
      seed,
    );
  };

/** Sand, an hour before the sun is gone. */
export const dunes =
  (seed, sky, [lit, shade], { sun = [0.7, 0.22, 0.06] } = {}) =>
  async () => {
    const air = evenly(sky);
    const [bright, dark] = lights([lit, shade]);
    const wind = fractal(seed, 3);
    // Listed from far to near, since each ridge is painted over those before it. Odd and even
    // ridges tilt and bend opposite ways.
    const ridges = [0.4, 0.5, 0.64, 0.82].map((at, i) => ({
      crest: (x) =>
        at + 0.13 * wind(x * (1.5 - i * 0.1) + i * 4.7, i * 3.1) + (i % 2 ? 0.07 : -0.07) * (x - 0.5),
      bend: (x, y) => 0.5 + 0.42 * wind(x * 1.4 + i * 2, y * 0.6 + i) + (i % 2 ? -0.1 : 0.14),
    }));
    const [sx, sy, sr] = sun;
    return grain(
      paint((x, y) => {
        const halo = Math.exp(-span(x - sx, y - sy) * 4);
        let seen = plus(
          ramp(air, y * 1.9),
          times(bright, halo * 0.5 + 2 * smooth(sr + 0.003, sr - 0.003, span(x - sx, y - sy))),
        );
        ridges.forEach(({ crest, bend }, i) => {
          const under = y - crest(x);
          if (under < 0) return;
          // The line between light and shade starts at bend and slants as it runs down from the
          // crest. The shaded side is the right on odd ridges and the left on even ones.
          const side = smooth(-0.02, 0.015, x - bend(x, y) - under * (i % 2 ? 0.8 : -0.8));
          const ripple = 1 + 0.12 * Math.sin((y * 90 + 14 * wind(x * 3, y * 3)) * (1.4 - i * 0.2)) * (i / 4);
          // Haze falls from 0.39 on the farthest ridge to 0 on the nearest.
          const haze = (3 - i) * 0.13;
          const sand = times(mix(bright, dark, i % 2 ? side : 1 - side), ripple * (1 - under * 0.7));
          seen = mix(sand, ramp(air, 0.8), haze);
        });
        return film(seen);
      }),
      0.024,
      seed,
    );
  };

/** Ink dropped into water. */
export const ink =
  (seed, colours, { fine = 2.1 } = {}) =>
  async () => {
    const scale = evenly(colours);
    const flow = fractal(seed, 5);
    return grain(
      paint((x, y) => {
        const [u, v] = [x * fine, y * fine];
        // Noise shifts the place where further noise is read, twice over, and this draws the
        // curling threads. The fixed offsets keep the two components from being equal.
        const a = [flow(u, v), flow(u + 5.2, v + 1.3)];
        const b = [flow(u + 3.6 * a[0], v + 3.6 * a[1], 2), flow(u + 3.6 * a[0] + 8, v + 3.6 * a[1] + 2, 2)];
        const level = flow(u + 3.4 * b[0], v + 3.4 * b[1], 4);
        const seen = ramp(scale, clamp(0.5 + level * 1.15 + 0.25 * b[0]));
        return seen.map((channel) => clamp(channel * (0.9 + 0.5 * a[1])) ** (1 / 2.2));
      }),
      0.018,
      seed,
    );
  };

/** Flowers so close that only petals can be seen. */
export const bloom =
  (seed, [heart, petal, edge, behind], { petals = 5, layers = 5, at = [0.5, 0.5] } = {}) =>
  async () => {
    const vein = fractal(seed, 4);
    const [a, b, c, d] = lights([heart, petal, edge, behind]);
    return grain(
      paint((x, y) => {
        const [dx, dy] = [x - at[0], y - at[1]];
        const out = span(dx, dy);
        const turn = Math.atan2(dy, dx);
        let seen = times(d, 0.8 + 0.5 * vein(x * 2, y * 2));
        // Runs from the outermost ring inwards, so inner petals lie on top.
        for (let layer = layers; layer > 0; layer--) {
          const twist = turn + layer * 2.4 + 0.5 * vein(out * 2, layer, turn * 0.4);
          // Half the angle under an absolute cosine gives exactly as many lobes as petals.
          const lobe = Math.abs(Math.cos((twist * petals) / 2)) ** 0.55;
          const reach = (layer / layers) ** 0.9 * 0.62 * (0.62 + 0.38 * lobe) + 0.015 * vein(turn * 4, layer);
          const inside = reach - out;
          if (inside < 0) {
            // Outside this ring the layers below are darkened, by half right at the petal's edge
            // and by about 9 percent at 0.05 away, so the petal casts a shadow.
            seen = times(seen, 1 - 0.5 * Math.exp(inside * 34));
            continue;
          }
          const along = out / reach;
          // Reading the noise around a circle avoids a jump where the angle wraps.
          const ribs = 0.06 * vein(Math.cos(turn) * 14, Math.sin(turn) * 14, layer * 3);
          const curl = 0.62 + 0.5 * lobe * along + ribs;
          seen = times(mix(mix(a, b, smooth(0, 0.5, along)), c, smooth(0.7, 1, along)), curl);
        }
        return film(times(seen, 1.05));
      }),
      0.022,
      seed,
    );
  };

const heads = (seed, count, low) => {
  const { between } = dice(seed);
  return repeat(count, (i) => {
    // Steps of 0.618 scatter the heads evenly across the width without bunching, and a little past
    // both sides.
    const x = ((i * 0.618) % 1) * 700 - 30;
    // Makes three rows; the lower rows also get larger heads, so they seem nearer.
    const y = low + between(-26, 40) + (i % 3) * 26;
    const r = between(19, 27) + (i % 3) * 5;
    const arm = between(0, 1);
    const [hx, hy] = [x + r + between(-6, 30), y - between(60, 120)];
    const raised =
      arm > 0.5
        ? `<path d="M${n(x + r)} ${n(y + 70)}Q${n(x + r + 30)} ${n(y + 6)} ${n(hx)} ${n(hy)}" fill="none" stroke="#fff" stroke-width="${n(r * 0.46)}" stroke-linecap="round"/><g transform="translate(${n(hx)} ${n(hy)}) rotate(${n(between(-24, 24))}) scale(${n(r / 26)})"><ellipse cy="-9" rx="11" ry="13"/><path d="M-7 -12L-11 -34M-2 -14L-3 -38M4 -14L6 -37M8 -11L15 -30M9 -4L21 -13" stroke="#fff" stroke-width="5" stroke-linecap="round"/></g>`
        : '';
    // The shoulders run down to 660, past the sheet's edge at 640, so no gap shows below.
    return `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}"/><path d="M${n(x - r * 2)} 660V${n(y + r * 2.4)}Q${n(x)} ${n(y + r * 0.7)} ${n(x + r * 2)} ${n(y + r * 2.4)}V660z"/>${raised}`;
  });
};

/** From the middle of the crowd, in the first second of the chorus. */
export const crowd =
  (seed, [haze, beam, other], { from = 0.5, beams = 7 } = {}) =>
  async () => {
    const people = await mask(heads(seed, 34, 500));
    const smoke = fractal(seed, 5);
    const [a, b, c] = lights([haze, beam, other]);
    return grain(
      paint((x, y) => {
        // The angle is measured from a point just above the top edge, so the beams fan downwards
        // from there.
        const turn = Math.atan2(x - from, y + 0.12);
        const ray = Math.max(0, Math.cos(turn * beams * 2.1 + 0.6)) ** 7;
        // A different rate and phase from ray, so the beams of the two colours cross instead of
        // lying on each other.
        const next = Math.max(0, Math.cos(turn * beams * 1.4 + 2.4)) ** 9;
        const air = 0.65 + 0.9 * smoke(x * 3, y * 3);
        const source = Math.exp(-span(x - from, y + 0.02) * 5.5);
        const lit = plus(
          a,
          times(b, (ray * 0.9 + 0.12) * air),
          times(c, next * 0.8 * air),
          times([1.6, 1.5, 1.4], source),
        );
        return film(mix(lit, times(a, 0.05), look(people, x, y)[0]));
      }),
      0.026,
      seed,
    );
  };

/**
 * Drawn around its feet at y = 0, so scaling and mirroring leave it standing on the same spot.
 */
const walker =
  '<circle cx="0" cy="-86" r="11"/><path d="M-15 -70Q0 -78 15 -70L20 -26 12 -24 9 -46 10 -30 16 6 6 6 0 -24 -8 6 -18 6 -10 -30 -9 -46 -13 -24 -21 -26z"/>';

/** A small figure in a huge landscape. */
export const alone =
  (seed, [wall, floor, lamp], shape, { size = 1, x: px = 320, foot = 470 } = {}) =>
  async () => {
    const opening = await mask(`<g filter="url(#s)">${shape}</g>`, blur('s', 1.6));
    const spill = await mask(`<g filter="url(#s)">${shape}</g>`, blur('s', 60));
    const person = await mask(`<g transform="translate(${px} ${foot}) scale(${size})">${walker}</g>`);
    // The negative scale folds the figure down below its feet and makes it 2.2 times as long, so
    // the shadow falls forward, away from the lit shape.
    const shadow = await mask(
      `<g filter="url(#s)" transform="translate(${px} ${foot}) scale(${size}) skewX(-24) scale(1 -2.2)">${walker}</g>`,
      blur('s', 3),
    );
    const plaster = fractal(seed, 5);
    const [a, b, c] = lights([wall, floor, lamp]);
    // Six units above the foot, so the figure stands on the floor and not on its edge: 470 gives
    // 0.725.
    const ground = (foot - 6) / 640;
    return grain(
      paint((x, y) => {
        const isFloor = smooth(ground - 0.001, ground + 0.002, y);
        const stuff = 1 + 0.2 * plaster(x * 4, y * (4 + isFloor * 9));
        const on = look(opening, x, y)[0] * (1 - isFloor);
        // Reads the glow at the mirrored height above the floor line: with the line at 0.725, a
        // point at 0.8 takes its light from 0.65.
        const mirrored = look(spill, x, clamp(2 * ground - y))[0] * isFloor;
        const base = times(mix(a, b, isFloor), stuff * (0.5 + 0.6 * (1 - Math.abs(x - 0.5))));
        const lit = plus(base, times(c, 1.7 * on + 0.55 * look(spill, x, y)[0] + 0.95 * mirrored));
        // The larger of the two, not their sum, so the figure does not darken twice where its
        // shadow begins.
        const dark = Math.max(look(person, x, y)[0], 0.7 * look(shadow, x, y)[0] * isFloor);
        return film(mix(lit, [0.006, 0.005, 0.01], dark));
      }),
      0.026,
      seed,
    );
  };
