/*
 * Holds flat illustrations as SVG markup and turns each into an async function that returns the
 * grained picture. The markup strings are put together once, as the module loads; rasterising
 * waits until a drawing is called. Later shapes cover earlier ones, so most drawings go from
 * background through shadow to object. Repeated shapes get their positions from the index by
 * arithmetic, which keeps them the same on each run. Ids such as `s` recur with different
 * gradients, which works because each drawing becomes a sheet of its own.
 */
import { dice } from '../kit/chance.mjs';
import { engrave, grain } from '../kit/plate.mjs';
import { blur, fray, n, repeat, sheet, stops } from '../kit/vector.mjs';

/**
 * Nothing is kept between calls: each call rasterises the same string again and then adds grain to
 * the result. The seed affects only the grain, not the shapes, and the drawings below all use the
 * default `speck`.
 */
const print =
  (seed, drawing, speck = 0.022) =>
  async () =>
    grain(await engrave(sheet(drawing)), speck, seed);
/**
 * Covers the full square, so it has to come before any visible shape.
 */
const ground = (colour) => `<rect width="640" height="640" fill="${colour}"/>`;
/**
 * Defines the blurs that shadows and glows refer to as `#b3`, `#b8` and `#b20`. A drawing that
 * uses one of these ids must include this string, since ids do not carry over from other drawings.
 */
const soft = `<defs>${blur('b3', 3)}${blur('b8', 8)}${blur('b20', 20)}</defs>`;
/**
 * `more` is inserted as raw attributes, so it has to be valid SVG with its own quotes.
 */
const disc = (x, y, r, colour, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}" ${more}/>`;

/**
 * The egg white is written twice, first shifted and blurred as its shadow, so change both paths
 * together. The darker yolk lies 2 right and 8 down, which leaves a rim along the lower edge.
 */
const friedEgg = print(
  131,
  `${soft}${ground('#18a6a0')}<path d="M170 250C180 130 330 90 420 150 530 170 560 280 520 370 500 480 380 540 290 510 170 520 100 430 130 350 130 310 160 300 170 250z" transform="translate(14 20)" fill="#0a5f5f" opacity=".6" filter="url(#b8)"/><path d="M170 250C180 130 330 90 420 150 530 170 560 280 520 370 500 480 380 540 290 510 170 520 100 430 130 350 130 310 160 300 170 250z" fill="#fffdf5"/><path d="M190 270C200 170 330 130 410 180" fill="none" stroke="#e6e0d0" stroke-width="10" stroke-linecap="round"/>${disc(322, 322, 98, '#e88a00')}${disc(320, 314, 98, '#ffb81f')}<path d="M262 280a70 70 0 0 1 56-40" fill="none" stroke="#fff" stroke-width="16" stroke-linecap="round"/>`,
);

/**
 * The hem takes seven steps left from x = 490 to 192, and closing the path draws the eighth back
 * to 150. Their widths must add up to 340, the width of the body.
 */
const ghost = print(
  132,
  `${soft}${ground('#5b3df0')}<ellipse cx="320" cy="580" rx="180" ry="20" fill="#2c1590" opacity=".7" filter="url(#b8)"/><path d="M150 560V290a170 180 0 0 1 340 0V560l-42-34-43 34-43-34-42 34-42-34-43 34-43-34z" fill="#f6f2ff"/><path d="M430 210q40 50 40 110V540" fill="none" stroke="#cfc4f5" stroke-width="18" stroke-linecap="round"/><path d="M176 272h130v26q0 46-62 46t-68-46zM334 272h130v26q0 46-62 46t-68-46z" fill="#15101f"/><path d="M170 276H470" stroke="#15101f" stroke-width="14"/><path d="M206 286l34 40M364 286l34 40" stroke="#fff" stroke-opacity=".6" stroke-width="9" stroke-linecap="round"/>`,
);

/**
 * The outline of the lenses appears three times, as clip, shadow and frame, and the copies must
 * stay equal. The clip keeps sun, ground and palm inside the glass. The seven leaves fan from 0.15
 * to about 2.98 radians, just short of a half turn; the sine is subtracted because y grows
 * downwards in SVG.
 */
const shades = print(
  133,
  `${soft}<defs><linearGradient id="s" x2="0" y2="1">${stops('#2a1466', '#ff4a7a@.55', '#ffc05a')}</linearGradient><clipPath id="l"><path d="M48 232H296q10 0 8 18-8 130-118 134Q58 388 44 250q-2-18 4-18zM344 232H592q6 0 4 18-14 138-142 134-110-4-118-134-2-18 8-18z"/></clipPath></defs>${ground('#ffe36a')}<g transform="rotate(-6 320 320) translate(0 20)"><path d="M48 232H296q10 0 8 18-8 130-118 134Q58 388 44 250q-2-18 4-18zM344 232H592q6 0 4 18-14 138-142 134-110-4-118-134-2-18 8-18z" transform="translate(10 26)" fill="#c99a12" opacity=".6" filter="url(#b8)"/><path d="M24 216H616V252H590L346 262H294L50 252H24z" fill="#17131c"/><g clip-path="url(#l)"><rect y="200" width="640" height="200" fill="url(#s)"/>${[170, 470].map((x) => `${disc(x, 330, 44, '#fff0b0')}<path d="M${x - 150} 346h300v70H${x - 150}z" fill="#2a0f4a"/><path d="M${x + 62} 350q-6-50 4-80" fill="none" stroke="#150a26" stroke-width="8"/>${repeat(7, (i) => `<path d="M${x + 66} 270q${n(34 * Math.cos((i * 0.9 * Math.PI) / 6 + 0.15))} ${n(-30 * Math.sin((i * 0.9 * Math.PI) / 6 + 0.15))} ${n(58 * Math.cos((i * 0.9 * Math.PI) / 6 + 0.15))} ${n(8 - 26 * Math.sin((i * 0.9 * Math.PI) / 6 + 0.15))}" fill="none" stroke="#150a26" stroke-width="8"/>`)}`).join('')}</g><path d="M48 232H296q10 0 8 18-8 130-118 134Q58 388 44 250q-2-18 4-18zM344 232H592q6 0 4 18-14 138-142 134-110-4-118-134-2-18 8-18z" fill="none" stroke="#17131c" stroke-width="15"/></g>`,
);

