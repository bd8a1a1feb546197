/*
 * Copies a career, changes its one song and copies again: the second copy must show the change,
 * while the first stays as it was.
 */
import { expect, it } from 'vitest';
import { career, song, useCareer } from '../../testing/careers';
import { copyCareer } from './career-copy';
import type { Song } from './record/song';
import { state } from './state';

/** What may happen to a song that nobody has played for years. */
const CHANGES: Record<string, (song: Song) => void> = {
  'it is renamed': (song) => {
    song.title = 'Low Water';
  },
  'a figure inside it grows': (song) => {
    // The song keeps the same `platStreams` object, so only a look inside it reveals this change.
    song.platStreams.spotify += 1;
  },
  'it gets a field': (song) => {
    song.leaked = true;
  },
  'it loses a field': (song) => {
    delete song.leakDebutFactor;
  },
};

it.each(Object.entries(CHANGES))('a resting song is copied anew once %s', (_, change) => {
  // Only a song with `weeklyStreams` 0 has its copy remembered for the next call.
  useCareer(career({ songs: [song({ title: 'Glass Tide', weeklyStreams: 0, leakDebutFactor: 1 })] }));
  const [resting] = state.songs;
  const [first] = copyCareer().career.songs;
  // `first` may be handed out again, so its content is held separately.
  const before = structuredClone(first);
  expect(copyCareer().career.songs[0]).toEqual(resting);
  change(resting!);
  expect(copyCareer().career.songs[0]).toEqual(resting);
  expect(first).toEqual(before);
  expect(first).not.toEqual(resting);
});
