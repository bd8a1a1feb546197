/*
 * Plays the game's video app in a real page, as a player with a phone would. The first journey
 * posts a clip from a song's page and checks that a caption typed before the game was closed is
 * gone. The second fills the career with 400 clips, swipes through the feed, then empties it from
 * the profile. Both put their data straight into the running game's state through its own modules
 * and do the rest by taps. The steps build on each other, so each needs the view that the one
 * before it left open.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, leaveApp, openCareer, returnTo } from './player';

const ARTIST = 'Ida Marlow';
const TITLE = 'Low Tide';

const feed = (page: Page) => page.getByRole('region', { name: 'For You' });
/**
 * A plain string must match the whole name, because "Delete" would otherwise also find "Delete all
 * posts". A pattern sets its own limits, and Playwright ignores "exact" for it.
 */
const tap = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .first()
    .tap();

/** An artist with one song that people listen to. */
async function openSongPage(page: Page): Promise<void> {
  // The function runs in the browser, where the constants of this file don't exist, so title and
  // picture are handed over as arguments. Importing by path gives the module that the game itself
  // runs on, so a change to its state is a change to the career.
  await page.evaluate(
    async ([title, chart]) => {
      const { state } = await import('/src/core/state.ts' as string);
      const { open } = await import('/src/core/page.ts' as string);
      const { makeSong } = await import('/src/core/record/song.ts' as string);
      const song = state.songs.find((each: { title: string }) => each.title === title);
      // The journey comes here twice, before and after the game is closed. A song that is still
      // there is used again, so the title stays unique and the lookup below can't meet two of
      // them.
      if (!song) {
        const figures = { streams: 2_000_000, weeklyStreams: 300_000, prevWeeklyStreams: 300_000 };
        const out = { status: 'released', releasedWeek: 1, hasDigital: true, coverArt: chart, ...figures };
        state.songs.push(makeSong({ title, quality: 80, genre: 'Pop', artist: state.name, ...out }));
        Object.assign(state, { fans: 200_000, buzz: 900, careerLevel: 8 });
      }
      // The song is looked up again because "song" is still undefined when it was only just made,
      // and its id comes from makeSong.
      open('showSongDetails', { id: state.songs.find((each: { title: string }) => each.title === title).id });
    },
    [TITLE, 'assets/charts/charts(1).jpg'] as const,
  );
  await expect(page.locator('#view-track-detail')).toBeVisible();
}

test('a clip for a song is posted, and one that was not is gone after the game was closed', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  await openCareer(page, ARTIST);
  await openSongPage(page);
  await tap(page, /^Create ClipTok Video/);

  // The phone ends the game before the clip is posted.
  const caption = page.getByRole('textbox', { name: 'Caption' });
  await caption.fill('Sing it back to me');
  await leaveApp(page);
  await returnTo(page, ARTIST);
  await dismissToast(page);
  await openSongPage(page);
  await tap(page, /^Create ClipTok Video/);
  // The locator is resolved anew at each use, so it finds the new text field after the reload.
  await expect(caption).toHaveValue('');
  await caption.fill('Sing it back to me');
  // The button adds a space and a "#" to what is already typed, and keeps the caption.
  await tap(page, '# HASHTAGS');
  await expect(caption).toHaveValue('Sing it back to me #');
  await tap(page, 'Dance');
  await tap(page, 'Use its cover');

  await tap(page, 'POST');

  // Whether a clip goes viral isn't fixed here, so either heading counts as posted.
  await expect(page.getByText(/^(Viral Clip!|ClipTok Posted)$/)).toBeVisible();
  await expect(feed(page)).toContainText(`Sing it back to me # 🎵 ${TITLE}`);
  await tap(page, 'Back');
  await expect(page.locator('#view-track-detail')).toBeVisible();
});

test('the feed goes from clip to clip through hundreds, and the player can delete them all', async ({
  page,
}) => {
  await openCareer(page, ARTIST);
  await page.evaluate(async () => {
    const { state } = await import('/src/core/state.ts' as string);
    const { open } = await import('/src/core/page.ts' as string);
    // Ids and captions count from 1, so the clip at index 0 is "Clip 1." and id 200 lies in the
    // middle, with neighbours on both sides.
    state.tiktokVideos = Array.from({ length: 400 }, (_, place) => ({
      id: place + 1,
      user: state.name,
      handle: 'HerOldName',
      caption: `Clip ${place + 1}.`,
      cover: 'assets/charts/charts(1).jpg',
      views: 900,
      likes: 20,
      comments: 1,
      shares: 2,
      releasedWeek: 1,
    }));
    open('openClip', { id: 200 });
  });
  const clip = (which: number) => feed(page).getByText(`Clip ${which}.`, { exact: true });
  await expect(clip(200)).toBeInViewport();
  await expect(feed(page)).toContainText('@HerOldName');
  // A photo of the player's own stands alone: no crowd before it, and no microphone.
  await expect(feed(page).locator('title')).toHaveCount(0);
  // The clips beside the first one are drawn a moment later. Before that, there is nothing to swipe to.
  await expect(feed(page).getByRole('article')).toHaveCount(5);
  // This is more than half a screen, so the feed should settle on the next clip and not fall back
  // to 200. A remainder of 0 below means that it rests exactly on a clip's edge.
  await feed(page).evaluate((view) => view.scrollBy(0, 0.7 * view.clientHeight));
  await expect(clip(201)).toBeInViewport({ ratio: 1 });
  await expect.poll(() => feed(page).evaluate((view) => view.scrollTop % view.clientHeight)).toBe(0);
  await expect(feed(page).getByRole('article')).toHaveCount(5);

  // While the player looks at the profile, somebody else posts a clip for them.
  await tap(page, 'Home');
  await expect(clip(1)).toBeInViewport();
  await tap(page, 'Profile');
  await page.evaluate(async () => {
    const { state } = await import('/src/core/state.ts' as string);
    // The copy needs an id of its own, or two clips would share id 1. It goes to the front, where
    // Home begins, so Home has to show it in place of clip 1.
    state.tiktokVideos.unshift({ ...state.tiktokVideos[0], id: 'dance', caption: 'Clip 0.' });
  });
  await tap(page, 'Home');
  await expect(clip(0)).toBeInViewport();

  await tap(page, 'Profile');
  // 401 clips with 20 likes each make 8,020, shown as 8.0K.
  await expect(page.getByText('8.0K')).toBeVisible();
  await tap(page, 'More');
  await tap(page, 'Delete all posts');
  await expect(page.getByText('This will permanently remove all 401 of your ClipTok posts.')).toBeVisible();
  await tap(page, 'Delete');
  await expect(page.getByText('Post your first ClipTok')).toBeVisible();
  await tap(page, 'Home');
  await expect(page.getByText('Your FYP is empty')).toBeVisible();
  // Only the profile leads out of the empty app.
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeHidden();
  await tap(page, 'Profile');
  await tap(page, 'Back');
  await expect(page.getByRole('navigation', { name: 'ClipTok navigation' })).toBeHidden();
});
