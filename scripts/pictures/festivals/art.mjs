/*
 * Draws the posters of the festivals: a scene on top and plain paper below for the names. Each
 * scene function returns SVG markup and takes no arguments; helpers for stars, rays, crowds and
 * placing are shared between them. The table near the end pairs a paper colour with a scene, and
 * the last statement calls every scene function while the module loads, so the constants and arrow
 * helpers must be defined above it. The slow part, engraving and grain, waits in the functions
 * that print() returns. Within a scene the order of the markup is the order of depth, with later
 * shapes covering earlier ones.
 */
import { dice } from '../kit/chance.mjs';
import { engrave, grain } from '../kit/plate.mjs';
import { blur, n, repeat, sheet, stops } from '../kit/vector.mjs';

/**
 * Many scenes write 800 straight into their paths, so changing this value alone would resize the
 * sheet but not the pictures.
 */
const WIDTH = 800;
const HEIGHT = 1000;
/**
 * The scene ends at this height; banners show only the scene. Below it, posters list the names on paper of one colour.
 */
const SCENE = 570;

/**
 * Wraps a scene in its poster and returns the function that engraves it. The scene is already a
 * finished string here, so calling the result again reuses the same markup.
 */
const print = (paper, scene, seed) => async () => {
  // Paper covers the whole sheet first and the clip then cuts the scene at 570. Scenes can
  // therefore let hills, walls and crowds run on to 640 or 1000 without spilling into the space
  // for the names. The ids b50 and scene are taken here; scenes may use b50 for a glow but must
  // not define either one again.
  const drawing = sheet(
    `<defs>${blur('b50', 50)}<clipPath id="scene"><path d="M0 0H${WIDTH}V${SCENE}H0z"/></clipPath></defs><rect width="${WIDTH}" height="${HEIGHT}" fill="${paper}"/><g clip-path="url(#scene)">${scene}</g>`,
    { width: WIDTH, height: HEIGHT },
  );
  // The plate has the size of the sheet, so one unit of a drawing is one pixel of the poster.
  return grain(await engrave(drawing, { width: WIDTH, height: HEIGHT }), 0.012, seed);
};

/**
 * Scaling happens before the shift, so the point 0 0 of the content lands exactly on x and y at
 * any size. Content is therefore drawn around its centre or its foot. Strokes grow along with it.
 */
const move = (x, y, content, size = 1) =>
  `<g transform="translate(${n(x)} ${n(y)}) scale(${size})">${content}</g>`;

/** The points of a star with its centre at 0. */
function star(points, outer, inner) {
  // Corners alternate between the two radii, even ones outside, and go round in steps of half a
  // point. Taking off a quarter turn puts the first corner at the top: for star(5, 78, 33) corner
  // 0 is at 0 -78 and corner 1, 36 degrees on, at about 19.4 -26.7.
  const at = (i) => {
    const [r, angle] = [i % 2 ? inner : outer, (i * Math.PI) / points - Math.PI / 2];
    return `${n(Math.cos(angle) * r)} ${n(Math.sin(angle) * r)}`;
  };
  return `M${Array.from({ length: points * 2 }, (_, i) => at(i)).join('L')}Z`;
}

/** A wedge of light from a point, `width` degrees wide. */
function ray(x, y, angle, width, length = 1100) {
  // Turns from the middle line to one edge of the wedge. As y grows downwards, 0 degrees points
  // right, 90 down and 270 up.
  const end = (turned) => {
    const a = ((angle + turned) * Math.PI) / 180;
    return `${n(x + Math.cos(a) * length)} ${n(y + Math.sin(a) * length)}`;
  };
  // The far end is a straight line, not an arc. With the usual length of 1100 it lies well outside
  // the scene from every origin used here, so the clip hides it.
  return `M${x} ${y}L${end(-width / 2)}L${end(width / 2)}Z`;
}

/** Heads and raised hands, seen from behind. */
function people(y, size, fill, seed, floor = 660) {
  // The seed fixes the crowd, but each call takes the next number in turn: an extra call inside
  // the loop changes everybody after it.
  const { between, roll } = dice(seed);
  let all = '';
  // Starts and ends one size outside the sheet so that the edges are filled too. Bodies are two
  // sizes wide at the floor and stand at most 1.75 apart, so they overlap there and leave no gap.
  for (let x = -size; x < WIDTH + size; x += size * between(1.25, 1.75)) {
    const top = y + between(-0.35, 0.35) * size;
    // The T mirrors the control point of the first curve, which gives the second shoulder without
    // writing it out. The floor should lie behind something drawn later or below the scene, since
    // the bodies end there in a straight edge.
    all += `<circle cx="${n(x)}" cy="${n(top)}" r="${n(size * 0.44)}"/><path d="M${n(x - size)} ${floor}Q${n(x - size)} ${n(top + size * 0.5)} ${n(x)} ${n(top + size * 0.44)}T${n(x + size)} ${floor}Z"/>`;
    // Some people raise an arm, which starts inside the body and ends above the head. The arm
    // needs a stroke of its own because the group sets only the fill.
    if (roll() < 0.5) {
      const hand = x + size * between(-1, 1);
      all += `<path d="M${n(x + size * 0.5)} ${n(top + size)}L${n(hand)} ${n(top - size * between(0.7, 1.3))}" stroke="${fill}" stroke-width="${n(size * 0.24)}" stroke-linecap="round"/>`;
    }
  }
  return `<g fill="${fill}">${all}</g>`;
}

