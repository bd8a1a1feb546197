import { accountKey, canonicalChirpHandle } from '../../../common/accounts';
import { updateUI } from '../../../core/page';
import { state } from '../../../core/state';

export const isFollowed = (handle: string): boolean =>
  state.following.some((followed) => accountKey(followed) === accountKey(handle));

/** Follows an account, or unfollows it under every spelling of its handle. */
export function toggleXFollow(handle: string): void {
  state.following = isFollowed(handle)
    ? state.following.filter((followed) => accountKey(followed) !== accountKey(handle))
    : [...state.following, canonicalChirpHandle(handle)];
  updateUI();
}

/** The handles of everybody whom the player follows, without duplicates. */
export const followedByPlayer = (): string[] => [
  ...new Map(state.following.map((handle) => [accountKey(handle), handle])).values(),
];
