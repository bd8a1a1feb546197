/*
 * Reads Webpedia as a player with a career worth an article. A rich career is put into the state,
 * then the journey goes from the artist's own page to the album, the chart records and the
 * timeline, coming back to that page after each. It ends in Forbs, another app that opens in the
 * same overlay.
 */
import { expect, test } from './journey';
import { createCareer, enjoyCelebrations, openWholeGame } from './player';

const MODULES = { state: '/src/core/state.ts', showcase: '/testing/showcase.ts', page: '/src/core/page.ts' };

test('a known artist reads about themselves, their album and their records, and stands on the rich list', async ({
  page,
}) => {
  await openWholeGame(page);
  await createCareer(page, 'Ida Marlow');
  const album = await page.evaluate(async (modules) => {
    const [{ state }, { richCareer }, { updateUI }] = await Promise.all(
      [modules.state, modules.showcase, modules.page].map((path) => import(path)),
    );
    const { songs, projects, chartHistory, week, date } = richCareer();
    // The fans and the 900 million in cash replace what the showcase would give. The money is
    // there for the rich list at the end.
    Object.assign(state, { songs, projects, chartHistory, week, date, fans: 260_000, cash: 900e6 });
    updateUI();
    return projects.find(({ status }: { status: string }) => status === 'released').title;
  }, MODULES);
  await enjoyCelebrations(page);

  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
  await page.getByRole('button', { name: /^Webpedia/ }).tap();

  const app = page.locator('#app-overlay');
  await expect(app.getByRole('heading', { level: 1, name: 'Ida Marlow' })).toBeVisible();
  await app.getByRole('button', { name: 'Search Webpedia' }).tap();
  await app.getByRole('searchbox').fill(album);
  // The name of a result starts with its kind, and `\s*` accepts it with or without a space before
  // the title.
  await app.getByRole('button', { name: new RegExp(`^Project\\s*${album}`) }).tap();
  await expect(app.getByRole('heading', { level: 1, name: album })).toBeVisible();
  await expect(app.getByText('Released project', { exact: true })).toBeVisible();
  await page.goBack();
  // The first step back leaves the album and the second the search, which uncovers the artist's
  // page with its links.
  await page.goBack();

  await app.getByRole('button', { name: 'Chart records' }).tap();
  await expect(app.getByRole('button', { name: /^Most-streamed project/ })).toContainText(album);
  await page.goBack();

  await app.getByRole('button', { name: 'Career timeline' }).tap();
  const years = app.getByRole('group', { name: 'Year' }).getByRole('button');
  // The label is read before the tap, so the heading can be checked without knowing which years
  // the showcase covers.
  const first = await years.last().innerText();
  await years.last().tap();
  await expect(app.getByRole('heading', { level: 1 })).toHaveText(`Career timeline: ${first}`);
  await page.goBack();
  // One way back leads past all choices of a year.
  await expect(app.getByRole('heading', { level: 1 })).toHaveText('Ida Marlow');
  // This step leaves the artist's page, so that the list of apps can be tapped again.
  await page.goBack();

  await page.getByRole('button', { name: /^Forbs/ }).tap();
  await app.getByRole('button', { name: /^Ida Marlow/ }).tap();
  await expect(page.getByRole('dialog')).toContainText('self-made music artist');
});
