/*
 * Starts and ends the subscription. Both ways change the state, redraw, return to the studio and
 * then show a notice.
 */
import { type Price, pay } from '../../../common/price';
import { open, showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { CHIRP_BLUE } from '../../../sim/week/turn-month';
import { playerTick } from '../ticks';

/** Paid at the start and every month. */
export const BLUE: Price = {
  cash: CHIRP_BLUE,
  bookedAs: 'exchange',
  tooPoor: ['Insufficient Funds', 'Need $500 to subscribe.'],
};

export function activateChirpBlue(): void {
  // Keeps a second tap from charging an active subscriber again.
  if (state.chirpBlue) return;
  pay(BLUE);
  state.chirpBlue = true;
  state.chirpBlueWeek = state.week;
  updateUI();
  open('renderChirpCreatorStudio');
  showToast('Chirp Blue Active', 'Your verified badge and reach boost are now live.', 'success');
}

/**
 * The flag is cleared before `playerTick` is asked, so the answer tells whether a badge remains
 * without the subscription. Nothing is paid back.
 */
export function cancelChirpBlue(): void {
  state.chirpBlue = false;
  updateUI();
  open('renderChirpCreatorStudio');
  // A badge that was bought or earned stays.
  const left = playerTick() ? 'Subscription cancelled.' : 'Subscription cancelled. Badge removed.';
  showToast('Chirp Blue Cancelled', left, 'info');
}
