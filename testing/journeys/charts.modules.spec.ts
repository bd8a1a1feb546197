/*
 * Puts a single song into a running career and then finds it in each place where charts are shown:
 * the weekly chart, past weeks, a country's chart, the player's history and the Rirezaz app. The
 * song is written straight into the game's state, and from there the test moves by taps only,
 * apart from the change of text size. Each view is reached from the one before, so the steps can't
 * be reordered.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from './journey';
import { openCareer } from './player';

test('a song is followed through the charts, their weeks, its history and the figures', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(
    async ([state, careers]) => {
      // These imports yield the same modules that the game is running, so changing `career.state`
      // here changes the live career. Replacing the whole list leaves one song, and its title
      // can't be confused with another.
      const [career, { song }] = await Promise.all([import(state!), import(careers!)]);
      career.state.songs = [song({ title: '夜明けまで', weeklyStreams: 5_000_000 })];
      career.state.cash = 5_000;
    },
    ['/src/core/state.ts', '/testing/careers.ts'],
  );

  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
  await page.getByRole('button', { name: /^Tally/ }).tap();
  const chart = page.locator('#view-chart-detail');
  await expect(chart.getByRole('heading', { name: 'Hot 100' })).toBeVisible();
  // Rows are higher with larger text.
  await page.evaluate(
    async (path) => (await import(path)).chooseTextSize(120),
    '/src/shell/look/typography.ts',
  );
  await chart.getByRole('button', { name: 'FIND ME' }).tap();
  const row = chart.getByRole('button', { name: /夜明けまで/ });
  // Half the height is added to the top edge: a row at y 300 with a height of 60 has its middle at
  // 330. An element without a box counts as 0 instead of throwing, so the poll below can simply
  // try again.
  const middleOf = async (place: Locator) => {
    const { y, height } = (await place.boundingBox()) ?? { y: 0, height: 0 };
    return y + height / 2;
  };
  // The list itself stays in place while its content scrolls, so its middle is measured once and
  // only the row is measured again and again. With the list's middle at 420, a row at 350 is 70
  // away and passes.
  const middle = await middleOf(chart.locator('.custom-scroll'));
  // Nearer than one row: the rows above may be higher or lower than expected.
  await expect.poll(async () => Math.abs((await middleOf(row)) - middle)).toBeLessThan(100);
  // Scrolling alone isn't enough: the row must also have the focus, so that keyboard and screen
  // reader start from it.
  await expect(row).toBeFocused();
  await row.tap();
  await expect(chart.getByRole('button', { name: 'Open song' })).toBeVisible();

  // Leads to the list of weeks; choosing one there returns to the chart, where the tabs are tapped
  // next.
  await chart.getByRole('button', { name: 'Week 1' }).tap();
  await page
    .locator('#view-chart-weeks')
    .getByRole('button', { name: /Week 1/ })
    .tap();
  await chart.getByRole('tab', { name: 'Albums' }).tap();
  await expect(chart.getByRole('list', { name: 'Tally 200' })).toBeVisible();
  await chart.getByRole('tab', { name: 'Countries' }).tap();
  const countries = page.locator('#view-chart-countries');
  // Three letters in lower case must be enough to find the country.
  await countries.getByRole('searchbox').fill('jap');
  await countries.getByRole('button', { name: /Japan/ }).tap();
  await expect(chart.getByRole('heading', { name: 'Japan' })).toBeVisible();

  await chart.getByRole('button', { name: 'Chart menu' }).tap();
  const menu = page.locator('#view-chart-menu');
  await expect(menu).not.toContainText('Saved chart weeks');
  await menu.getByRole('button', { name: 'My chart history' }).tap();
  const history = page.locator('#view-player-history');
  // The check allows only one matching element, so it also proves that the history holds a single
  // entry.
  await expect(history.getByRole('listitem')).toContainText('夜明けまで');

  await history.getByRole('button', { name: 'Exit charts' }).tap();
  await page.getByRole('button', { name: 'Regional Promotion' }).tap();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('searchbox').fill('jap');
  await sheet.getByRole('button', { name: /Japan/ }).tap();
  // The message names the country by its code, although it was searched for by name.
  await expect(page.getByText('Boosting charts in JP!')).toBeVisible();
  await chart.getByRole('button', { name: 'Exit charts' }).tap();
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
  await page.getByRole('button', { name: /^Rirezaz/ }).tap();
  const app = page.locator('#app-overlay');
  await app.getByRole('button', { name: 'WORLDWIDE SONGS' }).tap();
  // Only the first part of the title is typed, so the search has to find songs by a piece of their
  // name, in Japanese script too.
  await app.getByRole('searchbox').fill('夜明け');
  await app.getByRole('button', { name: /夜明けまで/ }).tap();
  await expect(app).toContainText('Current position');
  await page.goBack();
  // Going back from the song must lead to the search as it was left, not to an empty one.
  await expect(app.getByRole('searchbox')).toHaveValue('夜明け');
});
