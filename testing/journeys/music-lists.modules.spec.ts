/*
 * Walks through the lists of a long career and back out of each of them. The career comes from a
 * module and replaces the one that was opened, with one old single renamed so that a search can
 * find it. Every screen is left by Back, and what was typed or scrolled before has to be there
 * again. The steps share one stack of screens, so each Back also prepares the next step. Errors
 * thrown in the page are collected from the start and must be none at the end.
 */
import { expect, test } from './journey';
import { dismissToast, openCareer } from './player';

/**
 * The order counts: the modules are taken apart by position below, and the page module is fetched
 * as `MODULES[2]`.
 */
const MODULES = ['/testing/veteran.ts', '/src/core/state.ts', '/src/core/page.ts'];

test('an old song is found by three letters, and every list has its way back', async ({ page }) => {
  const faults: string[] = [];
  // Set before the career is opened, so that errors during the start are caught as well.
  page.on('pageerror', (fault) => faults.push(fault.message));
  await openCareer(page, 'Nova Reyes');
  const old = await page.evaluate(async ([VETERAN, STATE, PAGE]) => {
    const { veteran } = await import(VETERAN!);
    const { replaceState } = await import(STATE!);
    const { open, updateUI } = await import(PAGE!);
    const career = veteran();
    // A released song that belongs to no project.
    const isOldSingle = (song: { project: unknown; status: string }) =>
      song.project === null && song.status === 'released';
    const oldest = career.songs.findLast(isOldSingle);
    // Renamed before the career is handed over, so the game knows the song by this title from the
    // beginning.
    oldest.title = 'Xyl Aurora';
    replaceState(career);
    open('songs');
    updateUI();
    return oldest.title as string;
  }, MODULES);
  await dismissToast(page);
  const studio = page.locator('#view-songs');
  const song = page.locator('#view-track-detail');
  const back = () => page.getByRole('button', { name: 'Back', exact: true }).tap();

  await studio.getByRole('tab', { name: 'Catalog' }).tap();
  const search = studio.getByRole('searchbox');
  await search.fill('xyl');
  const found = studio.getByRole('list', { name: 'Top 10 Tracks' }).getByRole('button', { name: old });
  await found.tap();
  await expect(song).toContainText(old);
  await back();
  await expect(search).toHaveValue('xyl');
  // The text of the search alone isn't enough: the song that was tapped has to be in sight again
  // without scrolling.
  await expect(found).toBeInViewport();

  // Opened through the module and not by a tap. The studio stays behind it, and the second Back
  // below returns there.
  await page.evaluate(async (PAGE) => (await import(PAGE!)).open('analysis-hub'), MODULES[2]);
  const analytics = page.locator('#view-analysis-hub');
  const among = analytics.getByRole('searchbox', { name: 'Search your releases' });
  await among.fill('nobody sang this');
  await expect(analytics).toContainText('Nothing matches “nobody sang this”');
  await among.fill('xyl');
  await analytics.getByRole('listitem').getByRole('button', { name: old }).tap();
  await expect(page.locator('#view-analysis-detail')).toContainText(old);
  await back();
  await expect(among).toHaveValue('xyl');
  await back();

  await search.fill('');
  await studio.getByRole('button', { name: 'Albums', exact: true }).tap();
  const projects = page.locator('#view-full-list');
  await expect(projects).toContainText('150 total · 148 released');
  // 48 of the 150 projects are listed at first, which leaves the 102 on the button. A tap adds 36
  // more: 48 + 36 = 84.
  await expect(projects.getByRole('listitem')).toHaveCount(48);
  await projects.getByRole('button', { name: 'Load more · 102 remaining' }).tap();
  await expect(projects.getByRole('listitem')).toHaveCount(84);
  await back();

  await studio.getByRole('tab', { name: 'Overview' }).tap();
  // The numbers of songs may vary and contain commas, while that of the albums is fixed.
  await expect(studio.locator('#studio-stat-meta')).toHaveText(
    /^[\d,]+ Tracks Released • 148 Albums Released • [\d,]+ in Vault$/,
  );
  await studio.getByRole('button', { name: 'Released', exact: true }).tap();
  const released = page.locator('#view-released');
  await released.getByRole('tab', { name: 'Debuts' }).tap();
  // Far down the list, so that the item tapped next is taken from what is there after scrolling.
  await released.locator('#released-screen-list').evaluate((list) => list.scrollTo(0, 7_200));
  await released.getByRole('listitem').nth(8).getByRole('button').tap();
  await expect(released).toBeHidden();
  await back();
  // Back may lead to either of these two views. The check needs exactly one match, so they must
  // not both be in the page.
  const place = page.locator('#view-released, #view-full-list');
  await expect(place).toBeVisible();
  await back();

  await studio.getByRole('button', { name: 'Unreleased', exact: true }).tap();
  const unreleased = page.locator('#view-unreleased-panel');
  await unreleased.getByRole('button', { name: 'Select', exact: true }).tap();
  await unreleased.getByRole('list', { name: 'Songs' }).getByRole('button').first().tap();
  await unreleased.getByRole('list', { name: 'Albums' }).getByRole('button').first().tap();
  await unreleased.getByRole('button', { name: 'Delete', exact: true }).tap();
  await page.getByRole('button', { name: 'Delete selected' }).tap();
  await expect(page.getByText('1 song and 1 album removed.')).toBeVisible();
  await expect(unreleased).toContainText('18 Songs');
  // Of 150 projects, 148 are released, so two were unreleased and one is left after the removal.
  await expect(unreleased).toContainText('1 Album');
  await dismissToast(page);
  await back();
  await expect(studio).toBeVisible();
  // Checked last, so an error in any of the steps above counts, even if the screen looked right.
  expect(faults).toEqual([]);
});
