import { state } from './state';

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

/** Months of the game have four weeks. From 1 to 4. */
export function weekOfMonth(week: number): number {
  return ((Math.max(1, Math.floor(week)) - 1) % 4) + 1;
}

export function monthAndYear(date: Date): string {
  return `${MONTHS[date.getMonth()]} ${date.getFullYear()}`;
}

/** "Jan 15". */
export const dayText = (date: Date): string => `${MONTHS[date.getMonth()]} ${date.getDate()}`;

/** "Jan 15, 2024". */
export const dateText = (date: Date): string => `${dayText(date)}, ${date.getFullYear()}`;

/** The game date as text. */
export const getGameDateString = (): string => dateText(state.date);