/**
 * Each canopy has eight corners at radius r. The curve between two corners is pulled to 0.86 r,
 * inside the straight edge at about 0.92 r, so the rim bends inwards. Every step of the array ends
 * with an open curve that the next corner completes; the final `r 0` completes the eighth. A
 * canopy looks the same after 45 degrees, so `x % 45` covers all the turns that differ.
 */
const umbrellas = print(
  134,
  `${soft}${ground('#8f9aa8')}${repeat(90, (i) => `<path d="M${(i * 137) % 660} ${(i * 211) % 660}l-5 20" stroke="#c9d2dc" stroke-width="3" stroke-linecap="round"/>`)}${[
    [130, 120, 92, '#23262e'],
    [340, 90, 84, '#2d313b'],
    [540, 160, 96, '#1e2128'],
    [90, 340, 88, '#2d313b'],
    [330, 330, 112, '#f2352b'],
    [560, 390, 86, '#23262e'],
    [170, 550, 100, '#1e2128'],
    [400, 560, 90, '#2d313b'],
  ]
    .map(
      ([x, y, r, colour]) =>
        `<g transform="translate(${x} ${y}) rotate(${x % 45})">${disc(10, 18, r, '#2b333d', 'opacity=".45" filter="url(#b8)"')}<path d="M${Array.from({ length: 8 }, (_, i) => `${n(r * Math.cos((i * Math.PI) / 4))} ${n(r * Math.sin((i * Math.PI) / 4))}Q${n(r * 0.86 * Math.cos(((i + 0.5) * Math.PI) / 4))} ${n(r * 0.86 * Math.sin(((i + 0.5) * Math.PI) / 4))} `).join('')}${r} 0Z" fill="${colour}"/>${repeat(8, (i) => `<path d="M0 0L${n(r * Math.cos((i * Math.PI) / 4))} ${n(r * Math.sin((i * Math.PI) / 4))}" stroke="#fff" stroke-opacity=".22" stroke-width="3"/>`)}${disc(0, 0, 6, '#fff', 'opacity=".7"')}</g>`,
    )
    .join('')}`,
);

/**
 * Each pair is a bird's x and the number of its wire. The sine stands in for the sag: at x = 320
 * it adds 18, where the wire itself hangs about 15 below its left end. Change the wires' curve and
 * the birds need a new formula. The second, fifth and eighth birds are mirrored by a negative x
 * scale.
 */
const wires = print(
  135,
  `<defs><linearGradient id="s" x2="0" y2="1">${stops('#f6a38a', '#fbd9b4')}</linearGradient></defs><rect width="640" height="640" fill="url(#s)"/>${repeat(5, (i) => `<path d="M-10 ${190 + i * 58}Q320 ${226 + i * 58} 650 ${178 + i * 58}" fill="none" stroke="#2a1a2e" stroke-width="4"/>`)}${[
    [90, 3],
    [160, 1],
    [236, 2],
    [300, 4],
    [352, 0],
    [424, 1],
    [486, 3],
    [548, 2],
  ]
    .map(
      ([x, i], at) =>
        `<g transform="translate(${x} ${190 + i * 58 + 18 * Math.sin((x / 640) * Math.PI)}) scale(${at % 3 === 1 ? -1.15 : 1.15} 1.15)" fill="#2a1a2e"><path d="M-26 -16Q-16 -42 6 -38 10 -50 22 -48 30 -46 31 -40L42 -37 31 -33Q30 -8 4 -4L-6 0-2 -6Q-18 -6 -26 -16z"/><path d="M-22 -16L-50 4-40 8-8 -8z"/></g>`,
    )
    .join('')}`,
);

/**
 * The crescent is a pale disc partly covered by one in the ground colour, so the two colours must
 * stay equal. Rungs climb 38 and move 13.4 right each time, which matches the slope of the left
 * rail (128 across for 364 up); a steeper rail needs another step.
 */
const ladder = print(
  136,
  `${soft}${ground('#0b1c4d')}${repeat(46, (i) => disc((i * 173) % 640, (i * 97) % 420, 1.4 + (i % 3), '#fff', `opacity="${0.4 + (i % 4) * 0.15}"`))}${disc(420, 170, 96, '#ffe9a8')}${disc(462, 146, 86, '#0b1c4d')}<g stroke="#f4f0e6" stroke-width="9" stroke-linecap="round"><path d="M244 600L372 236M296 612L418 250"/>${repeat(9, (i) => `<path d="M${n(256 + i * 13.4)} ${n(566 - i * 38)}l50 11"/>`)}</g><path d="M-20 660V560q40-50 96-30 30-60 100-40 60-20 90 34 70-30 110 20 60-30 100 10 60-20 90 30 60-10 90 40V660z" fill="#f4f0e6"/><path d="M-20 660V610q60-40 130-10 60-40 130 0 70-30 140 6 60-30 120 4 70-20 150 20V660z" fill="#c9d3ee"/>`,
);

