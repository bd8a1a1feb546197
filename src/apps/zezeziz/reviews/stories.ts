/*
 * Keeps the player's saved reviews as text keys in the career. Loading the module registers the
 * field, which must happen before isSaved or toggleSaved reads it.
 */
import { isAlbumReview } from '../../../common/critics';
import { keepInCareer } from '../../../core/keep-in-career';
import { updateUI } from '../../../core/page';
import type { Review } from '../../../core/record/press';
import { state } from '../../../core/state';

interface StoryFields {
  /** Keys of the reviews that the player has saved, in the order of saving. */
  forkSavedStories: string[];
}

declare module '../../../core/record/career' {
  interface Career extends StoryFields {}
}

keepInCareer<StoryFields>({ forkSavedStories: { holds: 'texts' } });

/**
 * Artist and title are part of the key, so a review whose title changes no longer counts as saved.
 */
const keyOf = (review: Review): string =>
  [isAlbumReview(review) ? 'album' : 'track', review.id, review.artist, review.title].join('|');

export const isSaved = (review: Review): boolean => state.forkSavedStories.includes(keyOf(review));

export function toggleSaved(review: Review): void {
  const key = keyOf(review);
  state.forkSavedStories = isSaved(review)
    ? state.forkSavedStories.filter((each) => each !== key)
    : [...state.forkSavedStories, key];
  updateUI();
}
