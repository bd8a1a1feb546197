/*
 * Lets the player pay for campaigns that strengthen their undecided entries for an award show.
 * Progress is kept in the career, one record per show and season, and counts how often each action
 * was done. Running an action checks its limit and the entries first, then charges the price,
 * updates the record and copies the effect to the entries.
 */
import { type Price, pay } from '../../common/price';
import { awardSeasonYear } from '../../core/award-year';
import { formatMoney } from '../../core/format';
import { within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { AwardShow } from './award-shows.data';
import { activeEntries } from './entries';
import { _awardFeeKey, type AwardCampaign } from './record';

interface Step {
  name: string;
  detail: string;
  icon: string;
  cash: number;
  energy: number;
  strength: number;
  /** The quality points that it adds to the entries. */
  quality: number;
  /** How often it can be done in a season. */
  limit: number;
}

/**
 * With every action at its limit, a season adds 16 + 15 + 20 + 20 = 71 strength and 2 + 2 + 3 + 2
 * = 9 quality points.
 */
export const campaignDefs = {
  press: {
    name: 'Press Run',
    detail: 'Interviews and critic outreach',
    icon: 'newspaper',
    cash: 5_000,
    energy: 0,
    strength: 8,
    quality: 1,
    limit: 2,
  },
  listening: {
    name: 'Voter Listening Event',
    detail: 'Private playback for voting members',
    icon: 'headphones',
    cash: 15_000,
    energy: 5,
    strength: 15,
    quality: 2,
    limit: 1,
  },
  showcase: {
    name: 'Live Showcase',
    detail: 'A focused live performance campaign',
    icon: 'microphone',
    cash: 25_000,
    energy: 15,
    strength: 20,
    quality: 3,
    limit: 1,
  },
  social: {
    name: 'For Your Consideration',
    detail: 'A controlled social campaign',
    icon: 'bullhorn',
    cash: 9_000,
    energy: 3,
    strength: 10,
    quality: 1,
    limit: 2,
  },
} satisfies Record<string, Step>;

/**
 * Follows the keys above, which `satisfies` keeps as literal names. A new entry there becomes an
 * action by itself.
 */
export type CampaignAction = keyof typeof campaignDefs;
export const CAMPAIGN_ACTIONS = Object.keys(campaignDefs) as CampaignAction[];

/** The campaign of this season. If there is none, an empty one. */
export const campaignAt = (show: Pick<AwardShow, 'id'>): AwardCampaign => {
  const year = awardSeasonYear();
  const begun = state.awardCampaigns[_awardFeeKey(show, year)];
  // This empty record isn't stored, so changes to it would be lost. Use keepCampaign before
  // writing.
  return begun ?? { showId: show.id, year, strength: 0, actions: {}, spent: 0 };
};

/** The same, stored in the career so that it can be changed. */
export const keepCampaign = (show: Pick<AwardShow, 'id'>): AwardCampaign =>
  (state.awardCampaigns[_awardFeeKey(show, awardSeasonYear())] = campaignAt(show));

/**
 * An action that was never done has no count, which reads as 0.
 */
export const timesDone = ({ actions }: AwardCampaign, action: CampaignAction): number => actions[action] ?? 0;

export const campaignPrice = (action: CampaignAction) => {
  const { cash, energy } = campaignDefs[action];
  return {
    cash,
    energy,
    bookedAs: 'nowhere',
    tooPoor: ['Not Enough Cash', `Need ${formatMoney(cash)}.`],
    tooTired: ['Low Energy', sentence`Need ${energy} energy.`],
  } satisfies Price;
};

/** Adds the effect of a campaign to all entries that aren't decided yet. Does nothing once it was done often enough. */
export function cvtRunAwardCampaign(show: AwardShow, action: CampaignAction): void {
  const { strength, quality, limit } = campaignDefs[action];
  const campaign = keepCampaign(show);
  const entries = activeEntries(show);
  // Comes before the payment, so an action without effect costs nothing.
  if (timesDone(campaign, action) >= limit || entries.length === 0) return;
  const price = campaignPrice(action);
  pay(price);
  campaign.actions[action] = timesDone(campaign, action) + 1;
  campaign.strength = within(0, campaign.strength + strength, 100);
  campaign.spent += price.cash;
  for (const entry of entries) {
    // Strength is the total of the whole campaign and replaces the old value, while boost and
    // quality grow by the points of this action.
    entry.campaignStrength = campaign.strength;
    entry.campaignBoost = (entry.campaignBoost ?? 0) + quality;
    entry.quality = within(0, entry.quality + quality, 100);
  }
  // A quarter of the strength, rounded: 8 gives 2, 10 gives 3, 15 gives 4 and 20 gives 5.
  state.buzz += Math.max(1, Math.round(strength / 4));
  showToast('Campaign Updated', sentence`+${strength} campaign strength`, 'success');
  updateUI();
}
