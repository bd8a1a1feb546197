import { EDGE, type Writing } from './design';

/** The width of a text in the pixels of a cover. */
export type Measure = (text: Writing) => number;

/** Between the artist and a title that needs several lines. */
const GAP = 30;

/**
 * The title and the artist of a layout. What fits stays as the layout has it. A title that the cover would cut off goes on
 * up to three lines, and an artist who couldn't be read outside of the shape on two.
 */
export function lettered(
  title: Writing,
  artist: Writing,
  widthOf: Measure,
  artistRoom: number = EDGE,
): Writing[] {
  const name = inLines(artist, 2, artistRoom, widthOf);
  const lines = inLines(title, 3, EDGE, widthOf);
  if (lines.length === 1) return [...lines, ...name];
  const [above, below] = [lines.at(-1)!, name[0]!];
  const gap = below.y - above.y - (below.fontSize + above.fontSize) / 2;
  const missing = Math.max(0, Math.round(GAP - gap));
  return [...lines.map((line) => ({ ...line, y: line.y - missing })), ...name];
}

/** Breaks a text that is wider than its room where it looks best. */
function inLines(whole: Writing, most: number, room: number, widthOf: Measure): Writing[] {
  if (widthOf(whole) <= room) return [whole];
  const widest = 0.92 * room;
  let best = { worth: 0, lines: [whole] };
  const known = new Map<string, number>();
  const widthOfLine = (text: string) => {
    const width = known.get(text) ?? widthOf({ ...whole, text });
    known.set(text, width);
    return width;
  };
  for (const texts of waysToBreak(piecesOf(whole.text), most)) {
    const widths = texts.map(widthOfLine);
    const size = Math.floor((whole.fontSize * widest) / Math.max(...widths, widest));
    const worth = size * beautyOf(texts, widths);
    if (worth > best.worth) best = { worth, lines: stacked(whole, texts, size) };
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
    const y = Math.round(whole.y + (place - (texts.length - 1) / 2) * apart);
    return { ...whole, text, fontSize, letterSpacing, y };
  });
}

const WORDS = new Intl.Segmenter('ja', { granularity: 'word' });
const WITHOUT_SPACES = /^[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u;
/** Endings in Japanese and Hindi belong to the word before them. */
const ENDING = /^(\p{Script=Hiragana}{1,2}|का|की|के|को|में|से|ने|पर)$/u;
/** Short words such as "the" belong to the next one, if possible. */
const LEADS_ON = /(^|\s)\p{Script=Latin}{1,3}$|の$/u;

/** Splits a text where lines can break. What is counted stays with its figure: "4時". */
function piecesOf(text: string): string[] {
  const pieces: string[] = [];
  for (const { segment } of WORDS.segment(text)) {
    const before = pieces.at(-1);
    const canBreak = !before || /\s$/.test(before) || (WITHOUT_SPACES.test(segment) && !/\d$/.test(before));
    if (canBreak && !(before && ENDING.test(segment))) pieces.push(segment);
    else pieces[pieces.length - 1] += segment;
  }
  // Trying every place in a very long title would take seconds.
  const together = Math.ceil(pieces.length / 20);
  return pieces.flatMap((_, at) => (at % together ? [] : pieces.slice(at, at + together).join('')));
}

function* waysToBreak(pieces: readonly string[], most: number): Generator<string[]> {
  yield [pieces.join('').trim()];
  if (most === 1) return;
  for (let end = 1; end < pieces.length; end++)
    for (const rest of waysToBreak(pieces.slice(end), most - 1))
      yield [pieces.slice(0, end).join('').trim(), ...rest];
}
