import { sameId } from '../../../core/ids';
import type { ChartEntry, ChartWeek } from '../../../core/record/chart';
import { bestPlaceOf, type Charted, wholeRun } from '../../../core/record/chart-run';
import type { ChartPoint } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { weekPrinted } from '../../../world/charts/release-standing';

type Charting = Pick<Song, 'id' | 'chartRun' | 'earlierRun'> & Charted;

/** Combines the release's own record with the stored charts. For weeks whose chart still exists, only that counts. */
function runOf(release: Charting, charts: readonly ChartWeek<ChartEntry>[]): ChartPoint[] {
  const ranks = new Map<number, number>();
  for (const { week, rank } of wholeRun(release))
    if (week > 0 && rank > 0) ranks.set(Number(week), Number(rank));

  charts.forEach((chart, place) => {
    const week = weekPrinted(charts.length, place);
    const rank = chart.find((row) => row.id !== undefined && sameId(row.id, release.id))?.rank ?? 0;
    if (rank > 0) ranks.set(week, rank);
    else ranks.delete(week);
  });
  return [...ranks].map(([week, rank]) => ({ week, rank })).sort((one, other) => one.week - other.week);
}

export interface ChartRunFacts {
  /** Oldest first. */
  run: ChartPoint[];
  /** The best rank, or null if it never charted. */
  peak: number | null;
  /** The rank this week, or null. */
  now: number | null;
}

/** How a song has done on the Hot 100. */
export const chartRunFacts = (song: Charting): ChartRunFacts =>
  factsOf(runOf(song, state.chartHistory.hot100), bestPlaceOf(song));
/** How an album has done on the album chart. */
export const albumChartFacts = (album: Charting): ChartRunFacts =>
  factsOf(runOf(album, state.chartHistory.top200), bestPlaceOf(album, 200));

/** "12 weeks charted". Nothing if only the original of a new edition was on the chart. */
export const weeksCharted = ({ run, peak }: ChartRunFacts): string =>
  peak !== null && run.length === 0 ? '' : `${run.length} ${run.length === 1 ? 'week' : 'weeks'} charted`;

function factsOf(run: ChartPoint[], peak: number | null): ChartRunFacts {
  const last = run.at(-1);
  return { run, peak, now: last?.week === state.week ? last.rank : null };
}
