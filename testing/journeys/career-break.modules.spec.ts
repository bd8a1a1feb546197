/*
 * Plays a career break from its start to the comeback and the song that follows it. The career is
 * seeded with one released song and one that is ready, then four weeks pass while the buzz must
 * stand still, with the app entered anew in between. After that the comeback names the waiting
 * song, which is released and has to show its effect in the week's summary. A second journey
 * damages one section of the same screen and checks that its neighbours still open.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, openCareer, playWeek, returnTo } from './player';

const MODULES = { state: '/src/core/state.ts', song: '/src/core/record/song.ts', page: '/src/core/page.ts' };

/** The artist has one known song, and the next one is ready. */
const becomeKnown = (page: Page) =>
  page.evaluate(async (modules) => {
    // The three names follow the order of the imports below.
    const [{ state }, { makeSong }, { updateUI }] = await Promise.all([
      import(modules.state),
      import(modules.song),
      import(modules.page),
    ]);
    const known = { quality: 74, genre: 'Pop', artist: state.name, coverArt: null, playerOwned: true };
    // The first song is the one chosen for the comeback, so it must stay unreleased until the end.
    // The second one gives the artist an audience that can wait for them.
    state.songs = [
      makeSong({ ...known, title: 'Slack Water', status: 'unreleased' }),
      makeSong({ ...known, title: 'Low Tide', status: 'released', releasedWeek: 1, debutStreams: 90_000 }),
    ];
    // The later checks rest on these numbers: the buzz is frozen at 900, and the fans are counted
    // up from 40,000.
    Object.assign(state, { fans: 40_000, buzz: 900, cash: 40_000 });
    updateUI();
  }, MODULES);

test('an artist steps back, the world waits, and they return to it with a new song', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await becomeKnown(page);
  const nav = page.getByRole('navigation', { name: 'Main' });
  await nav.getByRole('button', { name: 'World' }).tap();
  await page.locator('#view-world').getByRole('button', { name: 'Career Evolution' }).tap();
  const hub = page.locator('#view-career-evolution');
  await expect(hub).toContainText('Active Era');
  await hub.getByRole('button', { name: 'Break', exact: true }).tap();
  await hub.getByRole('button', { name: /^Short Reset/ }).tap();
  await page.getByRole('button', { name: 'START 4-WEEK BREAK' }).tap();
  // Nothing has been played yet, so all 4 weeks remain and 0% is done.
  await expect(hub).toContainText('4 weeks remaining · 0% complete · buzz frozen at 900');
  await dismissToast(page);
  await hub.getByRole('button', { name: 'Back', exact: true }).tap();
  await nav.getByRole('button', { name: 'Home' }).tap();

  // Three of the four weeks, as the career starts in week 1. The buzz would have moved by now if
  // the break didn't hold it.
  for (const week of [2, 3, 4]) await playWeek(page, week);
  await expect(page.locator('#buzz-circle-val')).toHaveText('900');
  // Entering the career again in the middle of the break shows that the break is part of what is
  // saved.
  await returnTo(page, 'Ida Marlow');
  // Week 5 is the fourth week away. It ends the break, and the comeback can be planned.
  await playWeek(page, 5);

  await nav.getByRole('button', { name: 'World' }).tap();
  await page.locator('#view-world').getByRole('button', { name: 'Career Evolution' }).tap();
  await hub.getByRole('button', { name: 'Break', exact: true }).tap();
  await hub.getByRole('button', { name: 'PLAN COMEBACK' }).tap();
  const planner = page.getByRole('dialog', { name: 'Plan the Comeback' });
  await planner.getByRole('button', { name: 'Slack Water' }).tap();
  await planner.getByRole('button', { name: 'LAUNCH COMEBACK' }).tap();
  await hub.getByRole('button', { name: 'History', exact: true }).tap();
  // The history keeps the fans and the buzz won, and the song by its title. The buzz may be any
  // whole number, but the fans must lie between 4.0K and 4.9K.
  await expect(hub).toContainText(/\+4\.\dK fans · \+\d+ buzz · Slack Water/);
  await dismissToast(page);
  await hub.getByRole('button', { name: 'Back', exact: true }).tap();
  await nav.getByRole('button', { name: 'Home' }).tap();
  // The return brings four thousand, and the weeks before it may have brought some, too.
  await expect(page.locator('#fans-display')).toHaveText(/^4[4-9]\.\dK$|^5\d\.\dK$/);
  // The break is over, so the buzz has to move again.
  await expect(page.locator('#buzz-circle-val')).not.toHaveText('900');

  await nav.getByRole('button', { name: 'Studio' }).tap();
  await page.getByRole('button', { name: 'Unreleased' }).tap();
  await page
    .getByRole('button', { name: /Slack Water/ })
    .first()
    .tap();
  // The song is released in the same week as the comeback, with no wait that could use up the
  // anticipation.
  await page.getByRole('button', { name: 'Surprise drop now' }).tap();
  await page.getByRole('button', { name: 'Drop it now' }).tap();
  await dismissToast(page);
  await page.locator('#view-track-detail').getByRole('button', { name: 'Back', exact: true }).tap();
  await nav.getByRole('button', { name: 'Home' }).tap();
  await page.getByRole('button', { name: 'Next Week', exact: true }).tap();
  // The comeback named this very song, so its release is told as an awaited one.
  await expect(page.locator('#view-summary')).toContainText('Slack Water arrived with major anticipation');
});

test("a section of the career's evolution that can't be read leaves the others in reach", async ({
  page,
}) => {
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(async ({ state: STATE }) => {
    const { state } = await import(STATE);
    // An empty entry stands for a damaged save. It is put in before the screen opens, so the
    // section meets it when it is first drawn.
    state.careerEvolution.history = [null];
  }, MODULES);
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
  await page.locator('#view-world').getByRole('button', { name: 'Career Evolution' }).tap();
  const hub = page.locator('#view-career-evolution');
  await hub.getByRole('button', { name: 'History', exact: true }).tap();
  await expect(hub).toContainText('This career section could not be read from the current save.');
  // Going to another section must work straight from the one that failed, without leaving the
  // screen.
  await hub.getByRole('button', { name: 'Break', exact: true }).tap();
  await expect(hub).toContainText('BREAK PLANNER');
});
