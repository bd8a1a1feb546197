import { sameId } from '../../../core/ids';
import type { ChartPoint } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

/**
 * Every week of a song on the Hot 100, oldest first. Where the printed chart is still kept, it has the last word: a song
 * that isn't on it wasn't on the chart.
 */
export function songChart(song: Pick<Song, 'id' | 'chartRun'>): ChartPoint[] {
  const ranks = new Map<number, number>();
  for (const { week, rank } of song.chartRun) if (week > 0 && rank > 0) ranks.set(Number(week), Number(rank));

  const charts = state.chartHistory.hot100;
  const firstWeek = Math.max(1, state.week - charts.length + 1);
  charts.forEach((chart, place) => {
    const rank = chart.find((row) => row.id !== undefined && sameId(row.id, song.id))?.rank ?? 0;
    if (rank > 0) ranks.set(firstWeek + place, rank);
    else ranks.delete(firstWeek + place);
  });
  return [...ranks].map(([week, rank]) => ({ week, rank })).sort((one, other) => one.week - other.week);
}

export interface ChartRunFacts {
  run: ChartPoint[];
  /** The best rank; null for a song that never charted. */
  peak: number | null;
  /** Its rank on this week's chart. */
  now: number | null;
}

export function chartRunFacts(song: Pick<Song, 'id' | 'chartRun'>): ChartRunFacts {
  const run = songChart(song);
  const last = run.at(-1);
  return {
    run,
    peak: run.length > 0 ? Math.min(...run.map(({ rank }) => rank)) : null,
    now: last?.week === state.week ? last.rank : null,
  };
}