/** Small rooms with something different going on in each. */
function smallRooms() {
  // This paper repeats the poster's colour in the table of scenes. No background is painted behind
  // the rooms, so the poster itself shows between them, and the two values have to change
  // together.
  const [ink, paper] = ['#10243a', '#f3ead7'];
  const colours = ['#38bdf8', '#ff5a3c', '#ffc83d', '#10243a', '#8fd6c1'];
  const stroke = `fill="none" stroke="${ink}" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"`;
  // The things are drawn around 0 and matched to the rooms by position. They use only ink and
  // paper, which lets the colours be swapped further down by replacing text.
  const things = [
    `<path d="M0 62V-6" ${stroke}/><rect x="-20" y="-62" width="40" height="62" rx="20" fill="${ink}"/><path d="M-34 -24Q-34 18 0 18T34 -24" ${stroke}/>`,
    `<path d="M-10 62V-30Q-10 -62 10 -62T30 -30V62" fill="${ink}"/><path d="M-10 20H-38V-14M30 4H52V-26" ${stroke}/>`,
    `<circle cy="-12" r="40" fill="${paper}"/><path d="M-16 34H16M-12 52H12M-12 -14L0 4 12 -14" ${stroke}/>`,
    `<path d="M-54 0Q0 -58 54 0Q0 58 -54 0Z" fill="${paper}"/><circle r="19" fill="${ink}"/>`,
    `<path d="M-20 44V-44L38 -58V28" ${stroke}/><circle cx="-34" cy="44" r="18" fill="${ink}"/><circle cx="24" cy="30" r="18" fill="${ink}"/>`,
    `<rect x="-48" y="-54" width="96" height="108" rx="8" fill="${ink}"/><circle cy="14" r="27" fill="${paper}"/><circle cy="14" r="9" fill="${ink}"/><path d="M-26 -36H26" stroke="${paper}" stroke-width="9" stroke-linecap="round"/>`,
    `<path d="${star(8, 58, 26)}" fill="${paper}"/>`,
    `<path d="M-26 -58H14V16Q20 30 50 34V54H-26Z" fill="${ink}"/><path d="M-26 -30H14" stroke="${paper}" stroke-width="7"/>`,
    `<path d="M-46 -48H46L8 2V46H30M8 46H-24M8 2L-46 -48" ${stroke}/>`,
    `<path d="M-50 56Q-50 8 0 8T50 56Z" fill="${ink}"/><circle cy="-22" r="26" fill="${ink}"/>`,
    `<ellipse cy="22" rx="62" ry="17" fill="${ink}"/><path d="M-34 18Q-36 -46 -16 -42 0 -30 16 -42 36 -46 34 18Z" fill="${ink}"/><path d="M-34 4H34" stroke="${paper}" stroke-width="8"/>`,
    `<circle r="52" fill="${ink}"/><circle r="20" fill="${paper}"/><circle r="6" fill="${ink}"/>`,
  ];
  // Four columns and three rows. The last row has its centre at 480 and its floor at 564, just
  // above the end of the scene, so a fourth row would not be seen.
  return repeat(12, (i) => {
    const [x, y] = [112 + (i % 4) * 192, 112 + Math.floor(i / 4) * 184];
    // Rooms 1 and 4 get the ink colour as their wall, and a thing in ink would vanish on it. Its
    // two colours are swapped there by way of "@", because replacing ink with paper and then paper
    // with ink would leave everything in ink.
    const wall = colours[(i * 3 + Math.floor(i / 4)) % 5];
    const thing =
      wall === ink ? things[i].replaceAll(ink, '@').replaceAll(paper, ink).replaceAll('@', paper) : things[i];
    return move(x, y, `<path d="M-84 84V-66Q-84 -84 -66 -84H66Q84 -84 84 -66V84Z" fill="${wall}"/>${thing}`);
  });
}

/**
 * The foot is at 0 and the crown at twice the lean, so a negative lean tips the tree to the left.
 * The leaves start from that same crown: the pair 92 26 bends through 50.6 6.6 and droops to 92
 * 48, measured from there.
 */
const palm = (lean, fill) =>
  `<g fill="none" stroke="${fill}" stroke-linecap="round"><path d="M0 0Q${lean} -130 ${lean * 2} -250" stroke-width="11"/><g stroke-width="9">${[
    [-92, 26],
    [-84, -26],
    [-44, -60],
    [44, -60],
    [84, -26],
    [92, 26],
  ]
    .map(([x, y]) => `<path d="M${lean * 2} -250q${x * 0.55} ${y * 1.1 - 22} ${x} ${y + 22}"/>`)
    .join('')}</g></g>`;

