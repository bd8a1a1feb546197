/*
 * Plays two journeys through the career launcher as a player with a finger would. In the first, a
 * career is backed up, deleted and restored from its own file; in the second, double taps go
 * through career creation, and an introduction is cut short. The helpers address a career by its
 * slot number and reach its menu by right click or by a held touch. Actions can only be tapped
 * while a slot's menu is open, so the tests open it again before each one. Both tests reload the
 * page halfway, so that the checks afterwards rest on what was stored.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import {
  createCareer,
  dismissToast,
  everythingWritten,
  goToMainMenu,
  launcherSheet,
  leaveApp,
  openGame,
  tapTwice,
} from './player';

/**
 * Can match more than one element for a slot. Callers therefore take `.first()` to act on a card,
 * while a count of 0 demands that the slot has no card left anywhere in the launcher.
 */
const card = (page: Page, slot: number) => page.locator(`#cvt-launcher [data-slot="${slot}"]`);

/**
 * The right click is the quick way to the menu; `holdCard` covers the way by touch.
 */
async function openSlotMenu(page: Page, slot: number): Promise<void> {
  await card(page, slot).first().click({ button: 'right' });
  await expect(page.locator('#cvt-slot-menu')).toBeVisible();
  await launcherSheet(page);
}

/** Holds the finger on a card until its menu is there, and a little longer, as players do. */
async function holdCard(page: Page, slot: number): Promise<void> {
  // The box is null while the card isn't visible, and taking it apart then fails the test at once.
  const { x, y, height } = (await card(page, slot).first().boundingBox())!;
  // Playwright's `tap` presses and lifts in one go. The DevTools protocol sends the two halves
  // separately, so the finger can stay down in between; this ties the helper to Chromium.
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  // The finger lands 40 pixels from the left edge at half height: a card at x 16, y 200 with a
  // height of 80 is touched at 56, 240.
  await touch('touchStart', [{ x: x + 40, y: y + height / 2 }]);
  await launcherSheet(page);
  // The protocol wants an empty list of points for `touchEnd`, as no finger is left on the screen.
  await touch('touchEnd', []);
}

/**
 * Isn't bound to a slot: it finds the button in whichever menu is open, so the right menu must be
 * opened first.
 */
const action = (page: Page, name: string) => page.locator(`[data-slot-action="${name}"]`);

/** Deleting takes two taps within four seconds. A slow machine may miss that, so the taps are repeated. */
async function deleteFromMenu(page: Page): Promise<void> {
  // One pass makes one tap. While the menu is still there after a second, the check fails and
  // `toPass` runs the block again, so the next tap comes soon enough to count as the second. If
  // the menu closes late, `isVisible` is false in the next pass, no tap is made, and the check
  // succeeds.
  await expect(async () => {
    const button = action(page, 'delete');
    if (await button.isVisible()) await button.tap({ timeout: 5_000 });
    await expect(page.locator('#cvt-slot-menu')).toBeHidden({ timeout: 1_000 });
  }).toPass();
}

// Double taps and notices that leave need the time that players have.
test.use({ haste: 1 });

test('a career is left, pinned, carried away, deleted and brought back', async ({ page }) => {
  await openGame(page);
  await createCareer(page, 'Ida Marlow');
  await dismissToast(page);
  await goToMainMenu(page);

  await holdCard(page, 1);
  await action(page, 'pin').tap();
  await openSlotMenu(page, 1);
  await expect(page.locator('#cvt-slot-menu')).toContainText('Slot 1 · Pinned');
  // The wait for the download is set up before the tap. The other way round, a quick download
  // could start before anybody listens, and the wait would never end.
  const [file] = await Promise.all([page.waitForEvent('download'), action(page, 'backup').tap()]);
  // Waits until the download is complete. The file belongs to the browser context, so it outlives
  // the reload below and can be restored at the end.
  const backup = await file.path();

  // The running career can't be deleted, so another one is deleted here.
  await openSlotMenu(page, 1);
  await action(page, 'delete').tap();
  await expect(page.getByText('Switch to another career before deleting this one.')).toBeVisible();
  await page.keyboard.press('Escape');
  // The new career takes slot 2 and becomes the running one, which makes slot 1 deletable.
  await createCareer(page, 'Bo Lind');
  await dismissToast(page);
  await goToMainMenu(page);
  await openSlotMenu(page, 1);
  await deleteFromMenu(page);
  await expect(card(page, 1)).toHaveCount(0);

  // Without this wait the reload could overtake the writing of the deletion, and the checks below
  // would judge an old state.
  await everythingWritten(page);
  await page.reload();
  await expect(page.locator('#boot-logo')).toBeHidden();
  // Slot 2 has to show up first. A count of 0 for slot 1 would also hold on a launcher that hasn't
  // drawn its cards yet.
  await expect(card(page, 2).first()).toBeVisible();
  await expect(card(page, 1)).toHaveCount(0);

  await page.getByRole('button', { name: 'Career tools' }).tap();
  await launcherSheet(page, 'Save tools');
  await page.getByRole('button', { name: 'Choose slot to restore' }).tap();
  await launcherSheet(page, 'Choose a slot');
  // As with the download, the listener must be there before the tap that opens the file chooser.
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('button', { name: '1 Empty slot' }).tap(),
  ]);
  await chooser.setFiles(backup);
  await page.getByRole('button', { name: 'Restore', exact: true }).tap();
  await expect(page.getByText('Backup Restored')).toBeVisible();
  // Loading the card shows that the file brought back a playable career: the message must name Ida
  // Marlow, although Bo Lind was running before.
  await card(page, 1).first().tap();
  await expect(page.locator('#view-dashboard')).toBeVisible();
  await expect(page.getByText("Loaded Ida Marlow's career.")).toBeVisible();
});

