/*
 * Draws stages and party places as SVG text on a sheet of 800 by 500. Shapes are listed from back
 * to front, because SVG paints later ones over earlier ones, and several drawings rely on this to
 * hide feet, lamps or loose ends. Scattered details come from arithmetic on an index and crowds
 * from a seed, not from Math.random(). The concert drawings hand back what scene() makes of them,
 * while the party drawings go through printed(), which engraves them and adds grain.
 */
import { dice } from './kit/chance.mjs';
import { engrave, grain } from './kit/plate.mjs';
import { blur, n, repeat, sheet, stops } from './kit/vector.mjs';

/**
 * The drawings also write 800 and 500 as plain numbers in their paths, so changing these two
 * constants alone would resize the sheet but not what is on it.
 */
const WIDTH = 800;
const HEIGHT = 500;
/**
 * Gives every drawing the blur filters b3, b10, b30 and b60. The shapes refer to them by id, and
 * beam() needs b3, so its output belongs inside a scene.
 */
const scene = (content) =>
  sheet(`<defs>${blur('b3', 3)}${blur('b10', 10)}${blur('b30', 30)}${blur('b60', 60)}</defs>${content}`, {
    width: WIDTH,
    height: HEIGHT,
  });

/** People seen from behind: heads, shoulders and here and there an arm in the air. */
function crowd(y, size, fill, seed, { arms = 0.3, spread = 1.5 } = {}) {
  // All variation comes from this seed, so an extra draw in the loop would also change the people
  // who follow.
  const { between, roll } = dice(seed);
  let people = '';
  // Starts and ends one size outside the sheet, so that the row has no bare edges. With size 30
  // and the usual spread of 1.5, people stand 36 to 54 apart. Size and spread must be above zero,
  // or the loop never ends.
  for (let x = -size; x < WIDTH + size; x += size * spread * between(0.8, 1.2)) {
    const top = y + between(-0.35, 0.35) * size;
    const r = size * between(0.4, 0.47);
    // Bodies run down to 520, below the sheet, so their lower edge stays out of sight. Shoulders
    // are about two sizes wide and the usual step is at most 1.8, so neighbours overlap into one
    // mass; a spread above 2 opens gaps.
    people += `<circle cx="${n(x)}" cy="${n(top)}" r="${n(r)}"/><path d="M${n(x - size * 0.95)} 520C${n(x - size)} ${n(top + r * 1.5)} ${n(x - r)} ${n(top + r * 1.1)} ${n(x)} ${n(top + r * 1.05)}C${n(x + r)} ${n(top + r * 1.1)} ${n(x + size)} ${n(top + r * 1.5)} ${n(x + size * 0.95)} 520Z"/>`;
    // The share of people with an arm up: 0.12 is about one in eight, and 0 keeps every arm down.
    if (roll() < arms) {
      const side = roll() < 0.5 ? -1 : 1;
      // The hand is at least 0.7 sizes above the middle of the head, whose radius is at most 0.47,
      // so it clears the hair.
      const [hx, hy] = [x + side * size * between(0.65, 1.1), top - size * between(0.7, 1.25)];
      // The arm is a stroke, which the group's fill doesn't colour, so it names the colour itself.
      // The hand is a filled circle and inherits it.
      people += `<path d="M${n(x + side * size * 0.6)} ${n(top + size)}L${n(x + side * size * 1.12)} ${n(top + size * 0.25)} ${n(hx)} ${n(hy)}" fill="none" stroke="${fill}" stroke-width="${n(size * 0.22)}" stroke-linecap="round" stroke-linejoin="round"/><circle cx="${n(hx)}" cy="${n(hy)}" r="${n(size * 0.16)}"/>`;
    }
  }
  return `<g fill="${fill}">${people}</g>`;
}

/** A cone of light through haze, from the lamp to where the light lands. */
const beam = (x, y, toX, toY, width, colour, strength = 0.5) => {
  // The id holds only the rounded end points, such as r400-0-400-400. Two beams in one drawing
  // must therefore differ in an end point; a different colour or width alone would leave them with
  // the same gradient id.
  const id = `r${Math.round(x)}-${Math.round(y)}-${Math.round(toX)}-${Math.round(toY)}`;
  // userSpaceOnUse makes the gradient's ends sheet coordinates, so the light fades exactly from
  // lamp to landing. The cone is 6 wide at the lamp and twice width at the end: from 400,0 to
  // 400,400 with width 90, it lands between 310 and 490. Screen blending can only brighten what is
  // below.
  return `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${x}" y1="${y}" x2="${toX}" y2="${toY}"><stop stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></linearGradient>
    <path d="M${x - 3} ${y}L${toX - width} ${toY}H${toX + width}L${x + 3} ${y}Z" fill="url(#${id})" filter="url(#b3)" style="mix-blend-mode:screen"/><circle cx="${x}" cy="${y}" r="4" fill="#fff"/><circle cx="${x}" cy="${y}" r="12" fill="${colour}" opacity=".7" filter="url(#b3)"/>`;
};