function desert() {
  // Twelve spokes, 30 degrees apart, with a cabin on the end of each. The spokes have no stroke
  // colour of their own and take it from the group that holds the wheel, while the cabins switch
  // that stroke off.
  const wheel = repeat(
    12,
    (i) =>
      `<path d="M0 0V-124" transform="rotate(${i * 30})" stroke-width="4"/><circle cy="-124" r="11" transform="rotate(${i * 30})" fill="${i % 2 ? '#ffd36b' : '#ff7ab8'}" stroke="none"/>`,
  );
  // The bars across the sun grow from 5 to 15 units as they go down. The hills follow from back to
  // front, and the nearest has the colour of the paper, so the scene passes into the list of names
  // without an edge.
  return `<linearGradient id="sky" x2="0" y2="1">${stops('#ff5f8f', '#ff9a5c@.45', '#ffd36b@.8', '#ffe7a8')}</linearGradient><rect width="800" height="500" fill="url(#sky)"/>
    <circle cx="400" cy="300" r="176" fill="#fff1c9"/>${repeat(6, (i) => `<rect x="200" y="${330 + i * 24}" width="400" height="${5 + i * 2}" fill="#ffc068"/>`)}
    <path d="M0 430L90 330 160 378 270 276 372 392 470 330 560 386 676 290 800 400V640H0z" fill="#c7407f"/><path d="M0 470Q150 390 320 446T620 430 800 450V660H0z" fill="#7d2270"/><path d="M0 520Q240 460 450 506T800 490V700H0z" fill="#3b1252"/>
    ${move(560, 360, `<g fill="none" stroke="#3b1252" stroke-width="7"><circle r="124"/><circle r="96" stroke-width="3"/>${wheel}<path d="M0 0L-66 156M0 0L66 156" stroke-width="9"/></g><circle r="14" fill="#ffd36b"/>`)}
    ${move(150, 530, palm(12, '#3b1252'), 1.25)}${move(262, 522, palm(-10, '#3b1252'), 0.85)}${move(742, 520, palm(-14, '#3b1252'), 1)}`;
}

function storm() {
  // Used twice, first as a dark shadow moved by 20 18 and then as the light bolt on top.
  const bolt = 'M470 -30L250 288H378L300 590 590 214H446L560 -30Z';
  // Dots stand in 13 rows of 20, every other row moved by half a gap, and shrink from radius 15 at
  // the top to about 1.1 at y 252. The floor of 0 in the sum matters if rows are added: the next
  // one, at 273, would come out below zero. The chequered band follows the ground, which rises 56
  // over 800, so each square of 30 rises by 2.1.
  return `<rect width="800" height="600" fill="#ff7a1a"/>${repeat(9, (i) => `<path d="${ray(410, 260, i * 40 + 8, 17)}" fill="#ff9f2e"/>`)}
    ${repeat(260, (i) => {
      const [x, y] = [(i % 20) * 42 + (Math.floor(i / 20) % 2) * 21, Math.floor(i / 20) * 21];
      return `<circle cx="${x}" cy="${y}" r="${n(Math.max(0, 15 - y * 0.055))}" fill="#160a05"/>`;
    })}
    <path d="${bolt}" fill="#160a05" transform="translate(20 18)"/><path d="${bolt}" fill="#fff3d0" stroke="#160a05" stroke-width="14" stroke-linejoin="round"/>
    <path d="M0 486L800 430V1000H0z" fill="#160a05"/>${repeat(28, (i) => {
      const [x, row] = [Math.floor(i / 2) * 60, i % 2];
      const y = 500 - (x * 56) / 800 + row * 30;
      return `<path d="M${x + row * 30} ${n(y - row * 2.1)}l30 -2.1v30l-30 2.1z" fill="#fff3d0"/>`;
    })}`;
}

function seaside() {
  // Each piece is 100 wide: q draws a crest and t mirrors it into a trough. Nine pieces from -20
  // reach 880, past both edges.
  const waves = (y, colour) =>
    `<path d="M-20 ${y}${repeat(9, () => 'q25 -34 50 0t50 0')}" fill="none" stroke="${colour}" stroke-width="17" stroke-linecap="round"/>`;
  // Nothing is painted behind these shapes, so the paper is their background. The lowest wave,
  // with its trough and half its stroke, ends at 565.5 and just fits into the scene.
  return `<circle cx="252" cy="236" r="168" fill="#ff6a4d"/><path d="M252 68A168 168 0 0 1 252 404Z" fill="#ffb3a0"/>
    <path d="M430 92H706V230A138 138 0 0 1 430 230Z" fill="#2d1b69"/><circle cx="568" cy="176" r="46" fill="#f7d84a"/><circle cx="568" cy="176" r="17" fill="#2d1b69"/>
    <path d="M470 400L560 286 650 400Z" fill="#f7d84a"/><path d="M650 400L706 330 762 400Z" fill="#ff6a4d"/><path d="M90 70L128 24M60 116L14 96M108 40" stroke="#2d1b69" stroke-width="13" stroke-linecap="round"/>
    ${waves(452, '#2d1b69')}${waves(496, '#7b5cff')}${waves(540, '#2d1b69')}
    <circle cx="384" cy="74" r="19" fill="#2d1b69"/><circle cx="736" cy="62" r="13" fill="#ff6a4d"/><path d="M344 388q34 -64 72 -6" fill="none" stroke="#2d1b69" stroke-width="13" stroke-linecap="round"/>`;
}

