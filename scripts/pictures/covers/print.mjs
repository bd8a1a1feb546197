/*
 * Imitates printed and painted surfaces: halftone dots, separate ink plates, cut and torn paper,
 * wax cloth, airbrush. Flat designs are one SVG sheet passed through `engrave`. Others engrave
 * greyscale or mask sheets first, then read them point by point with `look` to choose between inks
 * or layers, so a sheet's brightness often carries meaning and not a final colour. The geometry is
 * shared by hand between markup on a 640-unit square and sums in fractions of it. `poppies` ends
 * in `overprint`; the other covers end in `grain`.
 */
import { mix, rgb, smooth } from '../kit/colour.mjs';
import { halftone, overprint } from '../kit/ink.mjs';
import { span } from '../kit/march.mjs';
import { noise } from '../kit/noise.mjs';
import { engrave, grain, look, paint } from '../kit/plate.mjs';
import { blur, fray, n, repeat, sheet, stops } from '../kit/vector.mjs';

/** Cover 8: an eye, one ink, seen from across the street. */
export async function eye() {
  // Serves as both the white of the eye and the clip for iris and lid shadow. The upper lid curve
  // is written out again in the strokes below, so a new outline has to be repeated there.
  const open =
    'M-10 350 C110 170 250 120 350 128 C480 138 580 240 660 380 C560 470 440 520 320 512 C180 504 70 440 -10 350Z';
  // Drawn in pure greys, which is why the red channel alone can stand for brightness later. The
  // dark lash line comes after the clipped group so that it covers the clip's hard edge.
  const photo = await engrave(
    sheet(`<defs>${blur('s', 14)}${blur('t', 4)}<clipPath id="o"><path d="${open}"/></clipPath>
        <radialGradient id="iris">${stops('#000', '#000@.36', '#4a4a4a@.4', '#b5b5b5@.8', '#3a3a3a@.95', '#111@1')}</radialGradient></defs>
      <rect width="640" height="640" fill="#c9c9c9"/>
      <path d="M-20 130 C140 -10 380 -40 660 110 L660 60 C420 -90 160 -80 -20 60Z" fill="#0a0a0a" filter="url(#s)"/>
      <path d="M-10 290 C120 110 260 66 370 76 C500 88 600 180 660 320" fill="none" stroke="#555" stroke-width="24" filter="url(#s)"/>
      <path d="${open}" fill="#fbfbfb"/>
      <g clip-path="url(#o)"><circle cx="344" cy="292" r="168" fill="url(#iris)"/><circle cx="398" cy="226" r="36" fill="#fff" filter="url(#t)"/>
        <path d="M-10 350 C110 170 250 120 350 128 C480 138 580 240 660 380" fill="none" stroke="#333" stroke-width="60" filter="url(#s)"/></g>
      <path d="M-20 362 C110 172 250 122 350 130 C480 140 580 242 670 396" fill="none" stroke="#000" stroke-width="26" filter="url(#t)"/>
      <path d="M-10 350 C70 440 180 504 320 512 C440 520 560 470 660 380" fill="none" stroke="#444" stroke-width="9" filter="url(#t)"/>`),
  );
  // The power below 1 lifts the middle tones and leaves black and white alone: 0.5 becomes about
  // 0.55.
  const dots = halftone((x, y) => look(photo, x, y)[0] ** 0.85, { pitch: 15, angle: 0.42 });
  const [paper, ink] = [rgb('#ff4a1c'), rgb('#150b12')];
  return grain(
    paint((x, y) => mix(paper, ink, dots(x, y))),
    0.03,
    8,
  );
}

/** Cover 10: a letter too big for its wall has lain down. */
export async function fallenLetter() {
  // The letter is drawn upright and turned a quarter about the centre, so a point x, y lands at y,
  // 640 - x. Its straight stem ends up along the bottom edge with the bowls pointing up. The two
  // openings are painted over the black, not cut out, so they must follow it.
  return grain(
    await engrave(
      sheet(`<rect width="640" height="640" fill="#ffd21f"/>
        <g transform="rotate(-90 320 320)"><path d="M-10 -60H330A180 180 0 0 1 436 266A218 218 0 0 1 350 684H-10z" fill="#101014"/>
        <path d="M150 62H316a62 62 0 0 1 0 124H150z" fill="#f6efe1"/><path d="M150 328H342a92 92 0 0 1 0 184H150z" fill="#ff4b2e"/></g>`),
    ),
    0.025,
    10,
  );
}

