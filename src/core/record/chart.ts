import { emptyLists, type Lists } from './list';
import type { ChartPoint } from './release';

/**
 * The invented industry that the player's releases chart against. It lives beside the career and is stored apart from
 * it; `CHART_DATA` holds the one of the running career.
 */
export interface ChartWorld {
  songs: ChartSong[];
  albums: ChartAlbum[];
  artists: ChartArtist[];
}

/** How popular an artist of the chart world is. */
export type ReachTier = 'superstar' | 'major' | 'mid' | 'indie';

/** What songs, albums and artists of the charts have in common, both in the chart world and in a printed chart. */
export interface ChartEntry {
  /**
   * "npc_..." in the chart world; for the player's music the id of the song or project. Releases of the player's own
   * label have none.
   */
  id?: string | number;
  isPlayer?: boolean;
  tier?: ReachTier;
  /** What the chart is sorted by. */
  chartScore: number;
  rank: number | null;
  /** The rank of the week before, or null. */
  lastRank: number | null;
  peakRank: number;
  /** Only on the player's rows: their best rank before this week. Ask `bestPlaceOf`. */
  bestRank?: number;
  weeksOnChart: number;
  /** Set once the figures were raised to what suits the artist's `ReachTier`. */
  _npcReachV2?: boolean;
}

export interface ChartSong extends ChartEntry, LabelEntry {
  title: string;
  artist: string;
  cover: string | null;
  /** A picture made for this song. `cover` may be one of the stock pictures of the game. */
  coverArt?: string | null;
  weeklyStreams: number;
  /** Streams since its release. */
  streams: number;
  /** The streams that the song had when its chart world was created. */
  totalStreams?: number;
  weeklyDigitalSales?: number;
  itunesBuys?: number;
  /** Only on the player's rows. */
  genre?: string;
  producer?: string;
}

export interface ChartAlbum extends ChartEntry {
  title: string;
  artist: string;
  cover: string | null;
  /** Album-equivalent units of this week. */
  weeklyUnits?: number;
  units?: number;
  releaseWeek?: number;
  _npcAlbumV3?: boolean;
}

export interface ChartArtist extends ChartEntry {
  name: string;
  pic: string;
  totalFans: number;
  buzz: number;
  weeklyStreams: number;
  /** For artists whom the player has edited: the key of the edit, and the name they had last. */
  _orig?: string;
  _lastName?: string;
  img?: string;
  /** The country code of an artist whom the player has created. */
  country?: string;
}

/** Set on releases of the player's own label, which compete like any other. */
export interface LabelEntry {
  labelOwned?: boolean;
  labelRelId?: string | number;
  labelAlbumId?: string | number;
  labelName?: string;
  artistName?: string;
  quality?: number;
  releasedWeek?: number;
  debutStreams?: number;
  peak?: number;
}

/** One printed chart, from number 1 down. Its rows are copies from the day the week was counted. */
export type ChartWeek<Row extends ChartEntry = ChartEntry> = Row[];

/** The charts week by week, the latest one last. A running game keeps 52 of each, and 6 are stored. */
export interface ChartHistory {
  hot100: ChartWeek<ChartSong>[];
  top200: ChartWeek<ChartAlbum>[];
  artists: ChartWeek<ChartArtist>[];
}

/**
 * The player's changes to an invented artist. The industry is often built anew; these records bring the changes back.
 */
export interface NpcEdit {
  /** The key of the edit: the artist's first name in the game, or an id if the player invented the artist. */
  orig: string;
  name?: string;
  pic?: string | null;
  buzz?: number;
  fans?: number;
  id?: string | number;
  /** The artist as the player first created them. */
  created?: boolean;
  obj?: ChartArtist;
  deleted?: boolean;
}

export interface ChartFields {
  chartHistory: ChartHistory;
  /** The game weeks of the newest stored charts. Weeks in prison are missing, because no charts come out then. */
  chartWeeks: number[];
  /** The player's weeks on the Artist 100, oldest first. Like the chart run of a release, it is never shortened. */
  artistChartRun: ChartPoint[];
  npcEdits?: Record<string, NpcEdit>;
  /** The artist packs that supply the artists of the chart world. */
  installedPacks: string[];
}

export const chartLists: Lists<ChartFields> = {
  chartWeeks: { holds: 'counts', oldestFirst: true },
  artistChartRun: { least: { week: 0, rank: 0 }, oldestFirst: true },
  installedPacks: { holds: 'texts' },
};

export const chartDefaults = (): ChartFields => ({
  ...emptyLists(chartLists),
  chartHistory: { hot100: [], top200: [], artists: [] },
  installedPacks: ['default'],
});
