import { isPlayerPost } from '../../common/posts';
import type { ChirpPost } from '../../core/record/chirp';
import { state } from '../../core/state';

export type TickKind = 'silver' | 'gold' | 'blue';

/** The tick after the player's name: the highest one they have. */
export function playerTick(): TickKind | null {
  if (state.chirpSilver) return 'silver';
  if (state.chirpGold) return 'gold';
  return state.chirpVerified || state.chirpBlue ? 'blue' : null;
}

/** Posts of the player show their current tick. Posts of others show the tick from the time of the post. */
export const tickOf = (post: ChirpPost): TickKind | null =>
  isPlayerPost(post) ? playerTick() : post.verified ? 'blue' : null;
