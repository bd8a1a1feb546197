/** "0,5" or "12,50", as many keypads write it. "1,500" is a thousand and a half. */
const DECIMAL_COMMA = /^(?:0*,\d*|\d+,\d{1,2})$/;

/** The number in a field. Everything but digits and the decimal point is ignored. */
export function typedNumber(text: string): number {
  const pointed = DECIMAL_COMMA.test(text.trim()) ? text.replace(',', '.') : text;
  const typed = Number.parseFloat(pointed.replace(/[^\d.]/g, ''));
  return Number.isFinite(typed) ? typed : 0;
}

/** "1.500" or "1.500.000,50", as many languages write thousands. Nobody types a tenth of a cent. */
const POINTED_THOUSANDS = /^[1-9]\d{0,2}(?:\.\d{3})+(?:,\d*)?$/;

/** The same for large amounts: "1.500" is a thousand and a half here. */
export const typedCount = (text: string): number =>
  typedNumber(POINTED_THOUSANDS.test(text.trim()) ? text.replaceAll('.', '').replace(',', '.') : text);

/** The same in whole dollars. */
export const typedAmount = (text: string): number => Math.floor(typedCount(text));
