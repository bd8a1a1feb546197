/*
 * Turns a review into a post with its title, score, honour and cover, and supplies the score and
 * honour texts that the pages show as well.
 */
import { isAlbumReview } from '../../../common/critics';
import { addPostToFeed } from '../../../common/posts';
import { showToast, updateUI } from '../../../core/page';
import type { Review } from '../../../core/record/press';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { coverOf } from './facts';

export const bestNew = (review: Review): string =>
  isAlbumReview(review) ? 'BEST NEW ALBUM' : 'BEST NEW TRACK';

/**
 * Keeps one decimal: 8 becomes "8.0" and 10.2 becomes "10.0". A score that is no finite number
 * becomes a dash.
 */
export const scoreText = ({ score }: Review): string =>
  Number.isFinite(score) ? Math.min(10, Math.max(0, score)).toFixed(1) : '—';

/** Posts a review on Chirp. */
export function shareReview(review: Review): void {
  // Stands first, so a refused share adds no post.
  if (state.chirpBanned) throw new Refusal('Cannot share', 'Your Chirp account is suspended.');
  const honour = review.isBNM ? ` ${bestNew(review)}.` : '';
  const score = `Zez Eziz reviewed “${review.title}” — ${scoreText(review)}/10.`;
  addPostToFeed(state.name, score + honour, {
    byHand: 'shared',
    postImg: coverOf(review) ?? null,
  });
  showToast('Shared', 'The review is now on Chirp.', 'info');
  updateUI();
}
