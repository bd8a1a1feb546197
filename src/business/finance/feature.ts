/*
 * Registers the two finance views and the loan sheet with the shell. The views are imported when
 * they are needed, and the declarations below add their names and props to the page's types.
 */
import { type NoProps, showToast } from '../../core/page';
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { showModal } from '../../shell/overlays/modal';
import { type LoanKind, whyNoLoan } from './credit-line';
import { LoanCard } from './loan-card';

declare module '../../core/page' {
  interface Views {
    finance: NoProps;
    openLifeStats: NoProps;
  }
  interface Screens {
    openLoanModal: { kind: LoanKind };
  }
}

export const finance: Feature = {
  views: {
    finance: {
      draw: onDemand(async () => (await import('./finance-view')).FinanceView),
      full: true,
      follows: () => [state.transactions.length, state.investments.length],
    },
    openLifeStats: { draw: onDemand(async () => (await import('./accounts-view')).AccountsView), full: true },
  },
  screens: {
    // With nothing left to borrow or repay, the reason appears as a toast and the sheet stays
    // closed.
    openLoanModal({ kind }) {
      const obstacle = whyNoLoan(kind);
      if (obstacle) showToast('Unavailable', obstacle, 'info');
      else showModal(kind === 'borrow' ? 'Get Loan' : 'Repay Debt', LoanCard, { kind });
    },
  },
};
