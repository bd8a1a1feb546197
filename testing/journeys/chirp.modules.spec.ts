/*
 * Covers Chirp in three separate careers: everyday posting with a scheduled post, the way from an
 * insult to a successful appeal, and what a star can buy and found. Where ordinary play would take
 * too long or depend on luck, the tests import the game's modules in the page and set followers,
 * money, comments or chance directly. What the player does then goes through the interface, and
 * the first and the last test leave the app to see what was kept.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, leaveApp, openCareer, openChirp, playWeek, returnTo } from './player';

const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().tap();

/**
 * Leaves the editor open with the text in it, so that the caller can post it or schedule it.
 */
async function write(page: Page, text: string) {
  await tap(page, 'New Chirp');
  await page.getByRole('textbox', { name: 'Your Chirp' }).fill(text);
}

test('a player posts, likes, answers and plans a post that comes once, in its week', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await openChirp(page);
  const feed = page.getByRole('article');

  await write(page, 'First night in the city 🌃');
  // Must match exactly, since a partial match would also accept names such as "Post your reply".
  await page.getByRole('button', { name: 'Post', exact: true }).tap();
  const own = feed.filter({ hasText: 'First night in the city 🌃' });
  await expect(own).toBeVisible();

  const welcome = feed.filter({ hasText: 'Welcome to Chirp!' });
  const like = welcome.getByRole('button', { name: /^Like/ });
  await expect(like).toHaveAttribute('aria-pressed', 'false');
  // Read before the tap, so that the new number can be compared: 12 has to become 13. This works
  // only while the count is written out in digits.
  const before = await like.innerText();
  await like.tap();
  await expect(like).toHaveAttribute('aria-pressed', 'true');
  await expect(like).toHaveText(String(Number(before) + 1));

  await welcome.getByRole('button', { name: /^Reply/ }).tap();
  await tap(page, 'Post your reply');
  await page.getByRole('textbox', { name: 'Your reply' }).fill('Glad to be here');
  await page.getByRole('button', { name: 'Post', exact: true }).tap();
  const thread = page.getByRole('region', { name: 'Replies' });
  await expect(thread.getByRole('listitem')).toContainText('@System Glad to be here');
  await tap(page, 'Back');
  // An answer is a post as well and has to appear in the feed, not only below the post it belongs
  // to.
  await expect(feed.filter({ hasText: '@System Glad to be here' })).toBeVisible();

  await write(page, 'Wait for it');
  await tap(page, 'Schedule');
  await tap(page, /^In 1 week/);
  await expect(page.getByRole('status').filter({ hasText: 'Chirp Scheduled' })).toBeVisible();
  // The app is left before the week has come, so the plan must have been stored and not just
  // remembered by the open page.
  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await playWeek(page, 2);
  await openChirp(page);
  // The career starts in week 1, and a post planned for one week later is due in week 2. A count
  // of 1 rules out that it is missing and that it came twice.
  await expect(feed.filter({ hasText: 'Wait for it' })).toHaveCount(1);
  await expect(own).toBeVisible();

  await write(page, 'Lemons');
  await page.getByRole('button', { name: 'Post', exact: true }).tap();
  // As weeks do. Nobody discusses a single word, and the feed says so before the post is opened.
  await page.evaluate(async (path) => {
    // The newest post stands at the front of the list. Its counter says 8, but the button must
    // announce 1, so the label can't simply repeat the counter. Opening the profile afterwards
    // draws the post anew.
    (await import(path)).state.posts[0].stats.comments = 8;
  }, '/src/core/state.ts');
  await page
    .getByRole('navigation', { name: 'Chirp navigation' })
    .getByRole('button', { name: 'Profile' })
    .tap();
  await expect(feed.filter({ hasText: 'Lemons' }).getByRole('button', { name: 'Reply, 1' })).toBeVisible();
});

