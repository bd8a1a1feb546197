import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { askModal } from '../../shell/overlays/modal';
import type { Decision } from './decisions';
import { investInvitation } from './hub';

declare module '../../core/page' {
  interface Views {
    investments: NoProps;
    'business-detail': { id: number };
    'trading-desk': NoProps;
  }
  interface Screens {
    decideForBusiness: Decision;
  }
}

const DecisionCard = onDemand(async () => (await import('./decision-card')).DecisionCard);

/** Businesses and shares: money that works. */
export const ventures: Feature = {
  views: {
    investments: {
      draw: onDemand(async () => (await import('./investments-view')).InvestmentsView),
      full: true,
      invites: investInvitation,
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
    decideForBusiness(decision) {
      const { what, business } = decision;
      askModal(what === 'lawsuit' ? `Lawsuit: ${business.name}` : 'Buyout Offer', DecisionCard, { decision });
    },
  },
};
