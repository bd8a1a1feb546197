import { count } from '../../core/figures';
import { showToast } from '../../core/page';
import { getPlayerPlatformAvatar } from '../../core/player-profile';
import type { ChirpPost, ChirpStats } from '../../core/record/chirp';
import { state } from '../../core/state';
import { canonicalChirpHandle } from '../../world/content/account-handle';
import { chirpAccountImage } from '../../world/content/account-picture';
import { chirpSpecialAccount } from '../../world/content/outlets';
import { chirpTime } from './chirp-time';
import { newPostId } from './post-id';
import { reachOfOthers, reachOfPlayer } from './post-reach';

type Author = Pick<ChirpPost, 'user' | 'handle' | 'isPlayer' | 'pfp' | 'verified'>;

/**
 * Puts a post of any account at the head of the feed and returns it. The stage name as `user` makes it the player's
 * own, unless `forceNPC` says that somebody else speaks under that name. Null when it would have been the player's and
 * they don't want the game to post for them. Saving and redrawing is up to the caller.
 */
export function addPostToFeed(
  user: string,
  text: string,
  isSystem = false,
  img: string | null = null,
  forceNPC = false,
): ChirpPost | null {
  if (isSystem) return publish(SYSTEM, text, img, reachOfOthers());
  if (forceNPC || user !== state.name) return publish(accountOf(user), text, img, reachOfOthers());
  return state.chirpAutoPostOff ? null : addPostByHand(text, img);
}

/** The same for what the player posts on purpose: it always appears. */
export function addPostByHand(text: string, img: string | null = null): ChirpPost {
  state.ghostingWeeks = 0;
  return publish(player(), text, img, reachOfPlayer(text));
}

const SYSTEM: Author = { user: 'System', handle: 'System', isPlayer: false, pfp: '', verified: false };

const player = (): Author => ({
  user: state.name,
  handle: state.name.replace(/\s+/g, ''),
  isPlayer: true,
  pfp: storable(getPlayerPlatformAvatar()),
  verified: false,
});

function accountOf(name: string): Author {
  const outlet = chirpSpecialAccount(name);
  return {
    user: outlet?.name ?? name,
    handle: outlet?.handle ?? canonicalChirpHandle(name),
    isPlayer: false,
    pfp: storable(chirpAccountImage(name, name)),
    verified: outlet !== undefined,
  };
}

/** Only paths of shipped pictures stay with a post. All others are found again when it is shown. */
const storable = (picture: string): string => (picture.startsWith('data:') ? '' : picture);

function publish(author: Author, text: string, postImg: string | null, stats: ChirpStats): ChirpPost {
  const post: ChirpPost = {
    id: newPostId(),
    ...author,
    text,
    time: chirpTime(),
    week: state.week,
    stats,
    pinned: false,
    postImg,
  };
  state.posts.unshift(post);
  if (stats.likes > 5_000) {
    state.fans = count(state.fans) + Math.floor(stats.likes / 10_000);
    showToast('Viral Post!', 'The timeline is talking about you!');
  }
  return post;
}
