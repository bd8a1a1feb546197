import { now } from './clock';
import { appState } from './slots/app-state';

/**
 * A number that no record on this device has had. Its counter is stored with the app state, which may be a moment old
 * if the game was killed; the clock makes up for that.
 */
export function nextId(): number {
  const last = appState.__nextId;
  const usable = typeof last === 'number' && last >= 1 && last < Number.MAX_SAFE_INTEGER;
  appState.__nextId = Math.max(usable ? last : 0, now()) + 1;
  return appState.__nextId;
}

/** `count` ids in a row, for an album and its tracks. */
export function nextIds(count: number): number[] {
  const first = nextId();
  appState.__nextId = first + count - 1;
  return Array.from({ length: count }, (_, place) => first + place);
}

/** The same id may be a number in one place and a text in another, in old careers and in the page's markup. */
export const sameId = (one: unknown, other: unknown): boolean =>
  // Lists are searched for ids all the time, and writing every number as text would take most of that.
  one === other || (typeof one !== typeof other && String(one) === String(other));

/** Finds records by their id, in either form. For many ids, this is faster than searching the list for each. */
export function finder<Found extends { id: unknown }>(records: readonly Found[]) {
  // Many who ask for this have nothing to find in the end.
  let byId: Map<unknown, Found> | undefined;
  return (id: unknown): Found | undefined => {
    if (id == null) return undefined;
    byId ??= new Map(records.map((record) => [record.id, record]));
    return byId.get(id) ?? byId.get(Number(id)) ?? byId.get(String(id));
  };
}

/** Both forms of an id. With these as keys, many records are looked up without writing the id of each as text. */
export const bothForms = (id: unknown): [string, number] => [String(id), Number(id)];
