import { accountKey, handleOf } from '../../../common/accounts';
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import type { XTab } from '../way';

/** Posts stay in For You this many weeks after the week in which they were written. */
const WEEKS = { own: 4, others: 2 };
const MOST_OWN = 20;

/** The posts of the home feed, about `most` of them, newest first. Older posts stay in the career. */
export function chirpFeed(tab: XTab, most: number): ChirpPost[] {
  const muted = new Set(state.chirpMutedHandles);
  const heard = state.posts.filter(({ handle }) => !muted.has(handle));
  return tab === 'following' ? followed(heard).slice(0, most) : forYou(heard, most);
}

function followed(posts: ChirpPost[]): ChirpPost[] {
  const me = handleOf(state.name);
  const following = new Set(state.following.map(accountKey));
  return posts.filter(
    ({ handle, isPlayer }) => isPlayer || handle === me || following.has(accountKey(handle)),
  );
}

/** Two posts of others are always followed by one of the player. */
function forYou(posts: ChirpPost[], most: number): ChirpPost[] {
  const me = handleOf(state.name);
  const own: ChirpPost[] = [];
  const others: ChirpPost[] = [];
  for (const post of posts) {
    const isOwn = post.isPlayer ?? post.handle === me;
    const age = state.week - (post.week ?? 0);
    if (isOwn && own.length < MOST_OWN && age <= WEEKS.own) own.push(post);
    if (!isOwn && others.length < most && age <= WEEKS.others) others.push(post);
  }
  const mixed: ChirpPost[] = [];
  while (mixed.length < most && own.length + others.length > 0) {
    mixed.push(...others.splice(0, 2), ...own.splice(0, 1));
  }
  return mixed;
}
