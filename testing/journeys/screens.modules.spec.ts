import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page, test } from '@playwright/test';
import type { Place } from '../screens';
import { cutOff } from './cut-off';
import { createCareer, dismissToast, openWholeGame } from './player';

const CAREERS = {
  new: { viewport: { width: 360, height: 640 } },
  rich: { viewport: { width: 390, height: 844 } },
} as const;
/** Several journeys share the way through all screens. */
const SHARES = 4;

/** What `npm run photos` asks for: pictures on the way, perhaps of certain screens only, and of how they look to others. */
const {
  folder,
  of = '',
  text = '1',
  letters,
  size,
  grand,
  light,
  whole,
}: Wishes = JSON.parse(process.env.PHOTOS ?? '{}');
interface Wishes {
  folder?: string;
  of?: string;
  text?: string;
  letters?: string;
  size?: string;
  grand?: boolean;
  light?: boolean;
  whole?: boolean;
}
/** Enough for nearly everything that the player would scroll to. */
const WHOLE = 2400;

for (const [kind, { viewport }] of Object.entries(CAREERS)) {
  test.describe(`in a ${kind} career`, () => {
    test.use({ viewport: whole ? { ...viewport, height: WHOLE } : viewport });
    for (let share = 0; share < SHARES; share++) {
      test(`everybody can read every screen and knows what its controls are called, ${share + 1}`, async ({
        page,
      }) => {
        const places = await enterCareer(page, kind);
        const faults: string[] = [];
        for (const [number, place] of places.entries()) {
          const name = nameOf(place);
          if (number % SHARES !== share || !name.includes(of)) continue;
          await visit(page, place);
          const found = await cutOff(page);
          if (folder) {
            const file = `${String(number).padStart(3, '0')} ${name}.png`;
            await page.screenshot({ path: `${folder}/${kind}/${file}` });
          } else {
            found.push(...(await seriousFaults(page)));
          }
          faults.push(...found.map((fault) => `${name}: ${fault}`));
        }
        expect(faults).toEqual([]);
      });
    }
  });
}

/** "app Chirp chirpDeactivated", "openMagazineCreator Letters". */
function nameOf({ screen, props, given = {}, taps = [] }: Place): string {
  const { id: _id, ...told } = { id: 0, ...props };
  const words = [...Object.values(told), ...Object.keys(given).slice(0, 1), ...taps];
  return [screen, ...words.filter((word) => typeof word !== 'object')].join(' ');
}

async function enterCareer(page: Page, kind: string): Promise<readonly Place[]> {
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

async function visit(page: Page, place: Place): Promise<void> {
  await page.evaluate(
    async ([GO_TO, place]) => {
      const { goTo } = await import(GO_TO);
      await goTo(place);
    },
    ['/testing/showcase/go-to.ts', place] as const,
  );
  await whatCameIsDrawn(page);
  await expect(page.getByText('LOADING')).toBeHidden();
  for (const tap of place.taps ?? []) {
    await whatCameIsDrawn(page);
    if (typeof tap === 'string')
      await page
        .getByRole('button', { name: tap })
        .or(page.getByRole('tab', { name: tap }))
        .first()
        .tap();
    else await page.getByRole('searchbox').fill(tap.search);
  }
}

/** What has just opened shields itself from the next tap, one frame later. */
const whatCameIsDrawn = (page: Page) =>
  page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));

async function seriousFaults(page: Page): Promise<string[]> {
  const { violations } = await new AxeBuilder({ page }).analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}
