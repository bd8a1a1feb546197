import { expect, type Locator, type Page, test } from '@playwright/test';
import { dismissToast, enjoyCelebrations, openCareer } from './player';

/** The artist has six songs out, and money for a tour. */
const become = (page: Page, fields: object) =>
  page.evaluate(
    async ([STATE, CAREERS, PAGE, fields]) => {
      const { state } = await import(STATE as string);
      const { song } = await import(CAREERS as string);
      Object.assign(state, fields);
      state.songs = [1, 2, 3, 4, 5, 6].map((place) => song({ streams: place * 90_000, artist: state.name }));
      (await import(PAGE as string)).updateUI();
    },
    ['/src/core/state.ts', '/testing/careers.ts', '/src/core/page.ts', fields] as const,
  );

/** Names five songs for the setlist. */
async function chooseSongs(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Main Set' }).tap();
  const songs = page.getByRole('list', { name: 'Available songs' }).getByRole('button');
  for (let place = 0; place < 5; place++) await songs.nth(place).tap();
  await page.getByRole('button', { name: 'Save & use this setlist' }).tap();
}

/** Counts the taps of the player. */
function finger() {
  let taps = 0;
  return {
    tap: async (control: Locator) => {
      taps += 1;
      await control.tap();
    },
    taps: () => taps,
  };
}

test('a first tour of three clubs is planned and on sale in a minute', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await dismissToast(page);
  await become(page, { cash: 80_000, fans: 3_000, buzz: 40 });
  const { tap, taps } = finger();
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const planner = page.locator('#view-tour-planner');

  await tap(page.getByRole('button', { name: 'World', exact: true }));
  await tap(button('Touring'));
  await tap(button('Create a tour'));
  await planner.getByRole('textbox', { name: 'Tour name' }).fill('Kitchen Floor Tour');
  await chooseSongs(page);
  await tap(button('Next: the route'));

  const nights = planner.getByRole('list', { name: 'Booked nights' }).getByRole('listitem');
  for (let count = 1; count <= 3; count++) {
    await tap(button('Add a night'));
    await tap(page.getByRole('button', { name: 'Clubs' }));
    await tap(page.getByRole('list', { name: 'Venues' }).getByRole('button').nth(3));
    await tap(button(/Add this night/));
    await expect(nights).toHaveCount(count);
  }
  await tap(button('Next: review'));
  await expect(planner).toContainText('Kitchen Floor Tour');
  await tap(button('Put tickets on sale'));
  await expect(page.locator('#view-touring')).toContainText('Tickets on sale');
  await expect(page.locator('#view-touring')).toContainText('3 dates to come');
  expect(taps()).toBeLessThan(25);
});

test('twenty dates on two continents, with somebody to share the bill', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await dismissToast(page);
  await become(page, { cash: 90_000_000, fans: 9_000_000, buzz: 9_000 });
  await page.evaluate(async (PAGE) => (await import(PAGE)).open('touring'), '/src/core/page.ts');
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const planner = page.locator('#view-tour-planner');
  await button('Co-headline').tap();
  await planner.getByRole('textbox', { name: 'Tour name' }).fill('Two Oceans');
  await chooseSongs(page);

  // Players who need a partner first are led to where they find one.
  await button('Name the artist sharing the bill').tap();
  const sheet = page.getByRole('dialog', { name: 'Who else is playing?' });
  await sheet.getByRole('tab', { name: 'Headliner' }).tap();
  await sheet.getByRole('list', { name: 'Artists' }).getByRole('button').first().tap();
  await button('Accept contract').tap();
  await expect(planner).toContainText('equal headliner gate split');
  await button('Next: the route').tap();

  await planner.getByRole('tab', { name: 'World' }).tap();
  await button('Build a route').tap();
  const route = page.locator('#view-tour-route');
  for (const choice of ['20', 'Theaters', 'Brazil']) await route.getByRole('button', { name: choice }).tap();
  await button('Preview route').tap();
  await button('Confirm 20 dates').tap();
  await expect(planner).toContainText('20 booked nights');
  await button('Next: review').tap();
  await button('Put tickets on sale').tap();
  await expect(page.locator('#view-touring')).toContainText('20 dates to come');
});
