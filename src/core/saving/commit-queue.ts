import { persistence } from '../../platform/store/store';
import { now } from '../clock';
import { wait } from '../wait';
import { CURRENT_VERSION, writeEnvelope } from './envelope';
import { slotClearing } from './slot-clearing';

/** Careers on their way to the store, at most one a slot: a newer one takes the place of one that still waits. */
const waiting = new Map<number, string>();
const committed = new Map<number, boolean>();
/** Slots whose latest career could not be written as text; an older one that still arrives does not change that. */
const unwritable = new Set<number>();

let running = false;
let queueLock: Promise<void> = Promise.resolve();

export const careerKey = (slot: number): string => `gameState_slot_${slot}`;

/**
 * Writes the career as it is at this moment; later changes do not reach the write. Completes when everything
 * that waits has been tried. Whether it was stored, `whenIdle` tells.
 */
export function saveToSQLite(slot: number, career: object): Promise<void> {
  const target = slotNumber(slot);
  const json = writeEnvelope({ saveVersion: CURRENT_VERSION, savedAt: now(), state: career });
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
