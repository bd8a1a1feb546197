import type { CardFont } from './card-font';

type Pen = CanvasRenderingContext2D;

const EAST_ASIAN = '\\p{Script=Han}\\p{Script=Hiragana}\\p{Script=Katakana}';
/** Where a line may end: after blanks, and in scripts without them after each sign that no mark follows. */
const PIECES = new RegExp(
  `[${EAST_ASIAN}][ー々、。，．！？」』）ぁぃぅぇぉっゃゅょァィゥェォッャュョ]*|[^\\s${EAST_ASIAN}]+|\\s+`,
  'gu',
);

/** The text in lines of at most this width, in the pen's font. One word that is wider stays whole. */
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
  /** The largest and the smallest. */
  sizes: readonly [number, number];
  width: number;
  lines?: number;
}

/**
 * Sets the text as large as it fits, and the pen's font to it: half a title is the title of another song. What is too
 * long even in the smallest letters loses its last lines.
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

export const isRightToLeft = (text: string): boolean =>
  /^[^\p{L}]*[\p{Script=Arabic}\p{Script=Hebrew}]/u.test(text);

/** Marks at the end of an Arabic line stand on its left. */
export function write(pen: Pen, text: string, x: number, y: number): void {
  pen.direction = isRightToLeft(text) ? 'rtl' : 'ltr';
  pen.fillText(text, x, y);
}

/** What is wider ends in "…", and is as wide with it. */
export function cutText(pen: Pick<Pen, 'measureText'>, text: string, width: number): string {
  const fits = (part: string) => pen.measureText(part).width <= width;
  if (fits(text)) return text;
  const letters = [...text];
  while (letters.length > 1 && !fits(trailOff(letters.join('')))) letters.pop();
  return trailOff(letters.join(''));
}

/** However many dots it ended in. */
const trailOff = (text: string): string => `${text.replace(/[\s.…]+$/, '')}…`;

/** The text in so many lines; of a longer one the last trails off. */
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
