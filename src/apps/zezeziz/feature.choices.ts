/*
 * Picks a random review from the state and pairs its title with a tap that shares or saves it.
 * Without a review there is no tap.
 */
import type { Ideas } from '../../../testing/choice';
import { pick } from '../../core/chance';
import { state } from '../../core/state';
import { shareReview } from './reviews/share';
import { toggleSaved } from './reviews/stories';

export const choices: Ideas = {
  'share a review': () => {
    const review = pick(state.reviews);
    return review && { on: review.title, tap: () => shareReview(review) };
  },
  'save a review': () => {
    const review = pick(state.reviews);
    return review && { on: review.title, tap: () => toggleSaved(review) };
  },
};
