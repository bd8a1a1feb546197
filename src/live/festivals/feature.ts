import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { bookedNights } from './booked-nights';
import { fesById } from './catalogue.data';
import { way } from './hub/way';
import { fesNight, fesNightOpen, fesPendingNight } from './night/night';
import { fesNightAbandon, whyStay } from './night/no-show';
import { openWindows } from './open-windows';
import { fesEnsure } from './record';

declare module '../../core/page' {
  interface Views {
    festivals: NoProps;
  }
  interface Screens {
    fesOpenHub: NoProps;
    /** Where the player is on today. */
    goToFestival: NoProps;
    fesOpenDetail: { id: string };
  }
}

const isAtNight = (): boolean => fesNight() !== null && way.pages.value.at(-1)?.name === 'night';

/** The year's festivals: who plays them, how the player gets there, and the nights themselves. */
export const festivals: Feature = {
  views: {
    festivals: {
      draw: onDemand(async () => (await import('./hub/hub-view')).FestivalHub),
      full: true,
      back: () => (isAtNight() ? fesNightAbandon() : way.stepBack()),
      returnsAs: 'fesOpenHub',
      calls: () => fesPendingNight() !== null && 'Tonight',
      invites: openWindows,
      awaits: bookedNights,
      holds: () => isAtNight() && whyStay(),
    },
  },
  screens: {
    /** Whoever left in the middle of a night is back in it. */
    fesOpenHub() {
      fesEnsure();
      way.begin();
      if (fesNight()) way.visit('night');
      switchView('festivals');
    },
    goToFestival() {
      const due = fesPendingNight();
      if (due) fesNightOpen(due);
    },
    fesOpenDetail({ id }) {
      fesEnsure();
      if (fesById(id)) way.beginAt('festival', { id });
      switchView('festivals');
    },
  },
};
