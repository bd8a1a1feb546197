/*
 * Releases a small album and reads what the review sites make of it, then looks at long lists on
 * one of those sites. Scores, review texts and star ratings are noted before the game is closed
 * and compared after it has been opened again, so a verdict that was made up anew on each visit
 * would be found out. The second journey replaces the career's songs with 60 released ones, and
 * scrolls until each place in the chart has been drawn.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, leaveApp, openCareer, playWeek, returnTo } from './player';

const MODULES = {
  state: '/src/core/state.ts',
  song: '/src/core/record/song.ts',
  project: '/src/core/record/project.ts',
  page: '/src/core/page.ts',
};

async function openSite(page: Page, name: string): Promise<void> {
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
  // The pattern only fixes how the button's name begins, so more text may follow. The name goes
  // into it as it is, so it must not contain characters with a meaning in patterns.
  await page
    .getByRole('button', { name: new RegExp(`^${name}`) })
    .first()
    .tap();
}

test('an album is judged by critics and fans, one review is shared, and the scores stay', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(async (modules) => {
    const { state } = await import(modules.state);
    const { makeSong } = await import(modules.song);
    const { makeProject } = await import(modules.project);
    const { open } = await import(modules.page);
    const album = makeProject({ title: 'Low Water', type: 'EP', genre: 'Pop', coverArt: null });
    // The id of the album ties the songs to it. The album is therefore made first, although the
    // songs are stored before it.
    const track = { quality: 70, genre: 'Pop', artist: state.name, coverArt: null, project: album.id };
    state.songs.push(...['Ebb', 'Flow', 'Slack'].map((title) => makeSong({ ...track, title })));
    state.projects.push(album);
    open('openAlbumReleaseSetup', { id: album.id });
  }, MODULES);
  await page.getByRole('button', { name: /^Surprise drop/ }).tap();
  await page.getByRole('button', { name: 'Yes, release now' }).tap();
  await page
    .getByRole('dialog', { name: 'Release Successful' })
    .getByRole('button', { name: 'Continue' })
    .tap();
  // The release leaves two views open on top of each other. They are closed from the top down, and
  // each Back button is looked for inside its own view.
  for (const view of ['project-detail', 'full-list'])
    await page.locator(`#view-${view}`).getByRole('button', { name: 'Back', exact: true }).tap();
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Home' }).tap();
  await playWeek(page, 2);

  // Every song was released 5 points better, and the critics may be 0.75 off.
  const app = page.locator('#app-overlay');
  await openSite(page, 'Zez Eziz');
  await app.getByRole('button', { name: 'Albums', exact: true }).tap();
  await app.getByRole('button', { name: /Low Water/ }).tap();
  // A quality of 70 becomes 75 on release, or 7.5 here. With 0.75 either way the score lies
  // between about 6.7 and 8.3, so it begins with 6, 7 or 8.
  const score = app.getByText(/^[678]\.\d$/);
  const given = await score.textContent();
  const words = await app.locator('article p').allTextContents();
  await app.getByRole('button', { name: 'SHARE TO CHIRP' }).tap();
  await expect(page.locator('.cvt-toast')).toContainText('The review is now on Chirp.');
  await dismissToast(page);
  await app.getByRole('button', { name: 'Open the album' }).tap();
  const verdicts = page.getByRole('button', { name: /^(Critics|Fans) \d\.\d$/ });
  // A list asks for exactly these two buttons in this order. The album's page must show the same
  // critics' score as the site did.
  await expect(verdicts).toHaveText([`Critics ${given}`, /Fans/]);
  await verdicts.last().tap();
  await expect(app).toContainText(/ALL REVIEWS\s*\d+ total/);
  const rating = await app
    .getByRole('img', { name: /of 5 stars/ })
    .first()
    .getAttribute('aria-label');

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await openSite(page, 'RateCritic');
  await app.getByRole('button', { name: /1\. Ebb/ }).tap();
  // The page's text is read without gaps between neighbouring elements, so number, label and
  // verdict run together. The 75 is again 70 plus the 5 from the release.
  await expect(app).toContainText('75Critic scoreGenerally favourable');
  // One step leaves the song, the next one leaves the site, and only then can the navigation be
  // used again.
  for (let back = 0; back < 2; back++) await page.getByRole('button', { name: 'Back', exact: true }).tap();
  await openSite(page, 'VodUvozir');
  await app
    .getByRole('button', { name: /Low Water/ })
    .first()
    .tap();
  await expect(app.getByRole('img', { name: rating! }).first()).toBeVisible();
  for (let back = 0; back < 2; back++) await page.getByRole('button', { name: 'Back', exact: true }).tap();
  await openSite(page, 'Zez Eziz');
  await app
    .getByRole('button', { name: /Low Water/ })
    .first()
    .tap();
  await expect(score).toHaveText(given!);
  // Comparing the texts as well as the score shows that the reviews were kept, and not written
  // again around the same number.
  expect(await app.locator('article p').allTextContents()).toEqual(words);
});

test('a long list is drawn as the player scrolls, and nothing of it is missing', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  const COUNT = 60;
  await page.evaluate(
    async ([modules, count]) => {
      const { state } = await import(modules.state);
      const { makeSong } = await import(modules.song);
      state.songs = Array.from({ length: count }, (_, place) =>
        makeSong({
          title: `Tide ${place}`,
          artist: state.name,
          quality: 60,
          genre: 'Pop',
          coverArt: null,
          status: 'released',
          releasedWeek: 1,
        }),
      );
      (await import(modules.page)).updateUI();
    },
    [MODULES, COUNT] as const,
  );
  await openSite(page, 'RateCritic');
  const rows = page.locator('#app-overlay').getByRole('listitem');
  await expect(rows.first()).toContainText('1. Tide');
  // Counting doesn't wait, so the first row is awaited above. Otherwise an empty list would pass
  // as a short one.
  expect(await rows.count()).toBeLessThan(COUNT);
  // Each call scrolls to the last row drawn so far, which makes the list grow, and then reads the
  // number at the start of each row: "12. Tide 11" gives 12.
  const places = async () => {
    await rows.last().scrollIntoViewIfNeeded();
    return (await rows.allTextContents()).map((text) => Number.parseInt(text, 10));
  };
  // Repeats the scrolling until the places run from 1 to 60. A gap, a row drawn twice or a wrong
  // order would keep the lists from being equal.
  await expect.poll(places).toEqual(Array.from({ length: COUNT }, (_, place) => place + 1));
});
