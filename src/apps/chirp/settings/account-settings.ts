import { saveGame, showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { switchXView } from '../way';

/** Hides the account until the player comes back. Posts and followers are kept. */
export function deactivateChirpAccount(): void {
  state.chirpDeactivated = true;
  updateUI();
}

export function reactivateChirpAccount(): void {
  state.chirpDeactivated = false;
  switchXView('home');
  updateUI();
}

export function toggleChirpWhiteMode(): void {
  state.chirpWhiteMode = !state.chirpWhiteMode;
  updateUI();
}

/** Switches the protection from posts that the game writes in the player's name. */
export function toggleChirpAutoPost(): void {
  state.chirpAutoPostOff = !state.chirpAutoPostOff;
  updateUI();
  if (state.chirpAutoPostOff) {
    showToast('Auto Post Blocked', 'The game will never post on your behalf.', 'success');
  } else {
    showToast('Auto Post Off', 'Auto post protection disabled.', 'success');
  }
}

export function toggleNPCChirps(isDisable: boolean): void {
  state.settings = { ...state.settings, disableNPCChirps: isDisable };
  saveGame();
  showToast('Settings', isDisable ? 'NPC posts hidden.' : 'NPC posts enabled.', 'info');
}
