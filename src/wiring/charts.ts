import { postWeeklyChartsToChirp } from '../apps/chirp/chart-posts';
import { onChartsPrinted } from '../world/charts/weekly-charts';

/** The charts of a new week are out. */
onChartsPrinted.set([['the chart accounts post them', postWeeklyChartsToChirp]]);
