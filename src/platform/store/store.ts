import { androidStore } from './android-store';
import { iosStore } from './ios-store';
import { type Persistence, withoutDiagnostics } from './persistence';
import { androidShell, iosShell } from './shells';

const android = androidStore(() => androidShell()!);
const ios = iosStore(() => iosShell()!);
let installed: Persistence | null = null;

/** The store for a page without a native shell. Without one nothing is kept. */
export function setStore(store: Persistence | null): void {
  installed = store;
}

let isHeld = false;

/**
 * While it is on, nothing is written or removed. A database that did not open may be full of careers, and opens later in
 * the middle of a save.
 */
export function holdWrites(isOn: boolean): void {
  isHeld = isOn;
}

/** Chosen anew at every call, because a shell may put its bridge on the page after the game has started. */
function side(): Persistence {
  if (androidShell()) return android;
  if (iosShell()) return ios;
  return installed ?? nowhere;
}

const nowhere: Persistence = {
  isNative: () => false,
  trouble: () => 'closed',
  save: async () => false,
  saveSerialized: async () => false,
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
  trouble: () => side().trouble(),
  save: async (key, value) => !isHeld && side().save(key, value),
  saveSerialized: async (key, json) => !isHeld && side().saveSerialized(key, json),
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

/** Asks again after each of these pauses, but only while the value cannot be read. What is not there never comes. */
export async function loadPatiently(key: string, pauses: readonly number[]): Promise<unknown> {
  let value = await persistence.load(key);
  for (const pause of pauses) {
    if (value !== undefined) break;
    await new Promise((resolve) => setTimeout(resolve, pause));
    value = await persistence.load(key);
  }
  return value;
}

/** What the native shells call by name to answer the page. */
export const nativeReplies = {
  ...ios.replies,
  __cvtAndroidSaveResolve: android.answer,
};
