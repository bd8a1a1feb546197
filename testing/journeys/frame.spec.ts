/*
 * Checks what surrounds the single screens: the bar, the way back, the focus, scrolling, notices
 * and cards. Each test opens the game anew and shares nothing with the others. Many of them watch
 * for something that must not happen, such as a late opening or a second press, and therefore wait
 * a fixed time or tap at bare coordinates before they look.
 */
import type { Locator } from '@playwright/test';
import { expect, test, unseen } from './journey';
import { createCareer, keepNotices, leaveApp, openCareer, openGame, returnTo, tapTwice } from './player';

test('the player finds their way, and the game speaks and listens', async ({ page }) => {
  // An error thrown in the page doesn't fail a test by itself, so the messages are gathered and
  // compared with an empty list at the end.
  const faults: string[] = [];
  page.on('pageerror', (fault) => faults.push(fault.message));
  // The promise runs its function at once, so `deliver` is the real one long before it is called.
  // The empty function only gives the variable a value until then.
  let deliver = () => {};
  const isHere = new Promise<void>((arrive) => {
    deliver = arrive;
  });
  // Holds back the script of the apps until `deliver` is called, which keeps an app in the middle
  // of opening for as long as the test needs. The route has to stand before the game loads, or the
  // script might slip through.
  await page.route(/\/apps-[^/]*\.js$/, (route) => isHere.then(() => route.continue()));
  await openGame(page);
  await createCareer(page, 'Ida Marlow');
  // The game's styles load after the launcher's and must override them.
  expect((await page.getByText('Bedroom Artist').first().boundingBox())?.x).toBe(16);

  const bar = page.getByRole('navigation', { name: 'Main' });
  for (const [hub, view] of [
    ['Studio', 'songs'],
    ['World', 'world'],
    ['Settings', 'options'],
    ['Social', 'social'],
  ] as const) {
    // The id of a view can differ from the label in the bar: Studio opens `songs`, and Settings
    // opens `options`.
    await bar.getByRole('button', { name: hub }).tap();
    await expect(page.locator(`#view-${view}`)).toBeVisible();
    await expect(bar.getByRole('button', { name: hub })).toHaveAttribute('aria-current', 'page');
  }

  // If the player leaves an app while it opens, it stays closed.
  await page.getByRole('button', { name: /^Chirp/ }).tap();
  await expect(bar).toBeHidden();
  await page.keyboard.press('Escape');
  deliver();
  // The overlay is hidden already, so the next check would pass at once. The pause gives the
  // script time to arrive and to open the app by mistake.
  await page.waitForTimeout(1_000);
  await expect(page.locator('#app-overlay')).toBeHidden();
  await expect(bar).toBeVisible();

  await bar.getByRole('button', { name: 'Home' }).tap();
  await leaveApp(page);
  await keepNotices(page);
  await returnTo(page, 'Ida Marlow');
  const notice = page.locator('.cvt-toast');
  await expect(notice).toBeVisible();
  // A notice ignores presses at first, because one of them may have caused it.
  await expect(async () => {
    // The notice may also leave by itself, so it is tapped only while it shows. Short timeouts let
    // the whole block start over instead of hanging on one try.
    if (await notice.isVisible()) await notice.tap({ timeout: 1_000 });
    await expect(notice).toBeHidden({ timeout: 1_000 });
  }).toPass();

  await page.getByRole('button', { name: 'Notifications' }).tap();
  const alerts = page.locator('#alerts-content');
  await expect(alerts.getByText('Career Launched')).toBeVisible();
  await expect(alerts.getByText('Welcome Back')).toBeVisible();

  const clear = page.locator('#view-alerts').getByRole('button', { name: 'Clear All' });
  await clear.tap();
  const question = page.getByRole('alertdialog', { name: 'Clear All?' });
  await question.getByRole('button', { name: 'Cancel' }).tap();
  // Cancel must leave the list as it was. Only the second round, with Clear All, may empty it.
  await expect(alerts.getByText('Career Launched')).toBeVisible();
  await clear.tap();
  await question.getByRole('button', { name: 'Clear All' }).tap();
  await expect(page.getByText('No Alerts')).toBeVisible();
  expect(faults).toEqual([]);
});

