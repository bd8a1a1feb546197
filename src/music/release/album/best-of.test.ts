import { expect, it } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import { finalizeFullProject } from '../../album-creator/compile';
import { newDraft } from '../../album-creator/draft';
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
  expect(awaited).toBeGreaterThan(5 * 60_000);
  confirmReleaseProject(first.id);
  expect(hits.map((each) => each._albumLaunchBoost)).toEqual(hits.map(() => awaited));
  expect(hits.map((each) => each.project)).toEqual(hits.map(() => album.id));

  // The effect is remembered even after the compilation was deleted.
  state.projects = [album];
  expect(heardOnBestOf(hits[0]!)).toBe(0);
  state.week += 96;
  expect(heardOnBestOf(hits[0]!)).toBe(awaited);
});
