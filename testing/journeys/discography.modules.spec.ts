/*
 * Builds one small catalog inside the running game and then walks by taps through the screens that
 * list it, from the discography to the album's card, the vault, a song, the collabs and the bars
 * of the Catalog. The counts and sums expected on the way follow from that one set of songs, so a
 * change to it shifts several expectations at once. The steps depend on each other, because each
 * one starts from the screen where the one before has ended.
 */
import { expect, test } from './journey';
import { openCareer } from './player';

/**
 * The paths go into the page as an argument, because a function given to `evaluate` can't reach
 * the variables of this module.
 */
const MODULES = {
  state: '/src/core/state.ts',
  song: '/src/core/record/song.ts',
  project: '/src/core/record/project.ts',
  page: '/src/core/page.ts',
};

test('the discography leads to every song, to those who were there and back', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(async (modules) => {
    const [{ state }, { makeSong }, { makeProject }, { open }] = await Promise.all(
      [modules.state, modules.song, modules.project, modules.page].map((path) => import(path)),
    );
    // A song made from this alone has no release. `out` adds the status and the week, and `joint`
    // adds the album and the partner.
    const known = { genre: 'Pop', artist: state.name, coverArt: null, quality: 70 };
    const out = { ...known, status: 'released', releasedWeek: 1 };
    const album = makeProject({ ...out, title: 'Two Rivers', type: 'Joint Album' });
    const joint = {
      ...out,
      project: album.id,
      jointAlbum: true,
      jointAlbumName: album.title,
      collabArtist: { name: 'Bo Lind' },
    };
    // The album has to exist first, because its two songs carry its id and its title.
    state.projects = [album];
    // East and West make 1.2M + 0.8M = 2.0M, the sum that both the card and the Albums tab must
    // show.
    state.songs = [
      makeSong({ ...known, title: 'Undertow' }),
      makeSong({ ...joint, title: 'East', streams: 1_200_000 }),
      makeSong({ ...joint, title: 'West', streams: 800_000 }),
      makeSong({ ...out, title: 'Low Tide', streams: 45_000_000, releaseEvent: 'hit' }),
    ];
    open('discography');
  }, MODULES);

  const discography = page.locator('#view-discography');
  await expect(discography).toContainText('Underground Era');

  await discography.getByRole('button', { name: /^Two Rivers/ }).tap();
  const card = page.getByRole('dialog', { name: 'Two Rivers' });
  await expect(card).toContainText('2 tracks · 2.0M total streams');
  await card.getByText('Close').tap();

  await discography.getByRole('button', { name: /^Track Vault/ }).tap();
  const vault = page.locator('#view-track-vault');
  // Undertow counts here although it has no release, so there are four.
  await expect(vault.getByRole('listitem')).toHaveCount(4);
  await vault.getByRole('button', { name: /Hits/ }).tap();
  // Low Tide alone was made with the release event `hit`.
  await expect(vault.getByRole('listitem')).toHaveCount(1);
  await vault.getByRole('button', { name: /^Low Tide/ }).tap();
  await expect(page.locator('#view-track-detail')).toContainText('Low Tide');
  // The way back from a song leads to the Studio.
  await page.evaluate(async ({ page: path }) => (await import(path)).open('discography'), MODULES);

  await discography.getByRole('button', { name: 'View All Collabs' }).tap();
  await expect(page.locator('#view-feature-history').getByRole('listitem')).toHaveCount(2);
  await page.goBack();
  await page.goBack();

  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
  await page.getByRole('button', { name: 'Catalog' }).tap();
  const chart = page.locator('#view-discography-bars');
  // One fewer than in the vault: the songs with a release are East, West and Low Tide.
  await expect(chart.getByRole('listitem')).toHaveCount(3);
  await chart.getByRole('tab', { name: 'Albums' }).tap();
  // One pattern for the whole list also demands that the album is its only entry.
  await expect(chart.getByRole('listitem')).toHaveText(/^2\.0M\s*Two Rivers/);
  await chart.getByRole('button', { name: 'Close' }).tap();
  await expect(page.locator('#view-world')).toBeVisible();
});
