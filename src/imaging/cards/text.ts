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
  size: number;
  width: number;
  lines: number;
  /** How much space there is up to the edge of the picture. */
  room: number;
}

/**
 * Breaks a text into this many lines at most, and drops the others. Its letters keep their size, unless a single word
 * would run out of the picture.
 */
export function wrapped(pen: Pen, text: string, setting: Setting): { size: number; lines: string[] } {
  const { font, weight, size, width, lines: most, room } = setting;
  pen.font = font(weight, size);
  const lines = linesOf(pen, text, width).slice(0, most);
  const widest = Math.max(room, ...lines.map((line) => pen.measureText(line).width));
  return { lines, size: Math.floor((size * room) / widest) };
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

interface ColumnSetting {
  font: CardFont;
  weight: number;
  /** The largest and the smallest font size. */
  sizes: readonly [number, number];
  width: number;
}

/** The largest font size at which all of these texts fit into the same column. */
export function fitColumn(
  pen: Pen,
  texts: readonly string[],
  { font, weight, sizes: [largest, smallest], width }: ColumnSetting,
): number {
  for (let size = largest; ; size--) {
    pen.font = font(weight, size);
    if (size <= smallest || texts.every((text) => pen.measureText(text).width <= width)) return size;
  }
}
