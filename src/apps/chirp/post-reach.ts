import { uniform } from '../../core/chance';
import { count } from '../../core/figures';
import type { ChirpStats } from '../../core/record/chirp';
import { state } from '../../core/state';
import { chirpHasDiscussionContext } from './discussion-context';

type Share = readonly [least: number, most: number];

/** What share of the audience sees a post, of the viewers likes it, of the likes become reposts and comments. */
type Response = Record<keyof ChirpStats, Share>;

const TALKED_ABOUT: Response = {
  views: [0.09, 0.22],
  likes: [0.025, 0.07],
  reposts: [0.07, 0.19],
  comments: [0.025, 0.095],
};
const PASSED_OVER: Response = {
  views: [0.025, 0.06],
  likes: [0.008, 0.026],
  reposts: [0.02, 0.05],
  comments: [0.018, 0.043],
};

/** How a new post of the player does. It is drawn once; later weeks add to it. */
export function reachOfPlayer(text: string): ChirpStats {
  const audience = Math.max(
    count(state.chirpFollowers),
    0.08 * count(state.fans),
    0.025 * count(state.listeners),
    80,
  );
  if (!chirpHasDiscussionContext(text)) return drawn(audience, PASSED_OVER);
  const momentum = 1 + Math.min(2, Math.sqrt(count(state.buzz)) / 220);
  return drawn(audience * momentum, TALKED_ABOUT);
}

/** How a new post of anybody else does. */
export function reachOfOthers(): ChirpStats {
  return drawn(Math.max(1_000, 0.015 * count(state.fans)), TALKED_ABOUT);
}

function drawn(audience: number, response: Response): ChirpStats {
  const part = (of: number, share: Share): number => Math.floor(of * uniform(...share));
  const views = Math.max(12, part(audience, response.views));
  const likes = part(views, response.likes);
  const reposts = part(likes, response.reposts);
  const comments = Math.max(1, part(likes, response.comments));
  return { views, likes, reposts, comments };
}
