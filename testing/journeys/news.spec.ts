/*
 * Follows one chart story from the empty news page to the saved stories of a reopened career. Two
 * weeks are played to get headlines, one story is saved on its own page and another in the list,
 * and both must outlast leaving the app. The headline read from the first card identifies the
 * story in the steps after it.
 */
import { expect, test } from './journey';
import { enjoyCelebrations, leaveApp, openCareer, playWeek, returnTo } from './player';

test('the player reads what the charts made of the week, and keeps the story', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await enjoyCelebrations(page);
  const news = page.locator('#view-news');
  const menu = page.getByRole('navigation', { name: 'Main' });

  const openNews = async () => {
    await menu.getByRole('button', { name: 'Social' }).tap();
    await page.getByRole('button', { name: /^Corvanta News/ }).tap();
  };
  await openNews();
  await expect(news).toContainText('Advance a week to see the latest chart reports.');
  await news.getByRole('button', { name: 'Back', exact: true }).tap();

  await menu.getByRole('button', { name: 'Home' }).tap();
  await playWeek(page, 2);
  await openNews();
  const headline = await news.getByRole('article').first().locator('[dir=auto]').first().innerText();
  // The place is fixed at 3, so a change in the chart result fails here and not in a later step.
  expect(headline).toMatch(/^.+: “.+” reaches #3 this week$/);
  await news.getByRole('button', { name: headline }).first().tap();

  const article = page.locator('#view-news-article');
  await expect(article.getByRole('heading', { level: 1 })).toHaveText(headline);
  await expect(article).toContainText(/Chart position\s*\d/);
  await article.getByRole('button', { name: '☆ Save article' }).tap();
  await article.getByRole('button', { name: '★ Saved' }).waitFor();
  await article.getByRole('button', { name: '← Back to News' }).tap();

  await expect(news).toContainText('3 stories');
  await news.getByRole('listitem').getByRole('button', { name: 'Save article' }).first().tap();
  await news.getByRole('button', { name: headline }).first().tap();
  await article.getByRole('button', { name: '← Back to News' }).tap();
  await news.getByRole('searchbox', { name: 'Search news' }).fill('nobody sings this');
  await expect(news).toContainText('No stories match that search.');

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await openNews();
  // One story was saved in the article and one in the list. Had the second tap hit the same story,
  // the count could not be 2.
  await news.getByRole('tab', { name: 'Saved · 2' }).tap();
  await expect(news.getByRole('article')).toHaveCount(2);
  await expect(news).toContainText(headline);
});
