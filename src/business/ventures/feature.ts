/*
 * Registers the views and screens for investments and declares the props that each one takes. The
 * drawing code is imported when it is needed. Both kinds of decision share one card but differ in
 * what closing does: a buyout counts as declined, while a lawsuit stays and only a toast appears.
 */
import { type NoProps, open, showToast } from '../../core/page';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { closeModal, offerModal } from '../../shell/overlays/modal';
import { investTab, leaveDesk } from '../exchange/invest-tab';
import '../exchange/record';
import { type Decision, declineBuyout } from './decisions';

/**
 * Merges these names into the page's own interfaces, which gives each its type of props.
 */
declare module '../../core/page' {
  interface Views {
    investments: NoProps;
    'business-detail': { id: number };
  }
  interface Screens {
    /** The investments, with the businesses in front. */
    openInvestmentHub: NoProps;
    decideForBusiness: Decision;
  }
}

/** Nobody gets rid of a lawsuit by closing the card. */
const stayInCourt = () => showToast('Lawsuit', "It won't go away. Settle it or fight it.", 'info');

/**
 * With `pending` cleared, `waitingDecision` finds nothing, so the same offer isn't made again.
 */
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
      back: leaveDesk,
    },
    'business-detail': {
      draw: onDemand(async () => (await import('./business-view')).BusinessView),
      full: true,
    },
  },
  screens: {
    // The tab is set before opening, so the view doesn't start on the stocks or the desk.
    openInvestmentHub() {
      investTab.set('businesses');
      open('investments');
    },
    async decideForBusiness(decision) {
      const { DecisionCard } = await fetched(import('./decision-card'));
      const { what, business } = decision;
      if (what === 'buyout') offerModal('Buyout Offer', DecisionCard, { decision }, keepBusiness);
      else offerModal(`Lawsuit: ${business.name}`, DecisionCard, { decision }, stayInCourt);
    },
  },
};
