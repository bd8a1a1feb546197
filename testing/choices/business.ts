/*
 * Prepares choices for the business side of a career: the manager, the bank, the label contract
 * and the other artists of the label. Whether somebody is hired or signed decides what is on
 * offer, and a falsy guard such as `state.label.signed && ...` means there is no choice now. Loans
 * and contract settlements move cash without a ledger entry, so they carry `EXCHANGE`; payments
 * for a service carry their own price. Some taps take no arguments and read a shared deal or
 * draft, which must be set before they run.
 */
import { availableCredit, debt, processBankAction } from '../../src/business/finance/credit-line';
import { acceptLabelAdvance } from '../../src/business/labels/advance';
import {
  buyBackMasters,
  mastersPrice,
  signTerminationContract,
  terminationPrice,
} from '../../src/business/labels/legal';
import {
  giftPrice,
  praiseMate,
  sendLabelMateGift,
  startBeefWithMate,
} from '../../src/business/labels/mates/befriend';
import { beginDraft } from '../../src/business/labels/mates/draft';
import { featureTerms, jointAlbumTerms, proposeCompilation } from '../../src/business/labels/mates/offers';
import { finalizeCollabAndRelease } from '../../src/business/labels/mates/record-together';
import {
  confirmScoutArtist,
  findCandidate,
  scoutingPrice,
  scoutingRest,
} from '../../src/business/labels/mates/scouting';
import { submitToAR } from '../../src/business/labels/meeting';
import { type Concession, concede } from '../../src/business/labels/negotiate';
import { _getLabelObligationCount } from '../../src/business/labels/obligations';
import { tempDeal } from '../../src/business/labels/offer';
import {
  acceptAnrRejection,
  fightAnrDecision,
  reviseForAnr,
  revisionPrice,
} from '../../src/business/labels/rejection';
import {
  leaveAfterContract,
  renewalGrade,
  renewContract,
  triggerContractRenewalMeeting,
} from '../../src/business/labels/renewal';
import { LABEL_PITCH, pitchItemToLabel } from '../../src/business/labels/review';
import {
  askForStudioTime,
  pressPrice,
  requestLabelBudget,
  useLabelPR,
} from '../../src/business/labels/services';
import { signContract } from '../../src/business/labels/sign';
import { openingOffer } from '../../src/business/labels/worth';
import {
  answerRaise,
  dismiss,
  firstMonthOf,
  hire,
  monthlySalary,
  payOverdue,
} from '../../src/business/management/contract';
import { hired } from '../../src/business/management/manager';
import { ROSTER } from '../../src/business/management/roster';
import { ABILITIES, CATEGORIES } from '../../src/business/management/work/abilities';
import { targets } from '../../src/business/management/work/campaign-target';
import { setFocus, setGoal, setMode } from '../../src/business/management/work/choices';
import { askForPlan } from '../../src/business/management/work/plan';
import { answerTask, pendingTasks } from '../../src/business/management/work/tasks';
import { incomingOffers } from '../../src/common/label-offers';
import { canPay, type Price } from '../../src/common/price';
import { chance, pick, uniform } from '../../src/core/chance';
import { whyNot } from '../../src/core/refusal';
import { state } from '../../src/core/state';
import { albumAhead, type Ideas, songInVault } from './choice';

/** Nothing is earned or spent, and the ledger is silent. */
const EXCHANGE = { cash: 0, bookedAs: 'exchange' } as const;

