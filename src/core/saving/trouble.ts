import { persistence } from '../../platform/store/store';
import { live } from '../live';
import { saveGlobalAppState } from '../slots/app-state';
import { session } from './session';

/** The parts in which a career is stored, the heaviest loss first. */
const PARTS = ['career', 'charts', 'pictures'] as const;
export type Part = (typeof PARTS)[number];

/** What the player plays now is not being stored. */
export interface SaveTrouble {
  /** The last week that the store has of the running career. Null when none is running. */
  since: number | null;
  missing: Part;
  reason: 'full' | 'closed' | 'slow' | 'left' | 'unknown';
}

export const REASONS: Record<SaveTrouble['reason'], string> = {
  full: 'This device is full. Make room, and the game saves itself.',
  closed: 'This browser keeps no data. What you play ends with this page.',
  slow: 'This device takes too long to store it.',
  left: 'The game goes on in another tab without these weeks.',
  unknown: 'This device did not store it. It may be full.',
};

/** Set for as long as it is true: from the second save on that did not arrive until one does. */
export const saveTrouble = live<SaveTrouble | null>(null);

const failures: Record<Part, number> = { career: 0, charts: 0, pictures: 0 };
const ENOUGH = 2;
/** The career is on its way, and nobody has answered. */
let isSilent = false;

/** Another career is played: what was said of the one before is not true of it. */
export function forgetOutcomes(): void {
  for (const part of PARTS) failures[part] = 0;
  if (!saveTrouble.value) return;
  // What kept that one out will hardly let this one in.
  failures.career = 1;
  tell({ since: null, missing: 'career' });
}

/** What became of one part of a save. */
export function noteOutcome(part: Part, isStored: boolean, since: number): void {
  failures[part] = isStored ? 0 : failures[part] + 1;
  if (part === 'career') isSilent = false;
  const missing = PARTS.find((each) => failures[each] >= ENOUGH);
  if (missing) tell({ since, missing });
  else if (!isSilent && PARTS.every((each) => failures[each] === 0)) saveTrouble.set(null);
}

/** The store has been at it for so long that the player should know. */
export function noteSilence(since: number): void {
  isSilent = true;
  saveTrouble.set({ since, missing: 'career', reason: 'slow' });
}

/** Another page has the game from now on. What this one has not stored is nowhere else. */
export function leaveUnsaved(since: number | null): void {
  saveTrouble.set(since === null ? null : { since, missing: 'career', reason: 'left' });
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
    tell({ since: null, missing: 'career' });
    nextLook = setTimeout(tryStore, NEXT_LOOK_MS);
  }
}
