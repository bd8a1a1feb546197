import { type DBSchema, type IDBPDatabase, type IDBPObjectStore, type IDBPTransaction, openDB } from 'idb';
import type { Entry } from './copies';

interface Schema extends DBSchema {
  entries: { key: string; value: Entry };
  /**
   * JSON texts, by key and place. If a text came in pieces, the ids of its blocks are there instead, and the blocks
   * stand behind them. What has little room is compressed.
   */
  texts: {
    key: [string, place: number] | [string, place: number, block: number];
    value: string | ArrayBuffer | Record<'calm' | 'restless', readonly number[]>;
  };
  /** The number of the page opened last. It has the pen, of which there can only be one. */
  turns: { key: number; value: typeof PEN; indexes: { pen: number } };
}

const PEN = { pen: 1 } as const;

type Connection = IDBPDatabase<Schema>;
const STORES = ['entries', 'texts', 'turns'] as const;
type Names = (typeof STORES)[number][];
interface Turns {
  openKeyCursor(query: null, direction: 'prev'): Promise<{ readonly key: number } | null>;
}
export type Texts<Mode extends IDBTransactionMode> = IDBPObjectStore<Schema, Names, 'texts', Mode>;
/** `remove` also works when the device is full, but only if the transaction writes nothing. */
type Access = 'read' | 'write' | 'remove';
type ModeOf<What extends Access> = What extends 'read' ? 'readonly' : 'readwrite';
export type Transaction<Mode extends IDBTransactionMode> = ReturnType<typeof begin<Mode>>;

const OPENING_LIMIT = 5_000;
const ANSWER_LIMIT = 20_000;
/** If the database is opened sooner, it may be the old one, which then disappears without notice. */
const REOPENING = [200, 800, 3_000] as const;
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** The browser has not answered in time. */
export class NoAnswer extends Error {}
const noAnswer = (): never => {
  throw new NoAnswer();
};
class TakenOver extends Error {}
/** The browser has closed the database. */
class Closed extends Error {}
/** The browser offers no database, for example in a private window. */
export class NoDatabase extends Error {}

export interface DatabaseEvents {
  onTakenOver?(): void;
  /** The player has cleared the browser's data while the game was open, so everything stored is gone. */
  onEmptied?(): void;
}

/**
 * The browser's database. It is opened when first needed, and again if the browser closes it. Only the page opened last
 * can write. Every page takes the next number, and the pen with it, before it reads anything, and no write is kept
 * without the pen. So a page that wakes up after a long sleep can't overwrite newer careers. If the device is full, a
 * page can't store its number; it can still read, and takes the number before its first write.
 *
 * Browsers freeze a page that the player leaves, and show it again when they come back. If it was just asking an iPhone's
 * database something, all later pages wait for it until the browser is closed. So questions are taken back in that moment.
 * Writes ask nothing: they are handed over whole, and the browser carries them out without the page. Only one that has
 * just begun is lost, and the page is told later that it arrived. So whatever had no answer when the player left is done
 * again when they are back.
 */
