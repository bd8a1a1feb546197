import type { JsonRecord } from '../../platform/store/json';
import { completeProject, completeSong } from './complete-works';
import { emptyLists, type Lists } from './list';
import { coverOf } from './list-pictures';
import { type MerchFields, merchLists } from './merch';
import { type Project, projectLists } from './project';
import type { ProjectDraft } from './project-draft';
import { type Song, songLists } from './song';
import { type CatalogueSource, type CollabEntry, type SampleInfo, sourceTracks } from './song-credits';

/** What each week changes in nearly every song that is out. */
const CHANGED_WEEKLY: readonly (keyof Song)[] = [
  'streams',
  'weeklyStreams',
  'prevWeeklyStreams',
  'recentWeeks',
  'platStreams',
  'lastWeeklyPlatformStreams',
  'monthlyPlatStreams',
  'regionalStreams',
  'regionalWeekly',
  'digitalSales',
  'physicalSales',
  'itunesBuys',
  'earnings',
  'fanStars',
];

/** A video on the player's VidTube channel. */
export interface MusicVideo {
  id: number;
  title: string;
  /** "draft" and "unreleased" are not out; most videos have none. */
  status?: string;
  songId?: number | null;
  songTitle?: string;
  projectId?: number | null;
  genre?: string;
  /** The format. Videos made outside the video creator may only have a `type`. */
  videoType?: string;
  type?: string;
  cover?: string | null;
  /** A second copy of `cover`. */
  thumbnail?: string | null;
  desc?: string;
  views: number;
  likes: number;
  /** The first ones of a video that was published at once. No page shows them. */
  comments: VideoComment[];
  releasedWeek: number;
  /** Minutes and seconds, "3:42"; a concert film has hours before them. */
  duration: string;
  durationSeconds?: number;
  concept?: string;
  location?: string;
  directorTier?: string;
  /** From 1 to 100. Only some videos have it. */
  quality?: number;
  monetized: boolean;
  /** Dollars since its release. */
  revenue: number;
  /**
   * The id that the video had while it was scheduled. Its thumbnail stays stored under that id, so that the player who
   * goes back to an earlier week finds it there.
   */
  scheduledAs?: number;
  /** Concert films: the tour, and the city of its best show. */
  sourceTourId?: string;
  city?: string;
}

export interface VideoComment {
  user: string;
  text: string;
  likes: number;
}

/**
 * A half-finished song that the player left in the studio. Older drafts lack newer fields, and have a few that nothing
 * reads any more.
 */
export interface SongDraft {
  title?: string;
  genre?: string;
  theme?: string;
  themes?: string[];
  studioState?: { collabs?: CollabEntry[] };
  cover?: string | null;
  takes?: number;
  touches?: string[];
  format?: string;
  masterStyle?: string;
  length?: string;
  explicit?: boolean;
  lyrics?: string;
  sample?: SampleInfo | null;
  genres?: string[];
  credits?: Partial<
    Record<
      'writers' | 'beats' | 'composers' | 'mixers',
      { id: string; name: string; cost: number; qm: number }[]
    >
  >;
  autoMusicSource?: CatalogueSource;
  /** Ids of single choices. Only the writer and the beat can still be chosen. */
  writer?: string;
  beat?: string;
  mixer?: string;
  composer?: string;
}

/** A video that is paid for and comes out in a later week. */
export interface ScheduledVideo {
  id: number;
  /** Null for the teaser of an album on which all songs are by other artists. */
  songId: number | null;
  projectId?: number | null;
  type: string;
  quality: string;
  title: string;
  desc: string;
  cover?: string | null;
  monetization: boolean;
  premiere: boolean;
  adBudget: number;
  durationSeconds?: number;
  concept?: string;
  location?: string;
  directorTier?: string;
  scheduledWeek: number;
  /** What was paid for it, in dollars. */
  cost?: number;
}

/** What the artist has made. */
export interface CatalogueFields extends MerchFields {
  songs: Song[];
  /** What was achieved by the songs that older games dropped when there were too many. A life is remembered with them. */
  songsGone?: { songs: number; streams: number };
  projects: Project[];
  videos: MusicVideo[];
  scheduledVideos: ScheduledVideo[];
  songCreationDraft?: SongDraft;
  /** Who has agreed to sing on the next song that is opened in the studio. */
  waitingGuests: CollabEntry[];
  /**
   * The album that was being put together when the game was closed, with the page it was on. Songs imported for it are
   * kept here, because they are not in the catalogue yet.
   */
  projectCreationDraft?: ProjectDraft & { step: number; staged?: Song[] };
  /** The player's own names for artists whom they book as features, by the artist's real name in lower case. */
  artistRenames: Record<string, string>;
  /** Marks the one-time repair that returned songs which compilations had taken from their albums. */
  _compilationOwnershipRepairVersion?: 1;
}

const credits = { least: { id: '', name: '', cost: 0, qm: 1 } };
const guests = { least: { name: '', price: 0 } };

const thumbnailKey = ({ scheduledAs, id }: JsonRecord): string => `video:${scheduledAs ?? id}`;

export const catalogueLists: Lists<CatalogueFields> = {
  'songCreationDraft.genres': { holds: 'texts' },
  'songCreationDraft.themes': { holds: 'texts' },
  'songCreationDraft.touches': { holds: 'texts' },
  'songCreationDraft.studioState.collabs': guests,
  'songCreationDraft.credits.writers': credits,
  'songCreationDraft.credits.beats': credits,
  'songCreationDraft.credits.composers': credits,
  'songCreationDraft.credits.mixers': credits,
  'songCreationDraft.autoMusicSource.coverAlternates': { holds: 'texts' },
  'songCreationDraft.autoMusicSource.tracks': sourceTracks,
  waitingGuests: guests,
  'projectCreationDraft.songs': { holds: 'songIds' },
  'projectCreationDraft.collabs': guests,
  'projectCreationDraft.staged': { least: {}, lists: songLists, complete: completeSong },
  'projectCreationDraft.autoMusicSource.coverAlternates': { holds: 'texts' },
  'projectCreationDraft.autoMusicSource.tracks': sourceTracks,
  songs: {
    least: {},
    lists: songLists,
    complete: completeSong,
    restless: CHANGED_WEEKLY,
    ownIds: true,
    pictures: [coverOf('song')],
  },
  projects: {
    least: {},
    lists: projectLists,
    complete: completeProject,
    restless: ['itunesBuys', 'fanStars', 'rank', 'currentRank', 'lastRank', 'weeksOnChart', 'chartRun'],
    ownIds: true,
    pictures: [coverOf('project')],
  },
  videos: {
    least: { title: '', views: 0, likes: 0, comments: [], revenue: 0, releasedWeek: 0 },
    lists: { comments: { least: { user: '', text: '', likes: 0 } } },
    ownIds: true,
    pictures: [
      {
        from: ['thumbnail', 'cover'],
        to: ['cover', 'thumbnail'],
        keyOf: thumbnailKey,
        isExpected: () => true,
      },
    ],
    aboutSong: true,
    findsSongByTitle: true,
  },
  scheduledVideos: {
    least: { type: '', quality: '', title: '', desc: '', adBudget: 0, scheduledWeek: 0 },
    ownIds: true,
    pictures: [{ from: ['cover'], to: ['cover'], keyOf: thumbnailKey, isExpected: () => true }],
    aboutSong: true,
  },
  ...merchLists,
};

export const catalogueDefaults = (): CatalogueFields => ({
  ...emptyLists(catalogueLists),
  artistRenames: {},
});
