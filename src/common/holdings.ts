import { orZero } from '../core/numbers';
import type { Business, LuxuryAsset } from '../core/record/business';
import { state } from '../core/state';
import { type BusinessKind, businessKind } from '../data/business-kinds.data';

/** What the player owns beside the cash: money in the bank, businesses, shares, luxury and a label. */

export const lockedAway = (): number =>
  state.bank.deposits.reduce((sum, { amount }) => sum + orZero(amount), 0);

export function inBank(): number {
  const { current, savings, safebox } = state.bank;
  return orZero(current) + orZero(savings) + orZero(safebox) + lockedAway();
}

/** The capital that comes with every new business. */
export const GIFT = 500;

/**
 * What a business brings when it is sold without an offer, beside its capital: half its price. For a lemonade stand it is
 * nothing, or buying and selling one would make money.
 */
export const resaleValue = ({ cost }: Pick<BusinessKind, 'cost'>): number =>
  Math.floor(Math.min(cost * 0.5, cost - GIFT));

/** What the player gets for a business, with its capital and profit. `offer` is the price of the business itself. */
export const saleValue = (business: Business, offer = resaleValue(businessKind(business))): number =>
  offer + Math.floor(orZero(business.balance)) + Math.floor(orZero(business.availableProfit));

export const businessesWorth = (): number =>
  state.investments.reduce((sum, business) => sum + saleValue(business), 0);

export const sharesWorth = (): number =>
  Object.entries(state.stockHoldings).reduce(
    (sum, [symbol, held]) => sum + orZero(held?.shares) * orZero(state.stocks.prices[symbol]),
    0,
  );

/** What the player gets for a house, a car or a jet. */
export const luxuryResale = ({ price }: Pick<LuxuryAsset, 'price'>): number => Math.floor(price * 0.6);

/** The bank of the player's own label. Its debts are the label's alone. */
export const inLabelBank = (): number => Math.max(0, orZero(state.ownedLabel?.bank));

/** The part of the net worth below which an amount isn't worth a question or a letter to its owner. */
const NOTABLE = 0.0005;
export const isTrifle = (amount: number): boolean => amount < NOTABLE * state.netWorth;
