import { isRecord, type JsonRecord } from '../../platform/store/json';
import { copied, equalsCopy } from '../plain-data';

/** The records of settled lists as they were last written, by list and id. */
const written = new Map<string, Map<unknown, { copy: unknown; text: string }>>();

/**
 * Writes the records of a list one by one, but only those that have changed since the last time. Comparing a record with
 * its copy takes a fraction of the time. The fields in `restless` are written every time, after the others. Each record
 * comes in pieces; ends with null if one can't be written.
 */
export function* changedAnew(
  name: string,
  list: readonly unknown[],
  restless: readonly string[],
  write: (record: unknown) => string | null,
): Generator<string[] | null> {
  const before = written.get(name);
  const now: typeof before = new Map();
  const isRestless = new Set(restless);
  for (const [place, record] of list.entries()) {
    const id = isRecord(record) ? (record.id ?? place) : place;
    let last = before?.get(id);
    if (!last || !equalsCopy(record, last.copy, isRestless)) {
      const still = restless.length > 0 && isRecord(record) ? without(record, isRestless) : record;
      const text = write(still);
      if (text === null) {
        yield null;
        return;
      }
      last = { copy: copyOf(still), text };
    }
    now.set(id, last);
    if (restless.length === 0 || !isRecord(record)) {
      yield [last.text];
      continue;
    }
    const changing = write(only(record, restless));
    yield changing === null ? null : joined(last.text, changing);
    if (changing === null) return;
  }
  written.set(name, now);
}

function without(record: JsonRecord, fields: ReadonlySet<string>): JsonRecord {
  const rest: JsonRecord = {};
  for (const field in record) if (!fields.has(field)) rest[field] = record[field];
  return rest;
}

function only(record: JsonRecord, fields: readonly string[]): JsonRecord {
  const part: JsonRecord = {};
  for (const field of fields) if (field in record) part[field] = record[field];
  return part;
}

const EMPTY = '{}';

/** Two halves of a record, as pieces of one. */
function joined(still: string, changing: string): string[] {
  if (changing === EMPTY) return [still];
  return still === EMPTY ? [changing] : [still.slice(0, -1), ',', changing.slice(1)];
}

/** A record that contains itself can't be copied, so it is written every time. */
function copyOf(record: unknown): unknown {
  try {
    return copied(record);
  } catch {
    return undefined;
  }
}
