/*
 * Tries out Soundify in two journeys. The first searches, reads charts and makes a playlist with a
 * cover, then leaves the game and checks that the playlist has stayed. The second pitches a song
 * to a playlist, plays a week and compares the gain that is promised before and after. Both first
 * replace the songs of the career from inside the page, so that the titles they look for are
 * known.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from './journey';
import {
  choosePhotos,
  cutPhoto,
  dismissToast,
  enjoyCelebrations,
  leaveApp,
  openCareer,
  playWeek,
  returnTo,
} from './player';

/**
 * The bytes of a picture from the project, offered under a name of its own, so no sea.jpg has to
 * exist. The path counts from the directory in which the tests are started.
 */
const PHOTO = {
  name: 'sea.jpg',
  mimeType: 'image/jpeg',
  buffer: readFileSync('public/assets/charts/charts(5).jpg'),
};

test('a song is found, a chart read and a playlist made, which is still there the next day', async ({
  page,
}) => {
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(
    async ([state, careers]) => {
      const [career, { song }] = await Promise.all([import(state!), import(careers!)]);
      // Takes the place of the whole list of songs. One title is in Japanese, so that the search
      // has to cope with more than Latin letters.
      career.state.songs = ['Glass Tide', '夜明けまで', 'Paper Cuts'].map((title) => song({ title }));
    },
    ['/src/core/state.ts', '/testing/careers.ts'],
  );
  const app = page.locator('#app-overlay');
  const tabs = app.getByRole('navigation', { name: 'Soundify' });
  // Matches pictures that are written into the page as JPEG data, which keeps covers loaded from
  // an ordinary path out of it.
  const cover = app.locator('img[src^="data:image/jpeg"]');
  const openSoundify = async () => {
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
    await page.getByRole('button', { name: /^Soundify/ }).tap();
  };

  await openSoundify();
  await tabs.getByRole('button', { name: 'Search' }).tap();
  // Also fails if two tabs are marked at once, because the check wants a single element.
  await expect(tabs.locator('[aria-current]')).toHaveText('Search');
  const search = app.getByRole('searchbox');
  await search.fill('no such song');
  // A search without a result must hide the songs and still offer something to go on with.
  await expect(app.getByRole('button', { name: '夜明けまで' })).toHaveCount(0);
  await expect(app.getByRole('heading', { name: 'Weekly hits' })).toBeVisible();
  await search.fill('夜明け');
  await app.getByRole('button', { name: '夜明けまで' }).first().tap();
  await expect(search).toBeHidden();
  await page.goBack();
  // The way back leads to an empty search, not to the results for the word that was typed.
  await expect(search).toHaveValue('');
  await expect(app.getByRole('heading', { name: 'Picked for you' })).toBeInViewport();

  await tabs.getByRole('button', { name: 'Charts' }).tap();
  await app.getByRole('button', { name: 'Top Songs · Nigeria' }).tap();
  const first = app.getByRole('list', { name: 'TOP 50 NIGERIA' }).getByRole('listitem').first();
  // The attribute tells the length of the whole chart; how many rows are in the page at this
  // moment is not checked.
  await expect(first).toHaveAttribute('aria-setsize', '50');
  const shown = app.locator('.app-page-here');
  // Scrolled down first, because a chart that was never moved would pass the check for 0 below in
  // any case.
  await shown.evaluate((chart) => chart.scrollTo(0, 150));
  await app.getByRole('button', { name: 'K-POP' }).tap();
  await expect(app.getByRole('heading', { name: 'TOP 50 K-POP' })).toBeAttached();
  expect(await shown.evaluate(({ scrollTop }) => scrollTop)).toBe(0);
  await app.getByRole('button', { name: 'Back', exact: true }).tap();
  await expect(app.getByRole('heading', { name: 'Weekly album chart' })).toBeVisible();
  await app.getByRole('button', { name: 'Your stats' }).tap();
  await expect(app.getByRole('heading', { name: 'Soundify Stats' })).toBeVisible();
  // The stats belong to none of the tabs, so the mark has to go and not stay on Charts.
  await expect(tabs.locator('[aria-current]')).toHaveCount(0);

  await tabs.getByRole('button', { name: 'Create' }).tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Playlist' }).tap();
  // The tap is handed over as a function, so that the helper decides when it happens.
  await choosePhotos(page, () => app.getByRole('button', { name: 'Cover photo' }).tap(), PHOTO);
  await cutPhoto(page);
  await expect(cover).toBeVisible();
  // The tags are part of the name and have to appear as typed; openPlaylist finds the playlist by
  // exactly these characters.
  await app.getByRole('textbox').fill('Night <i>drives</i>');
  await app.getByRole('button', { name: 'Paper Cuts' }).tap();
  await app.getByRole('button', { name: 'Create Playlist' }).tap();

  // Playlists are reached through the same dialog in which they are created. The same steps serve
  // before and after the game is left.
  const openPlaylist = async () => {
    await tabs.getByRole('button', { name: 'Create' }).tap();
    await page.getByRole('dialog').getByRole('button', { name: 'Night <i>drives</i>' }).tap();
  };
  await openPlaylist();
  await app.getByRole('button', { name: 'Playlist options' }).tap();
  await page.getByRole('button', { name: 'Add Songs' }).tap();
  const choice = page.getByRole('dialog', { name: 'Add Songs' });
  await choice.getByRole('button', { name: 'Glass Tide' }).tap();
  const songs = app.getByRole('list', { name: 'Night <i>drives</i>' }).getByRole('listitem');
  // A list of texts is compared in order: the song chosen at the start comes first, the one added
  // later behind it.
  await expect(songs).toContainText(['Paper Cuts', 'Glass Tide']);

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await openSoundify();
  await openPlaylist();
  await expect(songs).toContainText(['Paper Cuts', 'Glass Tide']);
  // The cover may be in the page more than once, also where it is hidden, so one that can be seen
  // is enough.
  await expect(cover.filter({ visible: true }).first()).toBeVisible();
  await app.getByRole('button', { name: 'Playlist options' }).tap();
  await page.getByRole('button', { name: 'Delete Playlist' }).tap();
  await tabs.getByRole('button', { name: 'Create' }).tap();
  // It was the only playlist, and its heading has to disappear with it.
  await expect(page.getByRole('dialog')).not.toContainText('My Playlists');
});

