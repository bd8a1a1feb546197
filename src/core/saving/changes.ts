import { uptime } from '../clock';
import { session } from './session';

/**
 * Counts the changes to the open career, and remembers which of them the store has confirmed. If the two numbers are
 * equal, everything is saved.
 */
let made = 0;
let stored = -1;
/** When the next save has to begin, at the latest. Null if nothing has changed since the last one. */
let dueAt: number | null = null;
let lastHurried = Number.NEGATIVE_INFINITY;

/** The week of the latest save that has reached the store. */
export const lastStored = { week: 1 };

export function markChanged(): number {
  made += 1;
  dueAt ??= uptime() + LONGEST_WAIT_MS;
  return made;
}

export const changesMade = (): number => made;

/** Call this when a save copies the career. Returns the number of the last change in that copy. */
export function takeChanges(): number {
  if (dueAt !== null && dueAt <= uptime()) lastHurried = uptime();
  dueAt = null;
  return made;
}

export function confirmStored(change: number): void {
  stored = Math.max(stored, change);
}

export const isStoredSince = (change: number): boolean => stored >= change;

export const hasUnsavedChanges = (): boolean => !isStoredSince(made);

/** A save takes up to five seconds, so that nothing is unsaved for longer than twenty. */
const LONGEST_WAIT_MS = 15_000;

/**
 * How long the next save may still be delayed, in milliseconds. Zero or less if it is overdue. A killed game loses twenty
 * seconds of play at most. Weeks don't wait.
 */
export function timeToSpare(): number {
  return dueAt === null ? LONGEST_WAIT_MS : dueAt - uptime();
}

const LEAST_PAUSE_MS = 2_000;

/**
 * Call this when the player does something that can't be taken back: the next save begins at once, even while they go on
 * tapping. Payments, releases and whatever arrives later do so already. A week is stored as a whole.
 *
 * What `isFrequent` can be done many times a second. Each save of a long career is felt, so it shares one every two
 * seconds.
 */
export function hurrySave({ isFrequent = false } = {}): void {
  if (session.isWeekRunning) return;
  markChanged();
  const earliest = isFrequent ? Math.max(uptime(), lastHurried + LEAST_PAUSE_MS) : uptime();
  dueAt = Math.min(dueAt ?? earliest, earliest);
}
