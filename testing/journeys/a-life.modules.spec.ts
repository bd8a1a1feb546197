import type { Page } from '@playwright/test';
import type { QuietLife } from '../quiet-life';
import { expect, test } from './journey';
import { enjoyCelebrations, openWholeGame, playWeek, stayAtHome, watchIntro } from './player';

const MODULES = {
  state: '/src/core/state.ts',
  format: '/src/core/format.ts',
  life: '/testing/quiet-life.ts',
  modal: '/src/shell/overlays/modal.ts',
};

/** The shortest life that nature gives. Some last twenty years longer. */
const YEARS = 50;
/** From here on, every week is played through the screen. */
const LAST_WEEKS = 13;

const NAME = 'Ida Marlow';

async function createArtist(page: Page, difficulty: string): Promise<void> {
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).tap();
  await page.getByRole('textbox', { name: 'Artist name' }).fill(NAME);
  await page.getByRole('textbox', { name: /^Birth/ }).fill('Ida Marlowska');
  await tap('Continue to Origins');
  await tap('Next');
  await page.locator(`#diff-${difficulty}`).tap();
  await tap('Launch Career');
  await watchIntro(page);
}

/** Fifty years would take days if each week was tapped, so the game's rules play them in the page. */
const liveQuietly = (page: Page) =>
  page.evaluate(
    async ([modules, years, weeksLeft]) => {
      const [{ state }, { liveQuietly }] = await Promise.all([import(modules.state), import(modules.life)]);
      state.deathDate.year = state.date.getFullYear() + years;
      return (await liveQuietly(weeksLeft)) as QuietLife;
    },
    [MODULES, YEARS, LAST_WEEKS] as const,
  );

/** Nobody has closed a card in all those years. Only the one about the first single still has to be told. */
const closeCards = (page: Page) =>
  page.evaluate(async (modules) => {
    const [{ state }, { closeModal, modal }] = await Promise.all([
      import(modules.state),
      import(modules.modal),
    ]);
    state.unreadCards = state.unreadCards.filter(
      ({ screen }: { screen: string }) => screen === 'firstSingleOut',
    );
    while (modal.value) {
      closeModal();
      // The next card that waits opens in a moment.
      await null;
    }
  }, MODULES);

/** Cards that the player has yet to read. */
const unreadCards = (page: Page): Promise<string[]> =>
  page.evaluate(async (path) => {
    const { state } = await import(path);
    return state.unreadCards.map(({ screen }: { screen: string }) => screen);
  }, MODULES.state);

/** What the summary should say, added up from the career itself. */
const figuresOfLife = (page: Page) =>
  page.evaluate(async (modules) => {
    const [{ state }, { formatCompact, formatMoney }] = await Promise.all([
      import(modules.state),
      import(modules.format),
    ]);
    let streams = 0;
    for (const song of state.songs) streams += song.streams;
    const out = state.songs.filter((song: { status: string }) => song.status === 'released');
    return [
      `Net Worth${formatMoney(state.netWorth)}`,
      `Peak Fans${formatCompact(state.fans)}`,
      `Discography${out.length} Songs`,
      `Streams${formatCompact(streams)}`,
    ];
  }, MODULES);

for (const difficulty of ['easy', 'normal', 'hard', 'extreme']) {
  test(`a natural life on ${difficulty} ends in bed, is remembered as it was, and makes room for the next`, async ({
    page,
  }) => {
    // Fifty years take a minute or two, and several times as long on a busy machine.
    test.setTimeout(900_000);
    const faults: string[] = [];
    page.on('pageerror', (fault) => faults.push(fault.message));
    page.on('console', (line) => line.type() === 'error' && faults.push(line.text()));
    await enjoyCelebrations(page);
    await openWholeGame(page);
    await page.getByRole('button', { name: 'New Career' }).tap();
    await createArtist(page, difficulty);

    const { weeks, wrong } = await liveQuietly(page);
    expect(wrong).toEqual([]);
    expect(faults).toEqual([]);
    // The card about the first single has waited until nothing lay above the game. On an award night, that is during the
    // review, otherwise after it.
    const firstSingle = page.getByRole('dialog', { name: 'Release Successful' });
    await page.addLocatorHandler(firstSingle, () =>
      firstSingle.getByRole('button', { name: 'Continue' }).tap(),
    );
    await closeCards(page);
    await stayAtHome(page);
    await page.getByRole('button', { name: 'Continue Career' }).tap();
    await expect(async () => {
      await expect(page.locator('#view-dashboard')).toBeVisible();
      expect(await unreadCards(page)).not.toContain('firstSingleOut');
    }).toPass();

    for (let played = 1; played <= LAST_WEEKS; played++) await playWeek(page, weeks + 1 + played);
    await page.getByRole('button', { name: 'Next Week' }).tap();

    const farewell = page.locator('#view-rest-in-peace');
    await expect(farewell).toContainText(`R.I.P.${NAME}${2024 + YEARS}`);
    await farewell.getByRole('button', { name: 'View Social Reaction' }).tap();
    await expect(farewell).toContainText(NAME);
    await farewell.getByRole('button', { name: 'Back', exact: true }).last().tap();
    await farewell.getByRole('button', { name: 'View Life Recap' }).tap();
    for (const figure of await figuresOfLife(page)) await expect(farewell).toContainText(figure);
    await farewell.getByRole('button', { name: 'START NEW LIFE' }).tap();
    await page.getByRole('button', { name: 'New Career' }).tap();

    await expect(page.getByRole('textbox', { name: /^Birth/ })).toHaveValue('');
    await createArtist(page, difficulty);
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Settings' }).tap();
    await page.getByRole('button', { name: 'Past careers' }).tap();
    await expect(page.getByRole('button', { name: new RegExp(NAME) })).toContainText(`Died ${2024 + YEARS}`);
    expect(faults).toEqual([]);
  });
}