/** Cover 13: poppies from a stencil press, three inks. */
export async function poppies() {
  // Has no fill of its own and takes white from the group in `black`. Scale is applied before turn
  // and move, so the petals are written around 0, 0.
  const flower = (x, y, size, turn) =>
    `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"><path d="M0 -6 C-70 -40 -150 -20 -142 50 C-136 110 -60 130 0 96 C58 132 140 108 144 44 C148 -24 66 -44 0 -6Z"/><path d="M-20 10 C-96 -20 -110 -118 -40 -136 C-10 -146 14 -130 24 -112 C60 -140 122 -110 112 -50 C104 0 50 20 0 22Z"/></g>`;
  // Eighteen stamens at 20 degree steps fill the circle. Their lengths cycle through 44, 51 and
  // 58, and the dot's centre sits 2 beyond each tip.
  const middle = (x, y, size) =>
    `<g transform="translate(${x} ${y}) scale(${size})"><circle r="24"/>${repeat(18, (i) => `<g transform="rotate(${i * 20})"><path d="M0 0V-${44 + (i % 3) * 7}" stroke="#fff" stroke-width="3"/><circle cy="-${46 + (i % 3) * 7}" r="5"/></g>`)}</g>`;
  // Makes one plate: white marks where the ink goes and black where it stays off. The ink's own
  // colour is passed beside the drawing.
  const black = (content) =>
    sheet(`<rect width="640" height="640" fill="#000"/><g fill="#fff">${content}</g>`);
  // One entry per ink. The yellow and red plates are shifted in opposite directions while the dark
  // one stays put, giving the look of a slightly misplaced print. The dark centres repeat the
  // flower positions to within 2 units, so a moved flower needs its centre moved as well.
  return overprint(
    [
      {
        colour: '#ffc928',
        shift: [5, -4],
        drawing: black(
          '<circle cx="410" cy="190" r="164"/><path d="M0 560 Q180 510 340 556 T640 540 V640 H0Z"/>',
        ),
      },
      {
        colour: '#ff3d5e',
        shift: [-4, 3],
        drawing: black(
          `${flower(226, 250, 1.3, -8)}${flower(470, 392, 0.95, 14)}${flower(96, 470, 0.55, -20)}`,
        ),
      },
      {
        colour: '#10566b',
        drawing: black(
          `<g fill="none" stroke="#fff" stroke-width="11" stroke-linecap="round"><path d="M232 390 C250 480 236 560 214 660"/><path d="M470 492 C462 560 430 600 420 660"/><path d="M98 520 C110 570 100 610 92 660"/><path d="M566 660 C580 560 566 480 590 420"/></g>
           <path d="M590 424 q-30 -30 -10 -70 q34 -4 42 30 q4 30 -32 40z"/><path d="M236 520 q70 -80 130 -66 q-30 70 -130 96z"/><path d="M230 590 q-90 -50 -128 -10 q50 50 122 40z"/><path d="M446 590 q60 -50 110 -22 q-40 50 -116 50z"/>
           ${middle(226, 252, 1.15)}${middle(472, 392, 0.85)}${middle(96, 470, 0.45)}`,
        ),
      },
    ],
    { paper: '#f6ecd8', seed: 13 },
  );
}

/** Cover 15: stripes that bend around a hidden shape. */
export function behindTheStripes() {
  return grain(
    paint(
      (x, y) => {
        const [dx, dy] = [x - 0.54, y - 0.47];
        // Distance in radii of the hidden ball, so 1 is its rim. The square roots below depend on
        // the `out < 1` test, as beyond the rim they would be taken of a negative number.
        const out = span(dx, dy) / 0.36;
        // At the centre the offset shrinks to 0.38 of itself, which makes stripes there about 2.6
        // times as wide. At the rim the factor is back to 1, and `lean` back to 0, so the stripes
        // join up with the flat ones outside.
        const bulge = out < 1 ? 1 - Math.sqrt(1 - out * out) * 0.62 : 1;
        const lean = out < 1 ? Math.sqrt(1 - out * out) * 0.11 : 0;
        const at = (0.54 + dx * bulge + lean + dy * 0.42) * 9.5;
        // The double remainder keeps negative positions in 0 to 1. The result is a triangle wave,
        // 1 at whole numbers and 0 halfway between, so a cut near 0.5 gives dark and light stripes
        // of equal width.
        const wave = Math.abs((((at % 1) + 1) % 1) - 0.5) * 2;
        const ink = smooth(0.47, 0.53, wave);
        // Shading is measured from a point up and left of the ball's centre, so it deepens to the
        // lower right. It dims just the light stripes, by at most 0.32.
        const shade = out < 1 ? 1 - 0.32 * smooth(0.2, 1, span(dx + 0.1, dy + 0.12) / 0.46) : 1;
        return mix([0.05, 0.05, 0.06], [0.95 * shade, 0.94 * shade, 0.91 * shade], ink);
      },
      { fine: 4 },
    ),
    0.025,
    15,
  );
}

