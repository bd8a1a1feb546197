/**
 * A version, an edition or a live recording copies only the fields it names from the original, never its success: no
 * plaques, sales, chart run or release week.
 */

import type { Feature } from '../../shell/features';
import { createAlbumMovie, createDeluxeVersion, createReissueVersion, hostListeningParty } from './offers';
import { openRemixCreator } from './version-picker';

declare module '../../core/page' {
  interface Screens {
    openRemixCreator: { id: number };
    createDeluxeVersion: { id: number };
    createReissueVersion: { id: number };
    hostListeningParty: { id: number };
    _albumCreateMovie: { id: number };
  }
}

/** New editions and versions of existing music. The pages of songs and albums lead here. */
export const editions: Feature = {
  screens: {
    openRemixCreator: ({ id }) => openRemixCreator(id),
    createDeluxeVersion: ({ id }) => createDeluxeVersion(id),
    createReissueVersion: ({ id }) => createReissueVersion(id),
    hostListeningParty: ({ id }) => hostListeningParty(id),
    _albumCreateMovie: ({ id }) => createAlbumMovie(id),
  },
};
