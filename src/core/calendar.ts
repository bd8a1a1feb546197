export const MONTHS = [
  'Jan',
  'Feb',
  'Mar',
  'Apr',
  'May',
  'Jun',
  'Jul',
  'Aug',
  'Sep',
  'Oct',
  'Nov',
  'Dec',
] as const;

/**
 * A day of the game, at noon, so that neither summer time nor another time zone turns it into a different day. Months
 * count from 0, and year 77 means the year 77, not 1977.
 */
export function gameDay(year: number, month = 0, day = 1): Date {
  const date = new Date(2000, 0, 1, 12);
  date.setFullYear(year, month, day);
  return date;
}

/** Months of the game have four weeks. */
export const WEEKS_A_YEAR = 48;
/** Ages of careers, contracts and music are counted in years of 52 weeks, not in game years of 48. */
export const AGE_YEAR = 52;

/** The week within its month, from 1 to 4. */
export function weekOfMonth(week: number): number {
  return ((Math.max(1, Math.floor(week)) - 1) % 4) + 1;
}

/**
 * The first day of `week`, if the week before began on `date`. Every fourth week starts a new month, whatever the day,
 * because weeks in jail can shift the date. The parts of the date are set one by one, so that neither summer time nor a
 * year like 77 causes trouble.
 */
export function dateOfNextWeek(date: Date, week: number): Date {
  const next = new Date(date);
  if (weekOfMonth(week) === 1) next.setMonth(date.getMonth() + 1, 1);
  else next.setDate(date.getDate() + 7);
  return next;
}

export function monthAndYear(date: Date): string {
  return `${MONTHS[date.getMonth()]} ${date.getFullYear()}`;
}

export const MONTHS_IN_FULL = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

/** "January 2024". */
export const monthInFull = (date: Date): string => `${MONTHS_IN_FULL[date.getMonth()]} ${date.getFullYear()}`;

/** "January 15, 2024". Asking the browser for it takes far longer. */
export const dateInFull = (date: Date): string =>
  `${MONTHS_IN_FULL[date.getMonth()]} ${date.getDate()}, ${date.getFullYear()}`;

/** "Jan 15". */
export const dayText = (date: Date): string => `${MONTHS[date.getMonth()]} ${date.getDate()}`;

/** "Jan 15, 2024". */
export const dateText = (date: Date): string => `${dayText(date)}, ${date.getFullYear()}`;
