/*
 * Takes a prepared career and changes its recordings through the buttons: one song gets a guest, a
 * new title and a remix, and two others are scrapped. The game's own modules are imported inside
 * the page to put the career in place and to jump between views. The number of master recordings
 * is the thread through the test, going from 12 to 13 with the remix, then back to 12 and down to
 * 11. Errors thrown in the page are gathered all along and must be none at the end.
 */
import { expect, test } from './journey';
import { dismissToast, openCareer } from './player';

/**
 * The order matters, as the modules are taken apart by position below and `MODULES[2]` is used
 * alone to open views.
 */
const MODULES = ['/testing/showcase.ts', '/src/core/state.ts', '/src/core/page.ts'];

test('a hit gets a guest, another name and a remix; a song that nobody wanted is scrapped', async ({
  page,
}) => {
  const faults: string[] = [];
  // Listens before the career is opened, so that errors during the start count as well.
  page.on('pageerror', (fault) => faults.push(fault.message));
  await openCareer(page, 'Nova Reyes');
  // The function runs in the browser and can't see this file's constants, so the paths are handed
  // over as an argument.
  await page.evaluate(async ([SHOWCASE, STATE, PAGE]) => {
    const { richCareer } = await import(SHOWCASE!);
    const { replaceState } = await import(STATE!);
    const { open, updateUI } = await import(PAGE!);
    // The state is replaced before the view is opened and refreshed, otherwise the page would show
    // the songs of the career just created.
    replaceState(richCareer());
    open('songs');
    updateUI();
  }, MODULES);
  // A string matches any part of a button's name, whatever the case, and the first match on the
  // page is tapped. Where that could hit the wrong button, the test searches inside a list or
  // dialog instead.
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).first().tap();
  const song = page.locator('#view-track-detail');
  const openCatalog = () => page.evaluate(async (PAGE) => (await import(PAGE)).open('catalog'), MODULES[2]!);
  const masters = page.getByRole('list', { name: 'Master Recordings' });

  await openCatalog();
  await expect(masters.getByRole('button')).toHaveCount(12);
  await masters.getByRole('button', { name: 'Glass Tide' }).tap();
  await tap('Edit details');
  await tap('Add');
  await page.getByPlaceholder('Search artists').fill('closet');
  await tap('Closet Booth Clay');
  const sheet = page.getByRole('dialog', { name: 'Edit Track' });
  await expect(sheet).toContainText('Closet Booth Clay');
  await dismissToast(page);
  // The title must appear as typed. If it were taken for markup, the heading would read "Glass
  // Tide" and the next check would fail.
  await sheet.getByRole('textbox', { name: 'Title' }).fill('Glass <b>Tide</b>');
  await tap('Save changes');
  await expect(song.getByRole('heading', { name: 'Glass <b>Tide</b>' })).toBeVisible();
  await expect(song).toContainText('Feat. Closet Booth Clay');
  await dismissToast(page);

  await tap('Create Remix');
  await tap('Sped Up');
  await dismissToast(page);
  await openCatalog();
  await expect(masters.getByRole('button')).toHaveCount(13);
  await masters.getByRole('button', { name: '(Sped Up)' }).tap();
  // The remix was made after the edit, so it has to carry the guest along.
  await expect(song).toContainText('Feat. Closet Booth Clay');

  await page.evaluate(async (PAGE) => (await import(PAGE)).open('discography'), MODULES[2]!);
  await tap(/^Track Vault/);
  const vault = page.locator('#view-track-vault');
  // The name is matched in part, so a longer title that contains it counts too: two buttons fit
  // the song together with its remix.
  await expect(vault.getByRole('button', { name: 'Glass <b>Tide</b>' })).toHaveCount(2);
  await expect(vault.getByRole('button', { name: '(Sped Up)' })).toBeVisible();

  await openCatalog();
  await masters.getByRole('button', { name: 'First Bus Home' }).tap();
  await tap('Scrap song');
  await tap('Yes, Scrap It');
  await expect(page.locator('#view-songs')).toBeVisible();
  await openCatalog();
  await expect(masters.getByRole('button')).toHaveCount(12);

  await tap('Select songs to scrap');
  const picker = page.getByRole('dialog', { name: 'Select Songs to Scrap' });
  await picker.getByRole('searchbox').fill('oh');
  await picker.getByRole('button', { name: 'Oh', exact: false }).tap();
  await tap('Scrap selected songs');
  // The selection is made and then cancelled. When the dialog is opened again, confirming straight
  // away must ask for a track, which shows that the cancelled choice was forgotten.
  await tap('Cancel');
  await tap('Select songs to scrap');
  await tap('Scrap selected songs');
  await expect(page.getByText('Select at least one track.')).toBeVisible();
  await dismissToast(page);
  await picker.getByRole('searchbox').fill('oh');
  await picker.getByRole('button', { name: 'Oh', exact: false }).tap();
  await tap('Scrap selected songs');
  await tap('Confirm removal');
  await expect(picker).toBeHidden();
  await expect(masters.getByRole('button')).toHaveCount(11);
  expect(faults).toEqual([]);
});
