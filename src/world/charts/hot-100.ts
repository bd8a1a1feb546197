/*
 * Makes the weekly Hot 100 and sorts it again when the player's streams have changed. For a new
 * week, the industry's songs age, debuts join them, and the player's songs are added afresh from
 * the career. The sorted list then gives both the chart and the songs that live on. The later
 * correction works on the newest stored chart instead: it keeps the industry's rows, replaces
 * those of the player and puts the result in the same place of the history.
 */
import { chance, pick, uniform, whole } from '../../core/chance';
import type { Career } from '../../core/record/career';
import type { ChartSong, ChartWeek, ChartWorld, ReachTier } from '../../core/record/chart';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { anySongTitle, newTitles } from '../../data/titles';
import { FAKE_ARTISTS } from '../artists/pool';
import type { Range } from '../artists/reach-tier';
import { tellCoversApart } from './covers';
import { syncCanonicalChartRanks } from './release-standing';
import { allLastWeekStats, bestFirst, chartRowKey, filledUp, ranked } from './standing';

const SIZE = 100;
const MOST_SONGS = 300;
/** Songs with fewer weekly streams than this are dropped. */
const FORGOTTEN = 30_000;
/** For this many weeks, radio and playlists keep a song above the minimum of its tier. */
const WEEKS_WITH_FLOOR = 30;

/**
 * Each week a song keeps about this share of its streams. The floor holds while it is young. A
 * song without a tier counts as indie.
 */
const LIFE: Record<ReachTier, { keeps: number; floor: number }> = {
  superstar: { keeps: 0.94, floor: 18_000_000 },
  major: { keeps: 0.9, floor: 5_000_000 },
  mid: { keeps: 0.85, floor: 800_000 },
  indie: { keeps: 0.79, floor: 120_000 },
};

const DEBUT_SHARE: Record<Exclude<ReachTier, 'indie'>, Range> = {
  superstar: [0.7, 1.4],
  major: [0.2, 0.55],
  mid: [0.06, 0.18],
};

const NOBODY = ['Velora', 'Kestro', 'Junaro', 'Sablenne', 'Orrin'] as const;

/** Moves the songs of the industry on by one week. Returns the Hot 100 from them and the player's songs. */
export function generateHot100(
  career: Career,
  world: ChartWorld,
): { chart: ChartWeek<ChartSong>; songs: ChartSong[] } {
  const songs = world.songs.filter((song) => !song.isPlayer).map(weekLater);
  const isAlive = (song: ChartSong) => song.weeklyStreams > FORGOTTEN;
  const contenders = [...songs.filter(isAlive), ...debuts(career, world), ...playerSongRows(career)];
  // The same test splits the songs, so none is in both lists. Dropped songs still go to filledUp,
  // along with the contenders and the chart size.
  const dropouts = songs.filter((song) => !isAlive(song));
  const sorted = filledUp(contenders, dropouts, SIZE).sort(bestFirst);

  tellCoversApart(sorted);
  // The history must still end with last week here, so the new chart may only be added after this
  // function has returned.
  const lastWeek = allLastWeekStats(career.chartHistory.hot100);
  const chart = ranked(sorted, SIZE, (row) => lastWeek(chartRowKey(row)));
  // Copies the standing back to the songs that live on. This goes by position, so sorted must keep
  // its order after the ranking.
  for (const [place, { rank, peakRank, weeksOnChart }] of chart.entries()) {
    Object.assign(sorted[place]!, { rank, peakRank, weeksOnChart });
  }
  return { chart, songs: sorted.filter((song) => !song.isPlayer).slice(0, MOST_SONGS) };
}

function weekLater(song: ChartSong): ChartSong {
  const { keeps, floor } = LIFE[song.tier ?? 'indie'];
  const weeks = song.weeksOnChart || 0;
  // A rare surge replaces the usual decay for this week, rather than adding to it.
  const change = chance(0.015) ? uniform(1.25, 1.75) : keeps * uniform(0.97, 1.03);
  let weeklyStreams = Math.floor(Math.max(0, song.weeklyStreams || 0) * change);
  // A mid song with 900,000 streams may fall to 765,000, below its floor of 800,000. It then gets
  // between 680,000 and 920,000, so songs at the floor don't all have the same number.
  if (weeks < WEEKS_WITH_FLOOR && weeklyStreams < floor) {
    weeklyStreams = Math.floor(floor * uniform(0.85, 1.15));
  }
  const weeklyDigitalSales = Math.floor(weeklyStreams * 0.008);
  return {
    ...song,
    weeklyStreams,
    streams: (song.streams || 0) + weeklyStreams,
    weeklyDigitalSales,
    itunesBuys: (song.itunesBuys || 0) + weeklyDigitalSales,
    chartScore: weeklyStreams,
    weeksOnChart: weeks + 1,
  };
}

