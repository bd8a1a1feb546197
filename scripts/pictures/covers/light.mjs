/*
 * Paints covers as sums of light. Coordinates run from 0 to 1 with y pointing down, and for most
 * covers a function works out the colour of each point from noise, distances and exponential
 * falloffs. Shapes that are easier to draw are engraved from SVG first and then read point by
 * point with look, so the engraving has to be awaited before paint starts. Brightness may go far
 * above 1 while lights are added up, and film is applied once at the very end. The heat picture
 * uses a colour scale in place of film, and the dahlia is pure SVG. Fixed seeds feed noise, dice
 * and grain.
 */
import { dice } from '../kit/chance.mjs';
import { clamp, film, light, mix, ramp, rgb, smooth } from '../kit/colour.mjs';
import { span } from '../kit/march.mjs';
import { fractal, noise } from '../kit/noise.mjs';
import { engrave, grain, look, paint } from '../kit/plate.mjs';
import { blur, n, repeat, sheet, stops } from '../kit/vector.mjs';

/**
 * Returns a new colour. The factor may be above 1, since nothing is cut off before film.
 */
const times = (colour, by) => colour.map((channel) => channel * by);
/**
 * Adds any number of colours channel by channel, without a limit on the sum.
 */
const plus = (...colours) => [0, 1, 2].map((c) => colours.reduce((sum, colour) => sum + colour[c], 0));

/** Cover 1: the last second before a total eclipse ends. */
export function eclipse() {
  // Built once outside the painter, so that neighbouring points read the same field.
  const rays = fractal(11, 4);
  return grain(
    paint((x, y) => {
      const [dx, dy] = [x - 0.5, y - 0.5];
      const out = span(dx, dy);
      const turn = Math.atan2(dy, dx);
      // Distance from the rim of the dark disc, whose radius is 0.285: negative inside, positive
      // outside.
      const edge = out - 0.285;
      // The noise is read at the cosine and sine of the angle, not at the angle itself, which
      // would leave a seam where atan2 jumps from pi to -pi.
      const streak = 1 + 1.1 * rays(Math.cos(turn) * 2.4, Math.sin(turn) * 2.4, out * 1.5);
      // Runs from 0.1 to 1 and peaks at an angle of -0.9, up and to the right, because y points
      // down. The glint at (0.178, -0.222) lies in that direction, on the rim.
      const side = 0.55 + 0.45 * Math.cos(turn + 0.9);
      // Without the lower limit of 0 the exponential would grow towards the middle of the disc.
      const halo = Math.exp(-Math.max(edge, 0) * 9) * streak * side;
      const rim = Math.exp(-Math.abs(edge) * 190) * (0.25 + 1.6 * side ** 3);
      const glint = Math.exp(-span(dx - 0.178, dy + 0.222) * 24);
      // 0 on the disc and 1 outside. Only sky and corona are multiplied by it; rim and glint are
      // added afterwards and may spill over the dark edge.
      const cover = smooth(-0.002, 0.002, edge);
      const sky = mix(light('#140a2e'), light('#05040c'), out * 1.5);
      // The square root halves the rate of falloff, so the pink reaches further out than the
      // orange.
      const corona = plus(times(light('#ff5a1f'), halo * 1.9), times(light('#ff2d8a'), halo ** 0.5 * 0.14));
      return film(
        plus(times(plus(sky, corona), cover), times([1.6, 0.9, 0.5], rim), times([4, 2.9, 2], glint)),
      );
    }),
    0.028,
    1,
  );
}

/**
 * Used as the body's fill and as the clip for the spots on it, so both follow a change of shape.
 * It starts and closes on the lower edge of the sheet.
 */
