/*
 * Plays with two careers on one device, as a wire needs a sender and a receiver. Nova Reyes is
 * created first and left behind, then Bo Lind claims a reward, forces a hit and sends money to
 * her. Cash and streams are read from the state of the running game, before and after each step,
 * and compared. Leaving and returning shows that the reward is still there and that the wire isn't
 * paid a second time.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import {
  createCareer,
  dismissToast,
  enjoyCelebrations,
  goToMainMenu,
  leaveApp,
  openCareer,
  playWeek,
  returnTo,
} from './player';

const STATE = '/src/core/state.ts';
const SONG = '/src/core/record/song.ts';

/**
 * Imports the state at each call, so every reading is the present amount.
 */
const cash = (page: Page): Promise<number> =>
  page.evaluate(async (path) => (await import(path)).state.cash, STATE);

async function openMemberships(page: Page, tab: string): Promise<void> {
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Settings' }).tap();
  await page.getByRole('button', { name: 'Memberships' }).tap();
  await page.getByRole('tab', { name: tab }).tap();
}

/**
 * Starts from a screen with a Back button. `first()` is needed because a tap fails when several
 * buttons match.
 */
async function goHome(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Back', exact: true }).first().tap();
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Home' }).tap();
}

test('a reward is kept, a forced hit becomes one, and a wire arrives once', async ({ page }) => {
  await openCareer(page, 'Nova Reyes');
  await enjoyCelebrations(page);
  await dismissToast(page);
  await goToMainMenu(page);
  await createCareer(page, 'Bo Lind');

  // The amount before the reward. It is compared after the return, so a reward that was shown but
  // not saved would fail.
  const atFirst = await cash(page);
  await openMemberships(page, 'Member tools');
  await page.getByRole('button', { name: 'Claim today’s reward' }).tap();
  await expect(page.getByRole('button', { name: 'Daily reward claimed' })).toBeDisabled();
  await leaveApp(page);
  await returnTo(page, 'Bo Lind');
  expect(await cash(page)).toBe(atFirst + 50_000);

  // `evaluate` hands over a single argument, so both addresses travel in one array. The song goes
  // to the end of the list, where `streams` below looks for it with `at(-1)`.
  await page.evaluate(
    async ([state, song]) => {
      const { makeSong } = await import(song!);
      const tide = { title: 'Tide', quality: 40, genre: 'Pop', artist: 'Bo Lind', coverArt: null };
      (await import(state!)).state.songs.push(makeSong(tide));
    },
    [STATE, SONG],
  );
  await openMemberships(page, 'Member tools');
  await page.getByRole('button', { name: /^Force hit/ }).tap();
  await page.getByRole('dialog').getByRole('button', { name: /^Tide/ }).tap();
  const result = page.getByRole('dialog', { name: /^Manufactured Success/ });
  await result.getByRole('button', { name: 'Close' }).tap();
  await goHome(page);
  await playWeek(page, 2);
  const streams = () =>
    page.evaluate(async (path) => (await import(path)).state.songs.at(-1).weeklyStreams, STATE);
  expect(await streams()).toBeGreaterThan(25_000_000);

  const before = await cash(page);
  await openMemberships(page, 'Mogul tools');
  await page.getByRole('button', { name: /^Multiverse Transfer/ }).tap();
  await page.getByRole('button', { name: /Nova Reyes/ }).tap();
  await page.getByRole('textbox', { name: 'Amount to Send' }).fill('20000');
  await expect(page.getByText('Arrives when you next open Nova Reyes.')).toBeVisible();
  await page.getByRole('button', { name: 'SEND WIRE' }).tap();
  await expect(page.getByRole('dialog')).toBeHidden();
  // Exactly the amount typed has gone: the transfer costs the sender nothing more.
  expect(before - (await cash(page))).toBe(20_000);

  await goHome(page);
  await goToMainMenu(page);
  await page
    .getByRole('button', { name: /Nova Reyes/ })
    .first()
    .tap();
  const wire = page.getByRole('dialog', { name: /^Incoming Wire/ });
  await expect(wire.getByText('+$20.0K')).toBeVisible();
  // Read while the dialog is still open, so the money has to be there before it is answered. The
  // same amount after the return proves that the wire came once.
  const received = await cash(page);
  expect(received).toBeGreaterThanOrEqual(20_000);
  await wire.getByRole('button', { name: 'Thanks, me' }).tap();
  await leaveApp(page);
  await returnTo(page, 'Nova Reyes');
  expect(await cash(page)).toBe(received);
});
