import { fetched } from '../core/this-career';
import type { Feature } from '../shell/features';
import type { CoverArtRequest } from './cover-art/cover-art-request';
// Its draft is part of every career.
import './cover-art/designer/design';

declare module '../core/page' {
  interface Screens {
    coverArtMenu: CoverArtRequest;
  }
}

export const coverArt: Feature = {
  screens: {
    async coverArtMenu(request) {
      const { openCoverArtMenu } = await fetched(import('./cover-art/cover-art-menu'));
      openCoverArtMenu(request);
    },
  },
};