const profile =
  'M0 640 C20 560 90 520 170 500 C196 492 204 470 200 440 C150 410 112 340 116 250 C122 130 210 66 316 70 C410 74 462 136 468 208 C470 232 462 244 470 262 C482 288 508 316 510 332 C511 346 492 348 486 356 C482 364 492 374 490 384 C488 392 478 394 478 400 C480 408 484 414 478 424 C470 434 470 440 472 452 C474 478 452 490 420 486 C392 484 368 488 364 512 C362 540 380 560 420 570 C490 584 548 604 566 640 Z';

/** Cover 5: a singer through a heat camera. */
export async function heat() {
  // A grey map in which brighter means warmer. The spots are clipped to the body, while the last
  // shape lies outside the clip and stands for warmth in front of the mouth.
  const warmth = await engrave(
    sheet(`<defs>${blur('soft', 16)}${blur('wide', 34)}<clipPath id="body"><path d="${profile}"/></clipPath></defs>
      <rect width="640" height="640" fill="#1c1c1c"/>
      <path d="${profile}" fill="#909090" filter="url(#soft)"/>
      <g clip-path="url(#body)">
        <path d="M90 230 C110 90 230 30 350 60 C430 80 440 130 430 170 C350 150 320 210 300 300 C270 380 190 380 150 330Z" fill="#4a4a4a" filter="url(#soft)"/>
        <ellipse cx="428" cy="262" rx="34" ry="24" fill="#fff" filter="url(#soft)"/>
        <ellipse cx="446" cy="396" rx="46" ry="30" fill="#fff" filter="url(#soft)"/>
        <ellipse cx="262" cy="320" rx="30" ry="44" fill="#eee" filter="url(#soft)"/>
        <ellipse cx="300" cy="500" rx="60" ry="90" fill="#fff" filter="url(#wide)"/>
        <ellipse cx="490" cy="330" rx="24" ry="18" fill="#555" filter="url(#soft)"/>
      </g>
      <path d="M500 398 C560 380 620 386 680 350 L680 470 C620 440 560 440 500 414Z" fill="#aaa" filter="url(#wide)"/>`),
  );
  // Stops must stay in ascending order. The reading picks the colour, from deep blue at 0.04 to
  // near white at 0.95.
  const scale = [
    [0.04, rgb('#12006b')],
    [0.2, rgb('#3a12ff')],
    [0.34, rgb('#c400ff')],
    [0.48, rgb('#ff1450')],
    [0.62, rgb('#ff6a00')],
    [0.78, rgb('#ffe600')],
    [0.95, rgb('#fffff0')],
  ];
  // Added to the reading before the colour is chosen, so the borders between colours waver instead
  // of following the blur exactly.
  const drift = noise(5);
  return grain(
    paint((x, y) => ramp(scale, look(warmth, x, y)[0] + 0.035 * drift(x * 5, y * 5))),
    0.03,
    5,
  );
}

/** Cover 12: four in the afternoon, or in the morning; a street lamp through the blinds. */
export async function blinds() {
  // Fifteen pairs of leaflets, 19 units apart along a stem. The sine makes the middle ones
  // longest: reach is about 58 at i = 0, 125 at i = 6 and 39 at i = 14. Side -1 mirrors side 1. No
  // fill is given, so the leaves are black.
  const frond = (x, y, turn, size) =>
    `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${repeat(15, (i) => {
      const along = i * 19;
      const reach = 105 * Math.sin(((i + 2) / 17) * Math.PI) + 20;
      return [-1, 1]
        .map(
          (side) =>
            `<path d="M${along} 0 Q${along + 30} ${side * reach * 0.5} ${along + 62} ${side * reach} Q${along + 52} ${side * reach * 0.35} ${along + 13} 0Z"/>`,
        )
        .join('');
    })}<path d="M-220 10 Q0 -6 320 0 L320 3 Q0 6 -220 22Z"/></g>`;
  // White means lit. The black leaves come after the slats because they have to block that light.
  const window = await engrave(
    sheet(`<defs>${blur('slat', 2.4)}${blur('leaf', 4.5)}</defs>
      <g transform="matrix(1.22 -.24 .12 1.22 -84 36)">
        <g fill="#fff" filter="url(#slat)">${repeat(13, (i) => `<rect x="120" y="${40 + i * 41}" width="186" height="25"/><rect x="326" y="${40 + i * 41}" width="186" height="25"/>`)}</g>
      </g>
      <g filter="url(#leaf)">${frond(520, 640, -128, 1.1)}${frond(640, 600, -100, 1)}${frond(470, 690, -162, 0.95)}</g>`),
  );
  const plaster = fractal(12, 5);
  return grain(
    paint((x, y) => {
      const lit = look(window, x, y)[0];
      // Coarse and fine readings of one field. The result multiplies the whole light, so the
      // plaster shows in shadow too.
      const wall = 1 + 0.16 * plaster(x * 5, y * 5) + 0.08 * plaster(x * 40, y * 40);
      // Stays above 0 over the whole cover: the furthest corner is about 0.82 away, which leaves
      // 0.43.
      const fall = 1.25 - span(x - 0.42, y - 0.42);
      return film(times(plus(times(light('#47172b'), 0.35), times([1.5, 0.5, 0.1], lit * fall)), wall));
    }),
    0.035,
    12,
  );
}

