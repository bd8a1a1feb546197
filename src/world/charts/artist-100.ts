import { uniform, whole } from '../../core/chance';
import { count } from '../../core/numbers';
import { getPlayerPlatformAvatar } from '../../core/player-profile';
import type { Career } from '../../core/record/career';
import type {
  Achieved,
  ChartArtist,
  ChartSong,
  ChartWeek,
  ChartWorld,
  ReachTier,
} from '../../core/record/chart';
import { bestRankOf } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import { firstNameOf } from '../artists/pool';
import { npcReachTier, type Range } from '../artists/reach-tier';
import { bestFirst, chartRowKey, findLastWeekStats, ranked } from './standing';

const SIZE = 100;

const NEW_FANS: Record<ReachTier, Range> = {
  superstar: [-3_000, 16_999],
  major: [-1_000, 3_999],
  mid: [-300, 899],
  indie: [-50, 249],
};

/** Moves the artists of the industry on by one week. Returns the Artist 100. `world` must hold this week's songs. */
export function generateArtist100(
  career: Career,
  world: ChartWorld,
): { chart: ChartWeek<ChartArtist>; artists: ChartArtist[] } {
  const songs = songsByArtist(world);
  const artists = world.artists.map((artist) =>
    artist.isPlayer ? artist : weekLater(artist, songs.get(artist.name) ?? []),
  );
  const industry = artists.filter((artist) => !artist.isPlayer);
  const sorted = [...playerRow(career), ...industry].sort(bestFirst);

  const chart = ranked(sorted, SIZE, (row) =>
    findLastWeekStats(career.chartHistory.artists, chartRowKey(row)),
  );
  for (const [place, row] of chart.entries()) {
    const { rank, weeksOnChart } = row;
    const artist = sorted[place]!;
    // Only the artist needs this, not every printed row.
    delete row.achieved;
    // The chart shows the weeks of the current run, and the best rank ever.
    Object.assign(artist, { weeksOnChart, peakRank: Math.min(artist.peakRank ?? rank, rank ?? SIZE) });
  }
  return { chart, artists };
}

/** The player only charts in weeks in which their music is streamed. */
function playerRow({ name, songs, fans, buzz, artistChartRun }: Career): ChartArtist[] {
  const weeklyStreams = songs.filter(isReleased).reduce((sum, song) => sum + song.weeklyStreams, 0);
  if (weeklyStreams <= 0) return [];
  return [
    {
      id: 'player',
      name,
      pic: getPlayerPlatformAvatar(),
      isPlayer: true,
      totalFans: fans,
      buzz,
      weeklyStreams,
      chartScore: score(weeklyStreams, fans, buzz),
      rank: null,
      lastRank: null,
      peakRank: bestRankOf(artistChartRun) ?? 101,
      weeksOnChart: 0,
    },
  ];
}

function songsByArtist({ songs }: ChartWorld): Map<string, ChartSong[]> {
  const byArtist = new Map<string, ChartSong[]>();
  for (const song of songs) {
    if (!song.isPlayer) byArtist.set(song.artist, [...(byArtist.get(song.artist) ?? []), song]);
  }
  return byArtist;
}

function weekLater(artist: ChartArtist, songs: readonly ChartSong[]): ChartArtist {
  const songStreams = songs.reduce((sum, song) => sum + song.weeklyStreams, 0);
  const totalFans = Math.max(100, (artist.totalFans || 0) + whole(...NEW_FANS[artist.tier ?? 'indie']));
  const buzz = Math.max(5, (artist.buzz || 0) * uniform(0.98, 1.02));
  const weeklyStreams = npcCompetitiveArtistStreams({ ...artist, totalFans }, songStreams);
  return {
    ...artist,
    totalFans,
    buzz,
    weeklyStreams,
    chartScore: score(weeklyStreams, totalFans, buzz),
    achieved: achieved(artist.achieved, Math.max(weeklyStreams, songStreams), songs),
  };
}

function achieved(before: Achieved | undefined, streams: number, songs: readonly ChartSong[]): Achieved {
  const { streams: earlier = 0, bestSong = 0, bestWeek = 0, weeksAtNo1 = 0 } = before ?? {};
  const ofSongs = songs.map((song) => count(song.streams));
  return {
    ...before,
    // The first charts have songs that are older than the career.
    streams: Math.max(
      earlier + streams,
      ofSongs.reduce((sum, each) => sum + each, 0),
    ),
    bestSong: Math.max(bestSong, ...ofSongs),
    bestWeek: Math.max(bestWeek, streams),
    weeksAtNo1: weeksAtNo1 + Number(songs.some(({ rank }) => rank === 1)),
  };
}

const score = (weeklyStreams: number, fans: number, buzz: number): number =>
  weeklyStreams + Math.min(fans, 100_000_000) * 0.12 + Math.min(buzz, 250) * 80;

/** How many songs by the artist a fan plays in a week. */
const PLAYS_PER_FAN: Record<ReachTier, Range> = {
  superstar: [3, 5],
  major: [0.9, 1.9],
  mid: [0.35, 0.85],
  indie: [0.12, 0.35],
};

/** The weekly streams of an invented artist: from their fans, with some variation by first name, and from their songs. */
export function npcCompetitiveArtistStreams(
  artist: Pick<ChartArtist, 'name' | 'tier' | 'totalFans'>,
  activeSongStreams: number,
): number {
  const name = String(artist.name || 'Artist');
  const [low, high] = PLAYS_PER_FAN[artist.tier ?? npcReachTier(name)];
  const plays = low + ((nameHash(firstNameOf(name)) % 1_000) / 999) * (high - low);
  const fans = Math.max(0, Number(artist.totalFans) || 0);
  return Math.floor(fans * plays + Math.max(0, activeSongStreams || 0) * 0.35);
}

function nameHash(name: string): number {
  let hash = 0;
  for (let index = 0; index < name.length; index++) hash = (hash * 31 + name.charCodeAt(index)) % 2 ** 32;
  return hash;
}
