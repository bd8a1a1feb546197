import type { Page } from '@playwright/test';

const SIGN = '[LOST FOCUS]';

const OPENED_BY_CODE = 'opened-by-code';

/** For journeys that open a screen without a press: nobody's focus could lead there. */
export const forgetPress = (page: Page) =>
  page.evaluate((name) => dispatchEvent(new Event(name)), OPENED_BY_CODE);

/**
 * Whoever plays with a keyboard or by ear goes on from where the focus is. So after each press it must be on something that
 * has a name, and not behind a card. Returns what broke this rule, which grows as the page is used.
 */
export async function findLostFocus(page: Page): Promise<readonly string[]> {
  const found: string[] = [];
  page.on('console', (message) => {
    const text = message.text();
    if (text.startsWith(SIGN)) found.push(text.slice(SIGN.length + 1));
  });
  await page.addInitScript(watchPresses, [SIGN, OPENED_BY_CODE] as const);
  return found;
}

/** Runs in the page. */
function watchPresses([sign, openedByCode]: readonly [sign: string, openedByCode: string]): void {
  const SETTLED_MS = 500;
  /** The game needs a moment to hand the focus on. The second half of a double tap comes earlier. */
  const HANDED_ON_MS = 100;
  // The game's own time may run faster.
  const wait = window.setTimeout;
  const nameOf = (element: Element): string => {
    const { labels } = element as HTMLInputElement;
    const labelled = document.getElementById(element.getAttribute('aria-labelledby') ?? '');
    const own = element.matches('button, a, summary, h1, h2, h3') ? element.textContent : '';
    return (
      element.getAttribute('aria-label') ||
      (labelled ?? labels?.[0])?.textContent ||
      own ||
      (element as HTMLElement).title
    );
  };
  const faultOf = (focused: Element | null): string | null => {
    if (!focused || focused === document.body) return 'nothing has the focus';
    if (focused.closest('[inert], [aria-hidden=true]') || !focused.checkVisibility())
      return `the focus is behind something else: ${nameOf(focused)}`;
    return nameOf(focused).trim()
      ? null
      : `what has the focus is called nothing: ${focused.outerHTML.slice(0, 120)}`;
  };

  let due = 0;
  /** The press after which nobody has looked yet. */
  let pressed: string | undefined;
  const end = (fault: string | null) => {
    clearTimeout(due);
    if (fault && pressed !== undefined) console.debug(`${sign} After "${pressed}", ${fault}`);
    pressed = undefined;
  };
  const isLoading = () => Boolean(document.querySelector('.awaited'));
  let wasLoading = false;
  /** Runs while a screen that had to be loaded has just taken its place. It needs the same moment as a press. */
  let arrival = 0;
  new MutationObserver(() => {
    if (wasLoading && !isLoading()) {
      clearTimeout(arrival);
      arrival = wait(() => {
        arrival = 0;
      }, HANDED_ON_MS);
    }
    wasLoading = isLoading();
  }).observe(document, { childList: true, subtree: true });
  const look = (before?: string) => {
    const fault = faultOf(document.activeElement);
    // A screen may still be loading or just be changing, so only what stays is a fault.
    if (fault && (fault !== before || isLoading() || arrival)) due = wait(look, SETTLED_MS, fault);
    else end(fault);
  };
  window.addEventListener(openedByCode, () => end(null));
  // Journeys press faster than that, but what the next finger or key finds has stayed, too.
  const lookBeforeNext = () => {
    end(isLoading() || arrival ? null : faultOf(document.activeElement));
  };
  for (const next of ['pointerdown', 'keydown'])
    window.addEventListener(next, lookBeforeNext, { capture: true });
  window.addEventListener(
    'click',
    ({ isTrusted, target }) => {
      const control = (target as Element).closest('button, a, input');
      if (!isTrusted || !control) return;
      end(null);
      const name = nameOf(control).trim().slice(0, 60);
      due = wait(() => {
        pressed = name;
        due = wait(look, SETTLED_MS);
      }, HANDED_ON_MS);
    },
    { capture: true },
  );
}
