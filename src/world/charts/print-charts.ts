/*
 * Runs the three chart generators before it stores anything, because the Hot 100 reads the newest
 * week in the history as last week. The ranks are synced last.
 */
import { CHART_DATA } from '../../core/chart-world';
import { state } from '../../core/state';
import { generateTop200 } from './album-chart';
import { generateArtist100 } from './artist-100';
import { generateHot100 } from './hot-100';
import { syncCanonicalChartRanks } from './release-standing';

/** Moves the industry on by one week and adds its three charts to the history. */
export function printCharts(): void {
  const hot100 = generateHot100(state, CHART_DATA);
  const top200 = generateTop200(state, CHART_DATA);
  // Artists are ranked by this week's songs, which CHART_DATA doesn't hold yet.
  const artists = generateArtist100(state, { ...CHART_DATA, songs: hot100.songs });

  Object.assign(CHART_DATA, { songs: hot100.songs, albums: top200.albums, artists: artists.artists });
  state.chartHistory.hot100.push(hot100.chart);
  state.chartHistory.top200.push(top200.chart);
  state.chartHistory.artists.push(artists.chart);
  syncCanonicalChartRanks(hot100.chart, top200.chart);
}
