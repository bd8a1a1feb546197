import { expect, type Page, test } from '@playwright/test';
import { dismissToast, enjoyCelebrations, openCareer } from './player';

/** Something to play, and the rent. */
const releaseSongs = (page: Page, ...titles: string[]) =>
  page.evaluate(
    async ([STATE, CAREERS, titles]) => {
      const [{ state }, { song }] = await Promise.all([import(STATE as string), import(CAREERS as string)]);
      state.cash = 100;
      state.songs = (titles as string[]).map((title) => song({ title, artist: state.name }));
    },
    ['/src/core/state.ts', '/testing/careers.ts', titles] as const,
  );

test('a crowd that is left alone goes home, and one that is cared for fills the house', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await releaseSongs(page, 'Night Bus', 'Ring Road');
  await dismissToast(page);
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
  await page.getByRole('button', { name: 'Concerts' }).tap();

  const evening = page.locator('#view-concert');
  await evening.getByRole('button', { name: /Local Dive Bar/ }).tap();
  const start = evening.getByRole('button', { name: 'Start Show' });
  await expect(start).toBeHidden();
  await evening.getByRole('button', { name: 'Night Bus' }).tap();
  await start.tap();
  await expect(evening).toContainText('Now Performing');
  // Whoever changes their mind stays on the stage.
  await evening.getByRole('button', { name: 'Back', exact: true }).tap();
  await page.getByRole('button', { name: 'Stay', exact: true }).tap();
  // Nobody waits for a whole minute here.
  await page.evaluate(async (CONCERT) => {
    const { concertState } = await import(CONCERT);
    concertState.set({ ...concertState.value, hype: 2 });
  }, '/src/live/concerts/concert.ts');
  await expect(evening).toContainText('The crowd left early.');
  await evening.getByRole('button', { name: 'Back to Hub' }).tap();
  await expect(evening).not.toContainText('Recent Shows');

  await page.evaluate(async (STATE) => {
    const { state } = await import(STATE);
    state.week += 2;
  }, '/src/core/state.ts');
  await evening.getByRole('button', { name: /Local Dive Bar/ }).tap();
  for (const title of ['Ring Road', 'Night Bus']) await evening.getByRole('button', { name: title }).tap();
  await start.tap();
  for (const last of ['Finish Song & Next', 'End Show']) {
    for (let cheer = 0; cheer < 6; cheer++) await evening.getByRole('button', { name: 'Hype Crowd' }).tap();
    await evening.getByRole('button', { name: last }).tap();
  }
  await expect(evening).toContainText('Show Wrapped!');
  await evening.getByRole('button', { name: 'CONTINUE' }).tap();
  await expect(evening).toContainText(/Recent Shows.*Sold Out/);
});