/**
 * The crack is a line in the ground colour, so it reads as a gap and has to follow any change of
 * the background. On each plaster, i < 3 puts a hole in the upper row and `i % 3` picks its
 * column.
 */
const brokenHeart = print(
  137,
  `${soft}${ground('#f4efe6')}<g transform="translate(14 18)" fill="#8a7f70" opacity=".5" filter="url(#b8)"><path d="M320 560C150 430 80 340 90 240c10-90 130-140 230-40 100-100 220-50 230 40 10 100-60 190-230 320z"/></g><path d="M320 560C150 430 80 340 90 240c10-90 130-140 230-40 100-100 220-50 230 40 10 100-60 190-230 320z" fill="#e3202f"/><path d="M320 196l-44 90 74 50-66 80 50 56-14 92" fill="none" stroke="#f4efe6" stroke-width="13" stroke-linejoin="bevel"/>${[
    [318, 280, -18],
    [314, 400, 14],
  ]
    .map(
      ([x, y, turn]) =>
        `<g transform="translate(${x} ${y}) rotate(${turn})"><rect x="-92" y="-25" width="184" height="50" rx="25" fill="#f0bd8e"/><rect x="-32" y="-25" width="64" height="50" fill="#e0a473"/>${repeat(6, (i) => disc(-20 + (i % 3) * 20, i < 3 ? -9 : 9, 3, '#b87d4f'))}</g>`,
    )
    .join('')}`,
);

/**
 * The six waves grow from 5 to 10 in width and from 0.35 to 0.85 in opacity towards the bottom, so
 * the nearest look strongest. They come before the boat, which covers them.
 */
const paperBoat = print(
  138,
  `${soft}${ground('#1d6fe0')}${repeat(6, (i) => `<path d="M-40 ${420 + i * 44}q40-30 80 0t80 0 80 0 80 0 80 0 80 0 80 0 80 0 80 0" fill="none" stroke="#8fd0ff" stroke-width="${5 + i}" opacity="${0.35 + i * 0.1}"/>`)}<path d="M110 330H530L450 446H190z" fill="#fff"/><path d="M320 150L444 330H196z" fill="#f1f4fa"/><path d="M320 150L320 330H444z" fill="#cdd8ea"/><path d="M110 330L320 330 190 446z" fill="#e3eaf5"/><path d="M530 330L320 330 450 446z" fill="#c3d0e6"/><path d="M210 390l20 12M250 376l26 14M300 392l20 12" stroke="#9db0d0" stroke-width="4"/>`,
);

/**
 * The same outline serves as clip and as a blurred stroke. Because the stroke is drawn inside the
 * clipped group, only its inner half shows, as a shadow along the edge of the hole.
 */
const keyhole = print(
  139,
  `${soft}<defs><linearGradient id="s" x2="0" y2="1">${stops('#2a8df0', '#bfe8ff')}</linearGradient><clipPath id="k"><path d="M320 130a112 112 0 0 1 66 202L440 540H200L254 332A112 112 0 0 1 320 130z"/></clipPath></defs>${ground('#d62a20')}<g clip-path="url(#k)"><rect width="640" height="640" fill="url(#s)"/>${[
    [260, 250, 1],
    [390, 330, 0.8],
    [290, 450, 1.25],
  ]
    .map(
      ([x, y, size]) =>
        `<g transform="translate(${x} ${y}) scale(${size})" fill="#fff"><circle r="34"/><circle cx="36" cy="10" r="26"/><circle cx="-36" cy="12" r="24"/><rect x="-56" y="10" width="116" height="26" rx="13"/></g>`,
    )
    .join(
      '',
    )}<path d="M320 130a112 112 0 0 1 66 202L440 540H200L254 332A112 112 0 0 1 320 130z" fill="none" stroke="#4a0a06" stroke-width="34" opacity=".6" filter="url(#b8)"/></g>`,
);

/**
 * One wing is described and drawn a second time mirrored around x = 320, so the spot at 560 also
 * appears at 80. The gradient is centred on that axis in user space, which keeps both sides alike
 * and lets the colour run on from upper to lower wing. The body comes last and hides the seam.
 */
const butterfly = print(
  140,
  `<defs><radialGradient id="w" cx="320" cy="330" r="300" gradientUnits="userSpaceOnUse">${stops('#ffd23c', '#ff7a1f@.5', '#c9230f')}</radialGradient></defs>${ground('#101018')}${[
    1, -1,
  ]
    .map(
      (side) =>
        `<g transform="translate(320 0) scale(${side} 1) translate(-320 0)"><path d="M330 300C370 160 500 70 596 110 620 240 520 350 336 340z" fill="url(#w)"/><path d="M332 350C420 350 520 400 520 480 470 570 360 530 328 390z" fill="url(#w)"/><g fill="none" stroke="#101018" stroke-width="11" stroke-linecap="round"><path d="M334 320Q440 240 590 116M334 326Q450 300 566 250M334 360Q420 400 500 500M334 356Q430 380 516 440M430 250Q440 180 500 100"/></g>${[
          [560, 132],
          [586, 170],
          [572, 214],
          [500, 512],
          [512, 470],
          [460, 534],
        ]
          .map(([x, y]) => disc(x, y, 8, '#fff3d0'))
          .join('')}</g>`,
    )
    .join(
      '',
    )}<path d="M320 250q16 30 12 110t-12 110q-8-30-12-110t12-110z" fill="#f4e4c0"/><path d="M318 254Q300 190 262 170M322 254Q340 190 378 170" fill="none" stroke="#f4e4c0" stroke-width="5" stroke-linecap="round"/>`,
);

