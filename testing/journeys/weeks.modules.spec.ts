/*
 * Plays 48 weeks with a rich career and then loads it again to see that the last week was kept.
 * Errors of the page and its console are gathered from the start and judged together after the
 * last week.
 */
import { expect, test } from '@playwright/test';
import { createCareer, enjoyCelebrations, openWholeGame, playWeek, returnTo } from './player';

const MODULES = ['/testing/showcase.ts', '/src/core/state.ts', '/src/core/page.ts'];

test('an artist with hits plays a year, week by week, and finds it again', async ({ page }) => {
  const faults: string[] = [];
  page.on('pageerror', (fault) => faults.push(fault.message));
  page.on('console', (line) => line.type() === 'error' && faults.push(line.text()));
  await openWholeGame(page);
  await enjoyCelebrations(page);
  await createCareer(page, 'Nova Reyes');
  const week = await page.evaluate(async ([SHOWCASE, STATE, PAGE]) => {
    const { richCareer } = await import(SHOWCASE!);
    const { replaceState } = await import(STATE!);
    const { open, updateUI } = await import(PAGE!);
    const career = richCareer();
    replaceState(career);
    open('dashboard');
    updateUI();
    return career.week as number;
  }, MODULES);

  // The second argument is the week to arrive at, so the count starts one above the showcase's
  // week.
  for (let played = 1; played <= 48; played++) await playWeek(page, week + played);
  expect(faults).toEqual([]);

  // The call is repeated until it returns something truthy, so the game is not left before the
  // save is done.
  await page.waitForFunction(
    async (SAVING) => (await import(SAVING)).flushSaveNow(),
    '/src/core/saving/save-game.ts',
  );
  await returnTo(page, 'Nova Reyes');
  const found = await page.evaluate(async (STATE) => (await import(STATE)).state.week, MODULES[1]!);
  expect(found).toBe(week + 48);
});
