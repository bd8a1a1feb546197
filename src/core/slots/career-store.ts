import { persistence } from '../../platform/store/store';
import { wait } from '../wait';
import { careerIn, type UnwrappedCareer } from './envelope';

export const careerKey = (slot: number): string => `gameState_slot_${slot}`;

const TRIES = 3;

/**
 * The stored career of a slot, before `rehydrate`. Null if there is none, undefined if it couldn't be read. If you have
 * already read the value, pass it to save the first attempt.
 */
export async function loadFromSQLite(
  slot: number,
  ...preloaded: [alreadyRead?: unknown]
): Promise<UnwrappedCareer | null | undefined> {
  let value: unknown;
  for (let attempt = 1; attempt <= TRIES; attempt++) {
    const isGiven = attempt === 1 && preloaded.length > 0;
    value = isGiven ? preloaded[0] : await persistence.load(careerKey(slot));
    const found = careerIn(value);
    if (found) return found;
    if (value !== undefined && persistence.knowsWhatIsMissing()) return null;
    if (attempt < TRIES) await wait(250);
  }
  return value === undefined ? undefined : null;
}

type Removals = Map<number, Promise<unknown>>;
/** Of careers themselves, by slot. */
const careerRemovals: Removals = new Map();
/** Of anything in the slot. */
const removals: Removals = new Map();

/**
 * Removes a stored career, but not what belongs to it. The next career in the slot waits for this alone: if it waited for
 * the rest as well, it would be lost with a page that is closed right after the launch.
 */
export function removeCareerRecord(slot: number): Promise<boolean> {
  const removal = persistence.remove(careerKey(slot));
  note(careerRemovals, slot, removal);
  clearingSlot(slot, removal);
  return removal;
}

/** A career waits for this before it is written. Undefined if the one before isn't being removed. */
export const careerRemoval = (slot: number): Promise<unknown> | undefined => careerRemovals.get(slot);

/**
 * Call this when records of the slot are being removed. New writes wait for that, because a late removal would delete
 * the records of the next career.
 */
export const clearingSlot = (slot: number, removal: Promise<unknown>): void => note(removals, slot, removal);

function note(underWay: Removals, slot: number, removal: Promise<unknown>): void {
  const all = Promise.allSettled([underWay.get(slot), removal]);
  underWay.set(slot, all);
  all.then(() => {
    if (underWay.get(slot) === all) underWay.delete(slot);
  });
}

/**
 * Wait for this before writing anything but a career into a slot. Undefined if nothing is being removed, so that a write
 * can start at once.
 */
export function slotClearing(slot: number): Promise<unknown> | undefined {
  return removals.get(slot);
}
