import type { GoneSongs } from '../../common/gone-songs';
import { CHART_DATA } from '../../core/chart-world';
import { sameId } from '../../core/ids';
import type { ChartSong } from '../../core/record/chart';
import { state } from '../../core/state';

/** Out of the industry and of every Hot 100 that was printed. The others keep their ranks: nobody moves up afterwards. */
export function takeOffCharts(gone: GoneSongs): void {
  CHART_DATA.songs = CHART_DATA.songs.filter((row) => !row.isPlayer || !isRowOf(row, gone));
  const { hot100 } = state.chartHistory;
  state.chartHistory.hot100 = hot100.map((week) => week.filter((row) => !isRowOf(row, gone)));
}

/** Old rows may carry an id that no song has. A song that was renamed still owns those with its former title. */
function isRowOf({ id, title, isPlayer }: ChartSong, { ids, titles }: GoneSongs): boolean {
  if (ids.has(String(id))) return true;
  return isPlayer === true && titles.has(title) && !state.songs.some((song) => sameId(song.id, id));
}
