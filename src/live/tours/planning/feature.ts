/**
 * A tour starts as the `tourDraft`, becomes the `tour`, and ends as what `finishedTour` keeps. `core/record/tour-
 * stop.ts` says how far one of its dates has come.
 */

import type { NoProps } from '../../../core/page';
import { state } from '../../../core/state';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { switchView } from '../../../shell/router/switch-view';
import type { TourDraft } from '../draft/draft';
import '../setlists/record';
import { planTour } from './begin';
import { planner } from './planner';

declare module '../../../core/page' {
  interface Views {
    'tour-planner': NoProps;
  }
  interface Screens {
    initiateTourPlanning: { format?: TourDraft['format'] };
  }
}

/** Planning a tour, up to the start of ticket sales. */
export const tourPlanning: Feature = {
  views: {
    'tour-planner': {
      draw: onDemand(async () => (await import('./planner-view')).TourPlanner),
      full: true,
      back: planner.stepBack,
    },
  },
  screens: {
    /** Shows the open plan, as after a tour product was made or the phone has closed the game. */
    'tour-planner'() {
      if (state.tourDraft) switchView('tour-planner');
      else planTour();
    },
    initiateTourPlanning: ({ format }) => planTour(format),
  },
};
