/*
 * Checks renaming at two levels: `withNewName` on single texts, then `updateNameGlobally` on a
 * career that `useCareer` has put in place. The career tests change shared state, so each sets up
 * its own records before it renames.
 */
import { expect, it, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { type ChirpPost, makePost } from '../../core/record/chirp';
import { state } from '../../core/state';
import { updateNameGlobally, withNewName } from './rename-everywhere';

// A letter on either side blocks the match, as the "a" in "MaVex" does. Kana don't count as such,
// so "の" ends the name.
test.each([
  [
    'Vex drops a song, and Vexation spreads. MaVex? Vex!',
    'Lumo drops a song, and Vexation spreads. MaVex? Lumo!',
  ],
  ['Vexの新曲', 'Lumoの新曲'],
  ['VexVex', 'VexVex'],
  ['Hi @Vex, @Vexation', 'Hi @Lumo, @Vexation'],
])('in "%s" only the artist gets the new name', (text, renamed) => {
  expect(withNewName(text, 'Vex', 'Lumo')).toBe(renamed);
});

test('names of any script are found, whatever stands beside them', () => {
  expect(withNewName('今夜は花音のライブ', '花音', 'Ada')).toBe('今夜はAdaのライブ');
  // "$&" has to arrive literally. As a plain replacement string, `replaceAll` would read it as the
  // matched text.
  expect(withNewName('Иван и Иванна', 'Иван', '$&')).toBe('$& и Иванна');
});

it('the industry and the apps speak of the artist by the new name, and other records keep the old one', () => {
  const guest = song({ artist: 'Vera ft. Vex', featureArtists: ['Vex'] });
  const album = project({ artistCredit: 'Vera & Vex' });
  const posts = [makePost({ user: 'Vex', handle: 'vex', text: 'Vex is back', week: 1, isPlayer: false })];
  const mail = { id: 1, sender: 'Vex', subject: '', body: 'Vex wants you', type: 'collab', time: '' };
  useCareer(
    career({ songs: [guest, song({ artist: 'Vera' })], projects: [album], posts, emails: [mail as never] }),
  );
  updateNameGlobally('Vex', '花音');
  // The records are changed in place, so the objects built above show the result.
  expect([guest, album, posts[0], mail]).toMatchObject([
    { artist: 'Vera ft. 花音', featureArtists: ['Vex'] },
    { artistCredit: 'Vera & Vex' },
    { user: '花音', text: '花音 is back' },
    { sender: 'Vex', body: 'Vex wants you' },
  ]);
});

it('an account on Chirp stays the same one under its new name', () => {
  const post = (handle: string, fields: Partial<ChirpPost> = {}) =>
    makePost({ user: 'Zed Lumo', handle, text: '', week: 1, isPlayer: false, ...fields });
  const posts = [post('ZedLumo'), post('ida', { text: 'Hey @ZedLumo!', replyToHandle: 'ZedLumo' })];
  // The handle is stored in two spellings here. Accounts are compared by key, so "zedlumo" is
  // found too and takes the new handle's capitals.
  useCareer(
    career({
      posts,
      following: ['ida', 'zedlumo'],
      chirpMutedHandles: ['ZedLumo'],
      chirpRelations: { ZedLumo: 70 },
    }),
  );
  updateNameGlobally('Zed Lumo', 'Zed Lumo Jr');
  expect(posts).toMatchObject([
    { user: 'Zed Lumo Jr', handle: 'ZedLumoJr' },
    { handle: 'ida', text: 'Hey @ZedLumoJr!', replyToHandle: 'ZedLumoJr' },
  ]);
  // The relation has to move to the new key with its value of 70, and "ida" keeps its place.
  expect(state).toMatchObject({
    following: ['ida', 'ZedLumoJr'],
    chirpMutedHandles: ['ZedLumoJr'],
    chirpRelations: { ZedLumoJr: 70 },
  });
});
