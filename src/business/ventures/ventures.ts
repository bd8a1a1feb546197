import { type Price, pay, receive } from '../../common/price';
import { typedOr } from '../../core/blank';
import { uniform } from '../../core/chance';
import { formatMoney } from '../../core/format';
import { nextId } from '../../core/ids';
import { showToast, updateUI } from '../../core/page';
import type { Business } from '../../core/record/business';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { type BusinessKind, businessKind, MARKETS } from './business-kinds.data';

export const businessOf = (id: number): Business | undefined =>
  state.investments.find((business) => business.id === id);

/** False for a business that was sold while its screen was open. Nothing can be done with it any more. */
const isOwned = (business: Business): boolean => state.investments.includes(business);

export const TOP_LEVEL = 10;

/** The capital that comes with every new business. */
const GIFT = 500;

/** The most capital that a business can use. */
export const capOf = (business: Pick<Business, 'type' | 'level'>): number =>
  Math.floor(businessKind(business).maxBalance * (1 + (business.level - 1) * 0.5));

/** One week's profit, or loss. Low levels feel bad weeks more. */
export function drawProfit(business: Pick<Business, 'type' | 'level' | 'balance'>): number {
  const { level, balance } = business;
  const { cost, risk } = businessKind(business);
  const drawn = uniform(...MARKETS[risk]);
  const rate = drawn < 0 ? drawn * feltLoss(level) : drawn;
  return Math.round(steadyProfit(cost, level) + balance * rate);
}

const feltLoss = (level: number): number => Math.max(0.6, 1 - (level - 1) * 0.04);

/** The part that doesn't depend on the capital or on luck. */
const steadyProfit = (cost: number, level: number): number =>
  cost * (0.008 + level * 0.0015) * (1 + (level - 1) * 0.1);

/** What a week should bring: the business itself, and the capital in it. The market decides what it really brings. */
export function estimateOf({ type, level, balance }: Business): { own: number; onCapital: number } {
  return {
    own: businessKind({ type }).cost * (0.012 + level * 0.0025),
    onCapital: balance * 0.002 * (1 + (level - 1) * 0.18),
  };
}

export const foundingPrice = ({ cost }: BusinessKind): Price => ({
  cash: cost,
  bookedAs: 'exchange',
  tooPoor: ['Insufficient Funds', `Need ${formatMoney(cost)}`, 'info'],
});

export function confirmBuyBusiness(kind: BusinessKind, typed: string): void {
  pay(foundingPrice(kind));
  const name = typedOr(typed, `My ${kind.name}`);
  state.investments.push({
    id: nextId(),
    type: kind.id,
    name,
    balance: GIFT,
    availableProfit: 0,
    level: 1,
    weeklyChange: 0,
    lifetimeProfit: 0,
    history: [0, 0, 0, 0, 0],
  });
  showToast('Acquired!', sentence`${name} is now open.`, 'info');
  updateUI();
}

export function bizUpgradeCost(business: Pick<Business, 'type' | 'level'>): number {
  const { id, cost } = businessKind(business);
  const first = Math.max(2_500, (id ? cost : COST_OF_UNKNOWN) * 0.08);
  return Math.floor(first * 1.65 ** Math.max(0, business.level - 1));
}

/** The entry cost by which kinds are upgraded that only older careers know. */
const COST_OF_UNKNOWN = 50_000;

export const upgradePrice = (business: Business): Price => {
  const cost = bizUpgradeCost(business);
  return {
    cash: cost,
    bookedAs: 'Business',
    of: business.name,
    tooPoor: ['Insufficient Funds', `Need ${formatMoney(cost)} to upgrade.`],
  };
};

/** A second tap on the same button would pay for a dearer level than it says, so it does nothing. */
export function upgradeBusiness(business: Business, toLevel: number): void {
  if (!isOwned(business) || business.level >= toLevel) return;
  if (business.level >= TOP_LEVEL) {
    throw new Refusal('Maximum Level', 'This business is already Level 10.', 'info');
  }
  pay(upgradePrice(business));
  business.level += 1;
  showToast('Upgraded', sentence`${business.name} is now Level ${business.level}.`, 'info');
  updateUI();
}

/** The most that can be added to the capital now. */
export const roomFor = (business: Business): number =>
  Math.max(0, Math.floor(Math.min(state.cash, capOf(business) - business.balance)));

export function addCapital(business: Business, amount: number): void {
  if (!isOwned(business)) return;
  checkAmount(amount);
  const cap = capOf(business);
  if (amount > Math.floor(state.cash)) {
    throw new Refusal('Insufficient Cash', `You only have ${formatMoney(Math.floor(state.cash))}.`);
  }
  if (business.balance + amount > cap) {
    throw new Refusal('Capital Limit', `This business can hold at most ${formatMoney(cap)}.`);
  }
  pay({ cash: amount, bookedAs: 'exchange' });
  business.balance += amount;
  showToast('Injected', sentence`${formatMoney(amount)} added to ${business.name}.`, 'info');
  updateUI();
}

function checkAmount(amount: number): void {
  if (!(amount > 0)) throw new Refusal('Enter an Amount', 'Type how much you want to move.');
}

/** The capital and the profit of all businesses. */
export const businessesWorth = (): number =>
  state.investments.reduce((sum, { balance, availableProfit }) => sum + balance + availableProfit, 0);

export const collectable = ({ availableProfit }: Business): number => Math.floor(availableProfit);

export function collectProfit(business: Business, amount: number): void {
  if (!isOwned(business)) return;
  checkAmount(amount);
  if (amount > collectable(business)) {
    throw new Refusal(
      'Not Enough Profit',
      sentence`${business.name} has ${formatMoney(collectable(business))} available.`,
    );
  }
  business.availableProfit -= amount;
  receive({ cash: amount, bookedAs: 'Business', of: business.name });
  showToast('Withdrawn', `${formatMoney(amount)} moved to your account.`, 'info');
  updateUI();
}

/**
 * What a business brings when it is sold without an offer, beside its capital: half its price. For a lemonade stand it is
 * nothing, or buying and selling one would make money.
 */
export const resaleValue = ({ id, cost }: BusinessKind): number =>
  id ? Math.floor(Math.min(cost * 0.5, cost - GIFT)) : 0;

/** What the player gets for a business, with its capital and profit. `offer` is the price of the business itself. */
export const saleValue = (business: Business, offer = resaleValue(businessKind(business))): number =>
  offer + Math.floor(business.balance) + collectable(business);

export function sellBusiness(business: Business, offer?: number): number {
  if (!isOwned(business)) return 0;
  const value = saleValue(business, offer);
  state.investments = state.investments.filter((other) => other !== business);
  receive({ cash: value, bookedAs: 'exchange' });
  updateUI();
  return value;
}
