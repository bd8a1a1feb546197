import { count } from '../core/numbers';
import { state } from '../core/state';

/** What the ads between the player's posts bring them at a time, in whole dollars. Chirp Blue adds a fifth. */
export function chirpAdRevenue({ withBlue }: { withBlue: boolean }): number {
  if (!state.chirpMonetized) return 0;
  return Math.floor((count(state.chirpFollowers) * (withBlue ? 144 : 120)) / 100_000);
}
