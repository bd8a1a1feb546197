import { EDGE, type ShapeLayer, type Writing } from './design';

/** The width of a text in the pixels of a cover. */
export type Measure = (text: Writing) => number;

type Shape = Pick<ShapeLayer, 'type' | 'size' | 'y'>;

/** Nobody reads smaller letters. */
const LEAST = 8;
/** Between the title and the artist. */
const GAP = 30;

/**
 * The title and the artist of a layout, line by line. What fits stays as the layout has it. A longer title goes on up to
 * three lines and a longer name on two, in large letters that stay on the cover and inside the shape behind them.
 */
export function lettered(
  title: Writing,
  artist: Writing,
  shape: Shape | undefined,
  widthOf: Measure,
): Writing[] {
  const name = inLines(artist, 2, shape, widthOf);
  // A title of one word may cross the shape: inside of it, a long one would be tiny.
  const isWord = piecesOf(title.text).length === 1;
  return inLines(title, 3, isWord ? undefined : shape, widthOf, (lines) => apart(lines, name));
}

/** Breaks a text where it looks best. `withOthers` adds what has to find room together with it. */
function inLines(
  whole: Writing,
  most: number,
  shape: Shape | undefined,
  widthOf: Measure,
  withOthers = (lines: Writing[]) => lines,
): Writing[] {
  const known = new Map<string, number>();
  const widthAt = (line: Writing) => {
    // An album can have the name of its artist, in other letters.
    const key = `${line.font} ${line.text}`;
    if (!known.has(key)) known.set(key, widthOf(line) / line.fontSize);
    return known.get(key)! * line.fontSize;
  };
  const fits = (line: Writing) => widthAt(line) <= roomFor(line, shape);

  let best = { worth: 0, lines: [] as Writing[] };
  for (const texts of waysToBreak(piecesOf(whole.text), most)) {
    const widths = texts.map((text) => widthAt({ ...whole, text }));
    const beauty = beautyOf(texts, widths);
    const largest = Math.floor((whole.fontSize * EDGE) / Math.max(...widths, EDGE));
    for (let size = Math.max(largest, LEAST); size >= LEAST && size * beauty > best.worth; size--) {
      const lines = withOthers(stacked(whole, texts, size));
      if (size === LEAST || lines.every(fits)) best = { worth: size * beauty, lines };
    }
  }
  return best.lines;
}

/** How much smaller the letters may be for this way to break a text: few lines, of similar widths, are worth it. */
function beautyOf(texts: readonly string[], widths: readonly number[]): number {
  const mean = widths.reduce((sum, width) => sum + width, 0) / widths.length;
  const uneven = Math.hypot(...widths) / Math.sqrt(widths.length) / (mean || 1) - 1;
  const hanging = texts.slice(0, -1).filter((text) => LEADS_ON.test(text)).length;
  return 1 - 0.05 * (texts.length + hanging) - 1.5 * uneven;
}

function stacked(whole: Writing, texts: readonly string[], fontSize: number): Writing[] {
  const letterSpacing = Math.floor((whole.letterSpacing * fontSize) / whole.fontSize);
  // Plain capitals have nothing above or below them, so their lines are closer.
  const isPlain = whole.uppercase && !/[\p{M}\p{Lo}]/u.test(whole.text.normalize('NFD'));
  const apart = (isPlain ? 0.96 : 1.14) * fontSize + letterSpacing;
  return texts.map((text, place) => {
    const y = whole.y + (place - (texts.length - 1) / 2) * apart;
    return { ...whole, text, fontSize, letterSpacing, y };
  });
}

/** Both leave their places, the artist more than the title, until there is a gap between them. */
function apart(title: readonly Writing[], artist: readonly Writing[]): Writing[] {
  const [above, below] = [title.at(-1)!, artist[0]!];
  const gap = below.y - above.y - (below.fontSize + above.fontSize) / 2;
  const missing = Math.max(0, GAP - gap);
  const moved = (lines: readonly Writing[], by: number) =>
    lines.map((line) => ({ ...line, y: Math.round(line.y + by) }));
  return [...moved(title, -0.25 * missing), ...moved(artist, 0.75 * missing)];
}

/** How wide a line can be at its height. */
function roomFor({ y, fontSize }: Writing, shape?: Shape): number {
  if (!shape) return 0.92 * EDGE;
  const { type, size } = shape;
  const far = Math.abs(y - shape.y) + 0.36 * fontSize;
  if (type === 'circle') return 2 * Math.sqrt(Math.max(0, (0.46 * size) ** 2 - far ** 2));
  return far < 0.38 * size ? 0.88 * size : 0;
}

const WORDS = new Intl.Segmenter('ja', { granularity: 'word' });
const WITHOUT_SPACES = /^[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u;
/** Endings in Japanese and Hindi belong to the word before them. */
const ENDING = /^(\p{Script=Hiragana}{1,2}|का|की|के|को|में|से|ने|पर)$/u;
/** Short words such as "the" belong to the next one, if possible. */
const LEADS_ON = /(^|\s)\p{Script=Latin}{1,3}$|の$/u;

/** Splits a text where lines can break. */
function piecesOf(text: string): string[] {
  const pieces: string[] = [];
  for (const { segment } of WORDS.segment(text)) {
    const before = pieces.at(-1);
    const canBreak = !before || /\s$/.test(before) || WITHOUT_SPACES.test(segment);
    if (canBreak && !(before && ENDING.test(segment))) pieces.push(segment);
    else pieces[pieces.length - 1] += segment;
  }
  return pieces;
}

function* waysToBreak(pieces: readonly string[], most: number): Generator<string[]> {
  yield [pieces.join('').trim()];
  if (most === 1) return;
  for (let end = 1; end < pieces.length; end++)
    for (const rest of waysToBreak(pieces.slice(end), most - 1))
      yield [pieces.slice(0, end).join('').trim(), ...rest];
}
