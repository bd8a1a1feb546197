import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { expect, type Locator, type Page, test } from '@playwright/test';
import { unseen } from './journey';

/** Steps that many journeys repeat, through the screen as a player. */

/** A page in any browser. */
interface AnyPage {
  evaluate(work: () => unknown): Promise<unknown>;
}

export async function openGame(page: Page): Promise<void> {
  await page.goto('/');
  await splashHasGone(page);
}

/** Checks in every frame, because every journey waits here, some of them often. */
const splashHasGone = (page: Page) =>
  page.waitForFunction(() => !document.getElementById('boot-logo')!.checkVisibility());

/** For journeys that call the game's modules: these load after the launcher, which players don't notice. */
export async function openWholeGame(page: Page): Promise<void> {
  await openGame(page);
  await expect(page.locator('#game-wrapper')).toBeAttached();
}

/** A part didn't arrive. The focus comes back a moment after the notice, and players need longer than that to tap again. */
export async function loadFailed(page: Page): Promise<void> {
  await expect(page.getByText('Load Failed')).toBeVisible();
  await expect(page.locator(':focus')).toBeVisible();
}

/** Sheets over the list of careers ignore taps at first. */
export async function launcherSheet(page: Page, title?: string): Promise<void> {
  await expect(page.getByRole('dialog', { name: title })).toBeVisible();
  await hasRested(page);
}

/** What a phone with a career in week 1 has stored. The first journeys create it for all later ones. */
let phone: string | undefined;
const SOMEBODY = 'Ida Marlow';

/**
 * Opens the dashboard of a career in week 1 that was created earlier. `createCareer` shows how one begins. The artist has
 * hardly any money or fans yet: a `*.modules.spec.ts` can change `state`.
 */
export async function openCareer(page: Page, name: string): Promise<void> {
  const shared = `${test.info().project.outputDir}/phone.json`;
  phone ??= await readFile(shared, 'utf8').catch(() => undefined);
  if (!phone) {
    phone = await phoneWithCareer(page);
    await mkdir(test.info().project.outputDir, { recursive: true });
    const whole = `${shared}.${process.pid}`;
    await writeFile(whole, phone);
    await rename(whole, shared);
  }
  await putOffLeaks(page);
  // The game would write its own.
  await openBlank(page);
  await page.evaluate(fillStore, phone.replaceAll(SOMEBODY, name));
  await openGame(page);
  await enterCareer(page, name);
}

/**
 * An empty page at the game's own address, for work on its store. It has an icon, as some browsers would look for one and
 * log that there is none.
 */
export async function openBlank(page: Page): Promise<void> {
  const body = '<title>Blank</title><link rel="icon" href="data:,">';
  await page.route('**/blank', (route) => route.fulfill({ contentType: 'text/html', body }), { times: 1 });
  await page.goto('/blank');
}

async function phoneWithCareer(page: Page): Promise<string> {
  await openGame(page);
  await createCareer(page, SOMEBODY);
  await leaveApp(page);
  const { origins } = await page.context().storageState({ indexedDB: true });
  await page.goto('about:blank');
  return JSON.stringify(origins[0]);
}

interface Stored {
  indexedDB: readonly {
    name: string;
    version: number;
    stores: readonly {
      name: string;
      indexes: readonly { name: string; keyPath: string; unique: boolean }[];
      records: readonly { key: IDBValidKey; value: unknown }[];
    }[];
  }[];
}

/** Browsers can do this by themselves, but open another page for it. */
async function fillStore(text: string): Promise<void> {
  const stored: Stored = JSON.parse(text);
  for (const { name, version, stores } of stored.indexedDB) {
    indexedDB.deleteDatabase(name);
    const opening = indexedDB.open(name, version);
    opening.onupgradeneeded = () => {
      for (const { name, indexes, records } of stores) {
        const store = opening.result.createObjectStore(name);
        for (const { name, keyPath, unique } of indexes) store.createIndex(name, keyPath, { unique });
        for (const { key, value } of records) store.put(value, key);
      }
    };
    await new Promise((opened) => (opening.onsuccess = opened));
    opening.result.close();
  }
}

/**
 * Goes from the launcher to the dashboard of week 1. `choices` are tapped on the way: an origin, a difficulty. `slides`
 * are words of the introduction, and `say` gives the names of the buttons in another language.
 */
