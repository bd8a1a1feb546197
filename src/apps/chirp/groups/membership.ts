/*
 * Adds a community id to the player's joined list or takes it out, then redraws and shows a toast.
 * A new array replaces the old one each time.
 */
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { isJoined } from './community';

/** Joins a listed community, or leaves it. */
export function toggleJoinCommunity(id: string): void {
  const wasJoined = isJoined(id);
  state.joinedCommunities = wasJoined
    ? state.joinedCommunities.filter((joined) => joined !== id)
    : [...state.joinedCommunities, id];
  updateUI();
  if (wasJoined) showToast('Left', 'You left the community.');
  else showToast('Joined', 'You joined the community!', 'success');
}
