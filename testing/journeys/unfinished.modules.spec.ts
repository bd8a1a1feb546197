import { expect, type Page, test } from '@playwright/test';
import sharp from 'sharp';
import { choosePhotos, cutPhoto, dismissToast, leaveApp, openCareer, returnTo } from './player';

const ARTIST = 'Nova Reyes';

const tap = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .first()
    .tap();

/** The player is called away, and the phone ends the game. */
async function comeBack(page: Page): Promise<void> {
  await leaveApp(page);
  await returnTo(page, ARTIST);
  await dismissToast(page);
}

const photo = async (background: string) => ({
  name: 'photo.jpg',
  mimeType: 'image/jpeg',
  buffer: await sharp({ create: { width: 600, height: 600, channels: 3, background } })
    .jpeg()
    .toBuffer(),
});

test('a merch design goes on where the phone has cut it off, with its picture', async ({ page }) => {
  await openCareer(page, ARTIST);
  await tap(page, 'World');
  await tap(page, /^Merch/);
  await tap(page, 'Create first product');
  await tap(page, /^Hoodie/);
  await tap(page, 'Continue to design');
  await choosePhotos(page, () => tap(page, 'Upload design'), await photo('#aa3366'));
  await cutPhoto(page);
  const print = page.locator('#merch-scroll image[href^="data:image"]').first();
  await expect(print).toBeAttached();
  await tap(page, 'Continue to price');
  await page.getByRole('textbox', { name: 'Product name' }).fill('Salt Hoodie');

  await comeBack(page);
  await tap(page, 'World');
  await tap(page, /^Merch/);
  await tap(page, 'Create first product');
  await expect(page.getByText('You have an unfinished product in progress.')).toBeVisible();
  await tap(page, 'Resume');
  await expect(page.getByRole('textbox', { name: 'Product name' })).toHaveValue('Salt Hoodie');
  await tap(page, 'Back');
  await expect(print).toBeAttached();

  await tap(page, 'Close');
  await tap(page, 'Discard & Exit');
  await tap(page, 'Create first product');
  await expect(page.getByText('Select merch type')).toBeVisible();
});
