/*
 * Puts a prepared career into the running game, hires a manager by tapping, and plays 48 weeks
 * with an automatic campaign. The activity log must then show the campaign's work and the next
 * payment. Last, the game is saved and opened again, and the week found there must match the weeks
 * played.
 */
import { expect, test } from './journey';
import { enjoyCelebrations, openCareer, playWeek, returnTo } from './player';

/**
 * The order counts: the page function unpacks these paths by position, and the last check takes
 * the state module by its index.
 */
const MODULES = [
  '/testing/showcase.ts',
  '/src/core/state.ts',
  '/src/core/page.ts',
  '/src/business/management/record.ts',
];

test('an artist with hits hires a manager, plays a year and finds it again', async ({ page }) => {
  // Both listeners are attached before the game opens, so that errors during loading are caught as
  // well.
  const faults: string[] = [];
  page.on('pageerror', (fault) => faults.push(fault.message));
  page.on('console', (line) => line.type() === 'error' && faults.push(line.text()));
  await enjoyCelebrations(page);
  await openCareer(page, 'Nova Reyes');
  const week = await page.evaluate(async ([SHOWCASE, STATE, PAGE, MANAGER]) => {
    const { richCareer } = await import(SHOWCASE!);
    const { replaceState } = await import(STATE!);
    const { open, updateUI } = await import(PAGE!);
    const { managerDefaults } = await import(MANAGER!);
    // Default management replaces whatever the showcase career has, so the contract is signed
    // within this test, with plenty of cash to pay for it.
    const career = { ...richCareer(), cash: 9_000_000, management: managerDefaults() };
    replaceState(career);
    open('dashboard');
    updateUI();
    return career.week as number;
  }, MODULES);

  const main = page.getByRole('navigation', { name: 'Main' });
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).first().tap();
  await main.getByRole('button', { name: 'World' }).tap();
  await tap('Management');
  await tap('Review contract');
  await tap(/^Sign \$/);
  await tap(/^Song or album/);
  await tap('Glass Tide');
  await page
    .getByRole('group', { name: 'Release campaigns' })
    .getByRole('button', { name: 'Automatic' })
    .tap();
  await tap('Back');
  await main.getByRole('button', { name: 'Home' }).tap();

  // The date of one album was set, and its release is celebrated when the week comes.
  const release = page.getByRole('dialog', { name: 'Release Successful' });
  // The dialog can appear in the middle of any later tap. Playwright runs this handler when it
  // does, then goes on with the tap.
  await page.addLocatorHandler(release, () =>
    release.getByRole('button', { name: 'Continue', exact: true }).tap(),
  );
  // From week 10, this would pass 11 to 58, and 58 is also the week expected after the return.
  for (let played = 1; played <= 48; played++) await playWeek(page, week + played);
  await main.getByRole('button', { name: 'World' }).tap();
  await tap('Management');
  await page.getByRole('tab', { name: 'Activity' }).tap();
  const log = page.locator('#management-screen');
  await expect(log).toContainText('Campaign delivered +500 track hype');
  // Payment is due 52 weeks after signing, so after 48 weeks it still lies four weeks ahead.
  await expect(log).toContainText(`Next payment in game week ${week + 52}`);
  expect(faults).toEqual([]);

  // Asks again until the save reports a truthy result. Leaving earlier could bring back an older
  // week.
  await page.waitForFunction(
    async (SAVING) => (await import(SAVING)).flushSaveNow(),
    '/src/core/saving/save-game.ts',
  );
  await returnTo(page, 'Nova Reyes');
  const found = await page.evaluate(async (STATE) => (await import(STATE)).state.week, MODULES[1]!);
  expect(found).toBe(week + 48);
});
