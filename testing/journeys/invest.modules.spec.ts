/*
 * Spends money in three ways, on a business, on shares and on savings, and then checks that the
 * worth of the investments is still shown after nearly a year of weeks and a reload. The cash is
 * set at the start, and all purchases draw on it. The first week is played by tapping, the others
 * are run inside the page without a tap.
 */
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, leaveApp, openCareer, playWeek, returnTo } from './player';

test('an artist founds a business, trades a share, saves money, and sees where the worth lies', async ({
  page,
}) => {
  await openCareer(page, 'Ida Marlow');
  await enjoyCelebrations(page);
  await page.evaluate(
    async (paths) => {
      const [{ state }, { updateUI }] = await Promise.all(paths.map((path) => import(path)));
      // Has to pay for the store, ten shares at $120, which is $1,200, and a deposit of $20,000.
      state.cash = 50_000;
      updateUI();
    },
    ['/src/core/state.ts', '/src/core/page.ts'],
  );
  const menu = page.getByRole('navigation', { name: 'Main' });
  await menu.getByRole('button', { name: 'World' }).tap();
  await page.getByRole('button', { name: /^Investments/ }).tap();
  const investments = page.locator('#view-investments');
  await investments.getByRole('button', { name: /Dropshipping Store/ }).tap();
  await page.getByRole('textbox', { name: 'Name' }).fill('Box & Co');
  await page.getByRole('button', { name: 'CONFIRM PURCHASE' }).tap();
  await expect(investments.getByRole('button', { name: /Box & Co/ })).toBeVisible();
  await dismissToast(page);

  await investments.getByRole('tab', { name: 'Stock Market' }).tap();
  await investments.getByRole('button', { name: /Nexus Streaming/ }).tap();
  await page.getByRole('textbox', { name: 'Shares to buy' }).fill('10');
  await page.getByRole('button', { name: 'BUY NXST' }).tap();
  await expect(investments).toContainText('10 sh @ $120.00');
  await dismissToast(page);
  await investments.getByRole('button', { name: /10 sh/ }).tap();
  await page.getByRole('textbox', { name: 'Shares to sell' }).fill('4');
  await page.getByRole('button', { name: 'SELL NXST' }).tap();
  // Selling 4 of 10 leaves 6, and the price that was paid for each stays at $120.00.
  await expect(investments).toContainText('6 sh @ $120.00');
  await dismissToast(page);

  await page.goBack();
  await page.getByRole('button', { name: /^Bank/ }).tap();
  const bank = page.locator('#view-bank');
  await bank.getByRole('button', { name: /^Deposit/ }).tap();
  await page.getByRole('textbox', { name: 'Amount' }).fill('20000');
  await page.getByRole('button', { name: 'Move to Current' }).tap();
  await expect(bank).toContainText('Cash to Current');
  await dismissToast(page);
  await page.goBack();
  await menu.getByRole('button', { name: 'Home' }).tap();
  // A business may be sued in any week, or somebody wants to buy it.
  const decision = page.getByRole('dialog', { name: /^(Lawsuit|Buyout Offer)/ });
  // One pattern for both dialogs: `Fight it` answers the lawsuit and `Keep it` the offer.
  const refuse = decision.getByRole('button', { name: /^(Fight|Keep) it$/ });
  // Playwright calls this whenever the dialog shows up in the way of a tap or a check, at no fixed
  // moment. It has to be registered before the first week is played.
  await page.addLocatorHandler(decision, () => refuse.tap());
  await playWeek(page, 2);
  await page.evaluate(
    async ([weeks, review]) => {
      const { processNextWeek } = await import(weeks);
      // Runs 47 weeks, from 2 to 48, in one go. No buttons are tapped in between, so the handler
      // above has no part in them.
      for (let week = 2; week <= 48; week++) processNextWeek();
      (await import(review)).markRead();
    },
    ['/src/sim/week/play-week.ts', '/src/sim/week/unread-review.ts'] as const,
  );

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await page.evaluate(async (path) => (await import(path)).open('openLifeStats'), '/src/core/page.ts');
  const accounts = page.locator('#view-openLifeStats');
  // The digit must follow the dollar sign directly, so an empty or negative amount fails. The sum
  // itself is left open, because the weeks before can change it.
  await expect(accounts).toContainText(/Investments\$\d/);
});
