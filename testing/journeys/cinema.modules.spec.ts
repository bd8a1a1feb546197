/*
 * Takes a singer through two sides of the film business: first cast in somebody else's production,
 * then making a film of their own and its sequel. Weeks are played until the first film is out,
 * and for the second film most of them are skipped by changing the state. Chance and money are
 * also set from inside the page, so that the course doesn't depend on luck. The number of weeks of
 * the first shoot is carried on, because the later calls of `playWeek` count from it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, leaveApp, openCareer, playWeek, returnTo } from './player';

const STATE = '/src/core/state.ts';
const LOGLINE = 'Two sisters inherit a lighthouse and a debt.';

async function openCinema(page: Page): Promise<void> {
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
  await page.getByRole('button', { name: /^Cinema/ }).tap();
  await expect(page.getByRole('navigation', { name: 'Cinema' })).toBeVisible();
}

/**
 * Uses a picture that comes with the game, so no file has to be chosen. The button changes its
 * name once the picture is set, and callers can rely on that.
 */
async function addArtwork(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Add film artwork' }).tap();
  await page.getByRole('button', { name: 'Use Game Asset' }).tap();
  await page.getByRole('button', { name: 'Chart artwork 35' }).tap();
  await expect(page.getByRole('button', { name: 'Change artwork' })).toBeVisible();
}

/** Goes back until the game's own tabs are there, and then to the dashboard. */
async function goHome(page: Page): Promise<void> {
  // Each pass goes back by one Escape at most, and only while the tab can't be seen. If something
  // still covers the tab, the tap gives up after a second and the next pass tries again.
  const home = page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Home' });
  await expect(async () => {
    if (!(await home.isVisible())) await page.keyboard.press('Escape');
    await home.tap({ timeout: 1_000 });
  }).toPass();
  await expect(page.locator('#view-dashboard')).toBeVisible();
}

test('a singer is cast, reads the reviews, and makes a film of their own that has a sequel', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await openCinema(page);
  const cinema = page.locator('#view-cinema-hub');
  await cinema.getByRole('button', { name: 'AUDITION', exact: true }).tap();
  await cinema.getByRole('button', { name: /^TRAIN/ }).tap();
  // Training raises the skill by an amount that isn't fixed, so any value from 11 to 13 will do.
  await expect(cinema).toContainText(/Acting Skill\s*1[1-3]/);
  await dismissToast(page);

  await cinema.getByRole('button', { name: 'HOME', exact: true }).tap();
  await cinema
    .getByRole('button', { name: /ROLE MATCH/ })
    .first()
    .tap();
  // Nobody can rely on getting a role, so luck helps this once.
  const setLuck = (luck: number | null) =>
    page.evaluate(
      async ([CHANCE, luck]) => {
        const { setChance } = await import(CHANCE as string);
        setChance(luck === null ? Math.random : () => luck);
      },
      ['/src/core/chance.ts', luck] as const,
    );
  await setLuck(0);
  await cinema.getByRole('button', { name: /^AUDITION · 10 ENERGY/ }).tap();
  await expect(cinema).toContainText('Contract Offer');
  // Ends the arranged luck right after the audition, so that the weeks of filming run with
  // ordinary chance.
  await setLuck(null);
  // A stray tap doesn't lose the role.
  await page.keyboard.press('Escape');
  // The offer was closed without an answer, so the way back to it is the role in the list, now
  // marked as landed.
  await cinema
    .getByRole('button', { name: /ROLE MATCH · Landed/ })
    .first()
    .tap();
  await cinema.getByRole('button', { name: /^Balanced/ }).tap();
  await expect(cinema).toContainText(/filming now/i);
  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');

  // Read from the running production, since the length of the shoot depends on the role that was
  // found.
  const weeks = await page.evaluate(async (STATE) => {
    const { state } = await import(STATE);
    return state.activeProduction.weeks as number;
  }, STATE);
  // The second argument is the week that is reached. For a shoot of 4 weeks the loop plays up to
  // weeks 2, 3 and 4, and the last call reaches week 5, where the results in the cinema are
  // expected instead of the dashboard.
  for (let week = 1; week < weeks; week++) await playWeek(page, week + 1);
  await playWeek(page, weeks + 1, '#view-cinema-hub');
  // The `s` flag lets the pattern run across line breaks between the title and the critics' score.
  await expect(cinema).toContainText(/RELEASE RESULTS.*Critics\s*\d+\/100/is);
  await cinema.getByRole('button', { name: 'VIEW FULL FILM DETAILS' }).tap();
  await expect(cinema).toContainText('Reception & Box Office');
  await goHome(page);

  await page.evaluate(async (STATE) => {
    const { state } = await import(STATE);
    state.cash = 5_000_000;
  }, STATE);
  await openCinema(page);
  await cinema.getByRole('button', { name: /^Film Awards/ }).tap();
  await cinema.getByRole('button', { name: 'Back' }).tap();
  await cinema.getByRole('button', { name: /^Produce Your Film/ }).tap();
  // Whoever starts too early is led to what is missing.
  const start = cinema.getByRole('button', { name: /^Start filming/ });
  // Taps start first and expects the focus in the named field, so the calls must follow the order
  // in which the form looks for gaps. `fill` replaces what was there before.
  const fillIn = async (name: string, text: string) => {
    await start.tap();
    const field = cinema.getByRole('textbox', { name });
    await expect(field).toBeFocused();
    await field.fill(text);
  };
  await fillIn('Title', 'Undertow');
  // Too short to be accepted: the next call taps start again and must land in the same field.
  await fillIn('Logline', 'Two sisters.');
  await fillIn('Logline', LOGLINE);
  await start.tap();
  await expect(cinema.getByRole('button', { name: 'Add film artwork' })).toBeFocused();
  await dismissToast(page);
  await addArtwork(page);
  await fillIn('Production budget', '100000');
  await start.tap();
  await expect(cinema).toContainText(/Undertow.*Week 0 of 8/s);
  await goHome(page);
  // Skips the weeks of a second shoot.
  await page.evaluate(async (STATE) => {
    // With 7 of 8 weeks done, a single played week finishes the film.
    const { state } = await import(STATE);
    state.activeProduction.weeksDone = 7;
  }, STATE);
  // Goes on from the week in which the first film came out: after a shoot of 4 weeks that was week
  // 5, so this is week 6.
  await playWeek(page, weeks + 2, '#view-cinema-hub');
  await cinema.getByRole('button', { name: 'VIEW FULL FILM DETAILS' }).tap();
  await cinema.getByRole('button', { name: /^Develop Sequel/ }).tap();
  // The title is filled in for the sequel, but logline, budget and artwork are given anew before
  // filming starts from week 0.
  await expect(cinema.getByRole('textbox', { name: 'Title' })).toHaveValue('Undertow II');
  await cinema.getByRole('textbox', { name: 'Logline' }).fill(LOGLINE);
  await cinema.getByRole('textbox', { name: 'Production budget' }).fill('100000');
  await addArtwork(page);
  await cinema.getByRole('button', { name: /^Start filming/ }).tap();
  await expect(cinema).toContainText(/Undertow II.*Week 0 of 8/s);
});
