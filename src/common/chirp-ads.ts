import { count } from '../core/numbers';
import { state } from '../core/state';

/** The monthly income from ads between the player's posts, in whole dollars. Chirp Blue adds a fifth. */
export function chirpAdRevenue(): number {
  if (!state.chirpMonetized) return 0;
  return Math.floor((count(state.chirpFollowers) * (state.chirpBlue ? 144 : 120)) / 100_000);
}
