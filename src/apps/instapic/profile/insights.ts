/*
 * Turns the raw counts of a post into the figures of its insights page. Each count goes through
 * `count` first, so that the sums work with plain numbers.
 */
import { count } from '../../../core/numbers';
import type { InstapicPost } from '../../../core/record/social';

const REACTIONS = ['likes', 'comments', 'reposts', 'shares', 'saves'] as const;
export type Reaction = (typeof REACTIONS)[number];

export interface Insights {
  reactions: readonly (readonly [Reaction, number])[];
  total: number;
  /** In percent. */
  rate: number;
  accounts: number;
  actions: number;
}

/** Posts made by campaigns lack some of the counts. They are 0. */
export function insightsOf(post: InstapicPost): Insights {
  const [likes, comments, saves] = [count(post.likes), count(post.comments), count(post.saves)];
  // Without a recorded reach, seven times the likes stand in for it: 1,000 likes give 7,000. The
  // reach is never below the likes, so 100 likes with a reach of 50 give 100. It caps the accounts
  // below.
  const reach = Math.max(likes, count(post.reach) || likes * 7);
  const reactions = REACTIONS.map((of) => [of, count(post[of])] as const);
  return {
    reactions,
    total: reactions.reduce((sum, [, people]) => sum + people, 0),
    rate: count(post.engagement),
    accounts: Math.min(reach, Math.round((likes + comments + saves) * 0.86)),
    actions: Math.floor(likes * 0.015 + comments * 0.08),
  };
}
