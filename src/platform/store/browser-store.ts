import { type Blocks, getText, inBlocks, leavesBlocks, noBlocks, putText, sweep } from './blocks';
import { CAREER_KEY, type Entry, entryAfter, otherPlace, patched, summariesOf } from './copies';
import {
  type DatabaseEvents,
  database,
  isFull,
  isNewer,
  NoAnswer,
  NoDatabase,
  type Transaction,
} from './database';
import { fromJson, isRecord, type Json, type Packed, toJson, wholeText } from './json';
import { packer, unpack } from './packed';
import { type Persistence, type StoreTrouble, type Written, withoutDiagnostics } from './persistence';

/**
 * Stores everything in the browser's own database, so that the game needs nothing but its page. Only the page opened
 * last can write; others find that out when they try.
 */
export function browserStore(name = 'corvanta', events: DatabaseEvents = {}): Persistence {
  /**
   * The entries that this page has read, with null for missing ones. They stay valid because no other page can write.
   */
  const known = new Map<string, Entry | null>();
  /** The blocks that this page has written, by key and place. Empty while it isn't certain that they were stored. */
  const stored = new Map<string, Blocks>();
  // What a frozen page has written may be lost, although it was told otherwise.
  addEventListener('pagehide', () => stored.clear());
  const { transact: ask, commit } = database(name, {
    ...events,
    onEmptied() {
      known.clear();
      stored.clear();
      events.onEmptied?.();
    },
  });
  let trouble: StoreTrouble | null = null;
  /** The records whose latest write found no room. Others may have been stored since. */
  const withoutRoom = new Set<string>();

  const transact: typeof ask = async (what, work) => {
    try {
      const answer = await ask(what, work);
      if (answer === 'timeout') trouble = 'slow';
      else if (what === 'write' || trouble === 'slow') trouble = null;
      return answer;
    } catch (fault) {
      // A full device sometimes reports other errors as well. It still counts as full.
      if (isFull(fault)) trouble = 'full';
      else if (fault instanceof NoAnswer) trouble = 'slow';
      else if (isNewer(fault)) trouble = 'newer';
      else if (fault instanceof NoDatabase) trouble ??= 'closed';
      throw fault;
    }
  };

  async function saveSerialized(key: string, json: Json | Packed): Promise<Written> {
    if (!json?.length) return false;
    return inTurn(key, () => replace(key, json), !known.has(key));
  }

  /** The number of the latest write of each key. */
  const latest = new Map<string, number>();

  /**
   * Writes something new under a key, or removes it. If the browser gives up the transaction, it is tried again, but never
   * over a newer one that was sent behind it.
   */
  async function change(
    key: string,
    work: (transaction: Transaction<'readwrite'>) => Promise<unknown>,
    what: 'write' | 'remove' = 'write',
  ): Promise<Written> {
    const number = (latest.get(key) ?? 0) + 1;
    latest.set(key, number);
    let isRepeated = false;
    try {
      // A write may ask nothing itself.
      if (what === 'write' && !known.has(key))
        await transact('read', (transaction) => look(transaction, key));
      const answer = await transact(what, async (transaction) => {
        if (isRepeated && latest.get(key) !== number) return false;
        isRepeated = true;
        await work(transaction);
        return true;
      });
      // The answer to an earlier write may come later.
      if (answer === true && latest.get(key) === number) withoutRoom.delete(key);
      return answer;
    } catch (fault) {
      if (isFull(fault)) withoutRoom.add(key);
      return false;
    }
  }

  /** What is known of the store changes only when the browser has confirmed the write. */
  async function replace(key: string, json: Json | Packed): Promise<Written> {
    let confirm = () => {};
    const answer = await change(key, (transaction) => {
      const previous = known.get(key) ?? undefined;
      const entry = entryAfter(previous, key, Array.isArray(json) ? json : wholeText(json));
      const place = `${key} ${entry.place}`;
      const before = stored.get(place) ?? noBlocks();
      const now = Array.isArray(json) ? inBlocks(json, before) : noBlocks();
      const uncertain = noBlocks();
      stored.set(place, uncertain);
      confirm = () => {
        known.set(key, entry);
        if (stored.get(place) === uncertain) stored.set(place, now);
        if (entry.summary && !previous?.summary) void keepStorage();
        const mayLeave = typeof json !== 'string' || entry.summary || before.calm.length > 0;
        if (mayLeave && leavesBlocks(before, now)) void sweepAfter([key, entry.place]);
      };
      const written = Promise.all([
        putText(transaction.objectStore('texts'), [key, entry.place], json, before, now),
        transaction.objectStore('entries').put(entry, key),
      ]);
      commit(transaction);
      return written;
    });
    if (answer === true) confirm();
    return answer;
  }

  const sweepAfter = (place: [key: string, place: 0 | 1]) =>
    transact('remove', (transaction) => sweep(transaction.objectStore('texts'), place)).catch(() => {});

  /** The last of those that wait for a record that is being read, by record. */
  const turns = new Map<string, Promise<unknown>>();

  /**
   * Whatever reads a record before it writes it can be put off, so everything else that concerns the record waits until it
   * is done.
   */
  async function inTurn<Answer>(
    key: string,
    work: () => Promise<Answer>,
    readsFirst = false,
  ): Promise<Answer> {
    const before = turns.get(key);
    if (!before && !readsFirst) return work();
    const turn = before ? before.then(work) : work();
    turns.set(key, turn);
    try {
      return await turn;
    } finally {
      if (turns.get(key) === turn) turns.delete(key);
    }
  }

  async function mergeInto(key: string, patchJson: string): Promise<Written> {
    try {
      const found = await transact('read', async (transaction) => {
        const entry = await look(transaction, key);
        return entry && getText(transaction.objectStore('texts'), [key, entry.place]);
      });
      if (found === 'timeout') return false;
      const stored = await unpack(found);
      const json = patched(stored, patchJson);
      if (json === null) return await patchOlder(key, patchJson);
      // Writing the same value again would replace the older copy with it.
      return json === stored || (await replace(key, json));
    } catch {
      return false;
    }
  }

  function forgetBlocks(key: string): void {
    for (const place of [0, 1]) stored.delete(`${key} ${place}`);
  }

  async function look(transaction: Transaction<'readonly'>, key: string): Promise<Entry | undefined> {
    const entry = await transaction.objectStore('entries').get(key);
    if (!known.has(key)) known.set(key, entry ?? null);
    return entry;
  }

  /** Null if nothing is stored, undefined if the text is not valid JSON. Throws if the browser doesn't answer. */
  async function read(key: string, placeOf: (entry: Entry) => 0 | 1): Promise<unknown> {
    const found = await transact('read', async (transaction) => {
      const entry = await look(transaction, key);
      if (!entry) return null;
      const place = placeOf(entry);
      return { place, json: await getText(transaction.objectStore('texts'), [key, place]) };
    });
    if (found === 'timeout') throw new Error('The browser did not answer');
    if (!found) return null;
    const value = fromJson(await unpack(found.json));
    // Some of its blocks may be missing.
    if (value === undefined) stored.delete(`${key} ${found.place}`);
    return value;
  }

  /** The next value takes the place of a damaged one, and not that of the older copy. */
  async function readCurrent(key: string): Promise<unknown> {
    const value = await read(key, (entry) => entry.place);
    const entry = known.get(key);
    if (value === undefined && entry) known.set(key, { ...entry, isGood: false });
    return value;
  }

  const readOlder = (key: string) => read(key, otherPlace);

  /** Reads the older copy if the value is damaged, but not if it just couldn't be read this time. */
  async function readBest(key: string): Promise<unknown> {
    const value = await readCurrent(key);
    return value === undefined ? readOlder(key) : value;
  }

  async function remove(key: string): Promise<boolean> {
    withoutRoom.delete(key);
    // Clearing an empty slot removes sixteen records that don't exist. Looking first avoids these writes.
    const entry = await transact('read', (transaction) => look(transaction, key)).catch(() => null);
    if (entry === undefined) return true;
    // Before and after, because a save that begins meanwhile must not rely on blocks that are about to go.
    forgetBlocks(key);
    const erase = (transaction: Transaction<'readwrite'>) =>
      Promise.all([
        transaction.objectStore('entries').delete(key),
        transaction.objectStore('texts').delete(IDBKeyRange.bound([key, 0], [key, 2])),
      ]);
    const removed = await change(key, erase, 'remove');
    if (removed === true) known.set(key, null);
    else known.delete(key);
    forgetBlocks(key);
    return removed === true;
  }

  /** A damaged record can't be patched, so the patch is added to its older copy. */
  async function patchOlder(key: string, patchJson: string): Promise<Written> {
    if ((await readCurrent(key)) !== undefined) return false;
    const older = await readOlder(key);
    return isRecord(older) && replace(key, JSON.stringify({ ...older, ...JSON.parse(patchJson) }));
  }

  return {
    isNative: () => false,
    trouble(key) {
      if (key !== undefined) return withoutRoom.has(key) ? 'full' : null;
      return withoutRoom.size > 0 ? 'full' : trouble;
    },
    async room() {
      try {
        // A browser that never answers counts as one that doesn't say.
        const silence = new Promise<StorageEstimate>((end) => setTimeout(end, 2_000, {}));
        const { quota, usage } = await Promise.race([navigator.storage.estimate(), silence]);
        return quota === undefined ? null : quota - (usage ?? 0);
      } catch {
        return null;
      }
    },
    pack: packer(),
    saveSerialized,
    async save(key, value) {
      const json = toJson(value);
      return json === null ? false : saveSerialized(key, json);
    },
    async merge(key, patch) {
      const patchJson = isRecord(patch) ? toJson(patch) : null;
      if (patchJson === null) return false;
      return inTurn(key, () => mergeInto(key, patchJson), true);
    },
    load: (key) => readBest(key).catch(() => undefined),
    knowsWhatIsMissing: () => true,
    loadRecovery: async (key) => (await readOlder(key).catch(() => null)) ?? null,
    async listSlots() {
      try {
        const careers = IDBKeyRange.bound(CAREER_KEY, `${CAREER_KEY}\uffff`);
        const found = await transact('read', async (transaction) => {
          const entries = transaction.objectStore('entries');
          const [keys, values] = await Promise.all([entries.getAllKeys(careers), entries.getAll(careers)]);
          return keys.map((key, index): [string, Entry] => [key, values[index]!]);
        });
        return found === 'timeout' ? null : summariesOf(found);
      } catch {
        return null;
      }
    },
    remove: (key) => inTurn(key, () => remove(key), true),
    ...withoutDiagnostics('web'),
  };
}

let asked = false;

/** Asks the browser not to delete the careers when the device runs out of space. Some browsers ask the player. */
async function keepStorage(): Promise<void> {
  if (asked) return;
  asked = true;
  try {
    if (!(await navigator.storage.persisted())) await navigator.storage.persist();
  } catch {
    // Old browsers and pages without HTTPS can't do this. The careers are stored anyway.
  }
}
