import { state } from '../core/state';
import { accountKey } from './accounts';

/**
 * The handles of everybody whom the player follows, without duplicates. The player chooses them on Chirp, and all apps
 * count the same people.
 */
export const followedByPlayer = (): string[] => [
  ...new Map(state.following.map((handle) => [accountKey(handle), handle])).values(),
];
