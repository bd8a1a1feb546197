import { isPlayerPost } from '../../../common/posts';
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';

const WEEKS = 6;
const SHOWN = 3;

/**
 * The posts of the last weeks that did best for their age, from all accounts. With Chirp Blue, a post of the player
 * comes first.
 */
export function viralPosts(): ChirpPost[] {
  const best = state.posts
    .filter((post) => ageOf(post) <= WEEKS)
    .map((post) => ({ post, score: scoreOf(post) }))
    .sort((one, other) => other.score - one.score)
    .map(({ post }) => post);
  const placed = state.chirpBlue ? best.find(isPlayerPost) : undefined;
  return [...new Set(placed ? [placed, ...best] : best)].slice(0, SHOWN);
}

const ageOf = ({ week }: ChirpPost): number => Math.max(0, state.week - (week || state.week));

function scoreOf(post: ChirpPost): number {
  const { likes, reposts, comments } = post.stats;
  return (likes + 2.2 * reposts + 1.6 * comments) / (ageOf(post) + 1) ** 1.35;
}
