import { accountKey } from '../../../common/accounts';
import { state } from '../../../core/state';

/** The handles of everybody whom the player follows, without duplicates. */
export const followedByPlayer = (): string[] => [
  ...new Map(state.following.map((handle) => [accountKey(handle), handle])).values(),
];
