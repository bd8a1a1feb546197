import { notBuiltScreen } from '../../core/not-built';
import { type NoProps, showToast } from '../../core/page';
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { showModal } from '../../shell/overlays/modal';
import { type LoanKind, whyNoLoan } from './credit-line';
import { FinanceView } from './finance-view';
import { LoanCard } from './loan-card';

declare module '../../core/page' {
  interface Views {
    finance: NoProps;
  }
  interface Screens {
    openLoanModal: { kind: LoanKind };
    openLifeStats: NoProps;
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
  screens: {
    openLoanModal({ kind }) {
      const obstacle = whyNoLoan(kind);
      if (obstacle) showToast('Unavailable', obstacle, 'info');
      else showModal(kind === 'borrow' ? 'Get Loan' : 'Repay Debt', LoanCard, { kind });
    },
    openLifeStats: notBuiltScreen('Accounts'),
  },
};
