import { whole } from '../core/chance';
import { showToast } from '../core/page';
import { getPlayerPlatformAvatar } from '../core/player-profile';
import { type ChirpPost, makePost } from '../core/record/chirp';
import type { InstapicPost } from '../core/record/social';
import { state } from '../core/state';
import { eachTextOrName } from '../i18n/in-language';
import { howMade } from '../i18n/sentence';
import { accountKey, canonicalChirpHandle, chirpSpecialAccount, handleOf } from './accounts';
import type { Outlet } from './outlets.data';
import { reachOfOthers, reachOfPlayer } from './post-reach';

/** The optional fields of a post. All except `byHand` are stored with it. */
export interface PostMarks extends Partial<Omit<ChirpPost, 'id' | 'user' | 'handle' | 'text' | 'week'>> {
  /**
   * The player posts this themselves, so it appears even if they have switched off automatic posts. What they share has
   * the game's words.
   */
  byHand?: 'typed' | 'shared';
  /** Set this to false if somebody else with the player's stage name is posting. */
  isPlayer?: false;
}

/**
 * Adds a post to the feed and returns it. With the stage name as `user`, it is the player's own, and null if the player
 * has switched off automatic posts. It appears even while the account is suspended or deactivated. The caller has to
 * save and redraw.
 */
export function addPostToFeed(
  user: string,
  text: string,
  marks: PostMarks & Required<Pick<PostMarks, 'byHand'>>,
): ChirpPost;
export function addPostToFeed(user: string, text: string, marks?: PostMarks): ChirpPost | null;
export function addPostToFeed(user: string, text: string, marks: PostMarks = {}): ChirpPost | null {
  const { byHand, isPlayer = user === state.name, ...fields } = marks;
  if (isPlayer && !byHand && state.chirpAutoPostOff) return null;
  if (isPlayer) state.ghostingWeeks = 0;

  const reach = isPlayer ? reachOfPlayer(text) : reachOfOthers();
  const post = makePost({
    ...(isPlayer ? playerAsAuthor() : accountOf(user)),
    isPlayer,
    text,
    time: chirpTime(),
    week: state.week,
    pinned: false,
    postImg: null,
    stats: reach,
    ...(isPlayer && (byHand === 'typed' ? whoseWords(text) : { byGame: true })),
    ...fields,
  });
  state.posts.unshift(post);
  // Campaigns replace the drawn figures with their own, which bring no fans.
  celebrate(reach.likes);
  return post;
}

/** A field that was left empty posts the game's words. */
export const whoseWords = (text: string): Pick<ChirpPost, 'byGame'> =>
  howMade(text.split('\n')[0]!) ? { byGame: true } : {};

/** What stands below the player's photo or clip. If the game has written it for them, they read it in their language. */
export const captionOf = ({
  caption,
  managerCreated,
  byGame = managerCreated,
}: Pick<InstapicPost, 'caption' | 'byGame' | 'managerCreated'>): string =>
  byGame ? eachTextOrName(caption) : caption;

/** The account that posts, if it isn't the player's. */
export type Account = Pick<Outlet, 'name' | 'handle'> & Partial<Pick<ChirpPost, 'pfp' | 'verified'>>;

/**
 * Adds a post by somebody else about the world. It gets the reach of that account. The player gains no fans and gets no
 * notice.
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

/** The author fields for a post by the player that is not made with `addPostToFeed`. */
export function playerAsAuthor(): Author {
  const picture = getPlayerPlatformAvatar();
  return {
    user: state.name,
    handle: handleOf(state.name),
    // An uploaded picture would be stored with every post. Empty means the current avatar.
    pfp: picture.startsWith('data:') ? '' : picture,
    verified: false,
  };
}

/**
 * Careers of older versions keep the uploaded avatar with every post. Thousands of references to it would be looked
 * through at every save.
 */
export function forgetStoredAvatars(): void {
  const { avatar, posts, instapicPosts, tiktokVideos } = state;
  for (const post of [...posts, ...instapicPosts, ...tiktokVideos]) {
    if (post.pfp && post.pfp === avatar && avatar.startsWith('data:')) post.pfp = '';
  }
}

/** Only the picture of an outlet is stored. For other accounts it is worked out from the name when shown. */
function accountOf(name: string): Author {
  const outlet = chirpSpecialAccount(name);
  return {
    user: outlet?.name ?? name,
    handle: outlet?.handle ?? canonicalChirpHandle(name),
    pfp: outlet?.pfp ?? '',
    verified: outlet !== undefined,
  };
}

/** Whether the player wrote the post. Older posts don't say, so their handle decides. */
export function isPlayerPost({ isPlayer, handle }: Pick<Partial<ChirpPost>, 'isPlayer' | 'handle'>): boolean {
  return isPlayer ?? accountKey(handle) === accountKey(state.name);
}

/** The age shown on a new post that was written this many days ago. Today's posts are some hours old. */
export function chirpTime(daysAgo = 0): string {
  if (daysAgo <= 0) return `${whole(1, 20)}h`;
  if (daysAgo <= 6) return `${daysAgo}d`;
  return daysAgo <= 28 ? `${Math.ceil(daysAgo / 7)}w` : `${Math.ceil(daysAgo / 30)}mo`;
}

/** A post with very many likes brings a few fans. */
function celebrate(likes: number): void {
  if (likes <= 5_000) return;
  state.fans += Math.floor(likes / 10_000);
  showToast('Viral Post!', 'The timeline is talking about you!');
}
