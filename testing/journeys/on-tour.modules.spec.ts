/*
 * Plays a tour of five nights by hand, with changes to its dates, and another that runs by itself.
 * `goOnSale` builds the tour in the page's state, and the tests begin it on the touring screen. In
 * the first test `nextWeek` skips the weeks without a show by calling the game's rules; in the
 * second the weeks are tapped through, because they are what is tested.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, openCareer } from './player';

/** A tour of five nights is on sale; the first two are due in the week when it begins. */
const goOnSale = (page: Page) =>
  page.evaluate(
    async ([STATE, CAREERS, TOURS, SALES, PAGE]) => {
      const { state } = await import(STATE);
      const { song } = await import(CAREERS);
      Object.assign(state, { cash: 400_000, fans: 60_000, buzz: 900 });
      state.songs = [1, 2, 3, 4, 5, 6].map((place) =>
        song({ title: `Tide ${place}`, streams: place * 90_000, artist: state.name }),
      );
      // Comes after the six released songs, so `slice(0, 6)` leaves it out of the setlist. That
      // makes it free to be the live debut in Oslo.
      state.songs.push(song({ title: 'Nobody Knows This', status: 'unreleased', quality: 74 }));
      state.tour = (await import(TOURS)).tourOnSale({
        scale: 'small',
        seats: 600,
        price: 20,
        saleWeeks: 2,
        dates: 5,
        setlist: state.songs.slice(0, 6).map(({ id }: { id: number }) => id),
        fields: { autoRun: false, weeksSelling: 2 },
      });
      // The tour counts as two weeks on sale, so its dates move two weeks nearer as well. The
      // sales step and the redraw come after this and work with the moved dates.
      for (const stop of state.tour.schedule) stop.scheduledWeek -= 2;
      (await import(SALES)).cvtTourSellWeek();
      (await import(PAGE)).updateUI();
    },
    [
      '/src/core/state.ts',
      '/testing/careers.ts',
      '/testing/tours.ts',
      '/src/live/tours/sell-week.ts',
      '/src/core/page.ts',
    ] as const,
  );

