/*
 * Checks where the texts of a magazine cover land, and in which size and colour, without a real
 * canvas. `textsOf` runs `drawCover` with a fake pen that records each `fillText`, in the order of
 * drawing: masthead, lines of the name, lines of the headline, footer. The tests pick texts by
 * their place in that order or by their wording, and give designs as differences from `PLAIN`.
 */
import { expect, test } from 'vitest';
import { type CoverDesign, drawCover } from './draw-cover';

interface Text {
  text: string;
  x: number;
  y: number;
  size: number;
  colour: string;
  left: number;
  right: number;
}

/** All texts on a cover with their positions. Every letter is 0.6 times as wide as the font size. */
function textsOf(design: Partial<CoverDesign>): Text[] {
  const texts: Text[] = [];
  const pen = {
    font: '',
    fillStyle: '',
    textAlign: 'left',
    // Takes the size from the current font, so a font must be set before measuring. 8 letters at
    // 29px are 139.2 wide.
    measureText: (text: string) => ({ width: [...text].length * sizeOf(pen.font) * 0.6 }),
    fillText(text: string, x: number, y: number) {
      const { width } = pen.measureText(text);
      const left = pen.textAlign === 'center' ? x - width / 2 : x;
      texts.push({ text, x, y, size: sizeOf(pen.font), colour: pen.fillStyle, left, right: left + width });
    },
    getTransform: () => ({ a: 1 }),
    createLinearGradient: () => ({ addColorStop() {} }),
  };
  // Methods that `pen` lacks become functions that do nothing. Assignments such as `font` pass
  // through to `pen`, where `measureText` and `fillText` read them.
  const surface = new Proxy(pen, {
    get: (known, name) => (name in known ? known[name as keyof typeof known] : () => {}),
  });
  drawCover(surface as never, { ...PLAIN, ...design }, null);
  return texts;
}
const sizeOf = (font: string) => Number(/(\d+)px/.exec(font)![1]);

const PLAIN: CoverDesign = {
  publication: 'SCENE',
  artist: 'Vera Lune',
  headline: 'Home',
  layout: 'Editorial',
  accent: '#f3d36a',
  masthead: 'Top',
  mood: 'Triumphant',
  typography: {},
  photo: '',
};
/**
 * 26 letters need two lines even in the 64px of Minimal: 26 × 38.4 is 998.4, and the column is 930
 * wide.
 */
const TWO_LINES = 'Maximiliane Hohenfels Lune';

test('a cover has its four texts in their places', () => {
  expect(textsOf({})).toMatchObject([
    { text: 'SCENE', x: 540, y: 58, size: 86, colour: '#fff' },
    { text: 'VERA LUNE', x: 70, y: 910, size: 74, colour: '#fff' },
    { text: 'HOME', x: 70, y: 1100, size: 29, colour: '#f3d36a' },
    { text: 'TRIUMPHANT  ·  CORVANTA', x: 70, y: 1310, size: 20 },
  ]);
  expect(textsOf({ artist: '', mood: '', layout: 'Of another game' }).map(({ text }) => text)).toEqual([
    'SCENE',
    'ARTIST',
    'HOME',
    'COVER STORY  ·  CORVANTA',
  ]);
});

// In Minimal, one line of the name gives max(1085, 930 + 72 + 34) = 1085, and two give 930 + 144 +
// 34 = 1108. A scale of 900 is held at 145, and 29 × 1.45 rounds to 42.
test.each<[what: string, design: Partial<CoverDesign>, text: string, at: Partial<Text>]>([
  ['the column stands beside the rail', { masthead: 'Vertical' }, 'VERA LUNE', { x: 235 }],
  ['or beside the band', { masthead: 'Vertical', layout: 'Split Cover' }, 'VERA LUNE', { x: 420 }],
  ['a short name keeps the headline up', { layout: 'Minimal' }, 'HOME', { y: 1085 }],
  ['a long one moves it down', { layout: 'Minimal', artist: TWO_LINES }, 'HOME', { y: 1108 }],
  ['tight lines', { layout: 'Bold Type', artist: TWO_LINES }, 'HOHENFELS LUNE', { y: 990, size: 105 }],
  ['wide lines', { layout: 'Tabloid', artist: TWO_LINES }, 'HOHENFELS LUNE', { y: 1015, size: 105 }],
  ['which leave the headline where it is', { layout: 'Tabloid', artist: TWO_LINES }, 'HOME', { y: 1100 }],
  ['a larger headline', { typography: { headlineScale: 145 } }, 'HOME', { size: 42, y: 1100 }],
  ['no scale beyond the ends', { typography: { headlineScale: 900 } }, 'HOME', { size: 42 }],
  ['a dark colour could not be read', { accent: '#17171a' }, 'HOME', { colour: '#fff' }],
  ['pure red can', { accent: '#ff0000' }, 'HOME', { colour: '#ff0000' }],
  ['on the masthead, too', { accent: '#ff0000', layout: 'Neon' }, 'SCENE', { colour: '#ff0000' }],
])('%s', (_what, design, text, at) => {
  expect(textsOf(design).find((each) => each.text === text)).toMatchObject(at);
});

test('a headline ends after its last line, with steps that grow with it', () => {
  const headline = 'long words '.repeat(40);
  // Leaves out the masthead, the name and the footer. This needs an artist who fits on one line.
  const linesOf = (design: Partial<CoverDesign>) => textsOf({ headline, ...design }).slice(2, -1);
  expect(linesOf({}).map(({ y }) => y)).toEqual([1100, 1140, 1180]);
  // The step is scaled and rounded like the size: 40 × 1.45 = 58.
  expect(linesOf({ typography: { headlineScale: 145 } }).map(({ y }) => y)).toEqual([1100, 1158, 1216]);
  expect(linesOf({ layout: 'Minimal' })).toHaveLength(2);
});

test('names keep their size: two lines are printed, and a long word runs over the edge', () => {
  const nameOf = (artist: string) => textsOf({ artist, typography: { artistScale: 145 } }).slice(1, -2);
  // The size grows from 74 to 107, but the step between the lines stays 80. Further lines are
  // dropped.
  expect(nameOf('Maximiliane von Hohenfels-Birkenstein und die Stimmen')).toMatchObject([
    { size: 107, y: 910 },
    { size: 107, y: 990 },
  ]);
  expect(nameOf('Unausprechlichkeitsorchester')).toMatchObject([{ size: 107 }]);
  expect(textsOf({ publication: 'GLOBAL SOUND', masthead: 'Vertical' })[0]!.size).toBe(86);
  // Only the band shrinks a masthead: 82px goes down in steps of 2 to 48px, where 12 letters are
  // 345.6 wide and fit into 350.
  expect(textsOf({ publication: 'GLOBAL SOUND', layout: 'Split Cover' })[0]!.right).toBeLessThanOrEqual(390);
});
