import { canonicalChirpHandle, chirpSpecialAccount } from '../../common/accounts';
import { isPlayerPost } from '../../common/posts';
import type { ChirpPost } from '../../core/record/chirp';

/** The name and handle above a post. Posts of outlets show the outlet's current name. */
export function authorOf(post: ChirpPost): { name: string; handle: string } {
  const outlet = isPlayerPost(post)
    ? undefined
    : (chirpSpecialAccount(post.handle) ?? chirpSpecialAccount(post.user));
  return outlet ?? { name: post.user, handle: canonicalChirpHandle(post.handle) };
}
