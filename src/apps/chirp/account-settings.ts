import { updateUI } from '../../core/page';
import { state } from '../../core/state';
import { closeModal } from '../../shell/overlays/modal';
import { renderChirpSettings, switchXView } from './x-state';

/** Hides the account until the player comes back. Posts and followers stay. */
export function deactivateChirpAccount(): void {
  state.chirpDeactivated = true;
  closeModal();
  updateUI();
}

export function reactivateChirpAccount(): void {
  state.chirpDeactivated = false;
  switchXView('home');
  updateUI();
}

export function toggleChirpWhiteMode(): void {
  state.chirpWhiteMode = !state.chirpWhiteMode;
  renderChirpSettings();
  updateUI();
}
