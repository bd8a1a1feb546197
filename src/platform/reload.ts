import { tabMemory } from './tab-memory';

/** Holds the slot whose career should open after a reload. */
const AUTO_ENTER = 'cvt_autoenter';

/**
 * Reloads the page. The address may contain a mark by which the native shell restores a session; it is only removed
 * with `forgetsSession`.
 */
export function reloadPage({ forgetsSession = false } = {}): void {
  if (forgetsSession && location.hash) history.replaceState(null, '', location.pathname + location.search);
  location.reload();
}

/** Fails if a reload would only lead to an error of the browser, or to the log-in page of a train. */
export async function findPage(): Promise<void> {
  const page = await fetch(location.href, { cache: 'reload' });
  if (!(await page.text()).includes('boot-logo')) throw new Error(`Not the game: ${page.status}`);
}

/** Reloads the page and opens the career in this slot. */
export function reloadInto(slot: number): void {
  tabMemory.set(AUTO_ENTER, String(slot));
  reloadPage();
}

/** The slot whose career should open, if this page was reloaded for one. It can be read only once. */
export function takeReloadTarget(): number | null {
  const marked = tabMemory.get(AUTO_ENTER);
  tabMemory.remove(AUTO_ENTER);
  return marked === null ? null : Number.parseInt(marked, 10);
}
