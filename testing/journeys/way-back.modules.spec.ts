/*
 * Checks that the timeline in the settings brings a career back exactly as it was. `career` takes
 * a plain copy of the state in week 3, and after two more weeks and a return the same copy must
 * come out again. The second half repeats this but leaves the page right after the answer, then
 * opens the game anew and goes back once more.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { enjoyCelebrations, openCareer, openGame, playWeek } from './player';

/** What the player would miss. Notices and the like go on. */
const career = (page: Page) =>
  page.evaluate(async (path) => {
    const { state } = await import(path);
    const { name, week, date, cash, fans, buzz, energy, songs, skills, jobs, avatar } = state;
    // The round trip through JSON turns the date into text and drops undefined fields, so two
    // copies taken at different times compare as plain data.
    return JSON.parse(
      JSON.stringify({ name, week, date, cash, fans, buzz, energy, songs, skills, jobs, avatar }),
    );
  }, '/src/core/state.ts');

async function openVault(page: Page): Promise<void> {
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Settings' }).tap();
  await page.getByRole('button', { name: 'Memberships' }).tap();
  await page.getByRole('tab', { name: 'Mogul tools' }).tap();
  await page.getByRole('button', { name: /^Timeline/ }).tap();
}

test('four weeks are played and two taken back, even if the phone closes the game meanwhile', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Nia Frost');
  // The number is the week that the tap leads to: a new career stands in week 1, so 2 and 3 bring
  // it to week 3.
  await playWeek(page, 2);
  await playWeek(page, 3);
  const asItWas = await career(page);
  await playWeek(page, 4);
  await playWeek(page, 5);

  await openVault(page);
  const vault = page.locator('#view-timeline');
  // A list of patterns checks number and order as well: four entries, newest first, and none for
  // the current week 5.
  await expect(vault.getByRole('button', { name: /^Week \d/ })).toHaveText([
    /^Week 4/,
    /^Week 3/,
    /^Week 2/,
    /^Week 1/,
  ]);
  await vault.getByRole('button', { name: /^Week 3/ }).tap();
  const question = page.getByRole('alertdialog', { name: 'Back to week 3?' });
  // From week 5 back to week 3 is a loss of 5 - 3 = 2 weeks.
  await expect(question).toContainText('Nia Frost loses 2 weeks');
  await question.getByRole('button', { name: 'Go back' }).tap();
  await expect(page.getByText('Career restored to Week 3.')).toBeVisible();
  await expect(page.locator('#view-dashboard')).toBeVisible();
  expect(await career(page)).toEqual(asItWas);

  await playWeek(page, 4);
  await playWeek(page, 5);
  await openVault(page);
  await vault.getByRole('button', { name: /^Week 3/ }).tap();
  await question.getByRole('button', { name: 'Go back' }).tap();
  await page.goto('about:blank');

  await openGame(page);
  await page
    .getByRole('button', { name: /Nia Frost/ })
    .first()
    .tap();
  await expect(page.locator('#view-dashboard')).toBeVisible();
  const { week } = await career(page);
  // Nothing waited for the return to finish, so the stored career may be from before it or after
  // it. Week 4 would mean a mixture.
  expect([3, 5]).toContain(week);
  await openVault(page);
  await vault.getByRole('button', { name: /^Week 3/ }).tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Go back' }).tap();
  await expect(page.getByText('Career restored to Week 3.')).toBeVisible();
  expect(await career(page)).toEqual(asItWas);
});