/** Artists who were announced as rivals of the player's release get a new song on the chart. */
const rivalsOf = ({ songs, week }: Career): string[] =>
  songs.flatMap((song) => (song.rivalDropped && week - releaseWeekOf(song) === 1 ? [song.rivalDropped] : []));

function debuts(career: Career, world: ChartWorld): ChartSong[] {
  const { songs, artists } = world;
  const { difficulty, week } = career;
  const hit = difficulty === 'extreme' ? 110_000_000 : 80_000_000;
  // The ids are made of week and place, so a second run in the same week would repeat them. Those
  // that exist already are left out.
  const taken = new Set(songs.map(({ id }) => id));
  const rivals = rivalsOf(career);
  const newTitle = newTitles(anySongTitle, songs);
  return Array.from({ length: whole(3, 5) }, (_, place) => `npc_debut_${week}_${place}`)
    .filter((id) => !taken.has(id))
    .map((id, place) => {
      // About 18% of debuts are superstars, 27% major and 55% mid. With a hit at 80 million, a mid
      // debut starts between 4.8 and 14.4 million streams. A rival takes over the artist's name,
      // but the tier still comes from this draw.
      const luck = uniform(0, 1);
      const tier = luck > 0.82 ? 'superstar' : luck > 0.55 ? 'major' : 'mid';
      const streams = Math.max(100_000, Math.floor(hit * uniform(...DEBUT_SHARE[tier])));
      return {
        id,
        title: newTitle(),
        artist:
          rivals[place] ??
          pick(artists.filter((artist) => artist.tier === tier))?.name ??
          pick(FAKE_ARTISTS) ??
          pick(NOBODY),
        cover: null,
        isPlayer: false,
        tier,
        weeklyStreams: streams,
        streams,
        chartScore: streams,
        weeksOnChart: 1,
        peakRank: 101,
        lastRank: null,
        rank: null,
      };
    });
}

const LEAST_STREAMS = 30_000;
/** After this many weeks, a song needs more streams to stay on the chart. */
const OLD = 20;
const LEAST_STREAMS_OF_OLD = 200_000;

/** The player's songs with enough streams to chart this week, as rows without a rank. */
function playerSongRows({ name, songs, week }: Career): ChartSong[] {
  // In week 30, a song from week 10 is not old yet, but one from week 9 is and needs 200,000
  // streams.
  const isOld = (song: Song) => week - releaseWeekOf(song) > OLD;
  return songs
    .filter(
      (song) =>
        song.weeklyStreams >= LEAST_STREAMS &&
        isReleased(song) &&
        (song.weeklyStreams >= LEAST_STREAMS_OF_OLD || !isOld(song)),
    )
    .map((song) => ({
      id: song.id,
      title: song.title,
      artist: name,
      cover: song.coverArt,
      isPlayer: true,
      genre: song.genre,
      producer: song.producer,
      weeklyStreams: song.weeklyStreams,
      streams: song.streams,
      chartScore: song.weeklyStreams,
      rank: null,
      lastRank: null,
      peakRank: song.peakRank ?? 101,
      bestRank: song.bestRank,
      weeksOnChart: 0,
    }));
}

/** Sorts the current Hot 100 again, because the player's songs may have gained streams since it was made. */
export function reconcileCurrentHot100Snapshot(): void {
  const { hot100, top200, artists } = state.chartHistory;
  const current = hot100.at(-1);
  if (!current) return;
  // Leaves out the week that is being sorted again, or it would count as its own last week.
  const lastWeek = allLastWeekStats(hot100.slice(0, -1));
  const printed = new Map(current.map((row) => [chartRowKey(row), row]));
  const industry = current.filter((row) => !row.isPlayer);
  // Whoever takes another name has the old one on all charts of this week.
  const name = artists.at(-1)?.find((row) => row.isPlayer)?.name ?? state.name;

  const chart = [...industry, ...playerSongRows({ ...state, name })]
    .sort(bestFirst)
    .slice(0, 100)
    .map((row, place): ChartSong => {
      const rank = place + 1;
      const key = chartRowKey(row);
      const known = printed.get(key);
      const last = lastWeek(key);
      // A row that was already printed keeps its last rank and its weeks, so repeated calls don't
      // add weeks. A song that only now gets in takes both from the earlier charts. The peak is
      // the best of all known ranks: 7 now, 9 as printed and 5 before give 5.
      return {
        ...row,
        rank,
        lastRank: known ? known.lastRank : last.rank,
        weeksOnChart: known?.weeksOnChart || last.weeks + 1,
        peakRank: Math.min(rank, row.peakRank, known?.peakRank ?? rank, last.peak),
      };
    });
  tellCoversApart(chart);
  // Replaces the week instead of adding one, so the history keeps its length.
  hot100[hot100.length - 1] = chart;
  syncCanonicalChartRanks(chart, top200.at(-1));
}
