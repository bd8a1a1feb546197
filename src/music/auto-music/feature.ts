/*
 * Registers the search page as a view and openAutoMusic as a screen. Both reach their code through
 * dynamic imports, so neither the page nor the finder is loaded just by importing this feature.
 */
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { whenFetched } from '../../shell/when-fetched';
import type { Kind } from './catalogue-item';

declare module '../../core/page' {
  interface Views {
    'auto-music': NoProps;
  }
  interface Screens {
    /**
     * Without a kind, openAutoMusic starts with songs.
     */
    openAutoMusic: { kind?: Kind };
  }
}

const finder = () => import('./finder');

/** Lets the player start from a real song or album in the public music catalogue. */
export const autoMusic: Feature = {
  views: {
    'auto-music': {
      draw: onDemand(async () => (await import('./finder-view')).AutoMusic),
      full: true,
      passes: true,
    },
  },
  screens: { openAutoMusic: whenFetched(finder, ({ openAutoMusic }, { kind }) => openAutoMusic(kind)) },
};