export function database(name: string, { onTakenOver, onEmptied }: DatabaseEvents) {
  let connection: Promise<Connection> | null = null;
  let opened: Connection | null = null;
  /** A newer version of the game may have raised it. */
  let number = 3;
  let turn = 0;
  let isTurnTaken = false;
  let isTakenOver = false;
  /** Transactions that still wait for an answer before they go on. */
  const asking = new Set<Pick<IDBTransaction, 'abort'>>();
  /** How often the player has left this page, or come back to it. */
  let moves = 0;
  let isShown = Promise.resolve();

  addEventListener('pagehide', () => {
    moves++;
    isShown = new Promise((resolve) => addEventListener('pageshow', () => resolve(), { once: true }));
    void isShown.then(goOn);
    for (const transaction of asking) takeBack(transaction);
  });

  function goOn(): void {
    moves++;
    // A newer page may have the pen, and what this one still shows is old.
    transact('read', (transaction) => lastOf(transaction.objectStore('turns')).then(proveTurn)).catch(
      () => {},
    );
  }

  /** Does it again if the player has left the page meanwhile. Nothing is asked until they are back. */
  async function seeThrough<Result>(what: Access, act: () => Promise<Result>): Promise<Result> {
    if (what !== 'write') await isShown;
    const before = moves;
    const [result] = await Promise.allSettled([act()]);
    await isShown;
    if (moves > before) return seeThrough(what, act);
    if (result.status === 'rejected') throw result.reason;
    return result.value;
  }

  function ask(transaction: Pick<IDBPTransaction<Schema, Names>, 'abort' | 'done'>): void {
    asking.add(transaction);
    transaction.done.catch(() => {}).finally(() => asking.delete(transaction));
  }

  /** While the database is being opened, later calls are refused at once. If it opens after all, it is used. */
  function connect(): Promise<Connection> {
    if (connection) return connection;
    const opening = open();
    opening.then(
      (db) => {
        opened = db;
        connection = opening;
      },
      () => {
        connection = null;
      },
    );
    connection = within(OPENING_LIMIT, opening, noAnswer);
    return connection;
  }

  async function open(): Promise<Connection> {
    await isShown;
    const before = moves;
    let isNew = false;
    try {
      // A newer version in another tab leaves nothing to this page.
      const openHere = turn > 0 ? openDB<Schema> : openOrNewer;
      const db = await openHere(name, number, {
        upgrade(db, version, _, transaction) {
          ask(transaction);
          isNew = version < 1;
          if (isNew) {
            db.createObjectStore('entries');
            db.createObjectStore('texts');
          }
          if (db.objectStoreNames.contains('turns')) db.deleteObjectStore('turns');
          db.createObjectStore('turns').createIndex('pen', 'pen', { unique: true });
        },
        // Another tab with a newer version wants to upgrade the database, or the player is clearing the data.
        blocking: () => leave(opened),
        terminated() {
          leave(opened);
          void openAgain(REOPENING);
        },
      });
      number = db.version;
      const isKnown = turn > 0;
      const isTurnGone = await takeTurn(db).catch((fault) => {
        if (isFull(fault)) return;
        db.close();
        throw fault;
      });
      // After the player has cleared the data, another page may have opened the new database first.
      if (isTurnGone || (isNew && isKnown)) onEmptied?.();
      return db;
    } catch (fault) {
      if (moves > before) return open();
      if (turn > 0 || isFull(fault) || isNewer(fault)) throw fault;
      throw new NoDatabase('The browser opens none', { cause: fault });
    }
  }

  /**
   * The database doesn't open while it is being cleared, so this tries again after each pause. If it is then empty, the
   * game has time to write everything again.
   */
  async function openAgain([first = 0, ...later]: readonly number[]): Promise<void> {
    await pause(first);
    const isOpen = await connect().then(Boolean, () => false);
    if (!isOpen && later.length > 0) await openAgain(later);
  }

  function leave(db: Connection | null): void {
    db?.close();
    if (db !== opened) return;
    opened = null;
    connection = null;
  }

  async function attempt<What extends Access, Result>(
    db: Connection,
    what: What,
    work: (transaction: Transaction<ModeOf<What>>) => Promise<Result>,
  ): Promise<Result | 'timeout'> {
    if (what === 'write' && !isTurnTaken) await within(ANSWER_LIMIT, takeTurn(db), noAnswer);
    return seeThrough(what, () => {
      const transaction = begin(db, (what === 'read' ? 'readonly' : 'readwrite') as ModeOf<What>);
      ask(transaction);
      const isAllowed = what === 'remove' ? lastOf(transaction.objectStore('turns')).then(proveTurn) : null;
      return outcome(transaction, isAllowed ? isAllowed.then(() => work(transaction)) : work(transaction));
    });
  }

  /** A page keeps its number when it has to reopen the database, even if that was cleared. True if the number was gone. */
  async function takeTurn(db: Connection): Promise<boolean> {
    const isGone = await seeThrough('read', async () => {
      const transaction = db.transaction('turns', 'readwrite');
      ask(transaction);
      const last = await lastOf(transaction.store);
      // A number that couldn't be stored is given again, so something tells the two pages apart.
      turn ||= Math.floor(last) + 1 + Math.random();
      if (!isTurnTaken) proveTurn(last);
      if (turn > last) await Promise.all([transaction.store.clear(), transaction.store.add(PEN, turn)]);
      await transaction.done;
      return isTurnTaken && last < turn;
    });
    isTurnTaken = true;
    return isGone;
  }

  function proveTurn(last: number): void {
    if (last !== turn && Math.floor(last) >= Math.floor(turn)) throw loseTurn();
  }

  function loseTurn(): TakenOver {
    if (!isTakenOver) {
      isTakenOver = true;
      onTakenOver?.();
    }
    return new TakenOver();
  }

  /**
   * Ends a transaction that writes. If another page has the pen, this one can't write it beside its own number, and that
   * undoes everything. It has to be the very last request, because Firefox keeps the others if an earlier one fails.
   */
  function commit(transaction: Transaction<'readwrite'>): void {
    asking.delete(transaction);
    const pen = transaction.objectStore('turns').put(PEN, turn);
    pen.catch((fault: DOMException) => {
      if (fault.name === 'ConstraintError') loseTurn();
    });
    transaction.commit();
  }

  /**
   * Runs `work` in one transaction. Resolves when the browser has written all of it to disk, or none of it. "timeout"
   * if the browser is still busy and the write can't be cancelled any more. What writes may not wait for anything, and
   * must end with `commit`.
   */
  async function transact<What extends Access, Result>(
    what: What,
    work: (transaction: Transaction<ModeOf<What>>) => Promise<Result>,
  ): Promise<Result | 'timeout'> {
    const db = await connect();
    if (isTakenOver && what !== 'read') throw new TakenOver();
    try {
      return await attempt(db, what, work);
    } catch (fault) {
      if (isTakenOver) throw new TakenOver();
      leave(db);
      if (fault instanceof NoAnswer || isFull(fault)) throw fault;
      if (fault instanceof Closed) await pause(REOPENING[0]);
      // Phones close the database of a sleeping page without telling it, so the first attempt may fail.
      return attempt(await connect(), what, work);
    }
  }

  return { transact, commit };
}

