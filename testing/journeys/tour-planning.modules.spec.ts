/*
 * Plans tours through the planner's own screens, from the title and setlist over the route to the
 * ticket sale. The first test books three nights by hand and tries input that the planner refuses,
 * the second has a route of twenty dates built, and the third removes entries by double tap.
 * Before planning, `become` writes money, fans and songs straight into the running game, because a
 * fresh career has none of the songs a setlist needs. It must run after the career is open, as it
 * changes the state of that page.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, keepNotices, openCareer, tapTwice } from './player';

/** The artist has six songs out, and money for a tour. */
const become = (page: Page, fields: object) =>
  page.evaluate(
    async ([STATE, CAREERS, PAGE, fields]) => {
      const { state } = await import(STATE as string);
      const { song } = await import(CAREERS as string);
      Object.assign(state, fields);
      // The songs replace whatever the career had, and get from 90,000 up to 540,000 streams (6 ×
      // 90,000), so no two are equal.
      state.songs = [1, 2, 3, 4, 5, 6].map((place) => song({ streams: place * 90_000, artist: state.name }));
      // The state was changed behind the game's back, so the page is told to refresh.
      (await import(PAGE as string)).updateUI();
    },
    ['/src/core/state.ts', '/testing/careers.ts', '/src/core/page.ts', fields] as const,
  );

/** Names five songs for the setlist. */
async function chooseSongs(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Choose / create setlist' }).tap();
  await page.getByRole('button', { name: 'Create / edit current set' }).tap();
  const songs = page.getByRole('list', { name: 'Available songs' }).getByRole('button');
  // The locator is looked up anew at each tap, so `first()` means the next song as long as a
  // chosen one leaves the list of available songs.
  for (let place = 0; place < 5; place++) await songs.first().tap();
  await page.getByRole('button', { name: 'Save & use this setlist' }).tap();
}

test('a first tour of three clubs is planned and on sale', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await dismissToast(page);
  await become(page, { cash: 80_000, fans: 3_000, buzz: 40 });
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const planner = page.locator('#view-tour-planner');

  await page.getByRole('button', { name: 'World', exact: true }).tap();
  await button('Touring').tap();
  await button('Create a tour').tap();
  await keepNotices(page);
  // The first press comes without a title and must end in a notice instead of the route.
  await button('Next: the route').tap();
  await expect(page.getByText('Give your tour a name.')).toBeVisible();
  // The notice lies over the title. It ignores the press that caused it, and then leaves as soon as the player types.
  await expect(async () => {
    await planner.getByRole('textbox', { name: 'Tour name' }).fill('Kitchen Floor Tour');
    // The short limit leaves time for further attempts. With a longer wait, one fill that came too
    // early could use up the time for trying again.
    await expect(page.getByText('Check your plan')).toBeHidden({ timeout: 1_000 });
  }).toPass();
  await button('Next: the route').tap();
  // The title is there now but the setlist is not, so the planner stays on this step and puts the
  // focus on what is still to be done.
  await expect(button('Choose / create setlist')).toBeFocused();
  await chooseSongs(page);
  await button('Next: the route').tap();

  const weeks = planner.getByRole('textbox', { name: 'Selling weeks before first show' });
  // No hand types on before the field is drawn.
  const isEmpty = async () => {
    await page.waitForTimeout(100);
    await expect(weeks).toHaveValue('');
  };
  // Each round removes one digit with a single Backspace, which is enough because the values stay
  // below ten. An empty field becomes 1 when it is left, so the round after it has a digit to
  // remove again.
  for (const [typed, counted] of [
    ['4', '4'],
    ['', '1'],
    ['2', '2'],
  ] as const) {
    // The caret must stand behind the digit, or Backspace would delete nothing.
    await weeks.press('End');
    await weeks.press('Backspace');
    await isEmpty();
    await weeks.pressSequentially(typed);
    await weeks.blur();
    await expect(weeks).toHaveValue(counted);
  }

  const nights = planner.getByRole('list', { name: 'Booked nights' }).getByRole('listitem');
  await planner.getByLabel('Venue type').selectOption('Clubs');
  // No seats at all and half a seat are both refused. The notice is dismissed each time, so that
  // the second round can't pass on the notice of the first.
  for (const seats of ['0', '1.5']) {
    await planner.getByLabel('Open seats').fill(seats);
    await button('Add this night').tap();
    await expect(page.getByText('Open capacity must fit this venue.')).toBeVisible();
    await dismissToast(page);
  }
  await planner.getByLabel('Open seats').fill('200');
  for (const [place, city] of ['Boston', 'Chicago', 'New York'].entries()) {
    await planner.getByRole('combobox', { name: 'City' }).selectOption(city);
    // Places count from 0, so this moves the third night, New York, by a week.
    if (place === 2) await button('A week later').tap();
    await button('Add this night').tap();
    // Waiting for the new count makes sure one night is booked before the next city is chosen.
    await expect(nights).toHaveCount(place + 1);
  }
  await button('Next: review').tap();
  await expect(planner).toContainText('Kitchen Floor Tour');
  await button('Put tickets on sale').tap();
  await expect(page.locator('#view-touring')).toContainText('Tickets on sale');
  await expect(page.locator('#view-touring')).toContainText('3 dates');
});

