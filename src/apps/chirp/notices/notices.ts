import { handleOf } from '../../../common/accounts';
import { firstLetters } from '../../../core/format';
import { orZero } from '../../../core/numbers';
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { FAKE_ARTISTS } from '../../../world/artists/pool';
import { wordsOf } from '../post-author';
import type { NotifTab } from '../way';

/** A notice that somebody, together with many others, liked or reposted a post of the player. */
export interface ChirpNotice {
  type: 'likes' | 'repost';
  user: string;
  post: ChirpPost;
}

export interface Mention {
  type: 'quote' | 'mention';
  post: ChirpPost;
}

/** Only this many of the player's newest posts bring notices. */
const WATCHED_POSTS = 8;

/** The notices, newest first, then posts that mention the player. Nothing of this is stored. */
export function chirpNews(tab: NotifTab): { notices: ChirpNotice[]; mentions: Mention[] } {
  const mentions = mentionsOfPlayer();
  if (tab === 'verified') return { notices: [], mentions: mentions.filter(({ post }) => post.verified) };
  return { notices: tab === 'all' ? notices() : [], mentions };
}

/** Veterans have thousands of posts in their feed, so the handle is worked out once. */
function ownership(): (post: ChirpPost) => boolean {
  const me = handleOf(state.name);
  return ({ isPlayer, handle }) => isPlayer || handle === me;
}

/** How a post speaks to the account with this handle, if it does. */
export function addresses(me: string, { quotedPost, text }: ChirpPost): Mention['type'] | null {
  if (quotedPost?.handle === me) return 'quote';
  return text.includes(`@${me}`) ? 'mention' : null;
}

function mentionsOfPlayer(): Mention[] {
  const me = handleOf(state.name);
  const isOwn = ownership();
  const muted = new Set(state.chirpMutedHandles);
  return state.posts
    .filter((post) => !isOwn(post) && !muted.has(post.handle))
    .flatMap((post): Mention[] => {
      const type = addresses(me, post);
      return type ? [{ type, post }] : [];
    });
}

function notices(): ChirpNotice[] {
  return state.posts
    .filter(ownership())
    .slice(0, WATCHED_POSTS)
    .flatMap((post): ChirpNotice[] => {
      const { likes, reposts } = post.stats;
      if (likes <= 500) return [];
      return [
        ...(likes > 5_000 ? [{ type: 'likes', user: fanOf(post, 7), post } as const] : []),
        ...(reposts > 200 ? [{ type: 'repost', user: fanOf(post, 0), post } as const] : []),
      ];
    });
}

/** Picks an artist who is always the same for this post. */
function fanOf({ id }: ChirpPost, place: number): string {
  const number = Math.floor(Math.abs(orZero(id)) + place);
  return FAKE_ARTISTS[number % FAKE_ARTISTS.length] ?? 'Someone';
}

const LONGEST_EXCERPT = 80;

/** The beginning of a post, so that the player recognises it. */
export function excerptOf(post: ChirpPost): string {
  const text = wordsOf(post);
  return text.length > LONGEST_EXCERPT ? `${firstLetters(text, LONGEST_EXCERPT)}…` : text;
}
