/*
 * Opens the listed screens one after the other in a running game and has axe check what each of
 * them shows. The whole loop shares one page and one career, so a later screen is met with
 * whatever the earlier ones left behind. Only violations of serious or critical impact count, and
 * they are listed as rule and HTML under the name of the screen.
 */
import { AxeBuilder } from '@axe-core/playwright';
import { expect, test } from '@playwright/test';
import { createCareer, dismissToast, openWholeGame } from './player';

const MODULES = ['/testing/showcase.ts', '/src/core/state.ts', '/src/core/page.ts'];

/** Screens that need to be told nothing. Whoever builds another adds its name. */
const SCREENS = [
  'dashboard',
  'songs',
  'world',
  'social',
  'options',
  'finance',
  'catalog',
  'billboard',
  'discography',
  'analysis-hub',
  'fan-breakdown',
  'track-vault',
  'openSongCreator',
  'openProjectCreator',
  'openTrendingThemes',
  'openMagazineHub',
];

test('everybody can read the screens and knows what their controls are called', async ({ page }) => {
  await openWholeGame(page);
  await createCareer(page, 'Nova Reyes');
  await dismissToast(page);
  const show = (screen: string) =>
    page.evaluate(
      async ([modules, screen]) => {
        // Promise.all keeps the order of the paths, so this destructuring has to follow the order
        // of MODULES.
        const [{ richCareer }, { replaceState, state }, { open, updateUI }] = await Promise.all(
          (modules as string[]).map((path) => import(path)),
        );
        if (state.week === 1) replaceState(richCareer());
        updateUI();
        open('dashboard');
        open(screen);
      },
      [MODULES, screen] as const,
    );

  for (const screen of SCREENS) {
    await show(screen);
    await expect(page.getByText('LOADING')).toBeHidden();
    const { violations } = await new AxeBuilder({ page }).analyze();
    const serious = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
    expect(
      serious.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`)),
      screen,
    ).toEqual([]);
  }
});