test('who insults is warned, then suspended, appeals and returns', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(
    async ([words, chance]) => {
      // A harmless word joins the banned ones for this page only. It is added in lower case and
      // written below in capitals with an exclamation mark, so the filter has to see past both.
      (await import(words!)).CHIRP_BANNED_WORDS.add('marmalade');
      // Chance always favours the player, so the review team agrees.
      (await import(chance!)).setChance(() => 0.01);
    },
    ['/src/common/banned-words.ts', '/src/core/chance.ts'],
  );
  await openChirp(page);
  const insult = async () => {
    await write(page, 'You MARMALADE!');
    await page.getByRole('button', { name: 'Post', exact: true }).tap();
  };
  // The first two insults bring warnings 1 and 2, each of which has to be dismissed before the
  // next post. The third brings the suspension.
  for (const warning of [1, 2]) {
    await insult();
    await expect(page.getByRole('dialog')).toContainText(`This is warning ${warning} of 2.`);
    await tap(page, 'Understood');
  }
  await insult();
  const app = page.locator('#app-overlay');
  await expect(app).toContainText('Strike 1 of 3.');
  await expect(app).toContainText('3 weeks');

  await tap(page, 'Submit Appeal');
  const appeal = page.getByRole('dialog', { name: 'Submit Appeal' });
  await appeal.getByRole('textbox').fill('It was about breakfast.');
  // The page and the dialog both have a button with this name, so the search is limited to the
  // dialog.
  await appeal.getByRole('button', { name: 'Submit Appeal' }).tap();
  await tap(page, 'Back to Chirp');
  await dismissToast(page);
  // Being able to post again is the proof that the appeal ended the suspension before its three
  // weeks were over.
  await write(page, 'Toast, anyone?');
  await page.getByRole('button', { name: 'Post', exact: true }).tap();
  await expect(page.getByRole('article').filter({ hasText: 'Toast, anyone?' })).toBeVisible();
});

test('a star buys the tick, founds a community and writes there, and finds all of it after a reload', async ({
  page,
}) => {
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(async (path) => {
    // Changes the existing state object instead of replacing it, so the running game sees the
    // values. The money covers the tick for 50,000 and the community for 5,000, with 5,000 left
    // over.
    Object.assign((await import(path)).state, { cash: 60_000, chirpFollowers: 500_000, fans: 12_345 });
  }, '/src/core/state.ts');
  await openChirp(page);
  const navigate = (tab: string) =>
    page.getByRole('navigation', { name: 'Chirp navigation' }).getByRole('button', { name: tab }).tap();
  const answer = (name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true }).tap();
  await write(page, 'First night in the city');
  await page.getByRole('button', { name: 'Post', exact: true }).tap();
  const own = page.getByRole('article').filter({ hasText: 'First night in the city' });
  await expect(own).toBeVisible();
  // A hidden element and one that doesn't exist both pass here. The post itself was awaited above,
  // so the missing tick really belongs to a post that is on screen.
  await expect(own.getByRole('img', { name: 'Verified' })).toBeHidden();

  await navigate('Profile');
  await tap(page, 'Chirp settings');
  await tap(page, /^Get Verified/);
  await answer('Get Verified — $50,000');
  // Nothing is checked here; the light theme is looked for after the reload.
  await page.getByRole('switch', { name: 'White Mode' }).tap();

  await navigate('Groups');
  await expect(page.getByRole('button', { name: 'New Chirp' })).toBeHidden();
  await tap(page, 'Create ($5,000)');
  // The ampersand and the tags must be shown as typed, which the button with the community's name
  // proves at the end.
  await page.getByRole('textbox', { name: 'Community Name' }).fill('Ida & <b>friends</b>');
  await answer('Launch Community');
  await dismissToast(page);
  await tap(page, 'New Post');
  await page.getByRole('textbox', { name: 'Your announcement' }).fill('Album on Friday');
  await answer('Post');
  const announcement = page.getByRole('listitem').filter({ hasText: 'Album on Friday' });
  await expect(announcement).toContainText('@IdaMarlow');
  await tap(page, 'Admin Tools');
  await page.getByText('Only you can post.').tap();
  await expect(page.getByRole('status').filter({ hasText: 'Posting is now Restricted.' })).toBeVisible();

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await openChirp(page);
  await expect(own.getByRole('img', { name: 'Verified' })).toBeVisible();
  await expect(page.locator('#app-overlay [data-theme="light"]')).toBeVisible();
  await navigate('Groups');
  // Name and number of members are matched together in one button, so the count must stand next to
  // this very community.
  await tap(page, /Ida & <b>friends<\/b>.*1.2K members/);
  await expect(announcement).toBeVisible();
});
