import { expect, type Page } from '@playwright/test';

/** What a player does again and again, through the screen. */

export async function openGame(page: Page): Promise<void> {
  await page.goto('/');
  await splashHasGone(page);
}

/** Looks at every frame: each journey waits here, some of them often. */
const splashHasGone = (page: Page) =>
  page.waitForFunction(() => !document.getElementById('boot-logo')!.checkVisibility());

/** For whoever speaks to the game's modules: a player would not notice that it arrives after the launcher. */
export async function openWholeGame(page: Page): Promise<void> {
  await openGame(page);
  await expect(page.locator('#game-wrapper')).toBeAttached();
}

/** What rises over the careers takes no tap in its first moment: a slow machine shows it that late. */
export async function launcherSheet(page: Page, title?: string): Promise<void> {
  await expect(page.getByRole('dialog', { name: title })).toBeVisible();
  await page.waitForTimeout(250);
}

/** What the first journey of a worker has stored for all that follow it. */
let phone: string | undefined;
const SOMEBODY = 'Ida Marlow';

/** The dashboard of a career in week 1 that was begun earlier. How one begins is `createCareer`. */
export async function openCareer(page: Page, name: string): Promise<void> {
  phone ??= await phoneWithCareer(page);
  await page.context().setStorageState(JSON.parse(phone.replaceAll(SOMEBODY, name)));
  await openGame(page);
  await enterCareer(page, name);
}

async function phoneWithCareer(page: Page): Promise<string> {
  await openGame(page);
  await createCareer(page, SOMEBODY);
  await leaveApp(page);
  const stored = await page.context().storageState({ indexedDB: true });
  await page.goto('about:blank');
  return JSON.stringify(stored);
}

/**
 * From the launcher to the dashboard of week 1. `choices` are tapped on the way: an origin, a difficulty. Most players
 * skip the introduction.
 */
export async function createCareer(
  page: Page,
  name: string,
  choices: readonly string[] = [],
  slides: readonly string[] = ['Skip'],
): Promise<void> {
  await page.getByRole('button', { name: 'New Career' }).tap();
  await page.getByRole('textbox', { name: 'Artist name' }).fill(name);
  for (const step of ['Continue to Origins', 'Next', 'Launch Career']) {
    await page.getByRole('button', { name: step, exact: true }).tap();
    for (const choice of choices) {
      const button = page.locator('#view-create').getByRole('button', { name: choice });
      if (await button.isVisible()) await button.tap();
    }
  }
  const intro = page.locator('#intro-overlay');
  for (const slide of slides) {
    await intro.getByRole('button', { name: slide }).tap();
  }
  await expect(intro).toBeHidden();
  await expect(page.locator('#view-dashboard')).toBeVisible();
}

/** The player presses the phone's home button. What the game writes then arrives before the phone may end it. */
export async function leaveApp(page: Page): Promise<void> {
  await page.evaluate(() => {
    Object.defineProperty(document, 'hidden', { configurable: true, get: () => true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await everythingWritten(page);
}

/**
 * The browser writes in the order in which it was asked: what is asked for now is done after all that the game has
 * asked for before. A save has several steps, hence the rounds.
 */
export async function everythingWritten(page: Page): Promise<void> {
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

/** Opens the game anew and picks the career from the launcher. */
export async function returnTo(page: Page, career: string): Promise<void> {
  await page.reload();
  await splashHasGone(page);
  await enterCareer(page, career);
}

async function enterCareer(page: Page, name: string): Promise<void> {
  await page
    .getByRole('button', { name: new RegExp(name) })
    .first()
    .tap();
  await expect(page.locator('#view-dashboard')).toBeVisible();
}

/** A new level is celebrated over whatever the player sees; they tap it away whenever it comes. */
export async function enjoyCelebrations(page: Page): Promise<void> {
  const celebration = page.locator('#lvlup-overlay');
  await page.addLocatorHandler(celebration, () => celebration.getByRole('button').tap());
}

/** What has just come takes no tap for a moment. Whoever taps a hundred times comes right after it. */
const hasRested = (page: Page) =>
  page.waitForFunction(() =>
    document
      .getAnimations()
      .every(
        (each) => each.playState !== 'running' || !/rest|shield/.test((each as CSSAnimation).animationName),
      ),
  );

const atHome = new WeakSet<Page>();

/** Six times a year there is an award night. Whoever only wants to play on puts the invitation away. */
async function stayAtHome(page: Page): Promise<void> {
  if (atHome.has(page)) return;
  atHome.add(page);
  const invitation = page.getByRole('dialog', { name: / Ceremony$|^Performance offer$/ });
  await page.addLocatorHandler(invitation, () => invitation.getByRole('button', { name: 'Close' }).tap());
}

/** From the dashboard through the review of the week and back. */
export async function playWeek(page: Page, begins: number): Promise<void> {
  await stayAtHome(page);
  await hasRested(page);
  await putOffLeak(page);
  await page.getByRole('button', { name: 'Next Week' }).tap();
  await expect(page.locator('#summary-week-num')).toHaveText(String(begins - 1));
  await hasRested(page);
  await page.getByRole('button', { name: 'Continue Career' }).tap();
  await expect(page.locator('#view-dashboard')).toBeVisible();
  await putOffLeak(page);
}

/** Now and then a song gets out of the vault. They put the question off, week after week, however late it comes. */
async function putOffLeak(page: Page): Promise<void> {
  if (await page.getByRole('dialog', { name: /leaked$/ }).isVisible()) await page.keyboard.press('Escape');
}

/** From one of the game's main screens. */
export async function openChirp(page: Page): Promise<void> {
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
  await page
    .getByRole('button', { name: /^Chirp/ })
    .first()
    .tap();
  await expect(page.getByRole('navigation', { name: 'Chirp navigation' })).toBeVisible();
}

/** A touch takes the notice away that covers the top of the screen, unless it has left by itself. */
export async function dismissToast(page: Page): Promise<void> {
  const toast = page.locator('.cvt-toast');
  await expect(async () => {
    if (await toast.isVisible()) await toast.tap({ timeout: 1_000 });
    await expect(toast).toBeHidden({ timeout: 1_000 });
  }).toPass();
}

/** From the running career to all of them. */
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

/** Taps what asks for a picture and chooses these photos; the crop screen comes next. */
export async function choosePhotos(
  page: Page,
  tap: () => Promise<unknown>,
  ...photos: PickedFile[]
): Promise<void> {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), tap()]);
  await chooser.setFiles(photos);
}

/** Takes the photo as the crop screen shows it. */
export async function cutPhoto(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'CROP', exact: true }).tap();
}
