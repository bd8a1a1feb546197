/*
 * Changes the artists of the industry in three places, the chart, the editor and the packs, and
 * checks that the changes outlast closing the game. A rename, a deletion and an installed pack
 * come first, and after the return the same three are looked up again. Locators search anew each
 * time they are used, so those made before the return still work after it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { leaveApp, openCareer, returnTo } from './player';

/**
 * The main navigation must be in reach, so a journey first leaves the screen it is on.
 */
async function openFromWorld(page: Page, name: string | RegExp): Promise<void> {
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
  await page.getByRole('button', { name }).tap();
}

test('an industry is made the player’s own, and is found as it was left', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  const sheet = page.getByRole('dialog');

  await openFromWorld(page, /^Tally/);
  const chart = page.locator('#view-chart-detail');
  await chart.getByRole('tab', { name: 'Artists' }).tap();
  await chart.getByRole('listitem').first().getByRole('button').tap();
  await chart.getByRole('button', { name: /^Edit / }).tap();
  await sheet.getByLabel('Artist Name').fill('花音');
  // There is no button to save. Going back closes the sheet, and the name must have been kept as
  // it was typed.
  await page.goBack();
  await expect(chart.getByRole('listitem').first()).toContainText('花音');

  await page.goBack();
  await openFromWorld(page, 'Industry Artists');
  const artists = page.locator('#view-npc-editor');
  const search = artists.getByRole('searchbox');
  await search.fill('tariqo');
  await artists.getByRole('button', { name: 'Delete Tariqo' }).tap();
  await page.getByRole('button', { name: 'Delete', exact: true }).tap();
  // The deletion empties the search. Without waiting for that, the next words could be typed first
  // and then be wiped away.
  await expect(search).toHaveValue('');
  await search.fill('tariqo');
  await expect(artists).toContainText('No artist by that name.');

  await artists.getByRole('button', { name: 'DONE EDITING' }).tap();
  await openFromWorld(page, 'Artist Packs');
  await page.getByRole('button', { name: 'INSTALL K-Pop Universe' }).tap();
  await expect(page.getByRole('button', { name: 'REMOVE K-Pop Universe' })).toBeVisible();
  await leaveApp(page);

  await returnTo(page, 'Ida Marlow');
  await openFromWorld(page, 'Industry Artists');
  await search.fill('花音');
  await expect(artists.getByRole('listitem')).toHaveCount(1);
  const buzz = artists.getByLabel('Buzz', { exact: true });
  // The fraction is cut off, not rounded, which would give -21, and the minus sign stays. Enter
  // hands the value over.
  await buzz.fill('-20.7');
  await buzz.press('Enter');
  await expect(buzz).toHaveValue('-20');
  await search.fill('tariqo');
  await expect(artists).toContainText('No artist by that name.');

  await search.fill('');
  await artists.getByRole('button', { name: 'Auto Correct Artist Names' }).tap();
  await expect(page.getByText('Names Corrected', { exact: true })).toBeVisible();
  // `all()` doesn't wait for the list, so the notice above has to be seen first. The name in the
  // field and the name on the delete button must agree on every card.
  for (const card of await artists.getByRole('listitem').all()) {
    const name = await card.getByLabel('Artist Name').inputValue();
    await expect(card.getByRole('button', { name: `Delete ${name}`, exact: true })).toBeVisible();
  }
  await artists.getByRole('button', { name: 'DONE EDITING' }).tap();
  await openFromWorld(page, 'Artist Packs');
  await expect(page.getByRole('button', { name: 'REMOVE K-Pop Universe' })).toBeVisible();
});
