import { CHART_DATA } from '../../core/chart-world';
import type { ChartEntry } from '../../core/record/chart';
import { FAKE_ARTISTS } from '../artists/pool';
import { applyNpcEdits, syncNpcArtistUniverse } from '../artists/universe';
import { initChartData } from './seed';

const ENOUGH = 50;

/** Makes sure that the charts have an industry to draw from. True when it had to be built anew. */
export function ensureChartPools(): boolean {
  for (const list of ['songs', 'albums', 'artists'] as const) {
    if (!Array.isArray(CHART_DATA[list])) CHART_DATA[list] = [];
  }
  syncNpcArtistUniverse();
  // Players may delete artists until fewer than that are left: their small industry is complete.
  const isHealthy =
    hasEnough(CHART_DATA.songs, ENOUGH) &&
    hasEnough(CHART_DATA.albums, ENOUGH) &&
    hasEnough(CHART_DATA.artists, Math.min(ENOUGH, FAKE_ARTISTS.length));
  if (isHealthy) return false;

  initChartData();
  applyNpcEdits();
  syncNpcArtistUniverse();
  return true;
}

function hasEnough(entries: readonly ChartEntry[], count: number): boolean {
  return entries.filter((entry) => entry && !entry.isPlayer).length >= count;
}
