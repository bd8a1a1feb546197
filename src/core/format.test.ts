/*
 * Pins the exact texts that the formatters give, mostly at the edges where rounding, signs or
 * articles change.
 */
import { describe, expect, it } from 'vitest';
import {
  firstLetters,
  formatBeside,
  formatCompact,
  formatMoney,
  formatNumber,
  moneyChange,
  withArticle,
} from './format';

describe('money and counts', () => {
  // Dollars are floored after the sign is taken off, so -7.5 gives "-$7". Money is capped just
  // above 999e12, counts only from 1e15. Infinity is no amount of money, but a very large count.
  it.each([
    [999, '$999', '999'],
    [999.9, '$999', '999'],
    [12.99, '$12', '12'],
    [1_000, '$1.0K', '1.0K'],
    [1_250, '$1.3K', '1.3K'],
    [1_999.99, '$2.0K', '2.0K'],
    [999_950, '$1000.0K', '1000.0K'],
    [1_234_567, '$1.2M', '1.2M'],
    [2.5e9, '$2.5B', '2.5B'],
    [999e12, '$999.0T', '999.0T'],
    [999e12 + 1, '$999T+', '999.0T'],
    [999.9e12, '$999T+', '999.9T'],
    [1e15, '$999T+', '999T+'],
    [-2_500, '-$2.5K', '-2.5K'],
    [-1_272_656, '-$1.3M', '-1.3M'],
    [-7.5, '-$7', '-7'],
    [-0.4, '$0', '0'],
    [-0, '$0', '0'],
    [Number.POSITIVE_INFINITY, '$0', '999T+'],
    [Number.NaN, '$0', '0'],
    ['12', '$0', '0'],
    [undefined, '$0', '0'],
  ])('%s', (value, money, count) => {
    expect([formatMoney(value), formatCompact(value)]).toEqual([money, count]);
  });
});

it('writes a change of money with one sign, before the dollar', () => {
  expect([8_100, 0, -120, -15_000].map(moneyChange)).toEqual(['+$8.1K', '+$0', '-$120', '-$15.0K']);
});

it('separates groups of three digits and rounds nothing', () => {
  expect([0, 999, 1_000, -250_000, 1_234_567.12345].map(formatNumber)).toEqual([
    '0',
    '999',
    '1,000',
    '-250,000',
    '1,234,567.12345',
  ]);
});

it.each([
  'an Alternative',
  'an R&B',
  'a Reggae',
  'a UK Rap',
  'an Usher',
  'a K-Pop',
  'an Alté',
  'an 83% chance',
  'an 11% chance',
  'a 118th',
])('%s', (text) => {
  // The expected article is cut off first and must come back.
  expect(withArticle(text.replace(/^an? /, ''))).toBe(text);
});

// 19,990 would shorten to "$20.0K" like 20,000, so both are written out. 20,000.4 is the same
// whole dollar, so it stays short.
it.each([
  [20_000, 19_990, '$20,000', '$19,990'],
  [20_000, 19_200, '$20.0K', '$19.2K'],
  [20_000, 20_000.4, '$20.0K', '$20.0K'],
  [620, 610, '$620', '$610'],
])('%d beside %d', (price, cash, one, other) => {
  expect([formatBeside(price, cash), formatBeside(cash, price)]).toEqual([one, other]);
});

// The limit of 5 counts UTF-16 units, not characters. The third wave covers units 4 and 5, so the
// cut falls before it.
it.each([
  ['Tide', 'Tide'],
  ['Slow Tide', 'Slow '],
  ['Rio 🇧🇷', 'Rio '],
  ['Ana 👩‍🎤', 'Ana '],
  ['🌊🌊🌊', '🌊🌊'],
])('the beginning of "%s" is "%s"', (text, start) => {
  expect(firstLetters(text, 5)).toBe(start);
});
