import { open, showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';

/** Paid when it begins and with every new month. */
export const BLUE_FEE = 500;

export function activateChirpBlue(): void {
  if (state.chirpBlue) return;
  if (state.cash < BLUE_FEE) throw new Refusal('Insufficient Funds', 'Need $500 to subscribe.');
  state.cash -= BLUE_FEE;
  state.chirpBlue = true;
  state.chirpBlueWeek = state.week;
  updateUI();
  open('renderChirpCreatorStudio');
  showToast('Chirp Blue Active', 'Your verified badge and reach boost are now live.', 'success');
}

export function cancelChirpBlue(): void {
  state.chirpBlue = false;
  updateUI();
  open('renderChirpCreatorStudio');
  showToast('Chirp Blue Cancelled', 'Subscription cancelled. Badge removed.', 'info');
}
