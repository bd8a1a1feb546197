import { count } from '../../core/numbers';
import { state } from '../../core/state';

/** How many Chirp followers the player still needs. Fans and followers in other apps don't count. */
export const followersMissing = (wanted: number): number =>
  Math.max(0, Math.ceil(wanted - count(state.chirpFollowers)));
