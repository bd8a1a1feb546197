import type { NoProps } from '../../core/page';
import { session } from '../../core/saving/session';
import type { Feature } from '../../shell/features';
import { showWhenFree } from '../../shell/overlays/modal';
import { AssetSeized } from './asset-seized';
import { closeSummary } from './end-of-week';
import { LoaderView } from './loader-view';
import { SummaryView } from './summary-view';

declare module '../../core/page' {
  interface Views {
    /** The week that ends, and the tip for the player to read. */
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
      draw: SummaryView,
      full: true,
      returnsAs: 'dashboard',
      // The way back leads through the same door.
      back() {
        closeSummary();
        return true;
      },
    },
  },
  // It comes with the review of the week, which must not take its place.
  screens: { assetSeized: (props) => showWhenFree('BANKRUPTCY WARNING 📉', AssetSeized, props) },
};
