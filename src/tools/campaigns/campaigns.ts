import { addNewest } from '../../core/add-newest';
import { nextId, sameId } from '../../core/ids';
import { within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import { Refusal, refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { Push } from './gain';
import type { BlueprintCampaign } from './record';
import { runCampaign } from './run-campaigns';
import { type Target, workOf } from './target';

export const MOST_WEEKS = 12;

/** What the player has chosen for a new campaign. */
export interface CampaignPlan extends Push {
  target: Target | null;
  weeks: number;
  /** The campaigns that the player saw when they planned this one. A second tap on the same button starts nothing. */
  beside: readonly BlueprintCampaign[];
}

/** Starts a campaign. Its first week runs at once. */
export function mogulActivateBlueprint(plan: CampaignPlan): void {
  const { target, weeks, weeklyBudget, intensity, platform, beside } = plan;
  if (beside !== state.mogulBlueprintCampaigns) return;
  const work = target && workOf(target);
  if (!work) throw new Refusal('Choose music', 'Select a song or album first.');
  const campaign: BlueprintCampaign = {
    id: `bp_${nextId()}`,
    ...target,
    title: work.title,
    intensity,
    platform,
    weeklyBudget: Math.max(0, Math.floor(weeklyBudget) || 0),
    weeksRemaining: within(1, Math.floor(weeks) || 4, MOST_WEEKS),
    createdWeek: state.week,
    lastRunWeek: null,
    totalStreams: 0,
    totalDemand: 0,
    active: true,
  };
  refuseUnread();
  addNewest('mogulBlueprintCampaigns', campaign);
  if (runCampaign(campaign, state.week) === 'broke') {
    showToast('Blueprint Paused', sentence`${work.title} needs more campaign cash.`, 'info');
  } else {
    showToast('Blueprint Active', sentence`${work.title} campaign is now running.`, 'success');
  }
  updateUI();
}

const campaignWith = (id: string): BlueprintCampaign | undefined =>
  state.mogulBlueprintCampaigns.find((each) => sameId(each.id, id));

/** Pauses a campaign, or lets it go on from the next week. */
export function mogulToggleBlueprint(id: string, isOn: boolean): void {
  const campaign = campaignWith(id);
  if (!campaign) return;
  campaign.active = isOn;
  updateUI();
}

/** Removes a campaign. What it has brought stays. */
export function mogulDeleteBlueprint(id: string): void {
  const campaign = campaignWith(id);
  state.mogulBlueprintCampaigns = state.mogulBlueprintCampaigns.filter((each) => each !== campaign);
  updateUI();
}
