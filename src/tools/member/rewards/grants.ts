/*
 * Pays out the gift for a new career and the two cash grants. Each claim first records in the
 * career that it was taken, then pays, so a repeated call finds the record and stops. The checks
 * are separate from the claims because the grants card also uses them.
 */
import { receive } from '../../../common/price';
import { open, showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { closeModal } from '../../../shell/overlays/modal';
import { give } from './daily';
import { today } from './tribute';

export const TRIBUTE = { cash: 1_000, energy: 20 };

/** Collects the gift for a new career. */
export function claimDailyReward(): void {
  // A second call, from the card or from the rewards, does nothing instead of refusing.
  if (!state.isTributeWaiting) return;
  state.isTributeWaiting = undefined;
  state.lastGodModeClaim = today();
  give({ cash: TRIBUTE.cash, bookedAs: 'exchange' }, TRIBUTE.energy, 500);
  closeModal();
  updateUI();
  showToast('Collected', 'Daily reward added.');
}

export const GRANT = 100_000_000;

export function checkDailyGrant(): void {
  if (state.lastGodCashDate === today()) {
    throw new Refusal('Limit Reached', 'You can only inject 100M once per day.');
  }
}

export function claimDailyGodModeCash(): void {
  checkDailyGrant();
  state.lastGodCashDate = today();
  receiveGrant();
  showToast('God Mode', '100M added to your bank balance.', 'success');
}

/**
 * The shared ending of both grants: it pays, then swaps the grants modal for the membership hub.
 */
function receiveGrant(): void {
  receive({ cash: GRANT, bookedAs: 'exchange' });
  updateUI();
  closeModal();
  open('openMembershipHub', { tab: 'premium' });
}

export function checkWeeklyGrant(): void {
  // Any other week number opens the grant again; missed weeks don't add up.
  if (state.lastPremiumClaimWeek === state.week) {
    throw new Refusal('Wait', 'You already collected your bonus this week!');
  }
}

export function claimWeeklyPremiumCash(): void {
  checkWeeklyGrant();
  state.lastPremiumClaimWeek = state.week;
  receiveGrant();
  showToast('Funded!', '+$100,000,000 added to your bank.', 'success');
}
