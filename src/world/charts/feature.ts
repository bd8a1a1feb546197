/*
 * Adds two screens to the shared Screens type, one without props and one that takes a country, and
 * registers both.
 */
import { notBuiltScreen } from '../../core/not-built';
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';

declare module '../../core/page' {
  interface Screens {
    billboard: NoProps;
    openRegionalChart: { country: string };
  }
}

export const charts: Feature = {
  screens: {
    billboard: notBuiltScreen('Charts'),
    openRegionalChart: notBuiltScreen('Country Chart'),
  },
};
