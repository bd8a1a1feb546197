import { gameDay, MONTHS } from '../core/calendar';

const MONTH = `(?<month>${MONTHS.join('|')})`;

/** "Mar 2025", "Mar 7, 2025", "3/7/2025", "2025-03-07". Careers may begin in the year 77. */
const FORMS = [
  new RegExp(`^${MONTH} (?<year>\\d{1,4})$`, 'i'),
  new RegExp(`^${MONTH} (?<day>\\d{1,2}), (?<year>\\d{1,4})$`, 'i'),
  /^(?<month>\d{1,2})\/(?<day>\d{1,2})\/(?<year>\d{1,4})$/,
  /^(?<year>\d{4})-(?<month>\d{2})-(?<day>\d{2})(?!\d)/,
];

/**
 * The day in a stored date text, or null for other texts. `Date.parse` reads these forms differently from browser to
 * browser, and the last one a day early in America.
 */
export function readDateText(text: unknown): Date | null {
  const trimmed = String(text ?? '').trim();
  for (const form of FORMS) {
    const found = form.exec(trimmed);
    if (!found) continue;
    const { year, month = '', day = 1 } = found.groups!;
    const named = MONTHS.findIndex((name) => name.toLowerCase() === month.toLowerCase());
    return dayOf(Number(year), named < 0 ? Number(month) - 1 : named, Number(day));
  }
  return null;
}

function dayOf(year: number, month: number, day: number): Date | null {
  const date = gameDay(year, month, day);
  return date.getMonth() === month && date.getDate() === day ? date : null;
}

/** A day written in the language of the phone, but with plain digits and years of our calendar. */
export const phoneDate = (day: Date, month: 'short' | 'long'): string =>
  day.toLocaleDateString(undefined, {
    year: 'numeric',
    month,
    day: 'numeric',
    numberingSystem: 'latn',
    calendar: 'gregory',
  });
