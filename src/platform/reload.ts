import { tabMemory } from './tab-memory';

/** Holds the slot whose career should open after a reload. */
const AUTO_ENTER = 'cvt_autoenter';
/** Holds where the player wanted to go when the page had to be reloaded. */
const WAY = 'cvt_way_on';

/**
 * Reloads the page. The address may contain a mark by which the native shell restores a session; it is only removed
 * with `forgetsSession`.
 */
export function reloadPage({ forgetsSession = false } = {}): void {
  if (forgetsSession && location.hash) history.replaceState(null, '', location.pathname + location.search);
  location.reload();
}

/** Reloads the page and opens the career in this slot. `wayOn` can be taken there. */
export function reloadInto(slot: number, wayOn = ''): void {
  tabMemory.set(AUTO_ENTER, String(slot));
  tabMemory.set(WAY, wayOn);
  reloadPage();
}

/** It can be read only once. */
export function takeWayOn(): string | null {
  const way = tabMemory.get(WAY);
  tabMemory.remove(WAY);
  return way;
}

/** The slot whose career should open, if this page was reloaded for one. It can be read only once. */
export function takeReloadTarget(): number | null {
  const marked = tabMemory.get(AUTO_ENTER);
  tabMemory.remove(AUTO_ENTER);
  return marked === null ? null : Number.parseInt(marked, 10);
}
