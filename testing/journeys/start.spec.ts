/*
 * Covers the way into the game when something is in its way: files that are missing, late or never
 * answered, browsers that are too old, a Safari that deletes careers, and an Android phone that
 * has dropped the page. Network trouble is made with routes on the built files, whose names are
 * matched by pattern because a part of them varies. The flags beside those routes are read at each
 * request, so changing one decides how the next request ends. Browser features are changed in
 * scripts that run before those of the page.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { createCareer, launcherSheet, leaveApp, loadFailed, openGame, playWeek } from './player';

const newCareer = (page: Page) => page.getByRole('button', { name: 'New Career' });
const artistName = (page: Page) => page.getByRole('textbox', { name: 'Artist name' });

for (const [what, file] of [
  ['first script', /\/assets\/index-[^/]*\.js/],
  ['style sheet', /\/assets\/index-[^/]*\.css/],
] as const) {
  test(`the splash says when the ${what} did not arrive, and loads again`, async ({ page }) => {
    let isThere = false;
    // After an update, an open page may still ask for a file that no longer exists.
    await page.route(file, (route) => (isThere ? route.continue() : route.fulfill({ status: 404 })));
    await page.goto('/');
    await expect(page.getByRole('alert')).toContainText("The game didn't load.");
    // Longer than the splash shows when the game loads well.
    await page.waitForTimeout(2_000);
    isThere = true;
    // The button is tapped only after the wait, which shows that the message has outlasted the
    // splash.
    await page.getByRole('button', { name: 'Try again' }).tap();
    await expect(newCareer(page)).toBeVisible();
    await expect(page.locator('#boot-logo')).toBeHidden();
  });
}

test('a browser that is too old for the game hears so, and one without JavaScript, too', async ({
  page,
  browser,
  baseURL,
}) => {
  // The file arrives, but its text is no valid JavaScript, just as new syntax looks to an old
  // browser. The player must then read something other than that the game didn't load.
  await page.route(/\/assets\/index-[^/]*\.js/, (route) =>
    route.fulfill({ contentType: 'text/javascript', body: 'const name = of the future;' }),
  );
  await page.goto('/');
  await expect(page.getByRole('alert')).toHaveText(/^Your browser is too old/);

  // This one can read the script, but not the styles.
  await page.unrouteAll();
  // Runs before the scripts of the page at the next visit. The broken script had to be unrouted
  // first, or it would cause the message again and the styles would not be tested.
  await page.addInitScript(() => {
    CSS.supports = () => false;
  });
  await page.goto('/');
  await expect(page.getByRole('alert')).toHaveText(/^Your browser is too old/);

  // JavaScript can only be switched off when a browser context is made, so this needs a page of
  // its own.
  const plain = await browser.newPage({ javaScriptEnabled: false, baseURL });
  await plain.goto('/');
  await expect(plain.locator('noscript')).toBeVisible();
  await plain.close();
});

test('a career begins on an iPhone whose Safari stays old', async ({ page }) => {
  // Of all that the game calls, this came after iOS 15.4.
  await page.addInitScript(() => {
    // Each entry names the object that holds the functions: the prototype for methods, URL itself
    // for a static one, the window for a global one.
    const newer: [object, string[]][] = [
      [Array.prototype, ['toReversed', 'toSorted', 'toSpliced', 'with']],
      [Element.prototype, ['checkVisibility', 'moveBefore']],
      [StorageManager.prototype, ['estimate']],
      [URL, ['canParse']],
      [window, ['requestIdleCallback']],
    ];
    // Deleting a name that this browser doesn't have does no harm, so the list may be longer than
    // what is there.
    for (const [owner, names] of newer) for (const name of names) Reflect.deleteProperty(owner, name);
  });
  await openGame(page);
  await createCareer(page, 'Ida Marlow');
  await playWeek(page, 2);
});

/** The parts of the script that a new career needs besides the launcher. */
for (const part of ['game', 'soon']) {
  // The backslash is doubled because the pattern is built from a string: "\\." there is "\." in
  // the expression, a plain dot.
  const script = new RegExp(`/assets/${part}-[^/]*\\.js`);

  test(`a tap waits for "${part}" when it comes late`, async ({ page }) => {
    // The promise runs its function at once, so deliver is already the real one when the route is
    // set up.
    let deliver = () => {};
    const delivery = new Promise<void>((resolve) => {
      deliver = resolve;
    });
    // Requests for this part wait for one and the same promise. Once it is resolved, later ones
    // pass without delay.
    await page.route(script, async (route) => {
      await delivery;
      await route.continue();
    });
    await openGame(page);
    await newCareer(page).tap();
    // Seen before the file is let through, so the tap was taken while the part was still missing.
    await expect(page.getByText('Loading career')).toBeVisible();
    deliver();
    await expect(artistName(page)).toBeVisible();
  });

  test(`the player hears that "${part}" did not arrive, and the next tap fetches it again`, async ({
    page,
  }) => {
    let isOffline = true;
    // An aborted request fails at once, like one without a network, while the test above only
    // delays it.
    await page.route(script, (route) => (isOffline ? route.abort() : route.continue()));
    await openGame(page);
    await newCareer(page).tap();
    await loadFailed(page);
    isOffline = false;
    // The page is not loaded again in between, so it has to ask for the part a second time by
    // itself.
    await newCareer(page).tap();
    await expect(artistName(page)).toBeVisible();
  });
}

