import { persistence } from '../../platform/store/store';
import { live } from '../live';
import { saveGlobalAppState } from './app-state';
import { session } from './session';

/** What the player plays now is not being stored. */
export interface SaveTrouble {
  /** The last week that the store has of the running career. Null when none is running. */
  since: number | null;
  /** The career arrives, and its pictures don't. */
  isOnlyPictures?: boolean;
  reason: 'full' | 'closed' | 'slow' | 'unknown';
}

export const REASONS: Record<SaveTrouble['reason'], string> = {
  full: 'This device is full. Make room, and the game saves itself.',
  closed: 'This browser keeps no data. What you play ends with this page.',
  slow: 'This device takes too long to store it.',
  unknown: 'This device did not store it. It may be full.',
};

/** Set for as long as it is true: from the second save on that did not arrive until one does. */
export const saveTrouble = live<SaveTrouble | null>(null);

const failures = { career: 0, pictures: 0 };
const ENOUGH = 2;
/** The career is on its way, and nobody has answered. */
let isSilent = false;

/** What became of a save, or of its pictures. */
export function noteOutcome(part: keyof typeof failures, isStored: boolean, since: number): void {
  failures[part] = isStored ? 0 : failures[part] + 1;
  if (part === 'career') isSilent = false;
  if (failures.career >= ENOUGH) tell({ since });
  else if (failures.pictures >= ENOUGH) tell({ since, isOnlyPictures: true });
  else if (!isSilent && failures.career + failures.pictures === 0) saveTrouble.set(null);
}

/** The store has been at it for so long that the player should know. */
export function noteSilence(since: number): void {
  isSilent = true;
  saveTrouble.set({ since, reason: 'slow' });
}

function tell(trouble: Omit<SaveTrouble, 'reason'>): void {
  saveTrouble.set({ ...trouble, reason: persistence.trouble() ?? 'unknown' });
}

const NEXT_LOOK_MS = 10_000;
let nextLook: ReturnType<typeof setTimeout> | undefined;

/**
 * Nobody should begin a career of which nothing will be left: asks the store with a small record while there is no career
 * that could be saved.
 */
export async function tryStore(): Promise<void> {
  clearTimeout(nextLook);
  const isTaken = (await saveGlobalAppState()) === true || (await saveGlobalAppState()) === true;
  if (session.isReady || session.isTakenOver) return;
  if (isTaken) saveTrouble.set(null);
  else {
    tell({ since: null });
    nextLook = setTimeout(tryStore, NEXT_LOOK_MS);
  }
}
