import { isTrifle } from '../../common/holdings';
import { charge } from '../../common/price';
import { chance, uniform } from '../../core/chance';
import { formatMoney } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import type { Business } from '../../core/record/business';
import { state } from '../../core/state';
import { unfinished } from '../../core/unfinished';
import { businessKind } from '../../data/business-kinds.data';
import { sentence } from '../../i18n/sentence';
import { businessOf, sellBusiness } from './ventures';

export type Decision =
  | { what: 'lawsuit'; business: Business; settlement: number; loss: number }
  | { what: 'buyout'; business: Business; offer: number };

/**
 * Something that a business can't decide alone. It waits until the player has read the week's review and answered. If
 * the phone closes the game before that, it waits for them there.
 */
export const pending = unfinished<{ what: Decision['what']; business: number; offer: number }>(
  'businessDecision',
  { least: { what: 'lawsuit', business: 0, offer: 0 } },
);

/** Investors only come to a business that has earned this part of its entry cost. */
const PROVEN = 0.5;

const settlementOf = (cost: number): number => Math.floor(cost * 0.15);

/** Small cases and offers are left to the managers, because they'd only bother a rich owner. */
export function drawDecision({ id, type, lifetimeProfit }: Business): void {
  const { cost } = businessKind({ type });
  if (chance(0.5)) {
    if (!isTrifle(settlementOf(cost))) pending.set({ what: 'lawsuit', business: id, offer: 0 });
  } else if (lifetimeProfit >= cost * PROVEN) {
    const offer = Math.floor(cost * uniform(2, 3));
    if (!isTrifle(offer)) pending.set({ what: 'buyout', business: id, offer });
  }
}

export function waitingDecision(): Decision | null {
  const business = pending.value && businessOf(pending.value.business);
  if (!business) return null;
  const { what, offer } = pending.value!;
  if (what === 'buyout') return { what, business, offer };
  const { cost } = businessKind(business);
  return { what, business, settlement: settlementOf(cost), loss: Math.floor(cost * 0.4) };
}

/** Pays no more than there is. */
function payUpTo(amount: number, of: string): number {
  const cash = Math.min(amount, Math.max(0, state.cash));
  charge({ cash, bookedAs: 'Legal Fees', of });
  return cash;
}

export function settleLawsuit({ name }: Business, settlement: number): void {
  if (!pending.value) return;
  pending.set(null);
  const paid = payUpTo(settlement, name);
  showToast('Settled', `Paid ${formatMoney(paid)} to make it go away.`, 'info');
  updateUI();
}

export function fightLawsuit(business: Business, loss: number): void {
  if (!pending.value) return;
  pending.set(null);
  if (chance(0.5)) {
    showToast('Case Dismissed', sentence`${business.name} won in court — no payout.`, 'info');
  } else {
    const paid = payUpTo(loss, business.name);
    business.balance = Math.max(0, business.balance - (loss - paid));
    showToast('Lost the Case', `It cost ${formatMoney(loss)}.`, 'error');
  }
  updateUI();
}

export function acceptBuyout(business: Business, offer: number): void {
  pending.set(null);
  const payout = sellBusiness(business, offer);
  if (payout > 0) showToast('Sold', sentence`Bagged ${formatMoney(payout)} for ${business.name}.`, 'info');
}

export const declineBuyout = (): void => pending.set(null);
