import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { fesById } from './catalogue.data';
import { showFestival, way } from './hub/way';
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

/** The year's festivals: who plays them, how the player gets there, and the nights themselves. */
export const festivals: Feature = {
  views: {
    festivals: {
      draw: onDemand(async () => (await import('./hub/hub-view')).FestivalHub),
      full: true,
      back: way.stepBack,
      returnsAs: 'fesOpenHub',
    },
  },
  screens: {
    /** Whoever left in the middle of a night is back in it. */
    fesOpenHub() {
      const { night } = fesEnsure();
      way.begin();
      if (night && fesById(night.fid)) way.visit('night');
      switchView('festivals');
    },
    fesOpenDetail({ id }) {
      fesEnsure();
      showFestival(id);
      switchView('festivals');
    },
  },
};
