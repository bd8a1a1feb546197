/*
 * Changes prices, discounts and campaigns for a single date of the tour. The three actions share
 * one path: onSale finds the date, a check may throw a Refusal, the stop is changed, and the
 * screen is updated. Without a pending date that has an inventory they end silently.
 */
import { type Price, pay } from '../../../common/price';
import { showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { pendingDate } from './change-dates';

/** Ways of changing the ticket sales of a date. They take effect next week. */

export const PROMOTION: Price & { cash: number } = {
  cash: 5_000,
  bookedAs: 'Tour Promotion',
  tooPoor: ['Budget needed', '$5,000 required.'],
};

/** Changes the prices of the free seats, by section. Sold tickets keep theirs. */
export function changePrices(id: unknown, prices: Readonly<Record<string, number>>): void {
  const date = onSale(id);
  if (!date) return;
  // Built from the sections of the inventory, so surplus keys in the given prices are dropped. A
  // missing price counts as 0 below and is refused.
  const sections = date.inventory.lines.map((line) => [line.id, prices[line.id]] as const);
  if (!sections.every(([, price = 0]) => price > 0 && Number.isFinite(price))) {
    throw new Refusal('Invalid prices', 'Every section needs a positive price.');
  }
  // Replaces all former overrides at once, after every price has passed.
  date.stop.priceOverrides = Object.fromEntries(sections) as Record<string, number>;
  updateUI();
}

export function beginFlashSale(id: unknown): void {
  const date = onSale(id);
  if (!date) return;
  // A sale begun in week 12 runs until 13, so another is refused in weeks 12 and 13 and possible
  // from 14.
  if ((date.stop.discountUntil ?? 0) >= state.week) {
    throw new Refusal('Sale already live', 'The next weekly batch will use the discount.', 'info');
  }
  Object.assign(date.stop, { discount: 0.15, discountUntil: state.week + 1 });
  showToast('Flash sale scheduled', 'Unsold tickets get 15% off through next game week.', 'info');
  updateUI();
}

export function promoteShow(id: unknown): void {
  const date = onSale(id);
  if (!date) return;
  if ((date.stop.campaignWeek ?? 0) >= state.week) {
    throw new Refusal('Campaign already booked', 'One campaign per show per week.');
  }
  const { tour, stop } = date;
  // Paying goes first: if it throws, neither the costs nor the campaign week have changed.
  pay({ ...PROMOTION, of: stop.city });
  // Counted as an advance cost, so it lowers the final result of the tour.
  tour.upfrontCost += PROMOTION.cash;
  stop.campaignWeek = state.week + 1;
  showToast('Campaign booked', 'Next week’s sales get a demand boost—not guaranteed sales.', 'info');
  updateUI();
}

/** Refuses dates from older careers, which sell no tickets in advance. */
function onSale(id: unknown) {
  // An unknown id and a date without inventory both end as null, so callers need one test.
  const date = pendingDate(id);
  const inventory = date?.stop.inventory;
  return date && inventory ? { ...date, inventory } : null;
}
