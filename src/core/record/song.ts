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
 * One track of the career, from the studio to its last stream: the player's own recordings and everything else the
 * career holds, such as features on other artists' records. `makeSong` makes one. What many rules read is always
 * there; what is optional belongs to few songs, or says something by being absent.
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
  /** From markup and addresses it comes back as text. */
  id: number;
  title: string;
  /** From 1 to 100. */
  quality: number;
  /** A picture as a data URL, or the path of a shipped one. Null where the image store has lost it. */
  coverArt: string | null;
  status: SongStatus;
  /** The album it belongs to. */
  project: number | null;
  /** Songs of long ago never learned it. */
  durationSeconds?: number;
  /** Its place there, from 1. */
  trackNumber?: number;
  isLeadSingle?: boolean;
  /** The label whose album that is. */
  onLabelAlbum?: string;
}

/** Delisted: taken down for an uncleared sample. The vinyl ones have no digital release yet. */
export type SongStatus = ReleaseStatus | 'delisted' | 'vinyl-exclusive' | 'vinyl-scheduled';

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
  labelCollab?: boolean;
  /** The part of its money that is the player's; all of it where nothing was agreed. */
  royaltySplit?: number;
  /** A label that the player has bought themselves out of keeps its money for good. */
  rightsLost?: boolean;
  /** A label that the player has left owns the recording, and goes on paying them this percentage. */
  mastersWith?: { id: string; name: string; royalty: number };
  jointAlbum?: boolean;
  jointAlbumName?: string;
  jointAlbumCover?: string;
  /** The compilation that it was taken off, because its artist had said no. */
  removedFromCompilation?: number;

  /** The song that this one is a version or copy of. */
  originalId?: number;
  isRemix?: boolean;
  versionType?: 'remix' | 'acoustic' | 'spedup';
  isLive?: boolean;
  /** On a live album: what it was recorded from, and "Live Album". */
  sourceId?: number;
  derivativeType?: string;
  /** How often it was played before it came out. */
  liveDebuts?: number;
  _derivative?: boolean;
  /** It came out once more with its album. */
  isAnniversaryTrack?: boolean;
  isRemasteredTrack?: boolean;
  isJailTrack?: boolean;
  /** Stands in for another artist's track, so that a teaser can be made for it. */
  isCompilationTeaserProxy?: boolean;
  sourceTrackId?: number | string;

  /** Only on a vinyl pressing so far. */
  physicalOnly?: boolean;
  vinylExclusiveOf?: number;
  physicalReleaseStatus?: 'scheduled' | 'released';

  mogulCreated?: boolean;
  createdWeek?: number;
  mogulBatchId?: number | string;
}

/** How the world took it. */
export interface SongReception {
  /** How the release went over; from the fourth week on it follows the streams. */
  releaseEvent?: 'flop' | 'normal' | 'hit' | 'mega_hit';
  /** The tier it has reached, which is a guess while it is provisional, and what sets it apart: "SLEEPER HIT". */
  performanceTag?: PerformanceTag;
  performanceProvisional?: boolean;
  performanceBadges: string[];
  _buzzInjected?: boolean;
  /** It once had more listeners than the artist's fans alone could be, however many fans there are today. */
  brokeOut?: true;
  sampleViral?: boolean;
  /** The rival who released in the same week. */
  rivalDropped?: string;
  _ceComebackApplied?: boolean;
  hitNumberOne?: boolean;
  /** Recorded for a theme that everybody was after that week. */
  trendingTheme?: boolean;
  /** It got out before its time, and earns less for it while it is new. */
  leaked?: boolean;
  leakIncidentId?: string;
  /** The week in which the critic and the first fans wrote about it. */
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

/** What only the maker of a song can know. */
type NewSong = Pick<Song, 'title' | 'quality' | 'genre' | 'artist' | 'coverArt'> & Partial<Song>;

/** A song that nobody has heard yet, unless the fields say otherwise. It still has to join the career. */
export const makeSong = (fields: NewSong): Song => ({
  id: nextId(),
  ...songDefaults(fields),
  ...fields,
});

/** The same for what is known of a song that was stored before some of its fields existed. */
export const songDefaults = (known: Pick<Song, 'genre' | 'artist'> & Partial<Song>) => ({
  status: 'unreleased' as const,
  project: null,
  ...creditDefaults(known),
  ...releaseDefaults(),
  ...streamDefaults(),
  ...promotionDefaults(),
  performanceBadges: [],
});

type MaybeAgain = Pick<Song, 'isRemasteredTrack' | 'isAnniversaryTrack'>;

/** An old recording on a new edition: what it wears was won by the first one. */
export const cameOutAgain = ({ isRemasteredTrack, isAnniversaryTrack }: MaybeAgain): boolean =>
  Boolean(isRemasteredTrack || isAnniversaryTrack);

/** It was a hit from its first week. */
export const cameOutAsHit = (song: Pick<Song, 'releaseEvent'> & MaybeAgain): boolean =>
  (song.releaseEvent === 'hit' || song.releaseEvent === 'mega_hit') && !cameOutAgain(song);