test('twenty dates on two continents, with somebody to share the bill', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await dismissToast(page);
  await become(page, { cash: 90_000_000, fans: 9_000_000, buzz: 9_000 });
  // Opens the touring page directly, without the taps that the first test already covers.
  await page.evaluate(async (PAGE) => (await import(PAGE)).open('touring'), '/src/core/page.ts');
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const planner = page.locator('#view-tour-planner');
  await button('Co-headline').tap();
  // The planner says from the start that a partner is missing. The same words come back as a toast
  // when the player tries to go on without one.
  await expect(planner).toContainText('Name the artist sharing the bill.');
  await planner.getByRole('textbox', { name: 'Tour name' }).fill('Two Oceans');
  await chooseSongs(page);

  await button('Next: the route').tap();
  await expect(page.locator('.cvt-toast')).toContainText('Name the artist sharing the bill.');
  await button('Add headliner, support or opener').tap();
  const sheet = page.getByRole('dialog', { name: 'Tour lineup' });
  await sheet.getByRole('list', { name: 'Artists' }).getByRole('button').first().tap();
  const fee = page.getByLabel('Your counteroffer per night');
  // The fee is remembered before the field is emptied, because it differs with the artist who
  // happens to stand first in the list.
  const asked = await fee.inputValue();
  await fee.fill('');
  await button('Submit counteroffer').tap();
  await expect(page.getByText('Enter a positive fee.')).toBeVisible();
  await dismissToast(page);
  // With the asked fee back in the field, the contract can be accepted as it was offered.
  await fee.fill(asked);
  await button('Accept contract').tap();
  await expect(planner).toContainText('equal headliner gate split');
  await planner.getByRole('tab', { name: 'World' }).tap();
  await button('Next: the route').tap();

  await button('Build a route').tap();
  const route = page.getByRole('dialog', { name: 'Build a route' });
  await route.getByLabel('Number of shows').selectOption('20');
  await route.getByLabel('Venue type').selectOption('Theaters');
  await route.getByRole('button', { name: 'Brazil' }).tap();
  await button('Preview route').tap();
  // The button names the number of dates, so this tap also checks that the preview holds all
  // twenty.
  await button('Confirm 20 dates').tap();
  await expect(planner).toContainText('20 booked nights');
  await button('Next: review').tap();
  await button('Put tickets on sale').tap();
  await expect(page.locator('#view-touring')).toContainText('20 dates');
});

test.describe('in the player’s own time', () => {
  // Holds for this group alone; the two tests above keep the haste they are given by default.
  test.use({ haste: 1 });
  test('a double tap takes one date off a tour, and one song off its setlist', async ({ page }) => {
    await openCareer(page, 'Ida Marlow');
    await dismissToast(page);
    await become(page, { cash: 80_000, fans: 3_000 });
    await page.evaluate(
      async ([STATE, PLAN, PAGE]) => {
        const { state } = await import(STATE!);
        // The draft must be in the state before the planner opens. It starts at step 2, where the
        // booked nights are listed, so nothing has to be typed first.
        state.tourDraft = { ...(await import(PLAN!)).plannedTour({ type: 'club' }), step: 2 };
        (await import(PAGE!)).open('tour-planner');
      },
      ['/src/core/state.ts', '/testing/planned-tour.ts', '/src/core/page.ts'],
    );
    const nights = page.getByRole('list', { name: 'Booked nights' });
    // Always the first entry of the list. Once it is gone, the next one moves up under the finger,
    // which is where a second tap could do harm.
    const remove = (list: Locator) => list.getByRole('button', { name: /^Remove/ }).first();
    await tapTwice(page, remove(nights));
    // One night of four is gone. Two left would mean that the second tap had removed the night
    // that moved up.
    await expect(nights.getByRole('listitem')).toHaveCount(3);

    await page.getByRole('button', { name: 'Back', exact: true }).first().tap();
    await page.getByRole('button', { name: 'Choose / create setlist' }).tap();
    await page.getByRole('button', { name: 'Create / edit current set' }).tap();
    const songs = page.getByRole('list', { name: 'Songs in performance order' });
    await tapTwice(page, remove(songs));
    // The same rule for the setlist: five songs of six remain.
    await expect(songs.getByRole('listitem')).toHaveCount(5);
  });
});
