import type { ChartAlbum, ChartEntry, ChartSong, ChartWeek } from '../../core/record/chart';
import { bestPlaceOf, shortenRun, wholeRun } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { ChartPoint, ChartStanding, ReleaseStatus } from '../../core/record/release';
import type { Song, SongStatus } from '../../core/record/song';
import { state } from '../../core/state';

/** The chart history of one of the player's releases. */
export interface ReleaseChartFacts {
  charted: boolean;
  /** The best rank ever. */
  peak: number | null;
  weeks: number;
  debutRank: number | null;
  currentRank: number | null;
  /** All weeks with a known rank, oldest first. */
  weeklyRanks: readonly ChartPoint[];
}

/**
 * The chart history of a release, from the stored charts and its own record, which also covers older weeks. If you need
 * many releases, pass `rowsOfPlayer` charts to avoid searching all rows each time.
 */
export function cvtReleaseChartFacts(
  item: Song | Project,
  chartType: 'hot100' | 'top200' = 'hot100',
  charts: readonly ChartWeek[] = state.chartHistory[chartType],
): ReleaseChartFacts {
  const size = chartType === 'hot100' ? 100 : 200;

  const noted = soundWeeks(wholeRun(item), size);
  const held: ChartPoint[] = [];
  const id = charts.length > 0 && String(item.id);
  let currentRank: number | null = null;
  for (const [place, chart] of charts.entries()) {
    currentRank = null;
    // Most charts are empty if they were reduced to the rows of one release.
    if (chart.length === 0) continue;
    currentRank = chart.find((row) => row.isPlayer && String(row.id) === id)?.rank ?? null;
    if (isPlace(currentRank, size)) held.push({ week: weekPrinted(charts.length, place), rank: currentRank });
  }

  const weeklyRanks = held.length > 0 ? joined(noted, held) : noted;
  const peak = bestPlaceOf(item, size);
  return {
    charted: peak !== null,
    peak,
    weeks: Math.max(item.weeksOnChart, weeklyRanks.length),
    debutRank: weeklyRanks[0]?.rank ?? null,
    currentRank,
    weeklyRanks,
  };
}

const isPlace = (rank: unknown, size: number): rank is number =>
  typeof rank === 'number' && rank >= 1 && rank <= size;

/** Leaves out what isn't a place on the chart. A star has hundreds of runs, and hardly any needs a copy. */
function soundWeeks(run: readonly ChartPoint[], size: number): readonly ChartPoint[] {
  const isSound = ({ week, rank }: ChartPoint) => week > 0 && isPlace(rank, size);
  return run.every(isSound) ? run : run.filter(isSound);
}

/** Weeks that are in both lists count once, as the second list has them. */
const joined = (noted: readonly ChartPoint[], held: readonly ChartPoint[]): ChartPoint[] =>
  [...new Map([...noted, ...held].map((point) => [point.week, point])).values()].sort(
    (one, other) => one.week - other.week,
  );

const NO_ROWS: ChartWeek = [];

/** For each of the player's releases: the same charts, reduced to its own rows. */
export function rowsOfPlayer(printed: readonly ChartWeek[]): ReadonlyMap<string, readonly ChartWeek[]> {
  const runs = new Map<string, ChartWeek[]>();
  for (const [place, chart] of printed.entries())
    for (const row of chart) {
      if (!row.isPlayer) continue;
      const run = runs.get(String(row.id)) ?? printed.map(() => NO_ROWS);
      run[place] = [row];
      runs.set(String(row.id), run);
    }
  return runs;
}

/**
 * The game week of a stored chart. The last of the `held` charts is the newest one. Older careers didn't note the weeks,
 * so there each chart counts as one week older than the next.
 */
export function weekPrinted(held: number, place: number): number {
  const { chartWeeks, week } = state;
  const back = held - place;
  const oldestNoted = chartWeeks[0] ?? week + 1;
  return chartWeeks.at(-back) ?? Math.max(1, oldestNoted - (back - chartWeeks.length));
}

/** The week of the latest charts. After a time in prison, this is the week before it until the next charts come out. */
const latestWeek = (): number => weekPrinted(1, 0);

type Release = ChartStanding & { id: number; status: ReleaseStatus | SongStatus };

/**
 * Writes the results of this week's charts into the player's songs and albums. Nothing else changes their chart fields.
 */
export function syncCanonicalChartRanks(
  hot100: ChartWeek<ChartSong> = [],
  top200: ChartWeek<ChartAlbum> = [],
): void {
  writeStandings(state.songs, hot100);
  writeStandings(state.projects, top200);
  if (!hot100.some(({ isPlayer, rank }) => isPlayer && rank === 1)) return;
  for (const song of state.songs) if (song.rank === 1) song.hitNumberOne = true;
}

function writeStandings(releases: readonly Release[], chart: ChartWeek): void {
  const own = chart.filter(({ isPlayer }) => isPlayer);
  // Under both forms that an id can have: writing the ids of all releases as text would take most of the time.
  const rows = new Map<unknown, ChartEntry>(
    own.flatMap((row) => [String(row.id), Number(row.id)].map((id) => [id, row] as const)),
  );
  for (const release of releases) {
    // Music that was taken down this week is no longer on any chart.
    const printed = rows.get(release.id);
    const row = printed && isReleased(release) ? printed : undefined;
    const rank = row?.rank ?? null;
    release.rank = rank;
    release.currentRank = rank;
    if (row) writeRun(release, row);
  }
}

function writeRun(release: Release, { rank, lastRank, peakRank, weeksOnChart }: ChartEntry): void {
  const bestRank = Math.min(peakRank, bestPlaceOf(release, 200) ?? peakRank);
  Object.assign(release, { lastRank, peakRank, weeksOnChart, bestRank });
  if (!rank) return;
  // Changed in a new list, because the copy for going back keeps this one.
  release.chartRun = [...release.chartRun];
  noteRank(release.chartRun, rank);
  shortenRun(release);
}

/** If the charts of a week are printed again, the new place replaces the old one. */
function noteRank(run: ChartPoint[], rank: number): void {
  const week = latestWeek();
  if (run.at(-1)?.week === week) run.pop();
  run.push({ week, rank });
}

const ownRank = (chart: ChartWeek): number | null | undefined => chart.find(({ isPlayer }) => isPlayer)?.rank;

/** Stores the player's place on this week's Artist 100. */
export function noteOwnRank(chart: ChartWeek): void {
  const rank = ownRank(chart);
  if (rank) noteRank(state.artistChartRun, rank);
}

/** Older careers didn't store the player's places. This restores them from the charts that are left. */
export function recallOwnRanks(): void {
  const held = state.chartHistory.artists;
  if (state.artistChartRun.length > 0) return;
  state.artistChartRun = held.flatMap((chart, place) => {
    const rank = ownRank(chart);
    return rank ? [{ week: weekPrinted(held.length, place), rank }] : [];
  });
}
