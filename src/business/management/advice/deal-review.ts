/*
 * Turns the terms of a label offer into a verdict, a list of risks and, for managers of higher
 * tiers, further advice. reviewDeal() only builds the texts and leaves the state alone.
 * countReview() takes its result afterwards, and is the part that writes to the management record
 * and saves the game.
 */
import { formatMoney } from '../../../core/format';
import { count } from '../../../core/numbers';
import { saveGame } from '../../../core/page';
import { state } from '../../../core/state';
import { OFFENDED_AT, ROYALTIES } from '../../labels/negotiate';
import { type DealTerms, isTheirGenre, type OutsideLabel } from '../../labels/offer';
import { note } from '../manager';
import type { ManagerProfile } from '../roster';

export type Verdict = 'High risk' | 'Needs negotiation' | 'Worth considering';

/** A manager's opinion of a contract. Better managers notice more. */
export interface DealReview {
  verdict: Verdict;
  summary: string;
  risks: readonly string[];
  negotiation?: string;
  executive?: string;
}

/**
 * The verdict and the risks are the same for every tier. Tier 2 adds the negotiation check, and
 * tier 3 has that and the executive advice. For lower tiers the spread of false adds no property,
 * so the fields are missing rather than empty.
 */
export function reviewDeal(offer: DealTerms, label: OutsideLabel, { tier }: ManagerProfile): DealReview {
  const required = [offer.singles, offer.albums, offer.eps, offer.videos].reduce(
    (sum, number) => sum + count(number),
    0,
  );
  const terms = `${offer.name} offers ${formatMoney(offer.advance)} up front, ${offer.royalty}% royalties and ${required} total required releases/videos.`;
  return {
    verdict: verdictOn(offer, label),
    summary: `${terms} The advance is recouped from your royalties; it is not free earnings.`,
    risks: risksOf(offer, label),
    ...(tier >= 2 && { negotiation: checkNegotiation(offer, label) }),
    ...(tier >= 3 && { executive: targetTerms(offer, label) }),
  };
}

function verdictOn(offer: DealTerms, label: OutsideLabel): Verdict {
  // These come before the royalty, so even a generous percentage can't make up for them.
  if (!offer.ownsMasters || offer.dealType === '360 Deal' || label.predatory) return 'High risk';
  // An offer that equals the base is good enough: 18 against 18 is worth considering, 17 is not.
  return offer.royalty < label.baseRoyaltyOffer ? 'Needs negotiation' : 'Worth considering';
}

function risksOf(
  { ownsMasters, dealType, creativeControl }: DealTerms,
  { predatory }: OutsideLabel,
): string[] {
  // Each condition gives either its sentence or false. The filter drops the false ones, and the
  // order here is the order on the screen.
  const risks = [
    !ownsMasters && 'The label would own your master recordings permanently.',
    dealType === '360 Deal' && 'A 360 deal also takes a share of merch, touring and brand income.',
    !creativeControl && 'The label can require A&R approval before releases.',
    predatory && 'This label has a reputation for unfavorable long-term terms.',
  ].filter((risk) => risk !== false);
  // The list is never empty, so a reader can rely on a first entry.
  return risks.length > 0 ? risks : ['You keep your masters and creative control, with no 360 clause.'];
}

function checkNegotiation({ moodScore }: DealTerms, label: OutsideLabel): string {
  return [
    `Base royalty is ${label.baseRoyaltyOffer}%.`,
    isTheirGenre(label)
      ? 'The label works in your genre.'
      : 'Your genre is outside its specialty, so its support may be weaker.',
    moodScore >= OFFENDED_AT
      ? 'Your current demands may make this offer collapse.'
      : 'Current demands are still within the label’s likely negotiating range.',
  ].join(' ');
}

function targetTerms({ royalty }: DealTerms, { baseRoyaltyOffer }: OutsideLabel): string {
  // Never suggests less than what is already offered, nor more than the highest royalty. With a
  // base of 18, an offer of 12 leads to 18 and an offer of 25 stays at 25.
  const target = Math.min(ROYALTIES.most, Math.max(baseRoyaltyOffer, royalty));
  return `Keep masters and avoid a 360 clause unless the extra advance clearly outweighs future income you give up. Consider asking for about ${target}% royalties while keeping the advance near the base offer. This is advice, not a guaranteed counteroffer.`;
}

/** Counts a review, but only once for the same terms. */
export function countReview(offer: DealTerms, { verdict }: DealReview, { name }: ManagerProfile): void {
  const { management } = state;
  const { labelId, advance, royalty, dealType, ownsMasters, creativeControl } = offer;
  const key = [labelId, advance, royalty, dealType, ownsMasters, creativeControl].join(':');
  // Only the latest key is remembered. Opening the same review twice in a row changes nothing,
  // writes no note and doesn't save.
  if (management.lastDealReviewKey === key) return;
  management.lastDealReviewKey = key;
  management.results.reviews += 1;
  note(`${name} reviewed ${offer.name} label offer; verdict: ${verdict}.`);
  saveGame();
}
