/*
 * Tests how a release is pinned and how the artist is renamed, by changing the shared state and
 * reading it back. Each test starts from a fresh career, so no pick or name is carried over.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import { artistPick, hasPick, selectSoundifyArtistPick } from './artist-pick';
import { changeArtistName } from './change-profile';
import { ofAlbum, ofSong } from './releases';

beforeEach(() => useCareer(career()));

it('pins one release at a time, and only what is out', () => {
  const single = song();
  const album = project({ status: 'released' });
  const coming = song({ status: 'scheduled' });
  Object.assign(state, { songs: [single, coming], projects: [album] });

  expect(selectSoundifyArtistPick(ofSong(single))).toBe(true);
  // A refused release leaves the earlier pick in place, as the next check shows.
  expect(selectSoundifyArtistPick(ofSong(coming))).toBe(false);
  expect(artistPick()?.work).toBe(single);

  selectSoundifyArtistPick(ofAlbum(album));
  expect(artistPick()?.work).toBe(album);
  // Pinning an album empties the field that holds a pinned song, so there are never two picks.
  expect(state.soundifyArtistPick).toBeNull();

  state.projects = [];
  // The album is gone but the choice is still stored, until null is selected.
  expect([artistPick(), hasPick()]).toEqual([null, true]);
  selectSoundifyArtistPick(null);
  expect(hasPick()).toBe(false);
});

it.each(['  ', 'Player', ' New Career '])('refuses the name "%s", which would lose the career', (name) => {
  const page = recordPage();
  expect(() => changeArtistName(name)).toThrow();
  expect(state.name).toBe('Vera Lune');
  expect(page.saves + page.refreshes).toBe(0);
});

it('credits what is out to the new name', () => {
  // 'Vera Lunette' begins with the old name and must stay as it is: only the whole name is
  // replaced.
  state.songs = [song({ artist: 'Zed feat. Vera Lune' }), song({ artist: 'Vera Lunette' })];
  changeArtistName('  Vera L. ');
  expect(state.name).toBe('Vera L.');
  expect(state.songs.map(({ artist }) => artist)).toEqual(['Zed feat. Vera L.', 'Vera Lunette']);
});
