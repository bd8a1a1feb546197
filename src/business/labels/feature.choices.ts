/*
 * Lists what a simulated player can do with a label, as ideas that look at the current state and
 * return either a move or nothing. Signing needs a player without a label, and all the other ideas
 * need a signed one. A move carries a tap that does the work, often with a price and the name of
 * what it is about. Nothing is signed, paid or pitched until that tap is called.
 */
import { albumAhead, type Ideas, songInVault } from '../../../testing/choice';
import { canPay } from '../../common/price';
import { chance, pick } from '../../core/chance';
import { state } from '../../core/state';
import { acceptLabelAdvance } from './advance';
import { buyBackMasters, mastersPrice, signTerminationContract, terminationPrice } from './legal';
import { submitToAR } from './meeting';
import { type Concession, concede } from './negotiate';
import { _getLabelObligationCount } from './obligations';
import { incomingOffers, openingOffer, tempDeal } from './offer';
import { acceptAnrRejection, fightAnrDecision, reviseForAnr, revisionPrice } from './rejection';
import { leaveAfterContract, renewalGrade, renewContract, triggerContractRenewalMeeting } from './renewal';
import { LABEL_PITCH, pitchItemToLabel } from './review';
import { askForStudioTime, pressPrice, requestLabelBudget, useLabelPR } from './services';
import { signContract } from './sign';

/** An advance is neither income nor an expense, so there is nothing to compare in the ledger. */
const EXCHANGE = { cash: 0, bookedAs: 'exchange' } as const;

/**
 * Finishes a fulfilled contract in one go. Where the grade is 'not renewing' or the meeting has
 * already been held, the player leaves. Otherwise the meeting has to be triggered before the
 * renewal, which takes no offer as an argument.
 */
function closeCycle(): void {
  if (renewalGrade() === 'not renewing' || state.label.renewalMeetingDone) {
    leaveAfterContract();
  } else {
    triggerContractRenewalMeeting();
    renewContract();
  }
}

export const choices: Ideas = {
  'sign with a label': () => {
    // Picks between the last two offers in the list, or takes the single one there is.
    const label = !state.label.signed && pick(incomingOffers().slice(-2));
    if (!label) return;
    const offer = pick<Concession>(['360', 'masters', 'control']);
    const sign = () => {
      // signContract takes no arguments, so the deal with its one concession has to be in tempDeal
      // before the call.
      tempDeal.set(concede(openingOffer(label), offer, true));
      signContract();
    };
    // The advance is paid a moment after signing.
    return { on: label.name, tap: sign };
  },
  'borrow from the label': () =>
    state.label.signed && { price: EXCHANGE, earns: true, tap: acceptLabelAdvance },
  'change the contract, or end it': () => {
    if (!state.label.signed) return;
    // Comes before the other two ways out, so a player who owes nothing pays neither for masters
    // nor for an early release.
    if (_getLabelObligationCount() === 0)
      return { price: EXCHANGE, earns: true, isOnce: true, tap: closeCycle };
    // Worked out once, so the amount checked by canPay is the amount handed to buyBackMasters.
    const price = mastersPrice();
    if (!state.label.ownsMasters && canPay(price)) {
      return { price, isOnce: true, tap: () => buyBackMasters(price) };
    }
    // Reached while something is still owed and the masters are either owned already or too
    // expensive. Leaving early costs fans and buzz, so it comes up in one of twenty cases.
    return chance(0.05) && { price: terminationPrice(), isOnce: true, tap: signTerminationContract };
  },
  'play a song to the label': () => {
    const song = state.label.signed && songInVault();
    return (
      song && {
        on: song.title,
        price: LABEL_PITCH,
        tap: () => pitchItemToLabel('song', song.id),
      }
    );
  },
  'play an album to the label': () => {
    const album = state.label.signed && albumAhead();
    return (
      album && {
        on: album.title,
        price: LABEL_PITCH,
        tap: () => pitchItemToLabel('project', album.id),
      }
    );
  },
  'sit down with the A&R': () => {
    const song = state.label.signed && songInVault();
    return song && { on: song.title, tap: () => submitToAR(song.id) };
  },
  'answer to a no': () => {
    const song =
      state.label.signed && state.songs.find(({ approvalStatus }) => approvalStatus === 'rejected');
    if (!song) return;
    // Three answers share the cases: 30% fight, 21% accept (0.3 of the remaining 0.7), and the
    // last 49% pay for a revision.
    if (chance(0.3)) return { on: song.title, tap: () => fightAnrDecision(song.id) };
    if (chance(0.3)) return { on: song.title, tap: () => acceptAnrRejection(song.id) };
    return { on: song.title, price: revisionPrice(), isOnce: true, tap: () => reviseForAnr(song.id) };
  },
  "use the label's studio": () => state.label.signed && { rests: true, tap: askForStudioTime },
  'ask for a promo budget': () => state.label.signed && { isOnce: true, tap: requestLabelBudget },
  'call the press office': () => {
    // The price depends on the service, so one pick serves the name, the price and the tap.
    const service = pick(['press', 'crisis', 'interview'] as const);
    return state.label.signed && { on: service, price: pressPrice(service), tap: () => useLabelPR(service) };
  },
};
