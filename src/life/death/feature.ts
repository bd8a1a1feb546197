import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { farewell, mourned } from './death';

declare module '../../core/page' {
  interface Views {
    'rest-in-peace': NoProps;
    'past-lives': NoProps;
    /** One of the ended careers, by its place in the graveyard. The newest one is 0. */
    'past-life': { place: number };
  }
}

/** The end of a career, and what is remembered of earlier ones. */
export const death: Feature = {
  views: {
    'rest-in-peace': {
      draw: onDemand(async () => (await import('./farewell')).RestInPeace),
      full: true,
      confines: () => mourned.value !== null,
      back() {
        if (farewell.value !== 'reaction') return false;
        farewell.set('grave');
        return true;
      },
    },
    'past-lives': {
      draw: onDemand(async () => (await import('./graveyard-view')).GraveyardView),
      full: true,
    },
    'past-life': { draw: onDemand(async () => (await import('./recap')).Recap), full: true },
  },
};
