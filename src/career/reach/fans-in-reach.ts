import { state } from '../../core/state';
import { STUDIO_TIME } from '../../music/studio/receipt';
import { hitsWith } from '../levels/evaluate';
import { nextLevel } from '../levels/level-up';
import { campaignPrice } from './country-campaign';

/** The average number of new fans from a campaign. */
const FANS_A_CAMPAIGN = 1_000;
/** Campaigns are only suggested if this many are enough to reach the next level. */
const LAST_BIT = 10;

/**
 * How many fans the player still needs for the next level, if campaigns can win them and leave enough money for a
 * studio session. 0 if the level also needs more hits: with more fans, a song needs more streams to count as a hit.
 */
export function fansInReach(): number {
  const { fans = 0, hits = 0 } = nextLevel()?.req ?? {};
  const missing = fans - state.fans;
  if (missing <= 0 || hitsWith(fans) < hits) return 0;
  const affordable = Math.floor((state.cash - STUDIO_TIME) / campaignPrice().cash);
  return missing <= Math.min(LAST_BIT, affordable) * FANS_A_CAMPAIGN ? missing : 0;
}
