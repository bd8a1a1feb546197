/*
 * Puts a price tag on the choices a player can pay for: each row releases the same album twice,
 * once plain and once with a choice, and checks how many times larger one figure of the first week
 * becomes. The helper builds a fresh career, drafts and releases the album, and then plays one
 * week of the simulation by hand, step by step. It leaves its career in the shared state, so the
 * best-of test can go on reading songs and projects from the latest run.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { seededChance, setChance } from '../../../core/chance';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { recordAlbumDebuts, sellAlbumCopies } from '../../../sim/week/album-sales';
import { weighWeek } from '../../../sim/week/begin-week';
import { playSongs } from '../../../sim/week/song-streams';
import { newWeek } from '../../../sim/week/week';
import { playerAlbumRows } from '../../../world/charts/album-chart';
import { finalizeFullProject } from '../../album-creator/compile';
import { draft, newDraft, type ProjectDraft } from '../../album-creator/draft';
import { addCollabToProject } from '../../album-creator/joint-artists';
import { scheduleAlbum } from './plan-album';
import { confirmReleaseProject } from './release-album';

beforeEach(() => void recordPage());
afterEach(() => setChance(Math.random));

/**
 * The names of these figures also serve as the third column of the table, which picks the figure
 * to compare.
 */
interface FirstWeek {
  streams: number;
  /** Dollars for a thousand streams. */
  rate: number;
  /**
   * What the release itself added, not the artist's total.
   */
  buzz: number;
  /**
   * Taken from the album's row on the chart, or 0 if it has none.
   */
  units: number;
}

/** The first week of an album with these choices. The luck is always the same. */
function firstWeekWith(choice: Partial<ProjectDraft>, weeks = 0): FirstWeek {
  const old = Array.from({ length: 10 }, (_, place) =>
    song({
      id: 200 + place,
      project: 9,
      streams: 9e6,
      weeklyStreams: 90_000,
      debutStreams: 2e6,
      releasedWeek: 40,
    }),
  );
  const fresh = Array.from({ length: 10 }, (_, place) => song({ id: 100 + place, status: 'unreleased' }));
  useCareer(
    career({ cash: 1e9, week: 70, fans: 400_000, buzz: 2_000, careerLevel: 6, songs: [...fresh, ...old] }),
  );
  const isBestOf = choice.albumType === 'Compilation';
  const songs = (isBestOf ? old : fresh).map(({ id }) => id);
  const plan = { ...newDraft(), title: 'Tides', cover: 'tides.jpg', songs, leadSingleId: songs[0]! };
  // The choice overrides the defaults of the draft, but its collabs are emptied here, because the
  // loop below adds them through the album creator.
  draft.set({ ...plan, ...choice, collabs: [] });
  for (const { name, price } of choice.collabs ?? []) {
    addCollabToProject({ name, price, requiredBuzz: 0, pic: null });
  }
  const album: Project = finalizeFullProject(draft.value!);
  // The weeks are skipped, not played, so no pre-saves grow and no songs stream meanwhile. What
  // differs is the plan and the week of the release.
  if (weeks > 0) {
    scheduleAlbum(album.id, weeks);
    state.week += weeks;
  }
  const { buzz } = state;
  confirmReleaseProject(album.id);
  const gained = state.buzz - buzz;

  // Restarts the same sequence for every run. Without it, the second run of a comparison would
  // continue with other numbers, and luck would blur the ratio.
  setChance(seededChance(7));
  const week = newWeek();
  weighWeek(week);
  playSongs(week);
  // Covers all songs of the week, the old ones too. It is read before copies are sold, so it
  // reflects streaming: $500 for 200,000 streams would give 2.5.
  const rate = (1_000 * week.weeklyEarnings) / week.totalWeeklyStreams;
  sellAlbumCopies(week);
  recordAlbumDebuts();
  const units = playerAlbumRows(state).find(({ id }) => id === album.id)?.units ?? 0;
  return { streams: album.firstWeekStreams, rate, buzz: gained, units };
}

test.each<
  [
    what: string,
    choice: Partial<ProjectDraft>,
    what: keyof FirstWeek,
    times: [number, number],
    weeks?: number,
  ]
>([
  ['a small campaign', { marketing: 5_000 }, 'streams', [1.12, 1.5]],
  ['a full campaign', { marketing: 20_000 }, 'streams', [1.3, 1.8]],
  ['a full campaign', { marketing: 20_000 }, 'buzz', [1.1, 1.4]],
  ['a distributor with a name', { distributor: 'virgin' }, 'streams', [1.13, 1.15]],
  ['what that distributor keeps', { distributor: 'virgin' }, 'rate', [0.74, 0.78]],
  ['one platform', { distribution: 'exclusive' }, 'rate', [1.24, 1.31]],
  ['all the others', { distribution: 'exclusive' }, 'streams', [0.81, 0.83]],
  ['vinyl', { distribution: 'physical' }, 'streams', [1.03, 1.05]],
  ['money for the recording', { recordingBudget: 200_000 }, 'streams', [1.04, 1.6]],
  ['a star who shares it', { collabs: [{ name: 'Ida', price: 24e6 }] }, 'streams', [1.02, 1.1]],
  ['a rollout that was led', {}, 'streams', [1.09, 1.11], 4],
  ['a long one', { releaseStrategy: 'long' }, 'streams', [1.14, 1.16], 8],
  ['surprise', { releaseStrategy: 'surprise' }, 'streams', [1.07, 1.09]],
  ['surprise', { releaseStrategy: 'surprise' }, 'buzz', [1.2, 1.5]],
])('%s: %o is worth its price in %s', (_what, choice, figure, [least, most], weeks) => {
  // The plain run is always released at once: 4 && 0 is 0, and a missing number stays undefined
  // and falls back to 0. The row with an empty choice therefore measures just the four weeks of
  // notice.
  const [plain, paid] = [firstWeekWith({}, weeks && 0), firstWeekWith(choice, weeks)];
  const times = paid[figure] / plain[figure];
  expect(times).toBeGreaterThan(least);
  expect(times).toBeLessThan(most);
});

test('a best-of lives on the songs that it lists, and leaves them where they are', () => {
  const bestOf = { albumType: 'Compilation' };
  const plain = firstWeekWith(bestOf);
  // The songs must still belong to project 9 after the release, which shows that listing them did
  // not move them.
  const songs = state.songs.filter(({ project }) => project === 9);
  expect(songs).toHaveLength(10);
  expect(plain.streams).toBe(songs.reduce((sum, { weeklyStreams }) => sum + weeklyStreams, 0));

  const paid = firstWeekWith({ ...bestOf, marketing: 20_000, distribution: 'physical' });
  expect(paid.streams / plain.streams).toBeCloseTo(1, 2);
  expect(paid.units / plain.units).toBeGreaterThan(1.2);
  expect(state.projects[0]!.physicalSales).toBeGreaterThan(0);

  // If two albums have the same songs, people buy the newer one.
  const [newest] = state.projects;
  // The copy came out in week 60, ten weeks before the newest, and has the same songs, so it must
  // lose its place on the chart.
  const before = { ...newest!, id: 5, releaseWeek: 60, releasedWeek: 60 };
  state.projects.push(before);
  const rows = playerAlbumRows(state).map(({ id }) => id);
  expect([rows.includes(newest!.id), rows.includes(5)]).toEqual([true, false]);
});
