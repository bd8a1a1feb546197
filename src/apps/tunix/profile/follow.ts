/*
 * Switches whether the artist is followed, and words the number of monthly listeners.
 */
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';

export function tunixToggleFollow(): void {
  // Switched first, because the toast below reads the new value.
  state.tunixFollowing = !state.tunixFollowing;
  updateUI();
  showToast('Tunix', state.tunixFollowing ? sentence`Following ${state.name || 'artist'}` : 'Unfollowed');
}

export const monthlyListeners = (): string =>
  sentence`${formatCompact(count(state.tunixListeners))} monthly listeners`;
