import { test as everyTest, expect, type Page } from '@playwright/test';
import { findLostFocus } from './lost-focus';

export { expect } from '@playwright/test';

/**
 * A journey whose time runs faster, because most of it would be spent before loading cards and buttons that rest.
 * Journeys about waiting take the player's time: `test.use({ haste: 1 })`.
 */
export const test = everyTest.extend<{ haste: number }>({
  haste: [10, { option: true }],
  page: async ({ page, haste }, use) => {
    await page.addInitScript(closeEyes);
    const lostFocus = await findLostFocus(page);
    // Also in further tabs.
    await page.context().addInitScript(lookFirst);
    if (haste > 1) await page.addInitScript(hurry, haste);
    await use(page);
    expect(lostFocus).toEqual([]);
  },
});

/** Nobody looks at most screens of a journey, and drawing them would take nearly half of its time. */
function closeEyes(): void {
  const unseen = new CSSStyleSheet();
  unseen.replaceSync('html { opacity: 0; }');
  document.adoptedStyleSheets.push(unseen);
}

/** Draws the page while somebody looks at it. */
export async function looking<Seen>(page: Page, look: () => Promise<Seen>): Promise<Seen> {
  const open = (opacity: string) =>
    page.evaluate((value) => {
      document.documentElement.style.opacity = value;
    }, opacity);
  await open('1');
  const seen = await look();
  await open('');
  return seen;
}

/** Where something has just appeared, the game ignores taps. So it is covered for as long there, and a journey waits. */
export function lookFirst(): void {
  const page: Window & { looksFirst?: true } = window;
  if (page.looksFirst) return;
  page.looksFirst = true;
  const covers = new CSSStyleSheet();
  covers.replaceSync(`
    :root:not(.unseen) .rests-first { animation: appears 1ms both, opens 1ms 0.36s backwards; }
    :root:not(.unseen) .tap-shield { animation: appears 1ms both, covers 1ms 0.36s backwards; }
    @keyframes opens { from { pointer-events: none; } }
    @keyframes covers { from { pointer-events: auto; } }
  `);
  document.adoptedStyleSheets.push(covers);
}

/** For fingers that tap without looking. */
export async function unseen(page: Page, tap: () => Promise<unknown>): Promise<void> {
  const look = (isOff: boolean) =>
    page.evaluate((isOff) => void document.documentElement.classList.toggle('unseen', isOff), isOff);
  await look(true);
  await tap();
  await look(false);
}

function hurry(haste: number): void {
  /** What stays longer is meant to be read: notices, and cards that leave by themselves. */
  const READ_MS = 2_000;
  const wait = window.setTimeout;
  window.setTimeout = ((act: TimerHandler, ms = 0, ...given: unknown[]) =>
    wait(act, ms >= READ_MS ? ms : ms / haste, ...given)) as typeof window.setTimeout;
  // Two taps of a journey are never the halves of one double tap.
  const { get } = Object.getOwnPropertyDescriptor(Event.prototype, 'timeStamp')!;
  Object.defineProperty(Event.prototype, 'timeStamp', {
    get(this: Event) {
      return get!.call(this) * haste ** 2;
    },
  });
  // New buttons answer at once. A journey taps only what it has found.
  const rests = new CSSStyleSheet();
  rests.replaceSync('.rests-first, .tap-shield { animation: none !important; }');
  document.adoptedStyleSheets.push(rests);
}
