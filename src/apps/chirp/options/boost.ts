import { chirpHasDiscussionContext } from '../../../common/post-reach';
import { isPlayerPost } from '../../../common/posts';
import { canPay, type Price, pay } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { showToast, updateUI } from '../../../core/page';
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { ensureChirpComments } from '../comments/thread';
import { getChirpPostById } from '../find-post';

export const BOOST: Price = { cash: 1_000, bookedAs: 'exchange' };

const REACH = { least: 500, most: 250_000 };

/** Why a post can't be boosted now, as text for its button. Null if it can. */
export function whyNoBoost({ chirpBoostedWeek }: ChirpPost): string | null {
  if (chirpBoostedWeek === state.week) return 'Already boosted this week';
  return canPay(BOOST) ? null : 'Not enough cash';
}

/** How many more people would see the post. */
const boostReach = ({ stats }: ChirpPost): number =>
  Math.min(REACH.most, Math.max(REACH.least, Math.round(0.03 * state.chirpFollowers + 0.15 * stats.views)));

/** Pays for more people to see a post, once a week. This doesn't promote songs that the post is about. */
export function confirmChirpPostBoost(id: ChirpPost['id']): void {
  const post = getChirpPostById(id);
  if (!post || !isPlayerPost(post) || whyNoBoost(post)) return;
  const { stats } = post;
  const reach = boostReach(post);
  pay(BOOST);
  post.chirpBoostedWeek = state.week;
  stats.views += reach;
  stats.likes += Math.round(0.025 * reach);
  stats.reposts += Math.round(0.003 * reach);
  if (chirpHasDiscussionContext(post.text)) stats.comments += Math.max(1, Math.round(0.001 * reach));
  // If the thread is open, the new comments appear at once.
  if (post.chirpComments) ensureChirpComments(post);
  updateUI();
  showToast('Post boosted', `${formatCompact(reach)} additional Chirp views.`, 'success');
}