/** Cover 16: a chair waits for somebody. */
export async function chair() {
  // Wall and floor come first, then the skirting over their join, then the blurred shadow, then
  // the chair. The seat is three faces in three reds that share the corners 262, 352 and 286, 390
  // and 452, 380; moving a corner in one face opens a gap unless its neighbours follow.
  return grain(
    await engrave(
      sheet(`<defs><linearGradient id="w">${stops('#7f9d86', '#a9bfa0')}</linearGradient><linearGradient id="f" x1="1" x2="0" y2="1">${stops('#f3d7a6', '#e0b077')}</linearGradient>${blur('s', 3)}</defs>
        <rect width="640" height="640" fill="url(#w)"/><path d="M0 410H640V640H0Z" fill="url(#f)"/><path d="M0 402H640V414H0Z" fill="#f2ead6"/>
        <path d="M420 0 L640 0 V402 H560Z" fill="#f7f0cf" opacity=".5"/><path d="M560 414H640V640H640Z" fill="#fff3cf" opacity=".55"/>
        <g fill="#6a3a3f" opacity=".62" filter="url(#s)"><path d="M338 512 L60 600 54 594 322 506Z M440 540 L150 640 134 640 424 532Z M300 470 L-20 560V552L290 462Z M336 440 L440 452 420 478 296 480Z"/><path d="M300 478 L120 414 H0 V470 L210 512 330 492Z"/></g>
        <g fill="#d92f1a"><path d="M286 180 q60 -14 116 0 l6 92 q-62 -10 -124 0z"/><path d="M280 178 h15 l-3 180 h-13z M395 178 h15 l4 180 h-14z"/><path d="M262 352 L412 344 L452 380 L286 390Z" fill="#f0492e"/><path d="M286 390 L452 380 V394 L286 405Z" fill="#a81e10"/><path d="M262 352 L286 390 V405 L262 366Z" fill="#8a150b"/>
        <path d="M287 404 h14 l-4 116 h-10z M436 394 h14 l4 150 h-11z"/><path d="M264 366 h12 l-2 104 h-9z M396 396 h11 l3 84 h-9z" fill="#8a150b"/></g>`),
    ),
    0.03,
    16,
  );
}

