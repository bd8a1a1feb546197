import { expect, test } from 'vitest';
import { coverPictureOf } from './mate-pictures';

// The colour follows the name as typed: "a" is 97, and 97 % 6 is 1, the second colour. The letter
// is upper-cased.
test.each([
  ['ada Moss', '', '#2563eb', '>A<'],
  ['Bo', 'assets/charts/charts(3).jpg', '#7c3aed', '>B<'],
  ['', '', '#7c3aed', '>?<'],
  ['<Cy>', '', '#7c3aed', '>&lt;<'],
  ['🦊 Fox', '', '#059669', '>🦊<'],
])('%s without a picture of their own (%s) is a letter on a disc', (name, img, colour, letter) => {
  const drawn = decodeURIComponent(coverPictureOf({ name, img }));
  expect(drawn).toContain(`fill="${colour}"`);
  expect(drawn).toContain(letter);
});

test('an own picture stays', () => {
  expect(coverPictureOf({ name: 'Di', img: 'assets/artists/artist(4).jpg' })).toContain('artist(4)');
});