export const withAManager: Ideas = {
  'hire a manager': () => {
    const manager = pick(ROSTER)!;
    return { on: manager.name, price: firstMonthOf(manager), isOnce: true, tap: () => hire(manager.id) };
  },
  // A manager who may enter awards alone pays their fee at once.
  'ask for a plan': () => hired() && { earns: true, tap: askForPlan },
  'decide about a task': () => {
    const task = pick(pendingTasks());
    if (!task) return;
    const ability = ABILITIES[task.category];
    // Abilities without a price cost nothing. If one costs 300, a yes takes 300 and a no takes 0;
    // `take` accepts both, but reports the no as a free tap. The cast is needed because the
    // table's functions each expect their own kind of task.
    const price: Price = { cash: ability.price?.(task as never) ?? 0, bookedAs: 'Promotion' };
    return { on: task.label, price, isOnce: true, tap: () => answerTask(task.key, chance(0.8)) };
  },
  'change what the manager does alone': () => {
    const category = pick(CATEGORIES)!;
    return hired() && { on: category, tap: () => setMode(category, pick(['off', 'ask', 'auto'])) };
  },
  'choose what the manager works on': () => {
    // Targets are looked up only with a manager, and there may be none even then.
    const target = hired() && pick(targets());
    return target && { on: target.key, tap: () => setFocus(target.key) };
  },
  'set a goal': () => hired() && { tap: () => setGoal(pick(['hype', 'balanced'])) },
  'answer to a raise': () => state.management.raise && { tap: () => answerRaise(chance(0.6)) },
  'pay the manager late': () =>
    state.management.paused && { price: monthlySalary(), isOnce: true, tap: payOverdue },
  'part with the manager': () => hired() && chance(0.1) && { isOnce: true, tap: dismiss },
};

export const withTheBank: Ideas = {
  'take out a loan': () => {
    // A credit of 1,000 and a draw of 0.25 make 250. Rounding up keeps a small credit from turning
    // into a loan of zero; with no credit there is nothing to borrow.
    const amount = Math.ceil(availableCredit() * uniform(0, 1));
    if (!amount) return;
    // Two taps may borrow twice: for 250, cash may rise by 0, 250 or 500, and the ledger must not
    // mention it.
    return { price: EXCHANGE, pays: amount, tap: () => processBankAction('borrow', amount) };
  },
  'pay back a loan': () => {
    // Whoever taps twice pays twice.
    const amount = Math.min(debt(), Math.floor(state.cash / 2));
    // Only the amount is replaced; the booking stays an exchange, so the ledger must keep silent
    // here too.
    const price = { ...EXCHANGE, cash: amount };
    // With no debt, or with cash at zero or below, the amount isn't positive and there is no
    // choice.
    return amount > 0 && { price, tap: () => processBankAction('repay', amount) };
  },
};

function closeCycle(): void {
  // A label that won't renew, or a meeting that has already been held, leads out of the contract.
  // Otherwise the meeting comes first and the renewal is signed after it; if the meeting is
  // refused, the error keeps the renewal from running.
  if (renewalGrade() === 'not renewing' || state.label.renewalMeetingDone) {
    leaveAfterContract();
  } else {
    triggerContractRenewalMeeting();
    renewContract();
  }
}

