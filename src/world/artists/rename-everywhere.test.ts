/*
 * Checks that a new name replaces the old one only where it stands as a word, and that a whole
 * career follows.
 */
import { expect, it, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { makePost } from '../../core/record/chirp';
import { updateNameGlobally, withNewName } from './rename-everywhere';

// In "VexVex" each half touches a letter of the other, so neither counts as a word.
test.each([
  [
    'Vex drops a song, and Vexation spreads. MaVex? Vex!',
    'Lumo drops a song, and Vexation spreads. MaVex? Lumo!',
  ],
  ['Vexの新曲', 'Lumoの新曲'],
  ['VexVex', 'VexVex'],
])('in "%s" only the artist gets the new name', (text, renamed) => {
  expect(withNewName(text, 'Vex', 'Lumo')).toBe(renamed);
});

test('names of any script are found, whatever stands beside them', () => {
  expect(withNewName('今夜は花音のライブ', '花音', 'Ada')).toBe('今夜はAdaのライブ');
  // As a plain replacement string, "$&" would bring back the old name. It has to arrive literally.
  expect(withNewName('Иван и Иванна', 'Иван', '$&')).toBe('$& и Иванна');
});

it('the career speaks of the artist by the new name', () => {
  const guest = song({
    artist: 'Vera ft. Vex',
    featureArtists: ['Vex'],
    collabs: [{ name: 'Vex', price: 1 }],
  });
  const posts = [makePost({ user: 'Vex', handle: 'vex', text: 'Vex is back', week: 1, isPlayer: false })];
  useCareer(career({ songs: [guest, song({ artist: 'Vera' })], posts }));
  updateNameGlobally('Vex', '花音');
  // Songs are changed in place, so `guest` itself shows the new name.
  expect(guest).toMatchObject({
    artist: 'Vera ft. 花音',
    featureArtists: ['花音'],
    collabs: [{ name: '花音' }],
  });
  expect(posts).toMatchObject([{ user: '花音', text: '花音 is back' }]);
});
