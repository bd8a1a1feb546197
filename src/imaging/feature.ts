import type { Feature } from '../shell/features';
import { showModal } from '../shell/overlays/modal';
import { CoverArtMenu, type CoverArtRequest } from './cover-art/cover-art-menu';

declare module '../core/page' {
  interface Screens {
    coverArtMenu: CoverArtRequest;
  }
}

export const coverArt: Feature = {
  screens: { coverArtMenu: (request) => showModal('Cover Art', CoverArtMenu, request) },
};
