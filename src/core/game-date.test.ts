/*
 * Stores game days in one time zone and reads them in others, both in today's form and as the
 * midnights of older careers.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { dateText, gameDay } from './calendar';
import { readGameDay, storedDay } from './game-date';

afterEach(() => vi.unstubAllEnvs());

// Time zones from one end of the world to the other. In Santiago, some days have no midnight.
const ZONES = [
  'Pacific/Pago_Pago',
  'America/Los_Angeles',
  'America/Santiago',
  'UTC',
  'Europe/Paris',
  'Asia/Kolkata',
  'Pacific/Auckland',
  'Pacific/Kiritimati',
];

/**
 * Four weeks a month, 48 a year: week 6 is February 8, week 49 is January 1 of the next year.
 */
const dayOfWeek = (week: number, year = 2024): Date =>
  gameDay(year + Math.floor((week - 1) / 48), Math.floor(((week - 1) % 48) / 4), 1 + 7 * ((week - 1) % 4));

test.each(ZONES)('a career stored in %s has the same days everywhere', (origin) => {
  for (let week = 1; week <= 96; week++) {
    // Set again for each week, because the inner loop leaves the last zone of the list behind.
    vi.stubEnv('TZ', origin);
    const day = dayOfWeek(week);
    const expected = dateText(day);
    const stored = storedDay(day);
    // Older careers stored midnight of the player's own time zone.
    const older = new Date(day.getFullYear(), day.getMonth(), day.getDate()).toJSON();
    // The Swedish format writes year-month-day, so this compares with the local day, not the one
    // in UTC.
    expect(stored?.slice(0, 10)).toBe(`${day.getFullYear()}${day.toLocaleDateString('sv').slice(4)}`);
    for (const zone of ZONES) {
      vi.stubEnv('TZ', zone);
      const read = [stored, older].map((text) => dateText(readGameDay(text, week)!));
      // The zone stands on both sides so that a failure names it.
      expect([zone, ...read]).toEqual([zone, expected, expected]);
    }
  }
});

// February 7 in week 6 moves to the 8th, where that week begins. January 29 in week 5 has no
// neighbour on the 1st, so the local day counts. A text at exactly 11:30 UTC is taken as it
// stands, whatever the week.
test.each<[what: string, stored: unknown, week: number, day: string | undefined]>([
  ['the day after weeks in jail', '2024-01-29T11:30:00.000Z', 5, 'Jan 29, 2024'],
  ['a day beside the one on which its week begins', '2026-12-31T11:30:00.000Z', 1, 'Dec 31, 2026'],
  ['the same in an older career', '2024-01-29T08:00:00.000Z', 5, 'Jan 29, 2024'],
  ['an older career that went west and on', '2024-02-07T23:00:00.000Z', 6, 'Feb 8, 2024'],
  ['the year 77', '0077-12-22T11:30:00.000Z', 48, 'Dec 22, 77'],
  ['what is no date', 'soon', 5, undefined],
  ['nothing', null, 5, undefined],
])('%s', (_what, stored, week, day) => {
  // 08:00 UTC in January is midnight here, as the older career's row needs.
  vi.stubEnv('TZ', 'America/Los_Angeles');
  const read = readGameDay(stored, week);
  expect(read && dateText(read)).toBe(day ?? null);
});
