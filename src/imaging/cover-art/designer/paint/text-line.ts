import { inLetters } from '../../../../core/format';
import { drawingSurface } from '../../../../platform/pictures';
import { isRightToLeft } from '../../../right-to-left';
import type { TextLayer, Writing } from '../design';
import type { Pen } from './background';
import { outlineChosen } from './chosen-outline';
import { fontPreset, fontText } from './fonts';

type Measuring = Pick<Pen, 'font' | 'measureText'>;

/** In narrow letters, an ordinary space is too narrow to tell words apart. */
const NARROW_SPACE = '\u2005';

function shownText({ text, uppercase, font }: Writing): string {
  const shown = uppercase ? text.toUpperCase() : text;
  return fontPreset(font).width === 'extra-condensed' ? shown.replaceAll(' ', NARROW_SPACE) : shown;
}

const lettersOf = (text: string): string[] => [...inLetters(text)].map(({ segment }) => segment);

/** Scripts whose letters stand alone. In Arabic or Hindi they are joined, so they are never drawn apart. */
const STAND_ALONE =
  /^(\P{L}|[\p{Script=Latin}\p{Script=Greek}\p{Script=Cyrillic}\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}])*$/u;

const isSpaced = (text: string, letterSpacing: number): boolean =>
  letterSpacing !== 0 && STAND_ALONE.test(text);

export function widthOf(pen: Measuring, layer: Writing): number {
  pen.font = fontText(layer);
  const text = shownText(layer);
  if (!isSpaced(text, layer.letterSpacing)) return pen.measureText(text).width;
  const letters = lettersOf(text);
  const width = letters.reduce((sum, letter) => sum + pen.measureText(letter).width, 0);
  return width + Math.max(0, letters.length - 1) * layer.letterSpacing;
}

/** Where the line begins, as a share of its width. */
export const BEGINS = { left: 0, center: 0.5, right: 1 } as const;

export function drawText(pen: Pen, layer: TextLayer, isChosen: boolean): void {
  const { x, y, align, fontSize, letterSpacing, opacity } = layer;
  const text = shownText(layer);
  const width = widthOf(pen, layer);
  pen.save();
  pen.globalAlpha = opacity;
  pen.textBaseline = 'middle';
  pen.textAlign = 'left';
  pen.lineJoin = 'round';
  pen.direction = isRightToLeft(text) ? 'rtl' : 'ltr';
  const left = x - BEGINS[align] * width;
  let at = left;
  if (isSpaced(text, letterSpacing)) {
    for (const letter of lettersOf(text)) {
      drawLetters(pen, layer, letter, at, y, 12);
      at += pen.measureText(letter).width + letterSpacing;
    }
  } else drawLetters(pen, layer, text, at, y, 14);
  if (isChosen) {
    pen.shadowColor = 'transparent';
    outlineChosen(pen, [left - 10, y - fontSize / 2 - 10, width + 20, fontSize + 20], true);
  }
  pen.restore();
}

function drawLetters(pen: Pen, layer: TextLayer, text: string, x: number, y: number, blur: number): void {
  const { fontSize, color, shadow, shadowColor, stroke, strokeColor } = layer;
  if (shadow) {
    // Unlike everything else, shadows aren't scaled with the surface.
    const scale = pen.getTransform().a;
    pen.shadowColor = shadowColor;
    pen.shadowBlur = blur * scale;
    pen.shadowOffsetX = pen.shadowOffsetY = 3 * scale;
  }
  if (stroke) {
    pen.strokeStyle = strokeColor;
    pen.lineWidth = Math.max(1, 0.06 * fontSize);
    pen.strokeText(text, x, y);
  }
  pen.fillStyle = color;
  pen.fillText(text, x, y);
}

let ruler: Pen | undefined;

/** The width of a text on the cover. Its font has to be loaded. */
export function measured(layer: Writing): number {
  ruler ??= drawingSurface(1, 1).pen;
  return widthOf(ruler, layer);
}
