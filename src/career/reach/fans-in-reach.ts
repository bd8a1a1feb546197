import { state } from '../../core/state';
import { STUDIO_TIME } from '../../music/studio/receipt';
import { hitsWith } from '../levels/evaluate';
import { nextLevel } from '../levels/level-up';
import { requirementsOf } from '../levels/requirements';
import { COUNTRY_CAMPAIGN } from './country-campaign';

/** What a campaign finds on average. */
const FANS_A_CAMPAIGN = 1_000;
/** Campaigns that still feel like the last bit of the way. */
const MOST_CAMPAIGNS = 20;

/**
 * How many are missing to the next level, if money can find a third of them and still pay for a session. None where that
 * would take its hits away: the more fans there are, the more a song needs to be one.
 */
export function fansInReach(): number {
  const next = nextLevel();
  const { fans = 0, hits = 0 } = next ? requirementsOf(next) : {};
  const missing = fans - state.fans;
  if (missing <= 0 || hitsWith(fans) < hits) return 0;
  const affordable = Math.floor((state.cash - STUDIO_TIME) / COUNTRY_CAMPAIGN.cash);
  return missing <= Math.min(MOST_CAMPAIGNS, 3 * affordable) * FANS_A_CAMPAIGN ? missing : 0;
}
