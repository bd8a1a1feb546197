/**
 * Most of a long career stays as it is from week to week. A save compares it with how it was last written, which takes a
 * fraction of the time, and writes only what has changed.
 */

import { isRecord, type JsonRecord } from '../../platform/store/json';
import { type Imprint, imprintOf, isAsBefore } from './imprint';

/** JSON of a list or record, without the brackets around it. Null if it can't be written. */
export type Write = (part: readonly unknown[] | JsonRecord) => string | null;

interface Written {
  text: string;
  /** Null if the part is to be written again in any case. */
  imprint: Imprint | null;
}

/** The parts of one field: as they were last written, and as they are written now. */
interface Parts {
  before: ReadonlyMap<unknown, Written> | undefined;
  now: Map<unknown, Written>;
}

const fields = new Map<string, Parts['now']>();

function partsOf(name: string): Parts {
  const parts = { before: fields.get(name), now: new Map() };
  fields.set(name, parts.now);
  return parts;
}

/** The text of a part, which is written only if it has changed. The fields in `but` don't count. */
function upToDate(
  { before, now }: Parts,
  id: unknown,
  part: unknown,
  write: () => string | null,
  but?: ReadonlySet<string>,
): string | null {
  const last = before?.get(id);
  if (last?.imprint && isAsBefore(part, last.imprint, but)) {
    now.set(id, last);
    return last.text;
  }
  const text = write();
  if (text === null) return null;
  // What is new or has changed often changes again next week, and its imprint would have been taken in vain. Only printed
  // charts, which are lists in a list, never do.
  const isCalm = !before || last?.text === text || holdsLists(part);
  now.set(id, { text, imprint: isCalm ? imprintIfAny(part, but) : null });
  return text;
}

const holdsLists = (part: unknown): boolean => Array.isArray(part) && Array.isArray(part[0]);

/** What contains itself has none. */
function imprintIfAny(part: unknown, but?: ReadonlySet<string>): Imprint | null {
  try {
    return imprintOf(part, but);
  } catch {
    return null;
  }
}

/** The most records or fields that are written in one call. */
const MOST = 64;
const USUAL = 31;

/** The records of a list, in pieces. They are written in blocks, and only those blocks in which something has changed. */
export function listText(name: string, list: readonly unknown[], write: Write): string[] | null {
  const parts = partsOf(name);
  const pieces: string[] = [];
  for (let start = 0, end = 0; start < list.length; start = end) {
    end = endOfBlock(list, start);
    const block = list.slice(start, end);
    const text = upToDate(parts, idIn(parts, block[0], start), block, () => write(block));
    if (text === null) return null;
    pieces.push(text, ',');
  }
  return pieces.slice(0, -1);
}

/** The ids decide where a block ends. If the places did, one new record at the top would shift all blocks. */
function endOfBlock(list: readonly unknown[], start: number): number {
  if (Array.isArray(list[start])) return start + 1;
  const latest = Math.min(start + MOST, list.length);
  for (let at = start + 1; at < latest; at++) if (Number(idOf(list[at])) % USUAL === 0) return at;
  return latest;
}

const ownId = (record: unknown): unknown => (isRecord(record) ? record.id : undefined);

/** A list is known by the records in it. */
const idOf = (record: unknown): unknown => (Array.isArray(record) ? record.map(ownId).join() : ownId(record));

/** The id of a record, or its place if it has none or shares it with an earlier one. */
function idIn({ now }: Parts, record: unknown, place: number): unknown {
  const id = idOf(record);
  return id === undefined || now.has(id) ? `#${place}` : id;
}

/** The fields of a record, in pieces. Long lists in it are written like those of the career itself. */
export function recordText(name: string, record: JsonRecord, write: Write): string[] | null {
  const parts = partsOf(name);
  const pieces: string[] = [];
  const names = Object.keys(record);
  for (let start = 0; start < names.length; start += MOST) {
    const portion: JsonRecord = {};
    for (const field of names.slice(start, start + MOST)) {
      const value = record[field];
      if (!Array.isArray(value) || (value.length <= MOST && !holdsLists(value))) {
        portion[field] = value;
        continue;
      }
      const head = write({ [field]: [] });
      const list = listText(`${name}.${field}`, value, write);
      if (head === null || !list) return null;
      pieces.push(head.slice(0, -1), ...list, ']', ',');
    }
    const text = upToDate(parts, start, portion, () => write(portion));
    if (text === null) return null;
    if (text !== '') pieces.push(text, ',');
  }
  return pieces.slice(0, -1);
}

/**
 * The records of a list that all change every week, but only in their `restless` fields. Those are written every time,
 * as the first half of each record.
 */
export function restlessListText(
  name: string,
  list: readonly unknown[],
  restless: ReadonlySet<string>,
  write: Write,
): string[] | null {
  const parts = partsOf(name);
  const pieces: string[] = [];
  for (let start = 0; start < list.length; start += MOST) {
    const records = list.slice(start, start + MOST);
    const halves = firstHalves(records, restless, write);
    if (!halves) return null;
    for (let at = 0; at < records.length; at++) {
      const record = records[at];
      const others = () => write([isRecord(record) ? without(record, restless) : record]);
      const text = upToDate(parts, idIn(parts, record, start + at), record, others, restless);
      if (text === null) return null;
      if (text.startsWith('{"')) pieces.push(`\n${halves[at]!}`, text.slice(1), ',');
      else {
        // No record, or one that has nothing else.
        const whole = write([record]);
        if (whole === null) return null;
        pieces.push(whole, ',');
      }
    }
  }
  return pieces.slice(0, -1);
}

/** Ends each first half while many are written in one call. Within a text, these quotes would be escaped. */
const SEAM = '"":0}';

/** The restless fields of each record, as the beginning of its text. */
function firstHalves(
  records: readonly unknown[],
  restless: ReadonlySet<string>,
  write: Write,
): string[] | null {
  const text = write(records.map((record) => only(isRecord(record) ? record : {}, restless)));
  if (text === null) return null;
  const halves = text.split(SEAM);
  if (halves.length === records.length + 1)
    return halves.slice(0, -1).map((half, at) => (at > 0 ? half.slice(1) : half));
  // One of them has such a field itself, so each is written alone.
  if (records.length === 1) return [text.slice(0, -SEAM.length)];
  return records.flatMap((record) => firstHalves([record], restless, write) ?? []);
}

function only(record: JsonRecord, names: ReadonlySet<string>): JsonRecord {
  const part: JsonRecord = {};
  for (const field of names) part[field] = record[field];
  part[''] = 0;
  return part;
}

function without(record: JsonRecord, names: ReadonlySet<string>): JsonRecord {
  const rest: JsonRecord = {};
  for (const field in record) if (!names.has(field)) rest[field] = record[field];
  return rest;
}
