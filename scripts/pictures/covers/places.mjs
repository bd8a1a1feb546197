/*
 * Draws covers by two routes, alone or combined: SVG markup handed to `engrave`, or a function
 * that gives `paint` a colour for a point x, y. Where both are used, the engraved sheets are
 * awaited first and the point function reads them back with `look`. Markup is laid out on a
 * 640-unit square and point functions work in fractions of it, so 320 in one is 0.5 in the other.
 * In both, order is depth: what is drawn or mixed later covers what came before. Every cover ends
 * in `grain`, whose last argument repeats the cover number.
 */
import { clamp, film, light, mix, ramp, smooth } from '../kit/colour.mjs';
import { span } from '../kit/march.mjs';
import { fractal, noise } from '../kit/noise.mjs';
import { engrave, grain, look, paint } from '../kit/plate.mjs';
import { blur, n, repeat, sheet, stops } from '../kit/vector.mjs';

/**
 * Scales without clamping, so a channel may leave this above 1; `valleys` relies on `film` to deal
 * with that at the end.
 */
const times = (colour, by) => colour.map((channel) => channel * by);

/** Cover 4: a ring left in a hotel pool. */
export async function pool() {
  // The stroke is centred on radius 118 and 78 wide, so the ring covers radii 79 to 157. Its
  // circumference is about 741.4, and a dash plus gap of 185.4 fits four times, which gives four
  // even bands without a stub at the join.
  const ring = (fill, band) =>
    `<circle cx="356" cy="352" r="118" fill="none" stroke="${fill}" stroke-width="78"/>
     <circle cx="356" cy="352" r="118" fill="none" stroke="${band}" stroke-width="78" stroke-dasharray="92.7 92.7" transform="rotate(14 356 352)"/>`;
  // The first sheet is a blurred white ring moved 34 left and 62 down, used purely as a shadow
  // mask. The second is the coloured toy, whose blurred highlights are clipped to radii 79 and 157
  // so they can't spill into the hole or the water.
  const [shade, toy] = await Promise.all([
    engrave(
      sheet(
        `<defs>${blur('s', 9)}</defs><g transform="translate(-34 62)" filter="url(#s)">${ring('#fff', '#fff')}</g>`,
      ),
    ),
    engrave(
      sheet(`<defs>${blur('s', 10)}<clipPath id="r"><path clip-rule="evenodd" d="M356 195a157 157 0 1 0 .1 0z M356 273a79 79 0 1 1-.1 0z"/></clipPath></defs>
        ${ring('#ff4630', '#fff6e6')}
        <g clip-path="url(#r)"><circle cx="340" cy="330" r="122" fill="none" stroke="#fff" stroke-opacity=".55" stroke-width="16" filter="url(#s)"/>
        <circle cx="366" cy="368" r="158" fill="none" stroke="#5b0b3a" stroke-opacity=".5" stroke-width="26" filter="url(#s)"/>
        <circle cx="356" cy="352" r="80" fill="none" stroke="#5b0b3a" stroke-opacity=".35" stroke-width="18" filter="url(#s)"/></g>`),
    ),
  ]);
  const ripple = noise(4);
  // Signed distance below the pool's slanted edge: negative is tiled deck, positive is coping and
  // then water. The edge sits at y 0.17 on the left and rises to 0.01 on the right.
  const deck = (x, y) => y - 0.17 + x * 0.16;
  return grain(
    paint((x, y) => {
      const edge = deck(x, y);
      if (edge < 0) {
        // Each term is the distance to the middle of a repeating cell, so the joints run where
        // either reaches zero. Adding 1 to `edge` keeps the remainder positive, because `%` in
        // JavaScript keeps the sign of a negative number.
        const tile = Math.min(Math.abs(((x * 7 + 10) % 1) - 0.5), Math.abs((((edge + 1) * 7.2) % 1) - 0.5));
        return mix([0.94, 0.78, 0.66], [0.98, 0.86, 0.76], smooth(0.01, 0.03, tile));
      }
      if (edge < 0.035) return [1, 0.97, 0.9];
      // The sampling point is itself pushed about by noise, with different third arguments for the
      // two axes, so the light lines below curl instead of following a regular pattern.
      const [u, v] = [x * 6 + 0.7 * ripple(x * 4, y * 4, 5), y * 6 + 0.7 * ripple(x * 4, y * 4, 9)];
      // Noise passes through zero along thin winding curves, so a small absolute value marks a
      // line. Taking the smaller of two layers lays one set of lines across the other and closes
      // them into a net.
      const net = Math.min(Math.abs(ripple(u, v)), Math.abs(ripple(u * 0.8 + 4, v * 0.8, 2)));
      const glint = smooth(0.055, 0.0, net);
      const under = look(shade, x, y)[0];
      let water = mix([0.05, 0.68, 0.78], [0.02, 0.5, 0.72], y);
      // Full shadow cuts the glint from 0.75 to 0.3, so the net of light stays faintly visible
      // under the ring.
      water = mix(water, [0.72, 0.98, 0.95], glint * 0.75 * (1 - 0.6 * under));
      // Two shadows add up here: the ring's, and one along the wall that is strongest at the
      // coping's lower edge, 0.035, and gone by 0.1.
      water = mix(water, [0.01, 0.3, 0.55], under * 0.55 + 0.5 * smooth(0.1, 0.035, edge));
      // Converts back to drawing units around the ring's centre, since 356 / 640 is about 0.556
      // and 352 / 640 is 0.55. If the ring moves in the markup, these figures must move too.
      const out = span(x - 0.556, y - 0.55) * 640;
      // The toy's sheet has no backdrop, so these two radial fades decide where it replaces the
      // water, softening the outer rim over 156 to 157.5 and the hole over 78.5 to 80.
      return mix(water, look(toy, x, y), smooth(157.5, 156, out) * smooth(78.5, 80, out));
    }),
    0.025,
    4,
  );
}

