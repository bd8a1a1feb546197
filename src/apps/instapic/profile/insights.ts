import { count } from '../../../core/numbers';
import type { InstapicPost } from '../../../core/record/social';
import { state } from '../../../core/state';

const REACTIONS = ['likes', 'comments', 'reposts', 'shares', 'saves'] as const;
export type Reaction = (typeof REACTIONS)[number];

export interface Insights {
  /** Only the counts that the post has. Posts made by campaigns have fewer of them. */
  reactions: readonly (readonly [Reaction, number])[];
  total: number;
  /** In percent. */
  rate?: number;
  accounts: number;
  actions: number;
}

export function insightsOf(post: InstapicPost): Insights {
  const [likes, comments, saves] = [count(post.likes), count(post.comments), count(post.saves)];
  const reach = Math.max(likes, count(post.reach) || likes * 7);
  const reactions = REACTIONS.filter((of) => post[of] !== undefined).map(
    (of) => [of, count(post[of])] as const,
  );
  return {
    reactions,
    total: reactions.reduce((sum, [, people]) => sum + people, 0),
    rate: post.engagement === undefined ? undefined : count(post.engagement),
    accounts: Math.min(reach, Math.round((likes + comments + saves) * 0.86)),
    actions: Math.floor(likes * 0.015 + comments * 0.08),
  };
}

/** It takes so many other posts to say how many likes are usual. */
const ENOUGH = 3;

/** The likes of a post, divided by the median of the player's other posts. Null if there are too few others. */
export function besideUsual(post: InstapicPost): number | null {
  const others = state.instapicPosts
    .filter((each) => each !== post)
    .map(({ likes }) => count(likes))
    .sort((one, other) => one - other);
  const usual = others[Math.floor(others.length / 2)] ?? 0;
  return others.length >= ENOUGH && usual > 0 ? count(post.likes) / usual : null;
}
