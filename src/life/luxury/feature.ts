/*
 * Connects the luxury shop to the app: a full view for the shop and a sheet for selling. The code
 * of both is imported on demand. The sell sheet opens just for a piece that is still owned once
 * its code has arrived.
 */
import { type NoProps, open } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { openSheet } from '../../shell/overlays/sheet';
import { whenFetched } from '../../shell/when-fetched';
import { currentLifestyleTab } from './categories';
import { owned } from './luxury';

declare module '../../core/page' {
  interface Views {
    lifestyle: NoProps;
  }
  interface Screens {
    openLifestyleShop: NoProps;
    sellLuxuryAsset: { id: string };
  }
}

export const luxury: Feature = {
  views: {
    lifestyle: { draw: onDemand(async () => (await import('./lifestyle-view')).LifestyleView), full: true },
  },
  screens: {
    openLifestyleShop() {
      // Set before opening, so that the view starts in the garage and not on the tab used last.
      currentLifestyleTab.set('vehicle');
      open('lifestyle');
    },
    sellLuxuryAsset: whenFetched(
      () => import('./sell-sheet'),
      ({ SellSheet }, { id }) => owned(id) && openSheet('Sell', SellSheet, { id }),
    ),
  },
};
