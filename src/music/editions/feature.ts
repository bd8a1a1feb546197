/**
 * A version, an edition or a live recording copies only the fields it names from the original, never its success: no
 * plaques, sales, chart run or release week.
 */

import type { Feature } from '../../shell/features';
import { whenFetched } from '../../shell/when-fetched';

declare module '../../core/page' {
  interface Screens {
    openRemixCreator: { id: number };
    createDeluxeVersion: { id: number };
    createReissueVersion: { id: number };
    hostListeningParty: { id: number };
    _albumCreateMovie: { id: number };
  }
}

const offers = () => import('./offers');

/** New editions and versions of existing music. The pages of songs and albums lead here. */
export const editions: Feature = {
  screens: {
    openRemixCreator: whenFetched(
      () => import('./version-picker'),
      ({ openRemixCreator }, { id }) => openRemixCreator(id),
    ),
    createDeluxeVersion: whenFetched(offers, ({ createDeluxeVersion }, { id }) => createDeluxeVersion(id)),
    createReissueVersion: whenFetched(offers, ({ createReissueVersion }, { id }) => createReissueVersion(id)),
    hostListeningParty: whenFetched(offers, ({ hostListeningParty }, { id }) => hostListeningParty(id)),
    _albumCreateMovie: whenFetched(offers, ({ createAlbumMovie }, { id }) => createAlbumMovie(id)),
  },
};
