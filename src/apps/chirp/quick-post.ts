/*
 * Turns one typed line into a Chirp post in a single call. The career check, the trimming and the
 * account check come before the payment, and the post is added only after the energy is paid.
 */
import { cvtCareerActionAllowed } from '../../common/career-guard';
import { refuseUnlessOnChirp } from '../../common/chirp-account';
import { addPostToFeed } from '../../common/posts';
import { type Price, pay } from '../../common/price';
import { updateUI } from '../../core/page';
import { state } from '../../core/state';

export const QUICK_POST: Price = { energy: 5, tooTired: ['Tired', 'Not enough energy!'] };

/** Posts a typed line at once, without the composer. */
export function postCustomTweet(typed: string): void {
  if (!cvtCareerActionAllowed('social')) return;
  const text = typed.trim();
  // A line of spaces ends here without a message, before any energy is taken.
  if (!text) return;
  refuseUnlessOnChirp();
  pay(QUICK_POST);
  addPostToFeed(state.name, text, { byHand: true });
  updateUI();
}
