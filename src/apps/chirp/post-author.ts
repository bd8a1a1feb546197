import { getPlayerPlatformAvatar } from '../../core/player-profile';
import type { ChirpPost } from '../../core/record/chirp';
import { state } from '../../core/state';
import { isPlaceholderPicture } from '../../shell/guards/placeholder-pictures';
import { accountKey } from '../../world/content/account-handle';
import { chirpAccountImage } from '../../world/content/account-picture';
import { chirpSpecialAccount } from '../../world/content/outlets';

/** What is asked of a post's author; a quoted post carries little more. */
type Authored = Pick<Partial<ChirpPost>, 'user' | 'handle' | 'isPlayer' | 'pfp'>;

export function isPlayersPost({ isPlayer, handle }: Authored): boolean {
  return isPlayer ?? accountKey(handle) === accountKey(state.name);
}

/** The picture beside a post: the present one of the player or outlet. Empty for a player without a picture. */
export function chirpPostAvatar(post: Authored): string {
  const { user = '', handle = '', pfp } = post;
  const avatar = getPlayerPlatformAvatar();
  if (isPlayersPost(post)) return avatar || pfp || '';
  const outlet = chirpSpecialAccount(handle) ?? chirpSpecialAccount(user);
  if (outlet) return outlet.pfp;
  return pfp && pfp !== avatar && !isPlaceholderPicture(pfp) ? pfp : chirpAccountImage(handle, user);
}
