/**
 * One interface for Android, iOS and the browser's IndexedDB. Something is stored only if the answer is `true`. A read
 * returns `null` if nothing is there, and `undefined` if it couldn't be read: never overwrite in the second case. If
 * the game is open in several tabs, only the newest can save.
 */

import { androidStore } from './android-store';
import { iosStore } from './ios-store';
import { wholeText } from './json';
import { type Persistence, withoutDiagnostics } from './persistence';
import { androidShell, iosShell } from './shells';

const android = androidStore(() => androidShell()!);
const ios = iosStore(() => iosShell()!);
let installed: Persistence | null = null;

/** Sets the store for pages without a native shell. With null, nothing is stored. */
export function setStore(store: Persistence | null): void {
  installed = store;
}

let isHeld = false;

/**
 * Blocks all writes and removals. If the database failed to open, it may be full of careers, and could open in the
 * middle of a save.
 */
export function holdWrites(isOn: boolean): void {
  isHeld = isOn;
}

/** Looked up at every call, because a shell may add its bridge after the game has started. */
function side(): Persistence {
  if (androidShell()) return android;
  if (iosShell()) return ios;
  return installed ?? nowhere;
}

const nowhere: Persistence = {
  isNative: () => false,
  trouble: () => 'closed',
  room: async () => null,
  save: async () => false,
  saveSerialized: async () => false,
  pack: wholeText,
  merge: async () => false,
  load: async () => null,
  knowsWhatIsMissing: () => true,
  loadRecovery: async () => null,
  listSlots: async () => null,
  remove: async () => false,
  ...withoutDiagnostics('web'),
};

export const persistence: Persistence = {
  isNative: () => side().isNative(),
  trouble: (key) => side().trouble(key),
  room: () => side().room(),
  save: async (key, value) => !isHeld && side().save(key, value),
  saveSerialized: async (key, json) => !isHeld && side().saveSerialized(key, json),
  pack: (json) => side().pack(json),
  merge: async (key, patch) => !isHeld && side().merge(key, patch),
  load: (key) => side().load(key),
  knowsWhatIsMissing: () => side().knowsWhatIsMissing(),
  loadRecovery: (key) => side().loadRecovery(key),
  listSlots: () => side().listSlots(),
  remove: async (key) => !isHeld && side().remove(key),
  // Only the iOS shell keeps a report, so it is asked first.
  diagnosticReport: () => (iosShell() ? ios : side()).diagnosticReport(),
  exportDiagnostics: () => (iosShell() ? ios : side()).exportDiagnostics(),
  clearDiagnostics: () => (iosShell() ? ios : side()).clearDiagnostics(),
};

/** Tries again after each pause if the value couldn't be read, but not if it doesn't exist. */
export async function loadPatiently(key: string, pauses: readonly number[]): Promise<unknown> {
  let value = await persistence.load(key);
  for (const pause of pauses) {
    if (value !== undefined) break;
    await new Promise((resolve) => setTimeout(resolve, pause));
    value = await persistence.load(key);
  }
  return value;
}

/** Functions that native shells call by name to answer the page. */
export const nativeReplies = {
  ...ios.replies,
  __cvtAndroidSaveResolve: android.answer,
};
