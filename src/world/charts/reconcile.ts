/*
 * Merges the industry's rows of the newest Hot 100 with fresh rows for the player's songs, ranks
 * them by score, replaces that chart in place and copies the result into the player's releases.
 */
import type { ChartSong } from '../../core/record/chart';
import { state } from '../../core/state';
import { playerSongRows } from './player-songs';
import { syncCanonicalChartRanks } from './release-standing';
import { chartRowKey } from './row-key';
import { bestFirst, findLastWeekStats } from './standing';

/** Ranks the current Hot 100 anew: the player's songs may have won streams since it was printed. */
export function reconcileCurrentHot100Snapshot(): void {
  const { hot100, top200 } = state.chartHistory;
  const current = hot100.at(-1);
  if (!current) return;
  // Leaves out the chart being replaced, so last week's figures come from the week before it.
  const before = hot100.slice(0, -1);
  const printed = new Map(current.map((row) => [chartRowKey(row), row]));
  const industry = current.filter((row) => !row.isPlayer);

  const chart = [...industry, ...playerSongRows(state)]
    .sort(bestFirst)
    .slice(0, 100)
    .map((row, place): ChartSong => {
      const rank = place + 1;
      const key = chartRowKey(row);
      // A row that was already printed keeps its last rank and week count, so running this twice
      // doesn't count a week twice.
      const known = printed.get(key);
      const last = findLastWeekStats(before, key);
      return {
        ...row,
        rank,
        lastRank: known ? known.lastRank : last.rank,
        weeksOnChart: known?.weeksOnChart || last.weeks + 1,
        peakRank: Math.min(rank, row.peakRank, known?.peakRank ?? rank, last.peak),
      };
    });
  hot100[hot100.length - 1] = chart;
  syncCanonicalChartRanks(chart, top200.at(-1));
}
