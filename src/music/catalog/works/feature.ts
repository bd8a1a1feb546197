/*
 * Registers the views and screens for changing songs under the names that the rest of the app
 * opens them by. The modules behind them are imported dynamically, so their code is loaded when it
 * is needed and not with this module.
 */
import type { NoProps } from '../../../core/page';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { whenFetched } from '../../../shell/when-fetched';

/**
 * Merges these names into the shared interfaces, so that the type checker knows them and their
 * parameters.
 */
declare module '../../../core/page' {
  interface Views {
    catalog: NoProps;
    'discography-chart': NoProps;
  }
  interface Screens {
    openEditSongUI: { id: number };
    confirmDeleteSong: { id: number };
  }
}

/** Pages for changing songs, making new versions, and managing masters. */
export const works: Feature = {
  views: {
    catalog: { draw: onDemand(async () => (await import('./catalog-view')).CatalogView), full: true },
    'discography-chart': {
      draw: onDemand(async () => (await import('./stream-chart')).StreamChartView),
      full: true,
    },
  },
  screens: {
    openEditSongUI: whenFetched(
      () => import('./edit-sheet'),
      ({ openEditSongUI }, { id }) => openEditSongUI(id),
    ),
    confirmDeleteSong: whenFetched(
      () => import('./scrap-songs'),
      ({ confirmDeleteSong }, { id }) => confirmDeleteSong(id),
    ),
  },
};
