/*
 * Plays two weeks of a career with two prepared songs, to see that plaques are given, announced
 * once and found again. The songs are written into the running game's `state`, since a new career
 * couldn't earn them in a week. From there on the test uses the screen alone: the review of the
 * week, the wall of certifications, one country's awards and the milestones. The second week comes
 * last, because it checks that the news of the first isn't repeated.
 */
import { expect, test } from './journey';
import { createCareer, enjoyCelebrations, openWholeGame } from './player';

/**
 * Handed to `evaluate` as an argument, because a function that runs in the page can't see the
 * constants of this file.
 */
const MODULES = {
  state: '/src/core/state.ts',
  song: '/src/core/record/song.ts',
  page: '/src/core/page.ts',
};

test('a song is certified after its week, and hangs where the player looks for it', async ({ page }) => {
  await openWholeGame(page);
  await createCareer(page, 'Ida Marlow');
  // Set up before the first week is played, as a celebration could otherwise lie over a button and
  // take its tap.
  await enjoyCelebrations(page);
  await page.evaluate(async (modules) => {
    const [{ state }, { makeSong }, { updateUI }] = await Promise.all(
      [modules.state, modules.song, modules.page].map((path) => import(path)),
    );
    const out = { genre: 'Pop', artist: state.name, quality: 70, status: 'released', releasedWeek: 1 };
    state.songs = [
      // A song that is only played in South Africa.
      makeSong({ ...out, title: 'Low Tide', streams: 3_000_000, regionalStreams: { ZA: 3_000_000 } }),
      // The store counts copies for the streams after the plaques were given. With them, it's still gold.
      makeSong({ ...out, title: 'Undertow', streams: 15_000_000, digitalSales: 500_000 }),
    ];
    // The songs were put in behind the game's back, so it's told to show them.
    updateUI();
  }, MODULES);

  await page.getByRole('button', { name: 'Next Week' }).tap();
  const summary = page.locator('#view-summary');
  await expect(summary).toContainText('Undertow is now Gold');
  await summary.getByRole('button', { name: 'Continue Career' }).tap();
  await expect(page.locator('#view-dashboard')).toBeVisible();

  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
  await page.getByRole('button', { name: 'Certifications' }).tap();
  const wall = page.locator('#view-certification');
  const works = wall.getByRole('list', { name: 'Certifications' }).getByRole('listitem');
  // A list of patterns checks the number and the order too: exactly two works, with Undertow
  // first.
  await expect(works).toHaveText([/Undertow/, /Low Tide/]);
  const menu = wall.getByRole('navigation', { name: 'Certification sections' });
  await wall.getByRole('button', { name: 'Open certification menu' }).tap();
  await menu.getByRole('searchbox').fill('under');
  await menu.getByRole('button', { name: /^Undertow.*GOLD/ }).tap();
  const plaque = page.locator('#view-plaque');
  await expect(plaque).toContainText('Week 1 of January');
  await page.goBack();

  await wall.getByRole('button', { name: 'Open certification menu' }).tap();
  await menu.getByRole('searchbox').fill('');
  await menu.getByRole('button', { name: 'Countries' }).tap();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^South Africa/ })
    .tap();
  await expect(wall).toContainText('South Africa awards');
  await works.getByRole('button', { name: /Low Tide/ }).tap();
  await expect(plaque).toContainText('PLATINUM');
  await page.goBack();
  // Going back from the plaque must keep the chosen country, not return to the first view of the
  // wall.
  await expect(wall).toContainText('South Africa awards');
  await wall.getByRole('button', { name: 'Exit certifications' }).tap();

  await page.getByRole('button', { name: 'Records' }).tap();
  const milestones = page.locator('#view-achievements');
  await expect(milestones.getByRole('listitem').filter({ hasText: 'Platinum Status' })).toContainText('Done');
  await page.goBack();

  // News that was told once isn't told again.
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Home' }).tap();
  await page.getByRole('button', { name: 'Next Week' }).tap();
  // The career began in week 1, so the second tap leads to 3. Waiting for it matters: the next
  // check looks for missing text and would also pass on a review that isn't filled in yet.
  await expect(page.locator('#summary-week-num')).toHaveText('3');
  await expect(summary).not.toContainText('is now Gold');
});
