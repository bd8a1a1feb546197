/*
 * Checks that known songs can't be sold to the same listeners again and again. Both tests build a
 * career, release real projects through the album creator and read the extra streams from
 * _albumLaunchBoost on the songs. The first follows a compilation through its waiting time, the
 * second an EP that is deleted and put together again.
 */
import { expect, it } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import { finalizeFullProject } from '../../album-creator/compile';
import { newDraft } from '../../album-creator/draft';
import { removeProjects } from '../../catalog/remove-projects';
import { heardOnBestOf } from './best-of';
import { confirmReleaseProject } from './release-album';

it('a collection brings people back to its songs, and the next one with them only after two years', () => {
  recordPage();
  const album = project({ status: 'released' });
  const hits = Array.from({ length: 10 }, () =>
    song({ project: album.id, streams: 6e6, weeklyStreams: 60_000 }),
  );
  useCareer(career({ cash: 1e9, week: 90, fans: 300_000, songs: hits, projects: [album] }));
  const songs = hits.map(({ id }) => id);
  const plan = { ...newDraft(), title: 'Best', cover: 'best.jpg', songs, leadSingleId: songs[0]! };
  const first = finalizeFullProject({ ...plan, albumType: 'Compilation' });
  const awaited = heardOnBestOf(hits[0]!);
  // For 6 million streams, demandForKnown gives about 1.06 million, and three quarters of that are
  // about 797,000, well above the 300,000 asked for here.
  expect(awaited).toBeGreaterThan(5 * 60_000);
  confirmReleaseProject(first.id);
  expect(hits.map((each) => each._albumLaunchBoost)).toEqual(hits.map(() => awaited));
  // The compilation only lists the songs, so they still belong to their first album.
  expect(hits.map((each) => each.project)).toEqual(hits.map(() => album.id));

  // The effect is remembered even after the compilation was deleted.
  state.projects = [album];
  // The waiting time is kept on the song as bestOfWeek, not on the project. In week 90 no week has
  // passed since then. In week 186 exactly 96 have, which is no longer below the limit, so the
  // full number returns.
  expect(heardOnBestOf(hits[0]!)).toBe(0);
  state.week += 96;
  expect(heardOnBestOf(hits[0]!)).toBe(awaited);
});

it('brings no new crowd when the songs of a deleted EP come out as another one', () => {
  recordPage();
  const singles = Array.from({ length: 5 }, () => song({ streams: 300_000, weeklyStreams: 4_000 }));
  useCareer(career({ cash: 1e9, week: 40, fans: 8_000, buzz: 300, songs: singles }));
  const songs = singles.map(({ id }) => id);
  const plan = { ...newDraft(), title: 'Once', cover: 'ep.jpg', songs, leadSingleId: songs[0]! };
  const launched = () => {
    const ep = finalizeFullProject({ ...plan, albumType: 'EP' });
    confirmReleaseProject(ep.id);
    const streams = singles.reduce((sum, each) => sum + (each._albumLaunchBoost ?? 0), 0);
    // A launch can add to a boost that is still there, so without this reset the next round would
    // count the old streams again.
    for (const each of singles) each._albumLaunchBoost = 0;
    removeProjects([ep]);
    return streams;
  };
  const first = launched();
  expect(first).toBeGreaterThan(1_000_000);
  // Some old listeners come back once, as for any collection of known songs.
  expect(launched()).toBeLessThan(first / 5);
  // The week stays at 40 throughout, so no waiting time can run out between the rounds.
  expect(launched()).toBe(0);
});