/** Cover 19: a rowing boat on a sea of evening gold. */
export async function goldSea() {
  // Serves as a mask: where it is white, the sea is replaced by a dark colour.
  const boat = await engrave(
    sheet(`<g fill="#fff"><path d="M262 372 Q330 392 404 368 Q392 404 366 408 L296 410 Q272 404 262 372Z"/>
      <circle cx="326" cy="304" r="12"/><path d="M314 297h25l9 5h-35z"/><g fill="none" stroke="#fff" stroke-linecap="round" stroke-linejoin="round"><path d="M328 330L336 372" stroke-width="23"/><path d="M332 330L356 350 366 362M324 330L304 350 298 362" stroke-width="7"/><path d="M298 362L214 404M366 362L452 400" stroke-width="4"/><path d="M228 397L206 408M438 394L462 405" stroke-width="8"/></g></g>`),
  );
  const swell = fractal(19, 5);
  return grain(
    paint((x, y) => {
      const near = 0.12 + y * 1.1;
      // Dividing by nearness gives the perspective. At the top near is 0.12 and v is 13.3, at the
      // bottom 1.22 and 1.3, so the same waves crowd together towards the top.
      const [u, v] = [(x - 0.5) / near, 1.6 / near];
      const wave = swell(u * 5, v * 9) + 0.6 * swell(u * 16, v * 26, 3);
      // The band of reflected sun is centred on x 0.52 and widens downwards.
      const path = Math.exp(-(((x - 0.52) / (0.24 + 0.2 * y)) ** 2));
      // On the band the thresholds drop from 0.16 and 0.42 to -0.18 and 0.22, so much lower waves
      // already sparkle there.
      const glitter = smooth(0.16 - 0.34 * path, 0.42 - 0.2 * path, wave + 0.05);
      const deep = mix(light('#c2521a'), light('#2b0f26'), smooth(0, 0.95, y));
      const sea = plus(
        times(deep, 0.55 + 0.5 * wave + 0.6 * path),
        times([2.6, 1.45, 0.42], glitter * (0.12 + path)),
      );
      return film(mix(sea, light('#14060f'), look(boat, x, y)[0]));
    }),
    0.03,
    19,
  );
}

