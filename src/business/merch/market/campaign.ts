import { count, within } from '../../../core/numbers';
import { state } from '../../../core/state';

export const CAMPAIGN_WEEKS = 3;

/** The price of a campaign in dollars. It rises with the number of fans. */
export const campaignCost = (): number =>
  within(250, Math.round(Math.sqrt(count(state.fans) + 1) * 24), 25_000);
