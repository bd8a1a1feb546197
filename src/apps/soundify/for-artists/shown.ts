/*
 * Changes what Soundify shows of the artist: hidden works, the badge and the theme. Each action
 * writes to the shared state first and calls updateUI afterwards, so that the redraw finds the new
 * values. Some then confirm with a toast.
 */
import { sameId } from '../../../core/ids';
import { showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { totalPlays } from './overview-figures';

type Hidden = 'soundifyRemovedSongs' | 'soundifyRemovedAlbums';

export const isHidden = (list: Hidden, id: number): boolean => state[list].some((each) => sameId(each, id));

/** Hides a work, or shows it again. Hiding an album doesn't hide its songs, which are hidden one by one. */
export function toggleHidden(list: Hidden, id: number): void {
  // Drops every entry with this id, so showing a work again also clears duplicates. The next line
  // still asks isHidden about the old list, because the assignment comes last.
  const others = state[list].filter((each) => !sameId(each, id));
  state[list] = isHidden(list, id) ? others : [...others, id];
  updateUI();
}

export function restoreHidden(): void {
  state.soundifyRemovedSongs = [];
  state.soundifyRemovedAlbums = [];
  updateUI();
  showToast('Content Restored', 'All content is visible on Soundify again.', 'success');
}

export const PLAYS_FOR_BADGE = 500_000;

export function applyForBadge(): void {
  // Throws before anything is changed. Exactly 500,000 plays are enough, 499,999 are not.
  if (totalPlays() < PLAYS_FOR_BADGE) throw new Refusal('Not Yet', 'Requires 500K Soundify streams.');
  state.soundifyVerified = true;
  updateUI();
  showToast('Verified!', 'Soundify artist badge is now active.', 'success');
}

export function removeBadge(): void {
  state.soundifyVerified = false;
  updateUI();
  showToast('Badge Removed', 'Verification removed.', 'info');
}

export function switchTheme(): void {
  state.soundifyWhiteMode = !state.soundifyWhiteMode;
  updateUI();
}
