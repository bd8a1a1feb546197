/*
 * Stores in the settings whether NPC posts are hidden, then saves the game and confirms the
 * choice.
 */
import { saveGame, showToast } from '../../../core/page';
import { state } from '../../../core/state';

export function toggleNPCChirps(isDisable: boolean): void {
  state.settings = { ...state.settings, disableNPCChirps: isDisable };
  saveGame();
  showToast('Settings', isDisable ? 'NPC posts hidden.' : 'NPC posts enabled.', 'info');
}
