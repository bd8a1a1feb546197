import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import { state } from '../../../core/state';
import { cvtProcessCareerEvolutionWeek } from '../evolution-week';
import { cvtEnsureCareerEvolution } from '../record';
import { CE_COUNTRIES, CE_REGIONS } from '../regions.data';
import { cvtFanCommunityAction } from './community';
import { marketsByFans } from './markets';
import { cvtRegionalCampaign } from './regional-campaign';

beforeEach(() => {
  recordPage();
  setChance(() => 0.5);
});
afterEach(() => setChance(Math.random));

const begin = (fields: Partial<Career>) => {
  useCareer(
    career({ week: 10, cash: 100_000, energy: 100, settings: { mogulInfiniteEnergy: false }, ...fields }),
  );
  return cvtEnsureCareerEvolution();
};

test('an evening for the fans brings more of them, closer, and can be had again when they have rested', () => {
  const { fanbase } = begin({ fans: 1_000_000 });
  cvtFanCommunityAction('party');
  expect([state.fans, state.buzz, state.cash, state.energy]).toEqual([1_002_500, 22, 98_000, 90]);
  expect(fanbase).toMatchObject({ loyalty: 55, lastFanTotal: 1_000_000 });
  expect(fanbase.casual + fanbase.core + fanbase.superfans).toBe(state.fans);
  state.week = 12;
  expect(() => cvtFanCommunityAction('party')).toThrow('again in 1 week.');
  state.week = 13;
  cvtFanCommunityAction('party');
  begin({ fans: 500 });
  cvtFanCommunityAction('qna');
  expect(state.fans).toBe(525);
});

test('a campaign wins people where it runs, each country and each region for itself', () => {
  const { regions, fanbase } = begin({ fans: 100_000, country: 'US' });
  const europe = regions.europe.fans;
  state.fans += 40;
  cvtRegionalCampaign('gb');
  expect(state.fans).toBe(100_940);
  expect(regions.europe).toEqual({ fans: europe + 900, momentum: 64, campaignUntil: 14 });
  expect(fanbase.lastFanTotal).toBe(100_900);
  expect(() => cvtRegionalCampaign('GB')).toThrow('target United Kingdom again in 4 weeks');
  cvtRegionalCampaign('FR');
  cvtRegionalCampaign('europe');
  cvtRegionalCampaign('atlantis');
  expect(state.cash).toBe(77_500);
});

test('whoever is everywhere at once, or known to everybody, wins fewer people for the same money', () => {
  begin({ fans: 1_000_000, cash: 1e6 });
  const targets = [...CE_COUNTRIES.map(({ code }) => code), ...CE_REGIONS.map(({ id }) => id)];
  for (const target of targets) cvtRegionalCampaign(target);
  const wonAtOnce = state.fans - 1_000_000;
  expect(wonAtOnce).toBeGreaterThan(2 * 9_000);
  expect(wonAtOnce).toBeLessThan(4 * 9_000);
  begin({ fans: 60_000_000 });
  cvtRegionalCampaign('GB');
  cvtFanCommunityAction('party');
  expect(state.fans).toBeLessThan(60_015_000);
});

test('the countries of a region never have more people than it', () => {
  const { regions } = begin({ fans: 0 });
  for (const code of ['GB', 'NG']) cvtRegionalCampaign(code);
  const [first, second] = marketsByFans();
  expect([first, second]).toMatchObject([
    { code: 'GB', fans: 250 },
    { code: 'NG', fans: 250 },
  ]);
  state.fans = 100;
  state.week += 1;
  cvtProcessCareerEvolutionWeek([]);
  expect(regions.europe.fans).toBe(50);
  expect(marketsByFans()[0]!.fans).toBe(50);
});
