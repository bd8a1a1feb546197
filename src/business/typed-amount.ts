/** The number in a field. Everything but digits and the decimal point is ignored. */
export function typedNumber(text: string): number {
  const typed = Number.parseFloat(text.replace(/[^\d.]/g, ''));
  return Number.isFinite(typed) ? typed : 0;
}

/** The same in whole dollars. */
export const typedAmount = (text: string): number => Math.floor(typedNumber(text));
