/*
 * Registers made-up features in the running game and checks how the shell deals with them. Their
 * screens must open, close one by one, follow the cash and the career, and be reachable by the
 * taps they name; one that throws must leave the rest usable. Each test opens a career first and
 * provides its feature from within the page, then drives it like a player.
 */
import type { Page } from '@playwright/test';
import { readiness, visit } from './every-screen';
import { expect, test } from './journey';
import { forgetPress } from './lost-focus';
import { openCareer } from './player';

/**
 * The page functions unpack these by position, so a changed order would give them the wrong
 * modules. `spend` puts the amount in front, which moves each path by one.
 */
const modules = [
  '/testing/made-up/feature.ts',
  '/src/shell/features.ts',
  '/src/core/page.ts',
  '/src/core/state.ts',
  '/testing/careers.ts',
];

/** Spends money inside the running game, as the career's rules do. */
async function spend(page: Page, amount: number): Promise<void> {
  await page.evaluate(
    async ([amount, , , PAGE, STATE]) => {
      const { updateUI } = await import(String(PAGE));
      const { state } = await import(String(STATE));
      // The amount is what the cash becomes, not what is taken from it: 70 leaves $70.
      state.cash = Number(amount);
      // Assigning the cash alone redraws nothing, so the screens are told to update here.
      updateUI();
    },
    [amount, ...modules],
  );
}

test('a new app with its pages, a view and a card close in order on every way back, follow the cash and end with their career', async ({
  page,
}) => {
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(async ([FEATURE, FEATURES, , STATE, CAREERS]) => {
    const { tarot } = await import(FEATURE!);
    const { provideFeatures } = await import(FEATURES!);
    provideFeatures([tarot]);
    (await import(STATE!)).state.songs = [(await import(CAREERS!)).song()];
  }, modules);

  const app = page.locator('#app-overlay');
  const hall = page.locator('#view-tarot-hall');
  const card = page.getByRole('dialog', { name: 'Your card' });
  // Stacks four layers: the social view, the app, the hall and the card. Drawing costs $40, so 500
  // becomes 460.
  const openEverything = async () => {
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
    await page.getByRole('button', { name: /^Tarot/ }).tap();
    await spend(page, 500);
    await expect(app).toContainText('Cash: $500');
    await page.getByRole('button', { name: 'Enter the hall' }).tap();
    await page.getByRole('button', { name: 'Draw a card $40' }).tap();
    await expect(card).toContainText('you have $460 left');
  };

  const ways: [name: string, goBack: () => Promise<unknown>][] = [
    ['the key', () => page.keyboard.press('Escape')],
    ['the browser', () => page.evaluate(() => history.back())],
  ];
  for (const [name, goBack] of ways) {
    await openEverything();
    // The cash changes while all layers are open. The card must follow at once, and the app below
    // must show the new sum when it comes to light.
    await spend(page, 70);
    await expect(card, name).toContainText('you have $70 left');
    await goBack();
    // One step back may close the card only, and the hall beneath it has to stay.
    await expect(card, name).toBeHidden();
    await expect(hall, name).toBeVisible();
    await goBack();
    await expect(app, name).toContainText('Cash: $70');
    await app.getByRole('button', { name: 'Past' }).tap();
    await app
      .getByRole('button', { name: /^Week 1: / })
      .first()
      .tap();
    // Inside the app three pages lie on each other: the past draw, the list and the front page.
    // Each is checked before the step that leaves it, so the third step ends in the social view.
    for (const text of ['Drawn so often', 'Your cards', 'Cash: $70']) {
      await expect(app.getByText(text), name).toBeVisible();
      await goBack();
    }
    await expect(page.locator('#view-social'), name).toBeVisible();
  }

  await openEverything();
  await page.getByRole('button', { name: 'Complain' }).tap();
  await expect(page.locator('.cvt-toast')).toContainText('No Refunds');

  // Another career is loaded while all screens are open.
  await page.evaluate(async ([, , , STATE]) => {
    const { replaceState, state } = await import(STATE!);
    // The new state keeps all else but has another name and no cards, so the open card no longer
    // has anything to show.
    replaceState({ ...state, name: 'Bo Lind', tarotCards: [] });
  }, modules);
  await expect(card).toBeHidden();
  await page.evaluate(async ([, , PAGE]) => (await import(PAGE!)).open('tarot-hall'), modules);
  // The hall is opened anew and must count from the new career, not from the draws before.
  await expect(hall).toContainText('Cards drawn: 0');
});

test('each look that it names is found, by its taps', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  const ready = readiness(page);
  const places = await page.evaluate(async ([FEATURE, FEATURES, , STATE, CAREERS]) => {
    const { tarot } = await import(FEATURE!);
    (await import(FEATURES!)).provideFeatures([tarot]);
    const { state } = await import(STATE!);
    state.songs = [(await import(CAREERS!)).song()];
    const { looks } = await import('/testing/made-up/feature.looks.ts' as string);
    return looks((await import('/testing/looks.ts' as string)).whatIsShown(state));
  }, modules);
  const seen = ['Cash: $', 'Your cards', 'Your question', 'Drawn so often: 1'];
  // The loop below runs over the expected texts, so a surplus look would go unvisited if the
  // numbers were not compared first.
  expect(places).toHaveLength(seen.length);
  for (const [number, text] of seen.entries()) {
    await visit(page, places[number], ready);
    await expect(page.getByText(text)).toBeVisible();
  }
});

test('a feature that fails takes nobody with it', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(async ([, FEATURES, PAGE, STATE]) => {
    const fails = () => {
      throw new Error('out of order');
    };
    // The name and the line are plain texts, while the figure and the news throw. The row can
    // therefore still be listed.
    const row = { place: 1, name: 'Broken', line: 'Out of order', figure: fails, hasNews: fails };
    (await import(FEATURES!)).provideFeatures([
      {
        apps: [{ keys: ['Broken'], mark: 'mail', row, reach: fails }],
        views: { trap: { draw: () => 'No way out', full: true, holds: fails, back: fails, follows: fails } },
      },
    ]);
    (await import(STATE!)).state.label = null;
    const { open, updateUI } = await import(PAGE!);
    updateUI();
    open('trap');
  }, modules);
  // The trap was opened by code, so the last press, made while the career was opened, must not be
  // judged by where the focus is now.
  await forgetPress(page);
  await expect(page.getByText('No way out')).toBeVisible();
  await page.keyboard.press('Escape');

  const dashboard = page.locator('#view-dashboard');
  // The label was set to null, and the dashboard is expected to offer another try while the next
  // week can still be started.
  await expect(dashboard.getByRole('button', { name: 'Try again' })).toBeVisible();
  await expect(dashboard.getByRole('button', { name: 'Next Week' })).toBeVisible();
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
  // The broken app keeps its row, and Chirp is listed beside it.
  await expect(page.getByRole('button', { name: /^Broken/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Chirp/ })).toBeVisible();
});
