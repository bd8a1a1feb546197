/**
 * A tour starts as the `tourDraft`, becomes the `tour`, and ends as what `finishedTour` keeps. `core/record/tour-
 * stop.ts` says how far one of its dates has come. `partOfGate` says how acts on one bill share a
 * show.
 */

import type { NoProps } from '../../../core/page';
import { state } from '../../../core/state';
import { fetched } from '../../../core/this-career';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { switchView } from '../../../shell/router/switch-view';
import type { HallViewProps } from '../booking/hall-view';
import { stepBackInRoute } from '../booking/route-in-work';
import type { TourDraft } from '../draft/draft';
import '../setlists/set-in-work';
import { planTour } from './begin';
import { stepBack } from './go-on';

declare module '../../../core/page' {
  interface Views {
    'tour-planner': NoProps;
    'tour-hall': HallViewProps;
    'tour-route': NoProps;
    'tour-setlist': NoProps;
  }
  interface Screens {
    initiateTourPlanning: { format?: TourDraft['format'] };
    /** The other acts of the planned tour. */
    'tour-lineup': NoProps;
  }
}

/** Planning a tour, up to the start of ticket sales. */
export const tourPlanning: Feature = {
  views: {
    'tour-planner': {
      draw: onDemand(async () => (await import('./planner-view')).TourPlanner),
      full: true,
      back: stepBack,
    },
    'tour-hall': {
      draw: onDemand(async () => (await import('../booking/hall-view')).HallView),
      full: true,
    },
    'tour-route': {
      draw: onDemand(async () => (await import('../booking/route-view')).RouteView),
      full: true,
      back: stepBackInRoute,
    },
    'tour-setlist': {
      draw: onDemand(async () => (await import('../setlists/setlist-view')).SetlistView),
      full: true,
    },
  },
  screens: {
    /** Shows the open plan, as after a tour product was made or the phone has closed the game. */
    'tour-planner'() {
      if (state.tourDraft) switchView('tour-planner');
      else planTour();
    },
    initiateTourPlanning: ({ format }) => planTour(format),
    'tour-lineup': async () => {
      const { openArtistPicker } = await fetched(import('../lineup/artist-picker'));
      if (state.tourDraft) openArtistPicker();
    },
  },
};
