/*
 * Checks the range of rows, its end excluded, and how it is clamped to the list.
 */
import { expect, test } from 'vitest';
import { listWindow } from './list-window';

const list = { height: 600, rowHeight: 60, count: 2000 };

// The margin is 600 pixels, so half-way gives 59400 / 60 = 990 and 61200 / 60 = 1020. Without a
// height, it is four rows.
test.each([
  ['at the start', { ...list, above: 0 }, [0, 20]],
  ['half-way', { ...list, above: 60_000 }, [990, 1020]],
  ['at the end', { ...list, above: 119_400 }, [1980, 2000]],
  ['still below the view', { ...list, above: -5000 }, [0, 0]],
  ['shorter than the view', { ...list, above: 0, count: 3 }, [0, 3]],
  ['while its view is hidden', { ...list, above: 0, height: 0 }, [0, 4]],
])('rows near the view are drawn: %s', (_, view, expected) => {
  expect(listWindow(view)).toEqual(expected);
});
