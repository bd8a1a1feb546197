import { notBuiltScreen } from '../../core/not-built';
import type { NoProps } from '../../core/page';
import type { MerchItem } from '../../core/record/merch';
import type { Feature } from '../../shell/features';

declare module '../../core/page' {
  interface Screens {
    merch: NoProps;
    /**
     * The studio, for a new product. `returnTo` is told of it once it is on sale, or of nothing when the player left
     * without one; they are back where they came from by then.
     */
    openFullMerchCreator: { type?: string; returnTo?: (made: MerchItem | null) => void };
  }
}

/** Where products are designed and sold. */
export const merch: Feature = {
  screens: {
    merch: notBuiltScreen('Merch Store'),
    openFullMerchCreator: notBuiltScreen('Merch Studio'),
  },
};
