import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { showModal } from '../../shell/overlays/modal';
import { LocalGigs } from './local-gigs';

declare module '../../core/page' {
  interface Screens {
    showLocalGigs: NoProps;
  }
}

/** Small gigs for artists who are too unknown for a tour. */
export const localGigs: Feature = {
  screens: { showLocalGigs: () => showModal('Local Gigs', LocalGigs) },
};
