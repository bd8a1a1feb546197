import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { ensureChartPools } from './chart-pools';
import { printCharts } from './print-charts';

const WEEKS_KEPT = 52;

/** Who reacts to the charts of a new week. */
export const onChartsPrinted = steps('charts printed');

/** The charts of a new week. Call it once a week, when every song has its streams. */
export function updateCharts(): void {
  ensureChartPools();
  printCharts();
  const { hot100, top200, artists } = state.chartHistory;
  for (const weeks of [hot100, top200, artists]) {
    weeks.splice(0, Math.max(0, weeks.length - WEEKS_KEPT));
  }
  onChartsPrinted.run();
}
