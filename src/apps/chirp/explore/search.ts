import { accountKey } from '../../../common/accounts';
import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { isPlayerPost } from '../../../common/posts';
import { CHART_DATA } from '../../../core/chart-world';
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';

const MOST_PEOPLE = 5;
const MOST_POSTS = 40;

/** What a search has found: names of accounts, the best match first, and posts, the newest first. */
export interface Found {
  people: string[];
  posts: ChirpPost[];
}

/** Finds accounts by their name, and posts by their words or their author. "#GlassTide" also finds "Glass Tide". */
export function search(query: string): Found {
  const wanted = plain(query);
  if (!wanted) return { people: [], posts: [] };
  return { people: peopleCalled(wanted), posts: postsAbout(wanted) };
}

/** Topics are only looked for in the newest posts, because this is done whenever Explore opens. */
const TALK_OF_THE_WEEK = 200;

/** Those of these topics that somebody has posted about lately. */
export function talkedAbout(tags: readonly string[]): Set<string> {
  const talk = heardPosts(TALK_OF_THE_WEEK).map(({ user, text }) => `${plain(user)} ${plain(text)}`);
  return new Set(tags.filter((tag) => talk.some((said) => said.includes(plain(tag)))));
}

function peopleCalled(wanted: string): string[] {
  const artists = CHART_DATA.artists.filter(({ isPlayer }) => !isPlayer).map(({ name }) => name);
  const outlets = Object.values(SPECIAL_ACCOUNTS).map(({ name }) => name);
  const names = new Map([state.name, ...outlets, ...artists].map((name) => [accountKey(name), name]));
  return [...names.values()]
    .map((name) => ({ name, place: plain(name).indexOf(wanted) }))
    .filter(({ place }) => place >= 0)
    .sort((one, other) => Math.sign(one.place) - Math.sign(other.place))
    .slice(0, MOST_PEOPLE)
    .map(({ name }) => name);
}

/** Older posts aren't searched: nobody scrolls that far. */
export const SEARCHED = 1_500;

function postsAbout(wanted: string): ChirpPost[] {
  const found = heardPosts(SEARCHED).filter(
    ({ user, text }) => plain(user).includes(wanted) || plain(text).includes(wanted),
  );
  // Subscribers of Chirp Blue are promised the first places.
  const placed = state.chirpBlue ? found.filter(isPlayerPost) : [];
  return [...new Set([...placed, ...found])].slice(0, MOST_POSTS);
}

/** The newest posts of accounts that aren't muted. */
function heardPosts(most: number): ChirpPost[] {
  const muted = new Set(state.chirpMutedHandles);
  return state.posts.slice(0, most).filter(
    (post) =>
      !muted.has(post.handle) &&
      // Others without a week only list the charts of the week before. The feed leaves them out, too.
      (post.week !== undefined || isPlayerPost(post)),
  );
}

/** Only the letters and digits, because hashtags have nothing else. */
const plain = (text: string): string => text.toLowerCase().replace(/[^\p{L}\p{M}\p{N}]/gu, '');
