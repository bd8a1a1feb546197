import { notBuilt } from '../../core/not-built';

/** The chart accounts post the leaders of the new charts, once a week. */
export const postWeeklyChartsToChirp = notBuilt('postWeeklyChartsToChirp');