test('every entry of both hubs opens something and leads back', async ({ page }) => {
  const faults: string[] = [];
  page.on('pageerror', (fault) => faults.push(fault.message));
  await openCareer(page, 'Ida Marlow');

  // Opens the entries of a hub one after the other and returns to the hub after each. `name` is
  // the selector of the title inside an entry, and the hub's label in lower case gives the id of
  // its view.
  const visit = async (hub: string, entries: Locator, name: string) => {
    const view = page.locator(`#view-${hub.toLowerCase()}`);
    const tab = page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: hub });
    await tab.tap();
    await expect(view).toBeVisible();
    // Something has opened: a screen, an app, or a card over the hub.
    const opened = page
      .locator(`#app-overlay, [id^=view-]:not(#view-${hub.toLowerCase()}), [role=dialog]`)
      .filter({ visible: true });
    // The rows below the first screenful come a moment later.
    await expect(entries.nth(15)).toBeAttached();
    // The titles are read only once, and `allTextContents` doesn't wait, so rows that came later
    // would be left out unnoticed.
    await page.waitForTimeout(500);
    const names = await entries.locator(name).allTextContents();
    // The title and the button are paired by their position, so each entry must hold exactly one
    // element that fits `name`.
    for (const [place, title] of names.entries()) {
      await entries.nth(place).tap();
      // Fails on a screen that stays empty, keeps loading or reports an error. It tries again
      // until the text is fine, so a short loading phase does no harm.
      await expect(opened, title).not.toHaveText(/^$|LOADING|went wrong/);
      await page.keyboard.press('Escape');
      if (title === 'Merch') {
        // From the store, the way always leads home.
        await expect(page.locator('#view-dashboard')).toBeVisible();
        // The next entry has to be tapped in the hub, so the test returns there by the bar.
        await tab.tap();
      }
      await expect(view, title).toBeVisible();
    }
  };
  // Entries in World carry their titles in two kinds of markup, hence the two selectors.
  await visit('World', page.locator('#view-world section button'), 'b.title, i + span');
  await visit('Social', page.locator('.social-directory-row'), '.social-directory-copy b');
  expect(faults).toEqual([]);
});

test('World stays where it was behind Management, and begins at its top after Radio', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'World' }).tap();
  // The element that scrolls is the inner one, not the view itself.
  const world = page.locator('#view-world > div');
  // The number is the scroll position expected on return, not the one set before leaving, which is
  // 120 for both.
  for (const [door, place] of [
    ['Management', 120],
    ['Radio', 0],
  ] as const) {
    // Comes before the scrolling to 120, as it may move the list itself.
    await page.getByRole('button', { name: door, exact: true }).scrollIntoViewIfNeeded();
    await world.evaluate((view) => view.scrollTo(0, 120));
    await page.getByRole('button', { name: door, exact: true }).tap();
    await expect(page.locator(`#view-${door.toLowerCase()}`)).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(world).toBeVisible();
    // The position may be set only after the view shows, so it is asked for repeatedly.
    await expect.poll(() => world.evaluate((view) => view.scrollTop)).toBe(place);
  }
});

