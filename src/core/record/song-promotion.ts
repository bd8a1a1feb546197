/** All promotion of a song, and its effects. */
export interface SongPromotion extends PromotionCounts, Airplay {
  /** The hype of the song, measured in dollars of promotion. */
  promotionBudget: number;
  /** Listeners who are waiting for it. */
  preReleaseDemand: number;
  preReleasePreSaves: number;
  /** Streams that snippet and dance campaigns add this week. */
  _socialCampaignStreamBonus?: number;
  postReleaseCampaigns: DiscoveryPush[];

  /** The campaign of the player's own label. */
  labelCampaign?: SongCampaign;
  _ownedLabelAutoMarketed?: boolean;
  _ownedLabelPreReleaseFunded?: boolean;
  preReleaseFundedBy?: string;
  /** The player's own label, if it markets the song. */
  autoMarketedBy?: string;

  /** Streams gained by paid campaigns. */
  _mogulCampaignStreams?: number;
  /** The promotion blueprint that was applied last, and what blueprints have added. */
  mogulBlueprintId?: string;
  promoHype?: number;
  promoSettings?: Partial<Record<string, boolean>>;

  /** How many promotions are under way, whose hype isn't counted yet. Until they end, the floor waits. */
  _mogulPromoCaptureDepth?: number;
  /** The highest hype that the song had before its release. */
  _mogulPromotionFloor?: number;
}

/** How often each action was used on the song. Most are limited, and most songs have only a few of these. */
export interface PromotionCounts {
  teaserCount?: number;
  interviewPromoCount?: number;
  tiktokChallengeCount?: number;
  musicVideoCount?: number;
  blogPromoCount?: number;
  concertPromoCount?: number;
  polishCount?: number;
  influencerCount?: number;
  /** How often the player leaked a snippet on purpose. */
  leakCount?: number;
  snippetPostCount?: number;
  /** The most views that one of its snippets got at the start. */
  snippetPeakViews?: number;
  danceChallengeCount?: number;
  videoTeaserCount?: number;
  videoCount?: number;
  cliptokPosts?: number;
  cliptokUses?: number;
  instapicPromoCount?: number;
  chirpTeaserCount?: number;
  chirpPromoCount?: number;
  /** How often the song was promoted, by app. */
  promotionCounts?: { cliptok?: number; instapic?: number; chirp?: number };
  /** The paid ClipTok campaign has been used. There is only one per song. */
  tiktokPromoted?: boolean;
}

export const promotionDefaults = () => ({
  promotionBudget: 0,
  preReleaseDemand: 0,
  preReleasePreSaves: 0,
  postReleaseCampaigns: [],
  playlists: [],
  playlistPlacements: {},
  pulsePlaylists: [],
});

/** Playlists and radio. */
export interface Airplay {
  /** Ids of the editorial playlists with this song. */
  playlists: string[];
  playlistPlacements: Record<string, PlaylistPlacement>;
  playlistAddedWeek?: number;
  /** False on older songs, which get one boost for all playlists together. */
  playlistBoostModelV2?: boolean;
  playlistBoostWeekly?: number;
  playlistBoostWeeksLeft?: number;
  pulsePlaylists: string[];
  radioRotation?: RadioRotation | null;
  radioSpins?: number;
  /** Streams gained as the focus track of its album. */
  focusTrackStreams?: number;
  /** Newest first. */
  radioPitchHistory?: { station: string; stationId: string; week: number; projectId: number | null }[];
  /** Set for each station whose listeners have asked for the song. This works only once. */
  listenerBoostUsed?: Record<string, true>;
}

export type RotationLevel = 'Light' | 'Medium' | 'Heavy';

/** A radio station that plays the song at the moment. */
export interface RadioRotation {
  /** The id of the station. */
  id: string;
  level: RotationLevel;
  weeksLeft: number;
}

export interface PlaylistPlacement {
  addedWeek: number;
  lastReviewedWeek: number;
  baselineWeekly: number;
  pendingRelease: boolean;
  boostWeekly: number;
  boostWeeksLeft: number;
  boostWeeksTotal: number;
}

/** Promotion after the release. Its effect fades within three weeks. */
export interface DiscoveryPush {
  type: string;
  startWeek: number;
  weeklyBoost: number;
  rawBoost: number;
  peakBoost: number;
  /** How many actions of the same week are combined in this one. */
  actions: number;
}

export interface LabelCampaign {
  /** The same id for all songs of one campaign. */
  id: string;
  labelName: string;
  level: string;
  status: 'active' | 'completed';
  startedWeek: number;
  endWeek: number;
  platforms: string[];
  totalBudget: number;
}

/** The effect of a label campaign on one song. */
export interface SongCampaign extends LabelCampaign {
  options: { playlistPitch: boolean; radioPush: boolean; socialRollout: boolean };
  staffSkill: number;
  labelReputation: number;
  lastProcessedWeek: number | null;
  /** The streams that the campaign added in the last counted week, and the song's streams including them. */
  lastBoost: number;
  _processedStreams?: number;
  platformReach: Record<string, number>;
}
