import type { GoneSongs } from '../../common/gone-songs';
import { CHART_DATA } from '../../core/chart-world';
import { sameId } from '../../core/ids';
import type { ChartSong } from '../../core/record/chart';
import { state } from '../../core/state';

/** Removes songs from the industry and from all stored charts. The other ranks stay as they are, with a gap. */
export function takeOffCharts(gone: GoneSongs): void {
  CHART_DATA.songs = CHART_DATA.songs.filter((row) => !row.isPlayer || !isRowOf(row, gone));
  const { hot100 } = state.chartHistory;
  state.chartHistory.hot100 = hot100.map((week) => week.filter((row) => !isRowOf(row, gone)));
}

/**
 * Old rows may have an id that no longer exists. In this case, the title decides. Rows of a renamed song keep its
 * former title, but their id still leads to it.
 */
function isRowOf({ id, title, isPlayer }: ChartSong, { ids, titles }: GoneSongs): boolean {
  if (ids.has(String(id))) return true;
  return isPlayer === true && titles.has(title) && !state.songs.some((song) => sameId(song.id, id));
}
