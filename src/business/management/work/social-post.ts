/*
 * Writes the manager's posts and puts them in the feed of one of three apps. runPost finds the
 * release, lets prepared fill in caption and picture, checks the words and then calls the app's
 * function from PUBLISH. Each of those functions refuses before it touches its feed, so the count
 * of posts goes up only for a post that was made.
 */
import { handleOf } from '../../../common/accounts';
import { chirpContainsBannedWord } from '../../../common/banned-words';
import { addPostToFeed, playerAsAuthor } from '../../../common/posts';
import { uniform } from '../../../core/chance';
import { nextId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import { getPlayerPlatformAvatar } from '../../../core/player-profile';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import type { ManagerPost, ManagerTask, SocialCategory } from '../record';
import { type CampaignTarget, releaseToPromote } from './campaign-target';
import { Unable } from './unable';

interface Post {
  caption: string;
  /**
   * Null if there is neither artwork nor avatar. Chirp posts without a picture, but the other two
   * apps refuse.
   */
  picture: string | null;
  /** The title of the release, or null for a greeting. */
  title: string | null;
}

/**
 * Typed by category, so a new social category doesn't compile without its own function. The
 * functions below can be named here because function declarations are hoisted.
 */
const PUBLISH: Record<SocialCategory, (post: Post) => void> = {
  chirp: postOnChirp,
  instapic: postOnInstapic,
  cliptok: postOnClipTok,
};

export function runPost({ category, data }: ManagerTask<SocialCategory>): string {
  // Throws if the release is gone or this manager can't handle it, even when the post is only a
  // greeting.
  const post = prepared(data, releaseToPromote(data.target));
  // Applies to all three apps, whatever the name of the function says.
  if (chirpContainsBannedWord(post.caption)) {
    throw new Unable('Caption requires manual platform-safety review.');
  }
  PUBLISH[category](post);
  state.management.results.posts += 1;
  return `Published a ${category} post. Reach and engagement follow the game’s social simulation; streams are not guaranteed.`;
}

/** The finished post. */
export function prepared({ caption, useReleaseArt }: ManagerPost, { work }: CampaignTarget): Post {
  // Only an explicit false prefers the avatar and drops the title. If useReleaseArt is missing,
  // the artwork comes first. Each picture stands in for the other.
  const avatar = getPlayerPlatformAvatar();
  const artwork = work.coverArt;
  return {
    caption: caption || `${announcement(work)} What are you listening to?`,
    picture: (useReleaseArt === false ? avatar || artwork : artwork || avatar) || null,
    title: useReleaseArt === false ? null : work.title,
  };
}

/**
 * Depends on the moment of the call: "Coming soon: Glass Tide." turns into "Out now: Glass Tide."
 * after the release.
 */
export const announcement = (work: CampaignTarget['work']): string =>
  `${isReleased(work) ? 'Out now' : 'Coming soon'}: ${work.title}.`;

function postOnChirp({ caption, picture }: Post): void {
  if (state.chirpBanned) throw new Unable('Chirp is suspended.');
  // The player has approved the post, so the setting for automatic posts doesn't matter.
  addPostToFeed(state.name, caption, { byHand: 'shared', postImg: picture });
}

function postOnInstapic(post: Post): void {
  // Must come before the post is added, because it throws if there is no picture.
  const img = pictureOf(post);
  // With 10,000 followers and a buzz of 50 the audience is 80 + 350 + 200 = 630. A luck of 0.25
  // spreads that from about 472 to 787 views.
  const views = viewers(80 + count(state.instapicFollowers) * 0.035 + count(state.buzz) * 4, 0.25);
  // At the minimum of 35 views the share rounds down to 0 or 1, so 2 likes is the floor. Comments
  // and saves can still be 0.
  const likes = Math.max(2, Math.floor(views * uniform(0.025, 0.05)));
  const comments = Math.floor(likes * 0.04);
  state.instapicPosts.unshift({
    id: nextId(),
    user: state.name,
    pfp: playerAsAuthor().pfp,
    img,
    caption: post.caption,
    likes,
    views,
    reach: views,
    comments,
    saves: Math.floor(likes * 0.09),
    stats: { likes, views, comments },
    week: state.week,
    isPlayer: true,
    isLiked: false,
    managerCreated: true,
  });
}

function postOnClipTok(post: Post): void {
  const cover = pictureOf(post);
  // The same followers and buzz give 100 + 400 + 250 = 750 here, spread by 30 percent. The numbers
  // below are fixed shares of the views: 525 views give 42 likes, 4 comments and 6 shares.
  const views = viewers(100 + count(state.cliptokFollowers) * 0.04 + count(state.buzz) * 5, 0.3);
  state.tiktokVideos.unshift({
    id: nextId(),
    user: state.name,
    handle: handleOf(state.name),
    pfp: playerAsAuthor().pfp,
    caption: post.caption,
    sound: post.title === null ? `Original sound · ${state.name}` : `${post.title} — ${state.name}`,
    cover,
    views,
    likes: Math.floor(views * 0.08),
    comments: Math.floor(views * 0.008),
    shares: Math.floor(views * 0.012),
    releasedWeek: state.week,
    managerCreated: true,
    concept: post.title === null ? 'Artist check-in' : 'Release artwork announcement',
  });
}

/**
 * Narrows the picture to a string for the two apps that can't post without one.
 */
function pictureOf({ picture }: Post): string {
  if (picture) return picture;
  throw new Unable('Add release artwork before your manager can publish visual posts.');
}

/**
 * Luck is the largest deviation in either direction. Even an account without followers gets 35
 * views.
 */
const viewers = (audience: number, luck: number): number =>
  Math.max(35, Math.floor(audience * uniform(1 - luck, 1 + luck)));
