import { expect, type Page, test } from '@playwright/test';
import axe from 'axe-core';
import { cutOff } from './cut-off';
import { enterCareer, type Looks, nameOf, readiness, visit } from './every-screen';
import { unmarked } from './unmarked';

const CAREERS = {
  new: { viewport: { width: 360, height: 640 } },
  rich: { viewport: { width: 390, height: 844 } },
} as const;
/** What `npm run photos` asks for: pictures on the way, perhaps of certain screens only, and of how they look to others. */
const {
  folder,
  of = '',
  whole,
  swapped,
  ...looks
}: Looks & { folder?: string; of?: string; whole?: boolean; swapped?: boolean } = JSON.parse(
  process.env.PHOTOS ?? '{}',
);
/** So many journeys share the way through all screens. */
const SHARES = of ? 1 : 4;
/** Enough for nearly everything that the player would scroll to. */
const WHOLE = 2400;

for (const [kind, { viewport: own }] of Object.entries(CAREERS)) {
  const { viewport } = swapped ? CAREERS[kind === 'new' ? 'rich' : 'new'] : { viewport: own };
  test.describe(`in a ${kind} career`, () => {
    test.use({ viewport: whole ? { ...viewport, height: WHOLE } : viewport });
    for (let share = 0; share < SHARES; share++) {
      test(`everybody can read every screen and knows what its controls are called, ${share + 1}`, async ({
        page,
      }) => {
        // Reading some fifty screens aloud takes long on a busy machine.
        test.slow();
        const ready = readiness(page);
        const places = await enterCareer(page, kind, looks);
        await page.evaluate(axe.source);
        const faults: string[] = [];
        for (const [number, place] of places.entries()) {
          const name = nameOf(place);
          if (number % SHARES !== share || !isWanted(name)) continue;
          await visit(page, place, ready);
          let found = await faultsOf(page);
          // Something may still have been on its way to its place.
          for (let patience = 3; found.length > 0 && patience > 0; patience--) {
            await page.waitForTimeout(300);
            found = await faultsOf(page);
          }
          if (folder) {
            await picturesHaveCome(page);
            await allHasSettled(page);
            const file = `${String(number).padStart(3, '0')} ${name}.png`;
            await page.screenshot({ path: `${folder}/${kind}/${file}` });
          }
          faults.push(...found.map((fault) => `${name}: ${fault}`));
        }
        expect(faults).toEqual([]);
      });
    }
  });
}

/** Several names are parted by strokes: "Chirp|Mail". */
const isWanted = (name: string) => of.split('|').some((part) => name.includes(part));

/** What rises into view would be missing. Some of it never rests. */
const allHasSettled = (page: Page) =>
  page.evaluate(() => {
    const ends = document
      .getAnimations()
      .filter(({ effect }) => Number.isFinite(effect?.getComputedTiming().endTime))
      .map(({ finished }) => finished.catch(() => null));
    return Promise.race([Promise.all(ends), new Promise((rest) => setTimeout(rest, 700))]).then(() => {});
  });

/** Those in view: others are fetched when one scrolls to them. */
const picturesHaveCome = (page: Page) =>
  page.waitForFunction(() =>
    [...document.images].every((picture) => {
      const { top, bottom, left, right } = picture.getBoundingClientRect();
      const isInView = bottom > 0 && right > 0 && top < innerHeight && left < innerWidth;
      return picture.complete || !isInView || !picture.checkVisibility();
    }),
  );

const faultsOf = async (page: Page) => [
  ...(await cutOff(page)),
  ...(await unmarked(page)),
  ...(await unknownIcons(page)),
  ...(folder ? [] : await seriousFaults(page)),
];

/** The build looks for the names of icons in the game's files. These were put together where it can't follow. */
const unknownIcons = (page: Page): Promise<string[]> =>
  page.evaluate(() =>
    [...document.querySelectorAll('.fas, .far')]
      .filter((icon) => !getComputedStyle(icon).getPropertyValue('--fa'))
      .map(({ className }) => `the icon font has no "${className}"`),
  );

/** What keeps people from reading this screen who have it read to them, or need strong contrasts. */
const seriousFaults = (page: Page): Promise<string[]> =>
  page.evaluate(async () => {
    const { violations } = await (window as never as { axe: typeof axe }).axe.run({
      resultTypes: ['violations'],
    });
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
  });
