import type { OwnedLabel } from '../../core/record/own-label';
import type { Song } from '../../core/record/song';
import type { SongCampaign } from '../../core/record/song-promotion';
import type { PlatformStreams } from '../../core/record/streams';
import { state } from '../../core/state';

/** A campaign that the player's own label can run for the player's music. `cost` is for one song. */
export interface CampaignTier {
  key: string;
  name: string;
  cost: number;
  weeks: number;
  /** What it adds to the streams, and to the share of the chosen services. */
  boost: number;
  focus: number;
  desc: string;
  icon: string;
}

/** From the cheapest to the dearest. */
export const TIERS: readonly [CampaignTier, CampaignTier, ...CampaignTier[]] = [
  {
    key: 'organic',
    name: 'Organic',
    cost: 2_500,
    weeks: 4,
    boost: 0.05,
    focus: 0.08,
    desc: 'Light editorial outreach',
    icon: 'fa-seedling',
  },
  {
    key: 'standard',
    name: 'Focused',
    cost: 12_000,
    weeks: 6,
    boost: 0.12,
    focus: 0.16,
    desc: 'Full release campaign',
    icon: 'fa-bullhorn',
  },
  {
    key: 'major',
    name: 'Major Push',
    cost: 50_000,
    weeks: 8,
    boost: 0.22,
    focus: 0.26,
    desc: 'Priority marketing team',
    icon: 'fa-rocket',
  },
  {
    key: 'global',
    name: 'Global',
    cost: 175_000,
    weeks: 12,
    boost: 0.35,
    focus: 0.38,
    desc: 'Worldwide priority launch',
    icon: 'fa-globe',
  },
];

export const tierOf = (key: string): CampaignTier => TIERS.find((tier) => tier.key === key) ?? TIERS[1];

/** The dearest campaign up to the wanted one that the bank can pay, with its cost for so many songs. */
export function chooseAffordable(
  { bank }: Pick<OwnedLabel, 'bank'>,
  wanted: string,
  songs: number,
): { tier: CampaignTier; cost: number } | undefined {
  const upTo = TIERS.slice(0, TIERS.indexOf(tierOf(wanted)) + 1);
  return upTo
    .map((tier) => ({ tier, cost: Math.round(tier.cost * (1 + 0.08 * Math.max(0, songs - 1))) }))
    .findLast(({ cost }) => cost <= bank);
}

type Terms = Pick<SongCampaign, 'level' | 'options' | 'staffSkill' | 'labelReputation'>;

/** What a campaign adds to a song's streams, as a part of them. */
function campaignLift({ level, options, staffSkill, labelReputation }: Terms): number {
  const team = Math.min(0.08, staffSkill * 0.0008) + Math.min(0.05, labelReputation * 0.0005);
  const { playlistPitch, radioPush, socialRollout } = options;
  const services = (playlistPitch ? 0.025 : 0) + (radioPush ? 0.018 : 0) + (socialRollout ? 0.022 : 0);
  return tierOf(level).boost + team + services;
}

/** The terms of a campaign that began today. */
export function campaignTerms(label: OwnedLabel, { key }: CampaignTier): Terms {
  const { playlistPitch, radioPush, socialRollout } = label.playerServices;
  return {
    level: key,
    options: { playlistPitch, radioPush, socialRollout },
    staffSkill: label.depts.promo?.hired?.skill ?? 0,
    labelReputation: label.reputation,
  };
}

/** Whether the label runs campaigns for new releases without being asked. */
export const marketsByItself = ({ automation }: Pick<OwnedLabel, 'automation'>): boolean =>
  automation.master && automation.autoMarketing;

/** The hype of a song beyond which more makes no difference. */
export const FULL_HYPE = 10_000;

/** The hype that a campaign gives each of its songs. */
export const hypeFrom = (cost: number, songs: number): number =>
  Math.min(FULL_HYPE, Math.round(cost / Math.max(1, songs)));

/** The song's streams of this week with the campaign. Asked twice in a week, it gives the same answer. */
export function lblBoostWeeklyStreams({ labelCampaign: campaign }: Song, streams: number): number {
  if (campaign?.status !== 'active') return streams;
  const { week } = state;
  if (week > campaign.endWeek) {
    campaign.status = 'completed';
    return streams;
  }
  if (campaign.lastProcessedWeek === week && campaign._processedStreams !== undefined) {
    return campaign._processedStreams;
  }
  const boosted = Math.max(0, streams) * (1 + campaignLift(campaign));
  campaign.lastProcessedWeek = week;
  campaign.lastBoost = Math.max(0, Math.floor(boosted - streams));
  campaign._processedStreams = boosted;
  if (week === campaign.endWeek) campaign.status = 'completed';
  return boosted;
}

/** The services in the order in which a campaign goes through them. */
export const SERVICES = ['spotify', 'apple', 'tidal', 'soundcloud', 'youtube', 'pulse'] as const;

/**
 * Moves streams to the services that the campaign has chosen, and keeps their sum. Listeners who have found the song
 * there stay when the campaign is over.
 */
export function lblApplyCampaignPlatformMix({ labelCampaign: campaign }: Song, split: PlatformStreams): void {
  if (!campaign || campaign.platforms.length === 0) return;
  const total = SERVICES.reduce((sum, service) => sum + split[service], 0);
  if (total <= 0) return;
  const factor = 1 + tierOf(campaign.level).focus;
  const weights = SERVICES.map((service) =>
    campaign.platforms.includes(service) ? split[service] * factor : split[service],
  );
  const weighted = Math.max(
    1,
    weights.reduce((sum, weight) => sum + weight, 0),
  );
  let rest = total;
  for (const [place, service] of SERVICES.entries()) {
    split[service] = Math.floor((total * weights[place]!) / weighted);
    rest -= split[service];
  }
  split[SERVICES[weights.indexOf(Math.max(...weights))]!] += rest;
  campaign.platformReach ??= {};
  for (const service of SERVICES) {
    campaign.platformReach[service] = (campaign.platformReach[service] ?? 0) + split[service];
  }
}