/** Cover 11: the ring road with the shutter left open. */
export function ringRoad() {
  const { between } = dice(11);
  // The lanes are drawn from the dice once, before painting; every point has to see the same set.
  const lanes = Array.from({ length: 46 }, (_, i) => {
    const away = i % 2 === 0;
    // The order of these properties is the order of the draws, so moving one changes the picture.
    // Even lanes are red and right of the middle, odd ones whitish and left of it.
    return {
      at: away ? between(0.1, 1) : between(-1.05, -0.12),
      lift: between(0, 0.34) ** 1.6,
      width: between(0.004, 0.016),
      glow: away ? times([2.4, 0.12, 0.06], between(0.3, 1.5)) : times([1.7, 1.45, 1.1], between(0.2, 1.2)),
    };
  });
  const cloud = fractal(110, 4);
  return grain(
    paint((x, y) => {
      const horizon = 0.3;
      const sky = mix(light('#0a2740'), light('#0d6a78'), smooth(0, horizon, y) ** 2);
      let colour = times(sky, 0.6 + 0.8 * cloud(x * 2, y * 5));
      // Grows without limit below the horizon, but the road colour replaces it there.
      colour = plus(
        colour,
        times(
          [1, 0.36, 0.12],
          0.5 * Math.exp(-(horizon - y) * 13) * (0.4 + 0.6 * Math.exp(-((x - 0.2) ** 2) * 7)),
        ),
      );
      // With a fixed second coordinate the noise depends on x alone and gives a skyline.
      const hill = 0.07 + 0.11 * cloud(x * 1.7, 9) + 0.012 * cloud(x * 14, 4);
      if (y > horizon - hill) {
        const lamp = cloud(x * 95, y * 95) > 0.34 && y > horizon - hill * 0.6;
        colour = lamp ? [1.2, 0.7, 0.3] : light('#040b14');
      }
      // Throws away everything computed so far for points below the horizon, so it must precede
      // the lanes.
      if (y > horizon) colour = mix(light('#0a1a26'), light('#020305'), smooth(horizon, 1, y));
      for (const lane of lanes) {
        const depth = y - horizon + lane.lift * 0.4 * Math.max(0, y - horizon + 0.02);
        // Skips the sky and a thin strip under the horizon, where depth is negative or nearly 0.
        if (depth <= 0.004) continue;
        // Near the horizon this approaches 0.62 - 0.42 = 0.2, the spot where the orange glow is
        // strongest, so the lanes run towards it.
        const bend = 0.62 - 0.42 * Math.exp(-depth * 5) + 0.26 * Math.sin(depth * 4.4);
        const gap = Math.abs(x - bend - lane.at * (depth * 0.95 + 0.012));
        // Lanes thin out with distance, and the 0.08 keeps the divisor below above 0.
        const width = lane.width * (depth * 1.5 + 0.08);
        const core = Math.exp(-((gap / width) ** 2));
        colour = plus(colour, times(lane.glow, core * 1.6 + 0.055 * Math.exp(-gap / (width * 7))));
      }
      return film(colour);
    }),
    0.03,
    11,
  );
}

