/*
 * Plays the first seconds of the game while some of its scripts can't be fetched. Each test sets
 * up a route that holds back files by name before the game is opened, since they are requested
 * early. Then it checks what the player is told and how the game recovers once the files can be
 * had. The cases are a lost network, files that are gone from the server, a launcher without its
 * game, and missing texts for a language.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { loadFailed, openCareer, openGame } from './player';

/** Nearly every screen outside of the apps is in this file, which comes a moment after the dashboard. */
const REST = /\/assets\/rest-[^/]*\.js/;

const openWorld = (page: Page) =>
  page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();

test('offline in the first seconds, the player hears what is missing, can leave it, and gets it later', async ({
  page,
}) => {
  // The route asks this flag at every request, so setting it to false brings the network back
  // without touching the route.
  let isOffline = true;
  await page.route(REST, (route) => (isOffline ? route.abort() : route.continue()));
  await openCareer(page, 'Ida Marlow');
  await openWorld(page);
  const certifications = page.getByRole('button', { name: 'Certifications' });
  const interviews = page.getByRole('button', { name: 'Interviews' });
  const screen = page.locator('#view-interviews');
  await certifications.tap();
  await loadFailed(page);
  // Functions, so that each way of leaving runs when its turn comes and not when the list is made.
  for (const leave of [() => page.keyboard.press('Escape'), () => page.goBack()]) {
    await interviews.tap();
    await expect(screen.getByRole('alert')).toContainText("The game didn't load.");
    await leave();
    await expect(screen).toBeHidden();
  }
  await interviews.tap();
  const tryAgain = screen.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toBeVisible();
  isOffline = false;
  await tryAgain.tap();
  await expect(screen.getByRole('heading', { name: 'Interviews' })).toBeVisible();
  await page.keyboard.press('Escape');
  // This screen failed at first, too. After the retry on the other one it opens without a retry of
  // its own.
  await certifications.tap();
  await expect(page.locator('#view-certification')).toBeVisible();
});

test('after an update in the first seconds, the player hears that the game has to be opened again, and a tap does it', async ({
  page,
}) => {
  // Unlike an aborted request, a 404 is an answer: the server is there, but the file isn't.
  await page.route(REST, (route) => route.fulfill({ status: 404 }));
  await openCareer(page, 'Ida Marlow');
  await openWorld(page);
  await page.getByRole('button', { name: 'Certifications' }).tap();
  await expect(page.getByText('Close the game and open it again.')).toBeVisible();

  await page.getByRole('button', { name: 'Interviews' }).tap();
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toBeVisible();
  await page.unroute(REST);
  await tryAgain.tap();
  // The tap opens the game anew, so the player arrives at the dashboard and not at the interviews.
  await expect(page.locator('#view-dashboard')).toBeVisible();
});

test.describe('on a German phone', () => {
  test.use({ locale: 'de-DE' });

  test('the launcher speaks German before the game itself is there', async ({ page }) => {
    // The German texts are not held back, so the heading can be in German although no script of
    // the game arrives.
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
    // Nothing is tapped in between: the open form has to change its language by itself.
    await expect(page.getByRole('textbox', { name: 'Künstlername' })).toBeVisible();
  });
});
