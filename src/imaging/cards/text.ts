import { isRightToLeft } from '../right-to-left';
import type { CardFont } from './card-font';

type Pen = CanvasRenderingContext2D;

const EAST_ASIAN = '\\p{Script=Han}\\p{Script=Hiragana}\\p{Script=Katakana}';
/**
 * Splits a text where lines can break: after spaces or, in East Asian scripts, after each letter that isn't followed by
 * punctuation.
 */
const PIECES = new RegExp(
  `[${EAST_ASIAN}][ー々、。，．！？」』）ぁぃぅぇぉっゃゅょァィゥェォッャュョ]*|[^\\s${EAST_ASIAN}]+|\\s+`,
  'gu',
);

/** Breaks the text into lines of this width, in the current font. A single word may be wider. */
export function linesOf(pen: Pick<Pen, 'measureText'>, text: string, maxWidth: number): string[] {
  const lines: string[] = [];
  let line = '';
  for (const piece of text.trim().match(PIECES) ?? []) {
    const longer = line + piece.replace(/\s+/, ' ');
    if (line && pen.measureText(longer.trimEnd()).width > maxWidth) {
      lines.push(line.trimEnd());
      line = piece.trimStart();
    } else line = longer;
  }
  return line ? [...lines, line] : lines;
}

interface Setting {
  font: CardFont;
  weight: number;
  /** The largest and the smallest font size. */
  sizes: readonly [number, number];
  width: number;
  lines?: number;
}

/**
 * Finds the largest font size at which the text fits, and sets it. Shortening comes last, because half a title could be
 * another song's. Only if the smallest size is still too large are lines dropped.
 */
export function fitText(pen: Pen, text: string, setting: Setting): { size: number; lines: string[] } {
  const { font, weight, sizes, width, lines: most = 1 } = setting;
  for (let [size, smallest] = sizes; ; size -= 2) {
    pen.font = font(weight, size);
    const lines = linesOf(pen, text, width);
    const fits = lines.length <= most && lines.every((line) => pen.measureText(line).width <= width);
    if (fits || size <= smallest) return { size, lines: lines.slice(0, most) };
  }
}

/** Sets the direction of the text, so that punctuation in Arabic is on the correct side. */
export function write(pen: Pen, text: string, x: number, y: number): void {
  pen.direction = isRightToLeft(text) ? 'rtl' : 'ltr';
  pen.fillText(text, x, y);
}

/** Shortens a text that is too wide, and adds "…". */
export function cutText(pen: Pick<Pen, 'measureText'>, text: string, width: number): string {
  const fits = (part: string) => pen.measureText(part).width <= width;
  if (fits(text)) return text;
  const letters = [...text];
  while (letters.length > 1 && !fits(trailOff(letters.join('')))) letters.pop();
  return trailOff(letters.join(''));
}

/** Replaces any dots at the end by a single "…". */
const trailOff = (text: string): string => `${text.replace(/[\s.…]+$/, '')}…`;

/** Breaks the text into this many lines. If it is too long, the last one ends with "…". */
export function wrapLines(
  pen: Pick<Pen, 'measureText'>,
  text: string,
  width: number,
  most: number,
): string[] {
  const lines = linesOf(pen, text, width);
  if (lines.length <= most) return lines;
  return [...lines.slice(0, most - 1), cutText(pen, trailOff(lines[most - 1]!), width)];
}

/** Up to this many lines, with the largest and the smallest font size that they may have. */
type Step = readonly [lines: number, largest: number, smallest: number];

/**
 * Sets a text of any length in a limited space: it gets smaller first and then more lines, step by step. Nothing is cut
 * off before the last step is full.
 */
export function fitBlock(
  pen: Pen,
  text: string,
  { font, weight, width }: Pick<Setting, 'font' | 'weight' | 'width'>,
  steps: readonly [Step, ...Step[]],
): { size: number; lines: string[] } {
  for (const [most, largest, smallest] of steps) {
    for (let size = largest; size >= smallest; size--) {
      pen.font = font(weight, size);
      const lines = linesOf(pen, text, width);
      if (lines.length <= most && lines.every((line) => pen.measureText(line).width <= width))
        return { size, lines };
    }
  }
  const [most, , size] = steps.at(-1)!;
  return { size, lines: wrapLines(pen, text, width, most).map((line) => cutText(pen, line, width)) };
}

/** The largest font size at which all of these texts fit into the same column. */
export function fitColumn(
  pen: Pen,
  texts: readonly string[],
  { font, weight, sizes: [largest, smallest], width }: Setting,
): number {
  for (let size = largest; ; size--) {
    pen.font = font(weight, size);
    if (size <= smallest || texts.every((text) => pen.measureText(text).width <= width)) return size;
  }
}
