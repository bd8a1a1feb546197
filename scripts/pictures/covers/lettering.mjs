/*
 * Each cover here is SVG text laid over a 640 by 640 ground, later shapes on top of earlier ones.
 * The markup, letter outlines included, is put together once when the module loads, because it is
 * passed to print as a finished argument. What print hands back is an async function, and
 * engraving and graining wait until that is called. Words go through set, which yields path data,
 * so lettering can be filled, stroked, clipped or filtered like any other shape. Filter and
 * gradient ids are looked up inside a single sheet, so a drawing must carry the defs it refers to.
 */
import { dice } from '../kit/chance.mjs';
import { engrave, grain } from '../kit/plate.mjs';
import { set, type } from '../kit/type.mjs';
import { blur, fray, n, repeat, sheet } from '../kit/vector.mjs';

/** Prints a drawing. Words on these covers belong to the things shown, never to the song's title. */
const print =
  (seed, drawing, speck = 0.02) =>
  async () =>
    grain(await engrave(sheet(drawing)), speck, seed);
/**
 * Has to come before the visible shapes of a drawing: SVG paints in document order, and this
 * opaque square would hide whatever precedes it.
 */
const ground = (colour) => `<rect width="640" height="640" fill="${colour}"/>`;
/**
 * The options go to set untouched. Covers that leave out `as`, such as stereo and volume, depend
 * on the default face of set.
 */
const line = (text, colour, how) => `<path fill="${colour}" d="${set(text, how)}"/>`;
/**
 * Strokes one outline three times, from a broad blurred band to a thin bright core, so the wide
 * strokes must come first. It refers to b24 and b6, so the drawing has to include blurs as well.
 */
const glow = (path, colour, core = '#fff') =>
  `<g fill="none" stroke-linejoin="round"><path d="${path}" stroke="${colour}" stroke-width="26" opacity=".5" filter="url(#b24)"/><path d="${path}" stroke="${colour}" stroke-width="10" opacity=".8" filter="url(#b6)"/><path d="${path}" stroke="${core}" stroke-width="3.4"/></g>`;
/**
 * Shared filter definitions. A drawing that uses url(#b3), url(#b6), url(#b12) or url(#b24) must
 * contain this string.
 */
const blurs = `<defs>${blur('b3', 3)}${blur('b6', 6)}${blur('b12', 12)}${blur('b24', 24)}</defs>`;

const ampersand = print(
  101,
  ground('#f1e9da') + line('&', '#d8321f', { as: type.serif, x: 320, y: 560, width: 560, from: 'middle' }),
);

/**
 * Six copies of the word, 98 units apart: the baselines run from 116 down to 116 + 5 * 98 = 606,
 * just inside the lower edge.
 */
const stereo = print(
  102,
  ground('#14121c') +
    ['#ff3d2e', '#ff7a1f', '#ffc02e', '#f6efe0', '#58c7b4', '#2a7fd6']
      .map((ink, i) => line('STEREO', ink, { x: 32, y: 116 + i * 98, width: 576 }))
      .join(''),
);

/**
 * The big number starts at x -24, outside the ground, so its left side is meant to touch or cross
 * the edge.
 */
const fortyFive = print(
  103,
  `${ground('#ffb7c9')}${line('45', '#c1122f', { as: type.slab, x: -24, y: 520, size: 560, gap: -0.05 })}${line('REVOLUTIONS PER MINUTE', '#c1122f', { as: type.narrow, x: 34, y: 604, width: 572 })}`,
);

/**
 * The frame repeats the recipe of glow by hand with two strokes, since its inner line is thicker
 * than the core glow would give. The 13 background lines are 52 apart and end at y 624.
 */
const openSign = print(
  104,
  `${blurs}${ground('#170a1c')}${repeat(13, (i) => `<path d="M0 ${i * 52}H640" stroke="#24102c" stroke-width="3"/>`)}<rect x="96" y="170" width="448" height="300" rx="60" fill="none" stroke="#25d9ff" stroke-width="26" opacity=".5" filter="url(#b24)"/><rect x="96" y="170" width="448" height="300" rx="60" fill="none" stroke="#c9f8ff" stroke-width="6"/>${glow(set('open', { as: type.script, x: 320, y: 366, size: 176, from: 'middle' }), '#ff3d7f', '#ffe9f0')}`,
);

const hello = print(
  105,
  ground('#ff5a2b') + line('hi.', '#fff4e4', { as: type.wide, x: 46, y: 592, size: 74 }),
  0.026,
);

