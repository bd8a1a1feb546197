import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { createCareer, leaveApp, loadFailed, openCareer, openGame } from './player';

/** Counts how often the game is loaded. */
function countPages(page: Page): { seen: number } {
  const pages = { seen: 0 };
  page.on('domcontentloaded', () => {
    pages.seen += 1;
  });
  return pages;
}

const hub = (page: Page, name: string) =>
  page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name });

/** Long enough for anything that the game would begin by itself. */
const ITSELF_MS = 4_000;

test('a part that never arrives: the launcher stays, and the game is only loaded anew when the player tries again', async ({
  page,
}) => {
  await page.route(/\/assets\/(world-view|studio-tab)-[^/]*\.js/, (route) => route.abort());
  await openCareer(page, 'Ida Marlow');
  const pages = countPages(page);
  await page.reload();
  await expect(page.getByRole('button', { name: /Ida Marlow/ }).first()).toBeVisible();
  await page.waitForTimeout(ITSELF_MS);
  expect(pages.seen).toBe(1);

  await page
    .getByRole('button', { name: /Ida Marlow/ })
    .first()
    .tap();
  await hub(page, 'World').tap();
  const fault = page.locator('#view-world').getByRole('alert');
  const tryAgain = fault.getByRole('button', { name: 'Try again' });
  for (const loaded of [2, 3]) {
    await expect(fault).toContainText("This screen didn't load.");
    await page.waitForTimeout(ITSELF_MS);
    expect(pages.seen).toBe(loaded - 1);
    await tryAgain.tap();
    await expect.poll(() => pages.seen).toBe(loaded);
  }
  // The player is where they wanted to go, and can go elsewhere.
  await expect(fault).toBeVisible();
  await hub(page, 'Home').tap();
  await expect(page.locator('#view-dashboard')).toBeVisible();
});

test.describe('on a German phone', () => {
  test.use({ locale: 'de-DE' });

  test('without the texts of the phone’s language, the game is played in English', async ({ page }) => {
    await page.route(/\/assets\/de-[^/]*\.js/, (route) => route.abort());
    const pages = countPages(page);
    await openGame(page);
    await page.getByRole('button', { name: 'New Career' }).tap();
    await expect(page.getByRole('textbox', { name: 'Artist name' })).toBeVisible();
    await page.waitForTimeout(ITSELF_MS);
    expect(pages.seen).toBe(1);
  });
});

test.describe('after an update of the game', () => {
  /** The files that the open page still names are gone. The next page has those of its own. */
  async function update(page: Page): Promise<void> {
    await page.route('**/assets/*.js', (route) => route.fulfill({ status: 404 }));
    page.once('framenavigated', () => page.unroute('**/assets/*.js'));
  }

  test('the second tap on a career opens it, also if another one was open last', async ({ page }) => {
    await openCareer(page, 'Ida Marlow');
    await page.reload();
    await createCareer(page, 'Bo Lind');
    await leaveApp(page);
    await page.route(/\/assets\/game-[^/]*\.js/, (route) => route.fulfill({ status: 404 }));
    await page.reload();
    const card = page.getByRole('button', { name: /Ida Marlow/ }).first();
    await card.tap();
    await loadFailed(page);
    page.once('framenavigated', () => page.unroute(/\/assets\/game-[^/]*\.js/));
    await card.tap();
    await expect(page.locator('#view-dashboard')).toBeVisible();
    await expect(page.getByText('Ida Marlow').first()).toBeVisible();
  });

  test('the second tap leads to the app or screen that the player wants, and repeats nothing', async ({
    page,
  }) => {
    await openCareer(page, 'Ida Marlow');
    await page.getByRole('button', { name: 'Next Week' }).tap();
    await page.getByRole('button', { name: 'Continue Career' }).tap();
    await expect(page.locator('#view-dashboard')).toBeVisible();
    await hub(page, 'Social').tap();

    await update(page);
    await page.getByRole('button', { name: /^VidTube/ }).tap();
    await page.getByRole('alert').getByRole('button', { name: 'Try again' }).tap();
    await expect(page.locator('#app-overlay').getByText('No content uploaded.')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.locator('#view-social')).toBeVisible();

    await hub(page, 'World').tap();
    const door = page.getByRole('button', { name: 'Interviews' });
    await expect(door).toBeVisible();
    await update(page);
    await door.tap();
    await expect(page.getByRole('alert')).toBeVisible();
    await page.keyboard.press('Escape');
    await door.tap();
    await expect(page.getByRole('heading', { name: 'Interviews', exact: true })).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.locator('#view-world')).toBeVisible();

    // From the launcher, nobody wants to go back into the career that lies behind it.
    await hub(page, 'Settings').tap();
    await page.getByRole('button', { name: /Main Menu/ }).tap();
    const another = page.getByRole('button', { name: 'New Career' });
    await expect(another).toBeVisible();
    await update(page);
    await another.tap();
    await loadFailed(page);
    await Promise.all([page.waitForEvent('domcontentloaded'), another.tap()]);
    await expect(another).toBeVisible();
  });

  test('whoever is making something is asked first, and a form whose screen is missing leads back to its button', async ({
    page,
  }) => {
    await openCareer(page, 'Ida Marlow');
    await hub(page, 'Studio').tap();
    await update(page);
    const begin = async () => {
      await page.getByRole('button', { name: 'Studio actions' }).tap();
      await page.getByRole('button', { name: 'New Project' }).tap();
    };
    await begin();
    await expect(page.getByRole('alert')).toContainText("didn't load");
    await page.keyboard.press('Escape');
    await Promise.all([page.waitForEvent('domcontentloaded'), begin()]);
    await expect(page.locator('#view-songs')).toBeVisible();

    await hub(page, 'Social').tap();
    await page
      .getByRole('button', { name: /^Chirp/ })
      .first()
      .tap();
    await page
      .getByRole('button', { name: /^(Post|Compose|New Chirp)/ })
      .first()
      .tap();
    const question = page.getByRole('alertdialog', { name: 'Load the Game Anew?' });
    const words = page.getByRole('textbox').first();
    await words.fill('Nearly there.');
    await update(page);
    await page.getByRole('button', { name: /Schedule/ }).tap();
    await loadFailed(page);
    await page.getByRole('button', { name: /Schedule/ }).tap();
    await question.getByRole('button', { name: 'Cancel' }).tap();
    await expect(words).toHaveValue('Nearly there.');
  });
});
