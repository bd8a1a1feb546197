import { searchedBy } from '../../common/search';
import { CHART_DATA } from '../../core/chart-world';
import { count, sumOf } from '../../core/numbers';
import type { ChartAlbum, ChartArtist, ChartEntry, ChartSong } from '../../core/record/chart';
import { bestPlaceOf } from '../../core/record/chart-run';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { npcCompetitiveArtistStreams } from '../../world/charts/artist-100';

export type Ranking = 'artists' | 'songs' | 'albums';

/** An artist, song or album with its figures of this week. */
export interface Entry {
  id: string;
  name: string;
  /** The artist of the song or album. */
  artist: string;
  isMine: boolean;
  rank: number;
  /** 0 if it wasn't on last week's chart. */
  lastRank: number;
  /** 0 if no peak is recorded. */
  peak: number;
  weeks: number;
  /** Weekly streams. For albums, units. */
  figure: number;
  /** Only for artists. */
  fans: number;
}

export type Catalogue = Readonly<Record<Ranking, readonly Entry[]>>;

const newest = <Row>(weeks: readonly Row[][], pool: readonly Row[]): readonly Row[] =>
  weeks.at(-1)?.length ? weeks.at(-1)! : pool;

/** The latest charts. Before any were printed, the industry's own figures. */
export function catalogue(): Catalogue {
  const { hot100, top200, artists } = state.chartHistory;
  return {
    artists: rankedArtists(newest(artists, CHART_DATA.artists)),
    songs: newest(hot100, CHART_DATA.songs).map((row, place) => ({
      ...entryOf(row, place),
      ...creditsOf(row),
      figure: count(row.weeklyStreams) || count(row.streams),
    })),
    albums: newest(top200, CHART_DATA.albums).map((row, place) => ({
      ...entryOf(row, place),
      ...creditsOf(row),
      figure: count(row.units),
    })),
  };
}

const entryOf = (row: ChartEntry, place: number) => ({
  id: String(row.id ?? ''),
  isMine: row.isPlayer === true,
  rank: row.rank || place + 1,
  lastRank: count(row.lastRank),
  peak: count(bestPlaceOf(row, 200)),
  weeks: count(row.weeksOnChart),
  fans: 0,
});

const creditsOf = ({ title, artist, isPlayer }: ChartSong | ChartAlbum) => ({
  name: title || 'Untitled',
  artist: artist || (isPlayer && state.name) || 'Unknown',
});

/** Ranks artists by streams and fans only. Unlike on the Artist 100, buzz doesn't count. */
function rankedArtists(rows: readonly ChartArtist[]): Entry[] {
  const streams = new Map<string, number>();
  for (const { artist, weeklyStreams, isPlayer } of CHART_DATA.songs) {
    if (!isPlayer) streams.set(artist, (streams.get(artist) ?? 0) + count(weeklyStreams));
  }
  const entries = rows.map((row, place): Entry => {
    const entry = { ...entryOf(row, place), name: row.name || 'Untitled', artist: '' };
    return row.isPlayer
      ? { ...entry, ...ownFigures() }
      : {
          ...entry,
          fans: count(row.totalFans),
          figure: npcCompetitiveArtistStreams(row, streams.get(row.name) ?? 0),
        };
  });
  if (state.name && releasedSongs().length > 0 && !entries.some(({ isMine }) => isMine)) {
    const unranked = { rank: 0, lastRank: 0, peak: 0, weeks: 0 };
    entries.push({ id: 'player', name: state.name, artist: '', isMine: true, ...unranked, ...ownFigures() });
  }
  const score = ({ figure, fans }: Entry) => figure + 0.12 * Math.min(fans, 100_000_000);
  return entries
    .sort((one, other) => score(other) - score(one))
    .map((entry, place) => ({ ...entry, rank: place + 1 }));
}

const ownFigures = () => ({
  fans: count(state.fans),
  figure: sumOf(releasedSongs(), ({ weeklyStreams }) => count(weeklyStreams)),
});

export type SortKey = 'rank' | 'streams' | 'peak';

export interface Order {
  query: string;
  sort: SortKey;
  descending: boolean;
}

/** The entries that a search finds, in the chosen order. Without `descending`, the smallest figure comes first. */
export function found(entries: readonly Entry[], { query, sort, descending }: Order): Entry[] {
  const finds = searchedBy(query);
  const key = ({ rank, peak, figure }: Entry) =>
    sort === 'streams' ? figure : (sort === 'peak' ? peak : rank) || 999;
  return entries
    .filter(({ name, artist }) => finds(name, artist))
    .sort((one, other) => (descending ? key(other) - key(one) : key(one) - key(other)));
}

/** The stored charts that include the song or album, newest first. The oldest one is week 1. */
export function historyOf(ranking: 'songs' | 'albums', { id, artist }: Entry) {
  const weeks: readonly (readonly (ChartSong | ChartAlbum)[])[] =
    state.chartHistory[ranking === 'songs' ? 'hot100' : 'top200'];
  return weeks
    .flatMap((rows, place) => {
      const at = rows.findIndex((row) => String(row.id ?? '') === id && creditsOf(row).artist === artist);
      const row = rows[at];
      if (!row) return [];
      const figure = 'weeklyStreams' in row ? row.weeklyStreams || row.streams : (row as ChartAlbum).units;
      return [{ week: place + 1, rank: row.rank || at + 1, figure: count(figure) }];
    })
    .reverse();
}
