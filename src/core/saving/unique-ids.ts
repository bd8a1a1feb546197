import type { JsonRecord } from '../../platform/store/json';
import { nextId } from '../ids';
import { safeStringify } from './envelope';

/** Ids are compared as text. Null for a record that has none, or something that can be none. */
export function idText({ id }: JsonRecord): string | null {
  return typeof id === 'string' || Number.isFinite(id) ? String(id) : null;
}

/** Drops songs that are exact copies of an earlier one. */
export function dropCopiedSongs(songs: JsonRecord[], issues: string[]): JsonRecord[] {
  // A copy has the id of its original, so that only songs that share an id need to be compared.
  const shared = sharedIds(songs);
  const texts = new Set<string>();
  return songs.filter((song) => {
    if (!shared.has(idText(song))) return true;
    const text = safeStringify(song);
    if (text === null) return true;
    if (texts.has(text)) {
      issues.push('dropped-identical-song');
      return false;
    }
    texts.add(text);
    return true;
  });
}

function sharedIds(records: JsonRecord[]): Set<string | null> {
  const seen = new Set<string | null>();
  const shared = new Set<string | null>();
  for (const record of records) {
    const id = idText(record);
    if (seen.has(id)) shared.add(id);
    seen.add(id);
  }
  return shared;
}

/** The first record that holds an id keeps it, so that what refers to it still finds the same one. */
export function makeIdsUnique(records: JsonRecord[], name: string, issues: string[]): void {
  const everyId = new Set(records.map(idText));
  const seen = new Set<string>();
  for (const record of records) {
    const id = idText(record);
    if (id !== null && !seen.has(id)) {
      seen.add(id);
      continue;
    }
    do {
      record.id = nextId();
    } while (everyId.has(idText(record)));
    issues.push(`reid:${name}`);
  }
}
