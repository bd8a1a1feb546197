import { isRecord, type JsonRecord } from '../../platform/store/json';
import { count, readNumber } from '../numbers';

type Fill = (record: JsonRecord, defaults?: () => JsonRecord) => void;

/** Text fields that held null when their record was read. Each may still get its picture back. */
const emptied = new Map<JsonRecord, Set<string>>();
/** Call this when a career has all its pictures again. */
export const forgetEmptied = (): void => emptied.clear();

/**
 * Whether a stored picture may be put back into this field. Saving leaves null where it takes a picture out. Text
 * fields have been filled by now, so `emptied` tells which of them held null.
 */
export const lacksPicture = (record: object, field: string | number): boolean => {
  const value = (record as JsonRecord)[field];
  return value === null || (value === '' && emptied.get(record as JsonRecord)?.has(String(field)) === true);
};

/**
 * A career may be stored before it has its pictures: as a past week, or because the game is closed while it loads. So the
 * text fields that wait for theirs hold null again while `write` runs.
 */
export function asStored<Written>(write: () => Written): Written {
  const change = (from: string | null, to: string | null) => {
    for (const [record, fields] of emptied) {
      for (const field of fields) {
        if (record[field] === from) record[field] = to;
        else fields.delete(field);
      }
    }
  };
  change('', null);
  try {
    return write();
  } finally {
    change(null, '');
  }
}

/**
 * Returns a function that completes stored records of one kind: each field gets the type that it has in `example`.
 * Defaults are only made for a record that lacks something, because a career has thousands and most lack nothing.
 * Figures are never below 0, except for those named in `signed`.
 */
export function filler(example: object, signed: readonly string[] = []): Fill {
  const fields = Object.entries(example).map(([field, like]) => ({
    field,
    like,
    least: signed.includes(field) ? Number.NEGATIVE_INFINITY : 0,
    fill: isRecord(like) ? filler(like, signed) : null,
  }));
  return (record, defaults = () => structuredClone(example) as JsonRecord) => {
    let made: JsonRecord | undefined;
    const fallback = () => (made ??= defaults());
    for (const { field, like, least, fill } of fields) {
      const value = record[field];
      if (value === null && like === '') emptied.set(record, (emptied.get(record) ?? new Set()).add(field));
      if (!isLike(value, like, least)) record[field] = readAs(value, like, least) ?? fallback()[field];
      else fill?.(value as JsonRecord, () => fallback()[field] as JsonRecord);
    }
  };
}

function isLike(value: unknown, like: unknown, least: number): boolean {
  if (like === null) return value !== undefined;
  if (typeof like === 'number') return Number.isFinite(value) && Number(value) >= least;
  return typeof value === typeof like && value !== null && Array.isArray(value) === Array.isArray(like);
}

function readAs(value: unknown, like: unknown, least: number): number | string | null | undefined {
  if (typeof like === 'string') return asText(value);
  const read = typeof like === 'number' ? readNumber(value) : null;
  return read === null ? undefined : Math.max(least, read);
}

/** A stored value as text; undefined if it is neither text nor a number. */
export const asText = (value: unknown): string | undefined =>
  typeof value === 'string' ? value : readNumber(value)?.toString();

/** Makes a record of figures, such as streams by country, hold nothing but numbers. */
export function proveFigures(figures: JsonRecord): void {
  for (const key in figures) {
    if (!(Number.isFinite(figures[key]) && Number(figures[key]) >= 0)) figures[key] = count(figures[key]);
  }
}