/** Cover 18: cut with big scissors out of painted paper. */
export async function scissors() {
  // Both cut-outs are drawn around 0, 0, so the transform given to `panel` can turn and scale them
  // in place.
  const weed =
    'M0 150 C-14 100 -20 60 -18 20 C-50 40 -84 30 -96 0 C-70 6 -44 0 -22 -22 C-26 -40 -24 -56 -20 -70 C-54 -62 -84 -82 -88 -114 C-62 -98 -36 -98 -12 -110 C-8 -140 2 -160 20 -176 C24 -154 24 -134 18 -112 C44 -100 72 -108 92 -128 C90 -94 62 -70 22 -72 C26 -54 28 -38 26 -22 C50 -4 78 -4 102 -16 C92 18 58 36 24 20 C26 64 22 108 16 150Z';
  const star =
    'M0 -130 C16 -60 34 -50 100 -84 C64 -24 70 0 132 24 C62 24 48 44 66 116 C18 66 -8 68 -58 118 C-40 50 -54 30 -130 30 C-68 2 -64 -20 -104 -80 C-38 -48 -18 -60 0 -130Z';
  // Ground and cut-out are filtered as separate groups, so each gets its own uneven edge and
  // shadow, as two sheets of paper would. The sheet that uses this must define the filter `d`.
  const panel = (x, y, w, h, ground, shape, fill, at) =>
    `<g filter="url(#d)"><rect x="${x}" y="${y}" width="${w}" height="${h}" fill="${ground}"/></g><g transform="${at}" filter="url(#d)"><path d="${shape}" fill="${fill}"/></g>`;
  // The filter's area is enlarged by a fifth on each side to leave room for the displaced edge and
  // the shadow. Neighbouring panels overlap by 4 units, such as 320 against 316, to help cover
  // gaps from the wobble, and later panels lie over earlier ones.
  return grain(
    await engrave(
      sheet(`<defs><filter id="d" x="-.2" y="-.2" width="1.4" height="1.4"><feTurbulence type="fractalNoise" baseFrequency=".02" numOctaves="2" seed="5" result="n"/><feDisplacementMap in="SourceGraphic" in2="n" scale="7" result="c"/><feDropShadow in="c" dx="2.5" dy="4" stdDeviation="3" flood-opacity=".35"/></filter></defs>
        <rect width="640" height="640" fill="#f7f1e3"/>
        ${panel(-10, -10, 330, 392, '#6b2ff0', weed, '#ffb3d1', 'translate(152 206) rotate(-6) scale(1.14)')}
        ${panel(316, -10, 340, 262, '#ff7a1a', star, '#f7f1e3', 'translate(482 122) rotate(10) scale(.86)')}
        ${panel(316, 248, 340, 402, '#0f7a55', weed, '#ffe04a', 'translate(484 452) rotate(9) scale(1.16)')}
        ${panel(-10, 378, 330, 272, '#f7c6a8', star, '#e0243f', 'translate(156 510) rotate(-14) scale(.9)')}`),
    ),
    0.035,
    18,
  );
}

/** Cover 21: a snake that has eaten well. */
export async function snake() {
  // One centre line from below the sheet to the neck at 440, 176. Body and markings all stroke
  // this same path, so they bend together.
  const body =
    'M96 700 C60 560 120 470 260 470 C440 470 560 540 566 420 C572 300 400 330 260 330 C120 330 60 270 92 180 C124 96 250 90 330 130 C372 152 392 176 440 176';
  // Builds the body from three strokes of falling width. The single dash, with a gap of 4000 after
  // it, limits them to a stretch of the path; the negative offset moves its start `from` units
  // along.
  const layer = (from, length) =>
    `<g fill="none" stroke-linecap="butt" stroke-dasharray="${length} 4000" stroke-dashoffset="-${from}">
      <path d="${body}" stroke="#ff9fc0" stroke-width="108"/><path d="${body}" stroke="#0c5a3c" stroke-width="84"/><path d="${body}" stroke="#19a05f" stroke-width="66"/></g>`;
  // Both patterns repeat every 64 units, 30 + 34 and 14 + 50, so they never drift apart. The
  // offset of 8 puts each yellow mark at 8 to 22 within a dark one of 0 to 30, which centres it.
  // The head is drawn late to hide the body's cut end.
  return grain(
    await engrave(
      sheet(`<rect width="640" height="640" fill="#ff9fc0"/>
        ${layer(0, 3000)}
        <path d="${body}" fill="none" stroke="#0b2f25" stroke-width="44" stroke-dasharray="30 34"/>
        <path d="${body}" fill="none" stroke="#ffe04f" stroke-width="20" stroke-dasharray="14 50" stroke-dashoffset="-8"/>
        <path d="M560 176 h36 l20 -14 M596 176 l20 14" fill="none" stroke="#e0142d" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>
        <path d="M410 134 C470 112 560 130 572 176 C560 222 470 240 410 218Z" fill="#0c5a3c"/><path d="M414 143 C470 124 548 140 560 174 C540 204 470 226 414 209Z" fill="#19a05f"/>
        <circle cx="498" cy="158" r="13" fill="#ffe04f"/><path d="M494 146h8v24h-8z" fill="#0b2f25"/>`),
    ),
    0.03,
    21,
  );
}

