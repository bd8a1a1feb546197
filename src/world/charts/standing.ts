import type { ChartEntry, ChartWeek, LabelEntry } from '../../core/record/chart';

/** How something stood when it was last ranked. */
export interface LastStanding {
  rank: number | null;
  weeks: number;
  peak: number;
}

const NEWCOMER: LastStanding = { rank: null, weeks: 0, peak: 101 };

/** Where a row, named by its key, stood in the newest chart of a history. */
export function findLastWeekStats(history: readonly ChartWeek[], id: string | number): LastStanding {
  const row = history.at(-1)?.find((row) => chartRowKey(row) === String(id));
  return row ? { rank: row.rank, weeks: row.weeksOnChart, peak: row.peakRank } : NEWCOMER;
}

export const bestFirst = (one: ChartEntry, other: ChartEntry): number => other.chartScore - one.chartScore;

/**
 * The printed chart of contenders that are sorted already. Weeks and peak count on from where each stood last; who has
 * no last standing begins a new run.
 */
export function ranked<Row extends ChartEntry>(
  sorted: readonly Row[],
  size: number,
  last: (row: Row) => LastStanding,
): ChartWeek<Row> {
  return sorted.slice(0, size).map((row, place) => {
    const rank = place + 1;
    const before = last(row);
    return {
      ...row,
      rank,
      lastRank: before.rank,
      weeksOnChart: before.weeks + 1,
      peakRank: before.weeks > 0 ? Math.min(before.peak, rank) : rank,
    };
  });
}

/** A thin week is filled up with the strongest of those who had dropped out. */
export function filledUp<Row extends ChartEntry>(
  contenders: readonly Row[],
  dropouts: readonly Row[],
  size: number,
): Row[] {
  const missing = Math.max(0, size - contenders.length);
  return [...contenders, ...[...dropouts].sort(bestFirst).slice(0, missing)];
}

/**
 * Which release or artist a row stands for, in every week. Releases of the player's label carry no id of their own:
 * they are known by the label's release, or by their album and title.
 */
export function chartRowKey(row: ChartEntry & LabelEntry & { title?: string }): string {
  return String(row.id ?? `label ${row.labelRelId ?? `${row.labelAlbumId} ${row.title}`}`);
}
