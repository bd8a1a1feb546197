import type { NoProps } from '../../core/page';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { concertState } from './concert';
import { openConcertHub } from './plan';

declare module '../../core/page' {
  interface Views {
    concert: NoProps;
  }
  interface Screens {
    openConcertHub: NoProps;
    /** Tells how a concert has ended, over whatever screen is open. */
    concertEnd: { venueId: string; isPlayed: boolean };
  }
}

/** The player's own concerts, in five venues from a bar to a stadium. */
export const concerts: Feature = {
  views: {
    concert: {
      draw: onDemand(async () => (await import('./concert-view')).ConcertView),
      full: true,
      /** From the setlist to the venues. A running concert goes on without the player. */
      back() {
        const isPlanning = concertState.value?.stage === 'planned';
        if (isPlanning) openConcertHub();
        return isPlanning;
      },
    },
  },
  screens: {
    openConcertHub,
    concertEnd: async (end) => (await fetched(import('./end-card'))).tellEnd(end),
  },
};