/**
 * Bars are 43 wide but 42 apart, and the overlap prevents hairline gaps. They reach from 126 to
 * 421, slightly beyond the inner edge of the bezel at 127 and 419, so the bezel has to be painted
 * after them.
 */
const television = print(
  141,
  `${soft}${ground('#f08a3c')}<path d="M220 60L320 170 440 40" fill="none" stroke="#2a1c16" stroke-width="9" stroke-linecap="round"/>${disc(220, 60, 12, '#2a1c16')}${disc(440, 40, 12, '#2a1c16')}<ellipse cx="330" cy="566" rx="240" ry="18" fill="#8a3f10" opacity=".6" filter="url(#b8)"/><path d="M170 530l-20 40M480 530l20 40" stroke="#2a1c16" stroke-width="16" stroke-linecap="round"/><rect x="78" y="160" width="484" height="380" rx="46" fill="#5b2c1a"/><rect x="108" y="192" width="330" height="316" rx="60" fill="#12131a"/><g>${[
    ['#f4f4f0', 0],
    ['#ffe14a', 1],
    ['#35d0d8', 2],
    ['#45c84a', 3],
    ['#d84ad0', 4],
    ['#e8322a', 5],
    ['#2a3fe0', 6],
  ]
    .map(
      ([colour, i]) =>
        `<rect x="${126 + i * 42}" y="222" width="43" height="${i === 0 || i === 6 ? 256 : 256}" fill="${colour}"/>`,
    )
    .join(
      '',
    )}</g><rect x="108" y="192" width="330" height="316" rx="60" fill="none" stroke="#12131a" stroke-width="38"/>${disc(500, 250, 30, '#e8c9a0')}${disc(500, 340, 30, '#e8c9a0')}<path d="M500 250l14-18M500 340l-8-22" stroke="#2a1c16" stroke-width="7"/>${repeat(5, (i) => `<path d="M468 ${404 + i * 20}h64" stroke="#2a1c16" stroke-width="7"/>`)}`,
);

/**
 * The rind, pale layer and flesh are half discs of radius 170, 154 and 138 around the same centre.
 * Painted from large to small, they leave two bands 16 wide. The last number of each slice scales
 * it as a whole, seeds and shadow included.
 */
const watermelon = print(
  142,
  `${soft}${ground('#ffd9e4')}${[
    [190, 210, -20, 1],
    [470, 430, 150, 0.92],
    [180, 520, 70, 0.62],
    [500, 150, 200, 0.6],
  ]
    .map(
      ([x, y, turn, size]) =>
        `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"><path d="M-170 -50H170A170 170 0 0 1 -170 -50z" transform="translate(8 18)" fill="#c77a95" opacity=".5" filter="url(#b8)"/><path d="M-170 -50H170A170 170 0 0 1 -170 -50z" fill="#1f7a3a"/><path d="M-154 -50H154A154 154 0 0 1 -154 -50z" fill="#e9f5c4"/><path d="M-138 -50H138A138 138 0 0 1 -138 -50z" fill="#ff3b4e"/>${[
          [-80, -10],
          [-30, -22],
          [26, -14],
          [80, -22],
          [-44, 36],
          [10, 40],
          [56, 20],
        ]
          .map(([a, b]) => `<ellipse cx="${a}" cy="${b}" rx="6" ry="10" fill="#1c1016"/>`)
          .join('')}</g>`,
    )
    .join('')}`,
);

/**
 * Pickets are 40 wide and 56 apart, so the sky shows through 16 wide gaps above the solid strip at
 * y = 520. Cat and fence share one colour and merge into a silhouette; the eyes repeat the ground
 * colour to look like holes.
 */
const cat = print(
  143,
  `${soft}${ground('#f2b51d')}${disc(430, 190, 116, '#fff1c9')}<path d="M0 520H640V640H0z" fill="#17141c"/>${repeat(12, (i) => `<path d="M${i * 56 + 4} 640V500l20-30 20 30V640z" fill="#17141c"/>`)}<path d="M250 500Q230 400 262 330 240 300 250 236L286 262Q310 252 334 262L370 236Q382 300 358 330 400 400 386 500z" fill="#17141c"/><path d="M384 486Q460 500 470 430 474 384 500 380" fill="none" stroke="#17141c" stroke-width="24" stroke-linecap="round"/><path d="M278 296q12-12 22 0-10 10-22 0zM322 296q12-12 22 0-12 10-22 0z" fill="#f2b51d"/>`,
);

/**
 * Both lips meet at the corners (40, 330) and (600, 330) and in the middle at (320, 320), so
 * moving one of these points means editing both paths. The dark opening follows, then teeth and
 * tongue on top of it.
 */
