import type { StoreTrouble } from '../../platform/store/persistence';
import { persistence } from '../../platform/store/store';
import { live } from '../live';
import { saveGlobalAppState } from '../slots/app-state';
import { session } from './session';

/** The parts of a save, the most important first. New charts come each week. */
const PARTS = ['career', 'pictures', 'charts'] as const;
export type Part = (typeof PARTS)[number];

/** Describes that the running career is not being stored. */
export interface SaveTrouble {
  /** The last week that has been stored. Null if no career is running. */
  since: number | null;
  missing: Part;
  reason: StoreTrouble | 'left' | 'unknown';
}

/** Set after two failed saves in a row, until one succeeds. */
export const saveTrouble = live<SaveTrouble | null>(null);

const failures: Record<Part, number> = { career: 0, charts: 0, pictures: 0 };
const ENOUGH = 2;
/** A save has been sent, but the store doesn't answer. */
let isSilent = false;

/** Call this when another career is opened: the failures of the last one don't concern it. */
export function forgetOutcomes(): void {
  for (const part of PARTS) failures[part] = 0;
  // A picture or the charts may have found no room while every week was stored.
  if (saveTrouble.value?.missing !== 'career') {
    saveTrouble.set(null);
    return;
  }
  // The last career could not be stored, so this one will probably fail too. One more failure is enough to warn.
  failures.career = 1;
  tell({ since: null, missing: 'career' });
}

/** Records whether one part of a save was stored. */
export function noteOutcome(part: Part, isStored: boolean, since: number): void {
  failures[part] = isStored ? 0 : failures[part] + 1;
  if (part === 'career') isSilent = false;
  // The career itself may be missing. Nothing else matters as much.
  if (isSilent) return;
  // Whoever leaves is told what is missing, so once something of this career is, one failure of another part is enough.
  const enough = saveTrouble.value?.since != null ? 1 : ENOUGH;
  const missing = PARTS.find((each) => failures[each] >= enough);
  if (missing) tell({ since, missing });
  else if (failures.career === 0) saveTrouble.set(null);
}

/** Call this when the store has taken too long to answer. */
export function noteSilence(since: number): void {
  isSilent = true;
  saveTrouble.set({ since, missing: 'career', reason: 'slow' });
}

/** Another page has taken over the game. Whatever this page has not stored is lost. */
export function leaveUnsaved(since: number | null): void {
  saveTrouble.set(since === null ? null : { since, missing: 'career', reason: 'left' });
}

function tell(trouble: Omit<SaveTrouble, 'reason'>): void {
  // Where the career is stored without its pictures, these were refused for lack of room. Only shells never say so.
  const isFull = trouble.missing === 'pictures' && !persistence.isNative();
  saveTrouble.set({ ...trouble, reason: persistence.trouble() ?? (isFull ? 'full' : 'unknown') });
}

const NEXT_LOOK_MS = 10_000;
let nextLook: ReturnType<typeof setTimeout> | undefined;

/** Tests the store with a small record before a career is created, so that nobody starts one that can't be saved. */
export async function tryStore(): Promise<void> {
  clearTimeout(nextLook);
  const isTaken = (await saveGlobalAppState()) === true || (await saveGlobalAppState()) === true;
  if (session.isReady || session.isTakenOver) return;
  if (isTaken) saveTrouble.set(null);
  else {
    tell({ since: null, missing: 'career' });
    nextLook = setTimeout(tryStore, NEXT_LOOK_MS);
  }
}
