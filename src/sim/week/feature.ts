import type { NoProps } from '../../core/page';
import { session } from '../../core/saving/session';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { showModal, whenFree } from '../../shell/overlays/modal';
import { AssetSeized } from './asset-seized';
import { closeSummary } from './end-of-week';
import { LoaderView } from './loader-view';

declare module '../../core/page' {
  interface Views {
    /** The week that is ending, and a tip to read while waiting. */
    loading: { week: number; tip: string };
    summary: NoProps;
  }
  interface Screens {
    assetSeized: { name: string; value: number };
  }
}

export const week: Feature = {
  views: {
    loading: {
      draw: LoaderView,
      full: true,
      passes: true,
      holds: () => session.isWeekRunning && 'The week is still playing out.',
    },
    summary: {
      draw: onDemand(async () => (await import('./summary-view')).SummaryView),
      full: true,
      // Going back must also run what waits for the end of the review.
      back() {
        closeSummary();
        return true;
      },
    },
  },
  // This message appears together with the weekly review, so it waits until that is closed.
  screens: { assetSeized: (props) => whenFree(() => showModal('BANKRUPTCY WARNING 📉', AssetSeized, props)) },
};