const lips = print(
  144,
  `${soft}${ground('#e8452c')}<path d="M40 330Q190 170 320 250 450 170 600 330 460 300 320 320 180 300 40 330z" fill="#7a0f1c"/><path d="M40 330Q180 300 320 320 460 300 600 330 480 520 320 520T40 330z" fill="#7a0f1c"/><path d="M110 326Q220 300 320 316 420 300 530 326 440 420 320 420T110 326z" fill="#14080c"/><path d="M150 322Q240 304 320 318 400 304 490 322L470 352Q400 340 320 344 240 340 170 352z" fill="#fffaf0"/><path d="M210 412Q250 366 320 388 390 366 430 412 380 424 320 424T210 412z" fill="#ff7a8a"/><path d="M150 260q70-50 120-30M170 440q60 40 130 46" fill="none" stroke="#ff9a8a" stroke-width="12" stroke-linecap="round"/>`,
);

/**
 * Pips are given as grid steps of -1, 0 or 1 and multiplied by 58, so [-1, 1] lands at (-58, 58)
 * from the centre of the die. One die shows five and the other three.
 */
const dicePair = print(
  145,
  `${soft}${ground('#0c6b46')}${[
    [
      210,
      250,
      -14,
      [
        [0, 0],
        [-1, -1],
        [1, 1],
        [1, -1],
        [-1, 1],
      ],
    ],
    [
      430,
      410,
      19,
      [
        [0, 0],
        [-1, -1],
        [1, 1],
      ],
    ],
  ]
    .map(
      ([x, y, turn, pips]) =>
        `<g transform="translate(${x} ${y}) rotate(${turn})"><rect x="-100" y="-86" width="220" height="220" rx="40" fill="#03301e" opacity=".7" filter="url(#b8)"/><rect x="-110" y="-110" width="220" height="220" rx="40" fill="#f8f2e4"/><path d="M-110 60V70a40 40 0 0 0 40 40H70a40 40 0 0 0 40-40V60a40 40 0 0 1-40 30H-70a40 40 0 0 1-40-30z" fill="#d9cfba"/>${pips.map(([a, b]) => disc(a * 58, b * 58, 21, '#d81f2c')).join('')}</g>`,
    )
    .join('')}`,
);

/**
 * The corner letter and its small spade are drawn again after a half turn around (321, 319), the
 * centre of the card. Moving or resizing the card means moving that point too.
 */
const ace = print(
  146,
  `${soft}${ground('#2a2350')}<g transform="rotate(9 320 320)"><rect x="154" y="70" width="350" height="510" rx="34" transform="translate(12 18)" fill="#0c0824" opacity=".7" filter="url(#b8)"/><rect x="146" y="64" width="350" height="510" rx="34" fill="#fbf6ea"/><path d="M321 212c60 70 120 110 112 172-6 50-66 58-94 22 2 34 12 52 30 62H273c18-10 28-28 30-62-28 36-88 28-94-22-8-62 52-102 112-172z" fill="#15121c"/>${[0, 180].map((turn) => `<g transform="rotate(${turn} 321 319)"><path d="M188 132l-18 50h10l4-12h16l4 12h10l-18-50zm4 14l5 16h-10zM192 196c10 12 20 19 19 30-1 9-12 10-16 4l3 11h-12l3-11c-4 6-15 5-16-4-1-11 9-18 19-30z" fill="#15121c"/></g>`).join('')}</g>`,
);

/**
 * The eight lines thin from 13 to 6 on the way down, and the odd ones are 20 shorter at each end.
 * The sun reaches down to y = 400, so the first line, at 386, crosses it.
 */
const seaLines = print(
  147,
  `${soft}${ground('#ece3cf')}${disc(320, 250, 150, '#e5472f')}${repeat(8, (i) => `<path d="M${60 + (i % 2) * 20} ${386 + i * 30}Q${200} ${360 + i * 30} 320 ${386 + i * 30}T${580 - (i % 2) * 20} ${386 + i * 30}" fill="none" stroke="#1f3a5a" stroke-width="${13 - i}" stroke-linecap="round"/>`)}`,
);

/**
 * Each scale is four discs from large to small, alternating blue with the ground colour to form
 * rings. Rows are 42 apart while the discs are 88 across, so each row covers the lower half of the
 * one above; drawing from the bottom up would turn the pattern over. Odd rows move 46, half the
 * spacing.
 */
const wave = print(
  148,
  `${ground('#f3e6cc')}${disc(470, 180, 70, '#e0492f')}${repeat(9, (row) =>
    repeat(9, (i) => {
      const [x, y] = [i * 92 - 46 + (row % 2) * 46, 330 + row * 42];
      return [44, 33, 22, 11].map((r, k) => disc(x, y, r, k % 2 ? '#f3e6cc' : '#173f73')).join('');
    }),
  )}`,
);

/**
 * The blurred glow comes before cap and glass, otherwise it would tint them. The cord ends at 150
 * and the cap starts at 146, so no gap shows between them.
 */
const bulb = print(
  149,
  `${soft}${ground('#1a1a22')}<path d="M320 0V150" stroke="#0a0a0e" stroke-width="12"/>${disc(320, 350, 230, '#ffcf4a', 'opacity=".35" filter="url(#b20)"')}<path d="M276 146h88v66h-88z" fill="#c98a2a"/><path d="M276 162h88M276 180h88M276 198h88" stroke="#7a4e10" stroke-width="6"/><path d="M284 212Q280 260 236 300a120 120 0 1 0 168 0Q360 260 356 212z" fill="#ffe27a"/><path d="M300 214V330L284 372 306 352 320 384 334 352 356 372 340 330V214" fill="none" stroke="#fffbe0" stroke-width="7" stroke-linejoin="round"/><path d="M236 350a90 90 0 0 0 30 84" fill="none" stroke="#fff" stroke-width="14" stroke-linecap="round" opacity=".8"/>`,
);

