import { uptime } from '../clock';

/**
 * Counts the changes of the open career and remembers up to which one the store has confirmed it. The career is
 * saved when both are the same.
 */
let made = 0;
let stored = -1;
/** When the first change was made that is in no save yet. */
let waitingSince: number | null = null;

/** The last week of the open career that a save was made of, and the last one that the store has. */
export const savedWeeks = { sent: 1, stored: 1 };

/** A career is opened: as it was read, or in its first week. */
export function countFrom(week: number): void {
  savedWeeks.sent = savedWeeks.stored = week;
}

export function markChanged(): number {
  made += 1;
  waitingSince ??= uptime();
  return made;
}

export const changesMade = (): number => made;

/** A save is made of the career as it is. Answers which change was its last. */
export function takeChanges(week: number): number {
  waitingSince = null;
  savedWeeks.sent = week;
  return made;
}

export function confirmStored(change: number): void {
  stored = Math.max(stored, change);
}

export const isStoredSince = (change: number): boolean => stored >= change;

export const hasUnsavedChanges = (): boolean => !isStoredSince(made);

/** A save that begins by then has arrived before the twentieth second. */
const LONGEST_WAIT_MS = 15_000;
export const MOST_WEEKS = 2;

/**
 * How long the next save may be put off. When the game is killed, the player loses two weeks or twenty seconds at most,
 * however fast they play.
 */
export function timeToSpare(week: number): number {
  if (week - savedWeeks.sent >= MOST_WEEKS) return 0;
  return waitingSince === null ? LONGEST_WAIT_MS : Math.max(0, waitingSince + LONGEST_WAIT_MS - uptime());
}

/** The next save is not put off. */
export function hurrySave(): void {
  waitingSince = Number.NEGATIVE_INFINITY;
}
