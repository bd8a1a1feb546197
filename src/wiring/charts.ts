import { postWeeklyChartsToChirp } from '../apps/chirp/voices/chart-posts';
import { onChartsPrinted } from '../world/charts/weekly-charts';

/** Runs when the charts of a new week are ready. */
onChartsPrinted.set([['the chart accounts post them', postWeeklyChartsToChirp]]);
