/** The ink is the colour that the player chose. Details are black or white in any ink that lets them be seen. */
export type Paint = 'ink' | 'black' | 'white';

/**
 * A word on a drawing, in the same units as the paths. The x is its middle: PARENTAL ADVISORY, at
 * x 100 and 178 wide, fits its panel of 200 only if it runs from 11 to 189.
 */
interface Word {
  /**
   * Letters on an inked shape need a contrasting paint, like the white E of the explicit sign.
   * Those on bare fabric within a ring use the ink itself.
   */
  paint: Paint;
  text: string;
  x: number;
  /** The height of the line on which the letters stand. */
  y: number;
  /**
   * Capitals are roughly 0.7 of the font size high in common fonts. The E of size 54 is thus about
   * 38 high and, standing on 69, reaches up to 31, which centres it on 50.
   */
  size: number;
  /** Stretches the word to this width. */
  width?: number;
  font?: 'serif';
}

/**
 * One printable graphic. Most drawings fill a square of 100 by 100, but the advisory panel is 200
 * wide and the price tag reaches 114, so the proportions can't be taken for granted.
 */
export interface Drawing {
  /**
   * A readable name that may differ from the key, as "Sound" does for wave. Designs refer to the
   * key, so this can be reworded without touching them.
   */
  name: string;
  /** Painted in this order. With a width, the path is a line. */
  parts: readonly (readonly [paint: Paint, path: string, line?: number])[];
  /**
   * Kept apart from the paths because they need a font. White words on an inked panel can only be
   * seen if they are painted after the parts.
   */
  words?: readonly Word[];
}

/**
 * The result is a closed path of its own, so several discs can be joined with a plus into one
 * part, like the two eyes of the smiley.
 */
const disc = (x: number, y: number, radius: number): string => oval(x, y, radius, radius);
/**
 * Starts at the leftmost point and goes round in two half turns, because SVG leaves out an arc
 * that ends where it began. A disc at 50 50 with radius 42 starts at 8 50, runs 84 to the right
 * and 84 back. Both arcs need the same direction flag, or the second would retrace the first.
 */
const oval = (x: number, y: number, rx: number, ry: number): string =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

/**
 * The corner must not exceed half the shorter side, or the straight edges turn negative. At
 * exactly half, the ends become half circles, as on the microphone: 20 wide with a corner of 10
 * leaves no straight edge on top. A corner of 0 gives a sharp box, because its arcs have no
 * length.
 */
const box = (x: number, y: number, width: number, height: number, corner = 0): string => {
  // The arc is only the beginning of a command. Each use adds its own end point, relative to where
  // the edge before it stopped.
  const [across, down, arc] = [width - 2 * corner, height - 2 * corner, `a${corner} ${corner} 0 0 1 `];
  // Runs clockwise from the top edge, just after the rounded corner. For a box at 14 14 of 72 by
  // 72 with corner 8, it starts at 22 14, goes 56 to the right, curves to 86 22, and continues
  // round the other sides until the last arc returns to 22 14.
  return `M${x + corner} ${y}h${across}${arc}${corner} ${corner}v${down}${arc}${-corner} ${corner}h${-across}${arc}${-corner} ${-corner}v${-down}${arc}${corner} ${-corner}Z`;
};

/** A star. The more alike the two radiuses are, the more it looks like a seal. */
const spikes = (count: number, outer: number, inner: number, y = 50): string => {
  // Tips and notches take turns, so five spikes need ten corners. Even places are tips, and place
  // 0 is the one at the top.
  const corners = Array.from({ length: 2 * count }, (_, place) => {
    // One step is half a spike: with five spikes, 36 degrees from a tip to the next notch.
    const [angle, radius] = [(Math.PI * place) / count, place % 2 ? inner : outer];
    // Sine goes with x and minus cosine with y, because the angle starts at the top and y grows
    // downwards. For the star, with radiuses 48.4 and 20 around y 53.4, the first corner is 50.0
    // 5.0 and the second 61.8 37.2. One decimal keeps the path short.
    return `${(50 + radius * Math.sin(angle)).toFixed(1)} ${(y - radius * Math.cos(angle)).toFixed(1)}`;
  });
  // Closing the path draws the last edge, from the final notch back to the top. A five-pointed
  // star reaches less far down than up, here 39.2 against 48.4, which is why the star's middle
  // lies below 50: it then spans 5.0 to 92.6.
  return `M${corners.join('L')}Z`;
};

/**
 * The left and top of the three large squares, each 26 wide. The library nests three boxes in
 * each: for the first, ink from 8 to 34, white from 13 to 29 and ink from 17 to 25. The small
 * squares are 6 wide and have to stay clear of these, so the top rows only use columns from 42 to
 * 54, which end at 60.
 */
