import { readFileSync } from 'node:fs';
import { expect, type Page, test } from '@playwright/test';
import { choosePhotos, createCareer, cutPhoto, dismissToast, leaveApp, openGame, returnTo } from './player';

test('a career that was left is found as it was, with its pictures', async ({ page }) => {
  await openGame(page);
  await createCareer(page, 'Bo Lind');

  await choosePhotos(page, () => page.getByRole('button', { name: 'Change your picture' }).tap(), {
    name: 'me.jpg',
    mimeType: 'image/jpeg',
    buffer: readFileSync('public/assets/artists/artist(3).jpg'),
  });
  await cutPhoto(page);
  await expect(page.getByText('Avatar updated and saved!')).toBeVisible();
  await dismissToast(page);
  const face = page.locator('#header-avatar-img');
  const picture = await face.getAttribute('src');
  expect(picture).toMatch(/^data:image\/jpeg/);

  // Nothing but leaving the app saves this one.
  await clearNotifications(page);
  await leaveApp(page);

  await returnTo(page, 'Bo Lind');
  await dismissToast(page);
  await expect(face).toHaveAttribute('src', picture!);
  await page.getByRole('button', { name: 'Notifications' }).tap();
  await expect(page.locator('#alerts-content').getByText('Welcome Back')).toBeVisible();
  await expect(page.locator('#alerts-content').getByText('Career Launched')).toBeHidden();
});

test('what was changed a moment before a reload is there', async ({ page }) => {
  await openGame(page);
  await createCareer(page, 'Bo Lind');
  await clearNotifications(page);
  await returnTo(page, 'Bo Lind');
  await expect(page.locator('.cvt-toast')).toBeHidden();
  await page.getByRole('button', { name: 'Notifications' }).tap();
  await expect(page.locator('#alerts-content').getByText('Career Launched')).toBeHidden();
});

/** As tabs are that sleep, and as browsers make it that refuse pages to speak to each other. */
async function makeDeaf(page: Page): Promise<void> {
  await page.addInitScript(() => {
    globalThis.BroadcastChannel = class {
      constructor() {
        throw new DOMException('Not here', 'SecurityError');
      }
    } as never;
  });
}

for (const [others, isDeaf] of [
  ['no other one', false],
  ['not even one that never heard of it', true],
] as const) {
  test(`the tab that was opened last has the game, and ${others} saves over it`, async ({
    page,
    context,
  }) => {
    if (isDeaf) await makeDeaf(page);
    await openGame(page);
    await createCareer(page, 'Bo Lind');
    await leaveApp(page);

    const later = await context.newPage();
    await openGame(later);
    if (!isDeaf) await expect(page.getByText('Only one tab can play at a time.')).toBeVisible();
    await returnTo(later, 'Bo Lind');
    await expect(later.locator('.cvt-toast')).toBeHidden();
    await clearNotifications(later);
    await leaveApp(later);
    await leaveApp(page);
    await expect(page.getByText('Only one tab can play at a time.')).toBeVisible();

    await returnTo(later, 'Bo Lind');
    await expect(later.locator('.cvt-toast')).toBeHidden();
    await later.getByRole('button', { name: 'Notifications' }).tap();
    await expect(later.locator('#alerts-content').getByText('Career Launched')).toBeHidden();
  });
}

async function clearNotifications(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Notifications' }).tap();
  await page.locator('#view-alerts').getByRole('button', { name: 'Clear All' }).tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Clear All' }).tap();
}
