import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { FinanceView } from './finance-view';

declare module '../../core/page' {
  interface Views {
    finance: NoProps;
  }
}

export const finance: Feature = {
  views: { finance: { draw: FinanceView, full: true } },
};