const QR_CORNERS = [
  [8, 8],
  [66, 8],
  [8, 66],
] as const;
/** The columns of the small squares in each row between and beside the corners. */
const QR_ROWS: readonly (readonly [y: number, ...columns: number[]])[] = [
  [8, 42, 54],
  [18, 48],
  [28, 42, 54],
  [42, 8, 20, 36, 48, 66, 80],
  [54, 14, 42, 60, 86],
  [66, 48, 72],
  [76, 42, 84],
  [86, 62],
];

/**
 * A single closed outline in absolute coordinates, made of curves that end where the first began.
 * Because it is closed, the library can append two loose drops as further discs. It stays between
 * 4 and 95, so it fits the usual square.
 */
const SPLAT =
  'M44.2 21.6C45.6 19.2 47.3 14.6 47.4 12.1 47.6 9.6 44.9 8.1 45.3 6.8 45.7 5.4 48.4 4 50 4 51.6 4 54.3 5.4 54.7 6.8 55.1 8.1 52.4 9.6 52.6 12.1 52.7 14.6 54.4 19.2 55.8 21.6 57.1 23.9 58.7 25.4 60.6 26.2 62.5 27.1 64.9 27 67.3 26.7 69.7 26.4 73.4 25.7 75 24.7 76.6 23.6 76 21 77 20.5 78.1 20.1 80.4 21 81.2 21.9 82.1 22.8 82.7 25.2 82.1 26.2 81.6 27.2 79 26.3 77.8 27.8 76.6 29.3 75.7 33.3 75 35.3 74.3 37.2 73.3 38.4 73.8 39.4 74.2 40.4 75.8 40.6 77.7 41.3 79.5 42 82.6 43.6 84.8 43.4 87 43.2 89.2 39.8 90.8 40.1 92.5 40.4 94.6 43.4 94.8 45.3 94.9 47.1 93.5 50.5 92 51.2 90.4 51.9 87.6 49 85.4 49.2 83.2 49.5 80.6 51.4 78.9 52.8 77.1 54.1 75.5 55.5 75 57.2 74.5 58.9 75.4 61 75.9 63 76.4 64.9 76.8 67.7 78 69 79.2 70.2 82.2 69.3 83 70.4 83.7 71.4 83.2 74.1 82.3 75.2 81.4 76.4 78.9 77.5 77.7 77.1 76.5 76.6 76.6 73.4 75.2 72.6 73.7 71.7 70.8 72.1 68.8 72 66.9 72 64.8 71.5 63.4 72.3 62 73.1 61.4 75 60.6 77 59.8 79 58.5 82 58.8 84.1 59 86.2 62.4 87.9 62.2 89.4 62 91 59.3 93 57.6 93.3 56 93.6 52.7 92.6 52 91.2 51.3 89.8 53.9 87.1 53.4 85 52.9 83 51 80.7 49.3 79 47.5 77.3 45.2 75.7 42.8 75 40.5 74.3 37.8 74.5 35.3 75 32.8 75.4 29.3 76.6 27.8 77.8 26.3 79 27.2 81.6 26.2 82.1 25.2 82.7 22.8 82.1 21.9 81.2 21 80.4 20.1 78.1 20.5 77 21 76 23.6 76.6 24.7 75 25.7 73.4 26.3 69.4 26.7 67.3 27.1 65.1 27.7 63.5 27 62.2 26.4 60.9 25 60.4 22.7 59.7 20.3 58.9 15.3 57.6 12.8 57.8 10.3 58 9.2 60.9 7.8 60.7 6.4 60.5 4.7 58 4.4 56.4 4.2 54.8 5.2 52 6.5 51.3 7.8 50.7 9.7 53.3 12.1 52.7 14.5 52.2 18.9 50 21.1 48.3 23.2 46.5 24.5 44.6 25.1 42.4 25.8 40.2 25.5 37.6 25 35.3 24.6 32.9 23.7 30 22.4 28.5 21 27.1 17.7 27.8 17 26.6 16.2 25.4 17 22.4 18 21.2 19.1 20.1 22 19 23.2 19.6 24.5 20.2 24.2 23.6 25.7 24.8 27.3 26 30.5 26.5 32.7 26.7 35 26.9 37.5 27.1 39.4 26.2 41.3 25.4 42.9 23.9 44.2 21.6Z';