/**
 * The minus signs before the blade heights are plain text in the path, so the numbers after them
 * must stay positive; they run from 30 to 78 and from 56 to 104. The remainders by 3, 4 and 5
 * drift apart, which keeps neighbouring blades from looking equal. The small dots stay at least 10
 * from the sides.
 */
const mushrooms = print(
  150,
  `${soft}${ground('#163a2c')}${[
    [230, 560, 1.25, '#e8352a'],
    [450, 590, 0.85, '#ff8a2a'],
    [90, 600, 0.6, '#ff8a2a'],
  ]
    .map(
      ([x, y, size, colour]) =>
        `<g transform="translate(${x} ${y}) scale(${size})"><path d="M-34 40Q-20 -60 -30 -160H30Q22 -60 40 40z" fill="#f6ecd4"/><path d="M-60 -150H60L44 -126H-44z" fill="#d8c49a"/><path d="M-150 -150Q-140 -330 0 -336T150 -150Q80 -130 0 -130T-150 -150z" fill="${colour}"/>${[
          [-80, -210, 20],
          [-10, -270, 26],
          [66, -220, 22],
          [0, -176, 15],
          [-110, -168, 12],
          [112, -170, 12],
        ]
          .map(([a, b, r]) => `<ellipse cx="${a}" cy="${b}" rx="${r}" ry="${r * 0.8}" fill="#fff7e4"/>`)
          .join('')}</g>`,
    )
    .join(
      '',
    )}${repeat(24, (i) => `<path d="M${i * 29} 650q${(i % 5) * 5 - 10} -${30 + (i % 4) * 16} ${(i % 3) * 12 - 10} -${56 + (i % 5) * 12}" fill="none" stroke="#3f8a5a" stroke-width="8" stroke-linecap="round"/>`)}${repeat(14, (i) => disc(((i * 191) % 620) + 10, ((i * 83) % 260) + 20, 4, '#f4f59a'))}`,
);

/**
 * Six petals are one ellipse turned in steps of 60 degrees around (320, 148), and the smaller disc
 * then covers their inner ends. The strip of soil starts at 556 and hides the foot of the trunk,
 * which ends at 560.
 */
const cactus = print(
  151,
  `${soft}${ground('#ffb59a')}${disc(320, 300, 210, '#ff6f52')}<path d="M270 560V200a50 50 0 0 1 100 0V560z" fill="#0f5a46"/><path d="M280 430H230Q160 430 160 360V300a30 30 0 0 1 60 0v50q0 20 20 20h40zM360 370h50q20 0 20-20V250a30 30 0 0 1 60 0V360q0 70-70 70H360z" fill="#0f5a46"/>${repeat(3, (i) => `<path d="M${296 + i * 24} 200V556" stroke="#4fb08a" stroke-width="5" stroke-dasharray="3 16" stroke-linecap="round"/>`)}${disc(320, 148, 20, '#ffe14a')}${repeat(6, (i) => `<ellipse cx="320" cy="126" rx="9" ry="20" fill="#ff3d7a" transform="rotate(${i * 60} 320 148)"/>`)}${disc(320, 148, 9, '#ffe14a')}<path d="M0 556H640V640H0z" fill="#8a2f2a"/>`,
);

/**
 * The lower edge of the water repeats the points of the bag, from (500, 440) round to (140, 440),
 * so the two must change together. The shadow has its own copy of the bag's outline.
 */
const goldfish = print(
  152,
  `${soft}${ground('#e9eef4')}<path d="M200 150Q320 190 440 150L410 210Q520 300 500 440 480 570 320 576 160 570 140 440 120 300 230 210z" transform="translate(12 16)" fill="#8c9cb4" opacity=".5" filter="url(#b8)"/><path d="M230 210Q120 300 140 440 160 570 320 576 480 570 500 440 520 300 410 210z" fill="#cfe6f4"/><path d="M158 350Q240 330 320 350T484 350Q506 400 500 440 480 570 320 576 160 570 140 440 134 400 158 350z" fill="#7cc4ea"/><path d="M196 120Q250 180 230 210H410Q390 180 444 120 400 150 372 116 346 156 320 116 294 156 268 116 240 150 196 120z" fill="#dfeaf2"/><path d="M226 204Q320 228 414 204" fill="none" stroke="#e5352b" stroke-width="12"/><path d="M240 460Q290 400 360 440L410 404Q400 450 414 500L360 476Q290 516 240 460z" fill="#ff6a1f"/>${disc(272, 454, 8, '#14121a')}<path d="M184 300Q160 380 172 450" fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round"/>${disc(226, 410, 7, '#fff')}${disc(214, 384, 5, '#fff')}`,
);

/**
 * The plane in the third row, fourth column, at (443, 324), is turned 150 degrees and not -30, so
 * it flies exactly against the others. `red` marks this one, although it is painted nearly black.
 */
const planes = print(
  153,
  `${ground('#ff5f4a')}${repeat(5, (row) =>
    repeat(5, (i) => {
      const red = row === 2 && i === 3;
      return `<g transform="translate(${74 + i * 123} ${80 + row * 122}) rotate(${red ? 150 : -30})"><path d="M-38 26L46 0-38 -26-22 0z" fill="${red ? '#1a1a2a' : '#fff4e6'}"/><path d="M-22 0H46L-38 26z" fill="#000" opacity=".14"/></g>`;
    }),
  )}`,
);

