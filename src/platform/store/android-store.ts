import { fromJson, isRecord, type Json, toJson, wholeText } from './json';
import { type Persistence, type SlotSummaries, type Written, withoutDiagnostics } from './persistence';
import type { AndroidShell } from './shells';

const ANSWER_LIMIT = 45_000;

export interface AndroidStore extends Persistence {
  /** Called by the shell when it has finished a write in the background. */
  answer(requestId: string, result: unknown): void;
}

export function androidStore(shell: () => AndroidShell): AndroidStore {
  const pending = new Map<string, (result: Written) => void>();
  let requests = 0;

  /** If no answer comes, the write may still be running, so the result is "timeout" rather than false. */
  function writeOnWorker(letter: 'a' | 'm', start: (requestId: string) => void): Promise<Written> {
    // The id contains the time, so that a late answer to the page before a reload isn't taken for one to this page.
    const requestId = `${letter}${++requests}_${Date.now()}`;
    return new Promise((resolve) => {
      const settle = (result: Written) => {
        clearTimeout(limit);
        pending.delete(requestId);
        resolve(result);
      };
      const limit = setTimeout(() => settle('timeout'), ANSWER_LIMIT);
      pending.set(requestId, settle);
      try {
        start(requestId);
      } catch {
        settle(false);
      }
    });
  }

  async function saveSerialized(key: string, text: Json): Promise<Written> {
    const json = wholeText(text);
    if (!json) return false;
    if (shell().saveSlotAsync) return writeOnWorker('a', (id) => shell().saveSlotAsync?.(id, key, json));
    return accepted(() => shell().saveSlot(key, json));
  }

  return {
    isNative: () => true,
    trouble: () => null,
    room: async () => null,
    saveSerialized,
    pack: wholeText,
    async save(key, value) {
      const json = toJson(value);
      return json === null ? false : saveSerialized(key, json);
    },
    async merge(key, patch) {
      const json = isRecord(patch) ? toJson(patch) : null;
      if (json === null) return false;
      if (shell().mergeSlotAsync) return writeOnWorker('m', (id) => shell().mergeSlotAsync?.(id, key, json));
      if (shell().mergeSlot) return accepted(() => shell().mergeSlot?.(key, json));
      return false;
    },
    load: async (key) => read(() => shell().loadSlot(key)),
    knowsWhatIsMissing: () => true,
    loadRecovery: async (key) => read(() => shell().loadRecoverySlot?.(key)) ?? null,
    async listSlots() {
      if (!shell().listSlotSummaries) return null;
      const rows = read(() => shell().listSlotSummaries?.() || '{}');
      return isRecord(rows) ? (rows as SlotSummaries) : null;
    },
    remove: async (key) => accepted(() => shell().deleteSlot(key)),
    ...withoutDiagnostics('android'),
    answer: (requestId, result) => pending.get(requestId)?.(result === true),
  };
}

/** Shells answer with true or "true", older ones with nothing. Only a clear no counts as a failure. */
function accepted(call: () => unknown): boolean {
  try {
    return String(call()) !== 'false';
  } catch {
    return false;
  }
}

/** The shell returns an empty text, or none at all, if it has no such record. */
function read(call: () => unknown): unknown {
  try {
    return fromJson(call() || 'null');
  } catch {
    return undefined;
  }
}
