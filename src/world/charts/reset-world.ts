import { emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import { resetArtistPool } from '../artists/pool';
import { invalidateRegionalChartCache } from './country-charts';

/** Forgets the industry of the career that was open. Call it before another one is read or begun. */
export function resetChartWorld(): void {
  replaceChartWorld(emptyChartWorld());
  resetArtistPool();
  invalidateRegionalChartCache();
}
