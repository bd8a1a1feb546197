import { now } from '../../core/clock';
import type { MerchItem } from '../../core/record/merch';

type Numbered = Partial<Pick<MerchItem, 'barcode' | 'id'>>;

/** Thirteen digits. The last one is a check digit. */
export function merchBarcodeValue({ barcode, id }: Numbered): string {
  const source = barcode || `20${String(Math.trunc(id || now())).slice(-10)}`;
  const digits = source.replace(/\D/g, '').padStart(12, '0').slice(0, 12);
  const sum = [...digits].reduce((all, digit, place) => all + Number(digit) * (place % 2 ? 3 : 1), 0);
  return digits + ((10 - (sum % 10)) % 10);
}

/** The code of each digit in the left half. Some are mirrored. */
const LEFT = '0001101 0011001 0010011 0111101 0100011 0110001 0101111 0111011 0110111 0001011'.split(' ');
/** The first digit isn't drawn. It decides which digits of the left half are mirrored. */
const MIRRORED = '000000 001011 001101 001110 010011 011001 011100 010101 010110 011010'.split(' ');

const inverted = (code: string): string => code.replace(/./g, (bar) => (bar === '1' ? '0' : '1'));
const reversed = (code: string): string => [...code].reverse().join('');

/** The 95 lines of the barcode, 1 for black and 0 for white. */
export function barsOf(value: string): string {
  const [first, ...digits] = [...value].map(Number) as [number, ...number[]];
  const codes = digits.map((digit, place) => {
    const code = LEFT[digit]!;
    if (place >= 6) return inverted(code);
    return MIRRORED[first]![place] === '1' ? reversed(inverted(code)) : code;
  });
  return `101${codes.slice(0, 6).join('')}01010${codes.slice(6).join('')}101`;
}
