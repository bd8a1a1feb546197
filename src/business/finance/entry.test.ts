import { expect, test } from 'vitest';
import { changeOf, dayOf } from './entry';

test.each([
  ['Jan 22', 'Jan 22'],
  ['Jan 22, 2024', 'Jan 22'],
  ['Mar 7, 77', 'Mar 7'],
  ['3/7/2025', 'Mar 7'],
  ['In spring', 'In spring'],
])('an entry of "%s" is from %s', (date, day) => {
  expect(dayOf({ date })).toBe(day);
});

test.each([
  ['Income', 5, 5],
  ['Expense', 5, -5],
  ['Expense', -5, -5],
  [undefined, 5, 5],
])('%s of %d dollars', (type, amount, change) => {
  expect(changeOf({ type: type as never, amount })).toBe(change);
});
