/*
 * Leads a newcomer through the texts of the help and then through the guided tour, on a screen of
 * 360 by 640 where the cards have little room. The tour is walked step by step, and each card must
 * lie fully on the screen. Where a step points at something, that element has to be lit and
 * uncovered, too. Errors of the page are gathered all the way and must be none at the end.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './journey';
import { createCareer, dismissToast, openGame } from './player';

test.use({ viewport: { width: 360, height: 640 } });

/** Whether the player sees the element: nothing else of the page lies on its middle. */
const isUncovered = (page: Page, id: string) =>
  page.locator(`#${id}`).evaluate((target) => {
    // `contains` is also true for the element itself and for its children. If the middle lies
    // outside the screen, nothing is found there and the answer is false.
    const { left, top, width, height } = target.getBoundingClientRect();
    return target.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  });

/** The last button of a card, with keys only. */
async function pressLast(card: Locator): Promise<void> {
  // The order of the keys counts from the card itself: one step back from it must wrap round to
  // its last button instead of leaving the card.
  await expect(card).toBeFocused();
  await card.press('Shift+Tab');
  await card.page().keyboard.press('Enter');
}

test('a new player reads how the game works and is shown around on a small phone', async ({ page }) => {
  const faults: string[] = [];
  page.on('pageerror', (fault) => faults.push(fault.message));
  await openGame(page);
  await createCareer(
    page,
    'Ida Marlow',
    [],
    ['Welcome', 'Journey', 'Hits', 'Fanbase', 'Legend', 'Good Luck'],
  );
  await dismissToast(page);
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).tap();

  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Settings' }).tap();
  await tap(/^Help & support/);
  await tap(/^Dev Log/);
  await tap(/^How Streams Work/);
  await expect(page.getByRole('heading', { name: 'Your level sets the limit' })).toBeVisible();
  await tap('Close');
  await tap(/^A message to anyone/);
  await expect(page.getByText("I'm sorry.")).toBeVisible();
  await tap('Close');
  await expect(page.getByRole('heading', { name: 'Dev Log' })).toBeVisible();
  await tap('Close');

  await tap(/^How to Play/);
  await page.locator('#cvt-guide-hub').tap({ position: { x: 180, y: 40 } });
  await tap(/^Read Guide/);
  await tap(/^Buzz/);
  await tap(/^Merch/);
  await expect(page.getByRole('heading', { name: 'How It Fades' })).toBeVisible();
  // Merch was opened while Buzz stayed open. This second tap closes Buzz alone, so Merch must
  // still show its text.
  await tap(/^Buzz/);
  await expect(page.getByRole('heading', { name: 'How It Fades' })).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Creating Merch' })).toBeVisible();

  await tap('Start Tour');
  const card = page.locator('#cvt-tour-card');
  // The ids belong to steps 1 to 3, in this order. From step 4 on, `target` is undefined, and only
  // the card is checked.
  const lit = ['level-card-container', 'buzz-circle-val', 'fans-display'];
  for (let step = 1; step <= 13; step++) {
    await expect(card).toContainText(`${step} / 13`);
    await expect(card).toBeInViewport({ ratio: 1 });
    const target = lit[step - 1];
    if (target) {
      await expect(page.locator('#cvt-tour-spotlight')).toBeInViewport({ ratio: 1 });
      // The page may still be moving to the element, so the question is repeated until it is
      // uncovered.
      await expect.poll(() => isUncovered(page, target)).toBe(true);
    }
    // A tap on the dimmed screen around a card goes on to the next step as well.
    if (step === 5) await page.getByRole('button', { name: 'Go on' }).tap({ position: { x: 180, y: 20 } });
    else if (step === 2) await pressLast(card);
    else await card.getByRole('button', { name: step < 13 ? 'Next' : 'Finish' }).tap();
  }
  await expect(page.getByText('Tour Complete')).toBeVisible();
  await expect(page.locator('#view-dashboard')).toBeVisible();
  expect(faults).toEqual([]);
});
