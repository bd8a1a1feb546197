import { canPay } from '../../common/price';
import { state } from '../../core/state';
import { STUDIO_TIME } from '../../music/studio/receipt';
import { hitsWith } from '../levels/evaluate';
import { nextLevel } from '../levels/level-up';
import { COUNTRY_CAMPAIGN, WORLD_CAMPAIGN } from './country-campaign';
import { MARKETS } from './markets.data';

/** What a campaign finds on average. */
const FANS_A_CAMPAIGN = 1_000;
/** Campaigns that still feel like the last bit of the way. */
const LAST_BIT = 20;
/** Whoever can pay for all of them goes further. */
const MOST_CAMPAIGNS = 100;

/**
 * How many are missing to the next level, if money can find them, or a third of a last bit, and still pay for a session.
 * None where its hits are still to come: the more fans there are, the more a song needs to be one.
 */
export function fansInReach(): number {
  const { fans = 0, hits = 0 } = nextLevel()?.req ?? {};
  const missing = fans - state.fans;
  if (missing <= 0 || hitsWith(fans) < hits) return 0;
  const affordable = Math.floor((state.cash - STUDIO_TIME) / COUNTRY_CAMPAIGN.cash);
  const campaigns = Math.max(Math.min(LAST_BIT, 3 * affordable), Math.min(MOST_CAMPAIGNS, affordable));
  return missing <= campaigns * FANS_A_CAMPAIGN ? missing : 0;
}

/** Whether so many are better looked for everywhere at once. */
export const isWorthTheWorld = (missing: number): boolean =>
  missing >= MARKETS.length * FANS_A_CAMPAIGN && canPay(WORLD_CAMPAIGN);
