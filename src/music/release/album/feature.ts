/*
 * Registers the album release with the shell: one full view for the setup, and the screens that
 * other code can ask for by name. The view's code is imported on demand, while the handlers for
 * the screens are loaded together with this module.
 */
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { cancelAlbumTimer, openAlbumReleaseSetup } from './plan-album';
import type { ReleaseNews } from './release-album';
import { celebrateFirstSingle, celebrateRelease } from './success-card';

/**
 * These entries only add types to the page's own interfaces. The entries of the same names in
 * albumReleases do the work, so both have to change together.
 */
declare module '../../../core/page' {
  interface Views {
    'album-release-setup': { id: number };
  }
  interface Screens {
    openAlbumReleaseSetup: { id: number };
    cancelAlbumTimer: { id: number };
    releaseSuccessful: ReleaseNews;
    firstSingleOut: { id: number };
  }
}

/** The release of an album: with preparations, as a surprise, or on a set date. */
export const albumReleases: Feature = {
  views: {
    'album-release-setup': {
      draw: onDemand(async () => (await import('./setup-view')).ReleaseSetup),
      full: true,
      passes: true,
    },
  },
  screens: {
    openAlbumReleaseSetup: ({ id }) => openAlbumReleaseSetup(id),
    cancelAlbumTimer: ({ id }) => cancelAlbumTimer(id),
    releaseSuccessful: celebrateRelease,
    firstSingleOut: celebrateFirstSingle,
  },
};
