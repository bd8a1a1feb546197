/*
 * Keeps the list of muted handles and switches single accounts in and out of it. Handles are
 * compared exactly, capitals included.
 */
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';

export const isMuted = (handle: string): boolean => state.chirpMutedHandles.includes(handle);

/** Hides an account from the feed and the alerts, or shows it again. */
export function toggleChirpMute(handle: string): void {
  // Read before the list changes, because both the new list and the toast depend on it.
  const wasMuted = isMuted(handle);
  const others = state.chirpMutedHandles.filter((muted) => muted !== handle);
  state.chirpMutedHandles = wasMuted ? others : [...others, handle];
  updateUI();
  if (wasMuted) showToast('Account unmuted', `@${handle} can appear in your feed again.`, 'success');
  else showToast('Account muted', `Posts and mentions from @${handle} are hidden.`, 'success');
}
