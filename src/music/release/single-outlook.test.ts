/*
 * Holds the forecasts for a single against what releases really bring. The main test asks for the
 * outlook and its range once, then releases the same kind of single under many seeds and plays the
 * week each time. The other tests check when a release counts as too soon, and that a renamed
 * guest is still recognised. The chart world holds one big artist, who serves as a guest in some
 * cases.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import type { Career } from '../../core/record/career';
import type { Song } from '../../core/record/song';
import { weighWeek } from '../../sim/week/begin-week';
import { playSongs } from '../../sim/week/song-streams';
import { newWeek } from '../../sim/week/week';
import { firstWeekAhead } from './likely-week';
import { releaseSongInternal } from './release-song';
import { isTooSoon, singleOutlook, singleRange } from './single-outlook';

beforeEach(() => {
  recordPage();
  replaceChartWorld(emptyChartWorld());
  CHART_DATA.artists.push({ name: 'Titan', buzz: 1e6, totalFans: 2e6 } as never);
});
afterEach(() => setChance(Math.random));

const NEWCOMER = { week: 6, fans: 400, buzz: 60, careerLevel: 0 };
const KNOWN = { week: 70, fans: 90_000, buzz: 900, careerLevel: 3 };

test.each<[what: string, artist: Partial<Career>, fields: Partial<Song>]>([
  ['a newcomer', NEWCOMER, { quality: 30 }],
  ['somebody who is known', KNOWN, {}],
  ['the same with much hype', KNOWN, { promotionBudget: 9_000 }],
  [
    'with listeners who wait',
    KNOWN,
    { preReleasePreSaves: 20_000, preReleaseDemand: 9_000, socialViralScore: 50 },
  ],
  ['with a theme in demand', KNOWN, { trendingTheme: true }],
  ['with a big guest', KNOWN, { quality: 85, collabs: [{ name: 'Titan', price: 1 }] }],
  ['a star on hard', { week: 300, fans: 9e6, buzz: 40_000, careerLevel: 12, difficulty: 'hard' }, {}],
])('the first week of a single is as it was foretold: %s', (_what, artist, fields) => {
  // For an artist in week 70 these came out in weeks 60, 50 and 40. The newcomer in week 6 would
  // get negative weeks, so the career below leaves them out. That check compares the object
  // itself, so a copy of NEWCOMER would not match.
  const old = [10, 20, 30].map((age) => song({ releasedWeek: artist.week! - age }));
  const foretold: number[] = [];
  const surprises: number[] = [];
  const weeks = Array.from({ length: 301 }, (_, seed) => {
    const single = song({ status: 'unreleased', quality: 70, ...fields });
    useCareer(career({ ...artist, songs: [single, ...(artist === NEWCOMER ? [] : old)] }));
    // Asked once, before any release has touched the career.
    if (seed === 0) foretold.push(singleOutlook(single), ...singleRange(single));
    setChance(seededChance(seed * 7919));
    releaseSongInternal(single);
    // Read between the release and the week's play, when the debut is already rolled but the
    // streams are not yet counted.
    const ahead = firstWeekAhead(single);
    const week = newWeek();
    weighWeek(week);
    playSongs(week);
    // Exactly 1 means that the forecast was right; 1.25 means a quarter more streams than
    // expected.
    surprises.push(single.weeklyStreams / ahead);
    return single.weeklyStreams;
  });
  // Index 150 of 301 sorted results is the median. If it is 100,000, the forecast must lie between
  // 88,000 and 112,000.
  const usual = weeks.sort((a, b) => a - b)[150]!;
  const [likely, bad, good] = foretold as [number, number, number];
  expect(likely / usual).toBeGreaterThan(0.88);
  expect(likely / usual).toBeLessThan(1.12);
  // The range on the card must contain most results.
  const asShown = weeks.filter((streams) => streams >= bad * 0.95 && streams <= good * 1.05).length;
  // At least 226 of the 301 results must fall into the range, which is widened by 5% at both ends.
  expect(asShown / weeks.length).toBeGreaterThan(0.75);
  // After the release, the forecast must be close to the real streams.
  surprises.sort((a, b) => a - b);
  // Indexes 30 and 270 cut off the 30 lowest and the 30 highest ratios, so rare extremes don't
  // fail the test.
  expect(surprises[30]).toBeGreaterThan(0.8);
  expect(surprises[270]).toBeLessThan(1.25);
});

test.each<[what: string, artist: Partial<Career>, singles: number, costs: boolean]>([
  ['a star after another single', { fans: 2e7, buzz: 20_000, careerLevel: 12 }, 1, true],
  ['a star after a break', { fans: 2e7, buzz: 20_000, careerLevel: 12 }, 0, false],
  // Their songs live on fans and playlists, not on the first day.
  ['somebody who is known, after another single', KNOWN, 1, false],
])('warns of too many singles only if they cost streams: %s', (_what, artist, singles, costs) => {
  const week = 70;
  const others = Array.from({ length: singles }, () => song({ releasedWeek: week - 2 }));
  const next = song({ status: 'unreleased', quality: 70 });
  useCareer(career({ ...artist, week, songs: [next, ...others] }));
  expect(isTooSoon(next)).toBe(costs);
});

test('warns if album tracks would lose streams, and of singles that have a date', () => {
  const week = 70;
  const next = song({ status: 'unreleased', quality: 70 });
  // In the test above, another single two weeks ago cost this artist nothing. Here an album track
  // with a large debut has something to lose.
  const track = song({ releasedWeek: week - 5, project: 7, debutStreams: 900_000, destinyFactor: 1 });
  const other = song({ releasedWeek: week - 2 });
  useCareer(career({ ...KNOWN, week, songs: [next, track, other] }));
  // The other single came out in week 68, so releases in weeks 70, 71 and 72 are 2, 3 and 4 weeks
  // away from it. Four is enough.
  expect([0, 1, 2].map((weeks) => isTooSoon(next, weeks))).toEqual([true, true, false]);
  Object.assign(other, { status: 'scheduled', releasedWeek: week + 6 });
  // The other single now has week 76. Weeks 70, 72, 73, 79 and 80 are 6, 4, 3, 3 and 4 weeks away,
  // so the distance counts in both directions.
  expect([0, 2, 3, 9, 10].map((weeks) => isTooSoon(next, weeks))).toEqual([false, false, true, true, false]);
});

test('a guest brings the same listeners under a name that the player has given them', () => {
  const duet = (name: string) => song({ status: 'unreleased', quality: 70, collabs: [{ name, price: 1 }] });
  useCareer(career({ ...KNOWN, artistRenames: { titan: 'Big T' } }));
  expect(singleOutlook(duet('Big T'))).toBe(singleOutlook(duet('Titan')));
  // Without this, the equality above would also hold if neither name were recognised.
  expect(singleOutlook(duet('Big T'))).toBeGreaterThan(singleOutlook(duet('Nobody')));
});
