/** "0,5" or "12,50", as many keypads write it. "1,500" is a thousand and a half. */
const DECIMAL_COMMA = /^(?:0*,\d*|\d+,\d{1,2})$/;

/** The number in a field. Everything but digits and the decimal point is ignored. */
export function typedNumber(text: string): number {
  const pointed = DECIMAL_COMMA.test(text.trim()) ? text.replace(',', '.') : text;
  const typed = Number.parseFloat(pointed.replace(/[^\d.]/g, ''));
  return Number.isFinite(typed) ? typed : 0;
}

/** The same in whole dollars. */
export const typedAmount = (text: string): number => Math.floor(typedNumber(text));
