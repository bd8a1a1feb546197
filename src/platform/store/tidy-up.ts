import { deleteDB, openDB } from 'idb';

const EMPTY = 'corvanta-empty';
const PAUSE_MS = 300;
const LIMIT_MS = 3_000;

const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/**
 * Chromium keeps what was removed or replaced for long, and counts it like the rest, so a device may seem full that isn't. It
 * tidies up when a database is deleted, and notices at the next one how much that was. False where this can't be done.
 */
export const tidyUp = (): Promise<boolean> =>
  // A save waits for this, and the browser may never answer.
  Promise.race([deleteTwice().catch(() => false), pause(LIMIT_MS).then(() => false)]);

async function deleteTwice(): Promise<boolean> {
  // Only Chromium says this of itself.
  if (!('userAgentData' in navigator)) return false;
  for (const ms of [PAUSE_MS, 0]) {
    (await openDB(EMPTY)).close();
    await deleteDB(EMPTY);
    await pause(ms);
  }
  return true;
}
