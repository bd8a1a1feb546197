/*
 * Keeps the cards on the label's desk and carries out the player's answers to them. `lblResolve`
 * finds the card and its artist, lets `outcome` pick the handler for the card's kind, and then
 * clears the card and shows the words that the handler returned. A handler that returns has used
 * up the card, even if the bank was too low; one that throws leaves it on the desk for another
 * try.
 */
import { addNewest } from '../../core/add-newest';
import { nextId } from '../../core/ids';
import { showToast, updateUI } from '../../core/page';
import type { LabelDecision, OwnedLabel, RosterArtist } from '../../core/record/own-label';
import { sentence } from '../../i18n/sentence';
import { payFromBank, spendFromBank } from './bank';
import { inLuck, lblApplyRenewal, lblArtistWalks, MOST_SPLIT, takeOffRoster } from './contracts';
import { STANDARD_SPLIT } from './money';
import { lblMoney } from './money-text';
import { lblGainMgmt, moveReputation } from './standing';

export type Answer = 'a' | 'b' | 'c';

/** What it costs to keep the press quiet about the player's label. */
export const HUSH_MONEY = 5_000_000;

/** Puts something on the desk. If it is full, the oldest card is lost. */
export function lblQueueDecision(
  card: Omit<LabelDecision, 'id' | 'list' | 'body'> & Partial<LabelDecision>,
): LabelDecision {
  // The defaults come first so that the card's own body and list win. The id comes last, so a card
  // can't bring its own and clash with another.
  const decision: LabelDecision = { body: '', list: [], ...card, id: `d${nextId()}` };
  addNewest('ownedLabel.inbox', decision);
  return decision;
}

export const decisionWith = (label: OwnedLabel, id: string): LabelDecision | undefined =>
  label.inbox.find((decision) => decision.id === id);

export const artistNamed = (label: OwnedLabel, name: string | undefined): RosterArtist | undefined =>
  label.roster.find((artist) => artist.name === name);

export const lay = (label: OwnedLabel, { id }: Pick<LabelDecision, 'id'>): void => {
  // Puts a new array in place of the old one, so a loop that is still going through the old inbox
  // isn't disturbed.
  label.inbox = label.inbox.filter((decision) => decision.id !== id);
};

/** Carries out the player's answer. */
export function lblResolve(label: OwnedLabel, id: string, answer: Answer): void {
  const decision = decisionWith(label, id);
  // A second tap on a card that has been answered ends here and pays for nothing.
  if (!decision) return;
  const artist = artistNamed(label, decision.artist);
  // A card that names nobody goes on to `outcome`. One whose artist has left is cleared without a
  // charge and without management experience.
  if (decision.artist && !artist) {
    lay(label, decision);
    showToast('Too Late', sentence`${decision.artist} has already left the label.`, 'info');
    updateUI();
    return;
  }
  // Has to run before the card is cleared: an extension that the bank can't pay throws here, and
  // the player must find the card again.
  const [title, text] = outcome(label, decision, answer, artist);
  lay(label, decision);
  showToast(title, text, 'info');
  lblGainMgmt(0.8, 'You settled a call.');
  updateUI();
}

type Words = readonly [title: string, text: string];

function outcome(
  label: OwnedLabel,
  decision: LabelDecision,
  answer: Answer,
  artist: RosterArtist | undefined,
): Words {
  if (decision.kind === 'heat') return meetReporter(label, answer);
  if (decision.kind === 'budget') {
    label.budgetApproved = answer === 'a';
    return label.budgetApproved
      ? ['Approved', 'Finance will run the numbers their way.']
      : ['Overridden', 'You are steering the spend yourself.'];
  }
  if (!artist) return ['Settled', 'That is off your desk.'];
  if (decision.kind === 'raise') return talkAboutSplit(artist, answer);
  if (decision.kind === 'poach') return meetRival(label, artist, decision, answer);
  // Whatever kind is left and has an artist is treated as an expiring contract.
  return extend(label, decision, artist, answer);
}

/** Takes this from the label's bank. False if there is less. */
function spend(label: OwnedLabel, dollars: number): boolean {
  // Written as a negated `>=` so that a bank or price that is NaN counts as too little. With `<`
  // it would pass as enough.
  if (!(label.bank >= dollars)) return false;
  spendFromBank(label, dollars);
  return true;
}

function meetReporter(label: OwnedLabel, answer: Answer): Words {
  if (answer !== 'a') {
    // Heat stays between 0 and 100: 90 becomes 100 here, not 105, and paying with a heat of 30
    // brings it to 0.
    label.heat = Math.min(100, label.heat + 15);
    return ['Ignored', 'The story is still out there.'];
  }
  if (!spend(label, HUSH_MONEY)) return ['Bank Low', 'You could not make it go away.'];
  label.heat = Math.max(0, label.heat - 45);
  return ['Handled Quietly', 'The story went away.'];
}

function talkAboutSplit(artist: RosterArtist, answer: Answer): Words {
  if (answer !== 'a') {
    artist.mood = Math.max(0, artist.mood - 30);
    return ['Held Firm', 'They are not happy about it.'];
  }
  // A split of 0 or none counts as the standard 20, so the first raise leads to 25. Further raises
  // stop at `MOST_SPLIT`.
  artist.split = Math.min(MOST_SPLIT, (artist.split || STANDARD_SPLIT) + 5);
  artist.mood = Math.min(100, artist.mood + 25);
  return ['Agreed', 'They are staying, on better terms.'];
}

/** What it costs to keep an artist whom another label wants. */
export const matchFee = ({ advance }: Pick<RosterArtist, 'advance'>): number =>
  Math.floor((advance || 1_000_000) * 0.5);

function meetRival(
  label: OwnedLabel,
  artist: RosterArtist,
  // Cards of older careers don't have it.
  { fee = matchFee(artist) }: LabelDecision,
  answer: Answer,
): Words {
  if (answer === 'a') {
    // If the bank is too low, the artist stays with the same mood, but the card is gone.
    if (!spend(label, fee)) return ['Bank Low', 'You could not match the offer.'];
    artist.mood = Math.min(100, artist.mood + 30);
    return ['Matched', sentence`You kept them. ${lblMoney(fee)} spent.`];
  }
  // What they had begun is the label's, and is finished without them.
  takeOffRoster(label, artist);
  moveReputation(label, -3);
  return ['Poached', sentence`${artist.name} has left.`];
}

function extend(label: OwnedLabel, decision: LabelDecision, artist: RosterArtist, answer: Answer): Words {
  const { name } = artist;
  // Comes before any price is worked out, so letting a contract lapse is free.
  if (answer === 'c') {
    lblArtistWalks(label, artist, 'You let the contract lapse.');
    return ['Contract Lapsed', sentence`${name} is a free agent.`];
  }
  const { fee = 0, feeB = 0, odds = 0, oddsB = 0, years = 3 } = decision;
  const price = answer === 'a' ? fee : feeB;
  // Paid before the luck is drawn, so an artist who then declines has still cost the label the
  // whole price. Unlike `spend`, this throws when the bank is short, before anything has changed.
  payFromBank(label, price, 'You cannot cover that extension yet.');
  if (!inLuck(answer === 'a' ? odds : oddsB)) {
    lblArtistWalks(label, artist, 'They turned down your extension and signed elsewhere.');
    return ['They Walked', sentence`${name} declined and left the label.`];
  }
  // The dearer offer 'b' also adds 5 to the artist's split, for example from 20 to 25.
  lblApplyRenewal(artist, years, answer === 'b' ? 5 : 0);
  return ['Re-signed', sentence`${name} is staying for ${years} more years.`];
}
