import type { Locator, Page, Request } from '@playwright/test';
import type { Place } from '../looks';
import { forgetPress } from './lost-focus';
import { dismissToast, hasRested, openCareer } from './player';

/**
 * How a career may look: the phone's text size, the font and text size chosen in the game, long names, the light look.
 */
export interface Looks {
  text?: string;
  letters?: string;
  size?: string;
  grand?: boolean;
  light?: boolean;
  language?: string;
}

/** Starts a career from the showcase. Returns all its screens. */
export async function enterCareer(
  page: Page,
  kind: string,
  { text = '1', letters, size, grand, light, language }: Looks,
): Promise<readonly Place[]> {
  await openCareer(page, 'Nova Reyes');
  await dismissToast(page);
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setEmulatedOSTextScale', { scale: Number(text) });
  await forgetPress(page);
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
        { applyLanguage },
      ] = await Promise.all(
        [
          '/testing/showcase.ts',
          '/testing/showcase/grand.ts',
          '/testing/showcase/in-memory.ts',
          '/testing/screens.ts',
          '/src/core/state.ts',
          '/src/shell/look/typography.ts',
          '/src/shell/performance/apply-perf-mode.ts',
          '/src/shell/language/apply-language.ts',
        ].map((path) => import(path)),
      );
      document.dispatchEvent(new Event('visibilitychange'));
      const begun = kind === 'rich' ? richCareer() : newCareer();
      const career = grand ? grandCareer(begun) : begun;
      Object.assign(career.settings, settings);
      replaceState(career);
      applyTypography();
      applyPerfMode();
      await applyLanguage();
      remember(career);
      return screensOf(career);
    },
    {
      kind,
      grand,
      settings: { language, uiFont: letters, textSize: size, performanceProfile: light ? 'speed' : 'auto' },
    },
  );
}

/** What the control with this English name is called now. */
const inLanguage = (page: Page, english: string) =>
  page.evaluate(
    async ([path, text]) => ({
      name: (await import(path!)).inLanguage(text) as string,
      isEnglish: document.documentElement.lang === 'en',
    }),
    ['/src/i18n/in-language.ts', english],
  );

export async function visit(page: Page, place: Place, ready: Readiness): Promise<void> {
  await forgetPress(page);
  await page.evaluate(
    async ([GO_TO, place]) => {
      const { goTo } = await import(GO_TO);
      await goTo(place);
    },
    ['/testing/showcase/go-to.ts', place] as const,
  );
  await ready();
  for (const tap of place.taps ?? []) {
    await hasRested(page);
    if (typeof tap !== 'string' && 'search' in tap) await page.getByRole('searchbox').fill(tap.search);
    else {
      const english = typeof tap === 'string' ? tap : tap.exactly;
      const exact = typeof tap !== 'string';
      const control = (name: string) =>
        page.getByRole('button', { name, exact }).or(page.getByRole('tab', { name, exact }));
      const { name, isEnglish } = await inLanguage(page, english);
      // Names and mails stay English in every language. "Legal (prison)" is drawn as "Legal" there.
      const found = control(name)
        .or(control(english.replace(/ \(\w+\)$/, '')))
        .first();
      // Some names have figures in them, and two controls may have one translation. Then the screen is checked as it is.
      if (!isEnglish && !(await tapped(found))) return;
      if (isEnglish) await found.tap();
    }
    await ready();
  }
}

const tapped = (control: Locator) =>
  control.tap({ timeout: 5_000 }).then(
    () => true,
    () => false,
  );

type Readiness = () => Promise<void>;

/**
 * Waits until the screen that was just opened is ready. Some screens first fetch their script, and that script may
 * fetch another one.
 */
export function readiness(page: Page): Readiness {
  let scripts = 0;
  const count = (by: number) => (request: Request) => {
    if (request.resourceType() === 'script') scripts += by;
  };
  page.on('request', count(1));
  page.on('requestfinished', count(-1));
  page.on('requestfailed', count(-1));
  // A new screen ignores taps at first, starting one frame after it appears.
  const twoFrames = () =>
    page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));
  const isUnderWay = async () =>
    scripts > 0 || (await page.locator('[role="status"] > .animate-spin').count()) > 0;
  return async () => {
    await twoFrames();
    while (await isUnderWay()) await twoFrames();
  };
}
