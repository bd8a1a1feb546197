import { expect, test } from 'vitest';
import { lifeOf, prepareLives, type Start } from '../../testing/lives';
import { openingOffer } from '../business/labels/worth';
import { currentLevel } from '../career/levels/level-up';
import { incomingOffers } from '../common/label-offers';
import { WEEKS_A_YEAR } from '../core/calendar';
import { isReleased } from '../core/record/is-it-out';
import { releaseWeekOf } from '../core/record/release';
import { state } from '../core/state';
import { getRegionalChartSnapshot } from '../world/charts/country-charts';
import './charts';
import './first-week';
import './load';
import './lost-songs';
import './release';
import './week';

prepareLives();

/** The week in which the artist first appears on the chart of their country. */
async function weekOfFirstChart(seed: string, ...start: Start): Promise<number> {
  for await (const week of lifeOf(WEEKS_A_YEAR, seed, start)) {
    if (getRegionalChartSnapshot(start[2]).some(({ isPlayer }) => isPlayer)) return week;
  }
  return Number.POSITIVE_INFINITY;
}

test.each<Start>([
  ['easy', 'Street Rat', 'JP'],
  ['normal', 'Prodigy', 'US'],
  ['normal', 'Rich Kid', 'UK'],
  ['normal', 'Influencer', 'NG'],
  ['hard', 'Prodigy', 'SE'],
  ['extreme', 'Street Rat', 'PL'],
])('who does what the dashboard says charts at home within a year: %s, %s, %s', async (...start) => {
  const weeks: number[] = [];
  for (const seed of 'abcdefg') weeks.push(await weekOfFirstChart(seed, ...start));
  // A few unlucky artists may take longer than a year, but at least half must make it.
  expect(weeks.sort((one, other) => one - other)[3], weeks.join()).toBeLessThanOrEqual(WEEKS_A_YEAR);
});

test.each<Start>([
  ['easy', 'Street Rat', 'JP'],
  ['normal', 'Prodigy', 'US'],
  ['hard', 'Rich Kid', 'UK'],
  ['extreme', 'Prodigy', 'SE'],
])('and has made an EP by then: %s, %s, %s', async (...start) => {
  for await (const _week of lifeOf(WEEKS_A_YEAR, 'a', start));
  expect(state.projects.filter(isReleased).map(({ type }) => type)).toContain('EP');
});

test('what labels pay is worth weeks or months of what the artist earns alone, and never years', async () => {
  const worth = new Map<string, number>();
  for await (const _week of lifeOf(WEEKS_A_YEAR, 'a', ['normal', 'Prodigy', 'US'])) {
    const weekly = state.weeklyFinancials?.music ?? 0;
    // Leaves out the smallest label, which calls before the artist has any income.
    for (const label of incomingOffers().filter(({ tier }) => tier > 1)) {
      if (!worth.has(label.id)) worth.set(label.id, openingOffer(label).advance / weekly);
    }
  }
  const weeks = [...worth.values()].sort((one, other) => one - other);
  expect(weeks.length).toBeGreaterThan(3);
  expect(weeks[0]).toBeGreaterThan(1);
  // With some luck, a label calls before the artist has much income.
  expect(weeks.at(-2)).toBeLessThan(48);
});

test('who is signed early hears their music come out all year', async () => {
  for await (const week of lifeOf(WEEKS_A_YEAR, 'a', ['normal', 'Prodigy', 'US'])) {
    if (week === 8)
      Object.assign(state.label, { signed: true, name: 'Corner', tier: 1, albumsLeft: 2, relationship: 50 });
  }
  const works = [...state.projects, ...state.songs.filter(({ project }) => !project)].filter(isReleased);
  const weeks = works.map(releaseWeekOf).sort((one, other) => one - other);
  const pauses = [...weeks, WEEKS_A_YEAR].map((week, place) => week - (weeks[place - 1] ?? 0));
  expect(Math.max(...pauses), weeks.join()).toBeLessThan(14);
});

test('nobody stands still at the gates of the charts: three years lead to level 9', async () => {
  let week = 0;
  for await (week of lifeOf(3 * WEEKS_A_YEAR, 'a', ['normal', 'Prodigy', 'US'])) {
    if (currentLevel().level >= 9) break;
  }
  expect(week).toBeLessThan(3 * WEEKS_A_YEAR);
});
