/*
 * Checks that steps land on round figures and stop at both ends of the range.
 */
import { expect, test } from 'vitest';
import { nextRound } from './round-steps';

// The first range gives a stride of 50,000, so 768,750 goes to 800,000.
test.each([
  ['an advance goes up', 768_750, 1, 230_625, 2_306_250, 800_000],
  ['and down again', 800_000, -1, 230_625, 2_306_250, 750_000],
  ['a loan goes to its very end', 42_000, 1, 0, 42_243, 42_243],
  ['and back from there', 42_243, -1, 0, 42_243, 42_000],
  ['and never below nothing', 0, -1, 0, 42_243, 0],
] as const)('%s in round figures', (_what, value, way, least, most, next) => {
  expect(nextRound(value, way, least, most)).toBe(next);
});