export const withALabel: Ideas = {
  'sign with a label': () => {
    // Only the last two offers in the list are considered, and only while unsigned.
    const label = !state.label.signed && pick(incomingOffers().slice(-2));
    if (!label) return;
    const offer = pick<Concession>(['360', 'masters', 'control']);
    const sign = () => {
      // `signContract` takes no arguments, so the deal has to be in `tempDeal` before it is
      // called. The opening offer is worked out in the tap, while the label and the concession
      // were drawn before it.
      tempDeal.set(concede(openingOffer(label), offer, true));
      signContract();
    };
    // The advance comes when the ink is dry.
    return { on: label.name, tap: sign };
  },
  'borrow from the label': () =>
    state.label.signed && { price: EXCHANGE, earns: true, tap: acceptLabelAdvance },
  'change the contract, or end it': () => {
    if (!state.label.signed) return;
    // A fulfilled contract comes first, so buying masters or breaking the contract is considered
    // only while something is still owed. `earns` skips the check on dollars, since the way out or
    // the renewal decides what is paid.
    if (_getLabelObligationCount() === 0)
      return { price: EXCHANGE, earns: true, isOnce: true, tap: closeCycle };
    const price = mastersPrice();
    // The same price object is shown and handed over, so both must agree. If the masters are
    // already owned or too dear, the idea falls through to ending the contract, one time in
    // twenty.
    if (!state.label.ownsMasters && canPay(price)) {
      return { price, isOnce: true, tap: () => buyBackMasters(price) };
    }
    return chance(0.05) && { price: terminationPrice(), isOnce: true, tap: signTerminationContract };
  },
  'play a song to the label': () => {
    const song = state.label.signed && songInVault();
    return (
      song && {
        on: song.title,
        price: LABEL_PITCH,
        isOnce: true,
        // The kind goes along with the id, which tells the label whether to look among songs or
        // projects.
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
        isOnce: true,
        tap: () => pitchItemToLabel('project', album.id),
      }
    );
  },
  'sit down with the A&R': () => {
    const song = state.label.signed && songInVault();
    return song && { on: song.title, tap: () => submitToAR(song.id) };
  },
  'answer to a no': () => {
    // Takes the first rejected song in the list, so the same one comes up until its status
    // changes.
    const song =
      state.label.signed && state.songs.find(({ approvalStatus }) => approvalStatus === 'rejected');
    if (!song) return;
    // The draws follow one another: 30% fight, 0.7 × 0.3 = 21% accept, and the other 49% revise.
    // Only the revision has a price.
    if (chance(0.3)) return { on: song.title, tap: () => fightAnrDecision(song.id) };
    if (chance(0.3)) return { on: song.title, tap: () => acceptAnrRejection(song.id) };
    return { on: song.title, price: revisionPrice(), isOnce: true, tap: () => reviseForAnr(song.id) };
  },
  "use the label's studio": () => state.label.signed && { rests: true, tap: askForStudioTime },
  'ask for a promo budget': () => state.label.signed && { isOnce: true, tap: requestLabelBudget },
  'call the press office': () => {
    // Drawn once, outside the tap, so that the price belongs to the service that is really called.
    const service = pick(['press', 'crisis', 'interview'] as const);
    return state.label.signed && { on: service, price: pressPrice(service), tap: () => useLabelPR(service) };
  },
};

/**
 * Gives a position in the list, not a mate. The first position is 0, which is falsy, so callers
 * must compare with undefined or the first mate would never be chosen. Without mates it is
 * undefined.
 */
const placeOfMate = () => pick([...state.label.mates.keys()]);

export const withLabelMates: Ideas = {
  'send a gift': () => {
    const place = placeOfMate();
    return place !== undefined && { price: giftPrice(), tap: () => sendLabelMateGift(place) };
  },
  'speak of a label mate': () => {
    const place = placeOfMate();
    // Drawn per tap, so a player may praise a mate and start a beef with them in two quick taps.
    return place !== undefined && { tap: () => (chance(0.8) ? praiseMate(place) : startBeefWithMate(place)) };
  },
  'bring somebody to the label': () => {
    if (!state.label.signed || scoutingRest()) return;
    // The candidate is found before the tap, so that the name shown is the artist who is signed,
    // also on a second tap.
    const candidate = findCandidate();
    return {
      on: candidate.name,
      price: scoutingPrice(),
      isOnce: true,
      tap: () => confirmScoutArtist(candidate),
    };
  },
  'record with label mates': () => {
    const place = placeOfMate();
    if (place === undefined) return;
    const ask = pick([featureTerms, jointAlbumTerms, proposeCompilation]);
    // The terms are asked for twice: once to see whether they are refused, then to use them.
    // Asking must therefore have no lasting effect.
    if (whyNot(() => ask(place))) return;
    const terms = ask(place);
    if (terms.mates.length === 0) return;
    // The tap takes no arguments and works from this draft, so it has to be begun while preparing.
    // Draft and price come from the same terms and can't drift apart.
    beginDraft(terms);
    return { on: terms.kind, price: terms.price, isOnce: true, tap: finalizeCollabAndRelease };
  },
};
