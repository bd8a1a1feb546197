/*
 * Checks that a chosen look belongs to its career: it outlasts leaving the app, and a new career
 * starts with the defaults. One helper reads the computed styles, and its result is compared at
 * each stage, first with the defaults and then with the choice.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { createCareer, dismissToast, goToMainMenu, leaveApp, openCareer, returnTo } from './player';

/** The styles of the date and the names in the bar, and whether lights hang above them. */
async function looks(page: Page) {
  // Unpacked by position: font and size of the date, then only the size of the first button in the
  // bar.
  const [[family, date], [, bar]] = (await Promise.all(
    ['#current-date', '.nav-btn-item'].map((line) =>
      page
        .locator(line)
        .first()
        .evaluate((element) => {
          const { fontFamily, fontSize } = getComputedStyle(element);
          return [fontFamily.split(',')[0], Number.parseFloat(fontSize)] as const;
        }),
    ),
  )) as [[string, number], [string, number]];
  return [family, date, bar, await page.locator('#xmas-lights').isVisible()];
}

/**
 * The inner quotation marks belong to the value, as the browser reports the family with them.
 */
const AS_DESIGNED = ['"Archivo Variable"', 11, 10, false];

test('a career is read in the letters, size and decoration that were chosen for it', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await dismissToast(page);
  expect(await looks(page)).toEqual(AS_DESIGNED);

  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Settings' }).tap();
  await page.getByRole('button', { name: /^Appearance/ }).tap();
  await page.getByRole('button', { name: 'Serif', exact: true }).tap();
  await page.getByRole('button', { name: 'Georgia' }).tap();
  await expect(page.getByText('Font Changed')).toBeVisible();
  await page.getByRole('slider', { name: 'Text Size' }).fill('120');
  await expect(page.locator('#cvt-text-size-value')).toHaveText('120%');
  await page.getByRole('switch', { name: 'Holiday decorations' }).tap();
  await expect(page.getByText('Merry Christmas!')).toBeVisible();
  // At 120% the sizes grow from 11 to 13.2 and from 10 to 12.
  const chosen = ['Georgia', 13.2, 12, true];
  expect(await looks(page)).toEqual(chosen);

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  // Polls, because the look may be applied a moment after the return.
  await expect.poll(() => looks(page)).toEqual(chosen);

  await dismissToast(page);
  await goToMainMenu(page);
  await createCareer(page, 'Bo Lind');
  expect(await looks(page)).toEqual(AS_DESIGNED);
});
