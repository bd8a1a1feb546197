/*
 * Works out the weekly Artist 100 from the streams, fans and buzz of the industry and the player.
 * Song streams are summed by artist name, each invented artist is moved on by a week with that
 * sum, and all are sorted together with a fresh row for the player. Weeks and peaks are then
 * written back into the artists that are returned. The stream formula uses no chance, so the same
 * name, tier, fans and songs give the same figure.
 */
import { uniform, whole } from '../../core/chance';
import { getPlayerPlatformAvatar } from '../../core/player-profile';
import type { Career } from '../../core/record/career';
import type { ChartArtist, ChartWeek, ChartWorld, ReachTier } from '../../core/record/chart';
import { bestRankOf } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import { npcReachTier, type Range } from '../artists/reach-tier';
import { bestFirst, chartRowKey, findLastWeekStats, ranked } from './standing';

const SIZE = 100;

/**
 * The lower ends are negative, so an artist can also lose fans in a week.
 */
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
  const streams = streamsByArtist(world);
  const artists = world.artists.map((artist) =>
    artist.isPlayer ? artist : weekLater(artist, streams.get(artist.name) ?? 0),
  );
  // The player's stored entry is returned unchanged but not ranked. The row from playerRow
  // competes instead.
  const industry = artists.filter((artist) => !artist.isPlayer);
  const sorted = [...playerRow(career), ...industry].sort(bestFirst);

  const chart = ranked(sorted, SIZE, (row) =>
    findLastWeekStats(career.chartHistory.artists, chartRowKey(row)),
  );
  // Relies on the chart having the order of `sorted`. The industry's objects are shared with
  // `artists`, so the new values are returned there, too. Artists off the chart keep their old
  // ones.
  for (const [place, row] of chart.entries()) {
    const { rank, weeksOnChart } = row;
    const artist = sorted[place]!;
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
      peakRank: 101,
      bestRank: bestRankOf(artistChartRun),
      weeksOnChart: 0,
    },
  ];
}

function streamsByArtist({ songs }: ChartWorld): Map<string, number> {
  const byArtist = new Map<string, number>();
  for (const { artist, isPlayer, weeklyStreams } of songs) {
    if (!isPlayer) byArtist.set(artist, (byArtist.get(artist) ?? 0) + Math.max(0, weeklyStreams));
  }
  return byArtist;
}

function weekLater(artist: ChartArtist, songStreams: number): ChartArtist {
  const totalFans = Math.max(100, (artist.totalFans || 0) + whole(...NEW_FANS[artist.tier ?? 'indie']));
  const buzz = Math.max(5, (artist.buzz || 0) * uniform(0.98, 1.02));
  const weeklyStreams = npcCompetitiveArtistStreams({ ...artist, totalFans }, songStreams);
  return { ...artist, totalFans, buzz, weeklyStreams, chartScore: score(weeklyStreams, totalFans, buzz) };
}

/**
 * Fans add at most 12,000,000 points and buzz at most 20,000. With 1,000,000 streams, 2,000,000
 * fans and a buzz of 100, the score is 1,000,000 + 240,000 + 8,000 = 1,248,000.
 */
const score = (weeklyStreams: number, fans: number, buzz: number): number =>
  weeklyStreams + Math.min(fans, 100_000_000) * 0.12 + Math.min(buzz, 250) * 80;

/** How many songs by the artist a fan plays in a week. */
const PLAYS_PER_FAN: Record<ReachTier, Range> = {
  superstar: [3, 5],
  major: [0.9, 1.9],
  mid: [0.35, 0.85],
  indie: [0.12, 0.35],
};

/** The weekly streams of an invented artist: from their fans, with some variation by name, and from their songs. */
export function npcCompetitiveArtistStreams(
  artist: Pick<ChartArtist, 'name' | 'tier' | 'totalFans'>,
  activeSongStreams: number,
): number {
  const name = String(artist.name || 'Artist');
  const [low, high] = PLAYS_PER_FAN[artist.tier ?? npcReachTier(name)];
  // The remainder runs from 0 to 999, so both ends of the range can be reached. "A" has the hash
  // 65: a major artist of that name gets 0.9 + 65 / 999, about 0.965 plays per fan.
  const plays = low + ((nameHash(name) % 1_000) / 999) * (high - low);
  const fans = Math.max(0, Number(artist.totalFans) || 0);
  return Math.floor(fans * plays + Math.max(0, activeSongStreams || 0) * 0.35);
}

function nameHash(name: string): number {
  let hash = 0;
  // The modulo in each step keeps the numbers small enough for exact integers.
  for (let index = 0; index < name.length; index++) hash = (hash * 31 + name.charCodeAt(index)) % 2 ** 32;
  return hash;
}