/**
 * The court starts at y = -40, above the picture, so its far end is cut off and no closing line
 * shows at the top. The ball's shadow lies 8 right and 14 down and has to be drawn first.
 */
const court = print(
  154,
  `${soft}${ground('#c8532c')}<rect x="70" y="-40" width="500" height="560" fill="#2f6fa8"/><g fill="none" stroke="#fbf6ea" stroke-width="9"><path d="M70 -40V520H570V-40M70 250H570M320 250V-40M150 -40V520M490 -40V520"/></g>${disc(412, 386, 20, '#1a2f50', 'opacity=".6" filter="url(#b3)"')}${disc(404, 372, 21, '#dcf03a')}`,
);

/**
 * Seven stripes of 52 with gaps of 38 run from 24 to 616, which leaves equal margins. The walkers
 * are seen from above, and their groups are moved but not turned, so all shadows fall the same
 * way.
 */
const crossing = print(
  155,
  `${soft}${ground('#3b3d45')}${repeat(7, (i) => `<rect x="${24 + i * 90}" y="150" width="52" height="340" fill="#f3f0e6"/>`)}${[
    [250, 330, '#ffc02a'],
    [400, 250, '#e5352b'],
    [120, 400, '#2aa7c9'],
  ]
    .map(
      ([x, y, colour]) =>
        `<g transform="translate(${x} ${y})"><path d="M0 0L130 66" stroke="#17181d" stroke-width="34" stroke-linecap="round" opacity=".6" filter="url(#b3)"/><ellipse rx="32" ry="20" fill="${colour}"/>${disc(0, 0, 14, '#2a1a14')}</g>`,
    )
    .join('')}`,
);

/**
 * The glass is painted twice: a faint filling under the drink and an outline over it. The upper
 * corners of the drink lie close to the sloping sides, so a different level needs new x values.
 * The green disc sits on the line of the stick, which is near y = 183 at x = 352.
 */
const cocktail = print(
  156,
  `${soft}${ground('#2b0f3d')}<ellipse cx="320" cy="590" rx="130" ry="14" fill="#12041c" filter="url(#b8)"/><path d="M120 130H520L336 350V560H304V350z" fill="#ffd9f0" opacity=".25"/><path d="M172 190H468L336 346H304z" fill="#ff4f8b"/><path d="M172 190H468L440 224H200z" fill="#ff86ae"/><path d="M120 130H520L336 350V560M120 130L304 350V560" fill="none" stroke="#ffe9f6" stroke-width="8" stroke-linejoin="round"/><path d="M230 588Q250 562 304 556H336Q390 562 410 588z" fill="#ffe9f6"/><path d="M250 280L470 70" stroke="#ffe9f6" stroke-width="7" stroke-linecap="round"/>${disc(352, 180, 27, '#7fbf3a')}${disc(360, 174, 9, '#e5352b')}`,
);

/**
 * The 13 blades turn from -78 to 78 degrees around (320, 520). Each is about 9 degrees wide at
 * steps of 13, so the ground shows between them. An odd number of blades gives both ends the same
 * pale colour.
 */
const fan = print(
  157,
  `${soft}${ground('#12353d')}${repeat(13, (i) => `<g transform="rotate(${-78 + i * 13} 320 520)"><path d="M320 520L290 150Q320 120 350 150z" fill="${i % 2 ? '#ff6f4a' : '#ffe1b8'}"/></g>`)}${disc(320, 520, 34, '#12353d')}${disc(320, 520, 14, '#ffe1b8')}<path d="M320 520q10 60-6 120" stroke="#ff6f4a" stroke-width="9" fill="none"/>`,
);

/**
 * The filter applies to the group and not to the ground, so only the shapes are affected and the
 * background keeps its straight border. The snow uses the ground colour and has to follow it. The
 * seed 8 belongs to the filter and is separate from the grain's 158.
 */
const peaks = print(
  158,
  `<defs>${fray('f', { size: 0.04, depth: 5, seed: 8 })}</defs>${ground('#f2e9da')}<g filter="url(#f)"><path d="M60 470L250 120 360 330 420 240 590 470z" fill="#20304f"/><path d="M250 120L306 226 268 212 246 250 214 216 192 226zM420 240L456 292 430 286 414 306 396 284z" fill="#f2e9da"/><path d="M60 470H590V520H60z" fill="#c8402c"/>${repeat(9, (i) => `<path d="M${88 + i * 58} 520l-26 60h52z" fill="#2f6a4f"/>`)}${disc(470, 130, 44, '#e8a52a')}</g>`,
);

/**
 * Stroke settings sit on the group and pass to its paths. The red disc stays outside, because
 * inside it would inherit the dark outline.
 */
const rose = print(
  159,
  `${ground('#f6f2ea')}<g fill="none" stroke="#1b1a24" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"><path d="M318 246c-30-10-34-50 4-54 44-4 56 46 22 66-46 26-98-12-84-64 14-56 96-72 134-26 40 48 8 122-60 130-76 8-130-52-112-122M394 168c50 10 72 66 46 112-24 44-76 60-120 56-50-4-96-40-98-84"/><path d="M322 338c-6 80 14 150-4 250M318 440c40-60 96-70 130-52-20 46-72 68-128 62M314 500c-40-50-92-54-122-30 24 40 74 54 120 40"/></g>${disc(318, 222, 9, '#e5352b')}`,
);

