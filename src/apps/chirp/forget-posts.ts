import { accountKey, chirpSpecialAccount, handleOf } from '../../common/accounts';
import { isPlayerPost } from '../../common/posts';
import { WEEKS_A_YEAR } from '../../core/calendar';
import { CHART_DATA } from '../../core/chart-world';
import type { ChirpComment, ChirpPost } from '../../core/record/chirp';
import { state } from '../../core/state';
import { addresses } from './notices/notices';
import { PAGE } from './way';

/** Weeks that posts of others stay, whatever they are about. */
const REMEMBERED = 2 * WEEKS_A_YEAR;
/** Looking through all posts takes time, so it isn't done every week. */
const SEASON = WEEKS_A_YEAR / 4;

/**
 * Drops what others posted years ago and no page leads to any more, or a long career would consist mostly of old
 * charts. What the player wrote or reacted to stays for good, and so does what was said to them. A new page that shows
 * old posts of others has to be considered here.
 */
export function forgetOldPosts(): void {
  if (state.week % SEASON > 0) return;
  const { posts } = state;
  const staysForGood = lasting(posts);
  const isOnProfile = onProfiles();
  let { week } = state;
  const kept = posts.filter((post) => {
    // Posts without a week stand between others of the same time.
    week = post.week ?? week;
    // All posts are counted on their profile, so this comes first.
    return isOnProfile(post) || state.week - week <= REMEMBERED || staysForGood(post);
  });
  if (kept.length < posts.length) state.posts = kept;
}

function lasting(posts: readonly ChirpPost[]): (post: ChirpPost) => boolean {
  const me = handleOf(state.name);
  const own = posts.filter(isPlayerPost);
  const ownIds = new Set(own.map(({ id }) => String(id)));
  const answered = own.flatMap(({ replyToId, parentThreadId, quotedPost }) => [
    replyToId,
    parentThreadId,
    quotedPost?.id,
  ]);
  const named = new Set([...state.chirpBookmarks, ...answered.map(String)]);
  // The career level counts the likes of the best post ever.
  const [first] = posts;
  const best = posts.reduce((best, post) => (post.stats.likes > best!.stats.likes ? post : best), first);
  return (post) =>
    isPlayerPost(post) ||
    // Posts under the player's name count for their badge, whoever wrote them.
    accountKey(post.handle || post.user) === accountKey(me) ||
    named.has(String(post.id)) ||
    ownIds.has(String(post.replyToId)) ||
    addresses(me, post) !== null ||
    post.likedByPlayer === true ||
    post.repostedByPlayer === true ||
    // It shows a picture of the player's, which several apps share.
    post.mediaKey !== undefined ||
    post.chirpComments?.some(isByPlayer) === true ||
    post === best;
}

const isByPlayer = ({ isPlayer, replies }: ChirpComment): boolean =>
  isPlayer === true || replies.some(isByPlayer);

/** Whether a post is on the first page of a profile that can always be found. Ask it once for each post, in order. */
function onProfiles(): (post: ChirpPost) => boolean {
  const findable = new Set(
    [...state.following, ...CHART_DATA.artists.map(({ name }) => name)].map(accountKey),
  );
  const counts = new Map<string, number>();
  return ({ handle, user }) => {
    const account = accountKey(handle || user);
    if (!findable.has(account) && !chirpSpecialAccount(account)) return false;
    const count = (counts.get(account) ?? 0) + 1;
    counts.set(account, count);
    return count <= PAGE;
  };
}