/** What the player can print on clothes. Designs contain the keys. The order is that of the studio. */
export const GRAPHIC_LIBRARY: Readonly<Record<string, Drawing>> = {
  parental: {
    name: 'Advisory',
    parts: [
      ['ink', 'M0 0H200V100H0Z'],
      ['white', 'M7 7H193V93H7Z', 3],
    ],
    words: [
      { paint: 'white', text: 'PARENTAL ADVISORY', x: 100, y: 45, size: 24, width: 178 },
      { paint: 'white', text: 'EXPLICIT CONTENT', x: 100, y: 77, size: 22, width: 168 },
    ],
  },
  // Its bars are drawn one by one.
  barcode: { name: 'Barcode', parts: [] },
  seal: {
    name: 'Seal',
    parts: [
      ['ink', spikes(13, 46, 38)],
      ['white', disc(50, 50, 22)],
      ['ink', spikes(5, 19, 8, 51)],
    ],
  },
  star: { name: 'Star', parts: [['ink', spikes(5, 48.4, 20, 53.4)]] },
  heart: {
    name: 'Heart',
    parts: [
      [
        'ink',
        'M50 88C20 66 6 50 6 32C6 18 17 9 29 9C38 9 46 14 50 22C54 14 62 9 71 9C83 9 94 18 94 32C94 50 80 66 50 88Z',
      ],
    ],
  },
  bolt: { name: 'Bolt', parts: [['ink', 'M55 4L18 57H45L40 96L82 40H56L70 4Z']] },
  flame: {
    name: 'Flame',
    parts: [
      [
        'ink',
        'M50 6C55 26 72 40 72 68A22 22 0 0 1 28 68C28 54 33 46 37 36C40 44 43 48 47 50C44 34 45 18 50 6ZM50 58C53 66 60 69 60 77A10 10 0 0 1 40 77C40 69 47 66 50 58Z',
      ],
    ],
  },
  crown: {
    name: 'Crown',
    parts: [
      ['ink', 'M10 32L31 52L50 24L69 52L90 32L84 66H16ZM16 71H84V80H16Z'],
      ['ink', disc(10, 28, 5) + disc(50, 19, 6) + disc(90, 28, 5)],
    ],
  },
  circle: { name: 'Circle', parts: [['ink', disc(50, 50, 42)]] },
  ring: { name: 'Ring', parts: [['ink', disc(50, 50, 38), 12]] },
  diamond: { name: 'Diamond', parts: [['ink', 'M50 6L90 50L50 94L10 50Z']] },
  moon: { name: 'Moon', parts: [['ink', 'M64 9A43 43 0 1 0 91 64A35 35 0 0 1 64 9Z']] },
  smiley: {
    name: 'Smiley',
    parts: [
      ['ink', disc(50, 50, 42)],
      ['black', disc(36, 40, 6) + disc(64, 40, 6)],
      ['black', 'M29 58A23 23 0 0 0 71 58', 7],
    ],
  },
  butterfly: {
    name: 'Butterfly',
    parts: [
      ['ink', 'M47 50C42 20 22 8 8 14C0 20 6 52 47 50ZM53 50C58 20 78 8 92 14C100 20 94 52 53 50Z'],
      ['ink', 'M47 54C26 54 14 66 20 80C28 92 44 82 47 62ZM53 54C74 54 86 66 80 80C72 92 56 82 53 62Z'],
      ['ink', box(48.5, 28, 3, 54, 1.5)],
      ['ink', 'M49.5 30C47 20 43 14 37 11M50.5 30C53 20 57 14 63 11', 2],
    ],
  },
  wave: {
    name: 'Sound',
    parts: [
      [
        'ink',
        [16, 40, 64, 40, 16]
          .map((high, place) => box(11.5 + 17 * place, 50 - high / 2, 9, high, 4.5))
          .join(''),
      ],
    ],
  },
  skull: {
    name: 'Skull',
    parts: [
      [
        'ink',
        'M50 8C26 8 12 24 12 45C12 57 17 65 26 70V82Q26 90 34 90H66Q74 90 74 82V70C83 65 88 57 88 45C88 24 74 8 50 8Z',
      ],
      ['black', disc(36, 46, 8) + disc(64, 46, 8)],
      ['black', 'M50 56L44 66H56Z'],
      ['black', 'M42 79V90M50 79V90M58 79V90', 2.6],
    ],
  },
  triangle: { name: 'Triangle', parts: [['ink', 'M50 10L92 86H8Z']] },
  square: { name: 'Square', parts: [['ink', box(14, 14, 72, 72, 8)]] },
  hexagon: { name: 'Hexagon', parts: [['ink', 'M28 14H72L94 50L72 86H28L6 50Z']] },
  note: {
    name: 'Note',
    parts: [
      ['ink', 'M30 24L86 10V72H78V30L38 40V82H30Z'],
      ['ink', oval(26, 82, 13, 10) + oval(74, 72, 13, 10)],
    ],
  },
  notes: {
    name: 'Notes',
    parts: [
      ['ink', 'M22 32L80 16V24L30 38V82H22ZM30 46L80 32V40L30 54Z'],
      ['ink', 'M72 40H80V66H72Z'],
      ['ink', oval(18, 82, 13, 10) + oval(68, 67, 13, 10)],
    ],
  },
  play: {
    name: 'Play',
    parts: [
      ['ink', disc(50, 50, 42)],
      ['black', 'M40 29L74 50L40 71Z'],
    ],
  },
  headph: {
    name: 'Headphones',
    parts: [
      ['ink', 'M18 62V48A32 32 0 0 1 82 48V62', 9],
      ['ink', box(10, 54, 16, 30, 7) + box(74, 54, 16, 30, 7)],
    ],
  },
  mic: {
    name: 'Mic',
    parts: [
      ['ink', box(40, 8, 20, 44, 10)],
      ['ink', 'M26 40V44A24 24 0 0 0 74 44V40', 7],
      ['ink', box(46.5, 70, 7, 16) + box(32, 85, 36, 8, 4)],
    ],
  },
  cassette: {
    name: 'Cassette',
    parts: [
      ['ink', box(10, 24, 80, 52, 8)],
      ['black', disc(34, 48, 9) + disc(66, 48, 9)],
      ['black', 'M28 75L33 64H67L72 75M20 33H80', 2.6],
    ],
  },
  vinyl: {
    name: 'Vinyl',
    parts: [
      ['ink', disc(50, 50, 42)],
      ['black', disc(50, 50, 34) + disc(50, 50, 27) + disc(50, 50, 20), 1],
      ['black', disc(50, 50, 14)],
      ['ink', disc(50, 50, 4)],
    ],
  },
  sun: {
    name: 'Sun',
    parts: [
      ['ink', disc(50, 50, 22)],
      [
        'ink',
        'M50 7V17M50 83V93M7 50H17M83 50H93M19.6 19.6L26.7 26.7M73.3 73.3L80.4 80.4M80.4 19.6L73.3 26.7M26.7 73.3L19.6 80.4',
        7,
      ],
    ],
  },
  cloud: {
    name: 'Cloud',
    parts: [['ink', 'M26 72A18 18 0 0 1 24 36A26 26 0 0 1 72 32A20 20 0 0 1 76 72Z']],
  },
  peace: {
    name: 'Peace',
    parts: [['ink', `${disc(50, 50, 40)}M50 10V90M50 50L21.7 78.3M50 50L78.3 78.3`, 9]],
  },
  arrow: { name: 'Arrow', parts: [['ink', 'M8 36H52V14L94 50L52 86V64H8Z']] },
  check: { name: 'Check', parts: [['ink', 'M14 54L40 80L86 22', 14]] },
  plus: { name: 'Plus', parts: [['ink', 'M42 10H58V42H90V58H58V90H42V58H10V42H42Z']] },
  splat: { name: 'Splat', parts: [['ink', SPLAT + disc(83, 14, 4) + disc(14, 84, 3)]] },
  burst: { name: 'Burst', parts: [['ink', spikes(8, 46, 26)]] },
  paw: {
    name: 'Paw',
    parts: [
      [
        'ink',
        oval(50, 68, 23, 18) +
          oval(19, 46, 9, 12) +
          oval(38, 26, 9, 13) +
          oval(62, 26, 9, 13) +
          oval(81, 46, 9, 12),
      ],
    ],
  },
  explicit: {
    name: 'Explicit',
    parts: [['ink', box(14, 14, 72, 72, 14)]],
    words: [{ paint: 'white', text: 'E', x: 50, y: 69, size: 54 }],
  },
  copyright: {
    name: 'Copyright',
    parts: [['ink', disc(50, 50, 42), 7]],
    words: [{ paint: 'ink', text: 'C', x: 50, y: 68, size: 52, font: 'serif' }],
  },
  registered: {
    name: 'Reg (R)',
    parts: [['ink', disc(50, 50, 42), 7]],
    words: [{ paint: 'ink', text: 'R', x: 50, y: 67, size: 50, font: 'serif' }],
  },
  qr: {
    name: 'QR Code',
    parts: [
      ['ink', QR_CORNERS.map(([x, y]) => box(x, y, 26, 26)).join('')],
      ['white', QR_CORNERS.map(([x, y]) => box(x + 5, y + 5, 16, 16)).join('')],
      ['ink', QR_CORNERS.map(([x, y]) => box(x + 9, y + 9, 8, 8)).join('')],
      ['ink', QR_ROWS.flatMap(([y, ...columns]) => columns.map((x) => box(x, y, 6, 6))).join('')],
    ],
  },
  pricetag: {
    name: 'Price Tag',
    parts: [
      ['ink', 'M14 14H78L114 50L78 86H14Q6 86 6 78V22Q6 14 14 14Z'],
      ['white', disc(24, 50, 8)],
    ],
  },
};
