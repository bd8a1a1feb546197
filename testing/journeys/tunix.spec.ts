/*
 * Walks through Tunix from a playlist and from a chart to a song, and back again. The locators are
 * bound to the page marked as the current one, so the same `heading` and `back` serve on every
 * page the walk reaches. On the way it checks that the tabs hide inside a playlist and that the
 * bar takes over the title of a chart once the headline has scrolled away.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, openCareer } from './player';

async function openTunix(page: Page): Promise<void> {
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
  await page.getByRole('button', { name: /^Tunix/ }).tap();
  await expect(page.getByRole('heading', { name: 'Editorial Playlists' })).toBeVisible();
}

test('playlists and charts lead to their songs, and back to their tabs', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await dismissToast(page);
  await openTunix(page);
  const here = page.locator('.app-page-here');
  const tabs = page.getByRole('navigation', { name: 'Tunix navigation' });
  const heading = here.getByRole('heading', { level: 1 });
  const back = here.getByRole('button', { name: 'Back', exact: true });
  // Takes the first span directly inside a row's button, which holds the title; the other texts of
  // the row are left out.
  const titles = here.getByRole('listitem').locator('button > span:first-child');

  await here.getByRole('button', { name: /^Rap Life/ }).tap();
  await expect(heading).toHaveText('Rap Life');
  await expect(tabs).toBeHidden();
  await here.getByRole('button', { name: 'Play', exact: true }).tap();
  await here.getByRole('button', { name: 'Add to your library' }).first().tap();
  await expect(page.locator('.cvt-toast')).toContainText('Added to your library');
  await dismissToast(page);
  await back.tap();
  await expect(heading).toHaveText('Home');

  await tabs.getByRole('button', { name: 'Charts' }).tap();
  await here.getByRole('button', { name: /Nigeria/ }).tap();
  await expect(heading).toHaveText('Top 100: Nigeria');
  // Skips the first row and keeps the second title. `allTextContents` doesn't wait for rows, so
  // the heading is awaited before it.
  const [, hit] = await titles.allTextContents();

  // Once its headline has scrolled away, the bar with the way back says where the player is.
  const bar = here.locator('[data-headline]');
  await expect(bar).toHaveAttribute('data-headline', 'stands');
  // The page element scrolls by itself, not the window, so the scrolling is done on it.
  await here.evaluate((page) => page.scrollTo(0, 2_000));
  await expect(bar).toHaveAttribute('data-headline', 'gone');
  await expect(bar.getByText('Top 100: Nigeria')).toHaveCSS('opacity', '1');
  await here.evaluate((page) => page.scrollTo(0, 0));

  // Another song may have the same title.
  await here.getByRole('button', { name: hit! }).first().tap();
  await expect(heading).toHaveText(hit!);
  await expect(here).toContainText(/Tunix streams.*streams this week/s);
  await back.tap();
  // A single Back leads from the song past the chart to the page with the tabs.
  await expect(heading).toHaveText('Home');
});
