import { isRecord } from '../../platform/store/json';
import { copied, equalsCopy } from '../plain-data';

/** The records of settled lists as they were last written, by list and id. */
const written = new Map<string, Map<unknown, { copy: unknown; text: string }>>();

/**
 * Writes the records of a list one by one, but only those that have changed since the last time. Comparing a record with
 * its copy takes a fraction of the time. Ends with null if a record can't be written.
 */
export function* changedAnew(
  name: string,
  list: readonly unknown[],
  write: (record: unknown) => string | null,
): Generator<string | null> {
  const before = written.get(name);
  const now: typeof before = new Map();
  for (const [place, record] of list.entries()) {
    const id = isRecord(record) ? (record.id ?? place) : place;
    let last = before?.get(id);
    if (!last || !equalsCopy(record, last.copy)) {
      const text = write(record);
      if (text === null) {
        yield null;
        return;
      }
      last = { copy: copyOf(record), text };
    }
    now.set(id, last);
    yield last.text;
  }
  written.set(name, now);
}

/** A record that contains itself can't be copied, so it is written every time. */
function copyOf(record: unknown): unknown {
  try {
    return copied(record);
  } catch {
    return undefined;
  }
}
