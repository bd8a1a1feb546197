/*
 * Keeps the ids of saved playlists in the state, and redraws the page and tells the player after
 * each change.
 */
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';

export const isSaved = (playlistId: string): boolean => state.soundifySavedPlaylists.includes(playlistId);

export function toggleSoundifyPlaylistSaved(playlistId: string): void {
  const wasSaved = isSaved(playlistId);
  const others = state.soundifySavedPlaylists.filter((id) => id !== playlistId);
  // `others` never holds the id, so saving can't list it twice.
  state.soundifySavedPlaylists = wasSaved ? others : [...others, playlistId];
  updateUI();
  const said = wasSaved
    ? 'Playlist removed from your saved lists.'
    : 'Playlist saved. It stays available offline.';
  showToast('Soundify', said, 'success');
}
