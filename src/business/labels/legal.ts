/*
 * Handles the legal side of a label contract: buying back masters, demanding a higher royalty, and
 * leaving early or at the end. Prices are built apart from the actions that charge them, so a
 * screen can show the amount before the player agrees. The actions check that a contract exists,
 * charge where there is a price, change the label and then refresh the page. Both ways out end in
 * becomeIndependent, so whatever still needs the old contract has to be read before that call.
 */
import { sendMail } from '../../common/mail';
import { addPostToFeed } from '../../common/posts';
import { type Price, pay } from '../../common/price';
import { worded } from '../../common/worded';
import { formatMoney } from '../../core/format';
import { orZero, within } from '../../core/numbers';
import { open, showToast, updateUI } from '../../core/page';
import { isAhead } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { purgeSongsFromCareer, removeProjects } from '../../music/catalog/works/purge';
import { unrecoupedAdvance } from './advance';
import { MASTERS_AFTERWARDS, RELEASED } from './letters.data';
import { loseMasters } from './masters';
import { becomeIndependent } from './renewal';
import { changeScore } from './standing';

/** Buying the masters is an exchange: the player owns them afterwards. */
export function mastersPrice(): Price {
  // Grows with fame and with the label's tier: 1,000 buzz at tier 1 makes 4,000,000 + 500,000 =
  // 4,500,000.
  const cash = Math.floor(state.buzz * 4_000 + state.label.tier * 500_000);
  const tooPoor = ['Broke', `Need ${formatMoney(cash)} to buy back masters.`] as const;
  return { cash, bookedAs: 'exchange', tooPoor };
}

export function buyBackMasters(price: Price): void {
  const { label } = state;
  // A second tap on the same offer ends here, so the masters aren't paid for twice.
  if (!label.signed || label.ownsMasters) return;
  pay(price);
  label.ownsMasters = true;
  showToast('Success', 'You own your masters!', 'success');
  updateUI();
  open('openLabelHub');
}

const HIGHEST_ROYALTY = 70;
/**
 * The least buzz and relationship needed for a demand, and the percentage points it brings.
 */
const DEMAND = { buzz: 50_000, relationship: 70, points: 5 } as const;

export function royaltyPrice(): Price {
  const cash = Math.floor(state.buzz * 2_000);
  return { cash, bookedAs: 'Legal Fees', tooPoor: ['Broke', 'You cannot afford legal fees.'] };
}

/** Refuses unless the artist is important to the label. */
export function checkRoyaltyDemand(): void {
  // Throws instead of returning a result, so a caller can use it both to explain a refusal and to
  // stop an action. The limit is tested first: at 70% more buzz wouldn't help.
  const { royaltyRate, relationship } = state.label;
  if (royaltyRate >= HIGHEST_ROYALTY) {
    throw new Refusal(
      'At the Limit',
      `You're at ${royaltyRate}%. A demand only gets you to ${HIGHEST_ROYALTY}%.`,
    );
  }
  if (state.buzz < DEMAND.buzz || relationship < DEMAND.relationship) {
    throw new Refusal('Not Yet', 'You need 50K buzz and 70+ relationship to demand better terms.');
  }
}

export function demandBetterRoyalty(price: Price): void {
  const { label } = state;
  if (!label.signed) return;
  // Checked again at the moment of the demand, and before paying, so a refused demand costs
  // nothing.
  checkRoyaltyDemand();
  pay(price);
  const before = label.royaltyRate;
  // From 62% a demand leads to 67%, from 68% only to 70%. The check above has ruled out rates of
  // 70% or more, so the limit can't lower a rate.
  label.royaltyRate = Math.min(HIGHEST_ROYALTY, before + DEMAND.points);
  // False when the limit cut the rise short. The message then names the new rate, since "5%" would
  // be wrong.
  const isWhole = label.royaltyRate === before + DEMAND.points;
  // The relationship needed is 70, so one demand can drop the artist below it and block the next
  // until it recovers.
  changeScore('relationship', -15);
  changeScore('trust', -10);
  showToast(
    'Renegotiated',
    isWhole
      ? 'Royalty rate increased by 5%. Label is not happy about it.'
      : sentence`Royalty rate increased to ${label.royaltyRate}%. Label is not happy about it.`,
  );
  updateUI();
  open('openLabelHub');
}