function farm() {
  const { between } = dice(5);
  // Seeds are tried on a staggered grid and kept only inside an oval a little taller than wide.
  // The first, at -130 -110, measures about 163 and is dropped; the third, at -26 -110, measures
  // about 102 and stays.
  const seeds = repeat(34, (i) => {
    const [row, column] = [Math.floor(i / 6), i % 6];
    const [x, y] = [(column - 2.5) * 52 + (row % 2) * 26, -110 + row * 50];
    return Math.hypot(x, y * 0.9) < 142
      ? `<path d="M${x} ${y - 9}q9 9 0 18q-9 -9 0 -18z" fill="#ffd97a"/>`
      : '';
  });
  const tent = (x, y, size, colour) =>
    move(
      x,
      y,
      `<path d="M-40 0L0 -46 40 0Z" fill="${colour}"/><path d="M-9 0L0 -46 9 0Z" fill="#0c2417"/><path d="M0 -46V-60" stroke="#fff3d0" stroke-width="3"/><path d="M0 -60l15 5-15 5z" fill="#fff3d0"/>`,
      size,
    );
  // Three rows of ten, from back to front: the scale goes from 0.5 over 0.7 to 0.9, and later rows
  // cover earlier ones. Every tent takes three numbers from the dice, for y, x and colour in that
  // order, so changing the order moves the whole camp.
  const tents = repeat(30, (i) => {
    const row = Math.floor(i / 10);
    const y = 452 + row * 42 + between(-6, 6);
    return tent(
      (i % 10) * 86 + (row % 2) * 40 + between(-10, 10),
      y,
      0.5 + row * 0.2,
      ['#f25c3f', '#ffd24a', '#fff3d0', '#5cc2b0', '#f58fb0'][Math.floor(between(0, 5))],
    );
  });
  // The tents have to come after the hills that they stand on. The last strip of ground repeats
  // the paper colour of this poster.
  return `<linearGradient id="sky" x2="0" y2="1">${stops('#2e6e86', '#f2b34c@.62', '#ffdf8e')}</linearGradient><rect width="800" height="520" fill="url(#sky)"/>
    ${repeat(18, (i) => `<path d="${ray(400, 250, i * 20, 8)}" fill="#ffe6a0" opacity=".33"/>`)}
    ${move(400, 250, `<path d="M0 176C-118 130 -176 20 -160 -54 -146 -124 -62 -132 0 -106 62 -132 146 -124 160 -54 176 20 118 130 0 176Z" fill="#e3342c"/>${seeds}<path d="M0 -92C-34 -66 -86 -66 -118 -92 -82 -100 -62 -118 -46 -138 -30 -128 -14 -126 0 -150 14 -126 30 -128 46 -138 62 -118 82 -100 118 -92 86 -66 34 -66 0 -92Z" fill="#2f8a4a"/><path d="M0 -126Q2 -160 26 -180" fill="none" stroke="#2f8a4a" stroke-width="13" stroke-linecap="round"/>`, 1.06)}
    <path d="M0 412Q200 330 420 398T800 372V640H0z" fill="#4f9a4d"/><path d="M0 446Q260 384 480 436T800 420V660H0z" fill="#2e6f3c"/><path d="M0 560Q260 500 520 548T800 530V700H0z" fill="#11301f"/>${tents}<path d="M0 574Q260 528 520 566T800 556V700H0z" fill="#11301f"/>`;
}

function singers() {
  // Listed from the innermost arch outwards, but painted in reverse: the largest, with radius 420,
  // goes first and each next one is 52 smaller, so every arch leaves a band of the one before in
  // sight. The dark opening, at 108, continues the same step.
  const bands = ['#ffcf5c', '#ff8a3d', '#e8455f', '#a32b86', '#6b2a9c', '#46207a'];
  return `<rect width="800" height="600" fill="#ffe9c4"/>${bands
    .toReversed()
    .map(
      (colour, i) =>
        `<path d="M${n(400 - 420 + i * 52)} 640V420A${420 - i * 52} ${420 - i * 52} 0 0 1 ${n(400 + 420 - i * 52)} 420V640Z" fill="${colour}"/>`,
    )
    .join('')}
    <path d="M292 640V420A108 108 0 0 1 508 420V640Z" fill="#2c1038"/>
    ${move(400, 250, `<g><rect x="-58" y="-130" width="116" height="178" rx="58" fill="#fff6e4"/><g stroke="#2c1038" stroke-width="7">${repeat(6, (i) => `<path d="M-58 ${-86 + i * 22}H58"/>`)}<path d="M0 -130V30"/></g><path d="M-58 -10H58V10H-58z" fill="#2c1038"/><path d="M-36 48H36L24 90H-24Z" fill="#2c1038"/><path d="M-8 90H8V320H-8z" fill="#fff6e4"/></g>`, 1.08)}`;
}

