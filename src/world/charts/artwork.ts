import { CHART_DATA } from '../../core/chart-world';
import type { ChartAlbum, ChartSong } from '../../core/record/chart';
import { state } from '../../core/state';
import { chartCover, TOTAL_CHART_IMAGES } from '../../data/pictures';

const SHIPPED: ReadonlySet<unknown> = new Set(
  Array.from({ length: TOTAL_CHART_IMAGES }, (_, index) => chartCover(index + 1)),
);

/**
 * Gives everything on the charts that isn't the player's a cover that comes with the game. One that has such a cover
 * keeps it, wherever it moves on the charts.
 */
export function repairNpcChartArtwork(): void {
  const { hot100 = [], top200 = [] } = state.chartHistory ?? {};
  for (const list of [CHART_DATA.songs, CHART_DATA.albums, ...hot100, ...top200]) {
    for (const [place, entry] of (list ?? []).entries()) {
      if (!entry || entry.isPlayer || SHIPPED.has(entry.cover)) continue;
      entry.cover = chartCover(stableArtworkIndex(entry, place));
    }
  }
}

function stableArtworkIndex({ id, artist, title }: ChartSong | ChartAlbum, place: number): number {
  const text = [id ?? '', artist ?? '', title ?? '', place].join('|');
  let hash = 0;
  for (let index = 0; index < text.length; index++) hash = (hash * 31 + text.charCodeAt(index)) | 0;
  return (Math.abs(hash) % TOTAL_CHART_IMAGES) + 1;
}
