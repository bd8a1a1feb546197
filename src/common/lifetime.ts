import { weekOfMonth } from '../core/calendar';
import { state } from '../core/state';

/**
 * The weeks until the month in which the artist dies. The first week that begins in that month is the last one. Missing
 * if the artist never dies of age.
 */
export function weeksToLive(): number | undefined {
  const { deathDate, date, week } = state;
  if (!deathDate) return undefined;
  const months = (deathDate.year - date.getFullYear()) * 12 + deathDate.month - date.getMonth();
  return months <= 0 ? 0 : 4 * months - weekOfMonth(week) + 1;
}

/** The doctor can't see further ahead than this. */
const FORESEEN = 12;

/** The weeks that are left, once the doctor knows about it. */
export function foreseenEnd(): number | undefined {
  const left = weeksToLive();
  return left !== undefined && left <= FORESEEN ? left : undefined;
}

/** Whether the artist should be there when something ends that takes this many weeks, as far as anybody knows. */
export const livesToSee = (weeks: number): boolean => weeks <= (foreseenEnd() ?? Number.POSITIVE_INFINITY);

/** The same date, or an earlier one that the artist should live to see. For dates that the game suggests. */
export const withinLife = (weeks: number): number =>
  Math.min(weeks, Math.max(1, foreseenEnd() ?? Number.POSITIVE_INFINITY));
