/*
 * Checks the game calendar, in which four weeks make a month and 48 make a year. The first table
 * tests the date function alone, and the last one the way back from a date to its week. Between
 * them, advanceDate runs on whole careers in several time zones, once with the date written to
 * text and read again every week, so that an error in one step would carry into the next.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { awardWeekOfYear } from '../../core/award-year';
import { dateOfNextWeek, dateText } from '../../core/calendar';
import { readGameDay, storedDay } from '../../core/game-date';
import { state } from '../../core/state';
import { advanceDate } from './date-advance';
import { setNeighbours } from './neighbours';
import { newWeek } from './week';

beforeEach(() => setNeighbours({}));
afterEach(() => vi.unstubAllEnvs());

/**
 * The Date constructor reads the years 0 to 99 as 1900 to 1999, so 77 would become 1977. Setting
 * the year afterwards keeps it.
 */
function day(year: number, month: number, dayOfMonth: number): Date {
  const date = new Date(2000, 0, 1);
  date.setFullYear(year, month, dayOfMonth);
  return date;
}

// Weeks 5 and 49 begin a month, as (week - 1) % 4 is 0, and expect its first day. Weeks 2 and 6
// expect seven days more: Jan 29 becomes Feb 5, although week 6 of an undisturbed career is Feb 8.
test.each<[what: string, from: Date, week: number, to: string]>([
  ['within a month', day(2024, 0, 1), 2, 'Jan 8, 2024'],
  ['to the next month', day(2024, 0, 22), 5, 'Feb 1, 2024'],
  ['to the next year', day(2024, 11, 22), 49, 'Jan 1, 2025'],
  ['from the last day of a long month', day(2024, 0, 31), 5, 'Feb 1, 2024'],
  ['after weeks in jail', day(2024, 0, 29), 6, 'Feb 5, 2024'],
  ['in the year 77', day(77, 11, 22), 49, 'Jan 1, 78'],
  ['before the year 100', day(99, 11, 22), 49, 'Jan 1, 100'],
])('the date moves on %s', (_what, from, week, to) => {
  expect(dateText(dateOfNextWeek(from, week))).toBe(to);
});

// In Santiago, summer time begins at midnight, so that day has no first hour.
test.each(['UTC', 'America/New_York', 'America/Santiago', 'Europe/Paris', 'Australia/Lord_Howe'])(
  'three years have the same days in %s',
  (zone) => {
    vi.stubEnv('TZ', zone);
    useCareer(career({ week: 1, date: day(2024, 0, 1) }));
    for (let week = 2; week <= 3 * 48 + 1; week++) {
      const months = newWeek();
      advanceDate(months);
      // Week 8 gives 7, so month 1 and day 1 + 7 * 3 = 22. Week 49 gives 0 again, which is January
      // 1 of 2025.
      const inYear = (week - 1) % 48;
      expect([state.week, state.date.getFullYear(), state.date.getMonth(), state.date.getDate()]).toEqual([
        week,
        2024 + Math.floor((week - 1) / 48),
        Math.floor(inYear / 4),
        1 + 7 * (inYear % 4),
      ]);
      expect(awardWeekOfYear()).toBe(inYear + 1);
      // At the turn of the year the months are 11 and 0, so they are compared for being different,
      // not for size.
      expect(months.newMonth !== months.currentMonth).toBe(inYear % 4 === 0);
    }
  },
);

test('a career that travels each week turns every month once', () => {
  const zones = [
    'Europe/Paris',
    'Europe/London',
    'Pacific/Pago_Pago',
    'Pacific/Auckland',
    'America/New_York',
  ];
  // Must be set before the first date is built: midnight in Paris on January 1 is stored as 23:00
  // UTC on December 31.
  vi.stubEnv('TZ', 'Europe/Paris');
  // Older careers stored a date with its time.
  let stored: string | null = new Date(2024, 0, 1).toJSON();
  const turned: number[] = [];
  for (let week = 1; week <= 49; week++) {
    // Changes before the date is read, so each stored day is read in another zone than the one it
    // was written in.
    vi.stubEnv('TZ', zones[week % zones.length]);
    useCareer(career({ week, date: readGameDay(stored, week)! }));
    const months = newWeek();
    advanceDate(months);
    if (months.newMonth !== months.currentMonth) turned.push(state.week);
    stored = storedDay(state.date);
  }
  // Holds the week after each advance, so the first turn is 5, when February begins, and the last
  // is 49, the next January.
  expect(turned).toEqual([5, 9, 13, 17, 21, 25, 29, 33, 37, 41, 45, 49]);
  // The 49th advance leads into week 50, the second week of January.
  expect(stored).toBe('2025-01-08T11:30:00.000Z');
});

test('shows sell their tickets in the new week', () => {
  // Returns the week at the moment of the call. An 8 proves that the number was raised before the
  // tickets were sold.
  const sell = vi.fn(() => state.week);
  setNeighbours({ cvtTourSellWeek: sell });
  useCareer(career({ week: 7 }));
  advanceDate(newWeek());
  expect(sell).toHaveReturnedWith(8);
});

// Days from the 29th on still belong to the fourth week, so December 31 is week 48. March 15 is 2
// * 4 + 3 = 11, and text that is no date counts as week 1.
test.each<[date: Date | string | undefined, week: number]>([
  [new Date(2024, 0, 7), 1],
  [new Date(2024, 0, 8), 2],
  [new Date(2024, 0, 29), 4],
  [new Date(2024, 11, 31), 48],
  ['Mar 15, 2024', 11],
  ['no date', 1],
  [undefined, 18],
])('%s is week %i of its year', (date, week) => {
  // The row with undefined falls back on this date: 4 * 4 + 2 = 18.
  useCareer(career({ date: new Date(2024, 4, 8) }));
  expect(awardWeekOfYear(date)).toBe(week);
});
