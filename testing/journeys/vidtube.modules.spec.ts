/*
 * Gives one released song two videos, one uploaded at once from the song's page and one scheduled
 * from the channel, and then plays on until both have been watched. The song and an audience are
 * written into the state first, so that the videos find viewers. Results are read from the state
 * as well as from the screen. The career starts in week 1, and the weeks must be played in order
 * for the scheduled video to come out.
 */
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, openCareer, playWeek } from './player';

const MODULES = {
  state: '/src/core/state.ts',
  song: '/src/core/record/song.ts',
  page: '/src/core/page.ts',
};

test('a song gets a video from its page and another one in a later week, and people watch both', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  const title = 'Low Tide';
  await page.evaluate(
    async ({ modules, title }) => {
      const { state } = await import(modules.state);
      const { makeSong } = await import(modules.song);
      const { open } = await import(modules.page);
      const song = makeSong({ title, quality: 80, genre: 'Pop', artist: state.name, coverArt: null });
      // The 600,000 streams are the mark against which the effect of the upload is measured below.
      Object.assign(song, { status: 'released', releasedWeek: 1, streams: 600_000, weeklyStreams: 600_000 });
      Object.assign(state, { fans: 300_000, listeners: 900_000, buzz: 700, cash: 20_000 });
      // The song has to be in the state before its page is opened by id. Being pushed last, it is
      // also the one that `streams` finds with `at(-1)`.
      state.songs.push(song);
      open('showSongDetails', { id: song.id });
    },
    { modules: MODULES, title },
  );
  const songPage = page.locator('#view-track-detail');
  const app = page.locator('#app-overlay');
  const button = (name: string | RegExp) => app.getByRole('button', { name });

  const chooseThumbnail = async () => {
    await button('Thumbnail').tap();
    await page.getByRole('button', { name: /^Use Game Asset/ }).tap();
    await page.getByRole('button', { name: 'Random cover' }).tap();
  };

  await songPage.getByRole('button', { name: /^Drop Music Video/ }).tap();
  // Coming from the song's page, the official video is already selected, so Next can be pressed
  // right away.
  await expect(button(/^Official Music Video/)).toHaveAttribute('aria-pressed', 'true');
  await button('Next').tap();
  await app.getByRole('textbox', { name: 'Title' }).fill('Low Tide, at night');
  await chooseThumbnail();
  await button('Next').tap();
  await expect(app).toContainText('Low Tide, at night');

  await button('UPLOAD').tap();
  await expect(app).toContainText('1 video');
  await expect(button(/Low Tide, at night.*views/)).toBeVisible();
  const streams = () =>
    page.evaluate(async ({ state: path }) => (await import(path)).state.songs.at(-1).streams, MODULES);
  // No week has been played yet, so the upload itself must have added streams.
  expect(await streams()).toBeGreaterThan(600_000);
  await dismissToast(page);

  await button('Create').tap();
  // A song gets one official video. The type is marked as made, and the second video is a lyric
  // video.
  await expect(button(/^Official Music Video Already made/)).toBeVisible();
  await button(/^Lyric Video/).tap();
  await button('Next').tap();
  await chooseThumbnail();
  await button('Next').tap();
  // Two weeks from week 1 is week 3, the release week expected at the end.
  await app.getByRole('slider', { name: 'Schedule Release' }).fill('2');
  await button('SCHEDULE').tap();
  await expect(page.getByText(/^Video drops on/)).toBeVisible();
  await dismissToast(page);

  // The first Escape closes the app and uncovers the song's page, and the second leaves that page
  // too.
  await page.keyboard.press('Escape');
  await expect(songPage).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Home' }).tap();
  // The scheduled video comes out in week 3, and week 4 gives it more time to gather views.
  for (const week of [2, 3, 4]) await playWeek(page, week);
  const videos = await page.evaluate(async ({ state: path }) => {
    const { state } = await import(path);
    // Exact views aren't fixed, so they are reduced to whether more than 10,000 people watched.
    return (state.videos as { title: string; views: number; releasedWeek: number }[]).map(
      ({ title, views, releasedWeek }) => ({ title, releasedWeek, isWatched: views > 10_000 }),
    );
  }, MODULES);
  // The newest video stands first. No title was typed for the second one, so it bears the song's
  // title and its type.
  expect(videos).toEqual([
    { title: 'Low Tide (Lyric Video)', releasedWeek: 3, isWatched: true },
    { title: 'Low Tide, at night', releasedWeek: 1, isWatched: true },
  ]);
});