/** Cover 22: paint on the wall of a sports hall, 1974. */
export async function sportsHall() {
  const bands = ['#4a1e14', '#b8321c', '#ef6a1f', '#f9a826', '#f7dc8a'];
  // All arcs share the centre 250, 410: band `i` starts at 118 + 44i, which is exactly its radius
  // of 292 - 44i above that point. Strokes are 45 wide on a step of 44, so they overlap by 1 and
  // no ground shows between them. The radius would turn negative at an eighth band.
  return grain(
    await engrave(
      sheet(`<rect width="640" height="640" fill="#efe4cb"/>
        <g fill="none">${bands.map((colour, i) => `<path d="M-20 ${118 + i * 44} H${250} A${292 - i * 44} ${292 - i * 44} 0 0 1 ${542 - i * 44} 410 V660" stroke="${colour}" stroke-width="45"/>`).join('')}</g>
        <circle cx="150" cy="494" r="104" fill="#b8321c"/><path d="M150 390 a104 104 0 0 1 0 208z" fill="#4a1e14"/>`),
    ),
    0.04,
    22,
  );
}

/** Cover 23: a mountain out of an old magazine. */
export async function magazineMountain() {
  // Lays a pale sheet with a wide stroke under the coloured one, and frays the two with different
  // filters so that the white rim varies in width. The enclosing sheet must define `shade`, `t`
  // plus the seed and `t` plus the seed after it.
  const torn = (path, fill, seed) =>
    `<g filter="url(#shade)"><path d="${path}" fill="#f7f2e6" stroke="#f7f2e6" stroke-width="15" filter="url(#t${seed})"/><path d="${path}" fill="${fill}" filter="url(#t${seed + 1})"/></g>`;
  // The grey picture that gets screened into dots. It fills the mountain's whole area and more;
  // the torn outline comes from `cut`, so the two sets of peaks need to stay aligned.
  const mountain = await engrave(
    sheet(`<defs>${blur('s', 5)}<linearGradient id="g" x2="0" y2="1">${stops('#fff', '#777')}</linearGradient></defs><rect width="640" height="640" fill="#e8e8e8"/>
      <path d="M60 560 L300 120 L350 190 L400 150 L600 560Z" fill="url(#g)"/>
      <g filter="url(#s)" fill="#1c1c1c"><path d="M300 120 L340 230 L310 300 L372 380 L330 470 L420 560 H600 L400 150 L350 190Z"/><path d="M250 210 L262 300 L220 350 L250 420 L190 470 L210 560 H150 L120 470Z" opacity=".75"/></g>`),
  );
  const dots = halftone((x, y) => look(mountain, x, y)[0], { pitch: 7.5, angle: 0.78 });
  // `cut` packs three states into one channel: black for no paper, mid grey for the bare torn rim,
  // white for the printed face. The thresholds 0.2 and 0.8 further down separate them.
  const [collage, cut] = await Promise.all([
    engrave(
      sheet(`<defs>${fray('t1', { depth: 16, seed: 2 })}${fray('t2', { depth: 16, seed: 5 })}${fray('t3', { depth: 16, seed: 8 })}${fray('t4', { depth: 14, seed: 12 })}<filter id="shade"><feDropShadow dx="2" dy="5" stdDeviation="5" flood-opacity=".4"/></filter></defs>
        <rect width="640" height="640" fill="#d8b48a"/>${torn('M40 40 H600 V380 H40Z', '#7fc7c2', 1)}
        <circle cx="420" cy="196" r="120" fill="#f2452c" filter="url(#shade)"/>`),
    ),
    engrave(
      sheet(
        `<defs>${fray('a', { depth: 22, seed: 21, size: 0.025 })}</defs><path d="M70 566 L292 130 L352 196 L402 156 L592 566Z" fill="#808080" stroke="#808080" stroke-width="20" filter="url(#a)"/><path d="M76 560 L296 142 L350 206 L402 166 L586 560Z" fill="#fff" filter="url(#a)"/>`,
      ),
    ),
  ]);
  // Kept apart from the collage because it has to lie over the mountain, which is added point by
  // point after the collage is read.
  const front = await engrave(
    sheet(
      `<defs>${fray('t3', { depth: 16, seed: 8 })}${fray('t4', { depth: 14, seed: 12 })}</defs><path d="M-30 520 L670 470 V680 H-30Z" fill="#f7f2e6" stroke="#f7f2e6" stroke-width="14" filter="url(#t3)"/><path d="M-30 526 L670 478 V680 H-30Z" fill="#1f2f6b" filter="url(#t4)"/>`,
    ),
  );
  return grain(
    paint((x, y) => {
      const paper = look(cut, x, y)[0];
      // Looks up and to the left for paper, so the shadow falls about 4 units right and 7 units
      // down from the mountain. The next statement ignores it where this point is paper itself.
      const shadow = look(cut, x - 0.006, y - 0.011)[0] > 0.2 ? 0.72 : 1;
      let colour = look(collage, x, y).map((channel) => channel * (paper > 0.2 ? 1 : shadow));
      if (paper > 0.2)
        colour = paper > 0.8 ? mix([0.95, 0.92, 0.85], [0.1, 0.09, 0.11], dots(x, y)) : [0.97, 0.95, 0.9];
      const strip = look(front, x, y);
      // Tests blue because it is the strongest channel in both the navy sheet and its pale rim's
      // darkest rival here: navy's red is just 0x1f, against 0x6b for blue.
      return strip[2] > 0.1 ? strip : colour;
    }),
    0.035,
    23,
  );
}

