import { type DBSchema, type IDBPDatabase, openDB } from 'idb';
import type { Entry } from './copies';

interface Schema extends DBSchema {
  entries: { key: string; value: Entry };
  /** JSON text, by key and place. */
  texts: { key: [key: string, place: number]; value: string };
}

type Connection = IDBPDatabase<Schema>;
export type Transaction<Mode extends IDBTransactionMode> = ReturnType<typeof begin<Mode>>;

const OPENING_LIMIT = 5_000;
const ANSWER_LIMIT = 20_000;

class NoAnswer extends Error {}

/** The browser's database, opened when first needed and again after the browser closed it. */
export function database(name: string) {
  let connection: Promise<Connection> | null = null;
  let opened: Connection | null = null;

  /** While an opening hangs, everybody after the first is refused at once; if it succeeds after all, it is used. */
  function connect(): Promise<Connection> {
    if (connection) return connection;
    const opening = openDB<Schema>(name, 1, {
      upgrade(db) {
        db.createObjectStore('entries');
        db.createObjectStore('texts');
      },
      // A newer game in another tab waits for the database, or the player clears it.
      blocking: () => leave(opened),
      terminated: () => leave(opened),
    });
    opening.then(
      (db) => {
        opened = db;
        connection = opening;
      },
      () => {
        connection = null;
      },
    );
    connection = within(OPENING_LIMIT, opening, () => {
      throw new NoAnswer();
    });
    return connection;
  }

  function leave(db: Connection | null): void {
    db?.close();
    if (db !== opened) return;
    opened = null;
    connection = null;
  }

  /**
   * Runs `work` in one transaction and answers once the browser has it on disk, whole or not at all. "timeout" when
   * the browser is still busy with it and it can no longer be taken back.
   */
  return async function transact<Mode extends 'readonly' | 'readwrite', Result>(
    mode: Mode,
    work: (transaction: Transaction<Mode>) => Promise<Result>,
  ): Promise<Result | 'timeout'> {
    const db = await connect();
    try {
      return await attempt(db, mode, work);
    } catch (fault) {
      leave(db);
      if (fault instanceof NoAnswer) throw fault;
      // Phones close the database of a sleeping page without a word: the next use finds out.
      return attempt(await connect(), mode, work);
    }
  };
}

function begin<Mode extends IDBTransactionMode>(db: Connection, mode: Mode) {
  return db.transaction(['entries', 'texts'], mode, { durability: 'strict' });
}

async function attempt<Mode extends 'readonly' | 'readwrite', Result>(
  db: Connection,
  mode: Mode,
  work: (transaction: Transaction<Mode>) => Promise<Result>,
): Promise<Result | 'timeout'> {
  const transaction = begin(db, mode);
  const result = work(transaction);
  result.catch(() => takeBack(transaction));
  const done = Promise.all([result, transaction.done]).then(([value]) => value);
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
