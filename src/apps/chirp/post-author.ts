import { canonicalChirpHandle, chirpSpecialAccount } from '../../common/accounts';
import { isPlayerPost } from '../../common/posts';
import type { ChirpPost } from '../../core/record/chirp';

/** Who is shown above a post: an outlet goes by the name it has today. */
export function authorOf(post: ChirpPost): { name: string; handle: string } {
  const outlet = isPlayerPost(post)
    ? undefined
    : (chirpSpecialAccount(post.handle) ?? chirpSpecialAccount(post.user));
  return outlet ?? { name: post.user, handle: canonicalChirpHandle(post.handle) };
}
