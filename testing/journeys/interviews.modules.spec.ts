/*
 * Takes an interview from the request to its effect on the fans, and then pays for a campaign in
 * one country. The request is made in the running game before a week is played, the interview is
 * given in week 2, and the fans are looked at again in week 3. The steps can't change places,
 * since each week's end is what brings the request and the fans.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, openCareer, playWeek } from './player';

/** In the week that ends, somebody asks for an interview. */
const askForInterview = (page: Page) =>
  page.evaluate(
    async (REQUEST) => (await import(REQUEST)).generateInterviewRequest(),
    '/src/career/interviews/request.ts',
  );

/**
 * Sets the cash to this sum, whatever was there before, and has the page drawn again to show it.
 */
const pay = (page: Page, cash: number) =>
  page.evaluate(
    async ([STATE, PAGE, cash]) => {
      (await import(STATE as string)).state.cash = cash;
      (await import(PAGE as string)).updateUI();
    },
    ['/src/core/state.ts', '/src/core/page.ts', cash],
  );

test('an interview is asked for and given, and next week the artist has its fans', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await askForInterview(page);
  await playWeek(page, 2);
  const fans = page.locator('#fans-display');
  // The starting point: as there are no fans yet, any number seen in week 3 has come since.
  await expect(fans).toHaveText('0');

  const main = page.getByRole('navigation', { name: 'Main' });
  await main.getByRole('button', { name: 'World' }).tap();
  await page.getByRole('button', { name: /^Interviews/ }).tap();
  const hub = page.locator('#view-interviews');
  await hub.getByRole('button', { name: 'Accept' }).first().tap();
  await dismissToast(page);
  // The tab carries its count, so this also checks that exactly one interview was accepted.
  await hub.getByRole('tab', { name: 'Scheduled 1' }).tap();
  await hub.getByRole('button', { name: 'Start Interview' }).tap();

  const interview = page.locator('#view-active-interview');
  for (const asked of [1, 2, 3]) {
    // Waiting for the number of the question keeps the next tap from landing on the answers of the
    // one before.
    await expect(interview).toContainText(`Question ${asked} of 3`);
    // The first answer never costs fans.
    await interview.getByRole('button', { name: /^“/ }).first().tap();
  }
  await expect(interview).toContainText('Interview Wrapped');
  await interview.getByRole('button', { name: 'Close' }).tap();
  await hub.getByRole('tab', { name: 'Past' }).tap();
  await expect(hub).toContainText(/Outcome.*fans.*Wk 2/);
  await hub.getByRole('button', { name: 'Back', exact: true }).tap();
  await main.getByRole('button', { name: 'Home' }).tap();
  await playWeek(page, 3);
  await expect(fans).not.toHaveText('0');

  // Enough for the campaign of $15.0K, with 400 to spare. It is set after the last week has been
  // played, so no week's costs or income can change it.
  await pay(page, 15_400);
  await fans.tap();
  const reach = page.locator('#view-fan-breakdown');
  await reach.getByRole('button', { name: 'Campaign · $15.0K Japan' }).tap();
  await expect(page.locator('.cvt-toast')).toContainText('fans in Japan');
});
