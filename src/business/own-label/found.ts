/*
 * Founds the player's label from a plan that the founding screen can fill in. `newFoundation`
 * gives the starting plan, `mostSeed` limits its deposit to what the cash allows, and
 * `confirmFoundLabel` checks the plan again before it pays. The checks all come before the
 * payment, so a refused plan leaves cash and state as they were.
 */
import { pay } from '../../common/price';
import { isBlank } from '../../core/blank';
import { showToast, updateUI } from '../../core/page';
import { ownLabelDefaults } from '../../core/record/own-label';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { lblEnsure } from './ensure';
import { lblGainMgmt } from './standing';
import { LBL_FOUND_COST, LBL_MIN_LEVEL } from './tables.data';

/** What the player has chosen for a new label. */
export interface Foundation {
  name: string;
  genre: string;
  vibe: string;
  /** Dollars that go into the label's bank. */
  deposit: number;
  logo: string | null;
}

export const LONGEST_NAME = 28;
/**
 * Seeds move in steps above `least`. With $125.4M in cash, $24.4M is left above the fee and the
 * least seed, which makes 48 whole steps and a most of $25M.
 */
export const SEED = { least: 1_000_000, step: 500_000, usual: 5_000_000 };

/** The most that is left for the bank after the founding. */
export const mostSeed = (): number =>
  Math.max(
    SEED.least,
    SEED.least + Math.floor((state.cash - LBL_FOUND_COST - SEED.least) / SEED.step) * SEED.step,
  );

export const newFoundation = (): Foundation => ({
  name: '',
  genre: 'Hip-Hop',
  vibe: 'underground',
  deposit: Math.min(SEED.usual, mostSeed()),
  logo: null,
});

export const isEligible = (): boolean => state.careerLevel >= LBL_MIN_LEVEL && state.cash >= LBL_FOUND_COST;

export function confirmFoundLabel({ genre, vibe, deposit, logo, ...plan }: Foundation): void {
  if (state.ownedLabel) return;
  // Trimmed before it is cut, so spaces in front don't use up the 28 characters.
  const name = plan.name.trim().slice(0, LONGEST_NAME);
  if (state.careerLevel < LBL_MIN_LEVEL) {
    // Levels are stored from zero but shown from one, hence the added 1.
    throw new Refusal('Not Yet', sentence`Career Level ${LBL_MIN_LEVEL + 1} required.`);
  }
  if (state.cash < LBL_FOUND_COST) {
    throw new Refusal('Insufficient Funds', 'You need $100M to found a label.');
  }
  if (deposit > state.cash - LBL_FOUND_COST) {
    throw new Refusal('Too Much', 'Seed capital exceeds your remaining cash.');
  }
  if (name.length < 2 || isBlank(name)) throw new Refusal('Name Required', 'Give your label a name first.');
  // The fee and the seed leave the player's cash together, and no transaction is recorded for
  // them.
  pay({ cash: LBL_FOUND_COST + deposit, bookedAs: 'nowhere' });
  state.ownedLabel = {
    ...ownLabelDefaults(),
    name,
    genre,
    vibe,
    logoImage: logo,
    bank: deposit,
    foundedWeek: state.week,
  };
  // Neither of these calls is handed the label, so it has to be in the state by now.
  lblEnsure();
  lblGainMgmt(3, 'You founded a label.');
  showToast('Label Founded', sentence`${name} is open for business.`, 'info');
  updateUI();
}