/** Cover 28: lightning finds the only tree in the field. */
export async function lightning() {
  const { between } = dice(31);
  // Returns the path of one bolt followed by those of its branches. It calls itself with depth + 1
  // and stops branching at depth 2, so widths go from 7 to 2.8 to 1.12. All levels share one dice.
  const bolt = (x, y, toX, toY, width, depth = 0) => {
    const count = 16;
    let path = `M${n(x)} ${n(y)}`;
    let branches = '';
    for (let i = 1; i <= count; i++) {
      const t = i / count;
      // The last step has no sideways sway, so the bolt ends at exactly toX; its height may still
      // be off by 6.
      const sway = i === count ? 0 : between(-1, 1) * (depth ? 8 : 22);
      const [px, py] = [x + (toX - x) * t + sway, y + (toY - y) * t + between(-6, 6)];
      path += `L${n(px)} ${n(py)}`;
      // Only steps 2 to 10 of 16 can branch. The chance is drawn last, so other steps take no
      // number from the dice.
      if (depth < 2 && t > 0.12 && t < 0.68 && between(0, 1) < 0.42) {
        const side = between(0, 1) < 0.5 ? -1 : 1;
        branches += bolt(
          px,
          py,
          px + (side * between(70, 190)) / (depth + 1),
          py + between(70, 170) / (depth + 1),
          width * 0.4,
          depth + 1,
        );
      }
    }
    return `<path d="${path}" stroke-width="${n(width)}"/>${branches}`;
  };
  // Kept as a string because a second call of bolt would give another bolt, and core and glow must
  // match. It aims at (258, 470), the top of the trunk.
  const strokes = `<g fill="none" stroke="#fff" stroke-linejoin="round" stroke-linecap="round">${bolt(390, -20, 258, 470, 7)}</g>`;
  const [core, glow, field] = await Promise.all([
    engrave(sheet(strokes)),
    engrave(sheet(`<defs>${blur('g', 26)}</defs><g filter="url(#g)">${strokes}${strokes}${strokes}</g>`)),
    engrave(
      sheet(`<g fill="#fff"><path d="M0 536 Q180 506 340 528 T640 520 V640 H0Z"/><path d="M252 540 Q260 500 254 470 L263 470 Q264 502 274 540Z"/>
        <path d="M258 412 q-26 -12 -40 8 q-26 4 -22 28 q-18 18 4 32 q18 16 40 4 q22 12 42 -2 q28 0 30 -22 q14 -22 -8 -34 q-12 -24 -46 -14z"/></g>`),
    ),
  ]);
  const cloud = fractal(28, 6);
  return grain(
    paint((x, y) => {
      const billow = cloud(x * 2.2, y * 3.4) + 0.5;
      const near = look(glow, x, y)[0];
      const wide = Math.exp(-span(x - 0.55, (y - 0.25) * 0.8) * 3);
      const sky = times(
        mix(light('#2b1a7a'), light('#b04be0'), billow),
        (0.12 + 1.5 * wide) * (0.25 + billow),
      );
      const storm = plus(sky, times([0.9, 0.6, 1.8], near * 1.4), times([5, 4.6, 6], look(core, x, y)[0]));
      // Ground and tree are mixed in last, so they stay dark in front of the bolt.
      return film(mix(storm, light('#06030f'), look(field, x, y)[0]));
    }),
    0.035,
    28,
  );
}

/** Cover 26: a dahlia under x-rays. */
export async function xrayDahlia() {
  const { between } = dice(26);
  // Builds one circle of petals, evenly spaced apart from a jitter of 3 degrees. With 15 petals
  // the step is 24 degrees.
  const ring = (count, length, width, turn, opacity) =>
    repeat(count, (i) => {
      const angle = n((i * 360) / count + turn + between(-3, 3));
      const l = length * between(0.94, 1.05);
      const w = width * between(0.9, 1.1);
      const veins = repeat(5, (v) => {
        const side = (v - 2) * 0.3;
        return `<path d="M0 -20 Q${n(side * w * 1.7)} ${n(-l * 0.55)} ${n(side * w * 0.25)} ${n(-l * 0.95)}" fill="none" stroke="#bfe4ff" stroke-opacity=".17" stroke-width=".9"/>`;
      });
      // Goes up one side from the base to the tip at (0, -l) and back down the other, so the
      // rotation swings it about the flower's centre.
      const petal = `M0 0 C${n(-w)} ${n(-l * 0.35)} ${n(-w * 0.95)} ${n(-l * 0.8)} 0 ${n(-l)} C${n(w * 0.95)} ${n(-l * 0.8)} ${n(w)} ${n(-l * 0.35)} 0 0Z`;
      return `<g transform="rotate(${angle})"><path d="${petal}" fill="url(#p)" fill-opacity="${opacity}" stroke="#cdeaff" stroke-opacity=".5" stroke-width="1.3"/>${veins}</g>`;
    });
  // Rings go from the longest petals to the shortest, so the inner ones lie on top, and low
  // opacity lets those beneath show through. The template also fixes the order in which rings take
  // numbers from the dice.
  const flower = sheet(`<defs>
      <linearGradient id="p" x1="0" y1="1" x2="0" y2="0">${stops('#f6d8ff', '#7f6bff', '#2b6dff')}</linearGradient>
      ${blur('far', 50)}</defs>
    <rect width="640" height="640" fill="#04050f"/>
    <circle cx="320" cy="300" r="200" fill="#2333a8" opacity=".5" filter="url(#far)"/>
    <path d="M326 320 C340 460 322 560 300 680" stroke="#6f9cff" stroke-opacity=".6" stroke-width="11" fill="none"/>
    <g transform="translate(322 292)" style="isolation:isolate"><g style="mix-blend-mode:screen">
      ${ring(15, 268, 56, 0, 0.24)}${ring(14, 220, 48, 12, 0.22)}${ring(12, 168, 40, 4, 0.22)}${ring(10, 118, 30, 20, 0.26)}${ring(8, 70, 20, 8, 0.34)}
    </g><circle r="16" fill="#fff" opacity=".85" filter="url(#far)"/></g>`);
  return grain(await engrave(flower), 0.03, 26);
}

