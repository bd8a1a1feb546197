/*
 * Connects the management area to the shell: its views, and functions that open its screens. The
 * code behind the views and the deal review is imported only on demand. The bare import of
 * `./record` matters for its side effect, as it registers the manager's fields with the career.
 */
import type { NoProps } from '../../core/page';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import type { LabelOffer } from './advice/label-review';
import './record';

/**
 * Adds the names and their props to the shared interfaces. This exists for type checking only.
 */
declare module '../../core/page' {
  interface Views {
    management: NoProps;
    'manager-contract': { id: string };
  }
  interface Screens {
    openManagement: NoProps;
    /** Opens the manager's opinion of an offer. Going back returns to the offer. */
    cvtManagerReviewLabelDeal: LabelOffer;
  }
}

/** Managers, who do routine work for the player. */
export const management: Feature = {
  views: {
    management: {
      draw: onDemand(async () => (await import('./screen/management-view')).ManagementView),
      full: true,
    },
    'manager-contract': {
      draw: onDemand(async () => (await import('./screen/contract-view')).ContractView),
      full: true,
      passes: true,
    },
  },
  screens: {
    openManagement: () => switchView('management'),
    cvtManagerReviewLabelDeal: async (asked) =>
      (await fetched(import('./advice/label-review'))).reviewLabelDeal(asked),
  },
};