/**
 * Rows 1, 4 and 7 are pink. Even rows start at -38 and odd rows at 26, so a 652 wide line
 * overshoots the left or the right edge in turn. The last baseline, 70 + 8 * 72 = 646, lies just
 * below the sheet.
 */
const loud = print(
  106,
  ground('#f5d90a') +
    repeat(9, (i) =>
      line('PLAY LOUD', i % 3 === 1 ? '#e0186c' : '#17151c', {
        as: type.narrow,
        x: i % 2 ? 26 : -38,
        y: 70 + i * 72,
        width: 652,
        tall: 0.56,
      }),
    ),
);

/**
 * The centre hole is no real opening but a circle in the ground colour, so the two blues must
 * change together. The shadow is the same 262 radius disc moved by 16 and 24. Each handwritten
 * line has its own rotation.
 */
const demo = print(
  107,
  `${blurs}<defs><linearGradient id="d" x2="1" y2="1"><stop stop-color="#f2f4f7"/><stop offset=".3" stop-color="#c6cdd8"/><stop offset=".42" stop-color="#f8e8ff"/><stop offset=".5" stop-color="#d8fff0"/><stop offset=".62" stop-color="#c3cad6"/><stop offset="1" stop-color="#eef1f5"/></linearGradient></defs>${ground('#2b57e8')}<circle cx="336" cy="344" r="262" fill="#10247a" opacity=".6" filter="url(#b12)"/><circle cx="320" cy="320" r="262" fill="url(#d)"/><circle cx="320" cy="320" r="250" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="3"/><circle cx="320" cy="320" r="84" fill="#dfe4ec" stroke="#aab3c2" stroke-width="4"/><circle cx="320" cy="320" r="38" fill="#2b57e8"/><g transform="rotate(-7 320 190)">${line('demo 3 (final)', '#14162a', { as: type.marker, x: 320, y: 190, size: 56, from: 'middle' })}</g><g transform="rotate(-4 320 500)">${line("don't lose!!", '#d01c3a', { as: type.marker, x: 322, y: 486, size: 40, from: 'middle' })}</g>`,
);

/**
 * Both side arcs use sweep flag 0, which makes them bite into the paper instead of bulging out.
 * Their 80 units belong to the height: 18 + 72 + 80 + 72 + 18 = 260, the same as the shadow's
 * plain rectangle. The dotted line at x 470 divides off the stub, where the number is turned by 90
 * degrees.
 */
const ticket = print(
  108,
  `${blurs}${ground('#0f6b5c')}<g transform="rotate(-14 320 320)"><g transform="translate(10 16)" fill="#06352e" opacity=".7" filter="url(#b6)"><rect x="40" y="190" width="560" height="260" rx="18"/></g><path d="M58 190H582a18 18 0 0 1 18 18v72a40 40 0 0 0 0 80v72a18 18 0 0 1-18 18H58a18 18 0 0 1-18-18v-72a40 40 0 0 0 0-80v-72a18 18 0 0 1 18-18z" fill="#ffcf4a"/><path d="M470 200V440" stroke="#a8461a" stroke-width="5" stroke-dasharray="4 13" stroke-linecap="round"/>${line('ADMIT', '#a8261a', { as: type.slab, x: 96, y: 316, width: 346 })}${line('ONE', '#a8261a', { as: type.slab, x: 96, y: 418, size: 122, gap: 0.1 })}<g transform="rotate(90 530 320)">${line('Nº 0417', '#a8261a', { as: type.mono, x: 530, y: 334, size: 46, from: 'middle' })}</g></g>`,
);

/**
 * The white dashes get their places from remainders instead of dice, so they are fixed by i alone:
 * for i = 1 the dash starts at x 97, y 519 and is 57 long. The red word ends up 8 units right of
 * the white one, 4 from its x and 4 from the translate. The dark scan lines come last because they
 * must cross everything.
 */
const tapeScreen = print(
  109,
  `${blurs}${ground('#1626d8')}<path d="M0 500H640V540H0z" fill="#fff" opacity=".16" filter="url(#b3)"/>${repeat(14, (i) => `<path d="M${(i * 97) % 600} ${506 + ((i * 13) % 30)}h${20 + ((i * 37) % 70)}" stroke="#fff" stroke-width="3" opacity=".8"/>`)}<g opacity=".6" transform="translate(4 0)">${line('PLAY', '#ff4a6a', { as: type.mono, x: 56, y: 122, size: 74 })}</g>${line('PLAY', '#fff', { as: type.mono, x: 52, y: 122, size: 74 })}<path d="M260 72L308 97 260 122z" fill="#fff"/>${line('SP 0:03:27', '#fff', { as: type.mono, x: 52, y: 594, size: 52 })}${repeat(64, (i) => `<path d="M0 ${i * 10}H640" stroke="#000" stroke-opacity=".2" stroke-width="4"/>`)}`,
);

