import { count } from '../../core/numbers';
import { state } from '../../core/state';

/** How many the player still lacks. Only those on Chirp count, no fans and nobody of other apps. */
export const followersMissing = (wanted: number): number =>
  Math.max(0, Math.ceil(wanted - count(state.chirpFollowers)));
