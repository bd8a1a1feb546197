/*
 * Plays one artist's social life in the browser: training in the skill lab, a gala reached through
 * the mail, then two parties of her own. The starting figures are put into the state from inside
 * the page, by importing the game's modules by path; the rest goes through taps. The steps lean on
 * each other, since each begins on the screen where the one before ended, and chance is fixed
 * before the first tap that depends on it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { createCareer, dismissToast, enjoyCelebrations, openWholeGame } from './player';

const MODULES = {
  state: '/src/core/state.ts',
  page: '/src/core/page.ts',
  chance: '/src/core/chance.ts',
  invitations: '/src/life/events/invitations.ts',
};

/** From now on, every roll of the dice in the game comes out like this. */
const rollAlways = (page: Page, luck: number) =>
  page.evaluate(
    async ([path, luck]) => (await import(path as string)).setChance(() => luck),
    [MODULES.chance, luck],
  );

test('an artist trains for better songs, goes to a gala, and gives two parties', async ({ page }) => {
  await openWholeGame(page);
  await createCareer(page, 'Ida Marlow');
  await page.evaluate(async (modules) => {
    const [{ state }, { updateUI }, { triggerEventInvite }] = await Promise.all(
      [modules.state, modules.page, modules.invitations].map((path) => import(path)),
    );
    // Set before the invitation is triggered and the page is redrawn, so that both work with these
    // figures.
    Object.assign(state, { cash: 400_000, buzz: 90, fans: 3_000 });
    triggerEventInvite();
    updateUI();
  }, MODULES);
  await enjoyCelebrations(page);
  await dismissToast(page);
  await rollAlways(page, 0.05);
  const menu = page.getByRole('navigation', { name: 'Main' });

  await menu.getByRole('button', { name: 'Studio' }).tap();
  await page.getByRole('button', { name: 'Studio actions' }).tap();
  await page.getByRole('button', { name: 'Skill Lab' }).tap();
  const lab = page.locator('#view-skills');
  const vocals = lab.getByRole('listitem').filter({ hasText: 'Vocals' });
  await expect(vocals).toContainText('Improves live performance & recording rating.');
  // "Level 12" becomes the number 12. Without the replacement this would be NaN, and no level
  // expected below could match.
  const before = Number((await vocals.getByText(/^Level/).innerText()).replace('Level ', ''));
  // Every session has the luck to count twice.
  for (let session = 1; session <= 6; session++) {
    await vocals.getByRole('button', { name: /^Train/ }).tap();
    // Each session adds two levels to the start: from level 10, the third one has to show "Level
    // 16". Waiting for it here also keeps the next tap from coming before this session has
    // counted.
    await expect(vocals).toContainText(`Level ${before + 2 * session}`);
    // A second tap that follows at once is taken for half of a double tap.
    await page.waitForTimeout(400);
  }
  await dismissToast(page);
  await page.goBack();

  await menu.getByRole('button', { name: 'Social' }).tap();
  await page.getByRole('button', { name: /^Mail/ }).tap();
  await page
    .getByRole('button', { name: /INVITATION/ })
    .first()
    .tap();
  await page.getByRole('button', { name: 'View Invitation' }).tap();
  const evening = page.locator('#view-events');
  await evening.getByRole('button', { name: /Hire Top Stylist/ }).tap();
  await expect(evening).toContainText('Red Carpet · Live');
  await evening.getByRole('button').first().tap();
  await evening.getByRole('button', { name: 'View Memories' }).tap();
  await expect(evening.getByRole('article')).toContainText('Official Afterparty');
  await dismissToast(page);

  // Expects the events page to be open. Venue and guests become patterns, so they may stand
  // anywhere in the label of a button.
  const host = async (venue: string, guests: string) => {
    await evening.getByRole('tab', { name: 'Host Event' }).tap();
    await evening.getByRole('button', { name: new RegExp(venue) }).tap();
    await evening.getByRole('button', { name: new RegExp(guests) }).tap();
    await evening.getByRole('button', { name: /^Send Invites/ }).tap();
  };
  await host('Club Takeover', 'VIP Only');
  // The heading and the venue are neighbouring elements, whose texts are joined without a space.
  await expect(evening).toContainText("It's a Wrap!Club Takeover");
  await page.waitForTimeout(400);
  await evening.getByRole('button', { name: 'View Memories' }).tap();
  // Replaces the low roll from above, so the second party has other luck than the first.
  await rollAlways(page, 0.9);
  await host('Mansion Party', 'Fans Only');
  await expect(evening).toContainText("It's a Wrap!Mansion Party");
  await expect(evening).toContainText('At the door+$1.0K');
});