/**
 * The torn edge is 24 half-teeth... of 12.5
 */
const receipt = print(
  110,
  `${blurs}${ground('#ff8fb0')}<g transform="rotate(5 320 320)"><path d="M170 -40H470V560l-25 18-25-18-25 18-25-18-25 18-25-18-25 18-25-18-25 18-25-18-25 18-25-18z" transform="translate(14 14)" fill="#b43e64" opacity=".5" filter="url(#b6)"/><path d="M170 -40H470V560l-25 18-25-18-25 18-25-18-25 18-25-18-25 18-25-18-25 18-25-18-25 18-25-18z" fill="#fffdf6"/>${[
    ['1 COFFEE', '2.40'],
    ['1 PLASTERS', '3.10'],
    ['2 ROSES', '9.00'],
    ['0 CHANGE', '0.00'],
  ]
    .map(
      ([what, price], i) =>
        line(what, '#26242c', { as: type.mono, x: 196, y: 150 + i * 50, size: 25 }) +
        line(price, '#26242c', { as: type.mono, x: 446, y: 150 + i * 50, size: 25, from: 'right' }),
    )
    .join(
      '',
    )}${line('03:12 AM', '#26242c', { as: type.mono, x: 320, y: 74, size: 34, from: 'middle' })}<path d="M196 344H446" stroke="#26242c" stroke-width="4" stroke-dasharray="9 7"/>${line('THANK YOU', '#26242c', { as: type.mono, x: 320, y: 400, size: 42, from: 'middle' })}${repeat(38, (i) => `<path d="M${200 + i * 6.4} 436V520" stroke="#26242c" stroke-width="${[2, 4.6, 3, 1.4][(i * 7) % 4]}"/>`)}</g>`,
);

/**
 * Each entry holds the letter, x, y, width, height, paper colour, ink, face and angle, in that
 * order. A scrap turns about its own middle and the letter is sized from its height: D has its
 * centre at (125, 155), its baseline at 60 + 190 * 0.76 = 204.4 and a size of 148.2. Filter f sits
 * on the paper alone, so the letter's outline isn't affected by it.
 */
const ransom = print(
  111,
  `${blurs}<defs>${fray('f', { size: 0.05, depth: 7, seed: 4 })}</defs>${ground('#20242c')}${[
    ['D', 40, 60, 170, 190, '#f4e7c8', '#111', type.gothic, -5],
    ['E', 220, 40, 140, 170, '#e5262c', '#fff', type.wide, 4],
    ['a', 372, 70, 130, 160, '#fff', '#1b49c9', type.serif, -7],
    ['R', 508, 50, 110, 180, '#ffd12e', '#111', type.slab, 6],
    ['y', 90, 330, 150, 200, '#9fd6ff', '#111', type.poster, 6],
    ['O', 250, 350, 160, 170, '#111', '#f4e7c8', type.wide, -6],
    ['u', 424, 330, 150, 200, '#ff9ac0', '#7a0f2c', type.serif, 5],
  ]
    .map(
      ([letter, x, y, w, h, paper, inked, as, turn]) =>
        `<g transform="rotate(${turn} ${x + w / 2} ${y + h / 2})"><rect x="${x + 7}" y="${y + 10}" width="${w}" height="${h}" fill="#000" opacity=".5" filter="url(#b6)"/><rect x="${x}" y="${y}" width="${w}" height="${h}" fill="${paper}" filter="url(#f)"/>${line(letter, inked, { as, x: x + w / 2, y: y + h * 0.76, size: h * 0.78, from: 'middle' })}</g>`,
    )
    .join('')}`,
);

/**
 * The dark floor is painted after the blurred green ellipse, so it cuts off the glow that spreads
 * below y 520. The reflection then goes on top and widens from 400 units to the full sheet.
 */
