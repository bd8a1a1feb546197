/*
 * Lets the player recommend an unsigned artist to the label for a fee. A candidate is drawn at
 * random, and confirming one checks the contract, the rest period and the relationship before any
 * money moves. The odds then decide whether the artist joins the roster, and both outcomes change
 * the player's standing with the label.
 */
import { type Price, pay } from '../../../common/price';
import { chance, pick, uniform } from '../../../core/chance';
import { open, showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { getRandomLocalPFP } from '../../../data/pictures';
import { sentence } from '../../../i18n/sentence';
import { changeScore, scoreOf } from '../standing';
import { FIRST_NAMES, GENRES, LAST_NAMES } from './scouting.data';

type Remarks = readonly [string, ...string[]];

/** What the label thinks of an artist. */
const STRENGTHS: Remarks = [
  'Hard-hitting live performer',
  'Viral ClipTok following',
  'Industry buzz but unsigned',
  'Strong songwriting catalogue',
  'Major label interest elsewhere',
];

const FLAWS: Remarks = [
  'Label demands high advance',
  'Currently in dispute with manager',
  'Limited streaming history',
  'Genre mismatch with label',
  'Needs development time',
];

const LEAST_RELATIONSHIP = 50;
/**
 * After a recommendation in week 10, week 11 is still blocked and week 12 is open again.
 */
const WEEKS_BETWEEN = 2;

/** An artist without a label, whom the player can recommend. */
export interface Candidate {
  name: string;
  genre: string;
  buzz: number;
  img: string;
  strength: string;
  flaw: string;
}

export function checkScouting(): void {
  if (state.label.relationship < LEAST_RELATIONSHIP) {
    throw new Refusal('Not Allowed', 'You need 50+ label relationship to scout talent.');
  }
}

/** The weeks since the last recommendation, and until the next one. Null if one is possible now. */
export function scoutingRest(): { since: number; left: number } | null {
  // A missing week or week 0 means that there was no recommendation yet, so no rest applies. One
  // week after a recommendation, the result is 1 since and 1 left.
  const { lastScoutWeek = 0 } = state.label;
  const since = state.week - lastScoutWeek;
  return lastScoutWeek > 0 && since < WEEKS_BETWEEN ? { since, left: WEEKS_BETWEEN - since } : null;
}

/**
 * Worked out at each call, because the fee follows the label's current tier: tier 3 costs 45,000.
 */
export const scoutingPrice = (): Price & { cash: number } => ({
  cash: 15_000 * state.label.tier,
  bookedAs: 'Talent Referral',
  tooPoor: ['Insufficient Funds', 'Cannot pay the scout fee.'],
});

/** The chance in percent that the label signs the artist. */
export const scoutingOdds = (): number =>
  Math.min(90, Math.floor(state.label.relationship * 0.55 + scoreOf(state.label, 'trust') * 0.35));

/**
 * Each call draws somebody new, so the candidate on screen has to be kept and passed on to the
 * confirmation. At tier 2, buzz runs from 500 to just under 4,500.
 */
export const findCandidate = (): Candidate => ({
  name: `${pick(FIRST_NAMES)} ${pick(LAST_NAMES)}`,
  genre: pick(GENRES),
  buzz: Math.floor(uniform(0, state.label.tier * 2_000)) + 500,
  img: getRandomLocalPFP(),
  strength: pick(STRENGTHS),
  flaw: pick(FLAWS),
});

/** Recommends an artist. The fee is due whatever the label decides. */
export function confirmScoutArtist({ name, genre, buzz }: Candidate): void {
  const { label } = state;
  // Without a contract, or during the rest, this ends silently. A relationship that is too low
  // throws a refusal instead.
  if (!label.signed || scoutingRest()) return;
  checkScouting();
  // Taken before the scores change. Relationship 60 and trust 50 give 33 + 17.5, rounded down to
  // 50 percent.
  const odds = scoutingOdds();
  pay({ ...scoutingPrice(), of: name });
  // Set after the payment, so a payment that throws doesn't start the rest. A rejection starts it
  // just like a signing.
  label.lastScoutWeek = state.week;
  if (chance(odds / 100)) {
    // The newcomer goes to the end of the list, which leaves the positions of the others
    // unchanged. Terms and drafts refer to label mates by position.
    label.mates.push({ name, genre, buzz, rel: 45, img: getRandomLocalPFP() });
    changeScore('relationship', 5);
    changeScore('trust', 4);
    showToast('Artist Signed', sentence`${name} accepted by A&R. They join the roster. Relationship +5.`);
  } else {
    changeScore('relationship', -3);
    const no = `${name} wasn't accepted. Fee is non-refundable. Relationship -3.`;
    showToast('Rejected by A&R', no, 'error');
  }
  updateUI();
  open('openLabelHub');
}
