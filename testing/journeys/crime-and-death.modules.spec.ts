/*
 * Takes one artist through arrest, prison, release and death, and then starts a second career in
 * the place that became free. What would take years is brought about by changing the state of the
 * running game, after which the journey goes on by taps. Between the stages the game is closed or
 * left for the main menu, to see that prison, release and death are still there on return. The
 * order matters throughout, because each stage starts from the career that the last one left
 * behind.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import {
  dismissToast,
  enjoyCelebrations,
  leaveApp,
  openCareer,
  openGame,
  returnTo,
  watchIntro,
} from './player';

const MODULES = { state: '/src/core/state.ts', page: '/src/core/page.ts' };

/** Changes the running career, so that what players meet after years happens now. */
const change = (page: Page, fields: object) =>
  page.evaluate(
    async ([modules, fields]) => {
      const [{ state }, { updateUI }] = await Promise.all([import(modules.state), import(modules.page)]);
      // Whole fields are replaced, not merged. A job given here must therefore be complete,
      // because nothing of the former one remains.
      Object.assign(state, fields);
      updateUI();
    },
    [MODULES, fields] as const,
  );

test('an artist is caught, sits out the sentence, dies, and makes room for the next one', async ({
  page,
}) => {
  await openCareer(page, 'Ida Marlow');
  await enjoyCelebrations(page);
  const job = { id: 'x', name: 'Getaway Driver', wage: 9_000, isIllegal: true, risk: 100 };
  // With a risk of 100, the next week brings the police. The cash of 100 is what the artist has
  // for the bribe below.
  await change(page, { job: { ...job, totalWeeks: 5, weeksLeft: 5, earned: 0 }, cash: 100 });
  await page.getByRole('button', { name: 'Next Week' }).tap();

  const raid = page.getByRole('dialog', { name: /POLICE RAID/ });
  await expect(raid).toContainText('The cops traced your Getaway Driver operation.');
  await page.waitForTimeout(700);
  await raid.getByRole('button', { name: /^Bribe Cops/ }).tap();
  await dismissToast(page);
  await page.keyboard.press('Escape');
  // Neither the bribe nor Escape gets rid of the raid. The journey leaves it by surrendering.
  await expect(raid).toBeVisible();
  await raid.getByRole('button', { name: /^Surrender/ }).tap();
  const jail = page.locator('#view-jail');
  await expect(jail).toContainText('INMATE');
  await dismissToast(page);

  // Closing the game is no way out, and the launcher is no trap.
  await leaveApp(page);
  await openGame(page);
  await page
    .getByRole('button', { name: /Ida Marlow/ })
    .first()
    .tap();
  await expect(jail).toContainText('INMATE');
  await jail.getByRole('button', { name: 'Main Menu' }).tap();
  await page
    .getByRole('button', { name: /Ida Marlow/ })
    .first()
    .tap();
  await expect(jail).toBeVisible();

  await page.evaluate(async (path) => {
    const { state } = await import(path);
    // Two weeks are enough to see both cases: the first week served leaves 1, and the second one
    // ends the sentence. Recording a song in between takes no week off, or the count below would
    // be wrong.
    state.jail.sentence = 2;
  }, MODULES.state);
  await jail.getByRole('tab', { name: 'Studio' }).tap();
  await jail.getByRole('textbox').fill('Free Me');
  await jail.getByRole('button', { name: /^REC/ }).tap();
  await page.getByRole('button', { name: 'Continue', exact: true }).tap();
  const serve = jail.getByRole('button', { name: /^SERVE 1 WEEK/ });
  await serve.tap();
  await expect(jail).toContainText('1 Wks');
  await dismissToast(page);
  await serve.tap();
  const released = page.getByRole('dialog', { name: 'Released' });
  await expect(released).toContainText('FREEDOM.');
  // Whoever is called away now hears it again.
  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await expect(released).toContainText('FREEDOM.');
  await page.getByRole('button', { name: 'Continue Career' }).tap();
  await expect(page.locator('#view-dashboard')).toBeVisible();

  const farewell = page.locator('#view-rest-in-peace');
  // Used twice: the first death is undone by going back to an earlier week, the second is final.
  // The date is set anew each time, since going back brings an older state with it.
  const die = async () => {
    await change(page, { deathDate: { year: 2000, month: 0 } });
    await page.getByRole('button', { name: 'Next Week' }).tap();
    await expect(farewell).toContainText('R.I.P.');
    await page.waitForTimeout(700);
  };
  await die();
  await farewell.getByRole('button', { name: 'Back to an earlier week' }).tap();
  // The week of the death isn't among them: it would end in the same way.
  await page.locator('#view-timeline').getByRole('button', { name: /^Week/ }).first().tap();
  await page.getByRole('button', { name: 'Go back', exact: true }).tap();
  await expect(page.locator('#view-dashboard')).toBeVisible();
  await dismissToast(page);
  await die();
  // A career that has ended stays in the launcher for now, and opening it leads to the farewell
  // and not to the dashboard.
  await farewell.getByRole('button', { name: 'Main Menu' }).tap();
  await page
    .getByRole('button', { name: /Ida Marlow/ })
    .first()
    .tap();
  await farewell.getByRole('button', { name: 'View Social Reaction' }).tap();
  await expect(farewell).toContainText('Music legend Ida Marlow has passed away.');
  await farewell.getByRole('button', { name: 'Back', exact: true }).last().tap();
  await farewell.getByRole('button', { name: 'View Life Recap' }).tap();
  await farewell.getByRole('button', { name: 'START NEW LIFE' }).tap();
  await page.getByRole('button', { name: 'New Career' }).tap();

  await page.getByRole('textbox', { name: 'Artist name' }).fill('Noor Vance');
  for (const step of ['Continue to Origins', 'Next', 'Launch Career']) {
    await page.getByRole('button', { name: step, exact: true }).tap();
  }
  await watchIntro(page);
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Settings' }).tap();
  await page.getByRole('button', { name: 'Past careers' }).tap();
  // Each of the two lives has a grave.
  await page
    .getByRole('button', { name: /Ida Marlow/ })
    .first()
    .tap();
  await page.getByRole('tab', { name: 'Legacy' }).tap();
  await expect(page.locator('#view-past-life')).toContainText('Signed: Independent');

  await leaveApp(page);
  await openGame(page);
  // The new career is awaited first. On a launcher that isn't drawn yet, the count of 0 below
  // would pass without proving anything.
  await expect(page.getByRole('button', { name: /Noor Vance/ }).first()).toBeVisible();
  await expect(page.getByRole('button', { name: /Ida Marlow/ })).toHaveCount(0);
});