const exit = print(
  112,
  `${blurs}${ground('#04120a')}<ellipse cx="320" cy="250" rx="330" ry="230" fill="#0e7a3a" opacity=".55" filter="url(#b24)"/><path d="M200 0V150M440 0V150" stroke="#02160a" stroke-width="10"/><rect x="92" y="150" width="456" height="210" rx="16" fill="#0b8a42"/><rect x="92" y="150" width="456" height="210" rx="16" fill="none" stroke="#b6ffcf" stroke-width="5"/>${line('EXIT', '#eafff0', { as: type.wide, x: 320, y: 306, width: 380, from: 'middle' })}<path d="M0 520H640V640H0z" fill="#03150b"/><path d="M120 520H520L640 640H0z" fill="#0e7a3a" opacity=".35" filter="url(#b12)"/>`,
);

/**
 * The first ink lies furthest away, 36 right and 88 down, and the last one sits at the plain
 * position on top. A stroke in the ground colour keeps neighbouring layers apart.
 */
const disco = print(
  113,
  `${ground('#3a0f4a')}${['#ff3c2f', '#ff8a1f', '#ffd23c', '#4cc9a0', '#fff3dc'].map((ink, i) => `<path transform="translate(${(4 - i) * 9} ${(4 - i) * 22})" d="${set('Baby', { as: type.poster, x: 320, y: 340, width: 540, from: 'middle' })}" fill="${ink}" stroke="#3a0f4a" stroke-width="7"/>`).join('')}`,
);

/**
 * Sizes stand with the rows, but baselines come from a separate list with the same index. A new
 * row needs an entry in both, or its y is undefined.
 */
const eyeChart = print(
  114,
  `${ground('#fbfaf4')}${[
    ['E', 250],
    ['F P', 128],
    ['T O Z', 88],
    ['L P E D', 60],
    ['P E C F D', 42],
    ['E D F C Z P', 27],
  ]
    .map(([row, size], i) =>
      line(row, '#15151a', {
        as: type.slab,
        x: 320,
        y: [216, 334, 424, 494, 548, 588][i],
        size,
        from: 'middle',
      }),
    )
    .join(
      '',
    )}<path d="M60 508H580" stroke="#e5262c" stroke-width="7"/><path d="M60 606H580" stroke="#1d8a4a" stroke-width="7"/>`,
);

/**
 * Four rounded shapes stacked from the shadow up. The side ends at y 552 and the cap's body at
 * 518, which leaves 34 units of the darker side showing below.
 */
const escapeKey = print(
  115,
  `${blurs}<defs><linearGradient id="k" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#dfe2ea"/></linearGradient></defs>${ground('#ff4f3a')}<rect x="104" y="130" width="440" height="440" rx="70" fill="#7a1408" opacity=".65" filter="url(#b24)"/><rect x="92" y="96" width="456" height="456" rx="70" fill="#a9afbe"/><rect x="92" y="88" width="456" height="430" rx="70" fill="#c9cdd8"/><rect x="130" y="100" width="380" height="360" rx="52" fill="url(#k)"/>${line('esc', '#2a2c38', { as: type.wide, x: 172, y: 250, size: 100 })}`,
);

/**
 * Each row has its own dice, so a change in one row leaves the bars of the others alone. A bar
 * stops at `until` while it starts left of it, else at 586, and a remainder under 40 is swallowed.
 * In row 6 a bar that would end at 220 leaves 26, so it is stretched to 246, and the next bar
 * starts at 392, past the word. In the other rows both limits are 586, so there is no gap for a
 * word.
 */
const censored = print(
  116,
  `${ground('#ece6d8')}${repeat(11, (row) => {
    const { between } = dice(116 + row * 7);
    const y = 60 + row * 49;
    // All lines are blacked out except one word in row 6.
    const [until, after] = row === 6 ? [246, 392] : [586, 586];
    let marks = row === 6 ? line('you', '#15131a', { as: type.mono, x: 264, y: y + 30, size: 62 }) : '';
    for (let x = 54, end; x < 560; x = end + 16 >= until && end < after ? after : end + 16) {
      const stop = x < until ? until : 586;
      end = Math.min(x + between(50, 170), stop);
      if (stop - end < 40) end = stop;
      marks += `<rect x="${n(x)}" y="${y}" width="${n(end - x)}" height="34" fill="#15131a"/>`;
      if (end >= 586) break;
    }
    return marks;
  })}`,
);

/**
 * The ink list is the paper list moved on by one, so a digit never has the colour of its own
 * square. The four squares cover the sheet, which is why there is no ground.
 */
