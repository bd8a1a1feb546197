import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page, type Request, test } from '@playwright/test';
import type { Place } from '../screens';
import { cutOff } from './cut-off';
import { createCareer, dismissToast, openWholeGame } from './player';

const CAREERS = {
  new: { viewport: { width: 360, height: 640 } },
  rich: { viewport: { width: 390, height: 844 } },
} as const;
/** Several journeys share the way through all screens. */
const SHARES = 3;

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
        const ready = readiness(page);
        const places = await enterCareer(page, kind);
        const faults: string[] = [];
        for (const [number, place] of places.entries()) {
          const { id: _id, ...props } = { id: 0, ...place.props };
          const name = [place.screen, ...Object.values(props), ...(place.taps ?? [])].join(' ');
          if (number % SHARES !== share || !name.includes(of)) continue;
          await visit(page, place, ready);
          let found = await cutOff(page);
          if (found.length > 0) {
            // Something may still have been on its way to its place.
            await page.waitForTimeout(300);
            found = await cutOff(page);
          }
          if (folder) {
            await picturesHaveCome(page);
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

async function visit(page: Page, { screen, props, taps = [] }: Place, ready: Readiness): Promise<void> {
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
function readiness(page: Page): Readiness {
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
  const isUnderWay = async () =>
    scripts > 0 || (await page.getByText('LOADING', { exact: true }).count()) > 0;
  return async () => {
    await twoFrames();
    while (await isUnderWay()) await twoFrames();
  };
}

/** Those in view: others are fetched when one scrolls to them. */
const picturesHaveCome = (page: Page) =>
  page.waitForFunction(() =>
    [...document.images].every((picture) => {
      const { top, bottom, left, right } = picture.getBoundingClientRect();
      const isInView = bottom > 0 && right > 0 && top < innerHeight && left < innerWidth;
      return picture.complete || !isInView || !picture.checkVisibility();
    }),
  );

async function seriousFaults(page: Page): Promise<string[]> {
  const { violations } = await new AxeBuilder({ page }).analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}
