/*
 * Registers the festivals view and the two screens that lead into it. Both screens prepare the
 * festival records first, then set the page, and only then switch the view.
 */
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { showFestival, way } from './hub/way';
import { fesNight } from './night/night';
import { fesNightAbandon, whyStay } from './night/no-show';
import { fesEnsure } from './record';

declare module '../../core/page' {
  interface Views {
    festivals: NoProps;
  }
  interface Screens {
    fesOpenHub: NoProps;
    fesOpenDetail: { id: string };
  }
}

/**
 * A running night counts only while its page is on top, so the player can leave freely from other
 * festival pages. An empty page list gives false.
 */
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
      // The night goes on after `begin`, which makes it the top page that isAtNight looks for.
      fesEnsure();
      way.begin();
      if (fesNight()) way.visit('night');
      switchView('festivals');
    },
    fesOpenDetail({ id }) {
      fesEnsure();
      showFestival(id);
      switchView('festivals');
    },
  },
};
