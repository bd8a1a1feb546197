/**
 * Counts the changes of the open career and remembers up to which one the store has confirmed it. The career is
 * saved when both are the same.
 */
let made = 0;
let stored = -1;

export function markChanged(): number {
  made += 1;
  return made;
}

export const changesMade = (): number => made;

export function confirmStored(change: number): void {
  stored = Math.max(stored, change);
}

export const isStoredSince = (change: number): boolean => stored >= change;

export const hasUnsavedChanges = (): boolean => !isStoredSince(made);