const countIn = print(
  117,
  `${['#e9432b', '#f3ead8', '#17306b', '#f2b632'].map((paper, i) => `<g transform="translate(${(i % 2) * 320} ${Math.floor(i / 2) * 320})"><rect width="320" height="320" fill="${paper}"/>${line(String(i + 1), ['#f3ead8', '#17306b', '#f2b632', '#e9432b'][i], { as: type.slab, x: 160, y: 262, size: 290, from: 'middle' })}</g>`).join('')}`,
);

/**
 * The pattern fills rows 4 to 9 of a 14 by 14 grid. Elsewhere the optional lookup gives undefined,
 * which counts as off. For i = 57, x is 1 and y is 4, the pattern has a 1 there, and the lamp is
 * lit at (78, 210). A halo is drawn just before its own lamp, so lamps that follow lie over it.
 */
const ledBoard = print(
  118,
  `${blurs}${ground('#0a0808')}${(() => {
    const rows = [
      '01110001110001',
      '10001010001001',
      '10000010001001',
      '10111010001001',
      '10001010001000',
      '01110001110001',
    ];
    return repeat(14 * 14, (i) => {
      const [x, y] = [i % 14, Math.floor(i / 14)];
      const on = rows[y - 4]?.[x] === '1';
      return `${on ? `<circle cx="${x * 44 + 34}" cy="${y * 44 + 34}" r="25" fill="#ff7a1a" opacity=".45" filter="url(#b6)"/>` : ''}<circle cx="${x * 44 + 34}" cy="${y * 44 + 34}" r="15" fill="${on ? '#ffb04a' : '#241712'}"/>`;
    });
  })()}`,
);

/**
 * The filter is on the whole group, so frame and word are roughened as one stamp. Tape and
 * cardboard lines stay outside it.
 */
const fragile = print(
  119,
  `<defs>${fray('f', { size: 0.9, depth: 5, seed: 9 })}</defs>${ground('#c59a66')}${repeat(40, (i) => `<path d="M0 ${i * 16.4}H640" stroke="#b58a56" stroke-width="${2 + (i % 3)}"/>`)}<path d="M290 0H350V640H290z" fill="#dcb888" opacity=".85"/><g transform="rotate(-11 320 320)" filter="url(#f)" opacity=".92"><rect x="62" y="208" width="516" height="214" fill="none" stroke="#b3201a" stroke-width="17"/>${line('FRAGILE', '#b3201a', { as: type.narrow, x: 320, y: 388, width: 452, from: 'middle', tall: 0.98 })}</g>`,
  0.035,
);

/**
 * The white band from y 250 to 440 splits the red card, so the first two lines need baselines
 * above 250 and the name one inside the band.
 */
const nameTag = print(
  120,
  `${blurs}${ground('#f2c53a')}<g transform="rotate(-5 320 320)"><rect x="78" y="140" width="500" height="372" rx="44" fill="#8a6206" opacity=".55" filter="url(#b12)"/><rect x="66" y="126" width="508" height="380" rx="44" fill="#d6202c"/><path d="M66 250H574V440H66z" fill="#fff"/>${line('HELLO', '#fff', { as: type.wide, x: 320, y: 200, size: 66, from: 'middle' })}${line('my name is', '#fff', { as: type.wide, x: 320, y: 236, size: 27, from: 'middle' })}${line('nobody', '#1b1b24', { as: type.marker, x: 320, y: 384, size: 112, from: 'middle' })}</g>`,
);

/**
 * 36 corners, 10 degrees apart, take radius 290 and 222 in turn, which gives a star of 18 points.
 * The first corner is at (610, 320).
 */
const sale = print(
  121,
  `${ground('#2f6bff')}<path d="M${Array.from({ length: 36 }, (_, i) => `${n(320 + Math.cos((i * Math.PI) / 18) * (i % 2 ? 222 : 290))} ${n(320 + Math.sin((i * Math.PI) / 18) * (i % 2 ? 222 : 290))}`).join('L')}Z" fill="#fff23c"/><g transform="rotate(-12 320 320)">${line('99¢', '#f0142f', { as: type.slab, x: 320, y: 398, width: 388, from: 'middle' })}</g>`,
);

/**
 * Seven white keys, each 640 / 7 or about 91.4 wide. The black keys skip 2 and 6, as on a piano
 * from C to B. The red dots sit in the middle of the third, fifth and seventh keys: 4.5 * 91.4 is
 * about 411.
 */
