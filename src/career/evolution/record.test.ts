/*
 * Checks the career record from creation to repair, along with the home region, genre matching and
 * the age of albums. Each test that needs a career installs its own with useCareer, because the
 * functions read the shared state instead of taking a career as an argument.
 */
import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import { state } from '../../core/state';
import { ceProjectAge } from './editions/albums';
import { ceRefreshFanTiers } from './fanbase';
import { cvtEnsureCareerEvolution, repairCareerEvolution } from './record';
import { ceCountryRegion } from './regions';
import { ceGenreMatches } from './trend';

// The second half relies on fanbase being the same object as in the state: ceRefreshFanTiers must
// change it in place, or the last check would see the old figures.
test('fans live at home a little more than elsewhere, and none is lost on the way', () => {
  useCareer(career({ fans: 1_000, country: 'NG' }));
  const { regions, fanbase } = cvtEnsureCareerEvolution();
  // Nigeria makes Africa the home region. The bonus is 8% of 1,000, so 80: Africa gets 160 + 80 =
  // 240 and each of the other five gives up 16, as in 250 - 16 = 234. Together they are 1,000
  // again.
  expect(Object.values(regions).map(({ fans }) => fans)).toEqual([234, 124, 184, 240, 184, 34]);
  expect(fanbase).toEqual({ casual: 700, core: 250, superfans: 50, loyalty: 50, lastFanTotal: 1_000 });
  // The same object must come back, since callers change it directly.
  expect(cvtEnsureCareerEvolution()).toBe(state.careerEvolution);

  // An odd total shows that rounding loses nobody: 7,250 + 28,000 + 64,751 = 100,001.
  state.fans = 100_001;
  state.buzz = 2_500;
  ceRefreshFanTiers(cvtEnsureCareerEvolution());
  expect(fanbase).toMatchObject({ superfans: 7_250, core: 28_000, casual: 64_751, loyalty: 50 });
});

// Covers the other spelling of GB, lower case, and the fallback to North America, which serves
// Canada, unlisted countries and a missing one alike.
test.each([
  ['UK', 'europe'],
  ['gb', 'europe'],
  ['MX', 'latinAmerica'],
  ['CA', 'northAmerica'],
  ['ZW', 'northAmerica'],
  [undefined, 'northAmerica'],
])('an artist from %s is at home in %s', (country, region) => {
  useCareer(career({ country }));
  expect(ceCountryRegion()).toBe(region);
});

// The House row matches only through the second list of genres. The last row makes sure that empty
// and missing genres match nothing; the cast lets undefined in.
test.each([
  ['Trap', [], 'Hip-Hop', true],
  ['K-Pop', [], 'Pop', true],
  ['Neo Soul', [], 'R&B', true],
  ['Rock', ['House'], 'Dance', true],
  ['Country', [], 'Pop', false],
  ['', ['', undefined], 'Pop', false],
])('"%s" with %j belongs to %s: %s', (genre, genres, wanted, matches) => {
  expect(ceGenreMatches(song({ genre, genres: genres as string[] }), wanted)).toBe(matches);
});

// In week 40, the earliest song from week 30 gives 10. The album's own week 38 takes precedence
// and gives 2. Project 8 has neither a week nor songs, so it counts as new.
test('an album is as old as its release, or else as its first song', () => {
  const songs = [30, 34].map((releasedWeek) => song({ project: 7, releasedWeek }));
  useCareer(career({ week: 40, songs }));
  expect(ceProjectAge({ id: 7, releasedWeek: null })).toBe(10);
  expect(ceProjectAge({ id: 7, releasedWeek: 38 })).toBe(2);
  expect(ceProjectAge({ id: 8, releasedWeek: null })).toBe(0);
});

// The stored record mixes good and broken values, so that one repair has to keep the first and
// replace the second.
test('whatever a stored career says of it, it can go on, and the same luck comes after it', () => {
  setChance(seededChance(1));
  const kept = { type: 'trend', week: 3, title: 'Guitar Music Return' };
  useCareer(
    career({
      fans: 500,
      careerEvolution: {
        history: [kept],
        regions: { asia: { fans: '20', momentum: null } },
        actions: { fan_qna: Number.NaN },
        break: { type: 'sabbatical', comebackReady: true, remainingWeeks: -3 },
        fanbase: 7,
      } as never,
    }),
  );
  // Asia's text "20" becomes a number and its missing momentum the default. Europe gets 0 fans
  // rather than a share of the 500, because the repair adds missing regions before it fills other
  // gaps. The comeback noted only in the break must also reach the outer flag.
  repairCareerEvolution();
  const { history, regions, actions, break: pause, fanbase, ...others } = state.careerEvolution!;
  expect(history).toEqual([kept]);
  expect(regions.asia).toEqual({ fans: 20, momentum: 50, campaignUntil: 0 });
  expect(regions.europe.fans).toBe(0);
  expect(actions).toEqual({ fan_qna: 0 });
  expect(pause).toMatchObject({ active: false, type: 'short', remainingWeeks: 0, events: [] });
  expect(fanbase.lastFanTotal).toBe(500);
  expect(others).toMatchObject({ version: 2, comebackReady: true, lastProcessedWeek: null });
  setChance(Math.random);
});
