/*
 * Follows a hit single through the iMusic store, from the weekly chart to the plaque its sales
 * bring, and then plays the part of a phone shell that has a tab bar of its own. The first journey
 * puts the song straight into the running game and walks the store with taps and the browser's way
 * back, so each step counts on the screen that the step before it left open. The second records
 * what the page tells the shell and calls the page's global functions as the shell would.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { enjoyCelebrations, openCareer, playWeek } from './player';

/**
 * The paths go into the page as data and are imported there, so the journey changes the same state
 * that the running game uses. An import at the top of this file would load a separate copy in
 * Node.
 */
const MODULES = {
  state: '/src/core/state.ts',
  song: '/src/core/record/song.ts',
  page: '/src/core/page.ts',
};

/** Puts a song into the career that everyone streams this week. */
const releaseHit = (page: Page, title: string) =>
  page.evaluate(
    async ({ modules, title }) => {
      const [{ state }, { makeSong }, { updateUI }] = await Promise.all(
        [modules.state, modules.song, modules.page].map((path) => import(path)),
      );
      // The chart is expected to show 7.2M downloads for these weekly streams, which is 0.8% of
      // 900 million. Whoever changes this number has to change the pattern below too.
      const out = { status: 'released', releasedWeek: 1, streams: 5_000_000, weeklyStreams: 900_000_000 };
      state.songs.push(
        makeSong({ title, quality: 70, genre: 'Pop', artist: state.name, coverArt: null, ...out }),
      );
      updateUI();
    },
    { modules: MODULES, title },
  );

const social = (page: Page) =>
  page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' });

test('a single is found in the store with its price and reviews, and what it sells there brings a plaque', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await social(page).tap();
  const iMusic = page.getByRole('button', { name: /^iMusic/ });
  await expect(iMusic).toContainText('Digital Sales$0Revenue');
  await releaseHit(page, 'Low Water');

  await iMusic.tap();
  await page.getByRole('button', { name: 'Charts', exact: true }).tap();
  const chart = page.getByRole('list', { name: /^iMusic Weekly Top 50/ });
  const first = chart.getByRole('listitem').first();
  await expect(first).toContainText(
    /Low Water.*YOU.*Ida Marlow.*7\.2M estimated weekly downloads.*\$\d\.\d\d/,
  );
  // The first button of the row leaves for the song's own page, so the last one has to be tapped
  // before it.
  await first.getByRole('button').last().tap();
  await first.getByRole('button').first().tap();
  await expect(page.getByRole('heading', { name: 'Low Water' })).toBeVisible();
  await page.getByRole('tab', { name: 'Reviews' }).tap();
  const reviews = page.getByRole('list', { name: 'What listeners say' }).getByRole('listitem');
  await expect(reviews).toHaveCount(5);
  await expect(reviews.first()).toContainText(/^@\w+/);

  // One step back leads from the song to the chart, and two more lead out of the store to where
  // the main navigation can be tapped.
  await page.goBack();
  await expect(chart).toBeVisible();
  await page.goBack();
  await page.goBack();
  const main = page.getByRole('navigation', { name: 'Main' });
  await main.getByRole('button', { name: 'Home' }).tap();
  await playWeek(page, 2);
  await page.evaluate(async (modules) => {
    const [{ state }, { open }] = await Promise.all(
      [modules.state, modules.page].map((path) => import(path)),
    );
    // Two screens are opened on top of each other, so the first step back must uncover the track's
    // details. The hit is `songs[0]` only as long as no other song stands before it, because
    // `releaseHit` adds at the end.
    open('showSongDetails', { id: state.songs[0].id });
    open('renderITunesSongPage', { id: state.songs[0].id });
  }, MODULES);
  // Accepts 40,000 to 49,999. The anchors keep out longer numbers such as 140,000.
  await expect(
    page
      .getByRole('definition')
      .filter({ hasText: /^4\d,\d{3}$/ })
      .first(),
  ).toBeVisible();
  await page.goBack();
  await expect(page.locator('#view-track-detail')).toBeVisible();
  await page.goBack();
  await main.getByRole('button', { name: 'Home' }).tap();

  // The plaques of a week are hung before the store counts it.
  await page.getByRole('button', { name: 'Next Week' }).tap();
  await expect(page.locator('#view-summary')).toContainText(/Low Water\s*is now Certified/);
});

test("the tabs of a phone's own bar lead through the store, as long as it is open", async ({ page }) => {
  // Has to be registered before the career is opened, so that the page finds the handler as soon
  // as it loads. Messages of other platforms are dropped.
  await page.addInitScript(() => {
    const told: object[] = [];
    const postMessage = (message: { platform?: string }) =>
      message.platform === 'imusic' && told.push(message);
    Object.assign(window, { told, webkit: { messageHandlers: { cvtTunix: { postMessage } } } });
  });
  // Reading empties the list, so each call returns just what was told since the last one.
  const told = () =>
    page.evaluate(() =>
      (window as never as { told: { show: boolean; tab: string }[] }).told
        .splice(0)
        .map(({ show, tab }) => `${show} ${tab}`),
    );
  // The name of the global function is put together here: `Ready` calls `cvtIMusicNativeReady`.
  const shellSays = (name: 'Ready' | 'Action', tab?: string) =>
    page.evaluate(
      ([call, tab]) => (window as never as Record<string, (tab?: string) => void>)[call!]!(tab),
      [`cvtIMusicNative${name}`, tab],
    );

  await openCareer(page, 'Ida Marlow');
  // The store isn't open yet, so this must lead nowhere: the messages checked below begin with
  // `true home`, not with the profile.
  await shellSays('Action', 'profile');
  await social(page).tap();
  await page.getByRole('button', { name: /^iMusic/ }).tap();
  const tabs = page.getByRole('navigation', { name: 'iMusic' });
  await expect(tabs).toBeVisible();
  await shellSays('Ready');
  await expect(tabs).toBeHidden();
  await shellSays('Action', 'chart');
  await shellSays('Action', 'profile');
  await expect(page.getByText('Verified Artist')).toBeVisible();
  await page.getByRole('button', { name: 'Charts', exact: true }).tap();
  await expect(page.getByRole('heading', { name: 'Hot Singles' })).toBeVisible();
  expect(await told()).toEqual(['true home', 'true profile', 'true home']);
  await page.goBack();
  await page.goBack();
  await expect(page.locator('#view-social')).toBeVisible();
  // Going back may also tell of tabs that are shown, so those are left out. That the bar must go
  // is told exactly once.
  expect((await told()).filter((message) => message.startsWith('false'))).toHaveLength(1);
});
