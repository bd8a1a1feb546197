/*
 * Plays concerts and a festival through the screens, with interruptions in the middle.
 * `releaseSongs` and `beBooked` first write songs, cash and a booking into the page's state,
 * because the stage needs them. Each test then compares what the player finds after a pause, a
 * refusal or a reopened app with what was there before.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, leaveApp, openCareer, returnTo } from './player';

/** Songs to play, and money for the rent. */
const releaseSongs = (page: Page, ...titles: string[]) =>
  page.evaluate(
    async ([STATE, CAREERS, titles]) => {
      // This function runs in the page and can't see the test's variables, so paths and titles
      // come in as one tuple. That is why the casts are needed: its members are a mix of strings
      // and a list.
      const [{ state }, { song }] = await Promise.all([import(STATE as string), import(CAREERS as string)]);
      // Enough for the bar's $50 and no more than a small rest, which keeps the sums easy to
      // follow.
      state.cash = 100;
      state.songs = (titles as string[]).map((title) => song({ title, artist: state.name }));
    },
    ['/src/core/state.ts', '/testing/careers.ts', titles] as const,
  );

test('a crowd that is left alone goes home, and one that is cared for stays to the end', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await releaseSongs(page, 'Night Bus', 'Ring Road');
  await dismissToast(page);
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
  await page.getByRole('button', { name: 'Concerts' }).tap();

  const evening = page.locator('#view-concert');
  await evening.getByRole('button', { name: /Local Dive Bar/ }).tap();
  const start = evening.getByRole('button', { name: 'Start Show' });
  // No song is chosen yet, so this first tap must be refused with a notice. The same button starts
  // the show once a song is picked.
  await start.tap();
  await expect(page.locator('.cvt-toast')).toContainText('Pick at least 1 song.');
  await evening.getByRole('button', { name: 'Night Bus' }).tap();
  await start.tap();
  await expect(evening).toContainText('Now Performing');
  // The show goes on without the player, who can come back to it.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Concerts' }).tap();
  await expect(evening).toContainText('Now Performing');
  // One tap on the cross doesn't throw the evening away.
  await evening.getByRole('button', { name: 'Walk off' }).tap();
  await page.getByRole('button', { name: 'Keep playing' }).tap();
  await expect(evening).toContainText('Now Performing');
  // Skips the minute that the concert would take.
  await page.evaluate(async (CONCERT) => {
    const { concertState } = await import(CONCERT);
    // Spreads the present value so that the running show keeps its songs and progress, and lowers
    // just the hype. At 2 the crowd soon gives up, which ends the show.
    concertState.set({ ...concertState.value, hype: 2 });
  }, '/src/live/concerts/concert.ts');
  const end = page.getByRole('dialog');
  await expect(end).toContainText('The crowd left early.');
  await end.getByRole('button', { name: 'Back to Hub' }).tap();
  // A show that the crowd left early must not be listed among the past ones.
  await expect(evening).not.toContainText('Recent Shows');

  await page.evaluate(async (STATE) => {
    const { state } = await import(STATE);
    // Moves the calendar on by two weeks without playing them, so that the second evening falls in
    // a later week than the failed one.
    state.week += 2;
  }, '/src/core/state.ts');
  await evening.getByRole('button', { name: /Local Dive Bar/ }).tap();
  for (const title of ['Ring Road', 'Night Bus']) await evening.getByRole('button', { name: title }).tap();
  await start.tap();
  // Two songs were picked, so the outer loop runs twice: the first song ends with a button to the
  // next, the last one with End Show. With four moves each, the crowd gets eight in the evening.
  for (const last of ['Finish Song & Next', 'End Show']) {
    for (const move of ['Hype Crowd', 'Perfect Vocals', 'Dance Move', 'High Five Fans']) {
      await evening.getByRole('button', { name: move }).tap();
    }
    await evening.getByRole('button', { name: last }).tap();
  }
  await expect(end).toContainText('Show Wrapped!');
  await end.getByRole('button', { name: 'CONTINUE' }).tap();
  // Either result is accepted, because the test is about lasting to the end and not about the
  // exact score.
  await expect(evening).toContainText(/Recent Shows.*(Sold Out|Good Show)/);
});