export async function createCareer(
  page: Page,
  name: string,
  choices: readonly string[] = [],
  slides = SLIDES,
  say = (english: string): string => english,
): Promise<void> {
  await putOffLeaks(page);
  await page.getByRole('button', { name: say('New Career') }).tap();
  await page.getByRole('textbox', { name: say('Artist name') }).fill(name);
  for (const step of ['Continue to Origins', 'Next', 'Launch Career']) {
    await page.getByRole('button', { name: say(step), exact: true }).tap();
    for (const choice of choices) {
      const button = page.locator('#view-create').getByRole('button', { name: choice });
      if (await button.isVisible()) await button.tap();
    }
  }
  await watchIntro(page, slides.map(say));
}

const SLIDES: readonly string[] = Array(6).fill('Tap to continue');

/** Taps through the introduction, and closes the card with the gift for new careers. */
export async function watchIntro(page: Page, slides = SLIDES): Promise<void> {
  const intro = page.locator('#intro-overlay');
  for (const slide of slides) {
    await expect(intro).toContainText(slide);
    await intro.getByRole('button').tap();
  }
  await expect(intro).toBeHidden();
  await expect(page.locator('#view-dashboard')).toBeVisible();
  const gift = page.locator('#modal-overlay');
  await expect(gift).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(gift).toBeHidden();
}

