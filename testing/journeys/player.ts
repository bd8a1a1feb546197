import { expect, type Page } from '@playwright/test';

/** What a player does again and again, through the screen. */

export async function openGame(page: Page): Promise<void> {
  await page.goto('/');
  await expect(page.locator('#boot-logo')).toBeHidden();
}

/** From the launcher to the dashboard of week 1. */
export async function createCareer(page: Page, name: string): Promise<void> {
  await page.getByRole('button', { name: 'New Career' }).tap();
  await page.getByRole('textbox', { name: 'Artist name' }).fill(name);
  for (const step of ['Continue to Origins', 'Next', 'Launch Career']) {
    await page.getByRole('button', { name: step, exact: true }).tap();
  }
  const intro = page.locator('#intro-overlay');
  await expect(intro).toBeVisible();
  while (await intro.isVisible())
    await intro
      .getByRole('button')
      .first()
      .tap({ timeout: 1_000 })
      .catch(() => {});
  await expect(page.locator('#view-dashboard')).toBeVisible();
}

/** The player presses the phone's home button. */
export async function leaveApp(page: Page): Promise<void> {
  await page.evaluate(() => {
    Object.defineProperty(document, 'hidden', { configurable: true, get: () => true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  // The phone gives a page that was left a moment before it may end it.
  await page.waitForTimeout(500);
}

/** Opens the game anew and picks the career from the launcher. */
export async function returnTo(page: Page, career: string): Promise<void> {
  await page.reload();
  await expect(page.locator('#boot-logo')).toBeHidden();
  await page
    .getByRole('button', { name: new RegExp(career) })
    .first()
    .tap();
  await expect(page.locator('#view-dashboard')).toBeVisible();
}

/** A touch anywhere takes the notice away that covers the top of the screen. */
export async function dismissToast(page: Page): Promise<void> {
  const toast = page.locator('.cvt-toast');
  await expect(toast).toBeVisible();
  // The touch that raised a notice does not take it away again.
  await page.waitForTimeout(450);
  await toast.tap();
  await expect(toast).toBeHidden();
}

/** From the running career to all of them. */
export async function goToMainMenu(page: Page): Promise<void> {
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Settings' }).tap();
  await page.getByRole('button', { name: 'Main Menu' }).tap();
  await expect(page.locator('#cvt-launcher')).toBeVisible();
}
