/*
 * Builds five covers, two of which are painted point by point. Lolly, tape and koi assemble SVG
 * text, pass it through sheet and engrave, and then add grain. The jumper computes each point in a
 * paint callback instead, asking a pattern function which yarn lies there. Cherries needs both
 * routes in a fixed order: the neon is engraved first, and the paint callback then reads its
 * pixels to light a tiled wall. Each cover gives its own cover number to grain as the last
 * argument, while the fish helper returns SVG fragments rather than a finished picture.
 */
import { mix, rgb, smooth } from '../kit/colour.mjs';
import { span } from '../kit/march.mjs';
import { noise } from '../kit/noise.mjs';
import { engrave, grain, paint } from '../kit/plate.mjs';
import { blur, n, repeat, sheet, stops } from '../kit/vector.mjs';

/** Cover 33: the last lolly of the summer. */
export async function lolly() {
  const body = 'M206 236a114 114 0 0 1 228 0V440q0 22-22 22H228q-22 0-22-22z';
  // These circles set no fill, so they are black by default, and black areas of an SVG mask hide
  // what is drawn. On the mask's white square they become the bites.
  const bitten =
    '<circle cx="436" cy="128" r="52"/><circle cx="468" cy="190" r="44"/><circle cx="380" cy="104" r="34"/>';
  // The drips start at y 440 while the body ends at 462, so the overlap leaves no gap where they
  // join.
  const drips =
    '<path d="M214 440h38v70a19 19 0 0 1-38 0zM262 440h26v36a13 13 0 0 1-26 0zM372 440h34v96a17 17 0 0 1-34 0z"/><circle cx="389" cy="592" r="15"/>';
  // The shadow uses the same body and mask as the lolly, so both lose the same bites. The stick is
  // drawn outside the mask and before the ice, which covers its top. The stripes are clipped to
  // the body, but the drips are not, because they must hang below it.
  return grain(
    await engrave(
      sheet(`<defs>${blur('s', 16)}${blur('t', 7)}<mask id="m"><rect width="640" height="640" fill="#fff"/>${bitten}</mask><clipPath id="c"><path d="${body}"/></clipPath></defs>
        <rect width="640" height="640" fill="#cbb6ff"/><path d="M0 0H640V300L0 470Z" fill="#bda4fb"/>
        <g transform="rotate(13 320 320)">
          <g transform="translate(-46 40)" fill="#6a45d8" opacity=".55" filter="url(#s)"><path d="${body}" mask="url(#m)"/><path d="M292 460h56v130H292z"/></g>
          <rect x="292" y="440" width="56" height="158" rx="26" fill="#f0c88e"/><path d="M292 462h56v20H292z" fill="#b98245"/><path d="M306 500v70M322 492v86" stroke="#d9a867" stroke-width="4" stroke-linecap="round"/>
          <g mask="url(#m)"><g fill="#ff3d73">${drips}</g><g clip-path="url(#c)"><path d="M200 100H440V250H200z" fill="#ffe04d"/><path d="M200 226q30 26 60 0t60 0 60 0 60 0V350H200z" fill="#ff9431"/><path d="M200 336q30 26 60 0t60 0 60 0 60 0V470H200z" fill="#ff3d73"/>
            <path d="M440 100V470H396V200z" fill="#7a0f5c" opacity=".22" filter="url(#t)"/></g>
          <path d="M238 236a82 82 0 0 1 40-70M238 262v150" fill="none" stroke="#fff" stroke-opacity=".8" stroke-width="15" stroke-linecap="round"/></g>
          <path d="M352 130q14 12 34 10 4 38 42 40 0 36 18 52" fill="none" stroke="#fff7c9" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>
        </g>`),
    ),
    0.03,
    33,
  );
}