/**
 * After a newer version of the game, the database has a higher number. If the server or the browser then goes back to this
 * version, the careers can still be played, unless the newer one keeps them in other stores.
 */
const openOrNewer: typeof openDB<Schema> = async (name, version, events) => {
  try {
    return await openDB(name, version, events);
  } catch (fault) {
    const db = isNewer(fault) ? await openDB(name, undefined, events) : null;
    if (db && STORES.every((store) => db.objectStoreNames.contains(store))) return db;
    db?.close();
    throw fault;
  }
};

export const isNewer = (fault: unknown): boolean =>
  fault instanceof DOMException && fault.name === 'VersionError';

/** Chromium reports a full disk in three ways, depending on the size of the value. */
export const isFull = (fault: unknown): boolean =>
  fault instanceof DOMException &&
  (fault.name === 'QuotaExceededError' || /write blobs|NO_SPACE/.test(fault.message));

const lastOf = async (turns: Turns): Promise<number> => (await turns.openKeyCursor(null, 'prev'))?.key ?? 0;

function begin<Mode extends IDBTransactionMode>(db: Connection, mode: Mode) {
  return db.transaction([...STORES], mode, { durability: 'strict' });
}

/** The result of a transaction, once it has finished successfully. */
function outcome<Result>(
  transaction: Transaction<'readonly' | 'readwrite'>,
  result: Promise<Result>,
): Promise<Result | 'timeout'> {
  let reason: unknown;
  result.catch((fault) => {
    reason = fault;
    takeBack(transaction);
  });
  // Wait for the transaction first: if it fails at the very end, some of its requests never answer.
  const done = unlessClosed(transaction).then(
    () => result,
    (fault) => {
      throw isFull(reason) ? reason : fault;
    },
  );
  return within<Result | 'timeout'>(ANSWER_LIMIT, done, () => {
    if (takeBack(transaction)) throw new NoAnswer();
    return 'timeout';
  });
}

/**
 * If the browser closes the database, the transactions that waited for their turn never end. Then the player has often
 * cleared the browser's data, and what is written now must not wait behind them.
 */
function unlessClosed({ db, done }: Transaction<'readonly' | 'readwrite'>): Promise<void> {
  return new Promise((resolve, reject) => {
    const giveUp = () => reject(new Closed());
    db.addEventListener('close', giveUp);
    done.then(resolve, reject).finally(() => db.removeEventListener('close', giveUp));
  });
}

function takeBack(transaction: { abort(): void }): boolean {
  try {
    transaction.abort();
    return true;
  } catch {
    return false;
  }
}

/** The browser gets this many chances to answer before a page gives up. */
const CHANCES = 20;

/**
 * The answer, or `otherwise` if it takes longer than the limit. Time in which the page stood still, at work or asleep,
 * counts as one chance at most: the answer is there by then, but the page hears of it after its own clock.
 */
function within<T>(limit: number, answer: Promise<T>, otherwise: () => T): Promise<T> {
  return new Promise((resolve, reject) => {
    let chances = CHANCES;
    const clock = setInterval(() => {
      if (--chances > 0) return;
      clearInterval(clock);
      try {
        resolve(otherwise());
      } catch (fault) {
        reject(fault);
      }
    }, limit / CHANCES);
    answer.then(resolve, reject).finally(() => clearInterval(clock));
  });
}
