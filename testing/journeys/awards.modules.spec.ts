import { expect, type Page, test } from '@playwright/test';
import { dismissToast, enjoyCelebrations, openCareer, playWeek } from './player';

/** A career with a few songs that people know, in this week of this month. */
const standAt = (page: Page, month: number, week: number) =>
  page.evaluate(
    async ([STATE, PAGE, SONG, month, week]) => {
      const { state } = await import(STATE as string);
      const { makeSong } = await import(SONG as string);
      state.date = new Date(state.date.getFullYear(), month as number, 7 * (week as number) + 1);
      state.week = 40;
      state.cash = 60_000;
      if (state.songs.length === 0) {
        state.songs = ['Undertow', 'Paper Moon', 'Late Bus'].map((title, place) =>
          makeSong({
            id: place + 1,
            title,
            quality: 92 - 20 * place,
            genre: 'Pop',
            artist: state.name,
            coverArt: null,
            status: 'released',
            releasedWeek: 30,
            streams: 20_000_000 / (place + 1),
            peakRank: 3,
          }),
        );
      }
      (await import(PAGE as string)).updateUI();
    },
    ['/src/core/state.ts', '/src/core/page.ts', '/src/core/record/song.ts', month, week],
  );

test('a song is entered for an award, campaigned for, and nominated', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await standAt(page, 9, 3);
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).tap();
  const goToAwards = async () => {
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
    await tap(/^Awards/);
  };

  await goToAwards();
  await tap('Submit your music');
  await tap(/Open Now The Gramophones/);
  await page
    .getByRole('region', { name: 'Record of the Year' })
    .getByRole('button', { name: /^Undertow/ })
    .tap();
  await expect(page.getByText('1/18 picked')).toBeVisible();
  await tap('Submit Entry Package');
  await dismissToast(page);
  // Whoever has entered is not asked again.
  await expect(page.getByRole('button', { name: 'Submit your music' })).toBeHidden();

  await tap(/^THE GRAMOPHONES/);
  await expect(page.getByText('Entry fee paid for this season')).toBeVisible();
  await tap('Open Campaign Center');
  const center = page.getByRole('dialog', { name: 'The Gramophones Campaign' });
  await center.getByRole('button', { name: 'Live Showcase' }).tap();
  await expect(center).toContainText('20/100');
  await expect(center).toContainText('$25.0K spent');
  await center.getByRole('button', { name: 'Close' }).tap();
  await dismissToast(page);
  await tap('Back');
  await tap('Back');
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Home' }).tap();

  await standAt(page, 10, 2);
  await playWeek(page, 41);
  await goToAwards();
  await tap(/^THE GRAMOPHONES/);
  await expect(page.getByText('Nominated', { exact: true })).toBeVisible();
  await tap('Back');
  await tap('Award History');
  await expect(page.getByText('Nominations', { exact: true })).toBeVisible();
  await expect(page.getByText('RECORD OF THE YEAR')).toBeVisible();
});

test('a song is entered from its own page', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await standAt(page, 9, 3);
  await page.evaluate(
    async (PAGE) => (await import(PAGE)).open('showSongDetails', { id: 1 }),
    '/src/core/page.ts',
  );
  await page.getByRole('button', { name: 'Submit for Awards' }).tap();
  const sheet = page.getByRole('dialog', { name: 'Award season' });
  await sheet.getByRole('button', { name: 'chance of a nomination' }).tap();
  await expect(page.getByRole('dialog', { name: 'Chance of a nomination' })).toContainText(
    'What the jury sees',
  );
  await page.getByRole('button', { name: 'Close', exact: true }).last().tap();
  await sheet.getByRole('button', { name: 'Submit to Song of the Year' }).tap();
  await expect(sheet).toContainText('Entry fee paid for this season');
  await expect(sheet).toContainText('Submitted');
});