/** Cover 27: wax print, the pattern for feast days. */
export async function feastCloth() {
  // Draws one petal pointing up from radius `from` to radius `to` and turns copies about 0, 0.
  // With a count of 24 the step is 15 degrees.
  const rays = (count, from, to, width, fill) =>
    repeat(
      count,
      (i) =>
        `<path transform="rotate(${n((i * 360) / count)})" d="M0 ${-from} C${width} ${-from - (to - from) * 0.45} ${width} ${-to + 8} 0 ${-to} C${-width} ${-to + 8} ${-width} ${-from - (to - from) * 0.45} 0 ${-from}Z" fill="${fill}"/>`,
    );
  const dots = (count, at, r, fill) =>
    repeat(
      count,
      (i) => `<circle transform="rotate(${n((i * 360) / count)})" cy="${-at}" r="${r}" fill="${fill}"/>`,
    );
  // Discs are painted from the largest inwards, each covering the middle of the one before and
  // leaving a band. The petals fit those bands: 168 to 240 lies between the discs of 164 and 250.
  const bloom = (x, y, size) =>
    `<g transform="translate(${x} ${y}) scale(${size})"><circle r="262" fill="#f7f0dc"/><circle r="250" fill="#12235e"/>${rays(24, 168, 240, 17, '#ffb81c')}${dots(24, 226, 0, '#fff')}<circle r="164" fill="#f7f0dc"/><circle r="154" fill="#e8441f"/>${rays(12, 64, 146, 20, '#12235e')}${rays(12, 78, 132, 9, '#ffb81c')}<circle r="62" fill="#f7f0dc"/><circle r="53" fill="#0b8a5b"/>${dots(10, 36, 6, '#f7f0dc')}<circle r="18" fill="#ffb81c"/></g>`;
  // Corner blooms are centred on the sheet's corners, so a quarter of each is seen. Their radius
  // is about 173 and the middle one's about 267, together 440, just short of the 452 from centre
  // to corner, so they don't touch.
  const cloth = await engrave(
    sheet(`<rect width="640" height="640" fill="#0b8a5b"/>
      ${repeat(16, (i) => repeat(16, (j) => `<circle cx="${i * 42 + (j % 2) * 21}" cy="${j * 42}" r="7" fill="#ffb81c"/><circle cx="${i * 42 + (j % 2) * 21}" cy="${j * 42}" r="2.5" fill="#12235e"/>`))}
      ${[
        [0, 0],
        [640, 0],
        [0, 640],
        [640, 640],
      ]
        .map(([x, y]) => bloom(x, y, 0.66))
        .join('')}${bloom(320, 320, 1.02)}`),
  );
  const vein = noise(27);
  return grain(
    paint((x, y) => {
      // Cracks follow the zero lines of two noise layers. Multiplying the finer one by 1.6 makes
      // it leave the dark range sooner, so its lines come out thinner.
      const crack = Math.min(Math.abs(vein(x * 5, y * 5)), Math.abs(vein(x * 9, y * 9, 4)) * 1.6);
      return mix(look(cloth, x, y), [0.05, 0.1, 0.25], 0.4 * smooth(0.012, 0.002, crack));
    }),
    0.03,
    27,
  );
}

