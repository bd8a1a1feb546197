import type { ChartHistory } from '../../core/record/chart';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { COUNTRY_DATA } from '../../data/countries';
import { type CountryChartRow, getRegionalChartSnapshot } from '../charts/country-charts';
import { weekPrinted } from '../charts/release-standing';
import { ensureChartsReady } from '../charts/weekly-charts';
import { type Line, lineOf, type WorldChart } from './line';

/** The open chart. It can be worldwide, of the latest or an earlier week, or the chart of a country. */
export type ShownChart =
  | { chart: WorldChart; week?: number }
  | { chart: 'country'; country: string; rows: readonly CountryChartRow[] };

export const shownChart = careerMemory<ShownChart>(() => ({ chart: 'hot100' }));

interface Description {
  title: string;
  /** The title of its history. */
  name: string;
}

export const WORLD_CHARTS: Readonly<Record<WorldChart, Description>> = {
  hot100: { title: 'Hot 100', name: 'TALLY HOT 100' },
  top200: { title: 'Tally 200', name: 'TALLY 200' },
  artists: { title: 'Artist 100', name: 'ARTIST 100' },
};

/** Opens the latest week of a chart. */
export function turnToChart(chart: WorldChart): void {
  ensureChartsReady();
  shownChart.set({ chart });
}

/** Opens the current Top 50 of a country. False if the country has none. */
export function turnToCountry(country: string): boolean {
  if (!Object.hasOwn(COUNTRY_DATA, country)) return false;
  const rows = getRegionalChartSnapshot(country);
  shownChart.set({ chart: 'country', country, rows });
  return true;
}

export interface SavedWeek {
  week: number;
  rows: ChartHistory[WorldChart][number];
}

/** All stored weeks of a chart, newest first. */
export function savedWeeks(chart: WorldChart): SavedWeek[] {
  const weeks: readonly SavedWeek['rows'][] = state.chartHistory[chart];
  return weeks.map((rows, place) => ({ week: weekPrinted(weeks.length, place), rows })).reverse();
}

export function pageOf(shown: ShownChart): { week: number; lines: Line[] } {
  if (shown.chart === 'country') {
    return { week: state.week, lines: shown.rows.map((row, place) => lineOf(row, place, shown.chart)) };
  }
  const weeks = savedWeeks(shown.chart);
  const { week, rows } = weeks.find(({ week }) => week === shown.week) ??
    weeks[0] ?? { week: state.week, rows: [] };
  return { week, lines: rows.map((row, place) => lineOf(row, place, shown.chart)) };
}
