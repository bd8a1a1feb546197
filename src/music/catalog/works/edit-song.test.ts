/*
 * Checks how guests and edits change a song: what a guest costs and adds, who is credited, and
 * where a track lands on its album. The tests put songs into the shared state, call the real
 * functions and then read the same song objects, which are changed in place. A new career and page
 * record before each test keep cash and refresh counts from leaking into the next one.
 */
import { beforeEach, expect, it, test, vi } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import { repairPlayerOwnership } from '../ownership';
import { saveSongEdits } from './edit-song';
import { addGuest, guestsOf, removeGuest } from './song-guests';

vi.mock('../../../core/saving/picture-intake', () => ({ keepPicture: async () => true }));

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  useCareer(career({ name: 'Vera', cash: 1_000 }));
});

/**
 * The two fees add up to 1,000, exactly the cash of the career above, so both guests can be paid
 * and nothing is left.
 */
const ada = { name: 'Ada', price: 400, pic: 'ada.jpg' };
const bo = { name: 'Bo', price: 600, pic: null };

it('is led by the player, with guests who are paid at once and whose part stays when they go', () => {
  // Two guests would lift 92 to 102, so this also tests the cap at 100.
  const single = song({ quality: 92 });
  state.songs = [single];
  addGuest(single.id, ada);
  addGuest(single.id, bo);
  expect(state.cash).toBe(0);
  expect(single).toMatchObject({
    quality: 100,
    artistCredit: 'Vera feat. Ada, Bo',
    collabArtist: { name: 'Ada', img: 'ada.jpg' },
  });
  // The song still has room for a guest, so it is the missing cash that refuses this one.
  expect(() => addGuest(single.id, { ...bo, price: 1 })).toThrow('Need $1');

  removeGuest(single.id, single.collabs[0]!, 0);
  // The next guest must not get the picture of the last one.
  expect(single.collabArtist).toEqual({ name: 'Bo', price: 600 });
  removeGuest(single.id, single.collabs[0]!, 0);
  // No guest is left at place 0, so this call has to change nothing.
  removeGuest(single.id, ada, 0);
  expect(single).toMatchObject({ collabs: [], collabArtist: null, featureArtists: [], artistCredit: 'Vera' });
  expect([single.quality, state.cash]).toEqual([100, 0]);
});

it('is made better by every guest, however often they come and go', () => {
  const single = song({ quality: 20, collabs: [{ name: 'Cy', price: 50 }] });
  state.songs = [single];
  // Nine guests at 5 points each lift the quality from 20 to 65, while removals take nothing away.
  // The first round removes Cy, the later ones the Ada of the round before.
  for (let time = 0; time < 9; time++) {
    removeGuest(single.id, single.collabs[0]!, 0);
    addGuest(single.id, { ...ada, price: 1 });
  }
  expect([single.quality, single.collabs.length]).toEqual([65, 1]);
});

it('has room for four guests', () => {
  // Four guests fill the song, and the new one is free, so only the limit can refuse.
  const full = song({ collabs: Array.from('abcd', (name) => ({ name, price: 0 })) });
  state.songs = [full];
  expect(() => addGuest(full.id, { ...ada, price: 0 })).toThrow('Max 4 collaborators.');
});

test('the only guest of an older song can be taken off it for good', () => {
  const older = song({ collabArtist: { name: 'Ada', img: 'a.jpg' } });
  state.songs = [older];
  const guests = guestsOf(older);
  expect(guests).toEqual([{ name: 'Ada', img: 'a.jpg', price: 0 }]);
  // This must clear collabArtist too. Otherwise guestsOf would build the same guest from it again.
  removeGuest(older.id, guests[0]!, 0);
  expect(guestsOf(older)).toEqual([]);
});

test.each([
  ['a guest part', { guestFeature: true }],
  ["another artist's track of a joint album", { jointAlbum: true }],
])('%s is renamed and stays in the name of whoever leads it', (_what, kind) => {
  const theirs = song({
    ...kind,
    isFeature: true,
    artist: 'Ada',
    mainArtist: 'Ada',
    artistCredit: 'Ada feat. Vera',
    collabArtist: { name: 'Ada' },
  });
  state.songs = [theirs];
  saveSongEdits(theirs.id, { title: ' Ours ', cover: 'new.jpg', trackNumber: '' });
  // The repair runs after the edit to prove that it doesn't hand the song to the player either.
  repairPlayerOwnership();
  expect(theirs).toMatchObject({
    title: ' Ours ',
    coverArt: 'new.jpg',
    isFeature: true,
    mainArtist: 'Ada',
    artistCredit: 'Ada feat. Vera',
    collabs: [],
  });
});

it('moves on its album to the number that was typed, and keeps a place that was not', () => {
  const tracks = [1, 2, 3].map((trackNumber) => song({ project: 9, trackNumber }));
  const [first, second, third] = tracks.map(({ id }) => id) as [number, number, number];
  useCareer(career({ songs: tracks, projects: [project({ id: 9, songs: [first, second, third] })] }));
  const type = (trackNumber: string) => saveSongEdits(third, { title: 'x', cover: null, trackNumber });
  type('');
  expect(state.projects[0]!.songs).toEqual([first, second, third]);
  type('1');
  expect([state.projects[0]!.songs, tracks[2]!.trackNumber]).toEqual([[third, first, second], 1]);
  // The insertion index is the larger of 0 and -5, so the song stays first.
  type('-4');
  expect([state.projects[0]!.songs, tracks[2]!.trackNumber]).toEqual([[third, first, second], -4]);
});

it('needs a title', () => {
  const single = song({ title: 'Kept' });
  state.songs = [single];
  // The title is checked before anything is written, so the cover is not stored either and the
  // page isn't refreshed.
  expect(() => saveSongEdits(single.id, { title: '  ', cover: 'x.jpg', trackNumber: '' })).toThrow(
    'Title cannot be empty.',
  );
  expect([single.title, single.coverArt, page.refreshes]).toEqual(['Kept', null, 0]);
});