/** Cover 31: the airbrushed planet every science paperback had. */
export async function paperbackPlanet() {
  // Positions must rise, since `band` searches them in order. The first and last colours match,
  // giving both poles the same tone.
  const bands = [
    [0, '#0c4a52'],
    [0.12, '#2aa198'],
    [0.22, '#f4e3b8'],
    [0.3, '#2aa198'],
    [0.42, '#ff8a4a'],
    [0.5, '#f9e6bd'],
    [0.56, '#d9482b'],
    [0.66, '#1c7f83'],
    [0.78, '#f4e3b8'],
    [0.84, '#155e66'],
    [1, '#0c4a52'],
  ].map(([at, colour]) => [at, rgb(colour)]);
  const swirl = noise(31);
  const stars = noise(310);
  const tilt = -0.38;
  const [cos, sin] = [Math.cos(tilt), Math.sin(tilt)];
  // Holds each colour flat and blends into the next within the last 0.025 before its stop: 0.15 is
  // still the teal of 0.12, as the change towards 0.22 starts at 0.195. Starting at 1 and stopping
  // at the last entry keeps both lookups inside the list, even when the swirl pushes `at` past 0
  // or 1.
  const band = (at) => {
    let i = 1;
    while (i < bands.length - 1 && at > bands[i][0]) i++;
    return mix(bands[i - 1][1], bands[i][1], smooth(bands[i][0] - 0.025, bands[i][0], at));
  };
  return grain(
    paint((x, y) => {
      const [px, py] = [x - 0.5, y - 0.5];
      // Turns the page by the tilt and divides by the radius, so the planet becomes a unit circle
      // with u along the ring and v across it.
      const [u, v] = [(px * cos + py * sin) / 0.29, (-px * sin + py * cos) / 0.29];
      const out = span(u, v);
      // The maximum holds the glow at full strength over the disc. One radius outside the rim it
      // has dropped to about 0.11.
      const glow = Math.exp(-Math.max(0, out - 1) * 2.2);
      let colour = mix([0.015, 0.05, 0.07], [0.05, 0.3, 0.33], glow * 0.7);
      if (stars(x * 70, y * 70) > 0.71) colour = [0.9, 0.95, 0.85];
      // Stretching v by 3.6 makes a flat ellipse measure as a circle, so the ring can be cut by
      // plain distance: it runs from 1.3 to 1.74, with a faint gap around 1.5.
      const ringOut = span(u, v * 3.6);
      const ring =
        smooth(1.3, 1.33, ringOut) *
        smooth(1.74, 1.71, ringOut) *
        (1 - 0.85 * smooth(0.02, 0.01, Math.abs(ringOut - 1.5)));
      // Darkens the ring by up to 0.55 on its lower right, opposite the light that falls on the
      // ball from the upper left.
      const inShade =
        smooth(0.2, 0.9, u + v * 1.5) * smooth(1.12, 1.0, Math.abs(v * 2.2 - u * 0.1 + 0.2)) * 0.55;
      const ringColour = mix([1, 0.86, 0.6], [0.9, 0.42, 0.25], smooth(1.35, 1.72, ringOut)).map(
        (c) => c * (1 - inShade),
      );
      if (out < 1) {
        const depth = Math.sqrt(1 - out * out);
        // Adding a share of the depth tips the bands towards the viewer, so they curve. The sum
        // can reach about 1.02, and the clamp stops `asin` from returning NaN.
        const latitude = Math.asin(Math.max(-1, Math.min(1, v + 0.22 * depth))) / Math.PI + 0.5;
        // Brightness is the surface direction against a light of length 1. It uses the untilted px
        // and py, so tilting the planet doesn't move the light. The floor at 0 also matters for
        // the power 0.9 below, which would give NaN for a negative number.
        const lit = Math.max(0, -0.62 * (px / 0.29) - 0.55 * (py / 0.29) + 0.56 * depth);
        const ball = band(latitude + 0.012 * swirl(u * 3, v * 9)).map((c) => c * (0.06 + 1.12 * lit ** 0.9));
        colour = mix(colour, ball, smooth(1, 0.99, out));
      }
      // The half of the ring with v above 0 passes in front of the ball; the other half shows just
      // outside the disc, as if behind it. This has to come after the ball is mixed in.
      return ring > 0 && (v > 0 || out > 1) ? mix(colour, ringColour, ring) : colour;
    }),
    0.06,
    31,
  );
}
