/*
 * Leads a conversation on Chirp from both ends: the player answers a reply to their own post, pins
 * the answer, turns replies off and on, and quotes somebody else's post. After a reload the quote
 * and the replies must still be there, and deleting the own post must leave the quote alone. Most
 * steps need the right post to be open, since its menu acts on that post.
 */
import { expect, test } from './journey';
import { dismissToast, leaveApp, openCareer, openChirp, returnTo } from './player';

test('a player talks to those who answer, keeps order, and quotes what others say', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await openChirp(page);
  // Locators search anew each time they are used. That is why `own`, `quote` and `replies` can be
  // defined once and still work after the reload.
  const feed = page.getByRole('article');
  const post = page.locator('#view-chirp-post');
  const replies = post.getByRole('region', { name: 'Replies' }).getByRole('listitem');
  const tap = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).tap();
  // Works only while a post is open, because it starts from that post's own menu.
  const choose = async (option: string) => {
    await post.getByRole('button', { name: 'More' }).tap();
    await page.getByRole('dialog').getByRole('button', { name: option }).tap();
  };

  await tap('New Chirp');
  await page.getByRole('textbox', { name: 'Your Chirp' }).fill('Should I tour next month?');
  await tap('Post');
  const own = feed.filter({ hasText: 'Should I tour next month?' });
  await own.getByRole('button', { name: /^Reply/ }).tap();
  // Exactly one answer must be there, as the tap on its reply button below would fail if there
  // were several.
  await expect(replies).toHaveCount(1);

  await replies.getByRole('button', { name: 'Reply' }).tap();
  await post.getByRole('textbox').fill('You choose the city');
  // Answers have reply buttons of their own, so the last one in the post is taken to send the
  // text.
  await post.getByRole('button', { name: 'Reply', exact: true }).last().tap();
  await expect(replies.first()).toContainText('Ida Marlow You choose the city');
  await expect(post.getByRole('status')).toHaveText('Your reply You choose the city');
  // The player's reply stands first, so the first of these buttons belongs to it.
  await replies
    .getByRole('button', { name: /^Manage/ })
    .first()
    .tap();
  await tap('Pin comment');
  await expect(replies.first()).toContainText('Pinned');

  await choose('Change who can reply');
  await tap('Turn comments off');
  await expect(post).toContainText('Replies are turned off for this post.');
  await choose('Pin to profile');
  // The pin on the profile is checked on the post in the feed, which is reached only by going
  // back.
  await post.getByRole('button', { name: 'Back', exact: true }).tap();
  await expect(own).toContainText('Pinned');

  const answerWelcome = () =>
    feed
      .filter({ hasText: 'Welcome to Chirp!' })
      .getByRole('button', { name: /^Reply/ })
      .tap();
  await answerWelcome();
  await choose('Quote post');
  const comment = page.getByRole('textbox', { name: 'Your comment' });
  await comment.fill('Best welcome ever');
  await tap('Post');
  const quote = feed.filter({ hasText: 'Best welcome ever' });
  // The new post must contain words of the welcome message itself, not just the player's comment.
  await expect(quote).toContainText('Start posting to gain fans.');

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await openChirp(page);
  await expect(quote).toContainText('Start posting to gain fans.');
  await own.getByRole('button', { name: /^Reply/ }).tap();
  await choose('Change who can reply');
  await tap('Turn comments on');
  // The old reply is back, so turning comments off had only hidden it.
  await expect(replies.first()).toContainText('Ida Marlow You choose the city');

  await choose('Delete post');
  // The menu entry and the confirmation have the same name, so the second tap is limited to the
  // alert dialog.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Delete post' }).tap();
  await dismissToast(page);
  // The quote is awaited first. Otherwise the count of 0 could be met by a feed that is still
  // empty.
  await expect(quote).toBeVisible();
  await expect(own).toHaveCount(0);
});
