/*
 * Registers the merch store and studio with the shell. Views say how a page is drawn and what
 * happens on the way back, while screens are functions that check or load something before they
 * switch to a view. The drawing code is imported on demand, so it isn't loaded with this module.
 */
import type { NoProps } from '../../core/page';
import type { MerchItem } from '../../core/record/merch';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { openPaperSheet } from '../../shell/overlays/sheet';
import { switchView } from '../../shell/router/switch-view';
import { ifFetched, whenFetched } from '../../shell/when-fetched';
import { pageColor } from './appearance';
import { checkBundleStock, forgetBundle } from './bundle-plan';
import { productWith } from './store/actions';
import { leaveMerchView, openMerchShopFromTour } from './store/visit';
import type { Commission } from './studio/visit';

/**
 * Adds these names and their props to the types of the core page module, which therefore needn't
 * know about merch.
 */
declare module '../../core/page' {
  interface Views {
    merch: NoProps;
    openMerchDetail: { id: MerchItem['id'] };
    openMerchAnalytics: NoProps;
    openMerchWardrobe: NoProps;
    openBundleCreator: NoProps;
    'merch-studio': NoProps;
  }
  interface Screens {
    /** Opens the studio for a new product. */
    openFullMerchCreator: Commission;
    restockMerch: { id: MerchItem['id'] };
    /** Opens the store for a tour that needs products. */
    openMerchShopFromTour: Commission;
  }
}

/**
 * Shared by the studio's opening and its way back, so both work with the same module.
 */
const making = () => import('./studio/visit');

/** The merch store and its studio. */
export const merch: Feature = {
  views: {
    merch: {
      draw: onDemand(async () => (await import('./store/store-view')).StoreView),
      full: true,
      back: leaveMerchView,
    },
    openMerchDetail: {
      draw: onDemand(async () => (await import('./store/detail-view')).DetailView),
      full: true,
    },
    openMerchAnalytics: {
      draw: onDemand(async () => (await import('./store/analytics-view')).AnalyticsView),
      full: true,
      passes: true,
    },
    openMerchWardrobe: {
      draw: onDemand(async () => (await import('./store/wardrobe-view')).WardrobeView),
      full: true,
    },
    openBundleCreator: {
      draw: onDemand(async () => (await import('./store/bundle-view')).BundleView),
      full: true,
      back() {
        // Without this, the next visit would begin with the old choice instead of a fresh plan.
        forgetBundle();
        return false;
      },
    },
    'merch-studio': {
      draw: onDemand(async () => (await import('./studio/studio-view')).StudioView),
      full: true,
      passes: true,
      back: ifFetched(making, ({ studio }) => studio.stepBack()),
    },
  },
  screens: {
    openMerchShopFromTour,
    openMerchDetail({ id }) {
      // An id that no longer belongs to a product opens nothing.
      if (productWith(id)) switchView('openMerchDetail', { id });
    },
    openBundleCreator() {
      // Throws a refusal if fewer than two suitable products are in stock, so the view isn't
      // opened.
      checkBundleStock();
      switchView('openBundleCreator');
    },
    openFullMerchCreator: whenFetched(making, ({ openStudio }, asked) => openStudio(asked)),
    restockMerch: whenFetched(
      () => import('./store/restock-sheet'),
      ({ RestockSheet }, { id }) => {
        // Looked up only after the sheet has loaded, as the product may be gone by then.
        const item = productWith(id);
        if (!item) return;
        // Comes first, so that the sheet opens over the page of its product.
        switchView('openMerchDetail', { id });
        openPaperSheet(pageColor, `Restock ${item.name || 'Item'}`, RestockSheet, { id });
      },
    ),
  },
};
