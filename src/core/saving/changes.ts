import { uptime } from '../clock';

/**
 * Counts the changes to the open career, and remembers which of them the store has confirmed. If the two numbers are
 * equal, everything is saved.
 */
let made = 0;
let stored = -1;
/** When the oldest unsaved change was made. */
let waitingSince: number | null = null;

/** The week of the latest save, and of the latest one that has reached the store. */
export const savedWeeks = { sent: 1, stored: 1 };

/** Call this when a career is opened. */
export function countFrom(week: number): void {
  savedWeeks.sent = savedWeeks.stored = week;
}

export function markChanged(): number {
  made += 1;
  waitingSince ??= uptime();
  return made;
}

export const changesMade = (): number => made;

/** Call this when a save copies the career. Returns the number of the last change in that copy. */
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

/** A save takes up to five seconds, so that nothing is unsaved for longer than twenty. */
const LONGEST_WAIT_MS = 15_000;
export const MOST_WEEKS = 2;

/**
 * How long the next save may still be delayed, in milliseconds. A killed game loses two weeks or twenty seconds of play
 * at most.
 */
export function timeToSpare(week: number): number {
  if (week - savedWeeks.sent >= MOST_WEEKS) return 0;
  return waitingSince === null ? LONGEST_WAIT_MS : Math.max(0, waitingSince + LONGEST_WAIT_MS - uptime());
}

/** Makes the next save start without delay. */
export function hurrySave(): void {
  waitingSince = Number.NEGATIVE_INFINITY;
}