function homecoming() {
  const [yellow, red, green, black, cream] = ['#ffcf2e', '#f2542d', '#2fb866', '#0b1f17', '#fff1d0'];
  // A strip of ten cells, each 80 wide. A cell has one colour of the list as its ground and the
  // next as the triangles on both sides, wrapping round at the end. The diamond starts at 0.28 of
  // the height and is 0.44 high, so it sits in the middle whatever the height.
  const cloth = (y, height, colours) =>
    repeat(10, (i) => {
      const [x, one, other] = [i * 80, colours[i % colours.length], colours[(i + 1) % colours.length]];
      return `<rect x="${x}" y="${y}" width="80" height="${height}" fill="${one}"/><path d="M${x} ${y}L${x + 40} ${y + height / 2} ${x} ${y + height}ZM${x + 80} ${y}L${x + 40} ${y + height / 2} ${x + 80} ${y + height}Z" fill="${other}"/><path d="M${x + 40} ${y + height * 0.28}l${height * 0.2} ${height * 0.22}-${height * 0.2} ${height * 0.22}-${height * 0.2}-${height * 0.22}z" fill="${black}"/>`;
    });
  // The 24 rays are 7.5 wide and 15 apart, so yellow and the red behind them take equal shares.
  return `<rect width="800" height="600" fill="${red}"/>${repeat(24, (i) => `<path d="${ray(400, 330, i * 15, 7.5)}" fill="${yellow}"/>`)}
    <circle cx="400" cy="330" r="186" fill="${black}"/><circle cx="400" cy="330" r="164" fill="${cream}"/><path d="${star(5, 132, 54)}" transform="translate(400 334)" fill="${black}"/>
    <path d="M0 404${repeat(8, () => 'q25 -30 50 0t50 0')}V640H0z" fill="${green}"/><path d="M0 434${repeat(8, () => 'q25 -30 50 0t50 0')}V640H0z" fill="${cream}"/>
    ${cloth(456, 66, [yellow, red, green])}<rect y="520" width="800" height="10" fill="${black}"/>${cloth(530, 44, [cream, green, red, yellow])}<rect y="572" width="800" height="428" fill="#0b3d2c"/>`;
}

function towers() {
  const { between } = dice(31);
  // Windows come five to a floor, with as many floors of 26 as fit between the roof and 600: a
  // roof at 330 gives 10 floors and 50 windows. Each window takes one number from the dice, so
  // raising a block also changes which windows are lit in the blocks drawn after it.
  const block = (x, width, top, wall, side) =>
    `<path d="M${x} ${top}H${x + width}V640H${x}z" fill="${wall}"/><path d="M${x + width} ${top}l26 22V640h-26z" fill="${side}"/>${repeat(
      Math.floor((600 - top) / 26) * 5,
      (i) => {
        const [column, row] = [i % 5, Math.floor(i / 5)];
        const isLit = between(0, 1) < 0.22;
        return `<rect x="${n(x + 10 + (column * (width - 16)) / 5)}" y="${top + 16 + row * 26}" width="${n((width - 16) / 5 - 7)}" height="13" fill="${isLit ? '#ffe45c' : side}"/>`;
      },
    )}`;
  // The rings fade by 0.08 each, to 0.36 for the ninth. The blocks go from the back to the front,
  // and the ground then hides their feet.
  return `<rect width="800" height="620" fill="#dfe9ff"/>${repeat(9, (i) => `<circle cx="470" cy="112" r="${60 + i * 78}" fill="none" stroke="${i % 2 ? '#2451ff' : '#ff4b3e'}" stroke-width="${i % 2 ? 22 : 12}" opacity="${n(1 - i * 0.08)}"/>`)}
    <path d="M470 250V112M446 250L470 112L494 250M452 214H488M458 178H482" fill="none" stroke="#0d1a4a" stroke-width="8"/><circle cx="470" cy="112" r="17" fill="#ff4b3e"/>
    ${block(46, 120, 330, '#7e9bff', '#3f62e6')}${block(640, 118, 280, '#7e9bff', '#3f62e6')}${block(210, 136, 216, '#ffffff', '#9fb4f5')}${block(394, 152, 250, '#0d1a4a', '#091235')}${block(-40, 110, 440, '#0d1a4a', '#091235')}${block(566, 100, 420, '#ffffff', '#9fb4f5')}${block(716, 120, 446, '#0d1a4a', '#091235')}
    <path d="M0 560H800V1000H0z" fill="#1b3be0"/><path d="M0 560H800v12H0z" fill="#0d1a4a"/>`;
}

