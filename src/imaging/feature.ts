/**
 * Records store the path of a picture, and `ui/shown-pictures.ts` decides what an `img` shows for it. Pictures come in
 * through `pickImage` or `open('coverArtMenu', …)`; one that arrives late goes through `forThisOne`. They leave
 * through `exportPicture`. Most are drawn by the same code as on the screen, where `PaintedCard` shows them. `fitBlock`
 * sets texts of any length, and `legible` keeps a colour that the player chose readable. `npm run pictures` draws the
 * game's own artwork.
 */

import type { Feature } from '../shell/features';
import { whenFetched } from '../shell/when-fetched';
import type { CoverArtRequest } from './cover-art/cover-art-request';

declare module '../core/page' {
  interface Screens {
    coverArtMenu: CoverArtRequest;
  }
}

export const coverArt: Feature = {
  screens: {
    coverArtMenu: whenFetched(
      () => import('./cover-art/cover-art-menu'),
      ({ openCoverArtMenu }, request: CoverArtRequest) => openCoverArtMenu(request),
    ),
  },
};
