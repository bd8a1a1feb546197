/*
 * Publishes a quote as a new post of the player at the top of the feed, then returns to the view
 * that `shownView` reports. A missing post is refused before the feed changes.
 */
import { refuseOnBreak } from '../../../common/career-guard';
import { reachFrom } from '../../../common/post-reach';
import { chirpTime, playerAsAuthor } from '../../../common/posts';
import { typedOr } from '../../../core/blank';
import { updateUI } from '../../../core/page';
import { type ChirpPost, makePost } from '../../../core/record/chirp';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { getChirpPostById } from '../find-post';
import { goToChirp, shownView } from '../way';

export function postToQuote(id: ChirpPost['id']): ChirpPost {
  const post = getChirpPostById(id);
  if (!post) throw new Refusal('Quote unavailable', 'That Chirp could not be found.');
  return post;
}

/** Posts the player's text with a copy of the quoted post as it is now. The text may be empty. */
export function publishQuote(id: ChirpPost['id'], typed: string): void {
  refuseOnBreak('social');
  // The deep copy separates the quote from the original. Without it, a later reply that raises the
  // original's comment count would show up inside the quote, too.
  const quotedPost = structuredClone(postToQuote(id));
  state.posts.unshift(
    makePost({
      ...playerAsAuthor(),
      text: typedOr(typed),
      time: chirpTime(),
      week: state.week,
      stats: reachFrom([5_000, 50_000], [200, 2_000], [50, 500], [30, 300]),
      pinned: false,
      isPlayer: true,
      quotedPost,
    }),
  );
  // View and handle go together, so that a quote written from an account's page leads back to that
  // account.
  const { view, handle } = shownView();
  goToChirp(view, handle);
  updateUI();
}