test('a first script that has no answer may still arrive; one that never comes is asked for again by the next tap', async ({
  page,
}) => {
  // Has to come before the page is opened, so that the game's timers run on this clock and 20
  // seconds pass in a moment.
  await page.clock.install();
  let deliver = () => {};
  const delivery = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  await page.route(/\/assets\/index-[^/]*\.js/, async (route) => {
    await delivery;
    await route.continue();
  });
  let isDead = true;
  // A route that does nothing leaves the request open: it neither fails nor succeeds, so only a
  // time limit in the page can end the wait.
  await page.route(/\/assets\/(game|soon)-[^/]*\.js/, (route) => (isDead ? undefined : route.continue()));
  // By default this would wait until the page has loaded, which can't happen while its first
  // script is held back.
  await page.goto('/', { waitUntil: 'commit' });
  await expect(page.locator('#boot-logo')).toBeVisible();
  await page.clock.fastForward(20_000);
  await expect(page.getByRole('alert')).toContainText("The game didn't load.");
  // The script was only late. It must still start the game and take away the message that is
  // already showing.
  deliver();
  await expect(newCareer(page)).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();

  await newCareer(page).tap();
  await expect(page.getByText('Loading career')).toBeVisible();
  await page.clock.fastForward(20_000);
  await loadFailed(page);
  isDead = false;
  await newCareer(page).tap();
  await expect(artistName(page)).toBeVisible();
});

test('Escape and the way back close what the launcher has opened, also before the game is there', async ({
  page,
}) => {
  // The game's part never gets an answer, so closing the sheet has to work without it.
  await page.route(/\/assets\/game-[^/]*\.js/, () => {});
  await openGame(page);
  const tools = page.getByRole('dialog', { name: 'Save tools' });
  // Kept as functions, because each has to run after the sheet is open. The sheet is opened anew
  // for both.
  for (const back of [() => page.keyboard.press('Escape'), () => page.goBack()]) {
    await page.getByRole('button', { name: 'Career tools' }).tap();
    await expect(tools).toBeVisible();
    await back();
    await expect(tools).toBeHidden();
    await expect(newCareer(page)).toBeVisible();
  }
  // With nothing open, the player wants to leave.
  await page.goBack();
  // The blank page is where the browser stood before the game, so no entry of a closed sheet may
  // be left in between.
  await expect(page).toHaveURL('about:blank');
});

test('an iPhone says once that Safari deletes careers, and leads whoever has one to a backup', async ({
  page,
}) => {
  // Defined on the navigator object itself, where they hide the values that its prototype gives.
  // The page then takes itself for an iPhone's Safari that was not started from the Home Screen.
  await page.addInitScript(() => {
    Object.defineProperties(navigator, {
      standalone: { value: false },
      userAgent: { value: 'Mozilla/5.0 (iPhone) AppleWebKit/605 Version/18.5 Mobile/15E148 Safari/604.1' },
    });
  });
  await openGame(page);
  const tip = page.getByRole('region', { name: 'Play from your Home Screen' });
  const backUp = tip.getByRole('button', { name: 'Export a backup' });
  await expect(tip).toContainText('tap Share');
  // There is no career yet, so there is nothing to export. After one was created, the same tip
  // offers the button.
  await expect(backUp).toHaveCount(0);

  await createCareer(page, 'Ida Marlow');
  await leaveApp(page);
  await page.reload();
  await backUp.tap();
  await launcherSheet(page, 'Choose a slot');
  await expect(page.getByRole('dialog')).toContainText('Ida Marlow');
  await page.keyboard.press('Escape');
  await expect(backUp).toBeFocused();

  await tip.getByRole('button', { name: 'Got it' }).tap();
  await expect(tip).toHaveCount(0);
  // The button that was tapped disappears with the tip, so the focus has to move to something that
  // is still there.
  await expect(page.getByRole('heading', { name: 'Careers' })).toBeFocused();
  await page.reload();
  await expect(newCareer(page)).toBeVisible();
  await expect(tip).toHaveCount(0);
});

test('the Android app starts light, and brings the player back to the screen that the phone took away', async ({
  page,
}) => {
  // Has to exist before the game starts, since the light mode is already expected when the
  // launcher shows.
  await page.addInitScript(() => Object.assign(globalThis, { Android: {} }));
  await openGame(page);
  await expect(page.locator('body')).toContainClass('perf-lite');
  await createCareer(page, 'Ida Marlow');
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Studio' }).tap();
  await expect(page.locator('#view-songs')).toBeVisible();
  await loseThePage(page);
  await expect(page.locator('#view-songs')).toBeVisible();
  await expect(page.locator('#view-dashboard')).toBeHidden();

  // The page of an award show lies in an app, and comes back as well.
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
  await page.getByRole('button', { name: /^Awards/ }).tap();
  await page.getByRole('button', { name: /^THE GRAMOPHONES/ }).tap();
  await expect(page.getByText('Window: Week 37 – 44')).toBeVisible();
  await loseThePage(page);
  await expect(page.getByText('Window: Week 37 – 44')).toBeVisible();
});

/**
 * Loses the page as a phone does and brings it back: the player leaves, the address gets a mark,
 * the page loads anew, and the game is told to restore. Returns after the restoring has ended,
 * because the promise is passed on to evaluate.
 */
async function loseThePage(page: Page): Promise<void> {
  await leaveApp(page);
  // Changes the address without loading anything or adding a step to the history. The mark is then
  // still there after the reload.
  await page.evaluate(() => history.replaceState(null, '', '#cvt-native-recovery'));
  await page.reload();
  await page.evaluate(() => {
    // Set after the reload, which would have wiped it, and before the call that follows.
    Object.assign(globalThis, { __cvtNativeRecovered: true });
    return (
      globalThis as unknown as { cvtRestoreRecoveredSession(): Promise<void> }
    ).cvtRestoreRecoveredSession();
  });
}
