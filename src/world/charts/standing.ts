import type { ChartEntry, ChartWeek, LabelEntry } from '../../core/record/chart';

/** The last chart position of an entry, with its weeks and peak. */
export interface LastStanding {
  rank: number | null;
  weeks: number;
  peak: number;
}

const NEWCOMER: LastStanding = { rank: null, weeks: 0, peak: 101 };

const standingOf = (row: ChartEntry | undefined): LastStanding =>
  row ? { rank: row.rank, weeks: row.weeksOnChart, peak: row.peakRank } : NEWCOMER;

/** The position of an entry in the latest chart of a history, found by `chartRowKey`. */
export function findLastWeekStats(history: readonly ChartWeek[], id: string | number): LastStanding {
  const key = String(id);
  return standingOf(history.at(-1)?.find((row) => chartRowKey(row) === key));
}

/** The same for a whole chart, without searching the latest one for every row. */
export function allLastWeekStats(history: readonly ChartWeek[]): (key: string) => LastStanding {
  const rows = new Map<string, ChartEntry>();
  for (const row of history.at(-1) ?? []) {
    const key = chartRowKey(row);
    if (!rows.has(key)) rows.set(key, row);
  }
  return (key) => standingOf(rows.get(key));
}

export const bestFirst = (one: ChartEntry, other: ChartEntry): number => other.chartScore - one.chartScore;

/** Gives ranks to sorted entries. Weeks and peak continue from the last position; without one, a new run begins. */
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
      peakRank: before.weeks > 0 ? Math.min(rank, before.peak) : rank,
    };
  });
}

/** If a week has too few entries, the strongest of those that had dropped out return. */
export function filledUp<Row extends ChartEntry>(
  contenders: readonly Row[],
  dropouts: readonly Row[],
  size: number,
): Row[] {
  const missing = Math.max(0, size - contenders.length);
  return [...contenders, ...[...dropouts].sort(bestFirst).slice(0, missing)];
}

/**
 * A key that identifies a release or an artist from week to week. Releases of the player's label have no id, so they
 * are identified by the label's release, or by album and title.
 */
export function chartRowKey(row: Pick<ChartEntry, 'id'> & LabelEntry & { title?: string }): string {
  return String(row.id ?? `label ${row.labelRelId ?? `${row.labelAlbumId} ${row.title}`}`);
}
