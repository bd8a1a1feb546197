import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { nameOf } from '../looks';
import { enterCareer, type Looks, readiness, visit } from './every-screen';
import { expect, looking, test } from './journey';

/** `npm run rehearse` asks for one language after the other. */
const { SCREENS_IN } = process.env;
/** German has the longest words, so it is checked on the smallest phone. */
const CAREERS = {
  new: { viewport: { width: 360, height: 640 }, language: SCREENS_IN ?? 'de' },
  rich: { viewport: { width: 390, height: 844 }, language: SCREENS_IN ?? 'en' },
} as const;
/** The settings of `npm run photos`: whether to take pictures, of which screens, and with which look. */
const {
  folder,
  of = '',
  whole,
  swapped,
  ...looks
}: Looks & { folder?: string; of?: string; whole?: boolean; swapped?: boolean } = JSON.parse(
  process.env.PHOTOS ?? '{}',
);
/** The way through all screens is shared out to this many journeys. */
const SHARES = of ? 1 : 4;
/** Height of the page in pixels, enough for nearly everything that the player would scroll to. */
const WHOLE = 2400;

for (const [kind, { viewport: own, language }] of Object.entries(CAREERS)) {
  const { viewport } = swapped ? CAREERS[kind === 'new' ? 'rich' : 'new'] : { viewport: own };
  test.describe(`in a ${kind} career`, () => {
    test.use({ viewport: whole ? { ...viewport, height: WHOLE } : viewport });
    for (let share = 0; share < SHARES; share++) {
      test(`everybody can read every screen and knows what its controls are called, ${share + 1}`, async ({
        page,
      }) => {
        // Checking fifty screens for screen readers takes long on a busy machine.
        test.slow();
        const ready = readiness(page);
        const places = await enterCareer(page, kind, folder ? looks : { language, ...looks });
        if (!folder) await page.evaluate(axe.source);
        const faults: string[] = [];
        for (const [number, place] of places.entries()) {
          const name = nameOf(place);
          if (number % SHARES !== share || !isWanted(name)) continue;
          await visit(page, place, ready);
          const found = await lasting(page, 'allFaults');
          faults.push(...found.map((fault) => `${name}: ${fault}`));
          const photo = `${folder}/${kind}/${String(number).padStart(3, '0')} ${name}`;
          if (folder) await looking(page, () => photograph(page, photo));
        }
        expect(faults).toEqual([]);
      });
    }
  });
}

/** Rows and pairs of buttons in which long German words had no room. */
const TIGHT = [
  'openAlbumSnapshot',
  'openLifestyleShop Portfolio (luxury)',
  'openVidTubeForSong',
  '_albumCreateMovie',
  'career-snapshot',
];

test('on a small phone with the largest letters, words and buttons stay whole', async ({ page }) => {
  test.skip(Boolean(folder));
  await page.setViewportSize({ width: 360, height: 640 });
  const ready = readiness(page);
  const places = await enterCareer(page, 'rich', { text: '2', language: 'de', grand: true });
  const faults: string[] = [];
  for (const place of places.filter((each) => TIGHT.includes(nameOf(each)))) {
    await visit(page, place, ready);
    faults.push(...(await lasting(page, 'cutOffTexts')));
  }
  expect(faults).toEqual([]);
});

/** Elements may still be moving, so what looks wrong is looked at again. */
async function lasting(page: Page, kind: 'allFaults' | 'cutOffTexts'): Promise<string[]> {
  const find = () =>
    page.evaluate(async ([path, kind]) => (await import(path))[kind]() as Promise<string[]>, [
      '/testing/readable/faults.ts',
      kind,
    ] as const);
  let found = await find();
  for (let patience = 3; found.length > 0 && patience > 0; patience--) {
    await page.waitForTimeout(300);
    found = await find();
  }
  return found;
}

/** Several names are separated by strokes: "Chirp|Mail". */
const isWanted = (name: string) => of.split('|').some((part) => name.includes(part));

/** Takes a second picture of a page that scrolls, at its end: what stays in place may lie on what passes below it. */
async function photograph(page: Page, name: string): Promise<void> {
  const takePicture = async (path: string) => {
    await picturesHaveCome(page);
    await allHasSettled(page);
    await page.screenshot({ path });
  };
  await takePicture(`${name}.png`);
  if (await hasScrolled(page)) await takePicture(`${name}_end.png`);
}

/** Scrolls what lies in front to its end, as far as lists have grown by now. */
const hasScrolled = (page: Page) =>
  page.evaluate(() => {
    const canScroll = (part: Element) =>
      part.scrollHeight > part.clientHeight && /auto|scroll/.test(getComputedStyle(part).overflowY);
    const liesInFront = (part: Element) => {
      const { left, top, width, height } = part.getBoundingClientRect();
      return part.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    };
    const parts = [...document.querySelectorAll('*')].filter((part) => canScroll(part) && liesInFront(part));
    for (const part of parts) part.scrollTo({ top: part.scrollHeight, behavior: 'instant' });
    return parts.length > 0;
  });

/** Some things appear one after the other, such as the letters of a winner's name. */
const LAST_TO_APPEAR = 2_500;

/** Elements that are still fading in would be missing from the photo. Endless animations are ignored. */
const allHasSettled = (page: Page) =>
  page.evaluate((limit) => {
    const ends = document
      .getAnimations()
      .filter(({ effect }) => Number.isFinite(effect?.getComputedTiming().endTime))
      .map(({ finished }) => finished.catch(() => null));
    return Promise.race([Promise.all(ends), new Promise((rest) => setTimeout(rest, limit))]).then(() => {});
  }, LAST_TO_APPEAR);

/**
 * Waits until the pictures in view can be drawn: a fetched one still has to be unpacked. Others are only fetched when the
 * player scrolls to them. A picture of which just a strip reaches into the screen may be cut off by its list, and then it
 * isn't fetched either.
 */
async function picturesHaveCome(page: Page): Promise<void> {
  const shown = await page.waitForFunction(() => {
    const strip = 24;
    const inView = [...document.images].filter((picture) => {
      const { top, bottom, left, right } = picture.getBoundingClientRect();
      const isNear =
        bottom > strip && right > strip && top < innerHeight - strip && left < innerWidth - strip;
      return isNear && picture.checkVisibility();
    });
    return inView.every(({ complete }) => complete) ? inView : null;
  });
  await shown.evaluate((pictures) => Promise.all(pictures!.map((each) => each.decode().catch(() => null))));
  await page.evaluate(
    () => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))),
  );
}
