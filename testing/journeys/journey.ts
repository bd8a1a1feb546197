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
