import { expect, test } from '@playwright/test';
import { dismissToast, openCareer } from './player';

const MODULES = ['/testing/showcase.ts', '/src/core/state.ts', '/src/core/page.ts'];

test('an EP gets its third song and another name, and leaves singles behind', async ({ page }) => {
  const faults: string[] = [];
  page.on('pageerror', (fault) => faults.push(fault.message));
  await openCareer(page, 'Nova Reyes');
  await page.evaluate(async ([SHOWCASE, STATE, PAGE]) => {
    const { richCareer } = await import(SHOWCASE!);
    const { replaceState } = await import(STATE!);
    const { open, updateUI } = await import(PAGE!);
    const career = richCareer();
    // Leaves one song fewer than an EP needs.
    const missing = career.projects[0].songs.splice(2);
    career.songs = career.songs.filter(({ id }: { id: number }) => !missing.includes(id));
    replaceState(career);
    open('songs');
    updateUI();
  }, MODULES);
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).first().tap();

  const shelf = page.getByRole('list', { name: 'Projects' });
  await shelf.getByRole('button', { name: /^Night Swimming/ }).tap();
  const album = page.locator('#view-project-detail');
  await expect(album).toContainText('Finish the project');
  await expect(album.getByRole('button', { name: 'Needs 1 more track' })).toBeVisible();

  await tap('Add songs');
  await tap('Salt & Neon');
  await tap('Confirm Selection');
  await expect(album).toContainText('Ready for release');
  await expect(album.getByRole('listitem').nth(2)).toContainText('Salt & Neon');
  await dismissToast(page);

  await tap('Album options');
  await tap('Edit album info');
  await page.getByRole('textbox', { name: 'Title' }).fill('Low <i>Water</i>');
  await tap('SAVE CHANGES');
  await expect(album.getByRole('heading', { name: 'Low <i>Water</i>' })).toBeVisible();
  await dismissToast(page);

  await album.getByRole('button', { name: 'Salt & Neon' }).tap();
  await tap(/^Low .* Track 3$/);
  await tap('Album options');
  await tap('Delete project');
  await tap(/^Delete$/);
  await expect(shelf.getByRole('button', { name: /^Low <i>/ })).toHaveCount(0);
  await page.getByRole('list', { name: 'Vault' }).getByRole('button', { name: 'Salt & Neon' }).first().tap();
  await expect(page.locator('#view-track-detail')).toContainText('Standalone single');
  expect(faults).toEqual([]);
});
