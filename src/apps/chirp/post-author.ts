import { canonicalChirpHandle, chirpSpecialAccount } from '../../common/accounts';
import { isPlayerPost } from '../../common/posts';
import { getPlayerPlatformAvatar } from '../../core/player-profile';
import type { ChirpPost } from '../../core/record/chirp';
import { eachTextOrName } from '../../i18n/in-language';
import { isPlaceholderPicture } from '../../shell/guards/placeholder-pictures';
import { chirpAccountImage } from '../../world/artists/account-picture';

/** The name and handle above a post. Posts of outlets show the outlet's current name. */
export function authorOf(post: ChirpPost): { name: string; handle: string } {
  const outlet = isPlayerPost(post)
    ? undefined
    : (chirpSpecialAccount(post.handle) ?? chirpSpecialAccount(post.user));
  return outlet ?? { name: post.user, handle: canonicalChirpHandle(post.handle) };
}

/** What a post says. If the game has written it for the player, they read it in their language. */
export const wordsOf = ({ text = '', byGame }: Partial<ChirpPost>): string =>
  byGame ? eachTextOrName(text) : text;

/** The fields of a post that tell who wrote it. A quoted post has hardly any others. */
type Authored = Pick<Partial<ChirpPost>, 'user' | 'handle' | 'isPlayer' | 'pfp'>;

/** The picture beside a post: the current one of the player or outlet. Empty for a player without a picture. */
export function chirpPostAvatar(post: Authored): string {
  const { user = '', handle = '', pfp } = post;
  const avatar = getPlayerPlatformAvatar();
  if (isPlayerPost(post)) return avatar || pfp || '';
  const outlet = chirpSpecialAccount(handle) ?? chirpSpecialAccount(user);
  if (outlet) return outlet.pfp;
  const isFace = pfp && pfp !== avatar && !isPlaceholderPicture(pfp);
  return isFace ? pfp : chirpAccountImage(handle, user);
}
