import { expect, vi } from 'vitest';
import type { CheckedBackup } from '../src/boot/backup/read-backup';
import type { Career } from '../src/core/record/career';
import type { JsonRecord } from '../src/platform/store/json';
import { type MemoryStore, memoryStore } from './memory-store';

export type Phone = Awaited<ReturnType<typeof openPhone>>;

/** What the player is asked before a backup is restored. */
interface Question {
  backup: CheckedBackup;
  onRestore: () => void;
}

/**
 * The game, just opened on a phone with this store. Every module starts afresh, which is quick because rules load no
 * screens. Needs fake timers. Exported files are put in `files`.
 */
export async function openPhone(store: MemoryStore = memoryStore()) {
  vi.resetModules();
  // It keeps the list of past weeks, without which no backup replaces a later week. A test opens one phone again and again.
  // The one that newer versions of Node have can't do anything.
  if (!globalThis.localStorage?.getItem) vi.stubGlobal('localStorage', deviceMemory());
  const files: { name: string; json: string }[] = [];
  vi.stubGlobal('Android', {
    exportSave: (name: string, json: string) => {
      files.push({ name, json });
      return 'Downloads';
    },
  });
  const toasts: string[] = [];
  const { setPage } = await import('../src/core/page');
  setPage({ showToast: (title) => void toasts.push(title) });
  const { setStore } = await import('../src/platform/store/store');
  const { appState } = await import('../src/core/slots/app-state');
  const { session } = await import('../src/core/saving/session');
  const { flushSaveNow } = await import('../src/core/saving/save-game');
  const { slotRegistry, updateRegistry } = await import('../src/core/saving/slot-registry');
  const { loadAppStateFromNative } = await import('../src/boot/read-device');
  const { loadSavedGame } = await import('../src/boot/load-career');
  const { exportSaveBackup, importSaveBackup } = await import('../src/boot/backup/backups');
  const { currentOperation } = await import('../src/shell/overlays/operation-notice');
  const { modal } = await import('../src/shell/overlays/modal');
  const live = await import('../src/core/state');
  const { provideGame } = await import('../src/boot/the-game');
  const services = await import('../src/boot/game-services');
  provideGame(async () => () => services);
  setStore(store);
  await settled(loadAppStateFromNative());

  const phone = {
    store,
    files,
    /** The titles of the notices. */
    toasts,
    appState,
    session,
    slotRegistry,
    updateRegistry,
    get state() {
      return live.state;
    },
    /** The latest notice about a long operation. */
    notice: () => currentOperation.value,

    /** Makes this the running career of the slot, and saves it. */
    async play(slot: number, career: Career) {
      appState.currentSlot = slot;
      live.replaceState({ ...career, saveSlot: slot });
      Object.assign(session, { isReady: true, hasImages: true });
      expect(await settled(flushSaveNow())).toBe(true);
    },
    async load(slot: number): Promise<Career> {
      appState.currentSlot = slot;
      expect(await settled(loadSavedGame())).toBe('ready');
      return live.state;
    },
    async exportSlot(slot: number): Promise<string | undefined> {
      const isDone = await settled(exportSaveBackup(slot));
      return isDone ? files.at(-1)?.json : undefined;
    },
    /** Chooses a backup file to restore. Returns the question that follows, if there is one. */
    async choose(text: string, slot: number): Promise<Question | null> {
      modal.set(null);
      // The clock of these tests runs faster than a file is read.
      await import('../src/boot/backup/import-backup');
      await settled(importSaveBackup(new File([text], 'backup.json'), slot));
      return (modal.value?.props as Question | undefined) ?? null;
    },
    async restore(text: string, slot: number): Promise<void> {
      const question = await phone.choose(text, slot);
      expect(question, phone.notice()?.message).not.toBeNull();
      question?.onRestore();
      while (session.isRestoring) await vi.advanceTimersByTimeAsync(50);
    },
  };
  return phone;
}

function deviceMemory() {
  const values = new Map<string, string>();
  return {
    getItem: (name: string) => values.get(name) ?? null,
    setItem: (name: string, value: string) => void values.set(name, value),
    removeItem: (name: string) => void values.delete(name),
  };
}

/** A career without its slot, as a store would return it. */
export const plain = ({ saveSlot, ...career }: Career): JsonRecord => JSON.parse(JSON.stringify(career));

export async function settled<T>(promise: Promise<T>): Promise<T> {
  let isDone = false;
  const end = () => {
    isDone = true;
  };
  promise.then(end, end);
  while (!isDone) await vi.advanceTimersByTimeAsync(50);
  return promise;
}
