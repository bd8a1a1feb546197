import { now } from './clock';
import { appState } from './slots/app-state';

/**
 * A number that no record on this device has had. The counter is kept with the app state, which may have missed the last
 * moments of a game that was killed; the time has passed whatever it had reached by then.
 */
export function nextId(): number {
  const last = appState.__nextId;
  const usable = typeof last === 'number' && last >= 1 && last < Number.MAX_SAFE_INTEGER;
  appState.__nextId = Math.max(usable ? last : 0, now()) + 1;
  return appState.__nextId;
}

/** So many that follow each other: an album and its tracks. */
export function nextIds(count: number): number[] {
  const first = nextId();
  appState.__nextId = first + count - 1;
  return Array.from({ length: count }, (_, place) => first + place);
}

/** Old careers and the page's markup write the same id as a number or as text. */
export const sameId = (one: unknown, other: unknown): boolean => String(one) === String(other);
