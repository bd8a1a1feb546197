/*
 * Keeps the player's relation with each host and runs the approaches and interviews that raise it.
 * The relation and the week of the last interview are stored in `state.radio` by station id, and
 * `isInvited` depends on both. Each action pays first, then changes the state, then shows a toast
 * and updates the page. Gains are capped before they are shown, so the messages name what is
 * really added.
 */
import { addPostToFeed } from '../../../common/posts';
import { type Price, pay } from '../../../common/price';
import { whole } from '../../../core/chance';
import { formatMoney } from '../../../core/format';
import { count } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import type { RadioStation } from '../../../data/radio-stations';
import { sentence } from '../../../i18n/sentence';

const BEST = 100;

/** How well the host knows the player, from 0 to 100. */
export const relationWith = ({ id }: RadioStation): number => count(state.radio.djs[id]);

/**
 * Each bound belongs to the higher label: 24 is a Stranger, 25 Acquainted, 50 Friendly and 75 a
 * Close Ally.
 */
export function relationLabel(relation: number): string {
  if (relation < 25) return 'Stranger';
  if (relation < 50) return 'Acquainted';
  return relation < 75 ? 'Friendly' : 'Close Ally';
}

/**
 * Stops at 100 even if the caller passes too much. Updating the page is left to the caller.
 */
function befriend(station: RadioStation, gain: number): void {
  state.radio.djs[station.id] = Math.min(BEST, relationWith(station) + gain);
}

/** A way of getting to know a host. The player can repeat it. */
export interface Approach {
  icon: string;
  name: string;
  line: string;
  /** Hosts of bigger stations expect more. */
  price: (station: RadioStation) => Price;
  gain: readonly [least: number, most: number];
  done: string;
  thanks: (station: RadioStation) => string;
}

/**
 * The return type promises `cash`, because callers print it. The refusal is built from the same
 * amount, so the two can't differ.
 */
export const inCash = (cash: number): Price & { cash: number } => ({
  cash,
  bookedAs: 'Radio Promotion',
  activity: 'promotion',
  tooPoor: ['Not Enough Cash', `Need ${formatMoney(cash)}.`, 'info'],
});

export const APPROACHES: readonly Approach[] = [
  {
    icon: 'utensils',
    name: 'Take to Dinner',
    line: 'An evening building rapport',
    price: () => ({
      activity: 'promotion',
      energy: 20,
      tooTired: ['Too Tired', 'You need 20 Energy for this.'],
    }),
    gain: [5, 10],
    done: 'Dinner Done',
    thanks: () => 'Good conversation.',
  },
  {
    icon: 'gift',
    name: 'Send Luxury Gift',
    line: 'Designer watch or exclusive bottle',
    // At tier 3 the gift costs 6,000 and the studio session 4,500.
    price: ({ tier }) => inCash(tier * 2_000),
    gain: [15, 25],
    done: 'Gift Received',
    thanks: () => 'They loved it.',
  },
  {
    icon: 'sliders',
    name: 'Invite to Studio Session',
    line: 'Show them your process firsthand',
    price: ({ tier }) => inCash(tier * 1_500),
    gain: [8, 14],
    done: 'Studio Session',
    thanks: ({ dj }) => sentence`${dj} came through.`,
  },
];

export function approachHost(station: RadioStation, approach: Approach): void {
  const { price, gain, done, thanks } = approach;
  pay(price(station));
  // With a relation of 95, a roll of 18 is cut to 5.
  const gained = Math.min(whole(...gain), BEST - relationWith(station));
  befriend(station, gained);
  showToast(done, `${thanks(station)} (+${gained}% Relationship)`);
  updateUI();
}

export const RADIO_INTERVIEW = {
  energy: 30,
  activity: 'promotion',
  tooTired: ['Too Tired', 'You need at least 30 Energy for the interview.'],
} satisfies Price;
/** A host only invites players whom they know this well, and not every week. */
export const INTERVIEW_RELATION = 30;
const WEEKS_BETWEEN_INTERVIEWS = 4;

/**
 * After an interview in week 10, 3 weeks are left in week 11 and none from week 14 on. Without the
 * floor of 0 the result would turn negative, and `isInvited` would fail its comparison with 0.
 */
const weeksToInterview = ({ id }: RadioStation): number =>
  Math.max(0, count(state.radio.interviews[id]) + WEEKS_BETWEEN_INTERVIEWS - state.week);

export const isInvited = (station: RadioStation): boolean =>
  relationWith(station) >= INTERVIEW_RELATION && weeksToInterview(station) === 0;

/** What is missing for an interview, as text for the button. */
export const invitationNeeds = (station: RadioStation): string =>
  relationWith(station) < INTERVIEW_RELATION
    ? `From ${INTERVIEW_RELATION}%`
    : `${weeksToInterview(station)}w Cooldown`;

export interface InterviewGains {
  buzz: number;
  relation: number;
}

/**
 * Rolls anew on each call, so call it once and pass the result on. Tier 2 gives 100 Buzz; at a
 * relation of 90, a roll of 13 becomes 10.
 */
export const interviewGains = (station: RadioStation): InterviewGains => ({
  buzz: station.tier * 50,
  relation: Math.min(whole(8, 15), BEST - relationWith(station)),
});

/**
 * The caller must check `isInvited` first. This only stops a second interview in the same week.
 */
export function doRadioInterview(station: RadioStation, { buzz, relation }: InterviewGains): void {
  // The card may still be visible for a second tap.
  if (state.radio.interviews[station.id] === state.week) return;
  pay(RADIO_INTERVIEW);
  state.buzz += buzz;
  befriend(station, relation);
  // Starts the cooldown and is also what the check at the top looks for.
  state.radio.interviews[station.id] = state.week;
  showToast('Interview Done', sentence`Crushed it on ${station.name}. +${buzz} Buzz`);
  addPostToFeed(
    state.name,
    sentence`Just wrapped a live interview on ${station.name} with ${station.dj}. Real talk about the journey.`,
  );
  updateUI();
}
