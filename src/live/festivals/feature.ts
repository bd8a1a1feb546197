import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { fesById } from './catalogue.data';
import { way } from './hub/way';
import { fesNight, fesNightOpen, fesPendingNight } from './night/night';
import { fesNightAbandon, whyStay } from './night/no-show';
import { fesEnsure } from './record';

declare module '../../core/page' {
  interface Views {
    festivals: NoProps;
  }
  interface Screens {
    fesOpenHub: NoProps;
    /** Opens the festival at which the player is expected today. */
    goToFestival: NoProps;
    fesOpenDetail: { id: string };
  }
}

const isAtNight = (): boolean => fesNight() !== null && way.pages.value.at(-1)?.name === 'night';

/** Festivals: the calendar, applications, and the shows themselves. */
export const festivals: Feature = {
  views: {
    festivals: {
      draw: onDemand(async () => (await import('./hub/hub-view')).FestivalHub),
      full: true,
      back: way.stepBack,
      holds: () => isAtNight() && whyStay(),
      asks: () => isAtNight() && fesNightAbandon(),
    },
  },
  screens: {
    /** Returns to a running festival night. */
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
