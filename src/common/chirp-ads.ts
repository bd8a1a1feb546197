import { count } from '../core/numbers';
import { state } from '../core/state';

/** What the ads between the player's posts pay, in whole dollars. Chirp Blue adds a fifth. */
export const chirpAdsWithBlue = (): number => payFor(state.chirpBlue ? 144 : 120);

/** The same without that fifth: the figure of the creator studio, whether or not Chirp Blue runs. */
export const chirpAdsBeforeBlue = (): number => payFor(120);

function payFor(dollarsPer100K: number): number {
  return state.chirpMonetized ? Math.floor((count(state.chirpFollowers) * dollarsPer100K) / 100_000) : 0;
}
