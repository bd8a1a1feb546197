import { CHART_DATA } from '../../core/chart-world';
import type { ChartEntry, ChartWeek } from '../../core/record/chart';
import { state } from '../../core/state';
import { ensureChartPools } from './chart-pools';
import { printCharts } from './print-charts';
import { reconcileCurrentHot100Snapshot } from './reconcile';

/** A chart with fewer rows of the industry was printed without one. */
const LEAST_ROWS = 20;

/** Makes sure that there are full charts of this week, with what the player's songs stream now. Call it before showing one. */
export function ensureChartsReady(): void {
  ensureChartPools();
  const { hot100, top200, artists } = state.chartHistory;
  if (
    isThin(hot100, CHART_DATA.songs) ||
    isThin(top200, CHART_DATA.albums) ||
    isThin(artists, CHART_DATA.artists)
  ) {
    for (const weeks of [hot100, top200, artists]) weeks.pop();
    printCharts();
  }
  reconcileCurrentHot100Snapshot();
}

function isThin(weeks: readonly ChartWeek[], industry: readonly ChartEntry[]): boolean {
  const rows = weeks.at(-1)?.filter((row) => !row.isPlayer) ?? [];
  return rows.length < Math.min(LEAST_ROWS, industry.length);
}