/** Cover 7: the last filling station before the desert. */
export async function lastStation() {
  // A gradient stretches over the box of the shape it fills, so the sky 424 high fits its whole
  // ramp above the horizon and reaches orange just where the road begins. Star positions come from
  // remainders, which scatter them the same way on each run: star 4 lands at x 819 % 640 = 179, y
  // 349 % 230 = 119. Their height stays below 230, clear of the canopy at 292.
  const drawing = sheet(`<defs>
      <linearGradient id="sky" x2="0" y2="1">${stops('#0a1438', '#1d3a7a@.4', '#6a5fa8@.72', '#ff9a76@1')}</linearGradient>
      <linearGradient id="road" x2="0" y2="1">${stops('#1a1730', '#06060f')}</linearGradient>
      <linearGradient id="pool" x2="0" y2="1">${stops('#fff2c4', '#ff9d5c00')}</linearGradient>
      ${blur('b6', 6)}${blur('b20', 22)}${blur('b40', 46)}</defs>
    <rect width="640" height="640" fill="url(#sky)"/><rect y="0" width="640" height="424" fill="url(#sky)"/>
    <path d="M0 410 L90 398 130 372 190 368 214 392 330 402 460 394 492 356 560 350 584 384 640 392V430H0Z" fill="#1c1a44"/>
    <rect y="424" width="640" height="216" fill="url(#road)"/>
    <ellipse cx="300" cy="438" rx="300" ry="60" fill="#ffb46a" opacity=".5" filter="url(#b40)"/>
    <rect x="96" y="300" width="410" height="130" fill="#ffdf9c" opacity=".5" filter="url(#b40)"/>
    <path d="M150 430 H450 L560 560 H40Z" fill="url(#pool)" opacity=".55" filter="url(#b20)"/>
    <rect x="290" y="352" width="180" height="74" fill="#ffefc2"/><rect x="290" y="352" width="180" height="12" fill="#c9452f"/>
    <g fill="#3a2233"><rect x="336" y="364" width="4" height="62"/><rect x="384" y="364" width="4" height="62"/><rect x="430" y="364" width="4" height="62"/><rect x="392" y="378" width="34" height="48" fill="#e2a565"/></g>
    <g fill="#efe6d8"><rect x="150" y="330" width="11" height="98"/><rect x="262" y="330" width="11" height="98"/></g>
    <rect x="86" y="292" width="262" height="40" fill="#fff7e0"/><rect x="86" y="302" width="262" height="17" fill="#ff3b2d"/>
    <rect x="92" y="331" width="250" height="7" fill="#fff"/><rect x="80" y="326" width="274" height="22" fill="#fff3c4" opacity=".9" filter="url(#b6)"/>
    <g fill="#ff3b2d"><rect x="180" y="384" width="24" height="44" rx="3"/><rect x="222" y="384" width="24" height="44" rx="3"/></g><g fill="#fff"><rect x="184" y="390" width="16" height="12"/><rect x="226" y="390" width="16" height="12"/></g>
    <circle cx="532" cy="186" r="62" fill="#ff4a30" opacity=".55" filter="url(#b20)"/>
    <rect x="526" y="226" width="12" height="202" fill="#14122c"/><circle cx="532" cy="186" r="48" fill="#fff4d6"/><circle cx="532" cy="186" r="39" fill="#ff3b2d"/><path d="M532 156 l9 20 21 2 -16 14 5 21 -19 -11 -19 11 5 -21 -16 -14 21 -2z" fill="#fff4d6"/>
    <g fill="#fff8dd">${repeat(26, (i) => `<circle cx="${(i * 197 + 31) % 640}" cy="${(i * 83 + 17) % 230}" r="${i % 4 === 0 ? 1.6 : 0.9}" opacity="${0.4 + (i % 3) * 0.25}"/>`)}</g>
    <path d="M0 520 L640 470 V476 L0 530Z" fill="#ffcf7a" opacity=".5"/>`);
  return grain(await engrave(drawing), 0.03, 7);
}

