/*
 * Registers the award list and the plaque page with the shell and declares their props for typed
 * navigation. The code of both pages is imported on demand. Opening the list first resets its
 * shared state and only then switches the view, so the page never starts with the filters of an
 * earlier visit.
 */
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { whenFetched } from '../../shell/when-fetched';
import { isMenuOpen, lastCertOrigin, leaveAwards } from './way-out';

declare module '../../core/page' {
  interface Views {
    certification: NoProps;
    /** Shows a plaque of a song or album, in one country or in general. */
    plaque: { id: number; type: 'song' | 'project'; country?: string | null };
  }
  interface Screens {
    openCertification: { origin?: 'world' };
  }
}

/** Awards for sales, given by the MIAA. */
export const certifications: Feature = {
  views: {
    certification: {
      draw: onDemand(async () => (await import('./directory-view')).DirectoryView),
      full: true,
      back: leaveAwards,
    },
    plaque: {
      draw: onDemand(async () => (await import('./plaque-view')).PlaqueView),
      full: true,
    },
  },
  screens: {
    openCertification: whenFetched(
      () => import('./directory'),
      ({ changeWish }, { origin }) => {
        // Without an origin, the one from the last visit stays.
        if (origin) lastCertOrigin.set(origin);
        isMenuOpen.set(false);
        // The order is left out on purpose of this reset: a chosen sorting outlives the visit.
        changeWish({ filter: 'all', tierFilter: 'all', search: '', country: null });
        switchView('certification');
      },
    ),
  },
};
