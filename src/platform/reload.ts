import { tabMemory } from './tab-memory';

/** Names the slot whose career the page was reloaded for. */
const AUTO_ENTER = 'cvt_autoenter';

/** Starts the page anew. What the native shell wrote into its address to bring a session back goes only on request. */
export function reloadPage({ forgetsSession = false } = {}): void {
  if (forgetsSession && location.hash) history.replaceState(null, '', location.pathname + location.search);
  location.reload();
}

/** Starts the page anew to go on in the career of this slot. */
export function reloadInto(slot: number): void {
  tabMemory.set(AUTO_ENTER, String(slot));
  reloadPage();
}

/** The slot that the page was reloaded for. The mark counts once, whatever it says. */
export function takeReloadTarget(): number | null {
  const marked = tabMemory.get(AUTO_ENTER);
  tabMemory.remove(AUTO_ENTER);
  return marked === null ? null : Number.parseInt(marked, 10);
}
