import { expect, type Page, test } from '@playwright/test';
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
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const tour = page.locator('#view-touring');
  const date = page.locator('#view-tour-date');
  const dates = tour.getByRole('list', { name: 'Tour dates' });

  await button('World').tap();
  await button(/Touring/).tap();
  await button('Begin performances').tap();
  await button('Begin performances').last().tap();
  await expect(tour).toContainText('On the road');

  // One night is cancelled, another is moved to a better week.
  await dates.getByRole('button', { name: 'Hamburg' }).tap();
  await date.getByRole('button', { name: 'Cancel & refund tickets' }).tap();
  await button('Confirm cancellation').tap();
  await expect(date).toContainText('Cancelled date.');
  await page.keyboard.press('Escape');
  await dates.getByRole('button', { name: 'Aarhus' }).tap();
  await date.getByRole('button', { name: 'Move to another week' }).tap();
  // Later weeks are picked from the list; the next week takes one tap.
  const weeks = page.getByLabel('Move to game week').last();
  await weeks.focus();
  await weeks.selectOption({ index: 30 });
  await expect(page.getByRole('dialog', { name: 'Reschedule' })).toContainText('in 30 weeks');
  await weeks.selectOption({ index: 2 });
  await button('A week later').tap();
  await button('Reschedule').tap();
  await page.keyboard.press('Escape');
  await expect(dates.getByRole('listitem').filter({ hasText: 'Cancelled' })).toHaveCount(1);

  for (const city of ['Oslo', 'Bergen', 'Malmö', 'Aarhus']) {
    while (!(await button('Perform next show').isVisible())) await nextWeek(page);
    await button('Perform next show').tap();
    await expect(page.getByRole('dialog', { name: `${city} / ` })).toContainText('Soundcheck');
    await button('Take the stage').tap();
    if (city === 'Oslo') await button('Nobody Knows This').tap();
    await button('Perform the finale').tap();
    await expect(date).toContainText('live score');
    await expect(date).toContainText('New fans');
    if (city === 'Oslo') await expect(date).toContainText('Live debut: Nobody Knows This · +7 buzz.');
    await button('Back to tour').tap();
    if (city !== 'Bergen') continue;
    // Nothing is due any more this week, and what is over folds away.
    await expect(button(/^Next Week Your next night is next week/)).toBeVisible();
    await expect(dates).not.toContainText('Bergen');
    await button('2 nights behind you').tap();
    await expect(tour.getByRole('list', { name: 'Nights behind you' })).toContainText('Bergen');
    await button(/^Next Week/).tap();
    await button('Continue Career').tap();
    await button('World').tap();
    await button(/Touring/).tap();
    await expect(tour).toContainText('On the road');
  }

  // The button for recording shows as long as nothing has been recorded.
  await expect(button('Cancel remaining tour')).toHaveCount(0);
  await tour.getByRole('button', { name: 'Record this tour', exact: true }).tap();
  await button(/Record the album/).tap();
  await expect(tour.getByRole('button', { name: 'Record this tour', exact: true })).toHaveCount(0);
  await button('Complete tour').tap();
  await expect(page.getByRole('dialog', { name: 'Tour complete' })).toContainText('4 shows performed');
  await button('Open tour archive').tap();
  await page
    .locator('#view-tour-archive')
    .getByRole('button', { name: /The Long Way Round/ })
    .tap();
  await button('The Long Way Round (Live)').tap();
  await expect(page.locator('#view-project-detail')).toContainText('Tide 1 (Live)');
});

test('a tour plays itself, and the review of the week leads to what happened', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await dismissToast(page);
  await goOnSale(page);
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await button('World').tap();
  await button(/Touring/).tap();
  await page.getByRole('tab', { name: 'Crew & show' }).tap();
  await page.getByRole('switch', { name: 'Auto-run' }).tap();
  await button('Begin performances').tap();
  await button('Begin performances').last().tap();
  await button('Back').tap();
  await button('Home').tap();
  await button('Next Week').tap();
  await page
    .locator('#summary-events-list')
    .getByRole('button', { name: /Oslo: .* seats, / })
    .tap();
  await expect(page.locator('#view-touring')).toContainText('3 dates to come');
  await button('Back').tap();
  await button('Next Week').tap();
  await button('Continue Career').tap();
  await button('World').tap();
  await button(/Touring/).tap();
  await expect(page.locator('#view-touring')).toContainText('1 date to come');
});

/** Plays a week by calling the game's rules, which is faster than tapping through the screens. */
async function nextWeek(page: Page): Promise<void> {
  await page.evaluate(
    async ([WEEK, PAGE]) => {
      (await import(WEEK)).processNextWeek();
      (await import(PAGE)).open('touring');
    },
    ['/src/sim/week/play-week.ts', '/src/core/page.ts'] as const,
  );
}
