/*
 * Keeps one open question about a business from the draw until the answer. `drawDecision` stores
 * just the kind, the id and the offer in `pending`; `waitingDecision` adds the business itself and
 * the sums, and `askOwner` opens the result. Each answer clears `pending` before money moves, and
 * the lawsuit answers do nothing without it, so a second tap costs nothing.
 */
import { charge } from '../../common/price';
import { chance, uniform } from '../../core/chance';
import { formatMoney } from '../../core/format';
import { open, showToast, updateUI } from '../../core/page';
import type { Business } from '../../core/record/business';
import { state } from '../../core/state';
import { later } from '../../core/this-career';
import { unfinished } from '../../core/unfinished';
import { sentence } from '../../i18n/sentence';
import { frontmost } from '../../shell/overlays/front';
import { PATIENCE_MS } from '../../shell/overlays/modal';
import { currentView } from '../../shell/router/path';
import { businessKind } from './business-kinds.data';
import { businessOf, sellBusiness } from './ventures';

export type Decision =
  | { what: 'lawsuit'; business: Business; settlement: number; loss: number }
  | { what: 'buyout'; business: Business; offer: number };

/**
 * Something that a business can't decide alone. If the phone closes the game before the player has answered, it waits
 * for them there.
 */
export const pending = unfinished<{ what: Decision['what']; business: number; offer: number }>(
  'businessDecision',
  { least: { what: 'lawsuit', business: 0, offer: 0 } },
);

const settlementOf = (cost: number): number => Math.floor(cost * 0.15);

/**
 * Replaces whatever was pending. For a kind that costs 150,000 the offer lies between 300,000 and
 * 450,000. A lawsuit stores 0, since its sums follow from the cost later.
 */
export function drawDecision({ id, type }: Business): void {
  const { cost } = businessKind({ type });
  if (chance(0.5)) pending.set({ what: 'lawsuit', business: id, offer: 0 });
  else pending.set({ what: 'buyout', business: id, offer: Math.floor(cost * uniform(2, 3)) });
}

/**
 * Null when nothing is pending, and also when the business has been sold since. A kind that costs
 * 500 settles for 75 and loses 200 in court.
 */
export function waitingDecision(): Decision | null {
  const business = pending.value && businessOf(pending.value.business);
  if (!business) return null;
  const { what, offer } = pending.value!;
  if (what === 'buyout') return { what, business, offer };
  const { cost } = businessKind(business);
  return { what, business, settlement: settlementOf(cost), loss: Math.floor(cost * 0.4) };
}

/** Asks over the week's review, after what lies there already, such as a new career level. */
export function askOwner(): void {
  const decision = waitingDecision();
  // Whoever has left the review is asked with all other questions.
  if (!decision || currentView.value !== 'summary') return;
  // Each retry runs the checks above again, so the waiting ends once the player leaves the review.
  if (frontmost()) later(PATIENCE_MS, askOwner);
  else open('decideForBusiness', decision);
}

/** Pays no more than there is. */
function payUpTo(amount: number, of: string): number {
  // Debt counts as no cash: at -8,000 the charge is 0. With 20,000 against a bill of 60,000 it
  // returns 20,000, and the caller decides about the rest.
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
    // The capital covers what the cash lacked, down to zero: with 40,000 unpaid, 50,000 becomes
    // 10,000.
    business.balance = Math.max(0, business.balance - (loss - paid));
    showToast('Lost the Case', `It cost ${formatMoney(loss)}.`, 'error');
  }
  updateUI();
}

/**
 * Needs no look at `pending`: `sellBusiness` returns 0 for a business that is no longer owned, and
 * then no toast appears.
 */
export function acceptBuyout(business: Business, offer: number): void {
  pending.set(null);
  const payout = sellBusiness(business, offer);
  if (payout > 0) showToast('Sold', sentence`Bagged ${formatMoney(payout)} for ${business.name}.`, 'info');
}

export const declineBuyout = (): void => pending.set(null);
