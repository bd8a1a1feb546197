import { ensureChartsReady } from '../../../world/charts/weekly-charts';
import { visit } from '../way';
import type { ChartKey } from './charts.data';
import type { Ranks } from './rows';

export function openChart(ranks: Ranks, chart: ChartKey): void {
  ensureChartsReady();
  visit('chart', { ranks, chart });
}
