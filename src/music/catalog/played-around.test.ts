/*
 * Checks both lists that can surround a song: its released album in track order, or the singles by
 * release week.
 */
import { expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { playedAround } from './played-around';

it('plays the rest of the album after a song, and after a single the older singles', () => {
  const album = project({ status: 'released' });
  // The songs are stored out of track order, so the order of the state can't pass for the right
  // one.
  const on = (title: string, fields: object) => song({ title, project: album.id, ...fields });
  const songs = [
    on('second', { trackNumber: 2 }),
    on('gone', { trackNumber: 3, status: 'delisted' }),
    on('first', { trackNumber: 1 }),
    song({ title: 'old single', releasedWeek: 1 }),
    song({ title: 'in the vault', status: 'unreleased' }),
    song({ title: 'new single', releasedWeek: 9 }),
  ];
  useCareer(career({ projects: [album], songs }));
  const titles = (place: number) => playedAround(state.songs[place]!).map(({ title }) => title);
  expect(titles(0)).toEqual(['first', 'second']);
  // Release week 9 comes before 1, and the vault song is left out.
  expect(titles(3)).toEqual(['new single', 'old single']);
});