test('a pitched song comes on a playlist, which lifts it week after week', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(
    async ([state, careers]) => {
      const [career, { song }] = await Promise.all([import(state!), import(careers!)]);
      career.state.songs = [song({ title: 'Glass Tide', quality: 100 })];
    },
    ['/src/core/state.ts', '/testing/careers.ts'],
  );
  const main = page.getByRole('navigation', { name: 'Main' });
  const app = page.locator('#app-overlay');
  // Starts from the main navigation, so the game has to be back there before this is called a
  // second time.
  const openPlaylist = async () => {
    await main.getByRole('button', { name: 'Social' }).tap();
    await page.getByRole('button', { name: /^Soundify/ }).tap();
    await app.getByRole('button', { name: 'Search' }).tap();
    await app.getByRole('searchbox').fill('Next Up');
    await app
      .getByRole('button', { name: /Next Up/ })
      .first()
      .tap();
  };

  await openPlaylist();
  await app.getByRole('button', { name: 'Pitch', exact: true }).tap();
  const pitch = page.getByRole('dialog', { name: 'Pitch to Next Up' });
  await pitch.getByRole('button', { name: 'Glass Tide' }).tap();
  const verdict = page.getByRole('dialog', { name: /^Pitch Accepted/ });
  await expect(verdict).toContainText('Up to +4.0K/week discovery for 8 weeks');
  await verdict.getByRole('button', { name: 'Close' }).tap();
  await dismissToast(page);
  await expect(app).toContainText("You're on this playlist!");
  // Bound to the list of this playlist, so a button of the same name elsewhere is not tapped. It
  // is used again after the week.
  const song = app.getByRole('list', { name: 'Next Up' }).getByRole('button', { name: 'Glass Tide' });
  await song.tap();
  await expect(app).toContainText('+4.0K next week');

  // One step for each page on the way here: the app, the search, the playlist and the song. After
  // that the main navigation can be tapped again.
  for (let pages = 0; pages < 4; pages++) await page.goBack();
  await main.getByRole('button', { name: 'Home' }).tap();
  await playWeek(page, 2);
  await openPlaylist();
  await song.tap();
  // A tenth less than the 4.0K that were promised for the first week, so the lift fades while the
  // song stays on the playlist.
  await expect(app).toContainText('+3.6K next week');
});
