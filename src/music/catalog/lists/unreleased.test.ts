/*
 * Checks what counts as unreleased, how "select all" toggles, and what a deletion leaves behind.
 * Selections are plain values that go in and come out, while the lists and the deletion work on
 * the career set by `useCareer`.
 */
import { expect, test } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import { deletePicked, type Picked, unreleasedProjects, unreleasedSongs, withAllToggled } from './unreleased';

/**
 * Selections hold ids as text, and a set of numbers would never match them.
 */
const picked = (songs: number[], projects: number[]): Picked => ({
  songs: new Set(songs.map(String)),
  projects: new Set(projects.map(String)),
});

test('what is taken down waits with the rest; vinyl and what is out do not', () => {
  useCareer(
    career({
      songs: [
        song({ id: 1, status: 'scheduled' }),
        song({ id: 2, status: 'delisted' }),
        song({ id: 3, status: 'unreleased', physicalOnly: true }),
        song({ id: 4 }),
      ],
      projects: [project({ id: 5 }), project({ id: 6, status: 'released' })],
    }),
  );
  expect([...unreleasedSongs(), ...unreleasedProjects()].map(({ id }) => id)).toEqual([1, 2, 5]);
});

test('one tap picks all that is shown, the next lets go of it; what is hidden stays picked', () => {
  useCareer(career());
  const shown = { songs: [song({ id: 1 }), song({ id: 2 })], projects: [] };
  // Song 2 isn't picked yet, so the first call adds it. The second finds both songs picked and
  // removes them. Album 9 isn't among what is shown, so it stays through both.
  const all = withAllToggled(picked([1], [9]), shown);
  expect(all).toEqual(picked([1, 2], [9]));
  expect(withAllToggled(all, shown)).toEqual(picked([], [9]));
});

test('a deleted album leaves its songs as singles, unless they are picked too', () => {
  const page = recordPage();
  useCareer(
    career({
      songs: [
        song({ id: 1, status: 'unreleased', project: 9 }),
        song({ id: 2, project: 9 }),
        song({ id: 3, status: 'unreleased' }),
      ],
      projects: [project({ id: 9 }), project({ id: 10, status: 'released' })],
    }),
  );
  // This album was released after the player had selected it.
  deletePicked(picked([3], [9, 10]));
  // Song 2 loses its album too, though its status differs from that of song 1: the link goes
  // whatever state the song is in.
  expect(state.songs.map(({ id, project: album }) => [id, album])).toEqual([
    [1, null],
    [2, null],
  ]);
  expect(state.projects.map(({ id }) => id)).toEqual([10]);
  // The message counts what was removed, not what was picked: two albums were selected, but album
  // 10 is out and stays.
  expect(page.toasts.map(({ message }) => message)).toEqual(['1 song and 1 album removed.']);
});