/** The parts of the price for leaving a contract early. It is always more than the label has paid. */
export function terminationFee(): { albums: number; base: number; unrecouped: number; total: number } {
  const { cashAdvance, albumsLeft, tier } = state.label;
  const advance = orZero(cashAdvance);
  // The part of the advance that the label hasn't earned back yet.
  const unrecouped = unrecoupedAdvance();
  const albums = albumsLeft * 30_000;
  const base = 80_000 + (tier || 1) * 50_000;
  // Takes the larger of what is still owed and one and a half advances. With tier 2, two albums,
  // an advance of 100,000 and 40,000 unrecouped, it is 180,000 + max(100,000, 150,000) = 330,000.
  return { albums, base, unrecouped, total: base + Math.max(albums + unrecouped, Math.floor(1.5 * advance)) };
}

export function terminationPrice(): Price {
  const { total } = terminationFee();
  return {
    cash: total,
    bookedAs: 'Legal Fees',
    of: 'Early Release',
    tooPoor: ['Insufficient Funds', `You need ${formatMoney(total)} to terminate.`],
  };
}

/** How leaving early affects the public: the share of fans and buzz that is left. */
export const FALLOUT = { fans: 0.92, buzz: 0.75 } as const;

/**
 * The order matters: the fee, the masters and the label's name all come from the contract, so they
 * are used before becomeIndependent ends it.
 */
export function signTerminationContract(): void {
  if (!state.label.signed) return;
  // Worked out here and not passed in, so the player pays what the contract costs at the moment of
  // signing.
  const price = terminationPrice();
  pay(price);
  state.fans = Math.floor(state.fans * FALLOUT.fans);
  // Rounded down and kept between 0 and the largest exact integer.
  state.buzz = Math.floor(within(0, state.buzz * FALLOUT.buzz, Number.MAX_SAFE_INTEGER));
  // Read before loseMasters, because the letter depends on who owned them under the contract.
  const masters = MASTERS_AFTERWARDS[state.label.ownsMasters ? 'yours' : 'theirs'];
  loseMasters();
  recallCollaborations();
  sendMail('warning', {
    sender: `Legal — ${state.label.name}`,
    subject: 'Contract Termination Confirmed',
    body: worded(RELEASED, { masters }),
  });
  becomeIndependent();
  addPostToFeed(
    'SMZ',
    `BREAKING: ${state.name} has TERMINATED their label contract in a shock split. Sources say the buyout was massive.`,
  );
  addPostToFeed(
    'Music Vibe',
    `${state.name} is officially independent after a costly label exit. Will this pay off long term?`,
  );
  updateUI();
  open('openLabelHub');
  showToast(
    'Contract Terminated',
    `${formatMoney(price.cash ?? 0)} paid. All unreleased label collabs removed.`,
    'error',
  );
}

/**
 * Goes by the work's own labelCollab mark, so a song isn't included merely because its album is.
 */
const isCollaborationAhead = (work: Song | Project): boolean => Boolean(work.labelCollab) && isAhead(work);

/** Unreleased music with label mates. The label recalls it if the player leaves early. */
export const collaborationsAhead = (): (Song | Project)[] => [
  ...state.projects.filter(isCollaborationAhead),
  ...state.songs.filter((song) => isCollaborationAhead(song) && !song.project),
];

/** Cancels unreleased songs with label mates. The player's own songs from such albums stay. */
function recallCollaborations(): void {
  // Takes songs on albums too, unlike the list above, which leaves them out because their project
  // may already stand for them.
  purgeSongsFromCareer(state.songs.filter(isCollaborationAhead).map(({ id }) => id));
  removeProjects(state.projects.filter(isCollaborationAhead));
}

/** Leaves the label. Only undelivered albums prevent that, whatever else the contract asks for. */
export function leaveLabel(): void {
  if (!state.label.signed) return;
  // Thrown before any change, so a refused player keeps the contract as it was. Unlike an early
  // release, this way out costs no fee, fans or buzz here.
  if (state.label.albumsLeft > 0) throw new Refusal('Contract Active', 'You owe them albums!', 'info');
  becomeIndependent();
  updateUI();
  open('openLabelHub');
  showToast('Freedom!', 'You are independent again.');
}
