import { charge } from '../../common/price';
import { chance, uniform } from '../../core/chance';
import { open, showToast, updateUI } from '../../core/page';
import type { Business } from '../../core/record/business';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { sentence } from '../../i18n/sentence';
import { dollars, kindOf, sellBusiness } from './ventures';

export type Decision =
  | { what: 'lawsuit'; business: Business; settlement: number; loss: number }
  | { what: 'buyout'; business: Business; offer: number };

/** Something that a business can't decide alone. It waits until the player has read the week's review. */
export const pending = careerMemory<Decision | null>(() => null);

/** Investors only come to a business that has earned this part of its entry cost. */
const PROVEN = 0.5;

export function drawDecision(business: Business): void {
  const { cost } = kindOf(business);
  if (chance(0.5)) {
    pending.set({
      what: 'lawsuit',
      business,
      settlement: Math.floor(cost * 0.15),
      loss: Math.floor(cost * 0.4),
    });
  } else if (business.lifetimeProfit >= cost * PROVEN) {
    pending.set({ what: 'buyout', business, offer: Math.floor(cost * uniform(2, 3)) });
  }
}

export function askAboutBusiness(): void {
  const decision = pending.value;
  pending.set(null);
  if (decision && state.investments.includes(decision.business)) open('decideForBusiness', decision);
}

/** Pays no more than there is. */
function payUpTo(amount: number, of: string): number {
  const cash = Math.min(amount, Math.max(0, state.cash));
  charge({ cash, bookedAs: 'Legal Fees', of });
  return cash;
}

export function settleLawsuit({ name }: Business, settlement: number): void {
  const paid = payUpTo(settlement, name);
  showToast('Settled', `Paid ${dollars(paid)} to make it go away.`, 'info');
  updateUI();
}

export function fightLawsuit(business: Business, loss: number): void {
  if (chance(0.5)) {
    showToast('Case Dismissed', sentence`${business.name} won in court — no payout.`, 'info');
  } else {
    const paid = payUpTo(loss, business.name);
    business.balance = Math.max(0, business.balance - (loss - paid));
    showToast('Lost the Case', `It cost ${dollars(loss)}.`, 'error');
  }
  updateUI();
}

export function acceptBuyout(business: Business, offer: number): void {
  const payout = sellBusiness(business, offer);
  if (payout > 0) showToast('Sold', sentence`Bagged ${dollars(payout)} for ${business.name}.`, 'info');
}
