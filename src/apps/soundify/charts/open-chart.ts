/*
 * Opens the page of a chart, once ensureChartsReady has run.
 */
import { ensureChartsReady } from '../../../world/charts/weekly-charts';
import { visit } from '../way';
import type { ChartKey, Ranks } from './charts.data';

export function openChart(ranks: Ranks, chart: ChartKey): void {
  ensureChartsReady();
  visit('chart', { ranks, chart });
}
