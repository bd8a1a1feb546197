import { addPostToFeed } from '../../common/posts';
import { receive } from '../../common/price';
import { formatCompact } from '../../core/format';
import { orZero } from '../../core/numbers';
import { open, saveGame, showToast, updateUI } from '../../core/page';
import { businessDefaults, type RenewalOffer } from '../../core/record/business';
import { isAhead } from '../../core/record/is-it-out';
import type { ReleaseApproval } from '../../core/record/release';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { keptInWords, leaveMastersBehind } from './masters';
import { _getLabelObligationCount, countFromNow } from './obligations';
import { deliverablesOf, labelWith } from './offer';
import { changeScore, scoreOf } from './standing';
import { openingOffer } from './worth';
import { writeOffAdvance } from './written-off';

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
    newAdvance: Math.max(state.label.tier * advance, advanceToday()),
  };
}

/** The advance that the player's own label would offer if the artist wasn't signed yet. */
function advanceToday(): number {
  const label = labelWith(state.label.id);
  return label ? openingOffer(label).advance : 0;
}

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

/** The label made an offer, and the player didn't accept it. The contract goes on. */
export const hasOfferLapsed = (): boolean =>
  Boolean(state.label.renewalMeetingDone) && !state.label.renewalOffer;

/** Leaves the label at the end of the contract. The rest of the advance is written off. */
export function leaveAfterContract(): void {
  if (!state.label.signed || _getLabelObligationCount() > 0) return;
  const kept = keptInWords();
  leaveMastersBehind();
  becomeIndependent();
  showToast(
    'Going Independent',
    kept
      ? `Your contract has ended. ${kept}.`
      : 'Your contract has ended. You are now independent — 100% of royalties are yours.',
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
  writeOffAdvance();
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
    recouped: 0,
  });
  countFromNow();
}

/** Removes everything about the label from the career. Other labels only remember the lost advance. */
export function becomeIndependent(): void {
  writeOffAdvance();
  state.label = businessDefaults().label;
  for (const work of [...state.songs, ...state.projects]) if (isAhead(work)) forgetAnswer(work);
}

/** Cancels the label's decision about unreleased music. A new label decides for itself. */
function forgetAnswer(work: ReleaseApproval): void {
  work.approvalStatus = 'none';
  delete work.pitchedWeek;
  delete work.reviewDueWeek;
  delete work.heardWeek;
}

function finish(): void {
  updateUI();
  open('openLabelHub');
  saveGame();
}