function fairytale() {
  const { between } = dice(77);
  // Here x is the middle of the tower, not its left edge. The right half is painted again in a
  // darker tone for the shade, and the roof is wider than the wall, 0.68 of the width to each
  // side. The tip of the flagpole is at top - roof - 30, which is 16 for the tallest spire and
  // still inside the picture.
  const spire = (x, width, top, roof) =>
    `<path d="M${x - width / 2} ${top}H${x + width / 2}V620H${x - width / 2}z" fill="#0f4a5e"/><path d="M${x} ${top}H${x + width / 2}V620H${x}z" fill="#0a3547"/><path d="M${x - width * 0.68} ${top}L${x} ${top - roof} ${x + width * 0.68} ${top}Z" fill="#22d3ee"/><path d="M${x} ${top - roof}L${x + width * 0.68} ${top}H${x}Z" fill="#0e9ab5"/><path d="M${x} ${top - roof}v-30" stroke="#ffe9a8" stroke-width="4"/><path d="M${x} ${top - roof - 30}l24 8-24 8z" fill="#ff6fae"/><path d="M${x - width * 0.13} ${top + 56}v-20a${n(width * 0.13)} ${n(width * 0.13)} 0 0 1 ${n(width * 0.26)} 0v20z" fill="#ffe9a8"/>`;
  // The spires are drawn from the outside to the middle so that the tallest stands in front, and
  // the castle wall then covers their feet. The moon comes after the stars, to hide those behind
  // it.
  return `<linearGradient id="sky" x2="0" y2="1">${stops('#05202d', '#0b4660@.5', '#7a4fb0@.85', '#ff9fc4')}</linearGradient><rect width="800" height="580" fill="url(#sky)"/>
    ${repeat(90, () => `<circle cx="${n(between(0, 800))}" cy="${n(between(0, 330))}" r="${n(between(0.8, 2.6))}" fill="#fff"/>`)}
    <circle cx="400" cy="240" r="190" fill="#ffe9a8" opacity=".35" filter="url(#b50)"/><circle cx="400" cy="220" r="158" fill="#fff4d0"/>
    ${[200, 230, 250, 290, 310, 340].map((angle, i) => `<path d="${ray(400, 400, angle, 3)}" fill="${i % 2 ? '#22d3ee' : '#ff6fae'}" opacity=".5"/>`).join('')}
    ${spire(150, 56, 380, 96)}${spire(650, 56, 380, 96)}${spire(236, 70, 316, 120)}${spire(564, 70, 316, 120)}${spire(318, 66, 250, 116)}${spire(482, 66, 250, 116)}${spire(400, 92, 196, 150)}
    <path d="M120 430H680V640H120z" fill="#0f4a5e"/>${repeat(14, (i) => `<rect x="${120 + i * 41}" y="412" width="24" height="22" fill="#0f4a5e"/>`)}
    <path d="M334 620V502A66 66 0 0 1 466 502V620Z" fill="#ffe9a8"/><path d="M352 620V506A48 48 0 0 1 448 506V620Z" fill="#ff9fc4"/>
    <path d="M-20 560Q90 470 210 540T420 560 620 530 820 560V700H-20z" fill="#05202d"/>`;
}

function cityPark() {
  const colours = ['#ffd23f', '#f46036', '#fff3df', '#2e86ab', '#f7a6c1', '#1b998b', '#fff3df', '#6a4c93'];
  // Left edge, width and roof of each building. The masts and pointed roofs below are written with
  // fixed coordinates for the buildings at 236, 374 and 584, so they have to move along with these
  // rows.
  const towers = [
    [40, 70, 400],
    [112, 52, 330],
    [168, 64, 376],
    [236, 56, 270],
    [296, 74, 348],
    [374, 66, 160],
    [444, 60, 300],
    [508, 72, 366],
    [584, 54, 240],
    [642, 66, 340],
    [712, 60, 388],
  ];
  // Sixteen rays of 11.25 degrees fill the upper half circle; they are drawn 11.4 wide so that no
  // seam shows between them. All buildings are 400 high, and the tallest therefore ends at 560,
  // only 4 below the start of the ground that hides its foot.
  return `<rect width="800" height="620" fill="#ffd23f"/>${repeat(16, (i) => `<path d="${ray(400, 470, 180 + i * 11.25 + 5.6, 11.4)}" fill="${colours[i % 8]}"/>`)}
    <circle cx="400" cy="470" r="262" fill="#1c1321"/><circle cx="400" cy="470" r="244" fill="#fff3df"/>
    <g fill="#1c1321">${towers.map(([x, width, top]) => `<rect x="${x}" y="${top}" width="${width}" height="400"/>`).join('')}<path d="M384 160V60M430 160V76" stroke="#1c1321" stroke-width="7"/><path d="M584 240L611 196 638 240z"/><path d="M236 270h56l-28-40z"/></g>
    ${towers.map(([x, width, top], t) => repeat(15, (i) => ((i * 7 + t * 3) % 4 ? '' : `<rect x="${n(x + 9 + (i % 3) * ((width - 12) / 3))}" y="${top + 18 + Math.floor(i / 3) * 26}" width="9" height="13" fill="${colours[(i + t) % 8]}"/>`))).join('')}
    ${people(500, 34, '#c92323', 61, 700)}<path d="M0 556H800V1000H0z" fill="#c92323"/>`;
}

