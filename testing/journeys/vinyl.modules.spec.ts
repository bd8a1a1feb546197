/*
 * Plays one life of a vinyl edition in the browser. The career is first replaced from inside the
 * page by a rich one, and from then on nearly everything happens by taps: design, tracklist, price
 * and quantity in the studio, then the edition's own page, a week of sales, a repress and the
 * release of its exclusive song. The steps lean on each other, so each starts on the screen that
 * the one before left open.
 */
import { expect, test } from './journey';
import { createCareer, dismissToast, enjoyCelebrations, openWholeGame } from './player';

/**
 * The imports run in the browser, so these are addresses on the game's server and not paths beside
 * this file. They are passed to `evaluate` as an argument because a function sent to the page
 * cannot see the constants here.
 */
const MODULES = { state: '/src/core/state.ts', showcase: '/testing/showcase.ts', page: '/src/core/page.ts' };

test('an album is pressed with a song that is only on it, sells out, is pressed again, and the song is set free', async ({
  page,
}) => {
  await openWholeGame(page);
  await createCareer(page, 'Ida Marlow');
  const [album, bonus] = await page.evaluate(async (modules) => {
    const [{ state }, { richCareer }, { updateUI, open }] = await Promise.all(
      [modules.state, modules.showcase, modules.page].map((path) => import(path)),
    );
    const { songs, projects, week, date } = richCareer();
    const out = projects.find(({ status }: { status: string }) => status === 'released');
    // The bonus must be unreleased and on no project, or it could be neither exclusive to the
    // record nor uploaded as a single at the end.
    const free = songs.find(
      ({ status, project }: { status: string; project: unknown }) => status === 'unreleased' && !project,
    );
    // The fields are written into the live state object, so modules that already hold it see them.
    // The empty `merch` matters later: the edition made here becomes its first entry.
    Object.assign(state, {
      songs,
      projects,
      week,
      date,
      merch: [],
      fans: 900_000,
      buzz: 4_000,
      cash: 300_000,
    });
    updateUI();
    open('showProjectDetails', { id: out.id });
    return [out.title, free.title];
  }, MODULES);
  await enjoyCelebrations(page);
  await dismissToast(page);

  await page.getByRole('button', { name: /^Press vinyl/ }).tap();
  const studio = page.locator('#view-vinyl-studio');
  await studio.getByRole('button', { name: /^Splatter Vinyl/ }).tap();
  await studio.getByRole('button', { name: 'Build physical tracklist' }).tap();
  await studio.getByRole('listitem').filter({ hasText: bonus }).getByRole('button', { name: 'Add' }).tap();
  await expect(studio.getByText('VINYL EXCLUSIVE')).toBeVisible();
  // Whoever uses keys goes with the song to the other side.
  const turn = studio.getByRole('button', { name: `Move ${bonus} to the next side` });
  await expect(turn).toHaveText('A');
  await turn.press('Enter');
  await expect(turn).toHaveText('B');
  await expect(turn).toBeFocused();
  await studio.getByRole('button', { name: 'Plan manufacturing' }).tap();

  // Digit by digit, as people type: the usual price may not get between them.
  const price = studio.getByLabel(/^Dollars/);
  // Two Backspaces from the end must leave nothing, so the suggested price has to be two
  // characters long.
  await price.press('End');
  await price.press('Backspace');
  await price.press('Backspace');
  await expect(price).toHaveValue('');
  await price.pressSequentially('55.5');
  await price.press('Enter');
  await expect(price).toHaveValue('55.5');
  await studio.getByRole('button', { name: '100', exact: true }).tap();
  await studio.getByRole('button', { name: 'Manufacture for $3,000' }).tap();
  const hub = page.locator('#view-vinyl-editions');
  await expect(hub).toContainText('0 sold · 100 in stock · $0 revenue');
  await hub.getByRole('button', { name: /First Pressing/ }).tap();

  const record = page.locator('#view-openVinylEdition');
  await expect(record).toContainText(`${album} — First Pressing`);
  await expect(record).toContainText('100 copies remaining');
  // To all records of the album, to the album, to the list of all albums, and to the Studio.
  for (const view of ['vinyl-editions', 'project-detail', 'full-list', 'songs']) {
    await page.goBack();
    // Waiting for each view keeps the next step back from starting before this one has landed.
    await expect(page.locator(`#view-${view}`)).toBeVisible();
  }
  await dismissToast(page);
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Home' }).tap();
  await page.getByRole('button', { name: 'Next Week' }).tap();
  await page.getByRole('button', { name: 'Continue Career' }).tap();
  await page.evaluate(
    async ([state, path]) => {
      const { open } = await import(path!);
      // `merch` was emptied at the start, so its first entry is the edition pressed above. The
      // import returns the module that the page already runs, not a fresh copy.
      open('openVinylEdition', { id: (await import(state!)).state.merch[0].id });
    },
    [MODULES.state, MODULES.page],
  );

  await record.getByRole('button', { name: 'Restock / repress' }).tap();
  const card = page.getByRole('dialog');
  await card.getByRole('button', { name: '250 copies' }).tap();
  // Exactly the 250 new copies may remain, so the week before must have sold all 100 of the first
  // pressing.
  await expect(record).toContainText('Pressing #2 · 250 copies remaining');
  await page.waitForTimeout(400);
  await record.getByRole('button', { name: 'Upload' }).tap();
  await card.getByRole('button', { name: /^Standalone single/ }).tap();
  await expect(record).toContainText('DIGITAL · Standalone single');
  const streams = await page.evaluate(
    async ([path, title]) => {
      const { state } = await import(path!);
      const song = state.songs.find((each: { title: string }) => each.title === title);
      return [song.status, song.streams];
    },
    [MODULES.state, bonus],
  );
  // No week is played after the upload, so the song is out but has no streams yet.
  expect(streams).toEqual(['released', 0]);
});
