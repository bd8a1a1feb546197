/*
 * Takes one EP from planning through its release to the end of its first weeks on the game's own
 * screens. Songs, money and fans are put straight into the state inside the page, then the journey
 * taps like a player, and a last look into the state checks the debut figures. The steps build on
 * each other: pre-save is refused until a date is set, and the weeks played later must match the
 * wait of two weeks chosen here.
 */
import { expect, test } from './journey';
import { enjoyCelebrations, openCareer, playWeek } from './player';

/**
 * The paths travel to the page as an argument, because a function given to evaluate runs in the
 * browser and can't see the constants of this file.
 */
const MODULES = {
  state: '/src/core/state.ts',
  song: '/src/core/record/song.ts',
  project: '/src/core/record/project.ts',
  page: '/src/core/page.ts',
};

test('an album is prepared, comes out on its date and has its first week', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(async (modules) => {
    const { state } = await import(modules.state);
    const { makeSong } = await import(modules.song);
    const { makeProject } = await import(modules.project);
    const { open } = await import(modules.page);
    const album = makeProject({ title: 'Low Water', type: 'EP', genre: 'Pop', coverArt: null });
    // The album's id in each song ties the three of them to the EP.
    const track = { quality: 80, genre: 'Pop', artist: state.name, coverArt: null, project: album.id };
    state.songs.push(...['Ebb', 'Flow', 'Slack'].map((title) => makeSong({ ...track, title })));
    state.projects.push(album);
    Object.assign(state, { fans: 40_000, buzz: 900, cash: 5_000 });
    open('openAlbumReleaseSetup', { id: album.id });
  }, MODULES);

  const setup = page.locator('#view-album-release-setup');
  await setup.getByRole('button', { name: 'Enable pre-save' }).tap();
  await expect(page.locator('#toast-container')).toContainText('Schedule It First');
  await setup.getByRole('button', { name: 'Schedule album drop' }).tap();
  // A single tap from 51 makes it 52, where the button is disabled. It must keep the focus all the
  // same, or a keyboard player would lose their place.
  await page.getByLabel('Weeks until release').fill('51');
  const later = page.getByRole('button', { name: 'A week later' });
  await later.tap();
  await expect(later).toBeDisabled();
  await expect(later).toBeFocused();
  await page.getByLabel('Weeks until release').fill('2');
  // A new career stands in week 1, so a wait of 2 gives week 3.
  await expect(page.locator('#ars-schedule-preview')).toContainText(/Week 3/);
  await page.getByRole('button', { name: 'Confirm release date' }).tap();
  await expect(setup).toContainText(/Week 3/);
  await setup.getByRole('button', { name: 'Enable pre-save' }).tap();
  await expect(setup).toContainText('Pre-save enabled');
  await setup.getByRole('button', { name: 'Back', exact: true }).tap();

  await playWeek(page, 2);
  // This week is started by hand, since it leads into the release dialog, which has to be read and
  // closed.
  await page.getByRole('button', { name: 'Next Week' }).tap();
  const news = page.getByRole('dialog', { name: 'Release Successful' });
  await expect(news).toContainText('Low Water');
  await news.getByRole('button', { name: 'Continue' }).tap();
  // The week's summary was waiting behind the celebration. Nobody has played the album yet, which is no failure.
  await expect(page.locator('#summary-top-streams')).toHaveText('0 streams this week');
  // Each dot opens its own ring.
  for (const ring of ['Career Pulse', 'Audience', 'Revenue Breakdown', 'Stream Breakdown']) {
    const dot = page.getByRole('button', { name: ring });
    await dot.tap();
    await expect(dot).toHaveAttribute('aria-current', 'true');
  }
  await page.getByRole('button', { name: 'Continue Career' }).tap();
  await playWeek(page, 4);

  const debut = await page.evaluate(async ({ state: path }) => {
    const { state } = await import(path);
    const [{ status, releasedWeek, officialDebutWeek, officialDebutStreams }] = state.projects;
    // Only the songs' debuts are added up, because other events of the week may change their streams.
    const first = state.songs.reduce(
      (sum: number, song: { officialDebutStreams: number }) => sum + song.officialDebutStreams,
      0,
    );
    // The comparison alone would also hold for 0 and 0, so the sum has to be above zero too.
    return { status, releasedWeek, officialDebutWeek, isWhole: officialDebutStreams === first && first > 0 };
  }, MODULES);
  expect(debut).toEqual({ status: 'released', releasedWeek: 3, officialDebutWeek: 3, isWhole: true });
});
