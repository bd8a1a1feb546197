import { isRecord, type JsonRecord } from '../platform/store/json';

/**
 * Whether two careers belong to the same artist, who may have changed their name. Older careers have no mark; there the
 * songs tell, or else the name.
 */
export function isSameArtist(one: JsonRecord, other: JsonRecord): boolean {
  if (one.lifeMark && one.lifeMark === other.lifeMark) return true;
  const ids = songIds(one);
  if ([...songIds(other)].some((id) => ids.has(id))) return true;
  return one.name === other.name && !(one.lifeMark && other.lifeMark);
}

const songIds = ({ songs }: JsonRecord): Set<string> =>
  new Set((Array.isArray(songs) ? songs : []).filter(isRecord).map(({ id }) => String(id)));
