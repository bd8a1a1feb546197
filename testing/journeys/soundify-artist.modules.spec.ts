/*
 * Follows links through Soundify, from a search to a song, its album, another song, its credits
 * and a second artist, and then goes the same way back through the browser's history. After that
 * it pins an album and looks for it again once the app was left and opened anew. The names contain
 * quotes, and one a piece of a tag, so a page that took them for markup would not show the
 * headings expected here.
 */
import { expect, test } from './journey';
import { leaveApp, openCareer, returnTo } from './player';

test('from a song to its album and another artist, back step by step, and a pick that stays', async ({
  page,
}) => {
  await openCareer(page, "Ida 'M' Marlow");
  await page.evaluate(
    async ([stateModule, careers]) => {
      const [{ state }, { project, song }] = await Promise.all([import(stateModule!), import(careers!)]);
      // The album is made first, because both songs point to it by its id; that is how they appear
      // on its page.
      const album = project({ title: 'Low Water', status: 'released', releaseDate: 'Mar 2024' });
      const track = { artist: state.name, project: album.id, streams: 9_000 };
      state.projects = [album];
      state.songs = [
        song({ ...track, title: 'Glass Tide', weeklyStreams: 900 }),
        song({ ...track, title: 'Paper Cuts', collabs: [{ name: "Dee 'Echo' <b>", price: 0 }] }),
      ];
    },
    ['/src/core/state.ts', '/testing/careers.ts'],
  );
  const app = page.locator('#app-overlay');
  // Exact, because the titles of other artists' albums may begin with "Home".
  const tap = (name: string | RegExp) => app.getByRole('button', { name, exact: true }).first().tap();
  const titled = (name: string) => app.getByRole('heading', { name, level: 1 });
  const openSoundify = async () => {
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
    await page.getByRole('button', { name: /^Soundify/ }).tap();
    await expect(titled("Ida 'M' Marlow")).toBeVisible();
  };

  await openSoundify();
  await tap('Search');
  await app.getByRole('searchbox').fill('Glass');
  await tap(/^Glass Tide/);
  await expect(titled('Glass Tide')).toBeVisible();
  await tap('Low Water');
  await tap(/^Paper Cuts/);
  await tap('Show all');
  const credits = app.locator('#credits-overlay');
  await expect(credits).toContainText('Composition & Lyrics');
  await credits.getByRole('button', { name: "Dee 'Echo' <b>" }).tap();
  await expect(titled("Dee 'Echo' <b>")).toBeVisible();

  // The way in, read backwards. Each step may undo just one page, so a page that left two entries
  // in the history, or none, would show the wrong heading here.
  for (const before of ['Credits', 'Paper Cuts', 'Low Water', 'Glass Tide']) {
    await page.goBack();
    await expect(titled(before)).toBeVisible();
  }
  // One more step leads back to the search, which no longer holds the word "Glass".
  await page.goBack();
  await expect(app.getByRole('searchbox')).toHaveValue('');

  await tap('Home');
  await tap('Pin a track or album');
  await app.getByRole('list', { name: 'Albums & EPs' }).getByRole('button', { name: 'Low Water' }).tap();
  // A locator looks anew each time it is used, so the same one also finds the card after the
  // return.
  const pick = app.locator('section', { hasText: 'Artist pick' });
  await expect(pick).toContainText('Low Water');

  await leaveApp(page);
  await returnTo(page, 'Marlow');
  await openSoundify();
  await expect(pick).toContainText('Low Water');
  // The whole card leads there, also its picture.
  await pick.getByText('Posted by').tap({ force: true });
  await expect(titled('Low Water')).toBeVisible();
});
