import { type NoProps, open } from '../../../core/page';
import { state } from '../../../core/state';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { switchView } from '../../../shell/router/switch-view';
import { performTourStop } from '../night/perform';
import { isAtHome } from './at-home';

declare module '../../../core/page' {
  interface Views {
    touring: NoProps;
    /** A date of the running tour. */
    'tour-date': { id: string };
  }
  interface Screens {
    renderActiveTour: NoProps;
    performTourStop: { id: string };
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
    'tour-date': {
      draw: onDemand(async () => (await import('./date/date-view')).DateView),
      full: true,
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
  },
};
