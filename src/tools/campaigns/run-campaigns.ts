import { pauseOf } from '../../common/career-guard';
import { earn } from '../../common/extra-incomes';
import { type Price, pay } from '../../common/price';
import { formatCompact, formatMoney } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { WeeklyEventLog } from '../../sim/week/week';
import { countInWeek, type Gain, gainOf, giveTo } from './gain';
import type { BlueprintCampaign } from './record';
import { workOf } from './target';

/** Campaigns pay at once, so any number of them would be money without end. */
export const MOST_IN_A_WEEK = 5;

export const runsIn = (week: number): number => {
  const { mogulCampaignRuns: runs } = state;
  return runs.week === week ? runs.count : 0;
};

export const isRunning = ({ active, weeksRemaining }: BlueprintCampaign): boolean =>
  active && weeksRemaining > 0;

/** The campaign will run when this week ends. */
export const isDueIn = (week: number, campaign: BlueprintCampaign): boolean =>
  isRunning(campaign) && campaign.lastRunWeek !== week;

export const weekOfCampaign = (weeklyBudget: number, title?: string): Price => ({
  cash: weeklyBudget,
  bookedAs: 'Promotion',
  activity: 'promotion',
  of: title,
});

/** Whether a week of the campaign can be paid. In debt, not even a free one goes on. */
export const canAfford = (weeklyBudget: number): boolean => state.cash >= weeklyBudget;

/** Runs a campaign for this week. Returns what it brought, "broke" if it had to pause, or null if it didn't run. */
export function runCampaign(campaign: BlueprintCampaign, week: number): Gain | 'broke' | null {
  if (!isDueIn(week, campaign) || runsIn(week) >= MOST_IN_A_WEEK) return null;
  // It goes on after the break, with all of its weeks.
  if (pauseOf('promotion')) return null;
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
    earn('Campaigns', { cash: gain.income, bookedAs: 'Streaming', of: title });
    campaign.totalStreams += gain.streams;
  } else {
    campaign.totalDemand += gain.demand;
  }
  state.mogulCampaignRuns = { week, count: runsIn(week) + 1 };
  campaign.lastRunWeek = week;
  campaign.weeksRemaining -= 1;
  campaign.active = campaign.weeksRemaining > 0;
  return gain;
}

/** Runs all campaigns for the week that is just ending. Call it after the streams of that week have been counted. */
export function mogulRunBlueprintCampaigns(log: WeeklyEventLog): void {
  const week = state.week - 1;
  for (const campaign of state.mogulBlueprintCampaigns) {
    const hasJustBegun = campaign.createdWeek === week && campaign.lastRunWeek === week;
    const work = hasJustBegun && workOf(campaign);
    if (work) countInWeek(work, campaign.totalStreams);
    const result = runCampaign(campaign, week);
    if (!result) continue;
    log.push({
      kind: result === 'broke' ? 'caution' : 'hype',
      about: result === 'broke' ? 'warning' : 'charts',
      parts: [result === 'broke' ? paused(campaign) : told(campaign, result)],
      leadsTo: () => open('blueprint-campaigns'),
    });
  }
}

const paused = ({ title, weeklyBudget }: BlueprintCampaign): string =>
  weeklyBudget > 0
    ? sentence`Campaign for ${title} paused: it needs ${formatMoney(weeklyBudget)} a week.`
    : sentence`Campaign for ${title} paused: you're in debt.`;

function told({ title, weeksRemaining: left }: BlueprintCampaign, gain: Gain): string {
  const brought = gain.isOut
    ? sentence`Campaign: +${formatCompact(gain.streams)} streams for ${title}`
    : sentence`Campaign: +${formatCompact(gain.preSaves)} pre-saves for ${title}`;
  const time =
    left === 0 ? 'That was its last week' : left === 1 ? '1 week left' : sentence`${left} weeks left`;
  return `${brought} · ${time}`;
}
