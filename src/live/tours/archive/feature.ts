import { type NoProps, open } from '../../../core/page';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { cvtEnsureTourExpansion } from '../milestones';
import { chosenTours, openPastTour } from './archive';

declare module '../../../core/page' {
  interface Views {
    'tour-archive': NoProps;
    'past-tour': NoProps;
  }
  interface Screens {
    viewTourHistory: NoProps;
    openTourHistoryDetail: { index: number };
  }
}

export const tourArchive: Feature = {
  views: {
    'tour-archive': {
      draw: onDemand(async () => (await import('./archive-view')).ArchiveView),
      full: true,
      back() {
        const wasChoosing = chosenTours.value !== null;
        chosenTours.set(null);
        return wasChoosing;
      },
    },
    'past-tour': {
      draw: onDemand(async () => (await import('./past-tour-view')).PastTourView),
      full: true,
    },
  },
  screens: {
    viewTourHistory() {
      // Adds tours of older careers to the totals, if this hasn't been done.
      cvtEnsureTourExpansion();
      open('tour-archive');
    },
    openTourHistoryDetail: ({ index }) => openPastTour(index),
  },
};
