/*
 * Registers the bank as a full view whose component is imported on demand; importing the record
 * adds its career fields.
 */
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import './record';

declare module '../../core/page' {
  interface Views {
    bank: NoProps;
  }
}

export const bank: Feature = {
  views: {
    bank: {
      draw: onDemand(async () => (await import('./bank-view')).BankView),
      full: true,
    },
  },
};
