/*
 * Follows one application to a festival from the form to the printed bill. Fame is written
 * straight into the game's state at the start, and chance is fixed only after the application is
 * in, just before the weeks in which the answer falls. Between the two, the way back out of the
 * festival screens is checked as well.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, openCareer, playWeek } from './player';

/** An artist so well known that every festival would book them. */
const becomeKnown = (page: Page) =>
  page.evaluate(async (STATE) => {
    // The import yields the module that the game itself uses, so the change reaches the running
    // career.
    const { state } = await import(STATE);
    Object.assign(state, { fans: 40_000_000, buzz: 60_000 });
  }, '/src/core/state.ts');

/** Chance always gives 0.5, so that the outcome doesn't depend on luck. */
const beLucky = (page: Page) =>
  page.evaluate(async (CHANCE) => {
    (await import(CHANCE)).setChance(() => 0.5);
  }, '/src/core/chance.ts');

// The weeks given to `playWeek` are the ones to arrive at, so they must follow on: 2 first, then 3
// to 7.
test('an artist applies to a festival, and weeks later their name stands on its bill', async ({ page }) => {
  test.slow();
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await becomeKnown(page);
  await playWeek(page, 2);

  const openFestivals = async () => {
    await page.getByRole('button', { name: 'World' }).tap();
    await page.getByRole('button', { name: 'Festivals' }).tap();
  };
  await openFestivals();
  const hub = page.locator('#fes-hub-fs');
  // The headlines call it by its short name, too.
  await expect(hub).toContainText(/South by Southeast|SXSE/);
  await hub.getByRole('button', { name: 'SEASON' }).tap();
  await hub.getByRole('button', { name: /South by Southeast/ }).tap();
  // The figure rests on the fans and the buzz set in `becomeKnown`; other values there may change
  // it.
  await expect(hub).toContainText('92% chance at your level');
  await expect(hub).toContainText('Nobody knows who is playing until then');
  await hub.getByRole('button', { name: 'Submit for Consideration' }).tap();
  await expect(hub).toContainText('Submitted — awaiting the bill');
  await dismissToast(page);
  const back = page.locator('#view-festivals').getByRole('button', { name: 'Back', exact: true });
  // Each tap on Back leads one level up, from the festival to the season and from there to the
  // front page. Inside the loop, `page` is a heading and hides the browser page.
  for (const page of ['The Season', 'Music festivals']) {
    await back.tap();
    await expect(hub.getByRole('heading', { name: page })).toBeVisible();
  }
  await hub.getByRole('button', { name: 'Close', exact: true }).first().tap();
  await page.getByRole('button', { name: 'Home' }).tap();

  // This must come before the weeks are played, as an outcome already drawn would not change any
  // more.
  await beLucky(page);
  for (const week of [3, 4, 5, 6, 7]) await playWeek(page, week);
  await openFestivals();
  // The entry may break over several lines, so the `s` flag lets the dot cross them. The `You` at
  // the end marks the player's own entry.
  await hub
    .getByRole('button', { name: /Ida Marlow.*You$/s })
    .first()
    .tap();
  await expect(hub.getByRole('article')).toContainText('What the slot means');
  // The focus moves to the title, so that a screen reader starts with the new page.
  await expect(hub.getByRole('heading', { level: 1 })).toBeFocused();
  await expect(hub.getByRole('heading', { level: 1 })).toHaveText(/Ida Marlow/);
  await hub.getByRole('button', { name: 'Open South by Southeast' }).tap();
  await expect(hub).toContainText('You are on the bill');
  await expect(hub.getByRole('listitem').filter({ hasText: 'Ida Marlow' })).toContainText('You');
});
