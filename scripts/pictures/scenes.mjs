/*
 * Builds four still scenes as SVG text on a field of 640 by 640. Each function writes its shapes
 * from back to front, since a later shape covers an earlier one, and scene() wraps them together
 * with the blur filters they refer to. Repeated things such as seats, towers and bulbs come from
 * small helpers that turn an index into a place. Nothing is kept between calls, and the one scene
 * that uses dice gives them a fixed seed.
 */
import { dice } from './kit/chance.mjs';
import { blur, n, repeat, sheet, stops } from './kit/vector.mjs';

/**
 * The shapes name these filters by id, as in url(#b12), so an id changed here must change in the
 * strings as well.
 */
const scene = (content) =>
  sheet(`<defs>${blur('b3', 3)}${blur('b12', 12)}${blur('b40', 40)}</defs>${content}`);

/**
 * The blur carries the light beyond the radius r. It needs the filter b40, so a glow works only
 * inside scene().
 */
const glow = (x, y, r, colour, opacity = 0.6) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}" opacity="${opacity}" filter="url(#b40)"/>`;

/** The venue from its stage, an hour before the doors open: one lamp is always left on. */
export const beforeTheShow = () => {
  // Row 0 is nearest to the stage and row 6 is the farthest. Each row back sits higher, with
  // smaller seats and a flatter curve: size falls from 46 to 14.8 and bow from 34 to 10.
  const row = (i) => {
    const y = 330 - i * 27;
    const size = 46 - i * 5.2;
    const bow = 34 - i * 4;
    // Seats on each side of the middle. The front row gets 9, the last row 28; since a seat takes
    // 1.12 times its size, each row runs at least 448 units outwards, past the edge of the picture
    // at 320.
    const seats = Math.ceil(400 / size);
    return repeat(seats * 2 + 1, (at) => {
      const x = 320 + (at - seats) * size * 1.12;
      // Leaves out the middle seat alone, as its neighbours stand 1.12 sizes away. That opens an
      // aisle 1.24 sizes wide, which narrows towards the back together with the seats.
      if (Math.abs(x - 320) < size * 0.9) return '';
      // The square lifts the outer seats, by the full bow at the edge of the picture, so the row
      // curves around the stage.
      const top = y - bow * ((x - 320) / 320) ** 2;
      // Light fades to nothing 420 units from the middle and loses 13% with each row. Rows run
      // farther than that: the last front seat is 464 away and would come out darker than the base
      // of 9% without the lower limit of 0.
      const light = Math.max(0, 1 - Math.abs(x - 320) / 420) * (1 - i * 0.13);
      // T mirrors the control point of the curve before it, so the right shoulder of the seat
      // matches the left one.
      return `<path d="M${n(x - size / 2)} ${n(top + size * 1.3)}V${n(top + size * 0.3)}Q${n(x - size / 2)} ${n(top)} ${n(x)} ${n(top)}T${n(x + size / 2)} ${n(top + size * 0.3)}V${n(top + size * 1.3)}Z" fill="hsl(348 72% ${n(9 + light * 27)}%)" stroke="#12030a" stroke-width="2"/>`;
    });
  };
  // The rows go from 6 down to 0, so that nearer seats cover those behind them. The floor lines
  // stand 44 apart at the back and 130 at the front, which gives the boards their depth. The lamp
  // comes last, over its own glow.
  return scene(`<rect width="640" height="640" fill="#0d0409"/>${glow(320, 300, 210, '#ff9a4a', 0.5)}
    <path d="M0 96Q320 30 640 96V150Q320 88 0 150z" fill="#2a0d14"/><path d="M0 146Q320 84 640 146v9Q320 93 0 155z" fill="#d99a4a"/>${repeat(15, (i) => `<circle cx="${22 + i * 42.5}" cy="${n(134 - 60 * (1 - ((i - 7) / 7.5) ** 2))}" r="4" fill="#ffdf9a"/>`)}
    ${[6, 5, 4, 3, 2, 1, 0].map(row).join('')}
    <path d="M0 404H640V640H0z" fill="#23130f"/>${repeat(17, (i) => `<path d="M${n(320 + (i - 8) * 44)} 404L${n(320 + (i - 8) * 130)} 640" stroke="#0f0705" stroke-width="4"/>`)}<path d="M0 398H640v10H0z" fill="#5f3521"/>
    <ellipse cx="320" cy="560" rx="250" ry="62" fill="#ffb45e" opacity=".5" filter="url(#b40)"/><ellipse cx="320" cy="566" rx="120" ry="24" fill="#ffd9a0" opacity=".7" filter="url(#b12)"/>
    <path d="M320 252V560" stroke="#0a0506" stroke-width="9"/><path d="M262 574Q320 540 378 574z" fill="#0a0506"/>${glow(320, 216, 74, '#ffe2ae', 0.9)}
    <g fill="none" stroke="#0a0506" stroke-width="5"><path d="M282 216a38 46 0 0 1 76 0 38 46 0 0 1-76 0zM320 168v92M286 198h68M286 234h68"/></g><circle cx="320" cy="214" r="21" fill="#fffaf0"/>`);
};

/** Three in the morning in a bedroom, with the first song nearly done. */
export const homeStudio = () => {
  // The fixed seed gives the same skyline each time. The throws are used up in order, so one more
  // call to between() changes all the towers and windows after it.
  const { between } = dice(81);
  const tower = (i) => {
    // Eight towers, 31 apart and 27 wide, fill 64 to 308 and so stay inside the pane from 62 to
    // 310.
    const [x, top] = [64 + i * 31, between(150, 226)];
    // Eight windows in two columns and four rows, each lit with a chance of 45%. The lowest ends
    // 71 below the roof, so even the shortest tower, with its roof at 226, holds it above the sill
    // at 300.
    return `<path d="M${x} 300V${n(top)}h27V300z" fill="#1c1550"/>${repeat(8, (w) => (between(0, 1) < 0.45 ? `<path d="M${x + 5 + (w % 2) * 11} ${n(top + 12 + Math.floor(w / 2) * 17)}h6v8h-6z" fill="#ffd98a"/>` : ''))}`;
  };
  // The bars stand around 362, the middle height of the screen. The first 20 are bright and bar 20
  // stands at x 340, right by the white line drawn at 342, so the line and the change of colour
  // have to move together.
  const wave = repeat(34, (i) => {
    // The slow cosine makes louder and quieter passages out of the fast sine. The 6 keeps a bar
    // visible where the product is 0.
    const height = 6 + Math.abs(Math.sin(i * 0.9) * Math.cos(i * 0.23)) * 44;
    return `<path d="M${n(236 + i * 5.2)} ${n(362 - height / 2)}v${n(height)}" stroke="${i < 20 ? '#c99bff' : '#5a4a86'}" stroke-width="3.2" stroke-linecap="round"/>`;
  });
  // All parts hang on x, so one drawing serves both sides; at 106 and 452 each speaker stands 24
  // from the screen.
  const speaker = (x) =>
    `<rect x="${x}" y="322" width="82" height="128" rx="9" fill="#0e0b1c"/><circle cx="${x + 41}" cy="408" r="28" fill="#241d40"/><circle cx="${x + 41}" cy="408" r="13" fill="#0e0b1c"/><circle cx="${x + 41}" cy="352" r="13" fill="#241d40"/>`;
  // The window bars follow the towers so that they cross in front of the city, and the wave
  // follows the screen it is shown on. The listener comes last, seen from behind, and covers part
  // of the desk.
  return scene(`<rect width="640" height="640" fill="#241a4d"/>${glow(326, 380, 190, '#a04bff', 0.55)}
    <rect x="52" y="62" width="268" height="246" fill="#0a0726"/><linearGradient id="n" x2="0" y2="1">${stops('#100b3a', '#3c2a86@.6', '#e0578f')}</linearGradient><rect x="62" y="72" width="248" height="228" fill="url(#n)"/><circle cx="262" cy="116" r="17" fill="#fff1cf"/>${repeat(8, tower)}<path d="M182 72h8v228h-8zM62 182h248v7H62z" fill="#0a0726"/>
    <g transform="rotate(-3 470 160)"><rect x="392" y="72" width="148" height="186" fill="#ff5a3c"/><circle cx="466" cy="150" r="48" fill="#ffd23c"/><path d="M408 226h116" stroke="#1b1230" stroke-width="12"/></g><g transform="rotate(4 580 130)"><rect x="562" y="92" width="110" height="140" fill="#34d3c0"/></g>
    <path d="M0 446H640V476H0z" fill="#c98a55"/><path d="M0 446H640v7H0z" fill="#f0b982"/><path d="M0 476H640V640H0z" fill="#120c2a"/><path d="M50 476h26v164H50zM564 476h26v164h-26z" fill="#8a5833"/>
    ${speaker(106)}${speaker(452)}<rect x="212" y="296" width="216" height="138" rx="10" fill="#0e0b1c"/><rect x="221" y="305" width="198" height="114" rx="4" fill="#1d1440"/>${wave}<path d="M342 310v104" stroke="#fff" stroke-width="2.5"/><path d="M194 434H446l16 13H178z" fill="#3b3260"/>
    <path d="M582 446V250L500 206" fill="none" stroke="#0a0716" stroke-width="8" stroke-linejoin="round"/><rect x="476" y="186" width="34" height="62" rx="17" transform="rotate(20 493 217)" fill="#d9d3ea"/><path d="M480 214l32 11" stroke="#0a0716" stroke-width="5"/>
    <path d="M20 446v-36q0-8 8-8h40q8 0 8 8v36z" fill="#ffe9c9"/><path d="M76 414q20 0 18 14t-20 10" fill="none" stroke="#ffe9c9" stroke-width="6"/><path d="M36 392q8-12 0-24M56 392q8-12 0-24" fill="none" stroke="#fff" stroke-opacity=".4" stroke-width="4" stroke-linecap="round"/>
    <path d="M220 640V566Q224 520 320 514T420 566V640z" fill="#080513"/><path d="M262 506a58 62 0 0 1 116 0q0 62-58 62t-58-62z" fill="#080513"/><path d="M258 506a62 66 0 0 1 124 0" fill="none" stroke="#ff5a8f" stroke-width="11"/><rect x="246" y="494" width="24" height="48" rx="11" fill="#ff5a8f"/><rect x="370" y="494" width="24" height="48" rx="11" fill="#ff5a8f"/>`);
};

/** A tour bus at night: everybody sleeps but one. */
export const nightBus = () =>
  scene(`<linearGradient id="n" x2="0" y2="1">${stops('#04142b', '#0d3a5c@.5', '#f08a5d@.8', '#ffd08a')}</linearGradient><rect width="640" height="430" fill="url(#n)"/>${repeat(40, (i) => `<circle cx="${(i * 151) % 640}" cy="${(i * 67) % 210}" r="${1 + (i % 3) * 0.7}" fill="#fff" opacity="${0.4 + (i % 4) * 0.15}"/>`)}
    <path d="M0 392L70 330 128 366 214 288 300 368 372 320 462 372 548 300 640 372V440H0z" fill="#1b2f4d"/><path d="M0 410Q160 368 330 404T640 396V450H0z" fill="#0d1c33"/><path d="M0 424H640V640H0z" fill="#16181f"/><path d="M0 424H640v5H0z" fill="#3a4152"/>
    ${repeat(5, (i) => `<path d="M${i * 150 - 30} 572h86l-14 14H${i * 150 - 48}z" fill="#ffe08a"/>`)}
    <path d="M560 452L760 410V560L560 500z" fill="#fff1c4" opacity=".55" filter="url(#b12)"/><ellipse cx="300" cy="532" rx="290" ry="17" fill="#000" opacity=".6" filter="url(#b12)"/>
    <path d="M44 236Q44 212 68 212H516Q548 212 558 240L588 372Q592 384 592 398V496Q592 514 574 514H62Q44 514 44 496z" fill="#e8342f"/><path d="M44 410H592V496Q592 514 574 514H62Q44 514 44 496z" fill="#8e1420"/><path d="M44 398Q210 420 330 372T588 372l4 22V410H44z" fill="#ffd23c"/><path d="M60 222H516q24 0 32 18H52q2-12 8-18z" fill="#ff7a62"/>
    ${[0, 1, 2, 3].map((i) => `<rect x="${76 + i * 106}" y="256" width="92" height="88" rx="9" fill="${i === 2 ? '#ffe3a0' : '#101a2c'}"/>${i === 2 ? '' : `<path d="M${84 + i * 106} 336L${128 + i * 106} 262h18L${102 + i * 106} 336z" fill="#fff" opacity=".09"/>`}`).join('')}
    <g fill="#33130f"><circle cx="330" cy="292" r="15"/><path d="M302 344q2-34 28-34t30 34z"/></g><g transform="translate(312 322) rotate(-24)"><ellipse rx="15" ry="10" fill="#a8552a"/><path d="M8 0H52" stroke="#a8552a" stroke-width="5"/></g>
    <path d="M506 256H540Q548 256 551 266L570 344H506z" fill="#101a2c"/><path d="M516 340l20-80h14l-18 80z" fill="#fff" opacity=".12"/><circle cx="578" cy="450" r="13" fill="#fff8dc"/><circle cx="578" cy="450" r="30" fill="#ffe9a8" opacity=".7" filter="url(#b12)"/><path d="M44 444h12v30H44z" fill="#ff8a6a"/>
    ${[148, 470].map((x) => `<circle cx="${x}" cy="512" r="42" fill="#0b0c10"/><circle cx="${x}" cy="512" r="21" fill="#aab2c2"/><circle cx="${x}" cy="512" r="8" fill="#0b0c10"/>`).join('')}`);

/** A dressing room, five minutes before the show. */
export const dressingRoom = () => {
  // Eleven bulbs in the middle of the mirror's frame: five along the top, spread evenly around x
  // 320, and three down each side. flatMap() keeps the side pairs as plain points, as the drawing
  // below takes each entry apart into x and y.
  const bulbs = [
    ...[0, 1, 2, 3, 4].map((i) => [148 + i * 86, 74]),
    ...[0, 1, 2].flatMap((i) => [
      [110, 140 + i * 92],
      [530, 140 + i * 92],
    ]),
  ];
  // Each stem ends at 128 470, the middle of the glass, so the roses form one bunch wherever their
  // heads are. The scale acts on the flower only and leaves the stems equally thick.
  const rose = (x, y, colour, size) =>
    `<path d="M${x} ${y}Q${x + 8} ${y + 60} 128 470" fill="none" stroke="#1e6b45" stroke-width="6"/><g transform="translate(${x} ${y}) scale(${size})"><circle r="26" fill="${colour}"/><path d="M-14 -4a14 12 0 1 1 18 12a10 8 0 1 1 -6-14" fill="none" stroke="#fff" stroke-opacity=".55" stroke-width="5" stroke-linecap="round"/></g>`;
  // The shoulders end at 400 like the mirror, so the reflection stays within it. The glass is
  // drawn after the roses and is half clear, which lets the stems show through.
  return scene(`<rect width="640" height="640" fill="#0c3b3c"/>${repeat(17, (i) => `<path d="M${i * 40} 0V460" stroke="#0f4b4b" stroke-width="14"/>`)}${glow(320, 200, 250, '#ffcf87', 0.5)}
    <rect x="82" y="46" width="476" height="368" rx="26" fill="#f6e3c4"/><rect x="136" y="100" width="368" height="300" rx="10" fill="#7fc0bb"/><path d="M136 400L330 100H430L236 400zM280 400L474 100H504V130L330 400z" fill="#fff" opacity=".22"/>
    <path d="M196 400V370Q204 318 284 308V270H356V308Q436 318 444 370V400z" fill="#d13f7a"/><path d="M284 312Q320 350 356 312V262H284z" fill="#a9653f"/><path d="M262 196a58 66 0 0 1 116 0q0 84-58 90-58-6-58-90z" fill="#c97c4d"/><path d="M254 226C238 110 300 104 330 112 392 106 404 170 386 230 380 180 350 164 322 166 290 166 262 176 254 226z" fill="#231018"/>
    <path d="M268 196h46v18q0 16-23 16t-23-16zM326 196h46v18q0 16-23 16t-23-16zM312 200h16" fill="#151019" stroke="#151019" stroke-width="5"/><path d="M304 256q16 11 32 0" fill="none" stroke="#7a1f2e" stroke-width="6" stroke-linecap="round"/>
    ${bulbs.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="32" fill="#ffd98f" opacity=".75" filter="url(#b12)"/><circle cx="${x}" cy="${y}" r="15" fill="#fffaf0"/>`).join('')}
    <path d="M0 456H640V640H0z" fill="#6b2a1c"/><path d="M0 450H640v18H0z" fill="#b3553a"/><path d="M60 520H300V640H60zM340 520H580V640H340z" fill="#56200f"/><path d="M160 560h40M440 560h40" stroke="#f0b45c" stroke-width="9" stroke-linecap="round"/>
    ${rose(70, 340, '#ff3d5e', 1.1)}${rose(126, 306, '#ff8fb0', 1)}${rose(180, 346, '#ff3d5e', 0.95)}<path d="M96 396H160L150 456H106z" fill="#fff" fill-opacity=".55"/>
    <rect x="426" y="410" width="30" height="46" rx="5" fill="#ffd23c"/><rect x="432" y="388" width="18" height="24" fill="#d1123a"/><rect x="470" y="424" width="74" height="32" rx="7" fill="#151019"/><circle cx="490" cy="440" r="9" fill="#ff8fb0"/><circle cx="516" cy="440" r="9" fill="#e8b06a"/><path d="M262 452l96-30" stroke="#151019" stroke-width="12" stroke-linecap="round"/><circle cx="366" cy="420" r="19" fill="#8f93a3"/>`);
};
