/*
 * Checks forced songs and albums from the tap to the weeks that follow. The tests share a page
 * record, fake timers and a fixed chance, which are set up anew before each test. Songs come out
 * after a delay, so those tests move the clock by hand, while an album comes out at once. Some
 * tests then play real weeks to see that the planned streams arrive.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import { state } from '../../../core/state';
import { setNeighbours } from '../../../sim/week/neighbours';
import { processNextWeek } from '../../../sim/week/play-week';
import { executeForceHitAlbum } from './force-album';
import { checkForceHit, executeForceHit, songsToForce } from './force-song';
import { calculateForceHitDebut, getForceHitWeeklyTarget } from './momentum';

let page: PageRecord;
beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // Chance in the middle makes `uniform(0, 0.1)` add 0.05, which the expected openings below count
  // on.
  setChance(() => 0.5);
  // Hands the weekly simulation the function that reads the plan of a forced song.
  setNeighbours({ getForceHitWeeklyTarget });
  page = recordPage();
});
afterEach(() => {
  setChance(Math.random);
  vi.useRealTimers();
});

const inVault = { status: 'unreleased', streams: 0 } as const;
/**
 * `fields` come last and override the defaults of a vault song. The song is returned from the
 * state, since that is the one the tools look up and change.
 */
const withSong = (fields = {}, artist: Partial<Career> = {}) => {
  const made = song({ ...inVault, title: 'Tide', ...fields });
  useCareer(career({ week: 10, songs: [made], ...artist }));
  return state.songs[0]!;
};

// The factors follow from the formula. Quality 50 adds nothing, so an ordinary song has 0.34 +
// 0.05 = 0.39. A perfect one adds 0.28 for quality and 0.17 for promotion, which makes 0.84. Full
// demand adds 0.11 and gives 0.95; the huge budgets there show that a part can't exceed its share.
test.each([
  ['an ordinary song', {}, 0, 25_000_000 + 5_000_000 * 0.39],
  ['a perfect one', { quality: 100, promotionBudget: 99_999 }, 0, 25_000_000 + 5_000_000 * 0.84],
  [
    'one that everybody waits for',
    { quality: 100, promotionBudget: 1e9, preReleaseDemand: 1e9 },
    0,
    25_000_000 + 5_000_000 * 0.95,
  ],
  ['at the highest level', {}, 99, 710_000_000 + 40_000_000 * 0.39],
])('%s opens where it should', (_what, fields, careerLevel, opening) => {
  const made = withSong({ quality: 50, ...fields }, { careerLevel });
  // Compares ratios, because the opening is rounded down to whole streams.
  expect(calculateForceHitDebut(made) / opening).toBeCloseTo(1, 5);
  expect(calculateForceHitDebut(made, 0.5) / opening).toBeCloseTo(0.5, 5);
});

test('a forced song becomes a hit for five weeks, whatever the level allows, and no longer', () => {
  const made = withSong({ quality: 30 }, { fans: 100, buzz: 0 });
  executeForceHit(made.id);
  // A second tap on the same song uses nothing.
  executeForceHit(made.id);
  expect(state).toMatchObject({ forceHitCount: 1, buzz: 1_000 });
  // The use is taken at the tap, but the song stays in the vault until the 1,500 ms are over.
  expect(made.status).toBe('unreleased');
  vi.advanceTimersByTime(1_500);
  expect(made).toMatchObject({
    status: 'released',
    quality: 100,
    promotionBudget: 50_000,
    pendingDebut: true,
  });
  expect(page.opened.at(-1)).toEqual(['forcedHit', { id: made.id, fans: expect.any(Number) }]);
  expect(state.fans).toBeGreaterThan(100);

  const opening = made._lastForceBoost!;
  // One week more than the plan has, to see the song fall back once no target is left.
  const weeks = Array.from({ length: 6 }, () => {
    expect(processNextWeek()).toBe(true);
    return made.weeklyStreams;
  });
  const planned = [1, 0.63, 0.44, 0.29, 0.18].map((share) => Math.floor(opening * share));
  expect(weeks.slice(0, 5)).toEqual(planned);
  expect(made.officialDebutStreams).toBe(opening);
  expect(weeks[5]).toBeLessThan(1_000_000);
});

test('every unreleased song can be forced, 25 times a year', () => {
  // A refusal by the partner doesn't keep a song out of the list.
  const made = withSong({ mateApprovalStatus: 'rejected' });
  expect(songsToForce()).toEqual([made]);
  state.forceHitCount = 24;
  executeForceHit(made.id);
  expect(state.forceHitCount).toBe(25);
  expect(checkForceHit).toThrow('for this year are gone');
  // A new song is needed: the first one is on its way, so a tap on it would return before the
  // count is checked.
  state.songs = [song(inVault)];
  expect(() => executeForceHit(state.songs[0]!.id)).toThrow('You have used all 25');
  Object.assign(state, { forceHitCount: 0, songs: [song({ status: 'scheduled' })] });
  expect(checkForceHit).toThrow('unreleased song');
});

test('a song that was scrapped in the meantime stays where it is', () => {
  const made = withSong();
  executeForceHit(made.id);
  made.status = 'scrapped';
  // Goes past the delay, so the release was tried and found the song no longer free.
  vi.advanceTimersByTime(2_000);
  expect([made.status, page.opened]).toEqual(['scrapped', []]);
});

test('an album goes platinum at once, and its singles keep their history', () => {
  const album = project({ title: 'Harbor' });
  const out = song({ project: album.id, streams: 9_000, weeklyStreams: 50, officialDebutStreams: 70 });
  // Ten tracks, of which the first was already out. The lead is the fifth, so it has to be moved
  // to the front to get the largest opening.
  const tracks = [out, ...Array.from({ length: 9 }, () => song({ ...inVault, project: album.id }))];
  const lead = tracks[4]!;
  Object.assign(album, { songs: tracks.map(({ id }) => id), leadSingleId: lead.id });
  useCareer(career({ week: 10, songs: tracks, projects: [album], cash: 0, fans: 0, buzz: 0 }));
  executeForceHitAlbum(album.id);
  // A second tap gives nothing.
  executeForceHitAlbum(album.id);

  // Cash booked as 'exchange' leaves no entry among the transactions.
  expect(state).toMatchObject({ cash: 5_000_000, transactions: [] });
  expect(state.fans).toBeGreaterThanOrEqual(1_000_000);
  expect(album).toMatchObject({ status: 'released', certLabel: 'Platinum', chartPeak: 1 });
  expect(album.physicalSales).toBe(1_000_000);
  // Week 1 instead of the current week 10 shows that the old single wasn't dated anew.
  expect(out).toMatchObject({ streams: 9_000, officialDebutStreams: 70, releasedWeek: 1 });
  expect(out.pendingDebut).toBeFalsy();

  const openings = tracks.map((track) => track._forceHitMomentum!.debutStreams);
  expect(Math.max(...openings)).toBe(lead._forceHitMomentum!.debutStreams);
  expect(album.projectedFirstWeekStreams).toBe(openings.reduce((sum, streams) => sum + streams));
  // The limit for ten tracks, 5.4 times the 30,000,000 at the top of this level.
  expect(album.projectedFirstWeekStreams).toBeLessThanOrEqual(5.4 * 30_000_000);
  expect(processNextWeek()).toBe(true);
  // Includes the old single: it follows the plan too, although its first week and its total were
  // left alone.
  expect(tracks.map(({ weeklyStreams }) => weeklyStreams)).toEqual(openings);
});
