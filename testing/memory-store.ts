import { type Entry, entryAfter, otherPlace, patched, summariesOf } from '../src/platform/store/copies';
import { fromJson, isRecord, type Json, type Packed, toJson, wholeText } from '../src/platform/store/json';
import { type Persistence, type Written, withoutDiagnostics } from '../src/platform/store/persistence';

type Keys = string | RegExp;
type Kind = 'read' | 'write';
type Trouble = 'refuse' | 'hang' | 'lose' | 'timeout' | { late: number };

interface Planned {
  kind: Kind;
  keys: Keys;
  trouble: Trouble;
  times: number;
}

interface Request {
  operation: 'save' | 'merge' | 'remove' | 'load' | 'loadRecovery' | 'listSlots';
  key: string;
  json?: string;
}

export interface MemoryStore extends Persistence {
  /**
   * What happens to future writes of these keys, the next `times` of them or all:
   * `store.writes('gameState_slot_1').refuse(2)`.
   */
  writes(keys: Keys): {
    /** Returns false and changes nothing. */
    refuse(times?: number): void;
    /** Never answers and stores nothing. */
    hang(times?: number): void;
    /** Stores and answers after so many milliseconds. A crash before that loses the write. */
    delay(milliseconds: number, times?: number): void;
    /** Answers "timeout", although the write is stored. */
    timeOut(times?: number): void;
    /** Returns true but stores nothing, which only shows when the value is read back. */
    lose(times?: number): void;
  };
  reads(keys: Keys): {
    /** Answers that nothing could be read, whatever is stored. */
    refuse(times?: number): void;
    hang(times?: number): void;
    delay(milliseconds: number, times?: number): void;
  };
  /** Refuses writes of more characters than this, as a full device does. Entries can still be removed. */
  fill(room?: number): void;
  /** From now on, all records together may only grow by so many characters. */
  limit(growth: number): void;
  /** So many characters still fit. */
  left(): number;
  /** Whether a value of this length would fit under the key, if all records of `others` were gone. */
  wouldFit(key: string, length: number, others?: RegExp): boolean;
  /** Ends all failures, but leaves the device as full as it is. */
  calm(): void;
  /** Ends all failures, also for lack of room. */
  heal(): void;
  /** Kills the process: this store keeps nothing more, and a new one holds what had been stored. */
  crash(): MemoryStore;
  /** The stored value of a key, read without a request. */
  stored(key: string): unknown;
  /** Every request so far, in order, including those that failed. */
  requests: Request[];
}

/** A store for tests that behaves like the real one and fails on request. */
export function memoryStore(content: Record<string, unknown> = {}): MemoryStore {
  const store = storeOver(new Map(), new Map());
  for (const [key, value] of Object.entries(content)) void store.save(key, value);
  store.requests.length = 0;
  return store;
}

