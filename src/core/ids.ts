import { now } from './clock';
import { appState } from './saving/app-state';

/** A number that no record on this device has had: the counter is kept with the app state. */
export function nextId(): number {
  const last = appState.__nextId;
  const usable = typeof last === 'number' && last >= 1 && last < Number.MAX_SAFE_INTEGER;
  appState.__nextId = (usable ? last : now()) + 1;
  return appState.__nextId;
}
