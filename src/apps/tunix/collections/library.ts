import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import type { Collection } from './collection';
import { collectionWith } from './find';

export const isSaved = (key: string): boolean => state.tunixSavedCollections.includes(key);

/** Adds a page to the player's library, or removes it. */
export function toggleSaved(key: string): void {
  const others = state.tunixSavedCollections.filter((each) => each !== key);
  const isNew = !isSaved(key);
  state.tunixSavedCollections = isNew ? [...others, key] : others;
  updateUI();
  showToast('Tunix', isNew ? 'Added to your library' : 'Removed from your library');
}

/** The pages in the library that still exist with their keys, the latest first. */
export const library = (): [key: string, Collection][] =>
  [...state.tunixSavedCollections].reverse().flatMap((key) => {
    const found = collectionWith(key);
    return found ? [[key, found]] : [];
  });