/** Cover 14: nine valleys, one tent. */
export function valleys() {
  const rock = fractal(14, 6);
  // Index 0 is the farthest range and 6 the nearest. Bases step down the page from 0.26 to 0.95,
  // the last with an extra 0.06, while height and scale grow. The power 0.75 darkens the colours
  // early: range 3 is already about 0.59 of the way to the dark end.
  const ranges = Array.from({ length: 7 }, (_, i) => ({
    base: 0.26 + i * 0.105 + (i === 6 ? 0.06 : 0),
    height: 0.16 + 0.02 * i,
    scale: 1.5 + i * 0.35,
    colour: mix(light('#b8cfc4'), light('#03211f'), (i / 6) ** 0.75),
  }));
  // Subtracting lifts the crest, as y grows downwards. The offsets by `i` make each range read its
  // own stretch of the same noise, so crests don't repeat one another.
  const ridge = (range, x, i) =>
    range.base - range.height * (rock(x * range.scale + i * 5.1, i * 3.3) + 0.12);
  return grain(
    paint((x, y) => {
      let colour = mix(light('#f3d9b8'), light('#e9e4d2'), smooth(0, 0.4, y));
      // Must run from far to near, because each range that reaches this point replaces the colour
      // outright. The early `return` leaves just this callback, and the nearer ranges are still
      // tested.
      ranges.forEach((range, i) => {
        const below = y - ridge(range, x, i);
        if (below <= 0) return;
        // Mist is absent at the crest and thickens until 0.2 below it, which leaves a crisp ridge
        // against a pale valley. Its ceiling falls from 0.75 on the farthest range to 0.15 on the
        // nearest.
        const fog = smooth(0.02, 0.2, below) * (0.75 - i * 0.1);
        const slope = 1 + 0.35 * rock(x * 9 + i, y * 14);
        colour = mix(times(range.colour, slope), light('#cfd9c8'), clamp(fog));
      });
      // Moves the origin to the tent and makes one unit a fourteenth of the picture, so the shape
      // and its glow scale together.
      const [tx, ty] = [(x - 0.66) * 14, (y - 0.842) * 14];
      // A triangle with its tip at -0.42 and its foot at 0.32. At the foot the half-width is 0.74
      // * 0.85, about 0.63 units or 0.045 of the picture.
      const tent = ty < 0.32 && ty > -0.42 && Math.abs(tx) < (ty + 0.42) * 0.85;
      const glow = Math.exp(-span(tx, ty) * 0.95);
      // The glow is added, not mixed, so it brightens the hillside and lifts red most. It comes
      // before the tent, which then overwrites it.
      colour = colour.map((channel, c) => channel + [1.5, 0.55, 0.1][c] * glow * 0.8);
      // The darker strip uses the same tip with a narrower slope, so it tapers along with the
      // tent. The lit cloth goes up to 3 on purpose of the arithmetic here, as `film` is applied
      // last.
      if (tent) colour = Math.abs(tx) < (ty + 0.42) * 0.16 ? [0.6, 0.16, 0.02] : [3, 1.1, 0.18];
      return film(times(colour, 0.9));
    }),
    0.03,
    14,
  );
}

