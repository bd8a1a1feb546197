import { type DBSchema, type IDBPDatabase, type IDBPObjectStore, openDB } from 'idb';
import type { Entry } from './copies';

interface Schema extends DBSchema {
  entries: { key: string; value: Entry };
  /** JSON text, by key and place. */
  texts: { key: [key: string, place: number]; value: string };
  /** One number for each page that was ever opened. */
  turns: { key: number; value: true };
}

type Connection = IDBPDatabase<Schema>;
type Turns = IDBPObjectStore<Schema, ('entries' | 'texts' | 'turns')[], 'turns', 'readwrite'>;
/** Removing goes on when the device is full, as long as the same transaction writes nothing. */
type Access = 'read' | 'write' | 'remove';
type ModeOf<What extends Access> = What extends 'read' ? 'readonly' : 'readwrite';
export type Transaction<Mode extends IDBTransactionMode> = ReturnType<typeof begin<Mode>>;

const OPENING_LIMIT = 5_000;
const ANSWER_LIMIT = 20_000;
/** A database that is opened sooner may still be the old one, and goes without another word. */
const REOPENING = [200, 800, 3_000];

class NoAnswer extends Error {}
const noAnswer = (): never => {
  throw new NoAnswer();
};
class TakenOver extends Error {}
/** The browser has no database for this page: some windows keep nothing at all. */
export class NoDatabase extends Error {}

export interface DatabaseEvents {
  onTakenOver?(): void;
  /** Everything that was stored is gone: the player has cleared the browser's data while the game was open. */
  onEmptied?(): void;
}

/**
 * The browser's database, opened when first needed and again after the browser closed it.
 *
 * Only the page that was opened last can write. Each takes the next turn before it reads anything, and every write holds
 * only while no later turn is taken: a page that has slept since then cannot put its old careers over newer ones,
 * whatever it does first when it wakes. On a full device it can't write its turn down; it reads all the same, and takes
 * the turn before its first write.
 */
export function database(name: string, { onTakenOver, onEmptied }: DatabaseEvents) {
  let connection: Promise<Connection> | null = null;
  let opened: Connection | null = null;
  let turn = 0;
  let isTurnTaken = false;
  let isTakenOver = false;

  /** While an opening hangs, everybody after the first is refused at once; if it succeeds after all, it is used. */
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
    let isNew = false;
    try {
      const db = await openDB<Schema>(name, 2, {
        upgrade(db, version) {
          isNew = version < 1;
          if (isNew) {
            db.createObjectStore('entries');
            db.createObjectStore('texts');
          }
          db.createObjectStore('turns');
        },
        // A newer game in another tab waits for the database, or the player clears it.
        blocking: () => leave(opened),
        terminated() {
          leave(opened);
          void openAgain(REOPENING);
        },
      });
      const isEmptied = isNew && turn > 0;
      await takeTurn(db).catch((fault) => {
        if (!isFull(fault)) throw fault;
      });
      if (isEmptied) onEmptied?.();
      return db;
    } catch (fault) {
      if (turn > 0 || isFull(fault)) throw fault;
      throw new NoDatabase('The browser opens none', { cause: fault });
    }
  }

  /**
   * Somebody may be clearing it, and it doesn't open before that is over. Whoever finds it empty then has the time to write
   * everything again.
   */
  async function openAgain([pause, ...later]: readonly number[]): Promise<void> {
    await new Promise((resolve) => setTimeout(resolve, pause));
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
    const transaction = begin(db, (what === 'read' ? 'readonly' : 'readwrite') as ModeOf<What>);
    const turns = transaction.objectStore('turns') as Turns;
    if (what === 'remove')
      return outcome(
        transaction,
        proveTurn(turns).then(() => work(transaction)),
      );
    if (what === 'write') holdTurn(turns);
    return outcome(transaction, work(transaction));
  }

  /** A page keeps its turn when it has to open the database again, also one that was cleared meanwhile. */
  async function takeTurn(db: Connection): Promise<void> {
    const transaction = db.transaction('turns', 'readwrite');
    const last = await lastOf(transaction.store);
    turn ||= last + 1;
    if (!isTurnTaken && last >= turn) throw loseTurn();
    await Promise.all([turn > last && transaction.store.add(true, turn), transaction.done]);
    isTurnTaken = true;
  }

  async function proveTurn(turns: Turns): Promise<void> {
    const last = await lastOf(turns);
    if (last > turn || (last === turn && !isTurnTaken)) throw loseTurn();
  }

  function loseTurn(): TakenOver {
    if (!isTakenOver) {
      isTakenOver = true;
      onTakenOver?.();
    }
    return new TakenOver();
  }

  /**
   * The next turn can be added only while it is free, and what cannot be added takes the whole transaction back. Nothing
   * has to be read first: what a page writes in its last moment arrives.
   */
  function holdTurn(turns: Turns): void {
    turns.add(true, turn + 1).catch((fault: DOMException) => {
      if (fault.name === 'ConstraintError') loseTurn();
    });
    turns.delete(turn + 1).catch(() => {});
  }

  /**
   * Runs `work` in one transaction and answers once the browser has it on disk, whole or not at all. "timeout" when
   * the browser is still busy with it and it can no longer be taken back.
   */
  return async function transact<What extends Access, Result>(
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
      if (fault instanceof NoAnswer) throw fault;
      // Phones close the database of a sleeping page without a word: the next use finds out.
      return attempt(await connect(), what, work);
    }
  };
}

/** Beside the proper name for it, Chromium has one for a large value and one for a small one on a full disk. */
export const isFull = (fault: unknown): boolean =>
  fault instanceof DOMException &&
  (fault.name === 'QuotaExceededError' || /write blobs|NO_SPACE/.test(fault.message));

const lastOf = async (turns: Pick<Turns, 'openKeyCursor'>): Promise<number> =>
  (await turns.openKeyCursor(null, 'prev'))?.key ?? 0;

function begin<Mode extends IDBTransactionMode>(db: Connection, mode: Mode) {
  return db.transaction(['entries', 'texts', 'turns'], mode, { durability: 'strict' });
}

/** The result of what was done in a transaction, once that has ended well. */
function outcome<Result>(
  transaction: { done: Promise<void>; abort(): void },
  result: Promise<Result>,
): Promise<Result | 'timeout'> {
  let reason: unknown;
  result.catch((fault) => {
    reason = fault;
    takeBack(transaction);
  });
  // Not the other way round: when a transaction fails while it ends, some of its requests never answer.
  const done = transaction.done.then(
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

function takeBack(transaction: { abort(): void }): boolean {
  try {
    transaction.abort();
    return true;
  } catch {
    return false;
  }
}

function within<T>(limit: number, answer: Promise<T>, otherwise: () => T): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => {
      try {
        resolve(otherwise());
      } catch (fault) {
        reject(fault);
      }
    }, limit);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