function mountain() {
  // Mist has the colour of the paper. Laid over the feet of the mountain and the trees, it lets
  // the scene dissolve into the poster below.
  const mist = (y, x, width, height = 26) =>
    `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="#eef0e0"/>`;
  const cedar = (x, y, size, fill) =>
    move(
      x,
      y,
      `<path d="M0 -150L26 -96H12L40 -48H18L52 10H-52L-18 -48H-40L-12 -96H-26Z" fill="${fill}"/><path d="M-5 10h10v24h-10z" fill="#3a2a1c"/>`,
      size,
    );
  // Small trees come first and larger, darker ones after them, for depth. The last mists must
  // follow both rows, or the trunks would show.
  return `<linearGradient id="sky" x2="0" y2="1">${stops('#7fc4b4', '#d9e8d0@.6', '#eef0e0')}</linearGradient><rect width="800" height="560" fill="url(#sky)"/>
    <circle cx="566" cy="168" r="92" fill="#e2382c"/><path d="M-60 500Q210 420 330 160Q400 126 470 160Q590 420 860 500Z" fill="#1f4f6b"/>
    <path d="M330 160Q400 126 470 160Q486 198 508 238L474 216 452 262 420 218 396 280 368 220 340 256 326 214 294 236Q316 196 330 160Z" fill="#fffdf3"/>
    ${mist(352, -40, 330)}${mist(386, 90, 280, 20)}${mist(330, 560, 300)}${mist(368, 480, 220, 20)}
    ${repeat(13, (i) => cedar(i * 68 - 8, 480 + (i % 3) * 12, 0.72 + (i % 2) * 0.16, i % 2 ? '#2f7d62' : '#3f947a'))}${repeat(9, (i) => cedar(i * 104 - 20, 552 + (i % 2) * 16, 1.05 + (i % 3) * 0.12, '#1d5945'))}
    ${mist(474, 40, 190, 22)}${mist(488, 520, 240, 22)}${mist(508, -40, 330, 80)}${mist(524, 230, 400, 80)}${mist(502, 590, 300, 90)}<path d="M0 548H800V600H0z" fill="#eef0e0"/>`;
}

function closedStreet() {
  const black = '#14110a';
  // One panel of a row of houses, drawn for the left; the right side uses the same numbers and is
  // mirrored at the end.
  const wall = (side, i) => {
    const [near, far] = [0 + i * 92, 92 + i * 92];
    // The roof line falls and the foot line rises with x, which makes the street recede: a house
    // front runs from -60 to 640 at the edge of the picture but only from about 168 to 353 at x
    // 368, where the fourth panel ends.
    const up = (x) => n(-60 + x * 0.62);
    const down = (x) => n(640 - x * 0.78);
    const colour = ['#ffffff', black, '#ff5a36'][i % 3];
    // The distance between rows of windows shrinks with x as well, from 66 at the edge by 0.12 for
    // each unit, to keep them in line with the walls.
    const windows = repeat(4, (row) => {
      const y = (x) => n(up(x) + 40 + row * 66 - x * 0.12 * row);
      return `<path d="M${near + 20} ${y(near + 20)}L${far - 20} ${y(far - 20)}v26L${near + 20} ${n(y(near + 20) + 32)}Z" fill="${i % 3 === 1 ? '#facc15' : black}"/>`;
    });
    return `<g transform="${side ? 'translate(800 0) scale(-1 1)' : ''}"><path d="M${near} ${up(near)}L${far} ${up(far)}V${down(far)}L${near} ${down(near)}Z" fill="${colour}"/>${windows}</g>`;
  };
  // The far crowd is smaller and drawn first. The barrier, from 470 to 538, comes after the near
  // crowd because it has to cover the straight edge at 520 where those bodies end.
  return `<rect width="800" height="620" fill="#7fd0f5"/><path d="${star(5, 78, 33)}" transform="translate(400 92)" fill="${black}"/>
    <path d="M300 350H500L900 680H-100Z" fill="#3a3a40"/>${repeat(5, (i) => `<path d="M${396 - i * 3} ${362 + i * i * 11 + i * 12}h${8 + i * 6}l${2 + i} ${12 + i * 7}h-${12 + i * 8}z" fill="#fff"/>`)}
    ${[0, 1, 2, 3].map((i) => wall(0, i) + wall(1, i)).join('')}
    ${people(408, 13, black, 41, 450)}${people(440, 24, black, 42, 520)}
    <path d="M0 478H800V530H0z" fill="#fff"/>${repeat(12, (i) => `<path d="M${i * 76 - 30} 530l34-52h36l-34 52z" fill="#ff5a36"/>`)}<path d="M0 470H800v10H0zM0 528H800v10H0z" fill="${black}"/><path d="M0 538H800V1000H0z" fill="#facc15"/>`;
}

