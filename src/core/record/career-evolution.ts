import type { Lists } from './list';

/** What happens to a career between releases. Missing until a career is first loaded or has played its first week. */
export interface CareerEvolution {
  version: 2;
  /** The genre that is popular everywhere at the moment. */
  trend: IndustryTrend;
  /** Older songs that people are rediscovering, or were until lately. Newest first, like all lists here. */
  resurgences: Resurgence[];
  history: CareerHistoryEntry[];
  anniversaryEditions: AnniversaryEdition[];
  campaignHistory: CatalogCampaign[];
  /** For actions that can't be done every week: the week in which each was last done. */
  actions: Record<string, number>;
  /** The week of the last campaign in each region and country. */
  regionalCampaigns: Partial<Record<RegionId, number>>;
  countryCampaigns: Record<string, number>;
  /** Fans won by campaigns so far, by country. */
  countryBoosts: Record<string, number>;
  fanbase: FanbaseTiers;
  /** Fans by region. They are counted apart from `regionalFans`, which goes by country. */
  regions: Record<RegionId, RegionStanding>;
  /** The current break, or the last one. */
  break: CareerBreak;
  /** Set when a break is over, until the player launches a comeback. */
  comebackReady: boolean;
  /** The comeback that was last launched. */
  comebackPlan: ComebackPlan;
  /** Releases between these two weeks count as part of the comeback. */
  comebackLaunchedWeek?: number;
  comebackBoostUntil?: number;
  /**
   * The last week that was worked out for the career, for the artist on a break, and for the timeline. They keep a week
   * from counting twice.
   */
  lastProcessedWeek: number | null;
  _processedWeek?: number;
  _ce3TimelineWeek?: number;
}

export interface IndustryTrend {
  genre: string;
  name: string;
  /** Above 1: how much more the music of this genre is streamed. */
  strength: number;
  startedWeek: number;
  /** The next trend begins in this week. */
  endsWeek: number;
}

export interface Resurgence {
  id: string;
  songId: number;
  /** The title at that time. */
  title: string;
  reason: string;
  /** An emoji. */
  icon: string;
  multiplier: number;
  startWeek: number;
  /** The last week in which the song gets extra streams. */
  endWeek: number;
  /** The most streams that it added in one week. */
  peakBoost: number;
  /** The campaign that caused it, if one did. */
  campaign?: string;
}

export interface CareerHistoryEntry {
  type: 'trend' | 'resurgence' | 'fan' | 'region' | 'break' | 'comeback' | 'remaster' | 'catalog campaign';
  /** Missing on some older entries, which only have a date. */
  week?: number;
  date?: string;
  title: string;
  detail?: string;
  genre?: string;
}

export interface AnniversaryEdition {
  projectId: number;
  parentId: number;
  week: number;
}

export interface CatalogCampaign {
  week: number;
  songId: number;
  title: string;
  campaign: string;
  /** In percent. */
  chance: number;
  success: boolean;
}

/** The fans, by how much they care. */
export interface FanbaseTiers {
  casual: number;
  core: number;
  superfans: number;
  /** From 0 to 100. */
  loyalty: number;
  /** The number of fans that have been assigned to a region. */
  lastFanTotal: number;
}

export type RegionId = 'northAmerica' | 'latinAmerica' | 'europe' | 'africa' | 'asia' | 'oceania';

export interface RegionStanding {
  fans: number;
  /** From 1 to 100. */
  momentum: number;
  campaignUntil: number;
}

export type BreakType = 'short' | 'full' | 'aggressive';
export type BreakStatement = 'private' | 'health' | 'creative' | 'shutdown';

/** A break that the player has planned. Before the first one, only some fields are set. */
export interface CareerBreak {
  active: boolean;
  type: BreakType;
  /** Two names for the week in which the break began. */
  startWeek: number | null;
  startedWeek?: number;
  endWeek?: number;
  plannedWeeks: number;
  /** The weeks it really took, which are fewer if the artist came back early. */
  totalWeeks: number;
  remainingWeeks: number;
  /** The buzz when the break began. It doesn't change until the artist is back. */
  frozenBuzz: number;
  statement?: BreakStatement;
  comebackReady: boolean;
  events: BreakEvent[];
  earlyReturn?: boolean;
  earlyReturnWeek?: number;
  /** How much of the anticipation is left after an early return, as a share. */
  earlyReturnMultiplier?: number;
  completedWeeks?: number;
}

export interface BreakEvent {
  week: number;
  title: string;
  detail: string;
}

export type ComebackTier = 'quiet' | 'focused' | 'event';

export interface ComebackPlan {
  tier: ComebackTier;
  /** The song's id as text, or empty. */
  leadSongId: string;
  rolloutWeeks: number;
  launchedWeek?: number;
}

export interface EvolutionFields {
  careerEvolution?: CareerEvolution;
}

export const evolutionLists: Lists<EvolutionFields> = {
  'careerEvolution.resurgences': {
    least: { id: '', title: '', reason: '', icon: '', multiplier: 1, startWeek: 0, endWeek: 0, peakBoost: 0 },
    most: 30,
  },
  'careerEvolution.history': { least: { title: '' }, most: 60 },
  'careerEvolution.anniversaryEditions': { least: { week: 0 }, most: 40 },
  'careerEvolution.campaignHistory': {
    least: { week: 0, title: '', campaign: '', chance: 0 },
    most: 40,
  },
  'careerEvolution.break.events': { least: { week: 0, title: '', detail: '' }, most: 40 },
};