/** The player presses the phone's home button. What the game writes then must be stored before the phone closes it. */
export async function leaveApp(page: AnyPage): Promise<void> {
  await page.evaluate(() => {
    Object.defineProperty(document, 'hidden', { configurable: true, get: () => true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await everythingWritten(page);
}

/**
 * The browser writes in the order of the requests, so a request that is made now ends after all earlier ones of the
 * game. A save has several steps, so this is repeated.
 */
export async function everythingWritten(page: AnyPage): Promise<void> {
  await page.evaluate(async () => {
    const database = await new Promise<IDBDatabase>((resolve, reject) => {
      const opening = indexedDB.open('corvanta');
      opening.onsuccess = () => resolve(opening.result);
      opening.onerror = () => reject(opening.error);
    });
    const stores = [...database.objectStoreNames];
    for (let round = 0; round < 30; round++) {
      await new Promise((resolve) => {
        const turn = database.transaction(stores, 'readwrite');
        turn.oncomplete = resolve;
        turn.objectStore(stores[0]!).count();
      });
    }
    database.close();
  });
}

/** Reopens the game and picks the career from the launcher. */
export async function returnTo(page: Page, career: string): Promise<void> {
  await page.reload();
  await splashHasGone(page);
  await enterCareer(page, career);
}

async function enterCareer(page: Page, name: string): Promise<void> {
  const card = page.getByRole('button', { name: new RegExp(name) }).first();
  // The review of the last week opens again if the player hasn't closed it.
  const career = page.locator('#view-dashboard:visible, #view-summary:visible').first();
  const menu = page.locator('#cvt-slot-menu');
  await card.tap();
  await expect(career.or(menu).first()).toBeVisible();
  // On a busy machine, a tap may last as long as a long press. The card is deaf for a moment after that.
  if (await menu.isVisible()) {
    await page.keyboard.press('Escape');
    await page.waitForTimeout(1_000);
    await card.tap();
  }
  await expect(career).toBeVisible();
}

/** A new level is celebrated over any screen, so the celebration is tapped away whenever it appears. */
export async function enjoyCelebrations(page: Page): Promise<void> {
  const celebration = page.locator('#lvlup-overlay');
  await page.addLocatorHandler(celebration, () => celebration.getByRole('button').tap());
}

/** A card of the game with this title. Found by its place, because journeys look for some before each of their taps. */
const cardCalled = (page: Page, title: RegExp): Locator =>
  page
    .locator('#modal-overlay:not([inert])')
    .filter({ has: page.locator('#modal-title', { hasText: title }) });

const leakQuestion = (page: Page) => cardCalled(page, /leaked$/);

const puttingOff = new WeakSet<Page>();

/** A song from the vault may leak after any week. This puts the question off whenever it lies in the way. */
async function putOffLeaks(page: Page): Promise<void> {
  if (puttingOff.has(page)) return;
  puttingOff.add(page);
  const question = leakQuestion(page);
  await page.addLocatorHandler(question, () =>
    // A card that is only just opening doesn't hear the key.
    expect(async () => {
      await page.keyboard.press('Escape');
      await expect(question).toBeHidden({ timeout: 1_000 });
    }).toPass(),
  );
}

/** For journeys about leaks: they answer the question, which all others put off. */
export async function faceLeaks(page: Page): Promise<Locator> {
  await page.removeLocatorHandler(leakQuestion(page));
  return leakQuestion(page);
}

/** New screens ignore taps for a moment. Journeys tap faster than players, so they have to wait for it. */
export const hasRested = (page: Page) =>
  page.waitForFunction(() =>
    (document.getAnimations() as CSSAnimation[]).every(
      ({ animationName, startTime }) =>
        animationName !== 'appears' || performance.now() - Number(startTime ?? Number.NaN) > 350,
    ),
  );

/** Two quick touches. The second one doesn't even wait for the first to be handled. */
export async function tapTwice(page: Page, target: Locator): Promise<void> {
  await target.tap({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
  await unseen(page, () => Promise.all([tap(), tap()]));
  // By then, any effect of the second touch would show.
  await page.waitForTimeout(400);
}

const atHome = new WeakSet<Page>();

/** There is an award night six times a year. Journeys that only want to go on decline the invitation. */
export async function stayAtHome(page: Page): Promise<void> {
  if (atHome.has(page)) return;
  atHome.add(page);
  const invitation = cardCalled(page, / Ceremony$|^Performance offer$/);
  // A declined performance leads to the next invitation at once.
  await page.addLocatorHandler(invitation, () => invitation.getByRole('button', { name: 'Close' }).tap(), {
    noWaitAfter: true,
  });
}

/** Goes from the dashboard through the review of the week and back. */
export async function playWeek(page: Page, begins: number, leadsTo = '#view-dashboard'): Promise<void> {
  await stayAtHome(page);
  await hasRested(page);
  await page.getByRole('button', { name: 'Next Week' }).tap();
  await expect(page.locator('#summary-week-num')).toHaveText(String(begins));
  await hasRested(page);
  const goOn = page.getByRole('button', { name: 'Continue Career' });
  await goOn.tap();
  const next = page.locator(leadsTo);
  await next.waitFor({ timeout: 2_000 }).catch(async () => {
    // An invitation that opened in the same moment has taken the tap.
    if (await page.locator('#view-summary').isVisible()) await goOn.tap({ timeout: 5_000 }).catch(() => {});
  });
  await expect(next).toBeVisible();
}

/** Opens Chirp from one of the game's main screens. */
export async function openChirp(page: Page): Promise<void> {
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
  await page
    .getByRole('button', { name: /^Chirp/ })
    .first()
    .tap();
  await expect(page.getByRole('navigation', { name: 'Chirp navigation' })).toBeVisible();
}

/** From now on, a notice leaves only if the player does something. Without that, its six seconds would run on. */
export async function keepNotices(page: Page): Promise<void> {
  const keep = () => {
    const later = window.setTimeout;
    window.setTimeout = ((act: () => void, wait?: number) =>
      wait === 6_000 ? 0 : later(act, wait)) as never;
  };
  await page.evaluate(keep);
  // The game may be opened again.
  await page.addInitScript(keep);
}

/** Removes the notice that lies over the screen, unless it has gone by itself. */
export async function dismissToast(page: Page): Promise<void> {
  const toast = page.locator('.cvt-toast');
  await expect(async () => {
    await page.locator('body').dispatchEvent('mousedown');
    await expect(toast).toBeHidden({ timeout: 1_000 });
  }).toPass();
}

/** Goes from the running career to the list of all careers. */
export async function goToMainMenu(page: Page): Promise<void> {
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Settings' }).tap();
  await page.getByRole('button', { name: 'Main Menu' }).tap();
  await expect(page.locator('#cvt-launcher')).toBeVisible();
}

interface PickedFile {
  name: string;
  mimeType: string;
  buffer: Buffer;
}

/** Taps the button that asks for a picture and chooses these photos. The crop screen opens next. */
export async function choosePhotos(
  page: Page,
  tap: () => Promise<unknown>,
  ...photos: PickedFile[]
): Promise<void> {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), tap()]);
  await chooser.setFiles(photos);
}

/** Accepts the photo as the crop screen shows it. */
export async function cutPhoto(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'CROP', exact: true }).tap();
}

/** A finger, or two, on the screen: as a phone tells the page, scrolling included. */
export async function fingersOn(page: Page) {
  const browser = await page.context().newCDPSession(page);
  return (
    type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel',
    ...touchPoints: { x: number; y: number }[]
  ) => browser.send('Input.dispatchTouchEvent', { type, touchPoints });
}
