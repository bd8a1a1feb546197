import { isRecord, type JsonRecord } from '../platform/store/json';

/** Whether two careers belong to the same artist. If the name differs, they must have songs in common. */
export function isSameArtist(one: JsonRecord, other: JsonRecord): boolean {
  if (one.name === other.name) return true;
  const ids = songIds(one);
  return [...songIds(other)].some((id) => ids.has(id));
}

const songIds = ({ songs }: JsonRecord): Set<string> =>
  new Set((Array.isArray(songs) ? songs : []).filter(isRecord).map(({ id }) => String(id)));