/** Cover 24: first tracks. */
export async function firstTracks() {
  const tracks = await engrave(
    sheet(`<defs>${blur('s', 1.4)}</defs><g fill="none" stroke="#fff" filter="url(#s)">
      <path d="M150 -20 C420 60 420 150 250 214 C80 280 130 380 320 402 C430 416 470 440 476 470" stroke-width="8"/>
      <path d="M172 -20 C446 56 446 160 262 228 C106 286 148 368 324 388 C436 402 484 430 492 466" stroke-width="8"/></g>`),
  );
  const skier = sheet(
    `<g fill="none" stroke="#fff" stroke-linecap="round" stroke-linejoin="round"><path d="M440 494L534 462q9 -4 12 -12" stroke-width="7"/><path d="M494 400L474 432" stroke-width="25"/><path d="M474 434L508 446 492 472" stroke-width="15"/><path d="M496 402L528 416" stroke-width="10"/><path d="M528 410L462 458" stroke-width="3.5"/></g><circle cx="510" cy="378" r="14" fill="#fff"/>`,
  );
  const body = await engrave(skier);
  const snow = fractal(24, 5);
  return grain(
    paint((x, y) => {
      // Broad drifts are stretched and skewed by adding x to the second coordinate, with a weaker,
      // finer layer on top for texture.
      const drift = snow(x * 1.6, y * 2.6 + x) * 0.5 + 0.12 * snow(x * 12, y * 18);
      const far = smooth(-0.04, 0.06, y - 0.5 * x - 0.62 + 0.1 * snow(x * 2, 3));
      let colour = mix([0.97, 0.965, 0.95], [0.72, 0.8, 0.93], clamp(0.18 - drift));
      colour = mix(colour, [0.52, 0.63, 0.88], far * 0.75);
      const groove = look(tracks, x, y)[0];
      // A second reading slightly down and to the right. Where it exceeds `groove`, the track lies
      // just beyond this point, so the white rim falls on the upper left side of each track.
      const lit = look(tracks, x + 0.006, y + 0.006)[0];
      colour = mix(colour, [0.36, 0.47, 0.78], groove * 0.85);
      colour = mix(colour, [1, 1, 1], clamp(lit - groove) * 0.8);
      const below = y - 0.745;
      // Folds the skier over at the feet to cast a shadow: going down the page reads up the figure
      // and further right, so the shadow leans down and left at two thirds of the height. At y
      // 0.845, `below` is 0.1 and the row read is 0.61, close to the head.
      if (below > -0.01)
        colour = mix(colour, [0.25, 0.35, 0.68], look(body, x + below * 1.5, 0.76 - below * 1.5)[0] * 0.8);
      return mix(colour, [0.93, 0.16, 0.1], look(body, x, y)[0]);
    }),
    0.02,
    24,
  );
}

