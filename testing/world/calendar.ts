import { gameDay, MONTHS } from '../../src/core/calendar';

const FIRST_YEAR = 2024;
const FIRST_MOMENT = Date.UTC(2025, 0, 6);

/** A game year has 48 weeks, four to a month. */
export function dateOf(week: number): Date {
  const weeks = week - 1;
  return gameDay(FIRST_YEAR + Math.floor(weeks / 48), Math.floor((weeks % 48) / 4), 1 + 7 * (weeks % 4));
}

export function dateText(week: number): string {
  const date = dateOf(week);
  return `${MONTHS[date.getMonth()]} ${date.getDate()}, ${date.getFullYear()}`;
}

/** Ids are the time of creation. This player plays one week in ten minutes. */
export const idIn = (week: number, place: number): number => FIRST_MOMENT + week * 600_000 + place * 100;
