import { expect, type Page, type Request } from '@playwright/test';
import type { Place } from '../screens';
import { createCareer, dismissToast, openWholeGame } from './player';

/** How a career may look: text so many times larger, the letters and size that were chosen, long names, the light look. */
export interface Looks {
  text?: string;
  letters?: string;
  size?: string;
  grand?: boolean;
  light?: boolean;
}

/** Begins to play a career from the showcase. Answers with all its screens. */
export async function enterCareer(
  page: Page,
  kind: string,
  { text = '1', letters, size, grand, light }: Looks,
): Promise<readonly Place[]> {
  await openWholeGame(page);
  await createCareer(page, 'Nova Reyes');
  await dismissToast(page);
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setEmulatedOSTextScale', { scale: Number(text) });
  return page.evaluate(
    async ({ kind, grand, settings }) => {
      const [
        { newCareer, richCareer },
        { grandCareer },
        { remember },
        { screensOf },
        { replaceState },
        { applyTypography },
        { applyPerfMode },
      ] = await Promise.all(
        [
          '/testing/showcase.ts',
          '/testing/showcase/grand.ts',
          '/testing/showcase/in-memory.ts',
          '/testing/screens.ts',
          '/src/core/state.ts',
          '/src/shell/look/typography.ts',
          '/src/shell/performance/apply-perf-mode.ts',
        ].map((path) => import(path)),
      );
      document.dispatchEvent(new Event('visibilitychange'));
      const begun = kind === 'rich' ? richCareer() : newCareer();
      const career = grand ? grandCareer(begun) : begun;
      Object.assign(career.settings, settings);
      replaceState(career);
      applyTypography();
      applyPerfMode();
      remember(career);
      return screensOf(career);
    },
    {
      kind,
      grand,
      settings: { uiFont: letters, textSize: size, performanceProfile: light ? 'speed' : 'auto' },
    },
  );
}

export async function visit(
  page: Page,
  { screen, props, taps = [] }: Place,
  ready: Readiness,
): Promise<void> {
  await page.evaluate(
    async ({ screen, props }) => {
      const [{ open, updateUI }, { openApp }, { closeFrontmost }] = await Promise.all(
        ['/src/core/page.ts', '/src/shell/phone/open-app.ts', '/src/shell/overlays/front.ts'].map(
          (path) => import(path),
        ),
      );
      for (let layer = 0; layer < 9 && closeFrontmost(); layer++);
      updateUI();
      open('dashboard');
      try {
        if (screen.startsWith('app ')) await openApp(screen.slice(4));
        else await open(screen, props);
      } catch (refusal) {
        // As after a tap: the game tells the player.
        reportError(refusal);
      }
    },
    { screen, props },
  );
  await ready();
  for (const name of taps) {
    await page.getByRole('button', { name }).or(page.getByRole('tab', { name })).first().tap();
    await ready();
  }
}

type Readiness = () => Promise<void>;

/** Waits for what has just been opened. Some screens fetch their script first, and some fetch another one to do so. */
export function readiness(page: Page): Readiness {
  let scripts = 0;
  const count = (by: number) => (request: Request) => {
    if (request.resourceType() === 'script') scripts += by;
  };
  page.on('request', count(1));
  page.on('requestfinished', count(-1));
  page.on('requestfailed', count(-1));
  // What has come shields itself from the next tap, one frame later.
  const twoFrames = () =>
    page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));
  return async () => {
    for (let round = 0; round < 2; round++) {
      await twoFrames();
      await expect.poll(() => scripts).toBe(0);
      await expect(page.getByText('LOADING', { exact: true })).toHaveCount(0);
    }
    await twoFrames();
  };
}
