import { expect, type Page, test } from '@playwright/test';
import { dismissToast, leaveApp, openCareer, returnTo } from './player';

async function openTunix(page: Page): Promise<void> {
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
  await page.getByRole('button', { name: /^Tunix/ }).tap();
  await expect(page.getByRole('heading', { name: 'Editorial Playlists' })).toBeVisible();
}

test('a playlist plays on while the player reads the charts, and the library keeps both', async ({
  page,
}) => {
  await openCareer(page, 'Ida Marlow');
  await dismissToast(page);
  await openTunix(page);
  const here = page.locator('.app-page-here');
  const tabs = page.getByRole('navigation', { name: 'Tunix navigation' });
  const playing = page.getByRole('region', { name: 'Now playing' });
  const titles = here.getByRole('listitem').locator('button > span:first-child');

  await here.getByRole('button', { name: /^Rap Life/ }).tap();
  await expect(here.getByRole('heading', { level: 1 })).toHaveText('Rap Life');
  const [first, second] = await titles.allTextContents();
  const play = (await here.getByRole('button', { name: 'Play', exact: true }).boundingBox())!;
  await here.getByRole('button', { name: 'Play', exact: true }).tap();
  await expect(playing).toContainText(first!);
  await playing.getByRole('button', { name: 'Next song' }).tap();
  await expect(playing).toContainText(second!);
  await here.getByRole('button', { name: 'Add to your library' }).first().tap();
  await dismissToast(page);

  // A song from the middle of a list goes on with that list.
  await here.getByRole('button', { name: 'Back', exact: true }).tap();
  await tabs.getByRole('button', { name: 'Charts' }).tap();
  // The second half of a double tap comes down where the chart has its button to play.
  const nigeria = here.getByRole('button', { name: /Nigeria/ });
  const spot = { x: play.x + play.width / 4, y: play.y + play.height / 2 };
  await nigeria.scrollIntoViewIfNeeded();
  await expect(async () => {
    await nigeria.evaluate((card, y) => {
      card.closest('.app-page-here')!.scrollTop += card.getBoundingClientRect().top + 40 - y;
    }, spot.y);
    // The page still grows, which can move it.
    await page.waitForTimeout(200);
    expect(Math.abs((await nigeria.boundingBox())!.y + 40 - spot.y)).toBeLessThan(9);
  }).toPass();
  const tap = () => page.touchscreen.tap(spot.x, spot.y);
  await Promise.all([tap(), tap()]);
  await expect(here.getByRole('heading', { level: 1 })).toHaveText('Top 100: Nigeria');
  await page.waitForTimeout(400);
  await expect(playing).toContainText(second!);
  await here.getByRole('button', { name: 'Add to your library' }).first().tap();
  await dismissToast(page);
  const [, hit, runnerUp] = await titles.allTextContents();
  await here.getByRole('button', { name: hit! }).tap();
  await expect(here.getByRole('heading', { level: 1 })).toHaveText(hit!);
  await expect(here).toContainText(/streams this week in Nigeria/);
  await expect(here.getByRole('button', { name: 'Add to your library' })).toHaveCount(0);
  await playing.getByRole('button', { name: 'Next song' }).tap();
  await expect(playing).toContainText(runnerUp!);

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await openTunix(page);
  const library = here.locator('section', { has: page.getByRole('heading', { name: 'Your Library' }) });
  await library.getByRole('button', { name: /Nigeria/ }).tap();
  // The chart itself isn't stored: it's drawn again after the game was closed.
  await expect(here.getByRole('heading', { level: 1 })).toHaveText('Top 100: Nigeria');
  await expect(titles.nth(2)).toBeVisible();
  await here.getByRole('button', { name: 'Back', exact: true }).tap();
  await library.getByRole('button', { name: /^Rap Life/ }).tap();
  await expect(here.getByRole('button', { name: 'Remove from your library' })).toBeVisible();
  expect((await titles.allTextContents()).slice(0, 2)).toEqual([first, second]);
});
