import { state } from '../../core/state';
import { STUDIO_TIME } from '../../music/studio/receipt';
import { likelyFansFor } from '../evolution/fans/offers';
import { hitsWith } from '../levels/evaluate';
import { nextLevel } from '../levels/level-up';

/**
 * How many fans the player still needs for the next level, if campaigns can win them and leave enough money for a
 * studio session. 0 if the level also needs more hits: with more fans, a song needs more streams to count as a hit.
 */
export function fansInReach(): number {
  const { fans = 0, hits = 0 } = nextLevel()?.req ?? {};
  const missing = fans - state.fans;
  if (missing <= 0 || hitsWith(fans) < hits) return 0;
  return missing <= likelyFansFor(state.cash - STUDIO_TIME) ? missing : 0;
}
