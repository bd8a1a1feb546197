/*
 * Connects the label screens to the rest of the game: it declares their names and props, then says
 * how each one opens. Full pages are reached through switchView and fetch their drawing code on
 * demand, while dialogs fetch their component first and then show it as a modal. Checks and
 * changes to the state happen here or in the imported functions, before the player sees the page.
 * The deal under negotiation is passed between pages in tempDeal, not in props.
 */
import { type NoProps, open } from '../../core/page';
import type { RenewalOffer } from '../../core/record/business';
import { state } from '../../core/state';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { closeModal, offerModal, showModal, whenFree } from '../../shell/overlays/modal';
import { switchView } from '../../shell/router/switch-view';
import { furtherAdvance } from './advance';
import { mastersPrice, royaltyPrice } from './legal';
import { songsToPlay } from './meeting';
import { labelWith, type Offer, openingOffer, tempDeal } from './offer';
import { leaveMeeting } from './renewal';
import { type PitchKind, pitchItemToLabel } from './review';
import { askForStudioTime, requestLabelBudget } from './services';

/**
 * Merges these names into the interfaces of the core page module, so that the compiler knows them
 * without the core importing this feature. A name added here needs its counterpart in the views or
 * screens below.
 */
declare module '../../core/page' {
  interface Views {
    label: NoProps;
    'label-table': NoProps;
    'contract-paper': NoProps;
    'contract-obligations': NoProps;
    'early-release': NoProps;
    'label-financials': NoProps;
  }
  interface Screens {
    pitchItemToLabel: { kind: PitchKind; id: number };

    openLabelHub: NoProps;
    /** Starts a negotiation with a label. An offer from another one is lost. */
    negotiateDeal: { labelId: string };
    /** Returns to the current negotiation. Below it: opens the contract to sign. */
    _showNegotiationScreen: { labelId: string };
    renderContractPaper: NoProps;
    contractSigned: { offer: Offer };
    _showLabelRejection: { labelId: string };

    openContractObligations: NoProps;
    renewalMeeting: { offer: RenewalOffer };
    renegotiateContract: NoProps;
    terminateContract: NoProps;
    requestLabelAdvance: NoProps;
    viewLabelFinancials: NoProps;

    pitchSongToAR: NoProps;
    meetingVerdict: { id: number; isLiked: boolean };
    openAnrRejectionOptions: { id: number };
    requestLabelBudget: NoProps;
    askForStudioTime: NoProps;
    openLabelPRService: NoProps;
  }
}

/**
 * The import sits inside a function, so the screens load on first use. Later calls get the same
 * module again.
 */
const screens = () => import('./screens/all');

/** Labels: offers, contracts, and life with a label. */
export const labels: Feature = {
  views: {
    label: { draw: onDemand(async () => (await screens()).LabelHub), full: true },
    'label-table': {
      draw: onDemand(async () => (await screens()).NegotiationTable),
      full: true,
    },
    'contract-paper': {
      draw: onDemand(async () => (await screens()).ContractPaper),
      full: true,
    },
    'contract-obligations': { draw: onDemand(async () => (await screens()).ObligationsView), full: true },
    'early-release': { draw: onDemand(async () => (await screens()).EarlyRelease), full: true, passes: true },
    'label-financials': { draw: onDemand(async () => (await screens()).FinancialsView), full: true },
  },
  screens: {
    // Inside the body, pitchItemToLabel means the imported function, as a method's own name is not
    // in scope there. The screen therefore doesn't call itself.
    pitchItemToLabel({ kind, id }) {
      // A pitch that returns false leaves the player where they are. Otherwise the details of the
      // song or project open.
      if (!pitchItemToLabel(kind, id)) return;
      if (kind === 'song') open('showSongDetails', { id });
      else open('showProjectDetails', { id });
    },

    openLabelHub() {
      switchView('label');
    },
    negotiateDeal({ labelId }) {
      const label = labelWith(labelId);
      // An unknown id changes nothing, so the negotiation already in tempDeal survives.
      if (!label) return;
      // Has to come before the switch, because the table gets no props and the opening offer is
      // passed on through tempDeal.
      tempDeal.set(openingOffer(label));
      switchView('label-table');
    },
    _showNegotiationScreen: () => switchView('label-table'),
    renderContractPaper: () => switchView('contract-paper'),
    async contractSigned({ offer }) {
      const { ContractSigned } = await fetched(screens());
      // Switches only once the component is there, so that the hub and the dialog appear together.
      switchView('label');
      showModal('Contract Signed', ContractSigned, { offer });
    },
    async _showLabelRejection({ labelId }) {
      const label = labelWith(labelId);
      // The title needs the label's name, so an unknown id ends here, before anything is fetched.
      if (!label) return;
      const { Rejection } = await fetched(screens());
      switchView('label');
      showModal(`${label.name} — Rejected`, Rejection, { label });
    },

    openContractObligations: () => switchView('contract-obligations'),
    async renewalMeeting({ offer }) {
      const { RenewalMeeting } = await fetched(screens());
      // What happens when the player turns the offer away: the dialog closes first, then
      // leaveMeeting deals with the contract.
      const turnAway = () => {
        closeModal();
        leaveMeeting();
      };
      // Built before the wait, so the title keeps the label's name as it was when the meeting was
      // called.
      const title = `Contract Meeting — ${state.label.name}`;
      whenFree(() => offerModal(title, RenewalMeeting, { offer }, turnAway));
    },
    async renegotiateContract() {
      if (!state.label.signed) return;
      const { LegalOptions } = await fetched(screens());
      // Both prices are worked out as the dialog opens and passed in as props. They depend on
      // buzz, so they would differ if worked out again after it changed.
      showModal('Legal Department', LegalOptions, { masters: mastersPrice(), royalty: royaltyPrice() });
    },
    terminateContract: () => switchView('early-release'),
    async requestLabelAdvance() {
      if (!state.label.signed) return;
      // Worked out before the fetch, so the offer reflects the moment of the request.
      const advance = furtherAdvance();
      const { AdvanceOffer } = await fetched(screens());
      showModal('Advance Request', AdvanceOffer, { advance });
    },
    viewLabelFinancials: () => switchView('label-financials'),

    async pitchSongToAR() {
      if (!state.label.signed) return;
      // Called for its effect alone, as the result isn't used. If it throws, the meeting is
      // neither fetched nor shown.
      songsToPlay();
      const { Meeting } = await fetched(screens());
      showModal('A&R Meeting', Meeting);
    },
    // The verdict has already been reached and comes in as isLiked. This only chooses the title
    // and passes the answer on.
    async meetingVerdict({ id, isLiked }) {
      const { Verdict } = await fetched(screens());
      showModal(isLiked ? 'Approved! 💿' : 'Rejected ❌', Verdict, { id, isLiked });
    },
    async openAnrRejectionOptions({ id }) {
      const { RejectionOptions } = await fetched(screens());
      showModal('A&R Rejection Options', RejectionOptions, { id });
    },
    requestLabelBudget,
    askForStudioTime,
    // Unsigned players get no dialog, as with the advance, the legal department and the A&R
    // meeting.
    async openLabelPRService() {
      if (!state.label.signed) return;
      const { PressOffice } = await fetched(screens());
      showModal('Label PR Department', PressOffice);
    },
  },
};
