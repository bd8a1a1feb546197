import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { phoneFont, widthOfDigit } from '../../platform/fonts';
import { stylePage } from '../../platform/page-style';
import {
  DESIGNED_FONT,
  FONT_FAMILIES,
  type Font,
  OLDER_FONT_IDS,
  PHONE_FONT,
  type ROUND_FONT,
} from './fonts.data';

/** In percent of the normal size. */
export const TEXT_SIZES = { least: 85, designed: 100, most: 120, step: 5 } as const;

const FONTS = FONT_FAMILIES.flatMap(({ fonts }) => fonts);

/** The career's letters. */
export const chosenFont = (): Font => fontCalled(state.settings.uiFont);

/** Unknown ids get the standard font. */
function fontCalled(name: unknown): Font {
  const id = OLDER_FONT_IDS.get(name) ?? name;
  return FONTS.find((font) => font.id === id) ?? FONTS[0]!;
}

export const chosenTextSize = (): number => withinSizes(state.settings.textSize);

function withinSizes(size: unknown): number {
  const percent = Number(size) || TEXT_SIZES.designed;
  return Math.min(TEXT_SIZES.most, Math.max(TEXT_SIZES.least, percent));
}

/** The CSS font families for this phone. */
export const facesOf = ({ id, faces }: Font): string => (id === PHONE_FONT ? phoneFont() : faces);

export function chooseFont(id: string): void {
  state.settings = { ...state.settings, uiFont: fontCalled(id).id };
  applyTypography();
  updateUI();
  showToast('Font Changed', 'The interface font has been updated.');
}

/** Turns a font on, or goes back to the standard one. */
export const switchFont = (id: typeof ROUND_FONT | typeof PHONE_FONT, isOn: boolean): void =>
  chooseFont(isOn ? id : DESIGNED_FONT);

export function chooseTextSize(size: number | string): void {
  state.settings = { ...state.settings, textSize: withinSizes(size) };
  applyTypography();
  updateUI();
}

/** The width of a digit in the standard font. Sizes that must fit their place are based on it. */
const DESIGNED_DIGIT = 0.67;

/** Applies the font and text size of the career. All sizes in the styles depend on this one value. */
export function applyTypography(): void {
  const font = chosenFont();
  // With the standard font, a few phone apps keep fonts of their own.
  const faces = font.id === DESIGNED_FONT ? undefined : facesOf(font);
  stylePage('--cvt-player-font', faces);
  stylePage('--cvt-letter-width', faces && String(Math.max(1, widthOfDigit(faces) / DESIGNED_DIGIT)));
  stylePage('--cvt-text-size', String(chosenTextSize()));
}

const FONT_MARKS = [
  'archivoDefaultV8Applied',
  'fontDirectionV7Applied',
  'fontDefaultSystemV4Applied',
  'fontChoiceV4',
] as const;

/** Runs once in a career: if the player never chose a font, the standard one becomes their choice. */
export function settleFont(): void {
  const { settings } = state;
  if (FONT_MARKS.every((mark) => settings[mark])) return;
  const marks = Object.fromEntries(FONT_MARKS.map((mark) => [mark, true]));
  state.settings = { ...settings, ...marks, uiFont: settings.uiFont || DESIGNED_FONT };
}
