import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import './record';

declare module '../../core/page' {
  interface Screens {
    /** An award show asks the artist to perform. */
    performanceOffer: { showId: string };
    /** How the performance went, for players whose game was closed during it. */
    performanceResult: { showId: string; score: number };
  }
}

/** Performances at award shows. */
export const awardPerformance: Feature = {
  screens: {
    performanceOffer: async ({ showId }) => (await fetched(import('./offer'))).offerStage(showId),
    performanceResult: async ({ showId, score }) =>
      (await fetched(import('./evening'))).tellResult(showId, score),
  },
};
