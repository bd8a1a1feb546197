/*
 * Registers the pages about the player's whole output and the ways to open them. Page code is
 * imported when first needed, while the vault's choice is imported directly because it has to be
 * reset before its page is drawn.
 */
import type { NoProps } from '../../../core/page';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { switchView } from '../../../shell/router/switch-view';
import { whenFetched } from '../../../shell/when-fetched';
import type { BarChartTab } from './bar-chart';
import { vaultChoice, WHOLE_VAULT } from './track-vault';

/**
 * Merges these names into the shared interfaces, which ties each view or screen to its props. A
 * new entry in the feature below needs its line here too.
 */
declare module '../../../core/page' {
  interface Views {
    discography: NoProps;
    'track-vault': NoProps;
    'feature-history': NoProps;
    'discography-bars': { tab: BarChartTab };
  }
  interface Screens {
    openTrackVault: NoProps;
    openJointAlbumDetail: { title: string };
    openDiscographyBar: { tab: BarChartTab };
  }
}

/** Pages about the player's music as a whole. */
export const discographies: Feature = {
  views: {
    discography: {
      draw: onDemand(async () => (await import('./discography-page')).DiscographyPage),
      full: true,
    },
    'track-vault': {
      draw: onDemand(async () => (await import('./track-vault-page')).TrackVaultPage),
      full: true,
    },
    'feature-history': {
      draw: onDemand(async () => (await import('./feature-history')).FeatureHistory),
      full: true,
    },
    'discography-bars': {
      draw: onDemand(async () => (await import('./bar-chart-page')).BarChartPage),
      full: true,
    },
  },
  screens: {
    // The choice outlives the page, so without this reset an earlier filter such as 'hits' would
    // still be on. It comes before the switch so that the first drawing already shows all songs.
    openTrackVault() {
      vaultChoice.set(WHOLE_VAULT);
      switchView('track-vault');
    },
    openJointAlbumDetail: whenFetched(
      () => import('./joint-album'),
      ({ openJointAlbumDetail }, { title }) => openJointAlbumDetail(title),
    ),
    openDiscographyBar: ({ tab }) => switchView('discography-bars', { tab }),
  },
};
