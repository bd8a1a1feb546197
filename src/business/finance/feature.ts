import type { NoProps } from '../../core/page';
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { FinanceView } from './finance-view';

declare module '../../core/page' {
  interface Views {
    finance: NoProps;
  }
}

export const finance: Feature = {
  views: {
    finance: {
      draw: FinanceView,
      full: true,
      follows: () => [state.transactions.length, state.investments.length],
    },
  },
};
