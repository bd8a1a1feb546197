import { persistence } from '../../platform/store/store';
import { now } from '../clock';
import { wait } from '../wait';
import { CURRENT_VERSION, careerIn, type UnwrappedCareer, writeEnvelope } from './envelope';

/** How a career is brought to its slot in the store, and back. */

export const careerKey = (slot: number): string => `gameState_slot_${slot}`;

/** Careers on their way to the store, at most one a slot: a newer one takes the place of one that still waits. */
const waiting = new Map<number, string>();
const committed = new Map<number, boolean>();
/** Slots whose latest career could not be written as text; an older one that still arrives does not change that. */
const unwritable = new Set<number>();

let running = false;
let queueLock: Promise<void> = Promise.resolve();

/**
 * Writes the career as it is at this moment; later changes do not reach the write. Completes when everything
 * that waits has been tried. Whether it was stored, `whenIdle` tells.
 */
export function saveToSQLite(
  slot: number,
  career: object,
  ...written: [text?: string[] | null]
): Promise<void> {
  const target = slotNumber(slot);
  const json = writeEnvelope({ saveVersion: CURRENT_VERSION, savedAt: now(), state: career }, ...written);
  if (json === null) {
    unwritable.add(target);
    console.error('[SaveSystem] save aborted: unserialisable state; primary left intact');
    return queueLock;
  }
  unwritable.delete(target);
  waiting.set(target, json);
  if (!running) {
    running = true;
    queueLock = writeAll();
  }
  return queueLock;
}

/** True when the latest career of this slot has reached the store. */
export async function whenIdle(slot: number): Promise<boolean> {
  await queueLock;
  const target = slotNumber(slot);
  return !unwritable.has(target) && (committed.get(target) ?? true);
}

const slotNumber = (slot: number): number => Math.max(1, Math.trunc(slot) || 1);

/** The loop also meets what is added while it runs; a slot that is asked for again comes last. */
async function writeAll(): Promise<void> {
  for (const [slot, json] of waiting) {
    waiting.delete(slot);
    committed.set(slot, await commit(slot, json));
  }
  running = false;
}

async function commit(slot: number, json: string): Promise<boolean> {
  const clearing = slotClearing(slot);
  if (clearing) await clearing;
  for (const pause of [150, 300, 0]) {
    const reply = await persistence.saveSerialized(careerKey(slot), json);
    if (reply === true) return true;
    if (reply === 'timeout') {
      console.warn('[SaveSystem] SQLite write still in progress; not retried so it can finish');
      return false;
    }
    if (pause > 0) await wait(pause);
  }
  console.error('[SaveSystem] SQLite write failed after retries; previous transaction preserved');
  return false;
}

const TRIES = 3;

/**
 * The slot's career as it was stored, still to be rehydrated. Null when there is none, undefined when it could not be
 * read. A value that the caller has already read stands for the first try.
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

const removals = new Map<number, Promise<unknown>>();

/**
 * Tells all writers that records of this slot are being removed. A removal that came late would otherwise take
 * the first records of the next career in the slot with it.
 */
export function clearingSlot(slot: number, removal: Promise<unknown>): void {
  const all = Promise.allSettled([removals.get(slot), removal]);
  removals.set(slot, all);
  all.then(() => {
    if (removals.get(slot) === all) removals.delete(slot);
  });
}

/** Every write into a slot waits for this. Nothing when the slot is not being cleared, so that writes start at once. */
export function slotClearing(slot: number): Promise<unknown> | undefined {
  return removals.get(slot);
}
