/*
 * Plays the opening of a career through its buttons alone, without touching the game's state.
 * First a loop looks for work and plays week after week until the cash suffices, then the song is
 * recorded, saved and released. Luck decides how many weeks that takes, so the loop has an upper
 * limit instead of a fixed length.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { createCareer, dismissToast, enjoyCelebrations, openGame, playWeek } from './player';

/**
 * A plain name matches any part of a label in either case, so several buttons may fit, and the
 * first one is taken.
 */
const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().tap();

/** No job may be free in the first weeks, and then it takes some until the song can be paid. */
const PATIENCE = 30;

test('who reads nothing but the screen finds a job, records a first song and releases it', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  await openGame(page);
  await createCareer(page, 'Ida Marlow');
  const dashboard = page.locator('#view-dashboard');
  const jobs = page.locator('#view-jobs');
  const cash = page.locator('#cash-display');

  let week = 1;
  // "5.0K" gives 5 and the loop goes on, while "5.1K" gives 5.1 and ends it. An amount without K
  // or M is below a thousand or written out, and is not enough here.
  for (; week < PATIENCE; week++) {
    await dismissToast(page);
    // A song costs $5,000, and "5.0K" can be a few dollars less.
    if (/K|M/.test((await cash.textContent())!) && Number.parseFloat((await cash.textContent())!) > 5) break;
    const findJob = dashboard.getByRole('button', { name: 'Find a job' });
    // Whoever has one needs no other.
    if (await findJob.isVisible()) {
      await findJob.tap();
      await expect(jobs).toBeVisible();
      const legal = jobs.getByRole('article').filter({ hasNotText: 'ILLEGAL' });
      const apply = legal.getByRole('button', { name: /^Apply/ }).first();
      // With no legal job on offer, the player goes back and tries again a week later.
      if (await apply.isVisible()) await apply.tap();
      await tap(page, 'Back');
      await tap(page, 'Home');
    }
    await playWeek(page, week + 1);
  }
  // A loop that ran out leaves `week` at 30 and fails here, rather than at some button of the
  // Studio later on.
  expect(week).toBeLessThan(PATIENCE);

  await tap(page, 'Studio');
  await tap(page, 'Record a Song');
  await page.getByRole('textbox', { name: 'Track name' }).fill('Low Tide');
  await tap(page, 'Continue');
  await tap(page, 'Continue');
  await tap(page, 'Record track');
  await tap(page, 'Save to Vault');
  await dismissToast(page);
  await tap(page, 'Home');
  await tap(page, 'Release it');
  await tap(page, 'Surprise drop now');
  await tap(page, 'Drop it now');
  await expect(page.getByRole('dialog', { name: 'Release Successful' })).toContainText('Low Tide');
});
