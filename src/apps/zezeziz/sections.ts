/*
 * Narrows a list of reviews to those that fit the chosen section and the typed text. `choose` and
 * `searchFor` each replace one half of the shared `search` value and carry the other over, and
 * `found` reads both halves at the moment it is called.
 */
import { isAlbumReview } from '../../common/critics';
import { searchedBy } from '../../common/search';
import type { Review } from '../../core/record/press';
import { careerMemory } from '../../core/this-career';
import { inBothLanguages } from '../../i18n/in-language';
import { isSaved } from './reviews/stories';

interface Section {
  id: string;
  name: string;
  shows: (review: Review) => boolean;
}

const isTrack = (review: Review): boolean => !isAlbumReview(review);

/**
 * The tuple type promises at least one entry, so `SECTIONS[0]` can serve as the starting choice
 * without a check for undefined.
 */
export const SECTIONS: readonly [Section, ...Section[]] = [
  { id: 'all', name: 'All Reviews', shows: () => true },
  { id: 'album', name: 'Albums', shows: isAlbumReview },
  { id: 'bestalbum', name: 'Best New Albums', shows: (review) => isAlbumReview(review) && review.isBNM },
  { id: 'track', name: 'Tracks', shows: isTrack },
  { id: 'besttrack', name: 'Best New Tracks', shows: (review) => isTrack(review) && review.isBNM },
  { id: 'saved', name: 'Saved Stories', shows: isSaved },
];

/** What the player is looking for. It stays when they close the site and come back. */
export const search = careerMemory(() => ({ section: SECTIONS[0], text: '' }));

export const choose = (section: Section): void => search.set({ ...search.value, section });
export const searchFor = (text: string): void => search.set({ ...search.value, text });

export function found(reviews: readonly Review[]): Review[] {
  const { section, text } = search.value;
  const finds = searchedBy(text);
  // A review without a title is dropped in any section, even the first. The genre goes in as a
  // function, so it is only translated if the search calls it.
  return reviews.filter(
    (review) =>
      review.title &&
      section.shows(review) &&
      finds(review.title, review.artist, () => inBothLanguages(review.genre)),
  );
}
