import { count } from '../core/numbers';
import { state } from '../core/state';

/** What the ads between the player's posts bring them every month, in whole dollars. Chirp Blue adds a fifth. */
export function chirpAdRevenue(): number {
  if (!state.chirpMonetized) return 0;
  return Math.floor((count(state.chirpFollowers) * (state.chirpBlue ? 144 : 120)) / 100_000);
}