/** Cover 25: somebody on the third floor is still up. */
export async function thirdFloor() {
  const column = (i) => 52 + i * 188;
  const row = (j) => 44 + j * 206;
  // Nine windows in reading order, each a glass colour and markup in the pane's own 160 by 150
  // units. `window` finds the place from the index: entry 6 is column 0, row 2, at 52, 456.
  const panes = [
    ['#0d1730', ''],
    ['#ffb84d', '<path d="M0 0h40q-4 80 -24 150h-16z M160 0h-40q4 80 24 150h16z" fill="#ff8a3c"/>'],
    ['#0f1a35', '<path d="M0 0h160v46H0z" fill="#182747"/>'],
    ['#101b36', '<path d="M0 0h44v150H0z M116 0h44v150h-44z" fill="#1a2a4d"/>'],
    [
      '#ff5fa2',
      '<g fill="#3d0a3a"><path d="M48 150 q2 -46 30 -50 q-16 -14 -10 -34 q8 -22 30 -14 q20 10 10 34 q-4 10 -10 14 q30 6 32 50z"/></g><circle cx="132" cy="30" r="16" fill="#ffd0e4"/>',
    ],
    ['#0c152b', ''],
    [
      '#8fe0d0',
      '<g fill="#0e4a4a"><path d="M104 150 v-30 q-30 -10 -30 -44 q26 4 32 30 q-2 -40 22 -58 q14 34 -12 62 q14 -18 32 -16 q-6 26 -36 30 v26z"/></g>',
    ],
    ['#0d1730', '<path d="M0 0h160v90H0z" fill="#15223f"/>'],
    ['#111d3a', ''],
  ];
  const window = (i) => {
    const [glass, inside] = panes[i];
    const [x, y] = [column(i % 3), row(Math.floor(i / 3))];
    // Light is inferred from the content: a circle in the markup or one of two glass colours.
    // Adding a circle to a dark pane would give it a halo, and recolouring the amber or green
    // glass would remove theirs.
    const lit = inside.includes('circle') || ['#ffb84d', '#8fe0d0'].includes(glass);
    return `${lit ? `<rect x="${x - 10}" y="${y - 10}" width="180" height="170" fill="${glass}" opacity=".55" filter="url(#g)"/>` : ''}
      <g transform="translate(${x} ${y})"><rect x="-7" y="-7" width="174" height="164" fill="#0a1124"/><rect width="160" height="150" fill="${glass}"/>${inside}
      <path d="M77 0h6v150h-6z" fill="#0a1124"/><rect x="-14" y="155" width="188" height="13" fill="#33406b"/></g>`;
  };
  // Supplies the `g` filter that `window` refers to by name. Brick courses are 14 high and 46 of
  // them reach 644, with odd rows moved by half a brick. The dark triangle comes last so that it
  // shades wall and windows alike.
  return grain(
    await engrave(
      sheet(`<defs>${blur('g', 20)}<linearGradient id="w" x2="0" y2="1">${stops('#28345f', '#151d3c')}</linearGradient></defs>
        <rect width="640" height="640" fill="url(#w)"/>
        <g stroke="#0e1530" stroke-opacity=".5" stroke-width="1.6">${repeat(46, (i) => `<path d="M0 ${i * 14}H640"/>`)}${repeat(46, (j) => repeat(17, (i) => `<path d="M${i * 40 + (j % 2) * 20} ${j * 14}v14"/>`))}</g>
        ${repeat(9, window)}<path d="M0 0L640 0 640 640Z" fill="#050a1c" opacity=".22"/>`),
    ),
    0.035,
    25,
  );
}

