import type { ChartAlbum, ChartEntry, ChartSong, ChartWeek } from '../../core/record/chart';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { ChartPoint, ChartStanding, ReleaseStatus } from '../../core/record/release';
import type { Song, SongStatus } from '../../core/record/song';
import { state } from '../../core/state';

/** The life of one of the player's releases on its chart. */
export interface ReleaseChartFacts {
  charted: boolean;
  /** The best rank ever. */
  peak: number | null;
  weeks: number;
  debutRank: number | null;
  currentRank: number | null;
  /** Every week whose rank is known, oldest first. */
  weeklyRanks: ChartPoint[];
}

/**
 * Printed charts are forgotten after a while, so the release's own record fills in what they no longer show. Who asks
 * for many releases gives the charts once, with nothing in them but its own rows.
 */
export function cvtReleaseChartFacts(
  item: Song | Project,
  chartType: 'hot100' | 'top200' | 'album' = 'hot100',
  charts: readonly ChartWeek[] = state.chartHistory[chartType === 'hot100' ? 'hot100' : 'top200'],
): ReleaseChartFacts {
  const isAlbumChart = chartType !== 'hot100';
  const size = isAlbumChart ? 200 : 100;
  const isOnChart = (rank: unknown): rank is number => typeof rank === 'number' && rank >= 1 && rank <= size;

  const ranks = new Map<number, number>();
  for (const { week, rank } of item.chartRun) if (week > 0 && isOnChart(rank)) ranks.set(week, rank);
  const id = String(item.id);
  let currentRank: number | null = null;
  for (const [place, chart] of charts.entries()) {
    currentRank = chart.find((row) => row.isPlayer && String(row.id) === id)?.rank ?? null;
    if (isOnChart(currentRank)) ranks.set(weekPrinted(charts.length, place), currentRank);
  }

  const weeklyRanks = [...ranks]
    .map(([week, rank]): ChartPoint => ({ week, rank }))
    .sort((one, other) => one.week - other.week);
  const best = Math.min(
    ...ranks.values(),
    isOnChart(item.peakRank) ? item.peakRank : Number.POSITIVE_INFINITY,
    !isAlbumChart && 'hitNumberOne' in item && item.hitNumberOne ? 1 : Number.POSITIVE_INFINITY,
  );
  const charted = Number.isFinite(best);
  return {
    charted,
    peak: charted ? best : null,
    weeks: Math.max(item.weeksOnChart, weeklyRanks.length),
    debutRank: weeklyRanks[0]?.rank ?? null,
    currentRank,
    weeklyRanks,
  };
}

/** Of so many charts that are held the newest belongs to the current week, and each before it to the week before. */
export const weekPrinted = (held: number, place: number): number =>
  Math.max(1, state.week - (held - 1 - place));

type Release = ChartStanding & { id: number; status: ReleaseStatus | SongStatus };

/** Writes this week's charts onto the player's released songs and albums: the one place where their standing changes. */
export function syncCanonicalChartRanks(
  hot100: ChartWeek<ChartSong> = [],
  top200: ChartWeek<ChartAlbum> = [],
): void {
  writeStandings(state.songs, hot100);
  writeStandings(state.projects, top200);
  for (const song of state.songs) if (song.rank === 1) song.hitNumberOne = true;
}

function writeStandings(releases: readonly Release[], chart: ChartWeek): void {
  const rows = new Map(chart.filter(({ isPlayer }) => isPlayer).map((row) => [String(row.id), row]));
  for (const release of releases) {
    // What was taken down since last week stands on no chart any more.
    const row = isReleased(release) ? rows.get(String(release.id)) : undefined;
    release.rank = row?.rank ?? null;
    release.currentRank = release.rank;
    if (row) writeRun(release, row);
  }
}

function writeRun(release: Release, { rank, lastRank, peakRank, weeksOnChart }: ChartEntry): void {
  Object.assign(release, { lastRank, peakRank, weeksOnChart });
  if (!rank) return;
  noteRank(release.chartRun, rank);
}

function noteRank(run: ChartPoint[], rank: number): void {
  const point = run.at(-1);
  if (point?.week === state.week) point.rank = rank;
  else run.push({ week: state.week, rank });
}

const ownRank = (chart: ChartWeek): number | null | undefined => chart.find(({ isPlayer }) => isPlayer)?.rank;

/** Remembers where the player stands on this week's Artist 100. */
export function noteOwnRank(chart: ChartWeek): void {
  const rank = ownRank(chart);
  if (rank) noteRank(state.artistChartRun, rank);
}

/** Careers of an older game know the player's places only from the charts that they still hold. */
export function recallOwnRanks(): void {
  const held = state.chartHistory.artists;
  if (state.artistChartRun.length > 0) return;
  state.artistChartRun = held.flatMap((chart, place) => {
    const rank = ownRank(chart);
    return rank ? [{ week: weekPrinted(held.length, place), rank }] : [];
  });
}
