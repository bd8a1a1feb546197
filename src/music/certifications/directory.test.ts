/*
 * Runs one small career through the award list and checks which works appear, in what order and
 * under which label. Each test calls begin first, because the functions under test read the
 * current career. In the first test each step starts from the wish left by the step before, so its
 * lines cannot be reordered.
 */
import { expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { gameDay } from '../../core/calendar';
import { historyOf } from './award-history';
import { awardWeek, weekText } from './award-weeks';
import { honouredWorks } from './country-plaques';
import {
  awardLabel,
  certifiedWorks,
  changeWish,
  countriesOf,
  press,
  searchFor,
  wanted,
  wish,
} from './directory';

const step = (level: string, week: number) => ({ level, week, date: null, units: 1 });

/** Begins in week 50, the second week of January 2025. */
function begin() {
  const hit = { digitalSales: 2_500_000, miaaHistory: [step('Platinum', 8), step('2x Platinum', 20)] };
  useCareer(
    career({
      name: 'Ida Marlow',
      week: 50,
      date: gameDay(2025, 0, 8),
      songs: [
        song({ title: 'Undertow', ...hit }),
        song({
          title: 'Low Tide',
          digitalSales: 60_000,
          labelName: 'Paperboat',
          miaaHistory: [step('Certified', 40)],
        }),
        song({ title: 'Cape', streams: 3_000_000, regionalStreams: { ZA: 3_000_000 } }),
      ],
      projects: [project({ title: 'Rivers', status: 'released', digitalSales: 500_000 })],
    }),
  );
}

function titles(): string[] {
  return wanted(certifiedWorks(honouredWorks(), wish.value.country), wish.value).map(
    ({ item }) => item.title,
  );
}

test('each work is listed once, as the player wishes to see them', () => {
  begin();
  // Low Tide has its award in week 40, Undertow its last in week 20. Rivers and Cape are given no
  // history; wanted counts a missing week as 0, and equal weeks keep the order of certifiedWorks.
  expect(titles()).toEqual(['Low Tide', 'Undertow', 'Rivers', 'Cape']);
  changeWish({ order: 'tier' });
  expect(titles()).toEqual(['Undertow', 'Cape', 'Rivers', 'Low Tide']);
  press('project');
  expect(titles()).toEqual(['Rivers']);
  // Only one filter holds at a time, so pressing gold sets the format back to "all".
  press('gold');
  expect([titles(), wish.value.filter]).toEqual([['Rivers'], 'all']);
  changeWish({ country: 'ZA', tierFilter: 'all' });
  expect(titles()).not.toContain('Low Tide');
  // The search drops the country ZA again, and PAPER matches the label Paperboat in spite of its
  // case.
  searchFor('PAPER');
  expect([titles(), wish.value.country]).toEqual([['Low Tide'], null]);
  searchFor('marlow ');
  expect(titles()).toHaveLength(4);
  expect(countriesOf(honouredWorks())[0]?.code).toBe('ZA');
});

test('a plaque says how often the country’s own measure was reached', () => {
  begin();
  const here = (country: string) =>
    awardLabel(
      certifiedWorks(honouredWorks(), country).find(({ item }) => item.title === 'Undertow')!.plaque,
    );
  // The units are divided by the platinum figure of the plaque's own country and rounded down. A
  // result below 2 gets no number.
  expect([here('US'), here('CA')]).toEqual(['2× PLATINUM', 'PLATINUM']);
});

test.each([
  [1, 'Week 1 of January, 2024'],
  [5, 'Week 1 of February, 2024'],
  [48, 'Week 4 of December, 2024'],
  [49, 'Week 1 of January, 2025'],
  [51, 'Week 51'],
  [null, 'Week not recorded'],
])('week %s is called %s', (week, text) => {
  begin();
  expect(weekText(week)).toBe(text);
});

test.each([
  ['Feb 8, 2024', 6],
  ['Feb 9, 2024', null],
  ['Feb 8, 2025', null],
  ['Week 12', 12],
  ['long ago', null],
])('an older award of %s', (certDate, week) => {
  // A date counts only if a week begins on it: Feb 8, 2024 opens week 6, Feb 9 opens none. Feb 8,
  // 2025 would be week 54, later than the current week 50.
  begin();
  expect(awardWeek({ certDate, miaaHistory: [] })).toBe(week);
});

test('awards of one week stand together, and what nobody wrote down is admitted', () => {
  begin();
  const steps = [step('Certified', 3), step('Silver', 9), step('Gold', 9)];
  // Steps go in oldest first; weeks come out newest first, with the higher level leading inside
  // week 9.
  expect(historyOf({ miaaHistory: steps })).toMatchObject({
    weeks: [{ week: 9, levels: ['Gold', 'Silver'] }, { week: 3 }],
    isIncomplete: false,
  });
  expect(historyOf({ certification: 'Gold', miaaHistory: [] })).toMatchObject({
    weeks: [{ week: null, levels: ['Gold'] }],
    isIncomplete: true,
  });
});
