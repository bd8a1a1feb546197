/*
 * Checks which titles lead to a printed sleeve and which to a drawn letter.
 */
import { expect, test } from 'vitest';
import { letterPicture, reprinted, titleCover } from './letter-picture';

test.each([
  ['Élan', 'E'],
  ['ñandú', 'N'],
  ['Øre', 'O'],
  ['“İz”', 'I'],
  ['7 Rings of Salt', '7'],
])('%s has a printed sleeve, that of %s', (title, letter) => {
  expect(titleCover(title)).toMatch(`assets/letters/${letter}`);
});

test('the plain cover that É had before becomes a sleeve, and letters without one keep their accent', () => {
  expect(reprinted(letterPicture('É', '#1a1a1a', 9))).toMatch('assets/letters/E');
  // NFD splits Й into И and a breve, so this fails if the bare letter is drawn.
  expect(titleCover('Йод')).toContain(encodeURIComponent('Й'));
});
