import type {
  Certified,
  ChartStanding,
  LabelCredit,
  ReleaseApproval,
  ReleaseFields,
  ReleaseStatus,
} from './release';
import type { SongPromotion } from './song-promotion';
import type { CountryStreams, PlatformStreams } from './streams';

/**
 * One track of the career, from the studio to its last stream: the player's own recordings and everything else the
 * career holds, such as features on other artists' records. A figure that is missing counts as 0, a mark as false.
 */
export interface Song
  extends SongCredits,
    SongKind,
    ReleaseFields,
    ReleaseApproval,
    LabelCredit,
    SongReception,
    ChartStanding,
    Certified,
    SongPromotion {
  /** As a rule the moment of creation. From markup and addresses it comes back as text. */
  id: number;
  title: string;
  /** From 1 to 100. */
  quality: number;
  /** A picture as a data URL, or the path of a shipped one. Null where the image store has lost it. */
  coverArt: string | null;
  status: SongStatus;
  /** The album it belongs to. */
  project?: number | null;
  /** Its place there, from 1. */
  trackNumber?: number;
  isLeadSingle?: boolean;
}

/** Delisted: taken down for an uncleared sample. The vinyl ones have no digital release yet. */
export type SongStatus = ReleaseStatus | 'delisted' | 'vinyl-exclusive' | 'vinyl-scheduled';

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

/** A featured artist and the fee. */
export interface CollabEntry {
  name: string;
  price: number;
  img?: string;
  mogul?: boolean;
}

/** The song this one was built on. */
export interface SampleInfo {
  songTitle: string;
  artistName: string;
  streams: number;
  clearanceFee: number;
  cleared: boolean;
  ownSong: boolean;
}

/** What it is and who made it. */
export interface SongCredits {
  genre: string;
  /** Up to three, the main one first; older songs have only `genre`. */
  genres?: string[];
  theme?: string;
  themes?: string[];
  explicit?: boolean;
  /** A label for display: "Single", "Album Track", "Mixtape Cut", "Feature". */
  type?: string;
  masterStyle?: string;
  /** The names on the chart: a joint or foreign one on collaborations, else the player's. */
  artist?: string;
  mainArtist?: string;
  /** The artist with the features. */
  artistCredit?: string;
  ownerArtist?: string;
  /** The names of the guests, as the credit lists them. */
  featureArtists?: string[];
  collabs?: CollabEntry[];
  producer?: string;
  producerCredits?: string[];
  writerCredits?: string[];
  composerCredits?: string[];
  mixerCredits?: string[];
  sampleData?: SampleInfo | null;
  /** Built on a sample that was never paid for. */
  hasUncleared?: boolean;
  /** That sample was found out; it is not looked for again. */
  sampleSuiteFired?: boolean;
  /** The entry of the outside catalogue that it was made from. */
  autoMusicSource?: CatalogueSource;
  /** Imported for an album that is not created yet. */
  autoMusicPending?: boolean;
}

/** A song or album of the outside music catalogue. */
export interface CatalogueSource {
  id: string;
  title: string;
  artist: string;
  date: string;
  genre: string;
  /** In milliseconds; 0 when the catalogue doesn't know. */
  length: number;
  type: string;
  country: string;
  label: string;
  /** An address, never a picture itself. */
  coverArt: string;
  coverAlternates: string[];
  artistId: string;
  artistCountry: string;
  artistNote: string;
  releaseGroupId: string;
  tracks: { title: string; length: number }[];
  /** On a track that was imported with its album. */
  trackNumber?: number;
  trackTitle?: string;
  trackLength?: number;
}

/** Marks of songs that did not simply come from the player's studio. */
export interface SongKind {
  /** The player owns the master. */
  playerOwned?: boolean;
  /** Credited as a feature rather than as the player's own lead. */
  isFeature?: boolean;
  /** On somebody else's record: the player earns a quarter. */
  guestFeature?: boolean;
  isNpcTrack?: boolean;
  /** Recorded by an artist of the player's label. */
  rosterArtistId?: number | string;
  labelArtistId?: number | string;
  /** What a guest feature streams at least in its first weeks. */
  _featureWeeklyFloor?: number;
  /** Who is on the other side of a collaboration. */
  collabArtist?: { name: string; img?: string } | null;
  labelCollab?: boolean;
  jointAlbum?: boolean;
  jointAlbumName?: string;
  jointAlbumCover?: string;
  _mateApprovalWeek?: number;

  /** The song that this one is a version or copy of. */
  originalId?: number;
  isRemix?: boolean;
  versionType?: 'remix' | 'acoustic' | 'spedup';
  isLive?: boolean;
  _derivative?: boolean;
  isAnniversaryTrack?: boolean;
  isJailTrack?: boolean;
  /** Stands in for another artist's track, so that a teaser can be made for it. */
  isCompilationTeaserProxy?: boolean;

  /** Only on a vinyl pressing so far. */
  physicalOnly?: boolean;
  vinylExclusiveOf?: number;
  physicalReleaseStatus?: 'scheduled' | 'released';

  mogulCreated?: boolean;
  createdWeek?: number;
  mogulBatchId?: number | string;
}

/** How the world took it. Unless they say otherwise, figures are those of the last counted week. */
export interface SongReception {
  /** In its whole life. */
  streams: number;
  weeklyStreams?: number;
  prevWeeklyStreams?: number;
  peakWeeklyStreams?: number;
  /** Dollars in its whole life. */
  earnings: number;
  /** In its whole life, then of the last week, then since the month began. */
  platStreams?: PlatformStreams;
  lastWeeklyPlatformStreams?: PlatformStreams;
  monthlyPlatStreams?: PlatformStreams;
  /** In its whole life, then of the last week. */
  regionalStreams?: CountryStreams;
  regionalWeekly?: CountryStreams;

  /** How the release went over; from the fourth week on it follows the streams. */
  releaseEvent?: 'flop' | 'normal' | 'hit' | 'mega_hit';
  /** The tier it has reached, which is a guess while it is provisional, and what sets it apart: "SLEEPER HIT". */
  performanceTag?: PerformanceTag;
  performanceProvisional?: boolean;
  performanceBadges?: string[];
  /** Luck that stays with the song: multiplies its streams for good. */
  destinyFactor?: number;
  /** The expected first week, from which the later ones fall. */
  debutStreams?: number;
  /** Out, but its first week is not counted yet. */
  pendingDebut?: boolean;
  /** Added once to the first counted week, from the launch of its album. */
  _albumLaunchBoost?: number;
  _buzzInjected?: boolean;
  firstFourWeekStreams?: number;
  sampleViral?: boolean;
  /** The rival who released in the same week. */
  rivalDropped?: string;
  isComeback?: boolean;
  _ceComebackApplied?: boolean;
  hitNumberOne?: boolean;

  /** It got out before its time. */
  leaked?: boolean;
  /** What the leak does to each of the first four weeks. */
  leakDebutFactor?: number;

  /** The weeks that a forced hit will have. */
  _forceHitMomentum?: {
    version: 1;
    kind: string;
    releaseWeek: number;
    debutStreams: number;
    weeklyTargets: number[];
  };
  _lastForceBoost?: number;
}
