import { within } from '../core/numbers';
import { decimalPoint } from '../i18n/in-language';

/** "0,5" or "12,50", as many keypads write it. "1,500" is a thousand and a half. */
const DECIMAL_COMMA = /^(?:0*,\d*|\d+,\d{1,2})$/;
/** "1.500" or "1.500.000,50", as many languages write thousands. Nobody types a tenth of a cent. */
const POINTED_THOUSANDS = /^[1-9]\d{0,2}(?:\.\d{3})+(?:,\d*)?$/;

/**
 * What a player types into any field for a number. `isFine` is for shares and coins, where "1.125" is little more than
 * one.
 */
export function typedNumber(text: string, isFine = false): number {
  const digits = inEnglishSigns(plainDigits(text).replace(/[^\d.,]/g, ''), isFine);
  const pointed =
    !isFine && POINTED_THOUSANDS.test(digits)
      ? digits.replaceAll('.', '').replace(',', '.')
      : DECIMAL_COMMA.test(digits)
        ? digits.replace(',', '.')
        : digits.replaceAll(',', '');
  const typed = Number.parseFloat(pointed);
  return Number.isFinite(typed) ? typed : 0;
}

/**
 * "1,125" is little more than one where parts stand behind a comma. Some phones only have a point there, and nobody types
 * thousands of coins.
 */
const inEnglishSigns = (digits: string, isFine: boolean): string =>
  decimalPoint() === '.' || (isFine && /^\d*\.\d*$/.test(digits))
    ? digits
    : digits.replace(/[.,]/g, (sign) => (sign === ',' ? '.' : ','));

/** How a field shows a number. If somebody types on, it is read again as it was. */
export const asTyped = (number: number | ''): string => String(number).replace(/\.(?=\d+$)/, decimalPoint);

/** Weeks multiply what was typed, and no backup with much more is accepted. */
const MOST = 1e80;

/** The same for a figure that may be below 0, or so large that it is written "4e+21". Null if there is none. */
export function typedFigure(text: string): number | null {
  if (/\de/i.test(text)) {
    const figure = Number(text);
    return Number.isNaN(figure) ? null : within(-MOST, figure, MOST);
  }
  if (!/\p{Nd}/u.test(text)) return null;
  return /^\s*[-−]/.test(text) ? -typedNumber(text) : typedNumber(text);
}

/** Hindi, Arabic, Thai and other keyboards may have digits of their own. */
export const plainDigits = (text: string): string => text.normalize('NFKC').replace(/\p{Nd}/gu, plainDigit);

/** In Unicode, the ten digits of a script follow each other, beginning with its zero. */
function plainDigit(digit: string): string {
  const code = digit.codePointAt(0)!;
  let zero = code;
  while (/\p{Nd}/u.test(String.fromCodePoint(zero - 1))) zero -= 1;
  return String((code - zero) % 10);
}
