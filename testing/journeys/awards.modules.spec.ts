/*
 * Follows the player through an award season: entering songs, campaigning, being nominated, and
 * the night of the show with or without a performance. Helpers move the career to a chosen date,
 * then set up one sure win and one sure loss, so that the results can be known beforehand. The
 * journeys share these helpers but no state, as each opens a career of its own. The figures read
 * from the state show that the night is settled once, whether the envelopes are opened or skipped.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, leaveApp, openCareer, playWeek, returnTo } from './player';

/** A career with a few known songs, in this week of this month. */
const standAt = (page: Page, month: number, week: number) =>
  page.evaluate(
    async ([STATE, PAGE, SONG, month, week]) => {
      const { state } = await import(STATE as string);
      const { makeSong } = await import(SONG as string);
      // Months count from 0 and the day is 7 times the week plus 1. Month 9 with week 3 gives 22
      // October, and month 11 with week 2 gives 15 December.
      state.date = new Date(state.date.getFullYear(), month as number, 7 * (week as number) + 1);
      // Each call sets the week back to 40, whatever was played before, so the next week to be
      // played is 41.
      state.week = 40;
      state.cash = 60_000;
      // Songs are added only to a career without any. A second call moves the date and leaves the
      // songs, and what was entered for them, as they are.
      if (state.songs.length === 0) {
        // Each song is weaker than the one before: the qualities are 92, 72 and 52, and the
        // streams fall from 20 million to 10 and then to about 6.7 million.
        state.songs = ['Undertow', 'Paper Moon', 'Late Bus'].map((title, place) =>
          makeSong({
            id: place + 1,
            title,
            quality: 92 - 20 * place,
            genre: 'Pop',
            artist: state.name,
            coverArt: null,
            status: 'released',
            releasedWeek: 30,
            streams: 20_000_000 / (place + 1),
            peakRank: 3,
          }),
        );
      }
      (await import(PAGE as string)).updateUI();
    },
    ['/src/core/state.ts', '/src/core/page.ts', '/src/core/record/song.ts', month, week],
  );

test('a song is entered for an award, campaigned for, and nominated', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await standAt(page, 9, 3);
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).tap();
  const goToAwards = async () => {
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
    await tap(/^Awards/);
  };

  await goToAwards();
  await tap('Submit your music');
  await tap(/The Gramophones Open Now/);
  await expect(page.getByText('0/18 picked')).toBeVisible();
  // Nothing is picked for the player beforehand, so no song may carry a tick yet.
  await expect(page.getByText('✓ Undertow')).toHaveCount(0);
  // The song can be offered for several awards, so the tap is limited to the region of this one.
  await page
    .getByRole('region', { name: 'Record of the Year' })
    .getByRole('button', { name: /^Undertow \d/ })
    .tap();
  await expect(page.getByText('1/18 picked')).toBeVisible();
  await tap('Submit Entry Package');
  await dismissToast(page);
  // Players who have entered aren't asked again.
  await expect(page.getByRole('button', { name: 'Submit your music' })).toBeHidden();

  await tap(/^THE GRAMOPHONES/);
  await expect(page.getByText('Entry fee paid for this season')).toBeVisible();
  // The package is paid for, and a further song can still be entered for another award of the same
  // show.
  await tap('Submit Song of the Year');
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /Undertow/ })
    .tap();
  // The dialog has closed, so the focus must land on the award that was just entered and not get
  // lost.
  await expect(page.getByRole('heading', { name: 'Song of the Year' })).toBeFocused();
  await tap('Open Campaign Center');
  const center = page.getByRole('dialog', { name: 'The Gramophones Campaign' });
  await center.getByRole('button', { name: 'Live Showcase' }).tap();
  // A single showcase costs $25,000 and brings 20 of 100 points. The career's $60,000 has to cover
  // this as well as the entry fee.
  await expect(center).toContainText('20/100');
  await expect(center).toContainText('$25.0K spent');
  await center.getByRole('button', { name: 'Close' }).tap();
  await dismissToast(page);
  await tap('Back');
  await tap('Back');
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Home' }).tap();

  // Jumps to 15 November with the week at 40 again. The nominations come out in the week played
  // next.
  await standAt(page, 10, 2);
  await playWeek(page, 41);
  await goToAwards();
  await tap(/^THE GRAMOPHONES/);
  await expect(page.getByText('Nominated', { exact: true }).first()).toBeVisible();
  await tap('Back');
  await tap('Award History');
  await expect(page.getByText('Nominations', { exact: true })).toBeVisible();
  await expect(page.getByText('RECORD OF THE YEAR')).toBeVisible();
});

/**
 * The last week before the Gramophones. The player is nominated twice: for an award they can't lose, and for one they
 * can't win.
 */
const awaitTheGramophones = async (page: Page) => {
  // This has to come first: it adds the songs that are changed by their index below, and it sets a
  // week that is then replaced by 47.
  await standAt(page, 11, 2);
  await page.evaluate(
    async ([STATE, SHOWS, CHANCE]) => {
      const { state } = await import(STATE!);
      const { AWARD_SHOWS } = await import(SHOWS!);
      const [show] = AWARD_SHOWS;
      state.week = 47;
      // A high level, so that no new level is celebrated tonight.
      state.careerLevel = 14;
      const year = state.date.getFullYear();
      // The first song gets the best figures and the third one the worst. Both nominations carry
      // the same quality of 50, so the gap between them lies in the songs.
      state.songs[0].quality = 99;
      state.songs[0].streams = 1e9;
      state.songs[0].peakRank = 1;
      state.songs[2].quality = 1;
      state.songs[2].peakRank = 0;
      // Pairs of an award and the id of a song. The ids are those given above, so 1 is Undertow,
      // the sure winner, and 3 is Late Bus, the sure loser.
      state.activeNominations = [
        ['roty', 1],
        ['soty', 3],
      ].map(([catId, workId]) => ({
        key: `grammy_${catId}_${year}`,
        awardId: 'grammy',
        catId,
        catName: show.categories.find(({ id }: { id: string }) => id === catId).name,
        year,
        status: 'nominated',
        submitted: true,
        isPlayer: true,
        title: workId === 1 ? 'Undertow' : 'Late Bus',
        quality: 50,
        img: null,
        workId,
        workType: 'song',
      }));
      // From now on chance always gives 0.5, so that nobody is lucky.
      (await import(CHANCE!)).setChance(() => 0.5);
    },
    ['/src/core/state.ts', '/src/career/awards/award-shows.data.ts', '/src/core/chance.ts'],
  );
};

