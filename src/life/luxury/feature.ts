import { type NoProps, open } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { openSheet } from '../../shell/overlays/sheet';
import { currentLifestyleTab } from './categories';
import { owned } from './luxury';
import { SellSheet } from './sell-sheet';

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
      currentLifestyleTab.set('vehicle');
      open('lifestyle');
    },
    sellLuxuryAsset({ id }) {
      if (owned(id)) openSheet('Sell', SellSheet, { id });
    },
  },
};
