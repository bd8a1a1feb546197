/*
 * Ties page names to the components that draw them. `PAGES` is typed over `PageName`, so a new
 * name compiles only once it has an entry here, and its component must accept the parameters that
 * `Pages` gives that name. Entries without `full` leave the tab bar in place.
 */
import type { ComponentType } from 'preact';
import { UnderConstruction } from '../../shell/under-construction';
import { ChartHub } from './charts/chart-hub';
import { ChartPage } from './charts/chart-page';
import { SearchPage } from './landing/search-page';
import { NewPlaylistPage } from './playlists/new-playlist-page';
import { PlaylistPage } from './playlists/playlist-page';
import { StatsPage } from './stats/stats-page';
import type { PageName, Pages } from './way';

interface PageEntry<Props> {
  draw: ComponentType<Props>;
  /** Takes the whole screen: the tab bar gives way. */
  full?: boolean;
}

/**
 * Runs while the module loads, not while drawing: a new component function at each draw would make
 * Preact mount the page afresh. It returns only `draw`, so full-screen entries spread the result
 * and add `full`.
 */
const notBuilt = (title: string) => ({ draw: () => <UnderConstruction title={title} /> });

/** What each page looks like. It scrolls by itself, and its way back is `goBack`. */
export const PAGES: { [Name in PageName]: PageEntry<Pages[Name]> } = {
  home: notBuilt('Your artist page'),
  search: { draw: SearchPage },
  charts: { draw: ChartHub },
  chart: { draw: ChartPage },
  stats: { draw: StatsPage },

  artist: notBuilt('Artist'),
  album: { ...notBuilt('Album'), full: true },
  song: { ...notBuilt('Song'), full: true },
  albumPresave: { ...notBuilt('Pre-save'), full: true },
  singlePresave: { ...notBuilt('Pre-save'), full: true },

  editorialPlaylist: notBuilt('Playlist'),
  playlist: { draw: PlaylistPage, full: true },
  newPlaylist: { draw: NewPlaylistPage, full: true },
};