test('a tour is played with one night moved and one called off, recorded and found in the archive', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await dismissToast(page);
  await goOnSale(page);
  // These helpers build locators and look nothing up yet, so they can be declared before the
  // screens they refer to are open.
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const tour = page.locator('#view-touring');
  const sheet = (name: string | RegExp) => page.getByRole('dialog', { name });
  const dates = tour.getByRole('list', { name: 'Tour dates' });

  await button('World').tap();
  await button(/Touring/).tap();
  await button('Begin performances').tap();
  // The same words stand on a second button now, and `last` picks the one that came later in the
  // page.
  await button('Begin performances').last().tap();
  await expect(tour).toContainText('On the road');
  await button('Tour home').tap();
  await button(/On tour.*The Long Way Round.*0 performed/i).tap();
  await expect(tour).toContainText('On the road');

  // One night is cancelled, another is moved to a better week.
  await dates.getByRole('button', { name: 'Hamburg' }).tap();
  await button('Cancel & refund tickets').tap();
  await button('Confirm cancellation').tap();
  await expect(dates).not.toContainText('Hamburg');
  await dates.getByRole('button', { name: 'Aarhus' }).tap();
  const week = sheet(/Aarhus/).getByLabel('Move to game week');
  const planned = Number(await week.inputValue());
  // Week 0 lies in the past, so the sheet has to stay open with a notice. The real move follows
  // from the same field.
  await week.fill('0');
  await button('Reschedule').tap();
  await expect(page.getByText('Choose this week or a future week.')).toBeVisible();
  await dismissToast(page);
  // Three weeks after its old date Aarhus comes last, which is why it closes the list of cities
  // below. If it was planned for week 5, it is now in week 8.
  await week.fill(String(planned + 3));
  await button('Reschedule').tap();
  await expect(sheet(/Aarhus/)).toHaveCount(0);
  await tour.getByRole('button', { name: 'Cancelled', exact: true }).tap();
  // The filter shows cancelled nights, and Hamburg is the one night called off.
  await expect(dates.getByRole('listitem')).toHaveCount(1);
  await expect(dates).toContainText('Hamburg');

  // The order is that of the dates after the changes: five nights less Hamburg leave four. The
  // sheet's name is checked for each, so a night played out of turn fails.
  for (const city of ['Oslo', 'Bergen', 'Malmö', 'Aarhus']) {
    // It may lie behind a card, where no button can be found.
    while (!(await tour.getByText('Perform next show').isVisible())) await nextWeek(page);
    await button('Perform next show').tap();
    await expect(sheet(`${city} / `)).toContainText('Soundcheck');
    await button('Take the stage').tap();
    if (city === 'Oslo') await button('Nobody Knows This').tap();
    await button('Perform the finale').tap();
    await expect(sheet('Show report')).toContainText('live score');
    if (city === 'Oslo') {
      await expect(sheet('Show report')).toContainText('Live debut: Nobody Knows This · +7 buzz.');
    }
    await button('Back to tour').tap();
    // The first two nights fall in the same week. After Bergen nothing is left to play in it, and
    // the button must explain that instead of starting a show.
    if (city !== 'Bergen') continue;
    await button('No show due').tap();
    await expect(page.getByText('Advance to your next scheduled week.')).toBeVisible();
    await dismissToast(page);
  }

  await button('Record this tour').tap();
  await button(/Record the album/).tap();
  // A second tap at the same place is taken for half of a double tap.
  await page.waitForTimeout(400);
  await button('Complete tour').tap();
  await expect(sheet('Tour complete')).toContainText('4 shows performed');
  await button('Open tour archive').tap();
  await sheet('Tour archive')
    .getByRole('button', { name: /The Long Way Round/ })
    .tap();
  await expect(sheet('The Long Way Round')).toContainText('4 performed');
  await sheet('The Long Way Round').getByRole('button', { name: 'Oslo' }).tap();
  await button('Back to this tour').tap();
  await button('Back to archive').tap();
  await button('Delete tours').tap();
  // The archive is now in its mode for deleting, so a tap on the tour selects it, where the same
  // tap opened it before.
  await sheet('Tour archive')
    .getByRole('button', { name: /The Long Way Round/ })
    .tap();
  await button('Delete selected (1)').tap();
  await button('Confirm deletion').tap();
  await expect(sheet('Tour archive')).toContainText('No archived tours yet.');
});

test('a tour plays itself, week after week', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await dismissToast(page);
  await goOnSale(page);
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await button('World').tap();
  await button(/Touring/).tap();
  await button('Lineup, setlist & touring controls').tap();
  // The tour was made with `autoRun: false`, so this tap turns it on. It has to happen before the
  // performances begin.
  await button('Auto-run: OFF').tap();
  await button('Begin performances').tap();
  await button('Begin performances').last().tap();
  const nights = page.getByRole('list', { name: 'Tour dates' }).getByRole('listitem');
  // Two nights are played in each week: 5 - 2 = 3 after the first, and 3 - 2 = 1 after the second.
  // No performance is tapped in between.
  for (const left of [3, 1]) {
    await button('Back').tap();
    await button('Home').tap();
    await button('Next Week').tap();
    await button('Continue Career').tap();
    await button('World').tap();
    await button(/Touring/).tap();
    await expect(nights).toHaveCount(left);
  }
});

/** Plays a week by calling the game's rules, which is faster than tapping through the screens. */
async function nextWeek(page: Page): Promise<void> {
  await page.evaluate(
    async ([WEEK, PAGE]) => {
      // The week has to be finished before the screen is opened, so that touring is drawn from the
      // new state.
      (await import(WEEK)).processNextWeek();
      (await import(PAGE)).open('touring');
    },
    ['/src/sim/week/play-week.ts', '/src/core/page.ts'] as const,
  );
}
