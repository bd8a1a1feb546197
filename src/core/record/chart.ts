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

/** What songs, albums and artists of the charts share, in the pool as well as in a printed chart. */
export interface ChartEntry {
  /** "npc_..." for the chart world, the song's or project's own id for the player's. Entries of the own label have none. */
  id?: string | number;
  isPlayer?: boolean;
  tier?: ReachTier;
  /** What the chart is sorted by. */
  chartScore: number;
  rank: number | null;
  /** The rank the week before, or null. */
  lastRank: number | null;
  peakRank: number;
  weeksOnChart: number;
  /** Its figures reach what its tier asks for: those of older worlds are lifted once, new ones are born so. */
  _npcReachV2?: boolean;
}

export interface ChartSong extends ChartEntry, LabelEntry {
  title: string;
  artist: string;
  cover: string | null;
  /** Its own picture, where `cover` is only one of those that come with the game. */
  coverArt?: string | null;
  weeklyStreams: number;
  /** In its whole life. */
  streams: number;
  /** The same as it was when the world began. */
  totalStreams?: number;
  weeklyDigitalSales?: number;
  itunesBuys?: number;
  /** On rows of the player. */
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
  /** For an artist whom the player has edited: the key of the edit, and the name last given. */
  _orig?: string;
  _lastName?: string;
  img?: string;
}

/** A release of the player's own label, which competes like any other. */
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

/** One chart as it was printed: its rows from number 1 down, copied when the week was counted. */
export type ChartWeek<Row extends ChartEntry = ChartEntry> = Row[];

/** The charts week by week, the current one last. At most 52 are kept, and 6 are stored. */
export interface ChartHistory {
  hot100: ChartWeek<ChartSong>[];
  top200: ChartWeek<ChartAlbum>[];
  artists: ChartWeek<ChartArtist>[];
}

/**
 * What the player changed about an invented artist. The industry is built anew at many moments; these records bring the
 * changes back.
 */
export interface NpcEdit {
  /** Its own key: the name the artist had first, or the id of one whom the player created. */
  orig: string;
  name?: string;
  pic?: string | null;
  buzz?: number;
  fans?: number;
  id?: string | number;
  /** An artist whom the player created, as created. */
  created?: boolean;
  obj?: ChartArtist;
  deleted?: boolean;
}

export interface ChartFields {
  chartHistory: ChartHistory;
  /** Every week of the player on the Artist 100, oldest first. It is never cut, as that of a release isn't. */
  artistChartRun: ChartPoint[];
  npcEdits?: Record<string, NpcEdit>;
  /** The artist packs that populate the chart world. */
  installedPacks: string[];
}

export const chartLists: Lists<ChartFields> = {
  artistChartRun: { least: { week: 0, rank: 0 }, oldestFirst: true },
  installedPacks: { holds: 'texts' },
};

export const chartDefaults = (): ChartFields => ({
  ...emptyLists(chartLists),
  chartHistory: { hot100: [], top200: [], artists: [] },
  installedPacks: ['default'],
});
