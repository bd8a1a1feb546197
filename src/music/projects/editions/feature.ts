/*
 * Ties the four screen names to the functions of `offers`, which take the bare album id and not
 * the props object. One name differs from its function: `_albumCreateMovie` leads to
 * `createAlbumMovie`.
 */
import type { Feature } from '../../../shell/features';
import { createAlbumMovie, createDeluxeVersion, createReissueVersion, hostListeningParty } from './offers';

declare module '../../../core/page' {
  interface Screens {
    createDeluxeVersion: { id: number };
    createReissueVersion: { id: number };
    hostListeningParty: { id: number };
    _albumCreateMovie: { id: number };
  }
}

/** What can still be made of an album. Its page leads here. */
export const editions: Feature = {
  screens: {
    createDeluxeVersion: ({ id }) => createDeluxeVersion(id),
    createReissueVersion: ({ id }) => createReissueVersion(id),
    hostListeningParty: ({ id }) => hostListeningParty(id),
    _albumCreateMovie: ({ id }) => createAlbumMovie(id),
  },
};
