/*
 * Follows money through a loan, a house and its sale, and then tries the slider that sets the
 * amount of a loan. Cash and loan are set in the running game first, so the sums afterwards can be
 * checked to the dollar. `borrowOrRepay` is used at both ends of the first journey, and `money`
 * reads cash and loan as a pair. The second test moves a finger in half pixels and watches the
 * value of the slider.
 */
import { expect, test } from './journey';
import { enjoyCelebrations, fingersOn, openCareer, playWeek } from './player';

const STATE = '/src/core/state.ts';

test('a house is bought on credit, kept for a week, and sold again', async ({ page }) => {
  await openCareer(page, 'Nova Reyes');
  await enjoyCelebrations(page);
  await page.evaluate(async (path) => {
    const { state } = await import(path);
    // A thousand short of the two million that the house costs, so it can't be bought without the
    // loan.
    Object.assign(state, { cash: 1_999_000, fans: 90_000, buzz: 0 });
  }, STATE);
  const money = () =>
    page.evaluate(async (path) => {
      const { state } = await import(path);
      return [state.cash, state.loan] as [cash: number, loan: number];
    }, STATE);
  const tap = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).tap();
  const borrowOrRepay = async (kind: string) => {
    await tap('Finance');
    await tap(kind);
    // End moves the slider to its highest amount, which is 14,000 for the loan here.
    await page.getByRole('slider', { name: 'Amount' }).press('End');
    await tap(kind.toUpperCase());
    await expect(page.getByRole('dialog')).toBeHidden();
  };

  await borrowOrRepay('Borrow');
  // 1,999,000 + 14,000 = 2,013,000.
  expect(await money()).toEqual([2_013_000, 14_000]);
  // 700 on 14,000 is 5% for the week.
  await expect(page.getByText("Next week's interest charge: $700")).toBeVisible();
  await tap('Accounts');
  await expect(page.getByText('Bank Loan$14.0K')).toBeVisible();
  await tap('Back');
  await tap('Back');

  await tap('World');
  await tap(/^Luxury/);
  await page.getByRole('tab', { name: 'Estates' }).tap();
  await tap('Acquire · $2.0M Metro City Penthouse');
  await expect(page.getByRole('button', { name: 'In Collection' })).toBeVisible();
  // The house takes 2,000,000 from the cash and leaves the loan as it was.
  expect(await money()).toEqual([13_000, 14_000]);
  await tap('Back');
  await tap('Home');

  await playWeek(page, 2);
  await tap('Finance');
  for (const entry of ['Lifestyle', 'Loan Interest'])
    await expect(page.getByText(entry, { exact: true })).toBeVisible();
  await tap('Back');

  await tap('World');
  await tap(/^Luxury/);
  await page.getByRole('tab', { name: 'Portfolio' }).tap();
  await tap('Sell Metro City Penthouse');
  await tap('Confirm Sale');
  await expect(page.getByText('No Acquisitions Yet')).toBeVisible();
  await tap('Back');
  await tap('Home');

  await borrowOrRepay('Repay');
  const [cash, loan] = await money();
  expect(loan).toBe(0);
  // The played weeks change the cash, so there is a lower limit here and no exact sum.
  expect(cash).toBeGreaterThan(1_180_000);
});

test('below a finger, a loan grows dollar by dollar', async ({ page }) => {
  await openCareer(page, 'Nova Reyes');
  await page.evaluate(async (path) => {
    const { state } = await import(path);
    Object.assign(state, { cash: 5_000, loan: 500 });
  }, STATE);
  await page.getByRole('button', { name: 'Finance', exact: true }).tap();
  await page.getByRole('button', { name: 'Repay', exact: true }).tap();
  const slider = page.getByRole('slider', { name: 'Amount' });
  const { x, y, width, height } = (await slider.boundingBox())!;
  const finger = await fingersOn(page);
  // Starts a third of the way along, away from both ends, where the amount could stop changing.
  const at = (way: number) => ({ x: x + width / 3 + way, y: y + height / 2 });
  await finger('touchStart', at(0));
  const amounts: number[] = [];
  // Sixty moves, from 0 to 29.5 pixels.
  for (let way = 0; way < 30; way += 0.5) {
    await finger('touchMove', at(way));
    amounts.push(Number(await slider.inputValue()));
  }
  await finger('touchEnd');
  // `toSorted` returns a new array, so this compares the amounts with their own order: they may
  // stay the same, but never fall.
  expect(amounts).toEqual(amounts.toSorted((one, other) => one - other));
  // More than 20 different amounts in 30 pixels show that the slider doesn't go in coarse jumps.
  expect(new Set(amounts).size).toBeGreaterThan(20);
});
