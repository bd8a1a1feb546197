import { accountKey } from '../../../common/accounts';
import { orZero } from '../../../core/numbers';
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import type { ProfileTab } from '../way';

/** Every post of an account, however old, in the order of the feed. */
export const postsBy = (handle: string): ChirpPost[] =>
  state.posts.filter((post) => accountKey(post.handle || post.user) === accountKey(handle));

const TABS: Record<Exclude<ProfileTab, 'reposts'>, (post: ChirpPost) => unknown> = {
  posts: () => true,
  replies: ({ replyToId }) => replyToId,
  media: ({ postImg, teaserImg, cardHTML, chartSnapshot }) =>
    postImg || teaserImg || cardHTML || chartSnapshot,
};

interface Poster {
  handle: string;
  isPlayer: boolean;
}

/** The posts in a tab of a profile: the pinned one, then the newest. Only the player's reposts are known. */
export function profilePosts({ handle, isPlayer }: Poster, tab: ProfileTab): ChirpPost[] {
  if (tab === 'reposts') return isPlayer ? state.posts.filter((post) => post.repostedByPlayer) : [];
  const posts = postsBy(handle).sort(newestFirst);
  const pinned = posts.find((post) => post.pinned);
  const ordered = pinned ? [pinned, ...posts.filter((post) => post !== pinned)] : posts;
  return ordered.filter(TABS[tab]);
}

const newestFirst = (one: ChirpPost, other: ChirpPost): number =>
  orZero(other.week) - orZero(one.week) || orZero(other.id) - orZero(one.id);
