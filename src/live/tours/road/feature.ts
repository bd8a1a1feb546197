import { type NoProps, open } from '../../../core/page';
import { state } from '../../../core/state';
import { fetched } from '../../../core/this-career';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { switchView } from '../../../shell/router/switch-view';
import { performTourStop } from '../night/perform';
import { isAtHome } from './at-home';

declare module '../../../core/page' {
  interface Views {
    touring: NoProps;
  }
  interface Screens {
    renderActiveTour: NoProps;
    performTourStop: { id: string };
    /** A date of the running tour. */
    'tour-date': { id: string };
    /** The report of a show that was just played. */
    'show-report': { id: string };
  }
}

/** A running tour: its dates, its crew and its shows. */
export const onTheRoad: Feature = {
  views: {
    touring: {
      draw: onDemand(async () => (await import('./touring-view')).TouringView),
      full: true,
      back() {
        const wasAtHome = state.tour.active && isAtHome.value;
        isAtHome.set(false);
        return wasAtHome;
      },
    },
  },
  screens: {
    /** Shows the running tour, if there is one. */
    touring() {
      isAtHome.set(false);
      switchView('touring');
    },
    renderActiveTour: () => open('touring'),
    performTourStop: ({ id }) => performTourStop(id),
    'tour-date': async ({ id }) => (await fetched(import('./date/date-sheet'))).openDate(id),
    'show-report': async ({ id }) => (await fetched(import('./date/date-sheet'))).openReport(id),
  },
};
