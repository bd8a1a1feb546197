import { addPostToFeed } from '../../common/posts';
import { receive } from '../../common/price';
import { formatCompact } from '../../core/format';
import { orZero } from '../../core/numbers';
import { open, saveGame, showToast, updateUI } from '../../core/page';
import { businessDefaults, type RenewalOffer } from '../../core/record/business';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { _getLabelObligationCount } from './obligations';
import { deliverablesOf } from './offer';
import { changeScore, scoreOf } from './standing';

export type Grade = RenewalOffer['offerType'] | 'not renewing';

const REVENUE_PER_POINT = 50_000;

/** The label's score for the finished cycle. */
function renewalScore(): number {
  const { label } = state;
  const revenue = Math.min(20, orZero(label.revenueGenerated) / REVENUE_PER_POINT);
  // Whole numbers avoid a rounding error: 0.45 × 100 + 0.35 × 100 is slightly less than 80.
  const standing = 45 * scoreOf(label, 'relationship') + 35 * scoreOf(label, 'trust');
  return Math.floor((standing + 100 * revenue) / 100);
}

export function renewalGrade(): Grade {
  const score = renewalScore();
  if (score >= 81) return 'premium';
  if (score >= 66) return 'improved';
  return score >= 41 ? 'standard' : 'not renewing';
}

const BETTER = {
  improved: { royalty: 5, most: 70, advance: 75_000, priority: 10 },
  premium: { royalty: 10, most: 75, advance: 150_000, priority: 20 },
} as const;

export function renewalOffer(): RenewalOffer | null {
  const grade = renewalGrade();
  if (grade === 'not renewing') return null;
  if (grade === 'standard') return { offerType: grade };
  const { royalty, most, advance } = BETTER[grade];
  const rate = state.label.royaltyRate || 20;
  return {
    offerType: grade,
    newRoyalty: Math.max(rate, Math.min(most, rate + royalty)),
    newAdvance: state.label.tier * advance,
  };
}

/** False near the highest royalty: there it rises by less, or not at all. */
export const risesAsUsual = ({ offerType, newRoyalty }: RenewalOffer): boolean =>
  offerType === 'standard' || newRoyalty === (state.label.royaltyRate || 20) + BETTER[offerType].royalty;

export const checkMeeting = (): void => {
  if (state.label.renewalMeetingDone) {
    throw new Refusal('Meeting Already Held', 'The renewal meeting was already completed.');
  }
};

/** Opens the meeting about a renewal. It takes place once in each cycle. */
export function triggerContractRenewalMeeting(): void {
  if (!state.label.signed || _getLabelObligationCount() > 0) return;
  checkMeeting();
  const offer = renewalOffer();
  if (!offer) return;
  Object.assign(state.label, { renewalMeetingDone: true, renewalOffer: offer });
  open('renewalMeeting', { offer });
  updateUI();
}

/** The meeting in which the label waits for an answer. */
export function openMeeting(): { offer: RenewalOffer } | null {
  const { renewalOffer: offer } = state.label;
  return offer ? { offer } : null;
}

/** Leaving the meeting without an answer counts as a refusal. */
export function leaveMeeting(): void {
  delete state.label.renewalOffer;
  updateUI();
}

/** Leaves the label at the end of the contract. The rest of the advance is written off. */
export function leaveAfterContract(): void {
  if (!state.label.signed || _getLabelObligationCount() > 0) return;
  becomeIndependent();
  showToast(
    'Going Independent',
    'Your contract has ended. You are now independent — 100% of royalties are yours.',
  );
  addPostToFeed(state.name, 'New chapter. Independent and focused.');
  finish();
}

/** Starts another cycle with the terms of the meeting. */
export function renewContract(): void {
  const { label } = state;
  const { renewalOffer: offer } = label;
  if (!offer || !label.signed) return;
  delete label.renewalOffer;
  beginCycle();
  const { offerType, newRoyalty = label.royaltyRate, newAdvance = 0 } = offer;
  if (offerType === 'standard') {
    showToast('Contract Renewed', 'Standard renewal signed. All obligations reset.');
  } else {
    label.royaltyRate = newRoyalty;
    label.cashAdvance = newAdvance;
    changeScore('priority', BETTER[offerType].priority);
    receive({ cash: newAdvance, bookedAs: 'exchange' });
    showToast(
      'Renewed on Better Terms',
      `Royalty now ${newRoyalty}%. +$${formatCompact(newAdvance)} advance deposited.`,
    );
  }
  finish();
}

function beginCycle(): void {
  const { albums, singles, eps, videos } = deliverablesOf(state.label.id);
  Object.assign(state.label, {
    albumsLeft: albums,
    albumsTotal: albums,
    singlesObligation: singles,
    epsObligation: eps,
    videosObligation: videos,
    signedWeek: state.week,
    weeksSigned: 0,
    renewalMeetingDone: false,
    cashAdvance: 0,
    // What the old advance took stays with the label.
    keptByLabel: orZero(state.label.keptByLabel) + orZero(state.label.recouped),
    recouped: 0,
  });
}

/** Removes everything about the label from the career. Its answers about unreleased music stay. */
export function becomeIndependent(): void {
  state.label = businessDefaults().label;
}

function finish(): void {
  updateUI();
  open('openLabelHub');
  saveGame();
}
