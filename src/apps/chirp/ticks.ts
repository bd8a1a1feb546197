import { isPlayerPost } from '../../common/posts';
import type { ChirpPost } from '../../core/record/chirp';
import { state } from '../../core/state';

export type TickKind = 'silver' | 'gold' | 'blue';

/** The badge behind the player's name: the highest of those they hold. */
export function playerTick(): TickKind | null {
  if (state.chirpSilver) return 'silver';
  if (state.chirpGold) return 'gold';
  return state.chirpVerified || state.chirpBlue ? 'blue' : null;
}

/** The player's posts show the badge of today, those of others the one that they were posted with. */
export const tickOf = (post: ChirpPost): TickKind | null =>
  isPlayerPost(post) ? playerTick() : post.verified ? 'blue' : null;
