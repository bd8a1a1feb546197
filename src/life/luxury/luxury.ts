/*
 * Buys and sells luxury pieces and rates them by price. A purchase takes the cash, copies the
 * model into `state.assets` and raises the buzz. A sale removes the piece and pays back 60 %. Both
 * look the piece up by id first and do nothing if it doesn't fit, so a repeated tap has no effect.
 */
import { type Price, pay, receive } from '../../common/price';
import { formatMoney } from '../../core/format';
import { orZero } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import type { LuxuryAsset } from '../../core/record/business';
import { refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { LUXURY_DB, type Model } from './catalogue.data';

/**
 * From dear to cheap, because the first step that the price reaches wins. In rising order,
 * everything from 300_000 up would be SIGNATURE.
 */
const TIERS = [
  [50_000_000, 'ICON'],
  [5_000_000, 'ULTRA'],
  [1_000_000, 'ELITE'],
  [300_000, 'SIGNATURE'],
] as const;

export type Tier = (typeof TIERS)[number][1] | 'ENTRY';

export const tierOf = (price: number): Tier => TIERS.find(([from]) => price >= from)?.[1] ?? 'ENTRY';

/** The buzz from buying something, by its price. */
const TALK = [
  [100_000_000, 100],
  [50_000_000, 80],
  [10_000_000, 60],
  [2_000_000, 40],
  [500_000, 30],
  [200_000, 20],
] as const;

/**
 * The same search over steps of its own: 2_000_000 brings 40, while 1_200_000 is ELITE too but
 * brings 30. Below 200_000 it's 10.
 */
export const buzzFor = (price: number): number => TALK.find(([from]) => price >= from)?.[1] ?? 10;

/**
 * Returns the very object in `state.assets`, which the sale relies on to remove it.
 */
export const owned = (id: string): LuxuryAsset | undefined => state.assets.find((asset) => asset.id === id);

export const priceOf = ({ price }: Pick<LuxuryAsset, 'price'>): Price => ({
  cash: price,
  bookedAs: 'exchange',
  tooPoor: ['Insufficient Funds', `Need ${formatMoney(price)}`],
});

/** Buys an item, unless the player has it already. It also counts as being active this week. */
export function buyLuxuryAsset(id: string): void {
  const model = Object.values<readonly Model[]>(LUXURY_DB)
    .flat()
    .find((one) => one.id === id);
  if (!model || owned(id)) return;
  // Throws if the cash is short, so it must come before the changes below. Otherwise the player
  // would get the piece and the buzz for nothing.
  pay(priceOf(model));
  // A copy with the week of purchase, which leaves the catalogue's model untouched.
  state.assets.push({ ...model, boughtAt: state.week });
  state._activeThisWeek = true;
  state.ghostingWeeks = 0;
  const buzz = buzzFor(model.price);
  state.buzz = orZero(state.buzz) + buzz;
  showToast(sentence`${model.name} acquired. +${buzz} Buzz!`, undefined, 'success');
  updateUI();
}

/** What the player gets for a house, a car or a jet. */
export const luxuryResale = ({ price }: Pick<LuxuryAsset, 'price'>): number => Math.floor(price * 0.6);

export function sellLuxuryAsset(id: string): void {
  const asset = owned(id);
  if (!asset) return;
  // Comes before any change, so a refusal thrown here leaves both the piece and the cash as they
  // were.
  refuseUnread();
  const value = luxuryResale(asset);
  state.assets = state.assets.filter((other) => other !== asset);
  receive({ cash: value, bookedAs: 'exchange' });
  showToast(sentence`${asset.name} sold for ${formatMoney(value)}`, undefined, 'success');
  updateUI();
}
