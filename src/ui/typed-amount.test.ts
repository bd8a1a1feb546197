import { expect, test } from 'vitest';
import { typedFigure, typedNumber } from './typed-amount';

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

test('a thousandth of a coin counts', () => {
  expect(typedNumber('1.125', true)).toBe(1.125);
});

test.each([
  ['-20', -20],
  ['1.500', 1_500],
  ['4e+21', 4e21],
  ['1e999', null],
  ['', null],
  ['-', null],
])('%o is the figure %o', (text, figure) => {
  expect(typedFigure(text)).toBe(figure);
});
