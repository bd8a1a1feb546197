import { deleteDB, openDB } from 'idb';

const EMPTY = 'corvanta-empty';
const PAUSE_MS = 300;

/**
 * Chromium keeps what was removed or replaced for long, and counts it like the rest, so a device may seem full that isn't. It
 * tidies up when a database is deleted, and notices at the next one how much that was. False where this can't be done.
 */
export async function tidyUp(): Promise<boolean> {
  try {
    for (const pause of [PAUSE_MS, 0]) {
      (await openDB(EMPTY)).close();
      await deleteDB(EMPTY);
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
    return true;
  } catch {
    return false;
  }
}
