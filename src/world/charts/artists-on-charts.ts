import { CHART_DATA } from '../../core/chart-world';
import { state } from '../../core/state';
import { changeCountryCharts } from './country-charts';

/** A song or an album in any chart. */
interface Work {
  artist: string;
  isPlayer?: boolean;
}

/** Renames an artist on the worldwide charts. Those of the countries keep the old name until they are drawn again. */
export const renameOnCharts = (oldName: string, newName: string): void =>
  rename((name, isPlayer) => (name === oldName && !isPlayer ? newName : name));

export function renamePlayerOnCharts(newName: string): void {
  rename((name, isPlayer) => (isPlayer ? newName : name));
  changeCountryCharts((rows) => rows.map((row) => (row.isPlayer ? { ...row, artist: newName } : row)));
}

function rename(newName: (name: string, isPlayer: boolean) => string): void {
  const { hot100, top200, artists } = state.chartHistory;
  for (const work of [CHART_DATA.songs, CHART_DATA.albums, ...hot100, ...top200].flat()) {
    if (work) work.artist = newName(work.artist, work.isPlayer === true);
  }
  for (const row of artists.flat()) row.name = newName(row.name, row.isPlayer === true);
}

/** Removes an artist from all charts. The other ranks stay as they are, with a gap. */
export function takeArtistOffCharts(name: string): void {
  const withoutTheirs = <Row extends Work>(works: readonly Row[]): Row[] =>
    works.filter((work) => work?.isPlayer || work?.artist !== name);

  CHART_DATA.songs = withoutTheirs(CHART_DATA.songs);
  CHART_DATA.albums = withoutTheirs(CHART_DATA.albums);
  const { hot100, top200, artists } = state.chartHistory;
  state.chartHistory = {
    hot100: hot100.map(withoutTheirs),
    top200: top200.map(withoutTheirs),
    artists: artists.map((week) => week.filter((row) => row.isPlayer || row.name !== name)),
  };
  changeCountryCharts(withoutTheirs);
}
