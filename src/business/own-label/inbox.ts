import { addNewest } from '../../core/add-newest';
import { formatMoney } from '../../core/format';
import { nextId } from '../../core/ids';
import { showToast, updateUI } from '../../core/page';
import type { LabelDecision, OwnedLabel, RosterArtist } from '../../core/record/own-label';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { checkBank, payFromBank } from './bank';
import {
  inLuck,
  isLastCall,
  LIKELY,
  lblApplyRenewal,
  lblArtistWalks,
  MOST_SPLIT,
  payAhead,
  takeOffRoster,
} from './contracts';
import { STANDARD_SPLIT } from './money';
import { lblGainMgmt, moveReputation } from './standing';

export type Answer = 'a' | 'b' | 'c';

/** What it costs to keep the press quiet about the player's label. */
export const HUSH_MONEY = 5_000_000;

/** Puts something on the desk. If it is full, the oldest card is lost. */
export function lblQueueDecision(
  card: Omit<LabelDecision, 'id' | 'list' | 'body'> & Partial<LabelDecision>,
): LabelDecision {
  const decision: LabelDecision = { body: '', list: [], ...card, id: `d${nextId()}` };
  addNewest('ownedLabel.inbox', decision);
  return decision;
}

export const decisionWith = (label: OwnedLabel, id: string): LabelDecision | undefined =>
  label.inbox.find((decision) => decision.id === id);

export const artistNamed = (label: OwnedLabel, name: string | undefined): RosterArtist | undefined =>
  label.roster.find((artist) => artist.name === name);

export const lay = (label: OwnedLabel, { id }: Pick<LabelDecision, 'id'>): void => {
  label.inbox = label.inbox.filter((decision) => decision.id !== id);
};

/** What an answer costs the label. */
export function feeOf({ kind, fee = 0, feeB = 0 }: LabelDecision, answer: Answer): number {
  if (kind === 'heat') return answer === 'a' ? HUSH_MONEY : 0;
  if (kind === 'poach') return answer === 'a' ? fee : 0;
  if (kind === 'expiry') return answer === 'a' ? fee : answer === 'b' ? feeB : 0;
  return 0;
}

export const checkAnswer = (decision: LabelDecision, answer: Answer): void =>
  checkBank(
    feeOf(decision, answer),
    decision.kind === 'expiry'
      ? 'You cannot cover that extension yet.'
      : decision.kind === 'poach'
        ? 'You could not match the offer.'
        : 'You could not make it go away.',
    decision.kind === 'expiry' ? 'Label Bank Low' : 'Bank Low',
  );

/** Whether the first answer is the one to give if in doubt. What it costs must not be missed elsewhere, or be lost. */
export function isFirstAdvised({ bank }: OwnedLabel, { kind, odds = 0 }: LabelDecision): boolean {
  if (kind === 'heat') return bank >= 10 * HUSH_MONEY;
  return kind !== 'expiry' || odds >= LIKELY;
}

/** Carries out the player's answer. */
export function lblResolve(label: OwnedLabel, id: string, answer: Answer): void {
  const decision = decisionWith(label, id);
  if (!decision) return;
  const artist = artistNamed(label, decision.artist);
  if (decision.artist && !artist) {
    lay(label, decision);
    showToast('Too Late', sentence`${decision.artist} has already left the label.`, 'info');
    updateUI();
    return;
  }
  if (decision.kind === 'expiry' && answer === 'c' && artist && !isLastCall(artist)) {
    lay(label, decision);
    showToast('Left Open', sentence`${artist.name} stays for now.`, 'info');
    updateUI();
    return;
  }
  checkAnswer(decision, answer);
  payFromBank(feeOf(decision, answer));
  const [title, text] = outcome(label, decision, answer, artist);
  lay(label, decision);
  lblGainMgmt(0.8, 'You settled a call.');
  showToast(title, text, 'info');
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
    return answer === 'a'
      ? ['Approved', 'Finance will run the numbers their way.']
      : ['Overridden', 'You are steering the spend yourself.'];
  }
  if (!artist) return ['Settled', 'That is off your desk.'];
  if (decision.kind === 'raise') return talkAboutSplit(artist, answer);
  if (decision.kind === 'poach') return meetRival(label, decision, artist, answer);
  return extend(label, decision, artist, answer);
}

function meetReporter(label: OwnedLabel, answer: Answer): Words {
  label.heat = answer === 'a' ? Math.max(0, label.heat - 45) : Math.min(100, label.heat + 15);
  return answer === 'a'
    ? ['Handled Quietly', 'The story went away.']
    : ['Ignored', 'The story is still out there.'];
}

function talkAboutSplit(artist: RosterArtist, answer: Answer): Words {
  if (answer !== 'a') {
    artist.mood = Math.max(0, artist.mood - 30);
    return ['Held Firm', 'They are not happy about it.'];
  }
  artist.split = Math.min(MOST_SPLIT, (artist.split || STANDARD_SPLIT) + 5);
  artist.mood = Math.min(100, artist.mood + 25);
  return ['Agreed', 'They are staying, on better terms.'];
}

function meetRival(
  label: OwnedLabel,
  { fee = 0 }: LabelDecision,
  artist: RosterArtist,
  answer: Answer,
): Words {
  if (answer === 'a') {
    artist.mood = Math.min(100, artist.mood + 30);
    payAhead(artist, fee);
    return ['Matched', sentence`You kept them. ${formatMoney(fee)} spent.`];
  }
  const { projects } = label;
  takeOffRoster(label, artist);
  // What they had begun is the label's, and is finished without them.
  label.projects = projects;
  moveReputation(label, -3);
  return ['Poached', sentence`${artist.name} has left.`];
}

function extend(label: OwnedLabel, decision: LabelDecision, artist: RosterArtist, answer: Answer): Words {
  const { name } = artist;
  if (answer === 'c') {
    lblArtistWalks(label, artist, 'You let the contract lapse.');
    return ['Contract Lapsed', sentence`${name} is a free agent.`];
  }
  const { odds = 0, oddsB = 0, years = 3 } = decision;
  if (!inLuck(answer === 'a' ? odds : oddsB)) {
    lblArtistWalks(label, artist, 'They turned down your extension and signed elsewhere.');
    return ['They Walked', sentence`${name} declined and left the label.`];
  }
  lblApplyRenewal(artist, years, answer === 'b' ? 5 : 0, feeOf(decision, answer));
  return ['Re-signed', sentence`${name} is staying for ${years} more years.`];
}

/** How soon a card needs its answer. What is lost first comes first. */
export function urgency(label: OwnedLabel, { kind, artist }: LabelDecision): number {
  if (kind === 'poach') return 0;
  if (kind === 'heat') return 1;
  if (kind === 'expiry')
    return 2 + Math.max(0, (artistNamed(label, artist)?.contractEndWeek ?? 0) - state.week) / 100;
  return kind === 'raise' ? 4 : kind === 'shortlist' ? 5 : 6;
}

export const byUrgency = (label: OwnedLabel): LabelDecision[] =>
  label.inbox.toSorted((one, other) => urgency(label, one) - urgency(label, other));