const keys = print(
  122,
  `${ground('#efe9dd')}${repeat(7, (i) => `<path d="M${i * 91.4} 0V640" stroke="#1a1820" stroke-width="5"/>`)}${[0, 1, 3, 4, 5].map((i) => `<path d="M${62 + i * 91.4} 0h60V400q0 10-10 10h-40q-10 0-10-10z" fill="#1a1820"/>`).join('')}<circle cx="229" cy="540" r="27" fill="#ff3d2e"/><circle cx="412" cy="540" r="27" fill="#ff3d2e"/><circle cx="594" cy="540" r="27" fill="#ff3d2e"/>`,
);

/**
 * 48 thin wedges stand 7.5 degrees apart. Their length of 480 exceeds the 453 from the centre to a
 * corner, so no end shows. The dark disc covers the crowded middle and makes room for the word.
 */
const gothicSun = print(
  123,
  `${ground('#0c0c10')}${repeat(48, (i) => `<path d="M320 320L${n(320 + Math.cos((i * Math.PI) / 24 - 0.03) * 480)} ${n(320 + Math.sin((i * Math.PI) / 24 - 0.03) * 480)}L${n(320 + Math.cos((i * Math.PI) / 24 + 0.03) * 480)} ${n(320 + Math.sin((i * Math.PI) / 24 + 0.03) * 480)}z" fill="#e8e4da" opacity="${i % 2 ? 0.9 : 0.35}"/>`)}<circle cx="320" cy="320" r="176" fill="#0c0c10"/>${line('Amen', '#e8e4da', { as: type.gothic, x: 320, y: 356, width: 300, from: 'middle' })}`,
);

/**
 * Baselines are only 96 apart at a size of 240, so the five copies overlap and merge into one
 * shape.
 */
const soSign = print(
  124,
  `${ground('#dfe6ee')}${repeat(5, (i) => line('so', '#1a2cff', { as: type.thin, x: 320, y: 190 + i * 96, size: 240, from: 'middle' }))}`,
);

/**
 * The same height appears in y and in height, so the bars all stand on y 360. The added 12 keeps a
 * silent bar visible: at i = 0 the sine is 0 and the bar is 12 tall. Bars 16 to 20 are red.
 */
const volume = print(
  125,
  `${ground('#0d3b2a')}${repeat(21, (i) => `<rect x="${40 + i * 27}" y="${n(360 - Math.abs(Math.sin(i * 0.7) * Math.cos(i * 0.31)) * 300 - 12)}" width="17" height="${n(Math.abs(Math.sin(i * 0.7) * Math.cos(i * 0.31)) * 300 + 12)}" fill="${i > 15 ? '#ff6a4a' : '#b8f05a'}"/>`)}${line('VOL. 11', '#f4f0df', { x: 40, y: 560, width: 560 })}`,
);

/**
 * The word is set three times, as window, shadow and outline. The settings must stay identical, or
 * the landscape seen through the clip no longer fits its border.
 */
const postcard = print(
  126,
  `${blurs}<defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="#1f8fc9"/><stop offset=".6" stop-color="#ffd38a"/><stop offset="1" stop-color="#ff7a4a"/></linearGradient><clipPath id="w"><path d="${set('AWAY', { as: type.slab, x: 320, y: 330, width: 540, from: 'middle' })}"/></clipPath></defs>${ground('#f7f0dc')}<rect x="26" y="26" width="588" height="588" fill="#e2553a"/><path transform="translate(8 10)" d="${set('AWAY', { as: type.slab, x: 320, y: 330, width: 540, from: 'middle' })}" fill="#7a1f10"/><g clip-path="url(#w)"><rect width="640" height="400" fill="url(#s)"/><path d="M0 300L90 200 170 280 300 170 420 290 520 210 640 310V400H0z" fill="#3a2a5a"/><circle cx="470" cy="210" r="36" fill="#fff6d0"/></g><path d="${set('AWAY', { as: type.slab, x: 320, y: 330, width: 540, from: 'middle' })}" fill="none" stroke="#f7f0dc" stroke-width="6"/>${line('greetings from', '#f7f0dc', { as: type.script, x: 320, y: 480, size: 78, from: 'middle' })}`,
);

/**
 * The values are functions, not pictures: nothing is engraved until one is called, and each call
 * engraves its cover afresh.
 */
export const lettering = {
  ampersand,
  stereo,
  fortyFive,
  openSign,
  hello,
  loud,
  demo,
  ticket,
  tapeScreen,
  receipt,
  ransom,
  exit,
  disco,
  eyeChart,
  escapeKey,
  censored,
  countIn,
  ledBoard,
  fragile,
  nameTag,
  sale,
  keys,
  gothicSun,
  soSign,
  volume,
  postcard,
};
