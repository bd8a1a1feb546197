/*
 * Follows one career from a bulk order of music to a running campaign. Songs are ordered in words,
 * an album is made in one go, two of its tracks are renamed, and the album is released before a
 * campaign starts. The numbers left in the Command Center show which orders use up the allowance.
 * Errors thrown in the page are gathered from the beginning and judged at the very end.
 */
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, openCareer, playWeek } from './player';

test('an album is made at once, two of its songs get other names, and a campaign works for it', async ({
  page,
}) => {
  const faults: string[] = [];
  // The listener has to be there before the game opens, or errors during the start would be
  // missed.
  page.on('pageerror', (fault) => faults.push(fault.message));
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).first().tap();
  const main = page.getByRole('navigation', { name: 'Main' });

  const openTool = async (name: RegExp) => {
    await main.getByRole('button', { name: 'Settings' }).tap();
    await tap(/^Memberships/);
    await page.getByRole('tab', { name: 'Mogul tools' }).tap();
    await tap(name);
  };
  // Takes one step back in the browser's history for each view named, and waits for that view
  // before the next step. The views must therefore be listed in the order in which they come back.
  const backTo = async (...views: string[]) => {
    for (const view of views) {
      await page.goBack();
      await expect(page.locator(view)).toBeVisible();
    }
  };

  await openTool(/^Command Center/);
  const center = page.locator('#view-command-center');

  // An order in words stays as it was shown, whatever is typed after it, and leaves the four weeks alone.
  await center.getByLabel('Or say it in your own words').fill('2 hip-hop songs');
  await center.getByRole('button', { name: 'Show the plan' }).tap();
  await expect(center.getByText('No automatic promotion.')).toBeVisible();
  await center.getByLabel('Or say it in your own words').fill('3 jazz songs');
  await center.getByRole('button', { name: 'CONFIRM & CREATE' }).tap();
  // The two songs ordered in words take nothing from the allowance. The album below does: it
  // leaves 10 of 20 tracks and 1 of 2 albums.
  await expect(center).toContainText('20 tracks and 2 albums remaining');
  await expect(center.getByLabel('Or say it in your own words')).toHaveValue('');
  await dismissToast(page);

  await center.getByRole('button', { name: 'Create it all' }).tap();
  await expect(center).toContainText('10 tracks and 1 album remaining');
  await dismissToast(page);
  await backTo('#view-premium', '#view-options');
  await main.getByRole('button', { name: 'Studio' }).tap();
  const openAlbum = async () => {
    await tap(/^Unreleased/);
    await page
      .locator('#view-unreleased-panel')
      .getByRole('button', { name: /Studio Album/ })
      .tap();
  };
  await openAlbum();

  const album = page.locator('#view-project-detail');
  await expect(album).toContainText('Ready for release');
  const tracks = album.getByRole('listitem');
  // The tracks are found by their place, 0 and 1, and not by their old titles. A new title must
  // therefore leave the order of the album as it is.
  for (const [place, title] of ['Night Bus', 'Paper Moon'].entries()) {
    await tracks.nth(place).getByRole('button').first().tap();
    await page.locator('#view-track-detail').getByRole('button', { name: 'Edit' }).first().tap();
    await page.locator('#edit-song-title').fill(title);
    await tap('Save changes');
    await expect(page.locator('#view-track-detail')).toContainText(title);
    await dismissToast(page);
    // A song leads back to the Studio.
    await page.getByRole('button', { name: 'Back', exact: true }).last().tap();
    await openAlbum();
    await expect(tracks.nth(place)).toContainText(title);
  }

  await tap('Open release setup');
  await tap('Surprise drop');
  await tap('Yes, release now');
  await tap('Continue');
  await expect(album).toContainText('Released');

  await backTo('#view-full-list', '#view-songs');
  await openTool(/^Campaigns/);
  const campaigns = page.locator('#view-blueprint-campaigns');
  await campaigns.getByLabel('Weeks', { exact: true }).fill('3');
  await campaigns.getByRole('button', { name: /^Start campaign/ }).tap();
  // Three weeks were asked for and two are left at once, so the start already counts as the first.
  // The field then goes back to 4 for the next campaign.
  await expect(campaigns.getByRole('list', { name: 'Your campaigns' })).toContainText('2 weeks left');
  await expect(campaigns.getByLabel('Weeks', { exact: true })).toHaveValue('4');
  await dismissToast(page);
  await backTo('#view-premium', '#view-options');
  await main.getByRole('button', { name: 'Home' }).tap();

  await playWeek(page, 2);
  // Comparing with an empty list, and not just its length, puts the messages themselves into the
  // report when this fails.
  expect(faults).toEqual([]);
});