/**
 * Returns the cash, the awards won, the entries in the history and the open nominations, in this
 * order, which the comparison further down relies on.
 */
const figures = (page: Page) =>
  page.evaluate(async (STATE) => {
    const { state } = await import(STATE);
    const { cash, myAwards, awardHistory, activeNominations } = state;
    return [cash, myAwards.length, awardHistory.length, activeNominations.length];
  }, '/src/core/state.ts');

test('an award night: a song on the stage, a win and a loss, and a trophy for ever', async ({ page }) => {
  // Triples the time limit, as the ceremony has countdowns that can't be hurried.
  test.slow();
  await openCareer(page, 'Ida Marlow');
  await awaitTheGramophones(page);
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).tap();
  await tap('Next Week');
  await tap('Accept performance');
  await tap('Continue to Ceremony');
  await tap(/^Walk the Red Carpet$/);
  const hall = page.getByRole('dialog', { name: 'The Gramophones', exact: true });
  await expect(hall).toContainText('Halcyon Arena');
  // Once seated in the first row, the player can't go back.
  await page.keyboard.press('Escape');
  await tap('Take your seat');

  await tap('See the nominees');
  // Whoever can't see the countdown hears what they wait for. On a busy machine, it is over before the journey looks again.
  const hush = page.evaluate(
    (line) =>
      new Promise<void>((resolve) => {
        // Unlike focus, focusin bubbles, so one listener on the document hears of every element
        // that gets the focus.
        document.addEventListener('focusin', ({ target }) => {
          if ((target as Element).textContent === line) resolve();
        });
      }),
    '“And the Gramophone goes to…”',
  );
  // The listener was sent to the page before this tap and is awaited after it, so even a line that
  // is focused for a moment gets caught.
  await tap('Open the envelope');
  await hush;
  // The winner's name has the focus, so that it is read out.
  await expect(hall.getByRole('heading', { name: 'IDA MARLOW' })).toBeFocused({ timeout: 10_000 });
  // These words must turn up again among the player's posts at the end.
  await hall.getByRole('textbox').fill('This one is for the night bus.');
  await tap('Next Category');

  await tap('See the nominees');
  await tap('Open the envelope');
  // Only the award is named here, since the winner is somebody else.
  await expect(hall.getByText('wins Song of the Year')).toBeVisible({ timeout: 10_000 });
  await tap('Next Category');

  // The phone closes the game before the third award.
  await expect(hall.getByText('Album of the Year')).toBeVisible();
  // Two awards are settled by now. After the return, the ceremony must go on at the third and
  // still count the win.
  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await expect(hall.getByText('Album of the Year')).toBeVisible();
  await tap('Skip to final results');
  await expect(hall).toContainText('1 Award Tonight!');
  await tap('View Trophy Room');
  await expect(page.getByText('1 Award', { exact: true })).toBeVisible();
  await tap(/Record of the Year/);
  await expect(page.getByText('OFFICIAL WINNER')).toBeVisible();
  await tap('Flex on Socials');

  // The posts are joined into one text, so neither their order nor other posts between them
  // matter.
  const said = await page.evaluate(async (STATE) => {
    const { state } = await import(STATE);
    return state.posts.map(({ text }: { text: string }) => text).join('\n');
  }, '/src/core/state.ts');
  for (const text of [
    'This one is for the night bus.',
    'RECAP: Ida Marlow wins 1x tonight.',
    'Grateful 🙏🏆',
  ]) {
    expect(said).toContain(text);
  }
});

test('the same night without a song', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await awaitTheGramophones(page);
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).tap();
  await tap('Next Week');
  await tap('Not tonight');
  await expect(page.getByText("It's Show Time!")).toBeVisible();
  // Read after the week has been played, because the week itself moves money too. What changes
  // from here on comes from the ceremony.
  const [cash = 0] = await figures(page);
  await tap(/^Walk the Red Carpet$/);
  await tap('Skip to final results');
  await tap('Back to World');
  await expect(page.locator('#view-world')).toBeVisible();
  // The win brings $50,000 and one award. Both nominations enter the history, the lost one too,
  // and none stays open.
  expect(await figures(page)).toEqual([cash + 50_000, 1, 2, 0]);

  // The night came while the player was reading the week's review, so that waits at home.
  const navigation = page.getByRole('navigation', { name: 'Main' });
  await navigation.getByRole('button', { name: 'Home' }).tap();
  await page.locator('#view-summary').getByRole('button', { name: 'Continue Career' }).tap();
  await expect(page.locator('#view-dashboard')).toBeVisible();
  await navigation.getByRole('button', { name: 'World' }).tap();

  // The show still knows the results of both awards.
  await tap(/^Awards/);
  // The card of the show must now say that the player won, before it is opened.
  await tap(/^Won this year.*THE GRAMOPHONES/);
  await expect(page.getByText('Won', { exact: true })).toBeVisible();
  await expect(page.getByText('Nominated', { exact: true }).first()).toBeVisible();
});
