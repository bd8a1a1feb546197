import { adjustChirpRelationship } from '../../../common/chirp-relations';
import { live } from '../../../core/live';
import { saveGame, showToast } from '../../../core/page';
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { getChirpPostById } from '../find-post';

/**
 * The post whose figures have just changed. Only the cards of this post are drawn again, because everything else on the
 * screen is unchanged.
 */
export const changedPost = live<{ id: ChirpPost['id'] } | null>(null);

/** The player likes a post or takes the like back, or reposts it, which is final. The author may react. */
export function chirpInteract(reaction: 'like' | 'repost', id: ChirpPost['id']): void {
  const post = getChirpPostById(id);
  if (!post) return;
  if (reaction === 'like') like(post);
  else if (!post.repostedByPlayer) repost(post);
  changedPost.set({ id });
  saveGame();
}

function like(post: ChirpPost): void {
  post.likedByPlayer = !post.likedByPlayer;
  const change = post.likedByPlayer ? 1 : -1;
  post.stats.likes = Math.max(0, post.stats.likes + change);
  adjustChirpRelationship(post.handle, change);
}

function repost(post: ChirpPost): void {
  post.repostedByPlayer = true;
  post.stats.reposts += 1;
  adjustChirpRelationship(post.handle, 2);
  showToast('Reposted', `Shared @${post.handle}'s Chirp.`);
}

export const isBookmarked = ({ id }: ChirpPost): boolean => state.chirpBookmarks.includes(String(id));

export function toggleChirpBookmark(id: ChirpPost['id']): void {
  const post = getChirpPostById(id);
  if (!post) return;
  const wasKept = isBookmarked(post);
  const others = state.chirpBookmarks.filter((kept) => kept !== String(id));
  state.chirpBookmarks = wasKept ? others : [...others, String(id)];
  changedPost.set({ id });
  saveGame();
  showToast(wasKept ? 'Bookmark removed' : 'Bookmarked', 'Saved in your Chirp account.');
}
