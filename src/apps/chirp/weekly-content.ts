import { notBuilt } from '../../core/not-built';
import { saveGame, showToast } from '../../core/page';
import { state } from '../../core/state';

const postAndReview = notBuilt('generateWeeklyXContent');

/** What others post and fans write about the week, unless the player has switched them off. */
export function generateWeeklyXContent(): void {
  if (!state.settings.disableNPCChirps) postAndReview();
}

export function toggleNPCChirps(isDisable: boolean): void {
  state.settings = { ...state.settings, disableNPCChirps: isDisable };
  saveGame();
  showToast('Settings', isDisable ? 'NPC posts hidden.' : 'NPC posts enabled.', 'info');
}
