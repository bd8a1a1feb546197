/** Everything that was done to make a song known. */
export interface SongPromotion extends PromotionCounts, Airplay {
  /** The hype of the song, in dollars' worth of promotion. */
  promotionBudget: number;
  /** What of it lifted the debut: a track that first came out on an album has none. */
  hypeAtRelease?: number;
  /** Listeners who are waiting for it. */
  preReleaseDemand: number;
  preReleasePreSaves: number;
  /** What running snippet and dance campaigns add to this week. */
  _socialCampaignStreamBonus?: number;
  postReleaseCampaigns: DiscoveryPush[];
  /** The streams that these brought: in the last week that heard of them, and in all. */
  pushResult?: { week: number; streams: number; total: number };

  /** The campaign of the player's own label. */
  labelCampaign?: SongCampaign;
  _ownedLabelAutoMarketed?: boolean;
  _ownedLabelPreReleaseFunded?: boolean;
  preReleaseFundedBy?: string;

  /** How deep in a promotion without limits the song is, and the hype that it must keep meanwhile. */
  _mogulPromoCaptureDepth?: number;
  _mogulPromotionFloor?: number;
}

/** How often each action was used on the song; most can be used only so often, and most songs know few of them. */
export interface PromotionCounts {
  teaserCount?: number;
  interviewPromoCount?: number;
  tiktokChallengeCount?: number;
  musicVideoCount?: number;
  blogPromoCount?: number;
  concertPromoCount?: number;
  polishCount?: number;
  influencerCount?: number;
  /** Snippets that the player leaked on purpose. */
  leakCount?: number;
  snippetPostCount?: number;
  /** The first wave of its best snippet. */
  snippetPeakViews?: number;
  danceChallengeCount?: number;
  videoTeaserCount?: number;
  videoCount?: number;
  cliptokPosts?: number;
  cliptokUses?: number;
  instapicPromoCount?: number;
  chirpTeaserCount?: number;
  chirpPromoCount?: number;
  /** The same by app. */
  promotionCounts?: { cliptok?: number; instapic?: number; chirp?: number };
  /** The one paid ClipTok campaign has run. */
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
  /** The editorial playlists that carry it. */
  playlists: string[];
  playlistPlacements: Record<string, PlaylistPlacement>;
  playlistAddedWeek?: number;
  /** False on older songs, whose playlists share one boost. */
  playlistBoostModelV2?: boolean;
  playlistBoostWeekly?: number;
  playlistBoostWeeksLeft?: number;
  pulsePlaylists: string[];
  radioRotation?: RadioRotation | null;
  radioSpins?: number;
  /** So much of its last week's streams was the radio. */
  radioPlays?: number;
  /** What it has gained by leading the campaign of its album. */
  focusTrackStreams?: number;
  /** Newest first. */
  radioPitchHistory?: { station: string; stationId: string; week: number; projectId: number | null }[];
  /** By station: its listeners have asked for the song once. */
  listenerBoostUsed?: Record<string, true>;
}

export type RotationLevel = 'Light' | 'Medium' | 'Heavy';

/** A station plays the song. */
export interface RadioRotation {
  /** The station's. */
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

/** Promotion of a song that is already out; it fades within three weeks. */
export interface DiscoveryPush {
  type: string;
  startWeek: number;
  weeklyBoost: number;
  rawBoost: number;
  peakBoost: number;
  /** How many actions of that week it joins. */
  actions: number;
}

export interface LabelCampaign {
  /** Shared by everything that was launched together. */
  id: string;
  labelName: string;
  level: string;
  status: 'active' | 'completed';
  startedWeek: number;
  endWeek: number;
  platforms: string[];
  totalBudget: number;
}

/** What it does for one song, week by week. */
export interface SongCampaign extends LabelCampaign {
  options: { playlistPitch: boolean; radioPush: boolean; socialRollout: boolean };
  staffSkill: number;
  labelReputation: number;
  lastProcessedWeek: number | null;
  /** The streams it added in that week, and the week's figure with them. */
  lastBoost: number;
  _processedStreams?: number;
  platformReach: Record<string, number>;
}
