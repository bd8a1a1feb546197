import type { Lists } from './list';

/** How the career goes on between releases. Missing until the career is first read or its first week is over. */
export interface CareerEvolution {
  version: 2;
  /** What the whole industry listens to. */
  trend: IndustryTrend;
  /** Older songs that are, or lately were, heard again. Newest first, like all lists here. */
  resurgences: Resurgence[];
  history: CareerHistoryEntry[];
  anniversaryEditions: AnniversaryEdition[];
  campaignHistory: CatalogCampaign[];
  /** The week in which something was last done that can't be done every week. */
  actions: Record<string, number>;
  /** The week of the last campaign, by region and by country. */
  regionalCampaigns: Partial<Record<RegionId, number>>;
  countryCampaigns: Record<string, number>;
  /** All fans that campaigns have won in a country. */
  countryBoosts: Record<string, number>;
  fanbase: FanbaseTiers;
  /** A count of its own: `regionalFans` goes by country. */
  regions: Record<RegionId, RegionStanding>;
  /** The present break, or the last one. */
  break: CareerBreak;
  /** A break is over, and the world waits for what comes now. */
  comebackReady: boolean;
  /** The last one that was launched. */
  comebackPlan: ComebackPlan;
  /** What comes out between these weeks arrives as a comeback. */
  comebackLaunchedWeek?: number;
  comebackBoostUntil?: number;
  /** The whole career, a month a point, oldest first. */
  arc: ArcPoint[];
  /** The weeks that the career, the artist on a break and its timeline have already had. */
  lastProcessedWeek: number | null;
  _processedWeek?: number;
  _ce3TimelineWeek?: number;
}

export interface IndustryTrend {
  genre: string;
  name: string;
  /** Above 1: how much better its music is found. */
  strength: number;
  startedWeek: number;
  /** The next one takes over in it. */
  endsWeek: number;
  /** What it has brought the player's songs in the last week. */
  streams?: number;
}

export interface Resurgence {
  id: string;
  songId: number;
  /** As the song was called then. */
  title: string;
  reason: string;
  /** An emoji. */
  icon: string;
  multiplier: number;
  startWeek: number;
  /** The last week that it has something of it. */
  endWeek: number;
  /** The most streams that it has brought in one week. */
  peakBoost: number;
  /** The campaign that has set it off. */
  campaign?: string;
  /** The last week in which it was heard. */
  heardWeek?: number;
  /** Its best place on the Hot 100 since it returned. */
  chartPlace?: number;
}

export interface CareerHistoryEntry {
  type: 'trend' | 'resurgence' | 'fan' | 'region' | 'break' | 'comeback' | 'remaster' | 'catalog campaign';
  /** Some say the date instead. */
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
  /** All fans that already live in some region. */
  lastFanTotal: number;
  /** All fans there were after the last week of a break: where they live is counted when the artist is back. */
  restTotal?: number;
}

export type RegionId = 'northAmerica' | 'latinAmerica' | 'europe' | 'africa' | 'asia' | 'oceania';

export interface RegionStanding {
  fans: number;
  /** From 1 to 100. */
  momentum: number;
  campaignUntil: number;
  /** The fans of the week before. */
  before?: number;
}

export type BreakType = 'short' | 'full' | 'aggressive';
export type BreakStatement = 'private' | 'health' | 'creative' | 'shutdown';

/** A pause that the player has planned. Before the first one only some fields are there. */
export interface CareerBreak {
  active: boolean;
  type: BreakType;
  /** Both are the week of its beginning. */
  startWeek: number | null;
  startedWeek?: number;
  endWeek?: number;
  plannedWeeks: number;
  /** How long it was in the end, for whoever came back early. */
  totalWeeks: number;
  remainingWeeks: number;
  /** It stays as it was when the artist left. */
  frozenBuzz: number;
  statement?: BreakStatement;
  comebackReady: boolean;
  events: BreakEvent[];
  earlyReturn?: boolean;
  earlyReturnWeek?: number;
  /** The part of the anticipation that was kept. */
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
  /** Its id as text; empty without one. */
  leadSongId: string;
  rolloutWeeks: number;
  launchedWeek?: number;
  /** How much the artist was missed, up to 1. */
  anticipation?: number;
}

export interface ArcPoint {
  week: number;
  /** Monthly listeners. */
  listeners: number;
  /** The artist was on a break. */
  isAway?: true;
  /** They came back in this month. */
  isComeback?: true;
}

export interface EvolutionFields {
  careerEvolution?: CareerEvolution;
}

export const evolutionLists: Lists<EvolutionFields> = {
  'careerEvolution.resurgences': {
    least: { id: '', title: '', reason: '', icon: '', multiplier: 1, startWeek: 0, endWeek: 0, peakBoost: 0 },
    most: 30,
    aboutSong: true,
  },
  'careerEvolution.history': { least: { title: '' }, most: 60 },
  'careerEvolution.anniversaryEditions': { least: { week: 0 }, most: 40 },
  'careerEvolution.campaignHistory': {
    least: { week: 0, title: '', campaign: '', chance: 0 },
    most: 40,
    aboutSong: true,
  },
  'careerEvolution.break.events': { least: { week: 0, title: '', detail: '' }, most: 40 },
  'careerEvolution.arc': { least: { week: 0, listeners: 0 }, oldestFirst: true, most: 600 },
};
