/*
 * Follows one song from the recording session to the chart, mostly by tapping through the
 * interface. Two writes into the running page's state shape the story: the first gives money and
 * favourable chance for the session, the second jumps to a famous career in week 90 before the
 * release. The session cost is checked along the way, and the track title typed in the studio is
 * what the chart is searched for at the end.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, openCareer, playWeek } from './player';

/**
 * Takes the first match, since Playwright refuses to tap when a locator finds several. A plain
 * string also matches part of a longer name, so a new button earlier on the page can steal the
 * tap.
 */
const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().tap();
const goTo = (page: Page, hub: string) =>
  page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: hub }).tap();

test('a song gets a guest and a paid sample, comes out, and stands in the chart', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(
    async ([state, chance]) => {
      Object.assign((await import(state!)).state, { cash: 1_000_000, buzz: 10 });
      // Chance always favours the player, so everybody agrees.
      (await import(chance!)).setChance(() => 0.01);
    },
    ['/src/core/state.ts', '/src/core/chance.ts'],
  );
  await goTo(page, 'Studio');
  await tap(page, 'Record a Song');
  const cost = page.locator('.session-cost-display');
  await expect(cost).toHaveText('$5.0K');
  // The guest raises the displayed cost from $5.0K to $5.8K. The same figure is expected again
  // once the sample is licensed, so the licence must not show up in the session cost.
  const withGuest = '$5.8K';

  const artists = page.locator('#view-collab-menu');
  const answer = page.getByRole('dialog', { name: /Offer Accepted/ });
  await tap(page, /Add Feature/);
  await artists.getByRole('searchbox').fill('ellie');
  await artists.getByRole('button', { name: /^Ellie Laptop/ }).tap();
  await expect(artists).toBeHidden();
  await expect(answer).toContainText('Ellie Laptop is in!');
  await answer.getByRole('button', { name: 'OK' }).tap();
  await expect(cost).toHaveText(withGuest);
  await dismissToast(page);

  await tap(page, 'Sample a Track');
  const samples = page.locator('#view-sample-browser');
  await samples.getByRole('tab', { name: 'Browse Artists' }).tap();
  // Takes whichever artist and track are listed first, so no sample title is fixed here.
  await samples.getByRole('listitem').getByRole('button').first().tap();
  await page.locator('#view-sample-artist-catalog').getByRole('listitem').getByRole('button').first().tap();
  await expect(page.getByText('UNCLEARED', { exact: true })).toBeVisible();
  await dismissToast(page);
  await tap(page, 'Clear sample');
  await expect(page.getByText('License paid')).toBeVisible();
  await expect(cost).toHaveText(withGuest);
  await dismissToast(page);

  await page.getByRole('textbox', { name: 'Track name' }).fill('Borrowed Light');
  // Each tap is awaited before the next, which lets the same button name serve two steps in a row.
  for (const step of ['Continue', 'Continue', 'Record track']) await tap(page, step);
  await expect(page.getByText('Feat: Ellie Laptop')).toBeVisible();
  await tap(page, 'Save to Vault');

  // Years later, the artist is famous all over the world.
  await page.evaluate(
    async ([state, chance]) => {
      Object.assign((await import(state!)).state, {
        week: 90,
        careerLevel: 9,
        fans: 300_000_000,
        buzz: 60_000,
      });
      // Replaces the constant 0.01 used in the studio before the release and the week are played.
      // The fixed seed 7 keeps the draws repeatable from run to run.
      const { seededChance, setChance } = await import(chance!);
      setChance(seededChance(7));
    },
    ['/src/core/state.ts', '/src/core/chance.ts'],
  );
  await page.getByRole('tab', { name: 'Catalog' }).tap();
  await page.getByRole('tab', { name: /^Tracks/ }).tap();
  await page.getByRole('list', { name: 'ALL TRACKS' }).getByRole('button').first().tap();
  await tap(page, 'Surprise drop now');
  await tap(page, 'Drop it now');
  await page
    .getByRole('dialog', { name: 'Release Successful' })
    .getByRole('button', { name: 'Continue' })
    .tap();
  await tap(page, 'Back');
  await goTo(page, 'Home');
  // The state was set to week 90, so the week played here leads to 91.
  await playWeek(page, 91);
  await goTo(page, 'World');
  await tap(page, /^Tally/);
  await tap(page, 'FIND ME');
  // Looks only inside the chart, so the title showing elsewhere on the page can't satisfy the
  // check.
  await expect(
    page.locator('#view-chart-detail').getByRole('button', { name: /Borrowed Light/ }),
  ).toBeVisible();
});
