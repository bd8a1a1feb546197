/*
 * Keeps the player's saved pages as a list of keys in the shared state. The save buttons ask it
 * whether they are pressed, and a tap adds the key at the end or removes it.
 */
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';

export const isSaved = (key: string): boolean => state.tunixSavedCollections.includes(key);

/** Adds a page to the player's library, or removes it. */
export function toggleSaved(key: string): void {
  const others = state.tunixSavedCollections.filter((each) => each !== key);
  const isNew = !isSaved(key);
  state.tunixSavedCollections = isNew ? [...others, key] : others;
  updateUI();
  showToast('Tunix', isNew ? 'Added to your library' : 'Removed from your library');
}
