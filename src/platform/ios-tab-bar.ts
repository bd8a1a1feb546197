import { nextFrame } from './frames';

/** The iOS shell draws its own tab bar over the page. The game controls it through the message handler `cvtTunix`. */
interface TabBarShell {
  webkit?: { messageHandlers?: { cvtTunix?: { postMessage(message: TabBarMessage): void } } };
}

interface TabBarMessage {
  platform: 'main';
  show: boolean;
  tab: string;
}

/** Functions that the shell calls by name. */
interface TabBarCalls {
  cvtMainNativeReady(): void;
  cvtMainNativeAction(tab: string): void;
}

/** Returns a function that updates the shell's tab bar, or null if no shell draws one. */
export function joinTabBarShell(calls: TabBarCalls): ((show: boolean, tab: string) => void) | null {
  const handler = (globalThis as TabBarShell).webkit?.messageHandlers?.cvtTunix;
  if (!handler) return null;
  Object.assign(globalThis, calls);
  return (show, tab) => handler.postMessage({ platform: 'main', show, tab });
}

/** Calls `react` at most once a frame if any element was added, removed or restyled. */
export function onPageChanged(react: () => void): void {
  let isDue = false;
  const watcher = new MutationObserver(() => {
    if (isDue) return;
    isDue = true;
    nextFrame(() => {
      isDue = false;
      react();
    });
  });
  watcher.observe(document.body, {
    subtree: true,
    childList: true,
    attributes: true,
    attributeFilter: ['class', 'style'],
  });
}