/** Returns the colour of one stitch. Together the stitches show a cat in the snow between two borders. */
function stitchOf(column, row) {
  // Folding the column around 15.5 makes the cat symmetrical: columns 15 and 16 both give x 0.5.
  // The tests below run from front to back, so a detail must be tested before the shape it lies
  // on.
  const [x, y] = [Math.abs(column - 15.5), row - 18];
  // The caller also asks for rows -1 and 32, just outside the 32 rows. Both land in this border
  // branch, so they still get a yarn.
  if (row < 3 || row > 28) return (column + (row % 3)) % 4 < 2 ? 'cream' : 'black';
  if (row === 3 || row === 28) return 'cream';
  // Each ear widens downwards and leans inwards. At row 7, y is -11 and only x 7.5 passes; at row
  // 12, y is -6 and x runs from 4.5 to 9.5.
  const isEar = y > -12 && y < -5 && Math.abs(x - 7.5 + (y + 11) * 0.1) < 0.6 + (y + 11) * 0.42;
  const isHead = (x / 9.8) ** 2 + (y / 7.2) ** 2 < 1;
  // Each eye is four stitches wide, on rows 15 to 18, without its corners. The corners fall
  // through to the black head, and x 4.5 becomes the pupil.
  if (y >= -3 && y <= 0 && x > 2.9 && x < 6.9 && !(Math.abs(y + 1.5) > 1 && (x < 3.9 || x > 5.9)))
    return x > 4.2 && x < 5.2 ? 'black' : 'gold';
  if (y === 2 && x < 1) return 'pink';
  // The whiskers come before the head test because the upper one starts on the cheek: at row 20, x
  // 8.5 is still inside the head.
  if ((y === 2 || y === 4) && x > 7.8 && x < 13) return 'cream';
  if (isEar || isHead) return 'black';
  // Flakes fall on every third row, 11 columns apart, and shift from row to row. Row 6, for
  // example, has them at columns 4, 15 and 26.
  return (column + row * 3) % 11 === 0 && row % 3 === 0 ? 'cream' : 'red';
}

/** Cover 34: the jumper from that winter. */
export function jumper() {
  const yarns = { cream: '#f6ead2', black: '#1b1720', gold: '#ffc629', pink: '#ff8fa3', red: '#c62f24' };
  // The hex colours are converted once here rather than for every point. The keys must match the
  // names stitchOf returns, because a missing one would make the lookup below fail.
  const colours = Object.fromEntries(Object.entries(yarns).map(([name, hex]) => [name, rgb(hex)]));
  const fibre = noise(34);
  const stitches = 32;
  return grain(
    paint((x, y) => {
      const [across, down] = [x * stitches, y * stitches];
      const column = Math.floor(across);
      const u = across - column - 0.5;
      // This dark colour stays wherever no strand covers the point, and so forms the gaps between
      // stitches.
      let seen = [0.05, 0.03, 0.04];
      // Each stitch overlaps the one above it.
      for (const row of [Math.floor(down) - 1, Math.floor(down), Math.floor(down) + 1]) {
        // The absolute value mirrors the column, so each stitch has two strands, centred a quarter
        // of a column either side of its middle.
        const [a, b] = [Math.abs(u) - 0.25, down - row - 0.5];
        // Turns the offsets to follow the slanted strand. In the middle of a column with b at
        // 0.25, a is -0.25, which gives along 0.325 and aside -0.14. With the mirroring, the two
        // strands form a V.
        const [along, aside] = [b * 0.93 - a * 0.37, a * 0.93 + b * 0.37];
        // The strand's half length of 0.72 is more than half a row, so it reaches into
        // neighbouring rows. That is why three rows are tried for each point, and the last hit
        // wins.
        const out = span(along / 0.72, aside / 0.29);
        // Points outside the strand must be skipped before the light is worked out, as the square
        // root there would be NaN for values above 1.
        if (out > 1) continue;
        const twist = 0.5 + 0.5 * Math.sin((along * 3 + aside * 4) * 5 + fibre(x * 60, y * 60) * 2);
        const light = 0.5 + 0.5 * Math.sqrt(1 - out * out) + 0.12 * twist - 0.1 * (aside > 0 ? aside * 3 : 0);
        seen = colours[stitchOf(column, row)].map((channel) => channel * light + 0.03);
      }
      return seen;
    }),
    0.03,
    34,
  );
}

