/*
 * Checks `hasTitle` with PNG headers built by hand, which hold a size but no picture.
 */
import { expect, test } from 'vitest';
import { hasTitle } from './has-title';

/** The beginning of a square PNG. */
const png = (edge: number): string => {
  // Four bytes, highest first: 900 becomes 0, 0, 3, 132.
  const side = `\0\0${String.fromCharCode(edge >> 8, edge & 255)}`;
  return `data:image/png;base64,${btoa(`\x89PNG\r\n\x1a\n\0\0\0\rIHDR${side}${side}`)}`;
};

test.each([
  ['a cover from the designer', png(900), true],
  ['a small one from the designer', png(720), true],
  ['an uploaded photo', png(640), false],
  ['a picture of the game', 'assets/charts/charts(1).jpg', false],
])('%s', (_, cover, expected) => {
  expect(hasTitle(cover)).toBe(expected);
});
