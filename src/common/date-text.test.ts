/*
 * Feeds texts to the date reader and compares the local year, month and day, or null where it must
 * refuse.
 */
import { expect, it } from 'vitest';
import { readDateText } from './date-text';

it.each([
  ['Mar 2025', [2025, 2, 1]],
  [' mar 7, 2025', [2025, 2, 7]],
  ['3/7/2025', [2025, 2, 7]],
  ['2025-03-07', [2025, 2, 7]],
  ['2025-03-07T23:30:00Z', [2025, 2, 7]],
  ['Jan 1, 77', [77, 0, 1]],
  ['Feb 30, 2025', null],
  ['March 7, 2025', null],
  ['Week 7', null],
  [undefined, null],
])('"%s" is the day %o', (text, day) => {
  // Months count from 0, so March is 2.
  const date = readDateText(text);
  expect(date && [date.getFullYear(), date.getMonth(), date.getDate()]).toEqual(day);
});
