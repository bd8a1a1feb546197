/*
 * Follows a magazine cover from its making to its last appearance. A career is opened, a Tabloid
 * cover with its own headline is published, and the picture is looked for in the issue, on the
 * newsstand and in the feed. The feed is checked again after the app has been left and entered, so
 * the post and its picture have to outlast that.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, leaveApp, openCareer, openChirp, returnTo } from './player';

/**
 * The natural width is that of the picture's own pixels, whatever size the layout gives it. It
 * reads once without waiting and gives 0 for an image that hasn't loaded.
 */
const widthOf = (picture: Locator) => picture.evaluate((image: HTMLImageElement) => image.naturalWidth);

test('the player is on the cover of a magazine, in the feed, and after a reload', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await enjoyCelebrations(page);
  await dismissToast(page);
  const menu = page.getByRole('navigation', { name: 'Main' });
  await menu.getByRole('button', { name: 'Social' }).tap();
  await page.getByRole('button', { name: /^Magazines/ }).tap();
  await page.getByRole('region', { name: 'VOLUME' }).getByRole('button', { name: 'Make a cover' }).tap();

  const creator = page.locator('#view-magazine-creator');
  await creator.getByRole('button', { name: 'Tabloid' }).tap();
  await creator.getByRole('tab', { name: 'Story' }).tap();
  await creator.getByRole('textbox', { name: 'Headline' }).fill('The quiet winter');
  // The preview is a canvas 432 wide, while the published picture is checked below at 1080.
  await expect(creator.getByRole('img', { name: 'Your VOLUME cover' }).locator('canvas')).toHaveJSProperty(
    'width',
    432,
  );
  await creator.getByRole('button', { name: /^Publish cover/ }).tap();

  const issue = page.locator('#view-magazine-issue');
  await expect(issue).toContainText('The quiet winter');
  expect(await widthOf(issue.locator('img').first())).toBe(1080);
  await dismissToast(page);
  // The creator has been closed, so the way back leads to the newsstand.
  await issue.getByRole('button', { name: 'Back', exact: true }).tap();
  await expect(page.getByRole('button', { name: 'Your VOLUME cover' })).toBeVisible();
  await page.locator('#view-magazines').getByRole('button', { name: 'Back', exact: true }).tap();

  // A locator looks anew at each use, so this one also serves after the return.
  const post = page.getByRole('article').filter({ hasText: 'Ida Marlow covers VOLUME: “The quiet winter”.' });
  await openChirp(page);
  await expect(post).toBeVisible();

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await openChirp(page);
  const picture = post.locator('img[src^="data:image/jpeg"]');
  await expect(picture).toBeVisible();
  expect(await widthOf(picture)).toBe(1080);
});