/** Cover 29: five past six over the terraces. */
export async function terraces() {
  // The walls run down to 660, past the sheet's edge, so no bottom line shows. Everything else is
  // a share of `w`: at 196 wide the roof peak stands about 70.6 above the eaves.
  const house = (x, y, w, tone) =>
    `<path d="M${x} 660V${y}l${w / 2} ${-w * 0.36} ${w / 2} ${w * 0.36}V660Z" fill="${tone[0]}"/>
     <path d="M${x} ${y}l${w / 2} ${-w * 0.36} ${w * 0.07} ${w * 0.05} ${-w / 2} ${w * 0.36}Z" fill="${tone[1]}"/>
     <rect x="${n(x + w * 0.74)}" y="${n(y - w * 0.42)}" width="${n(w * 0.17)}" height="${n(w * 0.4)}" fill="${tone[2]}"/>
     ${repeat(3, (i) => `<rect x="${n(x + w * (0.745 + i * 0.058))}" y="${n(y - w * 0.49)}" width="${n(w * 0.04)}" height="${n(w * 0.08)}" fill="${tone[1]}"/>`)}`;
  // A negative `shift` starts the row off the left edge, and nine houses must still reach 640. The
  // narrowest row just does: 9 * 78 - 30 = 672.
  const street = (y, w, shift, tone) => repeat(9, (i) => house(i * w + shift, y + (i % 2) * 3, w, tone));
  const pane = (x, y, fill) =>
    `<rect x="${x}" y="${y}" width="40" height="58" fill="${fill}"/><path d="M${x + 18} ${y}h4v58h-4zM${x} ${y + 27}h40v4h-40z" fill="#2c1233"/>`;
  // Rows go from far to near, larger and darker, with blurred haze between them. The panes are 196
  // apart and 70 in from the left wall of the front houses, so a change to that row's width or
  // shift must be carried over to them.
  return grain(
    await engrave(
      sheet(`<defs><linearGradient id="s" x2="0" y2="1">${stops('#ff6f61', '#ff9d7a@.3', '#ffd2a1@.62', '#ffe9c9@.8')}</linearGradient>${blur('m', 24)}${blur('l', 14)}</defs>
        <rect width="640" height="640" fill="url(#s)"/><circle cx="212" cy="236" r="128" fill="#fff3d9" opacity=".5" filter="url(#m)"/><circle cx="212" cy="236" r="104" fill="#fff6e0"/>
        ${street(300, 78, -30, ['#f2a48c', '#e88f80', '#ea957f'])}<rect y="330" width="640" height="70" fill="#ffdcb8" opacity=".55" filter="url(#m)"/>
        ${street(372, 112, -66, ['#b9597a', '#a3466e', '#a94c6f'])}<rect y="430" width="640" height="60" fill="#ffb59b" opacity=".4" filter="url(#m)"/>
        ${street(480, 196, -120, ['#4a1d4d', '#33123c', '#3b1642'])}
        ${pane(146, 532, '#2c1233')}${pane(342, 532, '#ffd45e')}${pane(538, 532, '#2c1233')}<rect x="336" y="526" width="52" height="70" fill="#ffb52e" opacity=".55" filter="url(#l)"/>
        <g fill="none" stroke="#5c1f45" stroke-width="4" stroke-linecap="round"><path d="M414 150q12 -12 22 0q12 -12 22 0"/><path d="M470 186q9 -9 17 0q9 -9 17 0"/><path d="M468 118q7 -7 13 0q7 -7 13 0"/></g>`),
    ),
    0.035,
    29,
  );
}

/** Cover 30: a sunset whose image file is broken from half way down. */
export function brokenSunset() {
  const shake = noise(30);
  const sky = [
    [0, [0.05, 0.03, 0.2]],
    [0.22, [0.35, 0.08, 0.5]],
    [0.4, [0.95, 0.2, 0.45]],
    [0.52, [1, 0.55, 0.2]],
    [0.6, [1, 0.85, 0.45]],
  ];
  // Kept as a function because the broken half calls it again to find the colours it drags down.
  const scene = (x, y) => {
    const out = span(x - 0.5, y - 0.42);
    return out < 0.21 ? mix([1, 0.98, 0.75], [1, 0.3, 0.35], smooth(0.25, 0.62, y)) : ramp(sky, y);
  };
  return grain(
    paint((x, y) => {
      // Cuts the picture into 64 columns. Everything that follows depends on the column number,
      // not on x, so each one is flat across: x 0.3 falls in column 19 and takes its colour at
      // 0.3047.
      const strip = Math.floor(x * 64);
      const centre = (strip + 0.5) / 64;
      // Slow noise moves neighbouring columns together and fast noise makes them jagged, around a
      // middle height of 0.44.
      const tear = 0.44 + 0.17 * shake(strip * 0.21, 1) + 0.12 * shake(strip * 1.7, 8);
      if (y < tear) return scene(x, y);
      const fall = (y - tear) / (0.34 + 0.3 * shake(strip * 0.9, 4));
      // Reads back upwards from the tear, at most 0.16. At the tear itself `fall` is 0 and the
      // colour equals the scene there, so the streak starts without a seam; with a tear at 0.44,
      // half a fall reads row 0.36.
      const from = scene(centre, tear - 0.16 * clamp(fall));
      const dark = smooth(0.35, 1.25, fall);
      return mix(from, [0.03, 0.02, 0.09], dark);
    }),
    0.025,
    30,
  );
}
