import type { NoProps } from '../../core/page';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { askToWalkOut } from '../../shell/router/walk-out';
import { concertState } from './concert';
import { exitConcertHub } from './on-stage';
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
      asks: () =>
        concertState.value?.stage === 'live' &&
        askToWalkOut("The crowd goes home, and you won't be paid for tonight.", exitConcertHub),
      back() {
        const concert = concertState.value;
        concertState.set(null);
        return concert !== null;
      },
    },
  },
  screens: {
    openConcertHub,
    concertEnd: async (end) => (await fetched(import('./end-card'))).tellEnd(end),
  },
};
