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

/** Whether anybody has posted about a topic. */
export const hasPosts = (tag: string): boolean => postsAbout(plain(tag), 1).length > 0;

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

function postsAbout(wanted: string, most = MOST_POSTS): ChirpPost[] {
  const muted = new Set(state.chirpMutedHandles);
  const found: ChirpPost[] = [];
  for (const post of state.posts) {
    if (found.length === most) break;
    // These only list the charts of the week before, and the feed leaves them out, too.
    if (post.week === undefined && !isPlayerPost(post)) continue;
    const isAbout = [post.user, post.text].some((text) => plain(text).includes(wanted));
    if (isAbout && !muted.has(post.handle)) found.push(post);
  }
  return found;
}

/** Only the letters and digits, because hashtags have nothing else. */
const plain = (text: string): string => text.toLowerCase().replace(/[^\p{L}\p{M}\p{N}]/gu, '');