test('a keyboard gets everywhere and back', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  // Focus and Enter stand in for a tap, so the button holds the focus when the new view opens, and
  // there is a place to return to.
  const press = async (name: string | RegExp) => {
    await page.getByRole('button', { name }).first().focus();
    await page.keyboard.press('Enter');
  };
  // This is looked up afresh at each use, so it means whatever has the focus at that moment.
  const focused = page.locator(':focus');

  await press(/^Bedroom Artist/);
  await expect(page.getByRole('dialog', { name: 'Level 1 → 2' })).toBeFocused();
  // Screen readers find nothing behind the card.
  await expect(page.getByRole('button', { name: 'Next Week' })).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(focused).toContainText('Bedroom Artist');

  // The button that was pressed has disappeared, so the new view says its title. Back leads to the button again.
  await press(/notifications$/i);
  await expect(page.getByRole('heading', { name: 'Alerts' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: /notifications$/i })).toBeFocused();

  await press('World');
  await press(/^Bank/);
  await expect(page.getByRole('heading', { name: /^Bank/ })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: /^Bank/ })).toBeFocused();

  await press('Home');
  await press('Social');
  await press(/^Chirp/);
  await expect(page.locator('#app-overlay').getByRole('heading', { name: 'Chirp' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(focused).toContainText('Chirp');
});

test('on a computer, the wheel moves rows sideways, and keys scroll the page', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  // The window is so low that World doesn't fit in, which leaves the End key something to scroll.
  await page.setViewportSize({ width: 1_440, height: 500 });
  const bar = page.getByRole('navigation', { name: 'Main' });

  // The focus stays on the button of the bar.
  await bar.getByRole('button', { name: 'World' }).click();
  const lastDoor = page.locator('#view-world button').last();
  // What isn't there yet isn't in the viewport, either.
  await expect(lastDoor).toBeVisible();
  await expect(lastDoor).not.toBeInViewport();
  // On a busy machine, the page may still grow while it scrolls.
  await expect(async () => {
    await page.keyboard.press('End');
    await expect(lastDoor).toBeInViewport({ timeout: 2_000 });
  }).toPass();

  await bar.getByRole('button', { name: 'Studio' }).click();
  await page.getByRole('tab', { name: 'Catalog' }).click();
  const order = (name: string) => page.getByRole('button', { name, exact: true });
  // With a ratio of 1, a button that is cut off even slightly counts as out of view.
  await expect(order('Top Streams')).not.toBeInViewport({ ratio: 1 });
  // Choosing an order also moves the row: Newest brings Top Streams fully into view, and All takes
  // it out again. The wheel then starts from there.
  await order('Newest').click();
  await expect(order('Top Streams')).toBeInViewport({ ratio: 1 });
  await order('All').click();
  await expect(order('Top Streams')).not.toBeInViewport({ ratio: 1 });

  // `hover` would scroll the row itself.
  const { x, y } = (await order('All').boundingBox())!;
  await page.mouse.move(x + 20, y + 10);
  // The wheel turns downwards only. The row has to make a sideways movement of it.
  await page.mouse.wheel(0, 480);
  await expect(order('A–Z')).toBeInViewport({ ratio: 1 });
});

test('the focus can’t push a screen aside for what its edge cuts off', async ({ page }) => {
  await openGame(page);
  const places = await page.evaluate(async () => {
    const frame = document.createElement('div');
    const button = document.createElement('button');
    // The margin puts the button at 300 pixels in a frame of 100, so the browser must scroll both
    // ways to show what has the focus.
    button.style.margin = '300px';
    frame.append(button);
    document.getElementById('phone')!.append(frame);
    const places = [];
    // The first value forbids scrolling by hand in both directions, the second only sideways.
    for (const overflow of ['hidden', 'hidden auto']) {
      frame.style.cssText = `position: absolute; width: 100px; height: 100px; overflow: ${overflow}`;
      button.focus();
      // Read right after the focus, this proves that the browser did push the frame. Otherwise the
      // zeros below would mean nothing.
      const isPushed = frame.scrollLeft > 0 && frame.scrollTop > 0;
      // Two frames give the game time to put the frame back.
      await new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)));
      places.push([isPushed, frame.scrollLeft > 0, frame.scrollTop > 0]);
      // Focusing a button that already has the focus does nothing, so the second round needs it
      // released.
      button.blur();
    }
    return places;
  });
  // Each row holds whether the frame was pushed, whether it still is sideways, and whether it
  // still is downwards. Only the direction that the player can scroll may keep its place.
  expect(places).toEqual([
    [true, false, false],
    [true, false, true],
  ]);
});

test('a tap beside a card puts it away, and presses nothing below', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await page.getByRole('button', { name: /^Bedroom Artist/ }).tap();
  const card = page.getByRole('dialog', { name: 'Level 1 → 2' });
  await expect(card).toBeVisible();
  // A card ignores taps for a moment after it has opened.
  await page.waitForTimeout(500);
  // The point lies on World in the bar, so a tap that went through the card would open that view.
  const { x, y } = (await page.locator('#main-nav').getByText('World').boundingBox())!;
  // A tap on a locator would wait until nothing covers the button. The bare touch lands on
  // whatever is on top.
  await page.touchscreen.tap(x + 4, y + 4);
  await expect(card).toBeHidden();
  await expect(page.locator('#view-dashboard')).toBeVisible();
});

