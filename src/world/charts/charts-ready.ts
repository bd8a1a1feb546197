import type { ChartWeek } from '../../core/record/chart';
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
  const charts = [hot100, top200, artists];
  if (charts.some(isThin)) {
    for (const weeks of charts) weeks.pop();
    printCharts();
  }
  reconcileCurrentHot100Snapshot();
}

function isThin(weeks: readonly ChartWeek[]): boolean {
  const industry = weeks.at(-1)?.filter((row) => !row.isPlayer) ?? [];
  return industry.length < LEAST_ROWS;
}