/** Cover 17: one match, held still. */
export function match() {
  const flicker = fractal(17, 3);
  return grain(
    paint((x, y) => {
      const fromHead = 0.6 - y;
      // Zero at the head and full from a sixth of the cover above it, so the flame stays attached
      // to the match.
      const sway = 0.016 * flicker(0.4, y * 3) * clamp(fromHead * 6);
      const dx = x - 0.5 - sway;
      // Height within the flame: 0 at y 0.67, just below the head, and 1 at y 0.17.
      const rise = clamp((fromHead + 0.07) / 0.5);
      // The exponent 0.62 moves the widest point down to about a third of the height.
      const width = 0.118 * Math.sin(Math.PI * rise ** 0.62) ** 0.9 * (1 - 0.25 * rise);
      // 1 on the axis, 0 at the edge and negative outside. Where there is almost no width, -9
      // avoids dividing by nearly 0.
      const inside = width > 0.001 ? 1 - Math.abs(dx) / width : -9;
      // The clamp holds rise at 0 or 1 beyond the ends, so the extra test cuts the flame off
      // there.
      const flame = smooth(0, 0.28, inside) * (rise > 0 && rise < 1 ? 1 : 0);
      const core = smooth(0.1, 0.9, inside) * smooth(0.02, 0.3, rise);
      const blue = smooth(0.24, 0.02, rise) * flame;
      const halo = Math.exp(-span(dx, (y - 0.42) * 0.75) * 5.2);
      const burn = ramp(
        [
          [0, [1.5, 0.3, 0.02]],
          [0.5, [2.6, 1.15, 0.16]],
          [1, [4, 3, 1.4]],
        ],
        core,
      );
      const dark = mix(light('#06302f'), light('#031113'), y);
      const stick = smooth(0.013, 0.0105, Math.abs(x - 0.5)) * smooth(0.6, 0.603, y);
      const head = smooth(0.027, 0.024, span(x - 0.5, (y - 0.6) * 0.72));
      let colour = plus(dark, times([1.5, 0.42, 0.08], halo ** 1.5 * 0.75));
      // The wood darkens downwards, and its brightest line at x 0.49 is left of the middle, which
      // makes the stick look round.
      const wood = times(
        light('#e9b878'),
        (1.3 - 1.9 * (y - 0.6)) * (0.75 + 18 * (0.013 - Math.abs(x - 0.49))),
      );
      // Stick, head, flame: each step covers the one before, so the order matters.
      colour = mix(colour, wood, stick);
      colour = mix(colour, times(light('#5d0f12'), 0.7), head);
      // The background is dimmed by up to 75 percent under the flame before its light is added.
      colour = plus(
        times(colour, 1 - flame * 0.75),
        times(burn, flame * (1 - blue * 0.8)),
        times([0.1, 0.3, 1.6], blue * 0.6),
      );
      return film(colour);
    }),
    0.03,
    17,
  );
}
