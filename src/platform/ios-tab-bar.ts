import { nextFrame } from './frames';

/** The iOS shell draws its own tab bar over the page. Its message handler `cvtTunix` carries that of the game. */
interface TabBarShell {
  webkit?: { messageHandlers?: { cvtTunix?: { postMessage(message: TabBarMessage): void } } };
}

interface TabBarMessage {
  platform: 'main';
  show: boolean;
  tab: string;
}

/** What the shell calls by name. */
interface TabBarCalls {
  cvtMainNativeReady(): void;
  cvtMainNativeAction(tab: string): void;
}

/** Answers with how to tell the shell about the bar, or null where no shell draws one. */
export function joinTabBarShell(calls: TabBarCalls): ((show: boolean, tab: string) => void) | null {
  const handler = (globalThis as TabBarShell).webkit?.messageHandlers?.cvtTunix;
  if (!handler) return null;
  Object.assign(globalThis, calls);
  return (show, tab) => handler.postMessage({ platform: 'main', show, tab });
}

/** Once a frame, when anything on the page came, went or changed its look. */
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
