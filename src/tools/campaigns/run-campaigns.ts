import { type Price, pay, receive } from '../../common/price';
import { showToast } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { type Gain, gainOf, giveTo } from './gain';
import { type BlueprintCampaign, isRunning } from './record';
import { workOf } from './target';

/** The campaign will run when this week ends. */
const isDueIn = (week: number, campaign: BlueprintCampaign): boolean =>
  isRunning(campaign) && campaign.lastRunWeek !== week;

const weekOfCampaign = (weeklyBudget: number, title?: string): Price => ({
  cash: weeklyBudget,
  bookedAs: 'Promotion',
  of: title,
});

/** Whether a week of the campaign can be paid. In debt, not even a free one goes on. */
const canAfford = (weeklyBudget: number): boolean => state.cash >= weeklyBudget;

/** Runs a campaign for this week. Returns what it brought, "broke" if it had to pause, or null if it didn't run. */
export function runCampaign(campaign: BlueprintCampaign, week: number): Gain | 'broke' | null {
  if (!isDueIn(week, campaign)) return null;
  const work = workOf(campaign);
  const isAffordable = canAfford(campaign.weeklyBudget);
  if (!work || !isAffordable) {
    campaign.active = false;
    return work ? 'broke' : null;
  }
  const { title } = work;
  pay(weekOfCampaign(campaign.weeklyBudget, title));
  const gain = gainOf(work, campaign);
  giveTo(work, gain);
  if (gain.isOut) {
    receive({ cash: gain.income, bookedAs: 'Streaming', of: title });
    campaign.totalStreams += gain.streams;
  } else {
    campaign.totalDemand += gain.demand;
  }
  campaign.lastRunWeek = week;
  campaign.weeksRemaining -= 1;
  campaign.active = campaign.weeksRemaining > 0;
  return gain;
}

/** Runs all campaigns when the player lets the week pass, before its streams are counted. */
export function mogulRunBlueprintCampaigns(): void {
  for (const campaign of state.mogulBlueprintCampaigns) {
    if (runCampaign(campaign, state.week) !== 'broke') continue;
    showToast('Blueprint Paused', sentence`${campaign.title} needs more campaign cash.`);
  }
}
