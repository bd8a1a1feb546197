import { type NoProps, open, showToast } from '../../core/page';
import type { BusinessKind } from '../../data/business-kinds.data';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { closeModal, offerModal } from '../../shell/overlays/modal';
import { openSheet } from '../../shell/overlays/sheet';
import { type Decision, declineBuyout } from './decisions';
import { investTab } from './hub';

declare module '../../core/page' {
  interface Views {
    investments: NoProps;
    'business-detail': { id: number };
    'trading-desk': NoProps;
  }
  interface Screens {
    /** The investments, with the businesses in front. */
    openInvestmentHub: NoProps;
    /** Asks whether the player wants to open this business. */
    openBusinessPurchase: { kind: BusinessKind };
    decideForBusiness: Decision;
  }
}

const DecisionCard = onDemand(async () => (await import('./decision-card')).DecisionCard);

const PurchaseSheet = onDemand(async () => (await import('./investments-view')).PurchaseSheet);

/** Nobody gets rid of a lawsuit by closing the card. */
const stayInCourt = () => showToast('Lawsuit', "It won't go away. Settle it or fight it.", 'info');

const keepBusiness = () => {
  closeModal();
  declineBuyout();
};

/** Businesses and shares: money that works. */
export const ventures: Feature = {
  views: {
    investments: {
      draw: onDemand(async () => (await import('./investments-view')).InvestmentsView),
      full: true,
    },
    'business-detail': {
      draw: onDemand(async () => (await import('./business-view')).BusinessView),
      full: true,
    },
    'trading-desk': {
      draw: onDemand(async () => (await import('../exchange/trading-desk')).TradingDesk),
      full: true,
    },
  },
  screens: {
    openInvestmentHub() {
      investTab.set('businesses');
      open('investments');
    },
    openBusinessPurchase({ kind }) {
      open('openInvestmentHub');
      openSheet(`Purchase ${kind.name}?`, PurchaseSheet, { kind });
    },
    decideForBusiness(decision) {
      const { what, business } = decision;
      if (what === 'buyout') offerModal('Buyout Offer', DecisionCard, { decision }, keepBusiness);
      else offerModal(`Lawsuit: ${business.name}`, DecisionCard, { decision }, stayInCourt);
    },
  },
};