test('a phone that takes the game away in the middle of a concert costs nothing', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await releaseSongs(page, 'Night Bus');
  await dismissToast(page);
  const evening = page.locator('#view-concert');
  // Used before and after the interruption. The second run shows that the lost concert leaves the
  // player free to book the same bar again.
  const goOnStage = async () => {
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
    await page.getByRole('button', { name: 'Concerts' }).tap();
    await evening.getByRole('button', { name: /Local Dive Bar/ }).tap();
    await evening.getByRole('button', { name: 'Night Bus' }).tap();
    await evening.getByRole('button', { name: 'Start Show' }).tap();
    await expect(evening).toContainText('Now Performing');
  };
  await goOnStage();
  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  // The concert itself isn't resumed; the career gets the $50 back when it is opened again.
  await expect(page.locator('.cvt-toast')).toContainText('Local Dive Bar gives you your $50 back.');
  await dismissToast(page);
  await goOnStage();
});

/** A festival has booked the artist, and the week of the show has come. */
const beBooked = (page: Page) =>
  page.evaluate(async (STATE) => {
    const { state } = await import(STATE);
    // Taken from the game's calendar and not from the real one, so that the booking belongs to the
    // season being played.
    const year = state.date.getFullYear();
    state.fes.entries.unshift({
      fid: 'sxse',
      year,
      status: 'awaiting_night',
      openedWeek: 1,
      odds: 60,
      slot: 'Undercard',
      result: null,
    });
  }, '/src/core/state.ts');

test('a festival is a day to live through, also for whoever is called away in the middle', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await releaseSongs(page, 'Night Bus', 'Ring Road', 'Low Season', 'Paper Cuts');
  await beBooked(page);
  const goToFestival = async () => {
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
    await page.getByRole('button', { name: /^Festivals/ }).tap();
  };
  await goToFestival();
  const hub = page.locator('#fes-hub-fs');
  // Takes the first match, because a name may fit several buttons in the hub. The locator is
  // looked up at each tap, so the helper also works after the page was opened again.
  const tap = (name: string | RegExp) => hub.getByRole('button', { name }).first().tap();
  await tap('SEASON');
  await tap(/South by Southeast/);
  await tap('Head to the Festival');
  await expect(hub).toContainText('Gates Are Open');
  await tap(/Artist shuttle/);
  await tap(/Walk the site/);
  await expect(hub).toContainText('Backstage · 1 of 2');
  // Remembered to prove that reopening the game brings back the same scene and doesn't draw
  // another one.
  const scene = await hub.getByRole('heading', { level: 1 }).textContent();

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await goToFestival();
  await expect(hub.getByRole('heading', { level: 1 })).toHaveText(scene!);
  await tap('Leave the festival');
  await page.getByRole('button', { name: 'Stay', exact: true }).tap();
  // The answers stand in the block after the heading's parent. Going there by position keeps other
  // buttons of the hub out, and as a locator it finds the second scene's answers as well.
  const answers = hub
    .getByRole('heading', { name: 'What do you do?' })
    .locator('xpath=../following-sibling::div');
  await answers.getByRole('button').first().tap();
  await expect(hub).toContainText('Backstage · 2 of 2');
  await answers.getByRole('button').first().tap();

  await expect(hub).toContainText('Go on with nothing planned');
  // Chosen in another order than the songs were released. Two songs are enough to lock the
  // setlist.
  await tap('Paper Cuts');
  await tap('Night Bus');
  await expect(hub.locator('#fes-night-set-count')).toHaveText('2 / 4');
  await tap('Lock the setlist');
  // From here on the player can't go back.
  await page.keyboard.press('Escape');
  await expect(hub).toContainText('You Are On');
  await tap(/Work the crowd/);
  await expect(hub).toContainText('How the night went');
  // The night's result is kept so that the reopened game can be compared with it: leaving now must
  // not give the player a second try.
  const verdict = await hub.getByRole('heading', { level: 2 }).first().textContent();

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await goToFestival();
  await expect(hub.getByRole('heading', { level: 2 }).first()).toHaveText(verdict!);
  // The button's words may be either of these, so the pattern takes both.
  await tap(/Take it in|Face the morning/);
  await expect(hub).toContainText('Your History Here');
  await dismissToast(page);
});
