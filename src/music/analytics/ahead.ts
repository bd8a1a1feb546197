import { notBuiltScreen } from '../../core/not-built';
import type { Feature } from '../../shell/features';

declare module '../../core/page' {
  interface Screens {
    openVinylEdition: { id: number };
  }
}

/**
 * Where the page of a song leads and nobody has built a screen yet. Whoever builds one takes its line away; until then
 * the built one wins, because this is the first of all features.
 */
export const aheadOfSongs: Feature = {
  screens: {
    openVinylEdition: notBuiltScreen('Vinyl pressing'),
  },
};
