import { nextFrame } from './frames';

/** The iOS shell draws its own tab bar over the page. The game controls it through the message handler `cvtTunix`. */
interface TabBarShell {
  webkit?: { messageHandlers?: { cvtTunix?: { postMessage(message: TabBarMessage): void } } };
}

/** The bars of the game and of iMusic say whose they are. Tunix tells what is playing instead. */
interface TabBarMessage {
  platform?: 'main' | 'imusic';
  show: boolean;
  tab: string;
  title?: string;
  artist?: string;
  playing?: boolean;
}

/** Functions that the shell calls by name. */
interface TabBarCalls {
  cvtMainNativeReady(): void;
  cvtMainNativeAction(tab: string): void;
}

/** Returns a function that updates the shell's tab bar, or null if no shell draws one. */
export function joinTabBarShell(calls: TabBarCalls): ((show: boolean, tab: string) => void) | null {
  if (!shell()) return null;
  Object.assign(globalThis, calls);
  return (show, tab) => tellTabBarShell({ platform: 'main', show, tab });
}

/** Tells the shell about the bar of a phone app. Without a shell, nothing happens. */
export const tellTabBarShell = (message: TabBarMessage): void => shell()?.postMessage(message);

const shell = () => (globalThis as TabBarShell).webkit?.messageHandlers?.cvtTunix;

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