function catwalk() {
  const black = '#1a0f1c';
  // A side of -1 mirrors the guest, so the longer brim of the hat points to the runway from both
  // sides. The places on the right are those on the left taken from 800.
  const guest = (x, side) =>
    `<g transform="translate(${x} 452) scale(${side} 1)" fill="${black}"><circle cy="-50" r="25"/><path d="M-30 -64Q0 -100 30 -64L40 -56H-36Z"/><path d="M-42 90Q-46 -18 0 -20T42 90Z"/></g>`;
  return `<rect width="800" height="600" fill="#e04fc6"/><path d="M400 -80L640 620H160Z" fill="#f9c9ee"/><path d="M400 -80L540 620H260Z" fill="#fff2fb"/>
    ${move(400, 300, `<g fill="${black}"><path d="M-14 -214Q-26 -250 0 -256T16 -214Q14 -196 8 -190L10 -176Q44 -168 50 -150L84 -84 70 -76 34 -122 24 -70Q40 20 120 176 190 262 260 286H-170Q-96 220 -52 60 -30 -20 -26 -70L-36 -120 -72 -66 -62 -20 -74 -18 -88 -70 -50 -152Q-42 -170 -10 -176L-8 -190Z"/><path d="M-16 -236Q-34 -280 6 -282T22 -236Z"/></g><path d="M-24 -72H24L26 -60H-27Z" fill="#e04fc6"/><path d="M-20 -30Q-40 110 -100 270M6 -30Q20 130 60 280M-4 -30Q-20 130 -20 280" fill="none" stroke="#e04fc6" stroke-width="4"/>`)}
    ${[46, 132, 214].map((x) => guest(x, 1)).join('')}${[586, 668, 754].map((x) => guest(x, -1)).join('')}
    <path d="M0 540H800V1000H0z" fill="#f6dcf2"/><path d="M0 532H800v10H0z" fill="${black}"/>`;
}

function midnight() {
  const { between } = dice(12);
  // Long and short arms take turns, so the number of arms should be even; with an odd one, two
  // long arms would meet where the circle closes.
  const burst = (x, y, size, colour, arms = 22) =>
    move(
      x,
      y,
      `<circle r="120" fill="${colour}" opacity=".3" filter="url(#b50)"/>${repeat(arms, (i) => `<g transform="rotate(${n((i * 360) / arms)})"><path d="M0 -26V-${i % 2 ? 112 : 146}" stroke="${colour}" stroke-width="5" stroke-linecap="round"/><circle cy="-${i % 2 ? 130 : 164}" r="5" fill="#fff3cf"/></g>`)}`,
      size,
    );
  // Each tower takes one number for its roof and twelve for its windows. The windows reach 37
  // units across, which just fits the narrow towers of 38.
  const towers = repeat(17, (i) => {
    const [x, top] = [i * 50 - 16, between(410, 500)];
    return `<path d="M${x} 620V${n(top)}h${i % 3 ? 44 : 38}V620z" fill="${i % 2 ? '#141a3c' : '#1b2350'}"/>${repeat(12, (w) => (between(0, 1) < 0.4 ? `<rect x="${x + 7 + (w % 3) * 12}" y="${n(top + 12 + Math.floor(w / 3) * 20)}" width="6" height="9" fill="#ffcf6b"/>` : ''))}`;
  });
  // Every third mark of the clock is longer and thicker, for the quarters. The bursts and the city
  // come before the clock so that it stands in front, and the ground in the colour of the paper
  // closes the scene.
  return `<linearGradient id="sky" x2="0" y2="1">${stops('#0a0d24', '#27205e@.6', '#7a3c5c')}</linearGradient><rect width="800" height="600" fill="url(#sky)"/>
    ${burst(142, 150, 0.92, '#ffb52e')}${burst(668, 128, 0.8, '#ff6a7f')}${burst(700, 340, 0.5, '#7fe0ff', 16)}${burst(96, 350, 0.46, '#ff6a7f', 16)}${towers}
    ${move(400, 262, `<circle r="172" fill="#f59e0b"/><circle r="156" fill="#0a0d24"/><circle r="144" fill="#fff3cf"/>${repeat(12, (i) => `<path d="M0 -${i % 3 ? 116 : 106}V-130" transform="rotate(${i * 30})" stroke="#0a0d24" stroke-width="${i % 3 ? 6 : 12}"/>`)}<path d="M0 16V-74" stroke="#0a0d24" stroke-width="15" stroke-linecap="round"/><path d="M4 20L-8 -104" stroke="#0a0d24" stroke-width="9" stroke-linecap="round"/><circle r="13" fill="#f59e0b"/>`)}
    <path d="M352 620L368 430H432L448 620Z" fill="#f59e0b"/><path d="M400 430H432L448 620H400Z" fill="#b86f06"/>
    ${people(520, 24, '#0a0d24', 91, 660)}<rect y="560" width="800" height="440" fill="#0a0d24"/>`;
}

/** The picture of each festival, by its id. The colour is the background of its poster. */
const scenes = {
  sxse: ['#f3ead7', smallRooms],
  moachella: ['#3b1252', desert],
  thunder: ['#160a05', storm],
  prima: ['#d9ccff', seaside],
  glasto: ['#11301f', farm],
  essent: ['#2c1038', singers],
  afronat: ['#0b3d2c', homecoming],
  freq: ['#1b3be0', towers],
  tmrw: ['#05202d', fairytale],
  pallaz: ['#c92323', cityPark],
  fuji: ['#eef0e0', mountain],
  nation: ['#facc15', closedStreet],
  pfn: ['#f6dcf2', catwalk],
  nye: ['#0a0d24', midnight],
};

/**
 * The grain's seed is the place in the table, counted from 1, so reordering the festivals changes
 * the grain of their posters. New ones at the end leave the others as they are.
 */
export const festivals = Object.fromEntries(
  Object.entries(scenes).map(([id, [ground, draw]], i) => [id, print(ground, draw(), i + 1)]),
);
