import { CHART_DATA } from '../../core/chart-world';
import type { Career } from '../../core/record/career';
import type { ChartEntry, ChartHistory, ChartWeek } from '../../core/record/chart';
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
export function printCharts(): void {
  const { chartHistory } = state;
  const isFirst = chartHistory.hot100.length === 0;
  const { hot100, top200, artists } = moveOn(isFirst ? { ...state, chartHistory: weekBefore() } : state);
  chartHistory.hot100.push(hot100);
  chartHistory.top200.push(top200);
  chartHistory.artists.push(artists);
  state.chartWeeks.push(state.week);
  syncCanonicalChartRanks(hot100, top200);
  noteOwnRank(artists);
}

/** Moves the industry on by one week. Returns its three charts. */
function moveOn(career: Career) {
  const hot100 = generateHot100(career, CHART_DATA);
  const top200 = generateTop200(career, CHART_DATA);
  const artists = generateArtist100(career, { ...CHART_DATA, songs: hot100.songs });
  Object.assign(CHART_DATA, { songs: hot100.songs, albums: top200.albums, artists: artists.artists });
  return { hot100: hot100.chart, top200: top200.chart, artists: artists.chart };
}

/**
 * The industry is older than the career. Its first charts continue those of the week before, which nobody sees, so that
 * songs and artists rise and fall from the beginning.
 */
function weekBefore(): ChartHistory {
  const { songs, artists } = CHART_DATA;
  const charts = moveOn({
    ...state,
    week: state.week - 1,
    chartHistory: { hot100: [songs], top200: [], artists: [artists] },
  });
  const industry = <Row extends ChartEntry>(rows: readonly Row[]) => [rows.filter((row) => !row.isPlayer)];
  return {
    hot100: industry(charts.hot100),
    top200: industry(charts.top200),
    artists: industry(charts.artists),
  };
}
