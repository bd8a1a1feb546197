/*
 * Checks the rank at every lower limit, just below two of them, and for missing buzz, which gets
 * the lowest.
 */
import { expect, test } from 'vitest';
import { rankOf } from './buzz-ranks';

test.each([
  [0, 'Rank F'],
  [19, 'Rank F'],
  [20, 'Rank E'],
  [50, 'Rank D'],
  [100, 'Rank C'],
  [200, 'Rank B'],
  [500, 'Rank A'],
  [999, 'Rank A'],
  [1_000, 'Rank A++'],
  [undefined, 'Rank F'],
])('%s buzz is %s', (buzz, name) => {
  expect(rankOf(buzz).name).toBe(name);
});
