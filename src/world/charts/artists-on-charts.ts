import { CHART_DATA } from '../../core/chart-world';
import { state } from '../../core/state';
import { changeCountryCharts } from './country-charts';

/** A song or an album in any chart. */
interface Work {
  artist: string;
  isPlayer?: boolean;
}

/** Renames artists on all charts. `names` maps old names to new ones. */
export const renameOnCharts = (names: ReadonlyMap<string, string>): void =>
  rename((name, isPlayer) => (isPlayer ? undefined : names.get(name)));

/**
 * Renames the player on all charts. Credits can contain other artists, so `withNewName` changes only the player's part.
 */
export const renamePlayerOnCharts = (withNewName: (credit: string) => string): void =>
  rename((credit, isPlayer) => (isPlayer ? withNewName(credit) : undefined));

function rename(newName: (name: string, isPlayer: boolean) => string | undefined): void {
  const renameIn = (works: readonly Work[]) => {
    for (const work of works) {
      if (work) work.artist = newName(work.artist, work.isPlayer === true) ?? work.artist;
    }
  };
  const { hot100, top200, artists } = state.chartHistory;
  for (const works of [CHART_DATA.songs, CHART_DATA.albums, ...hot100, ...top200]) renameIn(works);
  for (const row of artists.flat()) row.name = newName(row.name, row.isPlayer === true) ?? row.name;
  changeCountryCharts((rows) => {
    renameIn(rows);
    return rows;
  });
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
