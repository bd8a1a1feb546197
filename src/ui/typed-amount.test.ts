import { expect, test } from 'vitest';
import { typedAmount, typedCount, typedNumber } from './typed-amount';

test.each([
  ['1,500', 1_500],
  ['1,500,000', 1_500_000],
  ['0,5', 0.5],
  ['2,50', 2.5],
  ['0.125', 0.125],
  ['-3', 3],
  ['$ 12', 12],
  ['', 0],
  ['.', 0],
])('%o is read as %d', (text, number) => {
  expect(typedNumber(text)).toBe(number);
  expect(typedAmount(text)).toBe(Math.floor(number));
});

test.each([
  ['1.500', 1_500],
  ['1.500.000', 1_500_000],
  ['1.500,50', 1_500],
  ['19.5', 19],
  ['48.50', 48],
])('%o dollars are %d', (text, dollars) => {
  expect(typedAmount(text)).toBe(dollars);
});

test.each([
  ['1.500', 1_500],
  ['1.5', 1.5],
  ['20,000', 20_000],
])('%o seats are %d', (text, seats) => {
  expect(typedCount(text)).toBe(seats);
});
