/*
 * Tests community activities, regional campaigns and the fan counts by country that follow from
 * them. Each test starts a career through begin, acts on it, and then reads both the global state
 * and the evolution record that begin returned. Luck is fixed, so wins can be compared as exact
 * numbers. Time passes only where a test sets state.week, and the weekly processing runs only
 * where it is called.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import { state } from '../../../core/state';
import { cvtProcessCareerEvolutionWeek } from '../evolution-week';
import { cvtEnsureCareerEvolution } from '../record';
import { cvtFanCommunityAction } from './community';
import { marketsByFans } from './markets';
import { cvtRegionalCampaign } from './regional-campaign';

beforeEach(() => {
  recordPage();
  // Luck in the middle turns the campaign's range of 0.006 to 0.012 into 0.009, so 100,000 fans
  // bring 900 more.
  setChance(() => 0.5);
});
// Without this, the fixed luck would stay in place after the test.
afterEach(() => setChance(Math.random));

/**
 * The given fields come last and replace the defaults. The returned record is the live one: tests
 * change it to set up a case, and the actions see those changes.
 */
const begin = (fields: Partial<Career>) => {
  useCareer(
    career({ week: 10, cash: 100_000, energy: 100, settings: { mogulInfiniteEnergy: false }, ...fields }),
  );
  return cvtEnsureCareerEvolution();
};

test('an evening for the fans brings more of them, closer, and can be had again when they have rested', () => {
  const { fanbase } = begin({ fans: 1_000_000 });
  cvtFanCommunityAction('party');
  // The party wins 0.25% of a million fans, which is 2,500, and costs $2,000 and 10 energy.
  expect([state.fans, state.buzz, state.cash, state.energy]).toEqual([1_002_500, 22, 98_000, 90]);
  // lastFanTotal stays at the old total because these 2,500 fans have no region yet. A regional
  // campaign, by contrast, moves it at once.
  expect(fanbase).toMatchObject({ loyalty: 55, lastFanTotal: 1_000_000 });
  expect(fanbase.casual + fanbase.core + fanbase.superfans).toBe(state.fans);
  // The party was in week 10 and rests for three weeks, so week 12 is one too early and week 13 is
  // the first that works.
  state.week = 12;
  expect(() => cvtFanCommunityAction('party')).toThrow('again in 1 week(s).');
  state.week = 13;
  cvtFanCommunityAction('party');
  begin({ fans: 500 });
  cvtFanCommunityAction('qna');
  expect(state.fans).toBe(525);
});

// All obstacles are set up together and then removed one by one, so each refusal proves which
// check comes next.
test('a tired and poor artist first hears of the break, then of the wait, the energy and the money', () => {
  const evolution = begin({ energy: 0, cash: 0 });
  const refusal = (why: string) => expect(() => cvtFanCommunityAction('party')).toThrow(why);
  evolution.actions.fan_party = state.week;
  Object.assign(evolution.break, { active: true, type: 'aggressive', remainingWeeks: 3 });
  refusal('This action unlocks in 3 weeks.');
  evolution.break.active = false;
  refusal('Try this activity again in 3 week(s).');
  evolution.actions = {};
  refusal('You need 10 energy.');
  // Exactly 10 energy is enough. Cash is still 0, so the price is the last obstacle.
  state.energy = 10;
  refusal('You need $2.0K.');
});

test('a campaign wins people where it runs, each country and each region for itself', () => {
  const { regions, fanbase } = begin({ fans: 100_000, country: 'US' });
  // Copied as a number first, because the campaign changes regions.europe in place.
  const europe = regions.europe.fans;
  // Fans from earlier in this week count as placed, too.
  state.fans += 40;
  // Lower case works, too, since targetOf converts country codes to upper case.
  cvtRegionalCampaign('gb');
  expect(state.fans).toBe(100_940);
  // Europe gets the 900 new fans but none of the 40 from earlier. Momentum rises by 14, and the
  // campaign runs for four weeks from week 10.
  expect(regions.europe).toEqual({ fans: europe + 900, momentum: 64, campaignUntil: 14 });
  expect(fanbase.lastFanTotal).toBe(100_940);
  expect(() => cvtRegionalCampaign('GB')).toThrow('target United Kingdom again in 4 week(s).');
  // France lies in the same region as the United Kingdom but rests on its own, and so does Europe
  // as a whole. The unknown place returns before paying, so three campaigns are paid for: 100,000
  // - 3 × 7,500 = 77,500.
  cvtRegionalCampaign('FR');
  cvtRegionalCampaign('europe');
  cvtRegionalCampaign('atlantis');
  expect(state.cash).toBe(77_500);
});

test.each([
  [0, 25, 250],
  [100_000, 250, 900],
  [2_000_000, 5_000, 18_000],
])('with %i fans an evening wins %i more, and each campaign %i for $7,500', (fans, evening, abroad) => {
  begin({ fans });
  cvtFanCommunityAction('party');
  expect(state.fans - fans).toBe(evening);
  // One dollar short of two campaigns: the first leaves 7,499, so the second must be refused. The
  // empty transactions show that the price isn't booked.
  begin({ fans, cash: 14_999 });
  cvtRegionalCampaign('GB');
  expect([state.fans - fans, state.cash, state.transactions]).toEqual([abroad, 7_499, []]);
  expect(() => cvtRegionalCampaign('NG')).toThrow('costs $7,500.');
  // Puts the fans back so that the second win is measured from the same base, now with exactly the
  // price in cash.
  Object.assign(state, { fans, cash: 7_500 });
  cvtRegionalCampaign('NG');
  expect([state.fans - fans, state.cash]).toEqual([abroad, 0]);
});

test('the countries of a region never have more people than it', () => {
  const { regions } = begin({ fans: 0 });
  for (const code of ['GB', 'NG']) cvtRegionalCampaign(code);
  const [first, second] = marketsByFans();
  expect([first, second]).toMatchObject([
    { code: 'GB', fans: 250 },
    { code: 'NG', fans: 250 },
  ]);
  // Both regions hold 250 of 500 fans, so a total of 100 leaves 50 in each. The United Kingdom
  // can't show more than the 50 who still live in Europe, even though its campaign won 250.
  state.fans = 100;
  state.week += 1;
  cvtProcessCareerEvolutionWeek([]);
  expect(regions.europe.fans).toBe(50);
  expect(marketsByFans()[0]!.fans).toBe(50);
});