test('what the player reaches for stays in reach while a notice is on show', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openCareer(page, 'Ida Marlow');
  const notice = page.locator('.cvt-toast');
  await expect(notice).toBeVisible();
  // Measured while the notice shows, which the line above makes sure of.
  const notices = (await page.locator('#toast-container').boundingBox())!;
  const button = (name: string) => page.getByRole('button', { name }).first();
  const bottomOf = async (name: string) => {
    const { y, height } = (await button(name).boundingBox())!;
    return y + height;
  };
  // On the home screen, the button has to end above the notices. On the alerts, the notices have
  // to begin below Back, so there the comparison is the other way round.
  expect(await bottomOf('Notifications')).toBeLessThanOrEqual(notices.y);
  await button('Notifications').tap();
  await expect(page.locator('#view-alerts')).toBeVisible();
  const topOfNotices = async () => (await page.locator('#toast-container').boundingBox())!.y;
  const back = await bottomOf('Back');
  await expect.poll(topOfNotices).toBeGreaterThanOrEqual(back);
});

test('whoever has enlarged the page can move it from a list, too', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Settings' }).tap();
  const phone = await page.context().newCDPSession(page);
  // Each number becomes one finger at that place, all at the same height. `touchEnd` gets none, as
  // no finger is left on the screen.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...x: number[]) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints: x.map((x) => ({ x, y: 400 })) });
  await phone.send('Emulation.setPageScaleFactor', { pageScaleFactor: 2 });
  await touch('touchStart', 170);
  // The finger goes from 170 to 30, which is 140 pixels. At double size that is about 70 on the
  // page, enough for the 50 asked for below.
  for (let x = 160; x > 20; x -= 10) await touch('touchMove', x);
  await touch('touchEnd');
  await expect.poll(() => page.evaluate(() => visualViewport!.offsetLeft)).toBeGreaterThan(50);
  await phone.send('Emulation.setPageScaleFactor', { pageScaleFactor: 1 });
});

test.describe('in the player’s own time', () => {
  // Applies to the tests of this group alone.
  test.use({ haste: 1 });
  test('a double tap presses nothing that its first half has brought', async ({ page }) => {
    await openCareer(page, 'Ida Marlow');
    for (const look of ['', 'perf-mode']) {
      // The first round has an empty name and adds nothing, so the double tap is tried with the
      // usual look and then with `perf-mode`.
      await page.evaluate((look) => look && document.body.classList.add(look), look);
      await page.getByRole('button', { name: 'Next Week' }).tap();
      await tapTwice(page, page.getByRole('button', { name: 'Continue Career' }));
      await expect(page.locator('#view-dashboard')).toBeVisible();
    }

    // The second tap lands beside the question, where a single tap would close it.
    await page.getByRole('button', { name: 'Notifications' }).tap();
    // The place is taken before the question opens, because both taps must hit the same point
    // whatever lies there by then.
    const clear = (await page.getByRole('button', { name: 'Clear All' }).boundingBox())!;
    // It lies where the bell was.
    await page.waitForTimeout(700);
    await unseen(page, async () => {
      for (let half = 0; half < 2; half++) await page.touchscreen.tap(clear.x + 20, clear.y + 20);
    });
    await expect(page.getByRole('alertdialog')).toContainText('Clear all notifications?');
    // A question that closes with a delay would still pass the check above, so it is looked at
    // once more.
    await page.waitForTimeout(400);
    await expect(page.getByRole('alertdialog')).toBeVisible();
  });

  test('nobody passes a step of a song before they have seen it', async ({ page }) => {
    await openCareer(page, 'Ida Marlow');
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Studio' }).tap();
    await page.getByRole('button', { name: 'Record a song' }).tap();
    await page.getByRole('textbox').first().fill('Undertow');
    // If both halves counted, this would end at step 3.
    await tapTwice(page, page.getByRole('button', { name: 'Continue', exact: true }));
    await expect(page.getByText('STEP 2 OF 3')).toBeVisible();
    await page.getByRole('button', { name: 'Continue', exact: true }).tap();
    // The single tap before has led to step 3. A double tap on Back may go back one step only, to
    // step 2 and not to step 1.
    await tapTwice(page, page.getByRole('button', { name: 'Back', exact: true }));
    await expect(page.getByText('STEP 2 OF 3')).toBeVisible();
  });
});
