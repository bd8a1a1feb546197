import { expect, test } from './journey';
import { loadFailed, openCareer, openGame } from './player';

/** Nearly every screen is in this file, which comes a moment after the dashboard. */
const REST = /\/assets\/rest-[^/]*\.js/;

/** The first opens when it is there, the second waits for its script. */
const DOORS = [
  ['Certifications', '#view-certification'],
  ['Interviews', '#view-interviews'],
] as const;

for (const [door, screen] of DOORS)
  test(`"${door}" can be left when it is missing in the first seconds, and opens as soon as it is there`, async ({
    page,
  }) => {
    let isOffline = true;
    await page.route(REST, (route) => (isOffline ? route.abort() : route.continue()));
    await openCareer(page, 'Ida Marlow');
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
    await page.getByRole('button', { name: door }).tap();
    await loadFailed(page, 'Back');
    await expect(page.locator(screen)).toBeHidden();
    await page.getByRole('button', { name: door }).tap();
    await expect(page.getByRole('alertdialog', { name: 'Load Failed' })).toBeVisible();
    isOffline = false;
    await loadFailed(page, 'Try again');
    await expect(page.locator(screen).getByRole('heading').first()).toBeVisible();
  });

test('after an update, a new page brings what is missing, if the player wants it and can reach it', async ({
  page,
  context,
}) => {
  let isUpdated = false;
  await page.route(REST, (route) => (isUpdated ? route.continue() : route.fulfill({ status: 404 })));
  await openCareer(page, 'Ida Marlow');
  let pages = 0;
  page.on('domcontentloaded', () => {
    pages += 1;
  });
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
  await page
    .getByRole('button', { name: /^Chirp/ })
    .first()
    .tap();
  await context.setOffline(true);
  await loadFailed(page, 'Try again');
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await context.setOffline(false);
  await loadFailed(page, 'Try again');
  await expect(page.getByRole('button', { name: 'Load Anew' })).toBeVisible();
  expect(pages).toBe(0);
  isUpdated = true;
  await loadFailed(page, 'Load Anew');
  await expect(page.locator('#view-dashboard')).toBeVisible();
  expect(pages).toBe(1);
});

test.describe('on a German phone', () => {
  test.use({ locale: 'de-DE' });

  test('the launcher speaks German before the game itself is there', async ({ page }) => {
    await page.route(/\/assets\/(game|soon|rest)-[^/]*\.js/, (route) => route.abort());
    await openGame(page);
    await expect(page.getByRole('heading', { name: 'Karrieren' })).toBeVisible();
  });

  test('until the texts of the phone’s language can be fetched, the game is played in English', async ({
    page,
  }) => {
    let isOffline = true;
    await page.route(/\/assets\/de-[^/]*\.js/, (route) => (isOffline ? route.abort() : route.continue()));
    await openGame(page);
    await page.getByRole('button', { name: 'New Career' }).tap();
    await expect(page.getByRole('textbox', { name: 'Artist name' })).toBeVisible();
    isOffline = false;
    await expect(page.getByRole('textbox', { name: 'Künstlername' })).toBeVisible();
  });
});
