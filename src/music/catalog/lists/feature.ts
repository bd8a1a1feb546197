/*
 * Registers the views and screen actions for lists of the player's music, and adds their names and
 * props to the shared page types. An action only switches the view; the view's own module is
 * reached through import(), so loading this feature doesn't load the pages. The released list also
 * has shared state, which its action resets before switching.
 */
import { type NoProps, open } from '../../../core/page';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { switchView } from '../../../shell/router/switch-view';
import type { FullListType } from './full-list';
import { returnsToReleased, setReleasedTab } from './released';

/**
 * The names here must match the keys of views and screens in musicLists, or calls and
 * registrations no longer agree in type.
 */
declare module '../../../core/page' {
  interface Views {
    'full-list': { type: FullListType };
    released: NoProps;
    'unreleased-panel': NoProps;
    'releases-panel': NoProps;
  }
  interface Screens {
    openFullList: { type: FullListType };
    showReleasedScreen: NoProps;
    showUnreleasedScreen: NoProps;
    showReleasesScreen: NoProps;
  }
}

function toStudio(): true {
  open('songs');
  return true;
}

/** Complete lists of the player's music. */
export const musicLists: Feature = {
  views: {
    'full-list': {
      draw: onDemand(async () => (await import('./full-list-view')).FullListView),
      full: true,
      back: toStudio,
    },
    released: {
      draw: onDemand(async () => (await import('./released-view')).ReleasedView),
      full: true,
      back: toStudio,
    },
    'unreleased-panel': {
      draw: onDemand(async () => (await import('./unreleased-view')).UnreleasedView),
      full: true,
      passes: true,
    },
    'releases-panel': {
      draw: onDemand(async () => (await import('./releases-view')).ReleasesView),
      full: true,
      passes: true,
    },
  },
  screens: {
    openFullList: ({ type }) => switchView('full-list', { type }),
    // Starts on the Tracks tab whatever was open last. Both resets come before the switch, so that
    // the first drawing already sees them and no flag from an earlier visit is left set.
    showReleasedScreen() {
      setReleasedTab('tracks');
      returnsToReleased.set(false);
      switchView('released');
    },
    showUnreleasedScreen: () => switchView('unreleased-panel'),
    showReleasesScreen: () => switchView('releases-panel'),
  },
};
