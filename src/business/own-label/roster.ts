import { uniform } from '../../core/chance';
import { formatMoney } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import type { LabelDecision, OwnedLabel, RosterArtist } from '../../core/record/own-label';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { checkBank, payFromBank } from './bank';
import {
  canTalk,
  lblEnsureContract,
  lblRenewQuote,
  lblWeeksLeft,
  MOST_SPLIT,
  takeOffRoster,
} from './contracts';
import { artistNamed, lblQueueDecision } from './inbox';
import { STANDARD_SPLIT } from './money';
import { lblGainMgmt, moveReputation } from './standing';

export const CAMPAIGN = 250_000;
/** An artist this happy has nothing to ask for. */
const CONTENT = 90;

export function checkInvest({ name, campaignWeek }: RosterArtist): void {
  if (campaignWeek === state.week) {
    throw new Refusal('Already Running', sentence`${name} is getting a push this week.`);
  }
  checkBank(CAMPAIGN, 'Not enough in the label bank.');
}

/** People play the artist more until the next week, and a record that comes out now gains from it. */
export function lblInvest(label: OwnedLabel, name: string): void {
  const artist = artistNamed(label, name);
  if (!artist) return;
  checkInvest(artist);
  payFromBank(CAMPAIGN);
  artist.campaignWeek = state.week;
  artist.weeklyStreams = Math.floor(artist.weeklyStreams * uniform(1.15, 1.35));
  artist.mood = Math.min(100, artist.mood + 12);
  showToast('Campaign Funded', sentence`${name} is getting a push.`, 'success');
  updateUI();
}

export function checkRenegotiate({ split, mood }: RosterArtist): void {
  if ((split || STANDARD_SPLIT) >= MOST_SPLIT) {
    throw new Refusal('At Ceiling', sentence`Their split is already at ${MOST_SPLIT}%.`);
  }
  if (mood >= CONTENT) throw new Refusal('No Need', "They're happy with what they have.");
}

export function lblRenegotiate(label: OwnedLabel, name: string, split: number): void {
  const artist = artistNamed(label, name);
  if (!artist || artist.split !== split) return;
  checkRenegotiate(artist);
  artist.split = Math.min(MOST_SPLIT, (split || STANDARD_SPLIT) + 5);
  artist.mood = Math.min(100, artist.mood + 18);
  moveReputation(label, 1);
  lblGainMgmt(0.5, 'You handled a renegotiation.');
  showToast('Deal Improved', sentence`${name} now takes ${artist.split}%.`, 'success');
  updateUI();
}

/** Ends the contract at once. What is left of the advance is lost. */
export function lblConfirmDrop(label: OwnedLabel, name: string): void {
  const artist = artistNamed(label, name);
  if (!artist) return;
  takeOffRoster(label, artist);
  moveReputation(label, -4);
  showToast('Contract Ended', sentence`${name} has left the label.`, 'info');
  updateUI();
}

export function checkTalks(artist: RosterArtist): void {
  if (!canTalk(artist)) {
    throw new Refusal('Too Early', sentence`${artist.name} will not talk terms until the final year.`);
  }
}

export const expiryOf = (label: OwnedLabel, name: string): LabelDecision | undefined =>
  label.inbox.find(({ kind, artist }) => kind === 'expiry' && artist === name);

/** Lays an extension on the desk, unless one lies there. */
export function lblRenewContract(label: OwnedLabel, name: string): LabelDecision | undefined {
  const artist = artistNamed(label, name);
  if (!artist) return undefined;
  checkTalks(lblEnsureContract(artist));
  const decision = expiryOf(label, name) ?? offerRenewal(label, artist, sentence`${name}'s Contract`);
  updateUI();
  return decision;
}

const inWeeksLeft = (weeks: number): string => (weeks === 1 ? '1 week' : `${weeks} weeks`);

export function offerRenewal(
  label: OwnedLabel,
  artist: RosterArtist,
  title: string,
  why = '',
): LabelDecision {
  const { standardFee, premiumFee, standardOdds, premiumOdds, years } = lblRenewQuote(artist, label);
  const left = inWeeksLeft(lblWeeksLeft(artist));
  const terms = sentence`A straight extension costs ${formatMoney(standardFee)}. Sweetening it costs ${formatMoney(premiumFee)} and five more points, but they are far likelier to stay.`;
  return lblQueueDecision({
    kind: 'expiry',
    artist: artist.name,
    icon: 'fa-file-contract',
    color: '#f59e0b',
    title,
    blurb: why ? 'They could leave with the next record.' : sentence`${left} left to re-sign.`,
    body: `${why || sentence`${artist.name} has ${left} left on a ${artist.contractYears}-year deal.`}\n${terms}`,
    fee: standardFee,
    feeB: premiumFee,
    odds: standardOdds,
    oddsB: premiumOdds,
    years,
  });
}
