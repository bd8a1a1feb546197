/*
 * Checks that expenses lower the cash whichever sign they were stored with.
 */
import { expect, test } from 'vitest';
import { changeOf } from './entry';

test.each([
  ['Income', 5, 5],
  ['Expense', 5, -5],
  ['Expense', -5, -5],
  [undefined, 5, 5],
])('%s of %d dollars', (type, amount, change) => {
  expect(changeOf({ type: type as never, amount })).toBe(change);
});