function storeOver(entries: Map<string, Entry>, texts: Map<string, string>): MemoryStore {
  const requests: Request[] = [];
  let planned: Planned[] = [];
  let isAlive = true;
  let room = Number.POSITIVE_INFINITY;
  let quota = Number.POSITIVE_INFINITY;
  /** The records whose latest write found no room. */
  const withoutRoom = new Set<string>();
  /** The last write that is still to come. Later ones land behind it, as in a browser's database. */
  let underWay: Promise<unknown> | undefined;

  function request<Answer>(
    kind: Kind,
    asked: Request,
    act: () => Answer,
    refused: Answer,
  ): Promise<Answer | 'timeout'> {
    requests.push(asked);
    const isTooLong = (asked.json?.length ?? 0) > room;
    if (isTooLong && kind === 'write' && asked.operation !== 'remove') return Promise.resolve(refused);
    const trouble = nextTrouble(kind, asked.key);
    const never = new Promise<never>(() => {});
    const perform = () => (isAlive ? Promise.resolve(act()) : never);
    if (trouble === 'refuse') return Promise.resolve(refused);
    if (trouble === 'hang') return never;
    if (trouble === 'lose') return Promise.resolve(true as Answer);
    if (trouble === 'timeout') return inOrder(kind, 0, perform).then(() => 'timeout');
    return inOrder(kind, trouble?.late ?? 0, perform);
  }

  function inOrder<Answer>(kind: Kind, late: number, perform: () => Promise<Answer>): Promise<Answer> {
    const before = kind === 'write' ? underWay : undefined;
    if (!before && late === 0) return perform();
    const pause = new Promise((resolve) => setTimeout(resolve, late));
    const landing = Promise.all([before, pause]).then(perform);
    if (kind === 'write') {
      underWay = landing;
      landing.then(() => {
        if (underWay === landing) underWay = undefined;
      });
    }
    return landing;
  }

  function nextTrouble(kind: Kind, key: string): Trouble | undefined {
    const plan = planned.find((each) => each.kind === kind && each.times > 0 && matches(each.keys, key));
    if (plan) plan.times -= 1;
    return plan?.trouble;
  }

  const plan =
    (kind: Kind, keys: Keys, trouble: Trouble) =>
    (times = Number.POSITIVE_INFINITY) => {
      planned.push({ kind, keys, trouble, times });
    };

  const used = (keys = /./) =>
    [...texts].reduce((sum, [key, { length }]) => sum + (keys.test(key) ? length : 0), 0);
  const left = () => quota - used();

  /** The place is chosen when the write is sent, from what has been confirmed by then. */
  function put(key: string, json: string, entry = entryAfter(entries.get(key), key, json)): boolean {
    const place = `${key} ${entry.place}`;
    if (json.length > left() + (texts.get(place)?.length ?? 0)) {
      withoutRoom.add(key);
      return false;
    }
    withoutRoom.delete(key);
    entries.set(key, entry);
    texts.set(place, json);
    return true;
  }

  function read(key: string, placeOf: (entry: Entry) => 0 | 1): unknown {
    const entry = entries.get(key);
    return entry && fromJson(texts.get(`${key} ${placeOf(entry)}`));
  }

  const older = (key: string) => read(key, otherPlace) ?? null;
  const current = (key: string) => {
    if (!entries.has(key)) return null;
    const value = read(key, (entry) => entry.place);
    return value === undefined ? read(key, otherPlace) : value;
  };

  async function saveSerialized(key: string, text: Json | Packed | null): Promise<Written> {
    const json = text && wholeText(text);
    if (!json) return false;
    const entry = entryAfter(entries.get(key), key, json);
    return request('write', { operation: 'save', key, json }, () => put(key, json, entry), false);
  }

  return {
    isNative: () => false,
    room: async () => left(),
    trouble: (key) =>
      room < Number.POSITIVE_INFINITY || (key === undefined ? withoutRoom.size > 0 : withoutRoom.has(key))
        ? 'full'
        : null,
    save: async (key, value) => saveSerialized(key, toJson(value)),
    saveSerialized,
    pack: wholeText,
    async merge(key, patch) {
      const patchJson = isRecord(patch) ? toJson(patch) : null;
      if (patchJson === null) return false;
      const merge = () => {
        const entry = entries.get(key);
        const stored = entry && texts.get(`${key} ${entry.place}`);
        const json = patched(stored, patchJson);
        return json !== null && (json === stored || put(key, json));
      };
      return request('write', { operation: 'merge', key, json: patchJson }, merge, false);
    },
    load: (key) => request('read', { operation: 'load', key }, () => current(key), undefined),
    knowsWhatIsMissing: () => true,
    loadRecovery: (key) => request('read', { operation: 'loadRecovery', key }, () => older(key), null),
    async listSlots() {
      const rows = () => JSON.parse(JSON.stringify(summariesOf(entries)));
      return request('read', { operation: 'listSlots', key: '' }, rows, null);
    },
    async remove(key) {
      const remove = () => {
        withoutRoom.delete(key);
        entries.delete(key);
        texts.delete(`${key} 0`);
        texts.delete(`${key} 1`);
        return true;
      };
      return (await request('write', { operation: 'remove', key }, remove, false)) === true;
    },
    ...withoutDiagnostics('web'),

    writes: (keys) => ({
      refuse: plan('write', keys, 'refuse'),
      hang: plan('write', keys, 'hang'),
      delay: (milliseconds, times) => plan('write', keys, { late: milliseconds })(times),
      timeOut: plan('write', keys, 'timeout'),
      lose: plan('write', keys, 'lose'),
    }),
    reads: (keys) => ({
      refuse: plan('read', keys, 'refuse'),
      hang: plan('read', keys, 'hang'),
      delay: (milliseconds, times) => plan('read', keys, { late: milliseconds })(times),
    }),
    fill(characters = 0) {
      room = characters;
    },
    limit(growth) {
      quota = used() + growth;
    },
    left,
    wouldFit(key, length, others = /^$/) {
      const place = entries.get(key) && `${key} ${otherPlace(entries.get(key)!)}`;
      return length <= left() + used(others) + (texts.get(place ?? '')?.length ?? 0);
    },
    calm() {
      planned = [];
    },
    heal() {
      planned = [];
      room = quota = Number.POSITIVE_INFINITY;
    },
    crash() {
      isAlive = false;
      return storeOver(new Map(entries), new Map(texts));
    },
    stored: current,
    requests,
  };
}

function matches(keys: Keys, key: string): boolean {
  return typeof keys === 'string' ? keys === key : keys.test(key);
}