/** Cover 37: somebody's favourite tape. */
export async function tape() {
  // The loops start behind the cassette and end at x 660, beyond the 640 edge, so the tape seems
  // to run out of the picture. The same path serves for the shadow, the tape and its dashed shine.
  const loops =
    'M250 380C236 540 96 610 66 520C40 440 150 424 176 500C206 590 330 640 410 566C470 510 404 452 372 508C336 574 470 640 566 570C630 520 590 430 540 452C496 474 540 560 660 540';
  // The last dark circle covers the inner part of the spokes, leaving only short teeth. Adding x
  // to the angle turns the reels differently: 236 and 404 leave 56 and 44 degrees after whole
  // steps of 60.
  const reel = (x) =>
    `<circle cx="${x}" cy="308" r="37" fill="#f7f3e8"/><circle cx="${x}" cy="308" r="23" fill="#17151c"/>${repeat(6, (i) => `<path d="M${x} 308v-25" stroke="#f7f3e8" stroke-width="7" transform="rotate(${i * 60 + x} ${x} 308)"/>`)}<circle cx="${x}" cy="308" r="12" fill="#17151c"/>`;
  return grain(
    await engrave(
      sheet(`<defs>${blur('s', 12)}<linearGradient id="g" x2="1" y2="1">${stops('#2c2836', '#121016')}</linearGradient></defs>
        <rect width="640" height="640" fill="#c9f23a"/>
        <path d="${loops}" transform="translate(-10 18)" fill="none" stroke="#6f8f0e" stroke-opacity=".6" stroke-width="17" filter="url(#s)"/>
        <path d="${loops}" fill="none" stroke="#4a2216" stroke-width="17"/><path d="${loops}" fill="none" stroke="#9c5a3c" stroke-width="4" stroke-dasharray="90 130"/>
        <g transform="rotate(-9 320 280)"><rect x="84" y="150" width="472" height="300" rx="24" transform="translate(-16 28)" fill="#5e7c08" opacity=".7" filter="url(#s)"/>
          <rect x="84" y="138" width="472" height="300" rx="24" fill="url(#g)"/><path d="M170 438L190 376H450L470 438z" fill="#3a3546"/>
          <rect x="112" y="164" width="416" height="196" rx="14" fill="#f7f3e8"/><path d="M112 262H528V346q0 14-14 14H126q-14 0-14-14z" fill="#ff5436"/><path d="M112 284H528M112 338H528" stroke="#ffb21f" stroke-width="8"/>
          <g stroke="#b9b1c4" stroke-width="4"><path d="M140 206H500M140 238H500"/></g><path d="M148 202c20-26 30 14 48-8s26 12 44-6 24 10 40-4 30 10 52-6" fill="none" stroke="#2a3fd0" stroke-width="7" stroke-linecap="round"/>
          <rect x="188" y="266" width="264" height="84" rx="42" fill="#17151c"/>${reel(236)}${reel(404)}<path d="M286 282h68v52h-68z" fill="#4a2216"/>
          <g fill="#8d8599">${[
            [106, 160],
            [534, 160],
            [106, 416],
            [534, 416],
            [320, 412],
          ]
            .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="7"/>`)
            .join('')}</g></g>`),
    ),
    0.03,
    37,
  );
}

/** A fish from above: its spine bends, and `girth` gives its width from nose to tail. */
function fish({ at, turn, bend, size }, coat, spots, id) {
  // The spine is an arc of radius `size` around `at`, so `at` is the centre of the circle the fish
  // swims on, not of its body. The returned angle points outwards from that centre, at right
  // angles to the spine.
  const spine = (t) => {
    const angle = turn + bend * (t - 0.3);
    return [at[0] + Math.cos(angle) * size, at[1] + Math.sin(angle) * size, angle];
  };
  // The width is zero at both ends and greatest at t 0.25, where it is a quarter of `size`. Keep t
  // between 0 and 1: just beyond 1 the sine turns negative and the power gives NaN.
  const girth = (t) => size * 0.25 * Math.sin(Math.PI * t ** 0.5) ** 0.75;
  // Moves a point off the spine, outwards for a positive `by` and inwards for a negative one. The
  // circles below replace the single space in the result to get cx and cy, so the format matters
  // to them.
  const side = (t, by) => {
    const [x, y, angle] = spine(t);
    return `${n(x + Math.cos(angle) * by)} ${n(y + Math.sin(angle) * by)}`;
  };
  // The power packs the points towards the nose, where the outline curves most: the first step is
  // about 0.003 long and the last about 0.04.
  const steps = Array.from({ length: 41 }, (_, i) => (i / 40) ** 1.6);
  // Goes down one side and back up the other. Here reverse changes `steps` itself, so it runs from
  // tail to nose afterwards; the centre line drawn later looks the same in either direction.
  const outline = `M${steps.map((t) => side(t, girth(t))).join('L')}L${steps
    .reverse()
    .map((t) => side(t, -girth(t)))
    .join('L')}Z`;
  // The sign of `by` picks the side of the body. The fin's root lies inside the outline, and the
  // body is drawn over it later.
  const fin = (t, by, back) =>
    `<path d="M${side(t, by * 0.6)}Q${side(t + 0.05, by * 2.5)} ${side(t + back, by * 2.1)}Q${side(t + back * 0.8, by * 1.2)} ${side(t + back * 0.7, by * 0.7)}Z"/>`;
  const wide = size * 0.21;
  const tail = `<path d="M${side(0.95, 0)}Q${side(1.08, size * 0.1)} ${side(1.32, size * 0.24)}Q${side(1.2, 0)} ${side(1.36, -size * 0.2)}Q${side(1.08, -size * 0.1)} ${side(0.95, 0)}Z"/>`;
  const eyes = [1, -1].map(
    (s) =>
      `<circle cx="${side(0.1, s * wide * 0.5).replace(' ', '" cy="')}" r="${n(size * 0.022)}" fill="#0b0f16"/>`,
  );
  // The shape sets no fill, so it takes the colour of the group around it, as the shadow needs.
  // The drawing expects the sheet to define the filter s4, and `id` must differ for each fish
  // because it names the clip path.
  return {
    shape: `<path d="${outline}"/>${tail}${fin(0.28, wide, 0.2)}${fin(0.28, -wide, 0.2)}`,
    drawing: `<clipPath id="${id}"><path d="${outline}"/></clipPath><g fill="${coat}" fill-opacity=".72">${tail}${fin(0.28, wide, 0.2)}${fin(0.28, -wide, 0.2)}${fin(0.66, wide * 0.7, 0.12)}${fin(0.66, -wide * 0.7, 0.12)}</g><path d="${outline}" fill="${coat}"/>
      <g clip-path="url(#${id})">${spots.map(([t, by, r, colour]) => `<circle cx="${side(t, by * wide).replace(' ', '" cy="')}" r="${n(r * size)}" fill="${colour}"/>`).join('')}<path d="M${steps.map((t) => side(t, 0)).join('L')}" fill="none" stroke="#fff" stroke-opacity=".35" stroke-width="${n(size * 0.05)}" filter="url(#s4)"/></g>${eyes.join('')}`,
  };
}

/** Cover 35: two fish, round and round. */
export async function koi() {
  const white = fish(
    { at: [320, 330], turn: 2.5, bend: 2, size: 176 },
    '#fff4e6',
    [
      [0.1, 0.2, 0.12, '#ff4a1c'],
      [0.42, -0.5, 0.14, '#ff4a1c'],
      [0.5, 0.1, 0.1, '#ff4a1c'],
      [0.78, 0.3, 0.12, '#ff4a1c'],
    ],
    'k1',
  );
  // The turn differs from the white fish's by 3.14, about half a circle, so the two chase each
  // other around the same centre.
  const gold = fish(
    { at: [320, 330], turn: 5.64, bend: 2, size: 176 },
    '#ff7a1a',
    [
      [0.3, 0.5, 0.13, '#16121a'],
      [0.6, -0.4, 0.1, '#16121a'],
      [0.08, -0.4, 0.06, '#ffd9a0'],
    ],
    'k2',
  );
  // The large arc flag takes the long way round between two nearby points on the rim, leaving a
  // disc with a narrow notch. `turn` sets where the notch points.
  const pad = (x, y, r, turn) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M12 24L${n(r * 0.3)} ${n(r * 0.96)}A${r} ${r} 0 1 1 ${n(r * 0.62)} ${n(r * 0.79)}Z" transform="translate(-10 22)" fill="#02181c" opacity=".5" filter="url(#s12)"/><path d="M0 0L${n(r * 0.3)} ${n(r * 0.96)}A${r} ${r} 0 1 1 ${n(r * 0.62)} ${n(r * 0.79)}Z" fill="#2f9e63"/>${repeat(9, (i) => `<path d="M0 0L${n(-r * 0.9)} 0" transform="rotate(${i * 34 - 20})" stroke="#1f7d52" stroke-width="4"/>`)}</g>`;
  // Both shadows share one group, so its opacity applies to them together and an overlap doesn't
  // get darker. The pads come after the fish and therefore float above them.
  return grain(
    await engrave(
      sheet(`<defs>${blur('s4', 4)}${blur('s12', 12)}<radialGradient id="w" cx=".5" cy=".5" r=".75">${stops('#0f6a6e', '#083f4a@.55', '#04222e')}</radialGradient></defs><rect width="640" height="640" fill="url(#w)"/>
        <g fill="none" stroke="#7fe0d4">${repeat(5, (i) => `<ellipse cx="330" cy="326" rx="${34 + i * 62}" ry="${32 + i * 60}" stroke-opacity="${n(0.34 - i * 0.055)}" stroke-width="${3 + i}"/>`)}</g>
        <g transform="translate(-22 40)" fill="#011318" opacity=".6" filter="url(#s12)">${white.shape}${gold.shape}</g>${white.drawing}${gold.drawing}
        ${pad(66, 86, 116, 150)}${pad(596, 566, 132, -30)}${pad(560, 58, 58, 60)}
        <g transform="translate(52 96)">${repeat(8, (i) => `<path d="M0 0C-22 -26 -16 -62 0 -78C16 -62 22 -26 0 0Z" transform="rotate(${i * 45}) scale(.82)" fill="${i % 2 ? '#ff9fc6' : '#ffc4dc'}"/>`)}<circle r="15" fill="#ffd23c"/></g>`),
    ),
    0.03,
    35,
  );
}

/** Cover 36: cherries over the bar, still lit at five in the morning. */
export async function cherries() {
  const red =
    '<circle cx="214" cy="420" r="86"/><circle cx="424" cy="452" r="86"/><path d="M168 388a60 60 0 0 1 34-26M378 420a60 60 0 0 1 34-26"/>';
  const green =
    '<path d="M226 334C246 240 296 170 372 118M418 366C420 270 408 190 372 118M372 118C420 60 512 66 552 116C500 160 420 160 372 118Z"/>';
  // Draws the same path four times from wide to narrow: two blurred halos, the coloured tube and a
  // pale core. A narrower stroke drawn earlier would be covered.
  const tube = (path, glow, core) =>
    `<g fill="none" stroke-linecap="round" stroke-linejoin="round"><g stroke="${glow}" stroke-width="46" opacity=".5" filter="url(#s40)">${path}</g><g stroke="${glow}" stroke-width="26" opacity=".75" filter="url(#s12)">${path}</g><g stroke="${glow}" stroke-width="15">${path}</g><g stroke="${core}" stroke-width="6">${path}</g></g>`;
  const wall = rgb('#123238');
  // There is no background here, because the wall is painted later and this drawing only adds its
  // light. The dark clips come last so that they interrupt the tubes.
  const drawing = await engrave(
    sheet(`<defs>${blur('s40', 34)}${blur('s12', 10)}</defs>${tube(red, '#ff1f4b', '#ffe3e6')}${tube(green, '#19f59a', '#e6fff2')}
      <g fill="#0a1418">${[
        [128, 420],
        [300, 420],
        [510, 452],
        [338, 452],
        [372, 118],
        [552, 116],
      ]
        .map(([x, y]) => `<rect x="${x - 5}" y="${y - 9}" width="10" height="18" rx="3"/>`)
        .join('')}</g>`),
  );
  const glaze = noise(36);
  const { width, data } = drawing;
  return grain(
    paint((x, y) => {
      const row = Math.floor(y * 9);
      // Tiles are twice as wide as high, and odd rows shift by half a tile. At x 0.5 and y 0.15
      // the row is 1, u is 0.25 and v is -0.15.
      const [u, v] = [((x * 4.5 + (row % 2) * 0.5) % 1) - 0.5, ((y * 9) % 1) - 0.5];
      // Doubling the horizontal distance measures both directions in tile heights, so the joints
      // are equally thick all round. The same point gives the smaller of 0.5 and 0.35.
      const edge = Math.min((0.5 - Math.abs(u)) * 2, 0.5 - Math.abs(v));
      const joint = smooth(0.035, 0.06, edge);
      // Edges on the side where u and v are low are brightened and the opposite ones darkened,
      // which makes the tiles look raised.
      const bevel = smooth(0.14, 0.06, edge) * (v + u < 0 ? 0.5 : -0.35);
      // The factor 639.9 keeps a coordinate of exactly 1 on the last pixel, 639, of the 640 sheet.
      // Each pixel takes three values in the data.
      const at = (Math.floor(y * 639.9) * width + Math.floor(x * 639.9)) * 3;
      // The noise is sampled at whole tile numbers, so its shade is the same across a tile and
      // changes only from one tile to the next.
      const tile = 0.8 + 0.35 * glaze(Math.floor(x * 4.5 + (row % 2) * 0.5) * 3.1, row * 2.7) + bevel;
      // In the joints the wall colour fades out, but 0.55 of the neon light remains, so the glow
      // carries on across them.
      const lit = [0, 1, 2].map(
        (c) => wall[c] * tile * joint + data[at + c] * (0.55 + 0.45 * joint + 0.3 * bevel),
      );
      // The neon tube hangs in front of the wall, so the wall doesn't cover it.
      const isTube = Math.max(data[at], data[at + 1]) > 0.93;
      return isTube ? [data[at], data[at + 1], data[at + 2]] : mix([0.01, 0.02, 0.03], lit, 0.96);
    }),
    0.03,
    36,
  );
}
