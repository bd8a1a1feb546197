import { CHART_DATA } from '../../core/chart-world';
import type { ChartEntry, ChartWeek } from '../../core/record/chart';
import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { generateTop200 } from './album-chart';
import { generateArtist100 } from './artist-100';
import { ensureChartPools, hasIndustry } from './build-world';
import { generateHot100, reconcileCurrentHot100Snapshot } from './hot-100';
import { noteOwnRank, syncCanonicalChartRanks } from './release-standing';

const WEEKS_KEPT = 52;

/** Runs after the charts of a new week are ready. */
export const onChartsPrinted = steps('charts printed');

/** Makes the charts of a new week. Call this once a week, after all streams have been counted. */
export function updateCharts(): void {
  ensureChartPools();
  printCharts();
  const { hot100, top200, artists } = state.chartHistory;
  for (const weeks of [hot100, top200, artists, state.chartWeeks]) {
    weeks.splice(0, Math.max(0, weeks.length - WEEKS_KEPT));
  }
  onChartsPrinted.run();
}

/** A chart with fewer rows by invented artists was made while the industry was missing. */
const LEAST_ROWS = 20;

/**
 * Makes sure that this week's charts exist and include the latest streams of the player's songs. Call this before
 * showing a chart.
 */
export function ensureChartsReady(): void {
  if (!hasIndustry()) ensureChartPools();
  const { hot100, top200, artists } = state.chartHistory;
  if (
    isThin(hot100, CHART_DATA.songs) ||
    isThin(top200, CHART_DATA.albums) ||
    isThin(artists, CHART_DATA.artists)
  ) {
    for (const weeks of [hot100, top200, artists, state.chartWeeks]) weeks.pop();
    printCharts();
  }
  reconcileCurrentHot100Snapshot();
}

function isThin(weeks: readonly ChartWeek[], industry: readonly ChartEntry[]): boolean {
  const rows = weeks.at(-1)?.filter((row) => !row.isPlayer) ?? [];
  return rows.length < Math.min(LEAST_ROWS, industry.length);
}

/** Moves the industry on by one week, and adds its three charts to the history. */
function printCharts(): void {
  const hot100 = generateHot100(state, CHART_DATA);
  const top200 = generateTop200(state, CHART_DATA);
  const artists = generateArtist100(state, { ...CHART_DATA, songs: hot100.songs });
  Object.assign(CHART_DATA, { songs: hot100.songs, albums: top200.albums, artists: artists.artists });
  state.chartHistory.hot100.push(hot100.chart);
  state.chartHistory.top200.push(top200.chart);
  state.chartHistory.artists.push(artists.chart);
  state.chartWeeks.push(state.week);
  syncCanonicalChartRanks(hot100.chart, top200.chart);
  noteOwnRank(artists.chart);
}
