import { nextId } from '../ids';
import type { InnerLists } from './list';
import {
  type Certified,
  type ChartStanding,
  type LabelCredit,
  type ReleaseApproval,
  type ReleaseFields,
  type ReleaseStatus,
  releaseDefaults,
  releaseLists,
} from './release';
import { creditDefaults, type SongCredits, sourceTracks } from './song-credits';
import { promotionDefaults, type SongPromotion } from './song-promotion';
import { type SongStreams, streamDefaults } from './streams';

/**
 * One track of the career. Most are the player's own recordings; others are features on another artist's record. Use
 * `makeSong` to create one. Fields that many rules read are always set. Optional ones only concern a few songs, or mean
 * something when they are missing.
 */
export interface Song
  extends SongCredits,
    SongKind,
    SongStreams,
    SongReception,
    ReleaseFields,
    ReleaseApproval,
    LabelCredit,
    ChartStanding,
    Certified,
    SongPromotion {
  /** Compare it with `sameId`: markup and addresses return it as text. */
  id: number;
  title: string;
  /** From 1 to 100. */
  quality: number;
  /** A data URL, or the path of a picture that comes with the game. Null if the image store has lost the picture. */
  coverArt: string | null;
  status: SongStatus;
  /** The id of its album. */
  project: number | null;
  /** Missing on very old songs. */
  durationSeconds?: number;
  /** The position on the album, from 1. */
  trackNumber?: number;
  isLeadSingle?: boolean;
  /** The name of the label, if the song is on a label album. */
  onLabelAlbum?: string;
}

/** The vinyl states have no digital release yet. */
export type SongStatus = ReleaseStatus | 'vinyl-exclusive' | 'vinyl-scheduled';

/** Marks of songs that are not ordinary studio recordings of the player. */
export interface SongKind {
  /** The player owns the master recording. */
  playerOwned?: boolean;
  /** The player is credited as a featured artist, not as the main one. */
  isFeature?: boolean;
  /** The player is a guest on somebody else's record, and earns a quarter. */
  guestFeature?: boolean;
  isNpcTrack?: boolean;
  /** Set if an artist of the player's own label recorded the song: the id of that artist. */
  rosterArtistId?: number | string;
  labelArtistId?: number | string;
  labelCollab?: boolean;
  /** The player's share of the income. If it is missing, the player gets all of it. */
  royaltySplit?: number;
  /** The player left the label by paying it off. It keeps the recording with all its income. */
  rightsLost?: boolean;
  jointAlbum?: boolean;
  jointAlbumName?: string;
  jointAlbumCover?: string;
  /** The compilation that this song was removed from, because its artist had refused. */
  removedFromCompilation?: number;

  /** For remixes and other versions: the original song. */
  originalId?: number;
  isRemix?: boolean;
  versionType?: 'remix' | 'acoustic' | 'spedup' | 'live' | 'demo' | 'instrumental' | 'extended';
  isLive?: boolean;
  /** For a track on a live album: the original song, and the text "Live Album". */
  sourceId?: number;
  derivativeType?: string;
  /** How often the song was played live before its release. */
  liveDebuts?: number;
  _derivative?: boolean;
  /** Released again on a later edition of its album. */
  isAnniversaryTrack?: boolean;
  isRemasteredTrack?: boolean;
  isJailTrack?: boolean;
  /** A stand-in for another artist's track, so that the player can make a teaser for it. */
  isCompilationTeaserProxy?: boolean;
  sourceTrackId?: number | string;

  /** Only on vinyl so far. */
  physicalOnly?: boolean;
  vinylExclusiveOf?: number;
  vinylExclusiveProjectId?: number | string | null;
  physicalReleaseStatus?: 'scheduled' | 'released';
  physicalReleaseWeek?: number | null;
  /** It has left its record for streaming. */
  vinylExclusiveReleased?: boolean;
  vinylExclusiveReleasedFrom?: number | string;
  /** The track of which this is another version, made for a record, and what kind of version. */
  alternateOf?: number | string;
  alternateType?: string;

  mogulCreated?: boolean;
  createdWeek?: number;
  mogulBatchId?: number | string;
}

/** How the public received the song. */
export interface SongReception {
  /** How well the song was received. From the fourth week on, this is decided by its streams. */
  releaseEvent?: 'flop' | 'normal' | 'hit' | 'mega_hit';
  /**
   * How successful the song is. `performanceProvisional` means that this is still a guess. The badges name something
   * special, such as "SLEEPER HIT".
   */
  performanceTag?: PerformanceTag;
  performanceProvisional?: boolean;
  performanceBadges: string[];
  _buzzInjected?: boolean;
  sampleViral?: boolean;
  /** The name of a rival who released music in the same week. */
  rivalDropped?: string;
  _ceComebackApplied?: boolean;
  hitNumberOne?: boolean;
  /** Recorded while its theme was in great demand. */
  trendingTheme?: boolean;
  /** The song leaked before its release, so it earns less at first. */
  leaked?: boolean;
  leakIncidentId?: string;
  firstReviewsWeek?: number;
}

export type PerformanceTag =
  | 'new_release'
  | 'disaster'
  | 'flop'
  | 'underperformed'
  | 'average'
  | 'moderate_hit'
  | 'hit'
  | 'big_hit'
  | 'smash_hit'
  | 'mega_hit'
  | 'global_hit';

export const songLists: InnerLists<Song> = {
  ...releaseLists,
  recentWeeks: 'complete',
  collabs: 'complete',
  genres: 'texts',
  themes: 'texts',
  featureArtists: 'texts',
  producerCredits: 'texts',
  writerCredits: 'texts',
  composerCredits: 'texts',
  mixerCredits: 'texts',
  performanceBadges: 'texts',
  playlists: 'texts',
  pulsePlaylists: 'texts',
  postReleaseCampaigns: { least: { type: '', startWeek: 0, weeklyBoost: 0 } },
  'labelCampaign.platforms': 'texts',
  '_forceHitMomentum.weeklyTargets': 'counts',
  'autoMusicSource.coverAlternates': 'texts',
  'autoMusicSource.tracks': sourceTracks,
  radioPitchHistory: { least: { station: '', stationId: '', week: 0 } },
};

/** The fields that `makeSong` can't guess. */
type NewSong = Pick<Song, 'title' | 'quality' | 'genre' | 'artist' | 'coverArt'> & Partial<Song>;

/** Creates an unreleased song, unless the fields say otherwise. The caller has to add it to the career. */
export const makeSong = (fields: NewSong): Song => ({
  id: nextId(),
  ...songDefaults(fields),
  ...fields,
});

/** The defaults for the fields that a stored song lacks. */
export const songDefaults = (known: Pick<Song, 'genre' | 'artist'> & Partial<Song>) => ({
  status: 'unreleased' as const,
  project: null,
  ...creditDefaults(known),
  ...releaseDefaults(),
  ...streamDefaults(),
  ...promotionDefaults(),
  performanceBadges: [],
});

export const cameOutAsHit = ({ releaseEvent }: Pick<Song, 'releaseEvent'>): boolean =>
  releaseEvent === 'hit' || releaseEvent === 'mega_hit';
