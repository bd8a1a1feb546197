/*
 * Checks how typed amounts are read and written back in several languages. `speak` sets a language
 * that all tests here share, so it is reset after each one. `typedNumber` gives 0 for text without
 * digits and drops a minus, while `typedFigure` gives null and keeps it.
 */
import { afterEach, expect, test } from 'vitest';
import { speak } from '../i18n/translate';
import { asTyped, typedFigure, typedNumber } from './typed-amount';

afterEach(() => speak(null));

// Three digits after a separator make it a thousands sign, so `1.500` is 1500, but not after a
// lone zero: `0.125` stays a fraction.
test.each([
  ['1,500', 1_500],
  ['1,500,000', 1_500_000],
  ['1.500', 1_500],
  ['1.500.000', 1_500_000],
  ['1.500,50', 1_500.5],
  ['0,5', 0.5],
  ['2,50', 2.5],
  ['48.50', 48.5],
  ['0.125', 0.125],
  ['१००', 100],
  ['١٠٠٠', 1_000],
  ['۱۲۳۴', 1_234],
  ['๑๐๐', 100],
  ['１２．５', 12.5],
  ['-3', 3],
  ['$ 12', 12],
  ['', 0],
  ['.', 0],
])('%o is read as %d', (text, number) => {
  expect(typedNumber(text)).toBe(number);
});

test.each(['en', 'de', 'es', 'fr', 'id', 'it', 'pt', 'ja'])(
  'what a field shows in %s is read again',
  (code) => {
    speak({}, code);
    for (const number of [0, 1_500, 0.125, 2.5, 1234.5678]) expect(typedNumber(asTyped(number))).toBe(number);
    // 1.125 needs the second argument, since three decimals after a one would otherwise pass for
    // thousands.
    expect(typedNumber(asTyped(1.125), true)).toBe(1.125);
    expect(asTyped(4e21)).toBe('4e+21');
  },
);

test.each([
  ['de', '1.500', 1_500],
  ['de', '1.500.000,50', 1_500_000.5],
  ['de', '2,5', 2.5],
  // Some phones have the point of another language.
  ['de', '2.5', 2.5],
  ['fr', '1 500,5', 1_500.5],
  ['es', '1,500.5', 1_500.5],
])('in %s, %o is read as %d', (code, text, number) => {
  speak({}, code);
  expect(typedNumber(text)).toBe(number);
});

test.each([
  ['en', '1.125', '1.125'],
  ['de', '1,125', '1,125'],
  ['de', '1.125', '1,125'],
])('in %s, %o coins are little more than one', (code, text, shown) => {
  speak({}, code);
  expect([typedNumber(text, true), asTyped(1.125)]).toEqual([1.125, shown]);
  // Even with that argument, a separator that occurs twice can only group thousands.
  expect(typedNumber(code === 'en' ? '1,500,000' : '1.500.000', true)).toBe(1_500_000);
});

// Figures stop at 1e80, even where the text is too large for a finite number, as `1e999` is.
test.each([
  ['-20', -20],
  ['1.500', 1_500],
  ['4e+21', 4e21],
  ['1e99', 1e80],
  ['1e999', 1e80],
  ['', null],
  ['-', null],
])('%o is the figure %o', (text, figure) => {
  expect(typedFigure(text)).toBe(figure);
});
