/*
 * Announces an album from its own page and follows the announcement to Chirp. The career is
 * swapped in from inside the page, and everything after that goes through the screen. The caption
 * typed in the form is what identifies the post later, and the post must hold the tracklist and a
 * poster that really loads.
 */
import { expect, test } from './journey';
import { dismissToast, openCareer, openChirp } from './player';

const MODULES = ['/testing/showcase.ts', '/src/core/state.ts', '/src/core/page.ts'];

test('an album is announced, and everybody on Chirp sees its poster', async ({ page }) => {
  const faults: string[] = [];
  page.on('pageerror', (fault) => faults.push(fault.message));
  await openCareer(page, 'Nova Reyes');
  await page.evaluate(async ([SHOWCASE, STATE, PAGE]) => {
    const { richCareer } = await import(SHOWCASE!);
    const { replaceState } = await import(STATE!);
    const { open, updateUI } = await import(PAGE!);
    // The state has to be replaced before the screen opens, or the catalog would be drawn from the
    // career that was there before.
    replaceState(richCareer());
    open('songs');
    updateUI();
  }, MODULES);
  // Names match by part of their text, so several buttons may fit, and the first one is taken.
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).first().tap();

  await page.getByRole('tab', { name: 'Catalog' }).tap();
  await page.getByRole('tab', { name: /^Projects/ }).tap();
  await page
    .getByRole('list', { name: 'ALL PROJECTS' })
    .getByRole('button', { name: /^Night Swimming/ })
    .tap();
  await tap(/^Album announcement/);
  await expect(page.getByRole('img', { name: 'Tracklist poster' })).toBeVisible();
  await page.getByRole('textbox', { name: 'Caption' }).fill('It was always about the sea.');
  await page.getByRole('switch', { name: 'ClipTok' }).tap();
  await tap('Announce the album');
  await expect(page.getByText('Night Swimming, Alone is public')).toBeVisible();
  await dismissToast(page);
  await tap('Back to album');
  await expect(page.locator('#view-project-detail')).toContainText('Night Swimming, Alone');

  // From the album to the list of all albums, and from there to the Studio.
  await tap('Back');
  await expect(page.locator('#view-full-list')).toBeVisible();
  await tap('Back');
  await openChirp(page);
  // The caption has to be unlike the text of other posts, since the checks below need exactly one
  // match.
  const post = page.getByRole('article').filter({ hasText: 'It was always about the sea.' });
  await expect(post).toContainText('01. Ten Fathoms');
  const poster = post.locator('img[src^="data:image/jpeg"]');
  await poster.scrollIntoViewIfNeeded();
  // naturalWidth is 0 until the image has loaded, hence the polling. It gives the width of the
  // picture itself, however small it is shown.
  await expect.poll(() => poster.evaluate((img: HTMLImageElement) => img.naturalWidth)).toBe(720);
  expect(faults).toEqual([]);
});
