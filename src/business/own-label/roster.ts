/*
 * Carries out the player's dealings with signed artists: paying for a push, raising a split,
 * ending a contract and opening renewal talks. The functions look the artist up by name and do
 * nothing when nobody is found, then change the label's own record in place and refresh the page.
 * Renewal works differently, because it settles nothing itself: it puts an 'expiry' decision in
 * the inbox and returns it, so that the caller can open it. `offerRenewal` builds that decision
 * and leaves the refresh to its caller.
 */
import { counted } from '../../common/counted';
import { uniform } from '../../core/chance';
import { showToast, updateUI } from '../../core/page';
import type { LabelDecision, OwnedLabel, RosterArtist } from '../../core/record/own-label';
import { Refusal } from '../../core/refusal';
import { sentence } from '../../i18n/sentence';
import { payFromBank } from './bank';
import { canTalk, lblRenewQuote, lblWeeksLeft, MOST_SPLIT, partWith } from './contracts';
import { artistNamed, lblQueueDecision } from './inbox';
import { STANDARD_SPLIT } from './money';
import { lblMoney } from './money-text';
import { lblGainMgmt, moveReputation } from './standing';

export const CAMPAIGN = 250_000;
/** People play the artist more until the next week, and a record that comes out now gains from it. */
export function lblInvest(label: OwnedLabel, name: string): void {
  // A name that is no longer found ends the call before any money moves.
  const artist = artistNamed(label, name);
  if (!artist) return;
  // Payment comes before the gains, so an error thrown here leaves streams and mood untouched.
  payFromBank(label, CAMPAIGN, 'Not enough in the label bank.');
  // With 10,000 weekly streams and a factor of 1.2 the artist goes to 12,000. Rounding down keeps
  // the count whole, and an artist at 0 stays at 0.
  artist.weeklyStreams = Math.floor(artist.weeklyStreams * uniform(1.15, 1.35));
  artist.mood = Math.min(100, artist.mood + 12);
  showToast('Campaign Funded', sentence`${name} is getting a push.`, 'success');
  updateUI();
}

export function lblRenegotiate(label: OwnedLabel, name: string, split: number): void {
  const artist = artistNamed(label, name);
  // `split` is the figure the caller had on screen. After a rise from 20 to 25, a second call that
  // still says 20 stops here, so one offer cannot raise the split twice.
  if (!artist || artist.split !== split) return;
  // A split of 0 counts as the standard one, here and in the sum below. The ceiling is tested
  // before anything changes.
  if ((split || STANDARD_SPLIT) >= MOST_SPLIT) {
    throw new Refusal('At Ceiling', sentence`Their split is already at ${MOST_SPLIT}%.`);
  }
  // The step is five points, or less near the ceiling: two points under it, the artist gains two.
  artist.split = Math.min(MOST_SPLIT, (split || STANDARD_SPLIT) + 5);
  artist.mood = Math.min(100, artist.mood + 18);
  moveReputation(label, 1);
  lblGainMgmt(0.5, 'You handled a renegotiation.');
  showToast('Deal Improved', sentence`${name} now takes ${artist.split}%.`, 'success');
  updateUI();
}

/** Ends the contract at once. What is left of the advance is lost. */
export function lblConfirmDrop(label: OwnedLabel, name: string): void {
  // Once the name is gone from the roster, a repeated call ends here and the reputation is not
  // charged again.
  const artist = artistNamed(label, name);
  if (!artist) return;
  partWith(label, artist);
  moveReputation(label, -4);
  showToast('Contract Ended', sentence`${name} has left the label.`, 'info');
  updateUI();
}

/**
 * Matches on the artist's name as well as the kind, since several artists can have a renewal open
 * at once. Gives undefined when this one has none.
 */
export const expiryOf = (label: OwnedLabel, name: string): LabelDecision | undefined =>
  label.inbox.find(({ kind, artist }) => kind === 'expiry' && artist === name);

/** Lays an extension on the desk, unless one lies there. */
export function lblRenewContract(label: OwnedLabel, name: string): LabelDecision | undefined {
  const artist = artistNamed(label, name);
  if (!artist) return undefined;
  // Too early is a thrown refusal, while a missing artist is a quiet undefined. Callers have to
  // handle the undefined themselves.
  if (!canTalk(artist)) {
    const text = sentence`${name} will not talk terms until the final year.`;
    throw new Refusal('Too Early', text, 'info');
  }
  const left = inWeeksLeft(artist);
  const about = sentence`${name} has ${left} left on a ${artist.contractYears}-year deal.`;
  // An open decision is returned as it stands, with the fees and odds quoted when it was made.
  // `about` is used only for a new one.
  const decision = expiryOf(label, name) ?? offerRenewal(label, artist, sentence`${name}'s Contract`, about);
  updateUI();
  return decision;
}

export const inWeeksLeft = (artist: RosterArtist): string => counted(lblWeeksLeft(artist), 'week');

/** Lays the terms of an extension on the desk. `about` says why now. */
export function offerRenewal(
  label: OwnedLabel,
  artist: RosterArtist,
  title: string,
  about: string,
): LabelDecision {
  // The quote is copied into the decision below. `fee` and `odds` belong to the plain extension,
  // `feeB` and `oddsB` to the sweetened one, and the decision card shows the pairs as answers a
  // and b.
  const { standardFee, premiumFee, standardOdds, premiumOdds, years } = lblRenewQuote(artist, label);
  const terms = sentence`A straight extension costs ${lblMoney(standardFee)}. Sweetening it costs ${lblMoney(premiumFee)} and five more points, but they are far likelier to stay.`;
  return lblQueueDecision({
    kind: 'expiry',
    artist: artist.name,
    icon: 'fa-file-contract',
    color: '#f59e0b',
    title,
    blurb: sentence`${inWeeksLeft(artist)} left to re-sign.`,
    body: `${about} ${terms}`,
    fee: standardFee,
    feeB: premiumFee,
    odds: standardOdds,
    oddsB: premiumOdds,
    years,
  });
}
