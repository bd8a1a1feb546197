import { type Price, pay } from '../../common/price';
import { inWork } from '../../core/in-work';
import { showToast, updateUI } from '../../core/page';
import { ownLabelDefaults } from '../../core/record/own-label';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { LABELS } from '../../data/labels.data';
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
  /** The player decides about finished records, not the staff. */
  decides: boolean;
}

export const LONGEST_NAME = 28;
export const SEED = { least: 1_000_000, step: 500_000, usual: 20_000_000 };

/** The most that is left for the bank after the founding. */
export const mostSeed = (): number =>
  Math.max(
    SEED.least,
    SEED.least + Math.floor((state.cash - LBL_FOUND_COST - SEED.least) / SEED.step) * SEED.step,
  );

/** Comes with a name, so that whoever has none in mind can found it at once. */
export const newFoundation = (): Foundation => ({
  name: suggestedName(),
  genre: 'Hip-Hop',
  vibe: 'underground',
  deposit: Math.min(SEED.usual, mostSeed()),
  logo: null,
  decides: true,
});

function suggestedName(): string {
  // A name stays as it is in every language.
  const name = [state.name, 'Records'].join(' ');
  return name.length <= LONGEST_NAME ? name : state.name.slice(0, LONGEST_NAME).trim();
}

export const foundingPrice: Price & { cash: number } = {
  cash: LBL_FOUND_COST,
  bookedAs: 'Own Label',
  tooPoor: ['Insufficient Funds', 'You need $100M to found a label.'],
};

/** Kept until the label is founded, so that a name isn't lost when the phone closes the game. */
export const foundation = inWork<Foundation>();

export const isEligible = (): boolean => state.careerLevel >= LBL_MIN_LEVEL && state.cash >= LBL_FOUND_COST;

/** Two labels of one name would be taken for each other in credits and contracts. */
export function checkLabelName(name: string): void {
  const wanted = name.trim().toLowerCase();
  if (LABELS.some((label) => label.name.toLowerCase() === wanted)) {
    throw new Refusal('Name Taken', "There's already a label with this name.");
  }
}

export function checkFoundation({ name, deposit }: Foundation): void {
  if (state.ownedLabel) throw new Refusal('One at a Time', 'You already have a label.');
  if (state.careerLevel < LBL_MIN_LEVEL) {
    throw new Refusal('Not Yet', sentence`Career Level ${LBL_MIN_LEVEL + 1} required.`);
  }
  if (state.cash < LBL_FOUND_COST) throw new Refusal(...foundingPrice.tooPoor!);
  if (deposit > state.cash - LBL_FOUND_COST) {
    throw new Refusal('Too Much', 'Seed capital exceeds your remaining cash.');
  }
  if (name.trim().length < 2) throw new Refusal('Name Required', 'Give your label a name first.');
  checkLabelName(name);
}

export function confirmFoundLabel(plan: Foundation): void {
  checkFoundation(plan);
  const { genre, vibe, deposit, logo, decides } = plan;
  const name = plan.name.trim().slice(0, LONGEST_NAME);
  pay({ ...foundingPrice, of: name });
  pay({ cash: deposit, bookedAs: 'exchange' });
  state.ownedLabel = {
    ...ownLabelDefaults(),
    name,
    genre,
    vibe,
    logoImage: logo,
    bank: deposit,
    foundedWeek: state.week,
    lastWeek: state.week,
  };
  const label = lblEnsure()!;
  label.automation.autoApprove = !decides;
  foundation.set(null);
  lblGainMgmt(3, 'You founded a label.');
  showToast('Label Founded', sentence`${name} is open for business.`, 'info');
  updateUI();
}
