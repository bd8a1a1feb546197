import { readFileSync } from 'node:fs';
import { expect, test } from '@playwright/test';
import { createCareer, dismissToast, leaveApp, openGame, returnTo } from './player';

test('a career that was left is found as it was, with its pictures', async ({ page }) => {
  await openGame(page);
  await createCareer(page, 'Bo Lind');

  await page.locator('#avatar-input').setInputFiles({
    name: 'me.jpg',
    mimeType: 'image/jpeg',
    buffer: readFileSync('public/assets/artists/artist(3).jpg'),
  });
  await expect(page.getByText('Avatar updated and saved!')).toBeVisible();
  await dismissToast(page);
  const face = page.locator('#header-avatar-img');
  const picture = await face.getAttribute('src');
  expect(picture).toMatch(/^data:image\/jpeg/);

  // Nothing but leaving the app saves this one.
  await page.getByRole('button', { name: 'Notifications' }).tap();
  await page.locator('#view-alerts').getByRole('button', { name: 'Clear All' }).tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Clear All' }).tap();
  await leaveApp(page);

  await returnTo(page, 'Bo Lind');
  await dismissToast(page);
  await expect(face).toHaveAttribute('src', picture!);
  await page.getByRole('button', { name: 'Notifications' }).tap();
  await expect(page.locator('#alerts-content').getByText('Welcome Back')).toBeVisible();
  await expect(page.locator('#alerts-content').getByText('Career Launched')).toBeHidden();
});
