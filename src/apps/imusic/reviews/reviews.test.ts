/*
 * Checks that reviews are repeatable: a song must get the same handles in the same order, while
 * the name, peak and streams in a text are those of the moment. Expected handles are given by pool
 * and place, so they depend on the order of entries in listeners.data.ts. Tests that build texts
 * set up a career first, because the artist's name is read from the shared state.
 */
import { expect, it, test } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import type { Song } from '../../../core/record/song';
import { LISTENERS } from './listeners.data';
import { albumEditorial, listenerReviews, songEditorial } from './reviews';

const handles = Object.values(LISTENERS).flatMap((pool) => pool.map(({ user }) => user));
const pool = (name: keyof typeof LISTENERS, ...places: number[]) =>
  places.map((place) => LISTENERS[name][place]!.user);

it('lets forty different people speak', () => {
  expect(new Set(handles).size).toBe(40);
  for (const handle of handles) expect(handle).toMatch(/^@[a-z0-9_]+$/);
});

// Qualities 80, 79 and 39 lie at the edges of bands. For id 2 the lowest sort keys are 4, 16, 21
// and 33, at places 8, 3, 9 and 4, and the dissenter goes in at index 3.
test.each([
  [0, 80, [...pool('excellent', 0), ...pool('good', 3), ...pool('excellent', 6, 1, 7)]],
  [2, 79, [...pool('good', 8, 3, 9), ...pool('average', 7), ...pool('good', 4)]],
  [0, 39, [...pool('poor', 0), ...pool('average', 3), ...pool('poor', 6, 1, 7)]],
])('song %i of quality %i has four who agree, and one who doesn’t in between', (id, quality, users) => {
  useCareer(career());
  expect(listenerReviews(song({ id, quality })).map(({ user }) => user)).toEqual(users);
});

it('says the same about a song every time, with the figures of today', () => {
  useCareer(career({ name: 'Vera Lune', week: 300 }));
  // Id 3 plus release week 1 makes 4, and 4 % 4 = 0 picks the first line of the top band, which
  // has both {standing} and {streams}.
  const editorial = (fields: Partial<Song>) =>
    songEditorial(song({ id: 3, releasedWeek: 1, quality: 90, genre: 'Pop', ...fields }));
  expect(editorial({ streams: 2e6 })).toMatch(/making noise across platforms.*2\.0M streams/);
  expect(editorial({ peakRank: 94 })).toContain('peaking at #94');
  // Sort keys are taken modulo 97, so ids 0 to 96 go through every order they can give, with one
  // quality for each band.
  const everything = Array.from({ length: 97 }, (_, id) =>
    [90, 70, 50, 20].map((quality) => song({ id, quality })),
  )
    .flat()
    .flatMap((each) => [songEditorial(each), ...listenerReviews(each).map(({ text }) => text)]);
  expect(everything.join(' ')).not.toMatch(/[{}[\]|]/);
});

it('names up to two hits of an album', () => {
  useCareer(career({ name: 'Vera Lune' }));
  const album = project({ title: 'Tides', genre: 'Rock' });
  // albumEditorial takes title and quality from the row but judges hits by the nested song, so
  // both get the same fields.
  const track = (fields: Partial<Song>) => ({ ...song(fields), song: song(fields) });
  const hit = (title: string) => track({ title, quality: 90, peakRank: 10 });
  expect(albumEditorial(album, [])).toBe(
    'Vera Lune delivers 0 tracks of Rock music on "Tides". No obvious chart-breakers, but the album rewards patient listening. Some rough edges, but the ambition is clear throughout.',
  );
  expect(albumEditorial(album, [track({}), hit('A'), hit('B'), hit('C')])).toContain(
    'Standouts include "A" and "B", which anchor the project.',
  );
  expect(albumEditorial(album, [hit('A')])).toBe(
    'Vera Lune delivers 1 track of Rock music on "Tides". Standouts include "A", which anchor the project. Production quality is consistently excellent.',
  );
});
