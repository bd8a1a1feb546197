import { whole } from '../core/chance';
import { showToast } from '../core/page';
import { getPlayerPlatformAvatar } from '../core/player-profile';
import { type ChirpPost, makePost } from '../core/record/chirp';
import { state } from '../core/state';
import { accountKey, canonicalChirpHandle, chirpSpecialAccount, handleOf } from './accounts';
import { cvtCareerActionAllowed } from './career-guard';
import { isOnChirp, refuseUnlessOnChirp } from './chirp-account';
import type { Outlet } from './outlets.data';
import { reachOfOthers, reachOfPlayer } from './post-reach';

/** What a caller knows of a post beside its author and text. All but `byHand` stays with the post. */
export interface PostMarks extends Partial<Omit<ChirpPost, 'id' | 'user' | 'handle' | 'text' | 'week'>> {
  /** The player posts it on purpose: it appears even when the game may not post for them. */
  byHand?: boolean;
  /** Only to deny it: somebody else speaks under the stage name. */
  isPlayer?: false;
}

/**
 * Puts a post at the head of the feed and returns it. The stage name as `user` makes it the player's own. Null when the
 * player can't be heard on Chirp, is on a break, or doesn't want the game to post for them; what they post by hand is refused then, and
 * its caller has asked before anything was paid. Saving and redrawing is up to the caller.
 */
export function addPostToFeed(user: string, text: string, marks: PostMarks & { byHand: true }): ChirpPost;
export function addPostToFeed(user: string, text: string, marks?: PostMarks): ChirpPost | null;
export function addPostToFeed(user: string, text: string, marks: PostMarks = {}): ChirpPost | null {
  const { byHand = false, isPlayer = user === state.name, ...fields } = marks;
  if (isPlayer) {
    if (byHand) refuseUnlessOnChirp();
    else if (state.chirpAutoPostOff || !isOnChirp() || !cvtCareerActionAllowed('social', true)) return null;
  }
  if (isPlayer) state.ghostingWeeks = 0;

  const post = makePost({
    ...(isPlayer ? playerAsAuthor() : accountOf(user)),
    isPlayer,
    text,
    time: chirpTime(),
    week: state.week,
    pinned: false,
    postImg: null,
    stats: isPlayer ? reachOfPlayer(text) : reachOfOthers(),
    ...fields,
  });
  state.posts.unshift(post);
  celebrate(post.stats.likes);
  return post;
}

/** Who posts, if it isn't the player. */
export type Account = Pick<Outlet, 'name' | 'handle'> & Partial<Pick<ChirpPost, 'pfp' | 'verified'>>;

/**
 * Puts what somebody else says about the world at the head of the feed. Its reach is that of the account, and the player
 * has nothing of it: no fans, no notice.
 */
export function postOfOthers(
  { name, handle, pfp = '', verified = false }: Account,
  text: string,
  marks: Partial<ChirpPost> & Pick<ChirpPost, 'stats'>,
): ChirpPost {
  const when = { time: chirpTime(), week: state.week };
  const post = makePost({
    user: name,
    handle,
    pfp,
    verified,
    text,
    pinned: false,
    ...when,
    isPlayer: false,
    ...marks,
  });
  state.posts.unshift(post);
  return post;
}

type Author = Pick<ChirpPost, 'user' | 'handle' | 'pfp' | 'verified'>;

/** For posts that the player writes and that don't go through the feed's own rules. */
export function playerAsAuthor(): Author {
  const picture = getPlayerPlatformAvatar();
  return {
    user: state.name,
    handle: handleOf(state.name),
    // Uploaded pictures stay with the career: posts show the present one.
    pfp: picture.startsWith('data:') ? '' : picture,
    verified: false,
  };
}

/** Only outlets carry a picture: that of anybody else follows from the name whenever it is shown. */
function accountOf(name: string): Author {
  const outlet = chirpSpecialAccount(name);
  return {
    user: outlet?.name ?? name,
    handle: outlet?.handle ?? canonicalChirpHandle(name),
    pfp: outlet?.pfp ?? '',
    verified: outlet !== undefined,
  };
}

function celebrate(likes: number): void {
  if (likes <= 5_000) return;
  state.fans += Math.floor(likes / 10_000);
  showToast('Viral Post!', 'The timeline is talking about you!');
}

/** Whose post it is. Where nobody says, the handle tells. */
export function isPlayerPost({ isPlayer, handle }: Pick<Partial<ChirpPost>, 'isPlayer' | 'handle'>): boolean {
  return isPlayer ?? accountKey(handle) === accountKey(state.name);
}

/** The age that a new post shows when it was made so many days ago. Today's are some hours old. */
export function chirpTime(daysAgo = 0): string {
  if (daysAgo <= 0) return `${whole(1, 20)}h`;
  if (daysAgo <= 6) return `${daysAgo}d`;
  return daysAgo <= 28 ? `${Math.ceil(daysAgo / 7)}w` : `${Math.ceil(daysAgo / 30)}mo`;
}
