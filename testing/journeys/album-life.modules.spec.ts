/*
 * Makes an EP in the project creator, releases it, plays two weeks and then sells it again as a
 * deluxe edition with three more songs. Songs are not recorded in the studio but written into the
 * state by a helper, which runs once before each edition. At the end the state itself is read, to
 * see that both editions are out and which of them has debut streams.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, openCareer, playWeek } from './player';

const MODULES = {
  state: '/src/core/state.ts',
  song: '/src/core/record/song.ts',
  page: '/src/core/page.ts',
};

/** Adds recorded songs, and money for their release. */
const record = (page: Page, titles: readonly string[]) =>
  page.evaluate(
    async ([modules, titles]) => {
      const { state } = await import(modules.state);
      const { makeSong } = await import(modules.song);
      const known = { genre: 'Pop', artist: state.name, coverArt: null, quality: 78 };
      // New songs go in front, in the order given. After the second call the list begins with
      // Spring Tide, Neap and Undertow, followed by the older three.
      state.songs = [...titles.map((title) => makeSong({ ...known, title })), ...state.songs];
      // These figures are set, not added: the second call brings cash back to 200,000 whatever has
      // been spent.
      Object.assign(state, { cash: 200_000, fans: 30_000, buzz: 600 });
      // The state was changed behind the screen's back, so the screen is told to draw itself
      // again.
      (await import(modules.page)).updateUI();
    },
    [MODULES, titles] as const,
  );

test('recorded songs become an album, come out, and are sold once more as a deluxe edition', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await record(page, ['Ebb', 'Flow', 'Slack']);
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).first().tap();
  // Looked up within the navigation, because "Studio" alone would also match the button "Studio
  // actions".
  const studio = () => page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Studio' });

  await studio().tap();
  await tap('Studio actions');
  await tap('New Project');
  await page.locator('#pc-title').fill('Low Water');
  await tap(/^EP/);
  await tap('Add Cover');
  await page
    .getByRole('button', { name: /artwork/i })
    .first()
    .tap();
  // Counted from zero, so this is the fourth button in the dialog. A button added before it would
  // change what is tapped.
  await page.getByRole('dialog').getByRole('button').nth(3).tap();
  await tap('Next');
  for (const title of ['Ebb', 'Flow', 'Slack']) await tap(title);
  await tap('Lead single: Flow');
  await tap('Next');
  await tap('Next');
  await tap('Compile Project');

  const album = page.locator('#view-project-detail');
  await expect(album).toContainText('Ready for release');
  await dismissToast(page);
  await tap('Open release setup');
  await tap('Surprise drop');
  await tap('Yes, release now');
  await tap('Continue');
  await expect(album).toContainText('Released');
  // By the list of all albums, and the Studio.
  await page.goBack();
  await page.goBack();
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Home' }).tap();
  await playWeek(page, 2);
  await playWeek(page, 3);

  // Recorded only now, so that the first edition could not include them.
  await record(page, ['Spring Tide', 'Neap', 'Undertow']);
  await studio().tap();
  await tap(/^Top Album/);
  await tap('Create deluxe');
  await tap('Create ($5,000)');
  await expect(album).toContainText('Low Water (Deluxe)');
  await dismissToast(page);
  // Without the exact name, any button with "add" somewhere in its name would match too.
  await album.getByRole('button', { name: 'Add', exact: true }).tap();
  for (const title of ['Spring Tide', 'Neap', 'Undertow']) await tap(title);
  await tap('Confirm Selection');
  await expect(album).toContainText('Ready for release');
  await dismissToast(page);
  await tap('Open release setup');
  await tap('Surprise drop');
  await tap('Yes, release now');
  await tap('Continue');

  const albums = await page.evaluate(async ({ state: path }) => {
    const { state } = await import(path);
    // A project without debut streams counts as 0 and so gives false. Plain values are returned,
    // since the result has to be copied out of the page.
    return state.projects.map(({ title, status, officialDebutStreams = 0 }: Record<string, unknown>) => [
      title,
      status,
      Number(officialDebutStreams) > 0,
    ]);
  }, MODULES);
  // The newest project comes first. The first edition has lived through weeks 2 and 3 and has its
  // debut figure, while no week has been played since the deluxe edition came out.
  expect(albums).toEqual([
    ['Low Water (Deluxe)', 'released', false],
    ['Low Water', 'released', true],
  ]);
});