/**
 * Each moon is lit by an outer half circle and a second arc back to the top, whose width is
 * `flat`. It runs from 72 (nothing lit) through 0 (half) to -72 (full), and its sign decides to
 * which side the arc bends. For i = 1, `lit` is about 0.38 and `flat` about 17, a crescent; for i
 * = 2 it is about -30, more than half. From i = 4 on, `right` is 0 and the light moves to the left
 * side.
 */
const moonPhases = print(
  160,
  `${ground('#161320')}${repeat(9, (i) => {
    const [x, y] = [130 + (i % 3) * 190, 130 + Math.floor(i / 3) * 190];
    const lit = Math.sin((i / 8) * Math.PI);
    const flat = n(72 * (1 - 2 * lit));
    const right = i < 4 ? 1 : 0;
    return `${disc(x, y, 72, '#2b2638')}<path d="M${x} ${y - 72}A72 72 0 0 ${right} ${x} ${y + 72}A${Math.abs(flat)} 72 0 0 ${flat > 0 ? 1 - right : right} ${x} ${y - 72}z" fill="#f2e6c4"/>`;
  })}`,
);

/**
 * Ten points alternate between radius 118 and 50, in steps of a tenth of a turn, and so form a
 * star with five tips. The stripes start 13 apart and spread towards the right; the star is
 * painted last, over their starting ends.
 */
const comet = print(
  161,
  `${soft}${ground('#0f1030')}${repeat(60, (i) => disc((i * 149) % 640, (i * 89) % 640, 1 + (i % 3), '#dfe4ff', 'opacity=".7"'))}${['#ff3d5a', '#ff8a2a', '#ffe04a', '#4ad9a8', '#4a9aff'].map((colour, i) => `<path d="M${196 + i * 13} ${430 + i * 13}L${640 + i * 20} ${-14 + i * 18}" stroke="${colour}" stroke-width="19"/>`).join('')}<path d="M${Array.from({ length: 10 }, (_, i) => `${n(210 + Math.cos((i * Math.PI) / 5 - 1.2) * (i % 2 ? 50 : 118))} ${n(440 + Math.sin((i * Math.PI) / 5 - 1.2) * (i % 2 ? 50 : 118))}`).join('L')}Z" fill="#fff6d8"/>`,
);

/**
 * Each fruit has its own dice, seeded with 162 plus its index, so a change to one does not alter
 * the turn of the others. Odd rows move 90 to the right. Indexes 1, 5 and 9 are cut open, with
 * eight segments turned 45 degrees apart.
 */
const lemons = print(
  162,
  `${soft}${ground('#2d7bd6')}${repeat(12, (i) => {
    const { between } = dice(162 + i);
    const [x, y] = [80 + (i % 3) * 232 + (Math.floor(i / 3) % 2) * 90 - 30, 70 + Math.floor(i / 3) * 166];
    const turn = n(between(-60, 60));
    return i % 4 === 1
      ? `<g transform="translate(${x} ${y}) rotate(${turn})">${disc(0, 0, 74, '#f7c81f')}${disc(0, 0, 64, '#fff8dc')}${repeat(8, (k) => `<path d="M0 0L-19 -54Q0 -62 19 -54z" fill="#ffdf5a" transform="rotate(${k * 45})"/>`)}</g>`
      : `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M-104 0Q-90 -20 -76 -28 0 -92 76 -28 90 -20 104 0 90 20 76 28 0 92 -76 28 -90 20 -104 0z" fill="#ffd62e"/><path d="M-50 -26Q0 -60 44 -34" fill="none" stroke="#fff3a8" stroke-width="10" stroke-linecap="round"/><path d="M-74 30Q0 92 76 28 30 56 -74 30z" fill="#eab010"/></g>`;
  })}`,
);

/**
 * The seventh match stands 50 higher, with a dark head. The cover starts at y = 250 and hides the
 * lower ends of the sticks, at 340 and for the raised one at 290, so it must be drawn after them;
 * raising a match by more than 90 would bare its end.
 */
const matchbook = print(
  163,
  `${soft}${ground('#0e3f5c')}<g transform="rotate(-8 320 320)"><rect x="150" y="180" width="350" height="370" rx="10" transform="translate(12 16)" fill="#04202f" opacity=".7" filter="url(#b8)"/>${repeat(10, (i) => `<g transform="translate(${172 + i * 33} ${i === 6 ? 60 : 110})"><rect width="19" height="230" fill="#e9cfa0"/><ellipse cx="9.5" cy="4" rx="13" ry="20" fill="${i === 6 ? '#17131a' : '#e3342a'}"/></g>`)}<rect x="150" y="250" width="350" height="300" rx="8" fill="#f3ead6"/><rect x="150" y="510" width="350" height="24" fill="#4a3a34"/>${disc(325, 380, 84, '#e3342a')}<path d="M325 310l17 48 51 2-41 31 15 49-42-29-42 29 15-49-41-31 51-2z" fill="#f3ead6"/></g>`,
);

/**
 * `collection.mjs` takes the values of this object in the order written here, so the order of the
 * names decides where the drawings land among the covers. A new drawing shows up only once it is
 * listed.
 */
export const drawings = {
  friedEgg,
  ghost,
  shades,
  umbrellas,
  wires,
  ladder,
  brokenHeart,
  paperBoat,
  keyhole,
  butterfly,
  television,
  watermelon,
  cat,
  lips,
  dicePair,
  ace,
  seaLines,
  wave,
  bulb,
  mushrooms,
  cactus,
  goldfish,
  planes,
  court,
  crossing,
  cocktail,
  fan,
  peaks,
  rose,
  moonPhases,
  comet,
  lemons,
  matchbook,
};