test('a double tap does no more than one tap', async ({ page }) => {
  await openGame(page);
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  // A second tap that got through would hit whatever the next screen has in the same place. The
  // checks for step 2 and step 3 show that each double tap went on by exactly one step.
  await tapTwice(page, page.getByRole('button', { name: 'New Career' }));
  await tapTwice(page, button('Continue to Origins'));
  await expect(page.locator('#create-step-2')).toBeVisible();
  await tapTwice(page, button('Next'));
  await expect(page.locator('#create-step-3')).toBeVisible();
  await page.goBack();
  await expect(page.locator('#create-step-2')).toBeVisible();
  await button('Next').tap();

  // A date that isn't confirmed changes nothing, and one that has passed is refused.
  const pickDate = async () => {
    // Expects the natural timeline to be the current choice each time it opens the plan. The
    // second call thereby also proves that the date left with Escape wasn't kept.
    await page.getByRole('button', { name: /^Lifespan Plan/ }).tap();
    await expect(page.getByRole('button', { name: /Natural Timeline/ })).toHaveAttribute(
      'aria-pressed',
      'true',
    );
    await page.getByRole('button', { name: /Pick Exact Date/ }).tap();
  };
  await pickDate();
  await page.keyboard.press('Escape');
  await expect(page.locator('#disp-death')).toHaveText('Natural Causes');
  await pickDate();
  await page.getByLabel('Year').fill('1999');
  // Nobody types that fast. The button lies where the finger has just tapped.
  await page.waitForTimeout(800);
  await button('Confirm Date').tap();
  await button('Launch Career').tap();
  await expect(page.getByText('Death year must be in the future!')).toBeVisible();
  // The past date would go on blocking the launch, so the plan is set back first. The natural
  // timeline needs no confirmation.
  await page.getByRole('button', { name: /^Lifespan Plan/ }).tap();
  await page.getByRole('button', { name: /Natural Timeline/ }).tap();
  await tapTwice(page, button('Launch Career'));
  await expect(page.locator('#intro-overlay')).toContainText('Welcome to the Industry');

  // The player leaves in the middle of the introduction.
  await leaveApp(page);
  await page.reload();
  await openSlotMenu(page, 1);
  // Two taps in quick succession count as one, so they must not delete anything. The menu staying
  // open proves it, and only then is the career deleted with taps that are further apart.
  await tapTwice(page, action(page, 'delete'));
  await expect(page.locator('#cvt-slot-menu')).toBeVisible();
  await deleteFromMenu(page);
  await expect(page.getByText('Create your first career to begin.')).toBeVisible();

  // Somebody who was never launched leaves nothing to back up.
  await page.getByRole('button', { name: 'New Career' }).tap();
  await page.getByRole('button', { name: 'Back to careers' }).tap();
  await page.getByRole('button', { name: 'Career tools' }).tap();
  await launcherSheet(page, 'Save tools');
  await page.getByRole('button', { name: 'Choose slot to restore' }).tap();
  // Opening the creation screen and going back is enough for slot 1 to be listed as a new career
  // in week 1, yet the backup below must still decline it.
  await expect(page.getByRole('button', { name: '1 New Career Week 1' })).toBeVisible();
  await launcherSheet(page, 'Choose a slot');
  await page.getByRole('button', { name: 'Back', exact: true }).tap();
  await launcherSheet(page, 'Save tools');
  await page.getByRole('button', { name: 'Backup current slot' }).tap();
  await expect(page.getByText('Slot 1 was not changed.')).toBeVisible();
});
