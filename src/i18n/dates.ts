import { gameDay, MONTHS, MONTHS_IN_FULL } from '../core/calendar';

const DATE = new RegExp(`^(${[...MONTHS_IN_FULL, ...MONTHS].join('|')})(?: (\\d{1,2}))?(?:,? (\\d{4}))?$`);

/** Writes a date of the game as another language does: "Jan 15, 2024", "Jan 15" or "January 2024". */
export function dateIn(language: string, english: string): string | undefined {
  const [, name = '', day, year] = DATE.exec(english) ?? [];
  if (!day && !year) return undefined;
  const month = MONTHS.findIndex((short) => name.startsWith(short));
  return new Intl.DateTimeFormat(language, {
    month: name.length > 3 ? 'long' : 'short',
    ...(day && { day: 'numeric' }),
    ...(year && { year: 'numeric' }),
  }).format(gameDay(Number(year ?? 2000), month, Number(day ?? 1)));
}