/** Positions of legs and arms. The origin is at the feet, and the figure is 100 units tall. */
const poses = {
  sing: 'M-4 -46L-10 -23 -14 0M4 -46L10 -24 17 0M12 -74L24 -61 8 -83M-12 -74L-29 -68 -40 -86',
  stand: 'M-4 -46L-5 -22 -6 0M4 -46L5 -22 6 0M12 -74L17 -56 28 -65M-12 -74L-17 -55 -13 -40',
  dance: 'M-4 -46L-12 -24 -6 0M4 -46L12 -26 12 0M12 -75L26 -86 21 -108M-12 -75L-27 -82 -32 -104',
  play: 'M-4 -46L-9 -23 -12 0M4 -46L9 -23 13 0M12 -74L22 -58 6 -50M-12 -74L-26 -62 -34 -66',
};

/**
 * Moves the origin to x, y before scaling, so y is the floor under the feet and a size of 1.5
 * gives a figure about 150 tall, with strokes that grow along. The instrument for 'play' is drawn
 * to fit that pose: one hand ends at the middle of its body and the other on its neck, so change
 * them together.
 */
const person = (pose, x, y, size, fill) =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="${fill}" stroke="${fill}" stroke-linecap="round" stroke-linejoin="round"><circle cy="-93" r="9.5" stroke="none"/><path d="M0 -86V-76" stroke-width="7"/><path d="M-11 -75Q0 -79 11 -75L7 -44H-7Z" stroke-width="6"/><path d="${poses[pose]}" fill="none" stroke-width="7.5"/>${pose === 'play' ? '<ellipse cx="6" cy="-50" rx="15" ry="10" transform="rotate(-18 6 -50)" stroke="none"/><path d="M0 -50L-40 -68" stroke-width="4"/>' : ''}</g>`;

/**
 * Every other row of bricks is shifted by 25, half a brick. The lamp positions are written by hand
 * to follow the wire: at x = 330 the wire is about 96 down and the lamp's y is 98, so a new curve
 * needs new lamps. The crowd's spread of 2.3 leaves gaps through which the stage stays visible.
 */
const dive = () =>
  scene(`<rect width="800" height="500" fill="#0a1730"/>
    <g fill="none" stroke="#06102a" stroke-width="2">${repeat(24, (i) => `<path d="M0 ${i * 18}H800"/>`)}${repeat(24, (j) => repeat(17, (i) => `<path d="M${i * 50 + (j % 2) * 25} ${j * 18}v18"/>`))}</g>
    <ellipse cx="400" cy="210" rx="260" ry="190" fill="#2f7bff" opacity=".75" filter="url(#b60)"/>
    <path d="M0 60 Q200 130 400 84 T800 62" fill="none" stroke="#050a18" stroke-width="4"/>
    ${[
      [90, 88],
      [210, 108],
      [330, 98],
      [450, 78],
      [570, 76],
      [700, 70],
    ]
      .map(
        ([x, y]) =>
          `<circle cx="${x}" cy="${y + 14}" r="34" fill="#ffc46a" opacity=".55" filter="url(#b10)"/><path d="M${x} ${y - 6}v12" stroke="#050a18" stroke-width="8"/><circle cx="${x}" cy="${y + 15}" r="10" fill="#fff0c9"/>`,
      )
      .join('')}
    <path d="M120 372H680V500H120z" fill="#081026"/><path d="M120 366H680v9H120z" fill="#5b8fe0"/>
    <g fill="#060b1c"><rect x="170" y="262" width="96" height="106" rx="6"/><rect x="548" y="282" width="86" height="86" rx="6"/><ellipse cx="470" cy="330" rx="46" ry="40"/><rect x="432" y="252" width="5" height="116"/><ellipse cx="434" cy="254" rx="30" ry="5"/></g><circle cx="218" cy="316" r="34" fill="#12224e"/><circle cx="591" cy="326" r="27" fill="#12224e"/><circle cx="470" cy="330" r="31" fill="#16306e"/>
    ${person('sing', 366, 370, 1.5, '#030714')}<path d="M392 260V370" stroke="#030714" stroke-width="4"/>
    ${crowd(424, 56, '#02040c', 3, { arms: 0.12, spread: 2.3 })}`);

/**
 * Each neon triangle is drawn twice on the same path, first wide and blurred as the glow, then
 * thin and sharp as the tube. They shrink inwards: the first base is 480 wide, the fifth 112. The
 * lasers start at y = 316, behind the booth painted after them, and end above the sheet. The far
 * crowd is smaller and lighter than the near one, which gives depth.
 */
const club = () =>
  scene(`<rect width="800" height="500" fill="#12042e"/><ellipse cx="400" cy="230" rx="330" ry="170" fill="#7c2cff" opacity=".75" filter="url(#b60)"/>
    ${repeat(5, (i) => `<path d="M400 ${20 + i * 34}L${640 - i * 46} 330H${160 + i * 46}Z" fill="none" stroke="${i % 2 ? '#ff4fd8' : '#c9a2ff'}" stroke-width="16" opacity=".6" filter="url(#b10)"/><path d="M400 ${20 + i * 34}L${640 - i * 46} 330H${160 + i * 46}Z" fill="none" stroke="${i % 2 ? '#ffd0f4' : '#fff'}" stroke-width="4"/>`)}
    ${[-340, -200, -70, 70, 200, 340].map((x) => `<path d="M${400 + x * 0.2} 316L${400 + x * 2.6} -20" stroke="#4dffd2" stroke-width="2.5" opacity=".8"/>`).join('')}
    <path d="M270 310H530V420H270z" fill="#0a0220"/><path d="M270 306H530v6H270z" fill="#e2c8ff"/>
    <g fill="#0a0220"><circle cx="400" cy="234" r="21"/><path d="M346 310q4-50 54-50t54 50z"/><path d="M360 280l-46 -50" stroke="#0a0220" stroke-width="15" stroke-linecap="round"/></g><path d="M378 232a22 22 0 0 1 44 0" fill="none" stroke="#ff4fd8" stroke-width="5"/>
    ${crowd(376, 30, '#1d0748', 5, { arms: 0.6 })}${crowd(432, 50, '#070114', 8, { arms: 0.55 })}`);

/**
 * Curtain, gold edge and boxes are drawn once for the left; the second pass mirrors them with x
 * becoming 800 - x, so 150 lands on 650. Anything added to this group appears on both sides. The
 * audience keeps its arms down.
 */
const theater = () =>
  scene(`<rect width="800" height="500" fill="#2a0618"/><path d="M150 400V150Q150 40 400 40T650 150V400Z" fill="#4a0a2a"/>
    <ellipse cx="400" cy="250" rx="190" ry="180" fill="#ff4f9a" opacity=".5" filter="url(#b60)"/>
    ${[0, 1]
      .map(
        (
          side,
        ) => `<g transform="${side ? 'translate(800 0) scale(-1 1)' : ''}">${repeat(6, (i) => `<path d="M${150 + i * 26} 60Q${162 + i * 20} 250 ${150 + i * 12} 400H${176 + i * 12}Q${192 + i * 20} 250 ${176 + i * 26} 60Z" fill="${i % 2 ? '#b3124f' : '#e0286b'}"/>`)}
      <path d="M150 410V150Q150 36 400 36V16Q124 10 124 150V410Z" fill="#e8b65a"/>${[120, 210, 300].map((y) => `<path d="M0 ${y}H104q14 0 14 14v16q0 20-30 20H0z" fill="#6b1030"/><path d="M0 ${y}H112v8H0z" fill="#e8b65a"/><circle cx="34" cy="${y - 10}" r="9" fill="#14020a"/><circle cx="72" cy="${y - 8}" r="9" fill="#14020a"/><circle cx="108" cy="${y + 24}" r="26" fill="#ffcf7a" opacity=".4" filter="url(#b10)"/><circle cx="108" cy="${y + 22}" r="5" fill="#fff0c9"/>`).join('')}</g>`,
      )
      .join('')}
    ${beam(400, 0, 400, 400, 90, '#ffe3f0', 0.85)}<ellipse cx="400" cy="392" rx="104" ry="15" fill="#ffe9f3"/><path d="M124 400H676V500H124z" fill="#1c0410"/><path d="M124 398H676v6H124z" fill="#e8b65a"/>
    ${person('sing', 396, 394, 1.25, '#1a0210')}${crowd(448, 34, '#0c0107', 9, { arms: 0, spread: 2.05 })}`);

/**
 * The lights in the stands are scattered by remainders. 137 shares no factor with 800, so no two
 * of the 150 get the same x. The last term bends the rows, by 46 in the middle and 0 at the edges:
 * light 1 is at x = 137 and y = 226 + 53 + 26.1 = 305.1. The beams start along the lower rim of
 * the oval rig, so moving the rig means moving them too.
 */
const arena = () =>
  scene(`<rect width="800" height="500" fill="#170703"/><ellipse cx="400" cy="290" rx="380" ry="120" fill="#ff6a1a" opacity=".6" filter="url(#b60)"/>
    <path d="M0 200Q400 300 800 200V330H0z" fill="#2a0f06"/>${repeat(150, (i) => `<circle cx="${(i * 137) % 800}" cy="${n(226 + ((i * 53) % 70) + 46 * (1 - ((((i * 137) % 800) - 400) / 400) ** 2))}" r="1.6" fill="#ffd9a0" opacity="${0.35 + (i % 4) * 0.2}"/>`)}
    <path d="M250 130H550V330H250z" fill="#ffb04d"/><path d="M250 130H550V330H250z" fill="#ff4a0a" opacity=".55"/><path d="M400 156l22 52 56 5 -43 37 13 55 -48 -29 -48 29 13 -55 -43 -37 56 -5z" fill="#fff3d6"/>
    <ellipse cx="400" cy="52" rx="310" ry="34" fill="none" stroke="#0a0301" stroke-width="13"/><ellipse cx="400" cy="52" rx="310" ry="34" fill="none" stroke="#5a2a14" stroke-width="3" stroke-dasharray="8 8"/>
    ${[
      [100, 62, 10],
      [170, 78, 150],
      [260, 84, 200],
      [350, 87, 330],
      [450, 87, 470],
      [540, 84, 600],
      [630, 78, 650],
      [700, 62, 790],
    ]
      .map(([x, y, to], i) => beam(x, y, to, 400, 46, i % 2 ? '#ffd08a' : '#ff7a2e', 0.75))
      .join('')}
    <path d="M180 340H620V390H180z" fill="#0a0301"/><path d="M180 337H620v6H180z" fill="#ffe0b0"/>${person('sing', 400, 338, 0.8, '#0a0301')}${person('play', 300, 338, 0.7, '#0a0301')}${person('dance', 506, 338, 0.7, '#0a0301')}
    ${crowd(392, 18, '#2b0d04', 12, { arms: 0.45 })}${crowd(424, 28, '#160602', 13, { arms: 0.45 })}${crowd(462, 44, '#050100', 14, { arms: 0.4 })}`);

/**
 * A floodlight has eight lamps in two rows of four: lamp 5 is in column 1 of row 1, at x - 9 and y
 * + 6. The 420 lights in the stands use the same bent scatter as the arena, with every fifth one
 * larger. Four crowds grow and darken towards the viewer.
 */
const stadium = () =>
  scene(`<defs><linearGradient id="s" x2="0" y2="1">${stops('#071022', '#14294a@.45', '#6b5a3a')}</linearGradient></defs><rect width="800" height="500" fill="url(#s)"/>
    <ellipse cx="400" cy="300" rx="420" ry="90" fill="#ffd23c" opacity=".6" filter="url(#b60)"/>
    ${[
      [120, 90],
      [680, 90],
    ]
      .map(
        ([x, y]) =>
          `<rect x="${x - 4}" y="${y}" width="8" height="170" fill="#050a14"/><circle cx="${x}" cy="${y}" r="70" fill="#fff2b8" opacity=".5" filter="url(#b30)"/><rect x="${x - 36}" y="${y - 26}" width="72" height="44" fill="#050a14"/>${repeat(8, (i) => `<circle cx="${x - 27 + (i % 4) * 18}" cy="${y - 15 + Math.floor(i / 4) * 21}" r="7" fill="#fffbe6"/>`)}`,
      )
      .join('')}
    <path d="M-20 190Q400 300 820 190V350H-20z" fill="#0c1526"/><path d="M-20 186Q400 296 820 186" fill="none" stroke="#fff0b0" stroke-width="4"/>
    ${repeat(420, (i) => `<circle cx="${(i * 61) % 800}" cy="${n(206 + ((i * 37) % 84) + 52 * (1 - ((((i * 61) % 800) - 400) / 400) ** 2))}" r="${i % 5 ? 1.2 : 2}" fill="#ffe88a" opacity="${0.3 + (i % 4) * 0.2}"/>`)}
    <path d="M220 350Q220 130 400 130T580 350H544Q544 166 400 166T256 350Z" fill="#ffd23c"/><path d="M256 350Q256 166 400 166T544 350Z" fill="#1a1206"/><ellipse cx="400" cy="310" rx="120" ry="70" fill="#ffb01f" opacity=".85" filter="url(#b30)"/>
    ${beam(300, 190, 130, 20, 26, '#fff2b8', 0.6)}${beam(400, 166, 400, 0, 26, '#fff2b8', 0.6)}${beam(500, 190, 670, 20, 26, '#fff2b8', 0.6)}
    <path d="M200 346H600V372H200z" fill="#080602"/><path d="M200 343H600v5H200z" fill="#fff6d0"/>${person('sing', 400, 345, 0.7, '#080602')}
    ${crowd(372, 11, '#3a2c0c', 21, { arms: 0.5 })}${crowd(390, 17, '#1f1706', 22, { arms: 0.5 })}${crowd(420, 27, '#0f0b03', 23, { arms: 0.5 })}${crowd(462, 42, '#040301', 24, { arms: 0.45 })}`);

/** The five kinds of concert venues, each in the colour of its card. */
export const concerts = { dive, club, theater, arena, stadium };

/**
 * Only wraps the drawing: draw() runs when the returned function is called, and again on each
 * call. The engraving has to be finished before grain() can work on it, hence the await.
 */
const printed = (draw, seed) => async () =>
  grain(await engrave(draw(), { width: WIDTH, height: HEIGHT }), 0.02, seed);

/**
 * The gradient id s is also used by stadium and yachtGala with other colours, so these sheets
 * can't be merged into one document. Guests stand at 330 on the ground and at 182 on the terrace,
 * the floors drawn before them. The bulbs follow two sagging wires with a sine each: bulbs 0 to 6
 * the first, the rest the second. Bulb 3 hangs at x = 216, y = 110.7.
 */
const mansionParty = () =>
  scene(`<defs><linearGradient id="s" x2="0" y2="1">${stops('#1b1148', '#7a3a7e@.5', '#ff9a7a')}</linearGradient><linearGradient id="p" x2="0" y2="1">${stops('#0f8aa0', '#063a5a')}</linearGradient></defs>
    <rect width="800" height="330" fill="url(#s)"/><g fill="#150a2c"><path d="M40 330q10-130 2-190l6 0q8 70 4 190z"/><path d="M46 142q-40-18-66 14q40-14 66-8q-34 16-36 48q22-34 42-44q6 34 30 46q-8-34-26-50q32-2 54 22q-16-44-64-28z"/><path d="M742 330q-4-160 6-220l6 0q-6 90 0 220z"/><path d="M750 112q-44-22-72 16q42-16 70-10q-36 18-38 54q24-38 44-50q6 36 32 50q-8-36-28-54q34-2 58 24q-18-48-66-30z"/></g>
    <path d="M120 182H560V196H120z" fill="#f4e6dc"/><path d="M140 196H540V330H140z" fill="#ffcf7a"/><path d="M420 112H700V126H420z" fill="#f4e6dc"/><path d="M440 126H680V182H440z" fill="#ffb45a"/><path d="M560 196H680V330H560z" fill="#d9c4c0"/>
    <g fill="#7a3a2a">${repeat(6, (i) => `<path d="M${140 + i * 80 - 3} 196h6v134h-6z"/>`)}<path d="M517 126h6v56h-6zM597 126h6v56h-6z"/></g>
    <g fill="#4a1a2a">${person('stand', 196, 330, 0.78, '#4a1a2a')}${person('dance', 236, 330, 0.74, '#4a1a2a')}${person('dance', 346, 330, 0.8, '#4a1a2a')}${person('stand', 424, 330, 0.76, '#4a1a2a')}${person('dance', 478, 330, 0.8, '#4a1a2a')}${person('stand', 640, 182, 0.5, '#4a1a2a')}${person('dance', 560, 182, 0.48, '#4a1a2a')}</g>
    <rect x="130" y="190" width="430" height="140" fill="#ffcf7a" opacity=".3" filter="url(#b30)"/>
    <path d="M0 328H800V500H0z" fill="#3b2140"/><path d="M110 356H690L800 500H0z" fill="url(#p)"/><path d="M110 352H690v6H110z" fill="#fff0e2"/>
    <g filter="url(#b3)" opacity=".75"><path d="M170 362H530L544 420H134z" fill="#ffcf7a" opacity=".6" filter="url(#b10)"/>${repeat(9, (i) => `<path d="M${60 + i * 20} ${372 + i * 13}q60 -7 120 0t120 0t120 0t120 0" stroke="#bff4ff" stroke-opacity=".55" stroke-width="2.5" fill="none"/>`)}</g>
    <g transform="translate(590 420)"><ellipse rx="46" ry="17" fill="#ff4f8a"/><ellipse rx="22" ry="7" fill="#0b5a78"/></g>
    <path d="M0 60Q200 150 430 108M430 108Q600 60 800 84" fill="none" stroke="#150a2c" stroke-width="2"/>${repeat(13, (i) => `<circle cx="${30 + i * 62}" cy="${n(i < 7 ? 72 + 48 * Math.sin((i / 6.4) * 2) : 108 - 34 * Math.sin(((i - 6) / 6) * 2.4))}" r="5" fill="#fff0b8"/>`)}`);

/**
 * Each spot of light is turned to point away from the ball; 57.3 converts radians to degrees, so
 * the spot at 173,97 is turned by about -167. The beams come before the ball, which hides their
 * lamps. On the ball, half is the circle's half width at row v: 90 in the middle row, 37 in the
 * outermost. Columns are spaced by cosine, so tiles narrow towards the rim as on a sphere, and the
 * clip trims their corners. Tones step by 5 across and 3 down modulo 7, so neighbours always
 * differ.
 */
const clubNight = () =>
  scene(`<rect width="800" height="500" fill="#1c0322"/><ellipse cx="400" cy="160" rx="360" ry="190" fill="#ff2f6e" opacity=".6" filter="url(#b60)"/>
    ${repeat(46, (i) => `<ellipse cx="${(i * 173) % 800}" cy="${(i * 97) % 400}" rx="${7 + (i % 4) * 3}" ry="${4 + (i % 3) * 2}" fill="${['#fff', '#ffd23c', '#6fe8ff', '#ff9ad0'][i % 4]}" opacity="${0.25 + (i % 3) * 0.17}" transform="rotate(${n(Math.atan2(((i * 97) % 400) - 150, ((i * 173) % 800) - 400) * 57.3)} ${(i * 173) % 800} ${(i * 97) % 400})"/>`)}
    ${[-300, -120, 90, 290].map((x, i) => beam(400, 150, 400 + x * 1.4, 500, 60, ['#6fe8ff', '#ffd23c', '#ff9ad0', '#a98aff'][i], 0.5)).join('')}
    <path d="M398 0h4v70h-4z" fill="#0d0110"/><clipPath id="ball"><circle cx="400" cy="156" r="90"/></clipPath><g clip-path="url(#ball)"><circle cx="400" cy="156" r="90" fill="#5a2a7a"/>
      ${repeat(11, (j) => {
        const v = -82 + j * 16.4;
        const half = Math.sqrt(Math.max(0, 90 * 90 - v * v));
        return repeat(12, (i) => {
          const [a, b] = [-Math.cos((i / 12) * Math.PI), -Math.cos(((i + 1) / 12) * Math.PI)];
          const tone = ['#fff', '#d9c2ff', '#8a5ac0', '#ff8ac4', '#5a2f86', '#ffe9b0', '#3d1a63'][
            (i * 5 + j * 3) % 7
          ];
          return `<path d="M${n(400 + a * half)} ${n(156 + v - 7)}H${n(400 + b * half - 1.6)}v14H${n(400 + a * half)}z" fill="${tone}"/>`;
        });
      })}<circle cx="430" cy="190" r="96" fill="none" stroke="#1c0322" stroke-width="40" opacity=".4" filter="url(#b10)"/></g><circle cx="366" cy="116" r="26" fill="#fff" opacity=".9" filter="url(#b10)"/>
    ${crowd(356, 30, '#5a0f40', 31, { arms: 0.7 })}${crowd(424, 52, '#0f0212', 32, { arms: 0.6 })}`);

/**
 * The moon's reflection widens and fades downwards; its opacity ends at 0.225 after 16 strokes and
 * would drop below zero after 22. The bulbs keep to the two ropes from the mast: 21.4 down for 33
 * across on the left and 20.8 for 42 on the right, the slopes of the ropes themselves. Moving a
 * rope end needs new steps.
 */
const yachtGala = () =>
  scene(`<defs><linearGradient id="s" x2="0" y2="1">${stops('#06122e', '#154a78@.6', '#f2b48a')}</linearGradient><linearGradient id="w" x2="0" y2="1">${stops('#2b6a86', '#04101f')}</linearGradient></defs>
    <rect width="800" height="330" fill="url(#s)"/><circle cx="610" cy="110" r="44" fill="#fff3d6"/><circle cx="610" cy="110" r="70" fill="#fff3d6" opacity=".35" filter="url(#b30)"/>
    <path d="M0 326L90 300 190 316 300 292 420 318 800 322V336H0z" fill="#143a5a"/>${repeat(24, (i) => `<circle cx="${20 + i * 17}" cy="${314 + (i % 3) * 5}" r="1.6" fill="#ffe0a0"/>`)}
    <rect y="330" width="800" height="170" fill="url(#w)"/>${repeat(16, (i) => `<path d="M${610 - 10 - i * 4 + (i % 3) * 14} ${342 + i * 9}h${30 + i * 5}" stroke="#fff3d6" stroke-opacity="${n(0.75 - i * 0.035)}" stroke-width="3" stroke-linecap="round"/>`)}
    <path d="M170 262H470L440 232H230z" fill="#dfe8f0"/><path d="M250 232H420L396 204H284z" fill="#f7fbff"/><path d="M110 304H566L520 262H150z" fill="#f7fbff"/><path d="M70 300H690C660 350 630 372 590 378H130C96 366 80 334 70 300z" fill="#ffffff"/><path d="M84 336H664C646 360 620 374 590 378H130C106 370 94 354 84 336z" fill="#12305a"/>
    <g fill="#ffc45a"><path d="M166 270H500l9 18H152z"/><path d="M226 238H432l10 18H212z"/><path d="M290 210h100l12 16H278z"/></g><g fill="#dfe8f0">${repeat(9, (i) => `<path d="M${190 + i * 36} 262h5v30h-5z"/>`)}</g><g fill="#ffd88a">${repeat(9, (i) => `<circle cx="${170 + i * 46}" cy="322" r="6"/>`)}</g>
    <path d="M340 204V130M340 132L84 298M340 132L676 298" stroke="#0a1a30" stroke-width="2.5" fill="none"/>${repeat(8, (i) => `<circle cx="${n(330 - i * 33)}" cy="${n(139 + i * 21.4)}" r="4.5" fill="#fff0b8"/><circle cx="${n(354 + i * 42)}" cy="${n(139 + i * 20.8)}" r="4.5" fill="#fff0b8"/>`)}
    ${person('stand', 560, 300, 0.42, '#12203a')}${person('dance', 590, 300, 0.4, '#12203a')}${person('stand', 622, 300, 0.42, '#12203a')}
    <ellipse cx="360" cy="402" rx="230" ry="22" fill="#ffc45a" opacity=".4" filter="url(#b10)"/>${repeat(10, (i) => `<path d="M${100 + ((i * 71) % 420)} ${392 + i * 9}h${90 - i * 4}" stroke="#ffd88a" stroke-opacity=".5" stroke-width="3" stroke-linecap="round"/>`)}`);

/**
 * The stands are nine ellipses, largest first, so each smaller one leaves a rim of the last as a
 * tier. Spectators turn by 2.399 radians, about 137 degrees, from one to the next, which avoids
 * visible spokes. Their distance runs from 0.63 to 0.98 of the stand; spectator 1 is at 0.92. The
 * field comes later and covers any that reach into it. Guests on the grass stand in three rings
 * around the stage.
 */
const privateStadium = () =>
  scene(`<rect width="800" height="500" fill="#05070f"/><ellipse cx="400" cy="300" rx="380" ry="180" fill="#2a63ff" opacity=".35" filter="url(#b60)"/>
    ${repeat(9, (i) => `<ellipse cx="400" cy="${n(262 + i * 6)}" rx="${384 - i * 21}" ry="${190 - i * 13}" fill="${i % 2 ? '#17224a' : '#22336b'}"/>`)}
    ${repeat(320, (i) => {
      const turn = i * 2.399;
      const out = 0.63 + ((i * 29) % 36) / 100;
      return `<circle cx="${n(400 + Math.cos(turn) * 380 * out)}" cy="${n(286 - 22 * out + Math.sin(turn) * 188 * out)}" r="1.6" fill="#bcd0ff" opacity="${0.3 + (i % 4) * 0.17}"/>`;
    })}
    <ellipse cx="400" cy="316" rx="206" ry="82" fill="#1f8a4a"/><clipPath id="f"><ellipse cx="400" cy="316" rx="206" ry="82"/></clipPath><g clip-path="url(#f)">${repeat(8, (i) => `<path d="M${194 + i * 54} 230h27v180h-27z" fill="#2aa65c"/>`)}</g>
    ${[
      [60, 120, 330],
      [740, 120, 470],
      [190, 62, 370],
      [610, 62, 430],
    ]
      .map(
        ([x, y, to]) =>
          `<path d="M${x} ${y}v110" stroke="#22336b" stroke-width="5"/>` +
          beam(x, y, to, 330, 64, '#e6efff', 0.6),
      )
      .join('')}
    <ellipse cx="400" cy="318" rx="92" ry="34" fill="#fff0c9" opacity=".7" filter="url(#b10)"/><ellipse cx="400" cy="318" rx="70" ry="25" fill="#ff3f6b"/><ellipse cx="400" cy="312" rx="70" ry="25" fill="#ffd0da"/>${person('sing', 400, 314, 0.5, '#2a0614')}${person('play', 372, 312, 0.42, '#2a0614')}${person('dance', 428, 312, 0.42, '#2a0614')}
    ${repeat(34, (i) => `<circle cx="${n(400 + Math.cos(i * 2.4) * (96 + (i % 3) * 15))}" cy="${n(326 + Math.sin(i * 2.4) * (36 + (i % 3) * 6))}" r="4" fill="#0b1a14"/>`)}`);

/** The four places for a party. */
/** A coffee bar at dawn, where most careers begin. */
const coffeeBar = () => {
  const lamp = (x) =>
    `<path d="M${x} 0V74" stroke="#06201d" stroke-width="4"/><circle cx="${x}" cy="112" r="90" fill="#ffc46b" opacity=".5" filter="url(#b30)"/><path d="M${x - 42} 112Q${x - 38} 70 ${x} 70T${x + 42} 112z" fill="#e2543a"/><ellipse cx="${x}" cy="112" rx="42" ry="7" fill="#fff0c8"/>`;
  // y is the base of the cup, so callers pass the height of the shelf or counter.
  const cup = (x, y, fill) =>
    `<path d="M${x - 20} ${y - 30}H${x + 20}L${x + 14} ${y}H${x - 14}z" fill="${fill}"/><path d="M${x + 18} ${y - 25}q17 1 11 13t-13 5" fill="none" stroke="${fill}" stroke-width="5"/>`;
  // In each strand, t mirrors the bend before it, which makes the S shape. The first rises 82
  // above y, the second 72.
  const steam = (x, y) =>
    `<path d="M${x} ${y}q-15-20 0-40t0-42M${x + 16} ${y - 4}q-13-17 0-34t0-34" fill="none" stroke="#fff6e4" stroke-width="6" stroke-linecap="round" opacity=".5" filter="url(#b3)"/>`;
  // The counter is painted after the barista, whose feet are at 424, and hides everything below
  // 354. It also covers the lowest 2 units of the cups at 356, so they seem to stand on it.
  return scene(`<linearGradient id="d" x2="0" y2="1">${stops('#3a3f8f', '#f0788a@.6', '#ffc27a')}</linearGradient>
    <rect width="800" height="500" fill="#0f5148"/><g fill="none" stroke="#0b443d" stroke-width="3">${repeat(9, (i) => `<path d="M0 ${i * 42}H800"/>`)}${repeat(9, (row) => repeat(11, (i) => `<path d="M${i * 80 + (row % 2) * 40} ${row * 42}v42"/>`))}</g>
    <path d="M22 84H226V318H22z" fill="#06201d"/><path d="M32 94H216V318H32z" fill="url(#d)"/><path d="M32 318V236h26v-34h34v52h24v-84h36v66h22v-40h42V318z" fill="#2b1c4d"/><path d="M121 94h7v224h-7z" fill="#06201d"/>
    <path d="M520 176H792v11H520z" fill="#c98247"/>${[552, 604, 656, 708, 760].map((x, i) => cup(x, 176, ['#fff0dc', '#e2543a', '#fff0dc', '#f2b13c', '#fff0dc'][i])).join('')}
    ${lamp(286)}${lamp(470)}${lamp(656)}
    ${person('sing', 330, 424, 2.55, '#081c1a')}<path d="M305 250H355L364 350H296z" fill="#e2543a"/><path d="M312 252L318 226M348 252L342 226" stroke="#e2543a" stroke-width="6"/>
    <path d="M424 244Q424 226 442 226H626Q644 226 644 244V356H424z" fill="#d9dee4"/><path d="M424 262H644V280H424z" fill="#9aa5b3"/><path d="M442 292H626V356H442z" fill="#27313b"/><circle cx="456" cy="245" r="8" fill="#e2543a"/><circle cx="612" cy="245" r="11" fill="#fff"/><path d="M612 245l6-6" stroke="#27313b" stroke-width="3"/>
    <g fill="#9aa5b3"><path d="M470 292h36v13h-36zM562 292h36v13h-36z"/></g><path d="M506 300h30M598 300h24" stroke="#0b1116" stroke-width="9" stroke-linecap="round"/><path d="M488 305v22M580 305v22" stroke="#7a4526" stroke-width="4"/>${cup(488, 356, '#fff0dc')}${cup(580, 356, '#fff0dc')}${steam(690, 322)}${cup(696, 356, '#f2b13c')}
    <path d="M0 354H800V500H0z" fill="#7c3f22"/><path d="M0 354H800v17H0z" fill="#e0a05e"/>${repeat(10, (i) => `<path d="M${i * 84 + 20} 371V500" stroke="#62301a" stroke-width="5"/>`)}
    <ellipse cx="470" cy="360" rx="330" ry="30" fill="#ffd08a" opacity=".3" filter="url(#b10)"/>`);
};

/**
 * Each value is an async function, and nothing is drawn until it is called.
 */
export const parties = {
  mansion: printed(mansionParty, 61),
  club: printed(clubNight, 62),
  yacht: printed(yachtGala, 63),
  stadium: printed(privateStadium, 64),
  'coffee-bar': printed(coffeeBar, 65),
};
