/*
 * Spends goodwill or cash on what the label offers: studio time, a promo budget and press work.
 * Each request does nothing without a signed deal. Studio and budget requests run their check
 * first, and a `Refusal` thrown there leaves the state untouched. Press work is priced by tier and
 * paid for before its effect runs. A request that gets through ends in `done`, which refreshes the
 * page and opens the label hub.
 */
import { type Price, pay } from '../../common/price';
import { changeEnergy } from '../../core/energy';
import { formatCompact } from '../../core/format';
import { orZero } from '../../core/numbers';
import { open, showToast, updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { changeScore } from './standing';

/**
 * `least` is inclusive. `energy` is added to the player's energy, and `relationship` is negative
 * because it is passed on as a change.
 */
const STUDIO = { least: 30, energy: 20, skill: 2, relationship: -5 } as const;

export function checkStudioTime(): void {
  if (state.label.relationship < STUDIO.least) throw new Refusal('Denied', "Label won't book it.", 'info');
}

/** Records in the label's studio. It costs some of the relationship instead of money. */
export function askForStudioTime(): void {
  const { label, skills } = state;
  if (!label.signed) return;
  // Has to come before the changes below. At 34 a booking passes and leaves 29, so the next one is
  // refused.
  checkStudioTime();
  changeEnergy(STUDIO.energy);
  // A missing skill counts as 0, and the cap turns 99 into 100, not 101.
  skills.production = Math.min(100, orZero(skills.production) + STUDIO.skill);
  changeScore('relationship', STUDIO.relationship);
  showToast('Booked', 'Production Skill +2. Relationship -5.');
  done();
}

const BUDGET = { least: 40, perTier: 5_000, relationship: -10 } as const;

export function checkLabelBudget(): void {
  const { relationship, budgetPool } = state.label;
  if (relationship < BUDGET.least) throw new Refusal('Denied', 'Relationship too low.', 'info');
  // A new grant has to wait until the pool is used up, so grants made here don't pile up.
  if (budgetPool > 0) throw new Refusal('Wait', 'You still have budget left.', 'info');
}

/** Asks for a promo budget. It goes to the label's pool, not to the player. */
export function requestLabelBudget(): void {
  const { label } = state;
  if (!label.signed) return;
  checkLabelBudget();
  // Tier 2 gets 5,000 × 2 = 10,000.
  const budget = BUDGET.perTier * label.tier;
  label.budgetPool = orZero(label.budgetPool) + budget;
  changeScore('relationship', BUDGET.relationship);
  showToast('Approved', `Label granted $${formatCompact(budget)} promo budget.`);
  done();
}

export type PressService = 'press' | 'crisis' | 'interview';

export function pressPrice(service: PressService): Price & { cash: number } {
  const { tier } = state.label;
  // All three prices are worked out and one is picked. At tier 3, `press` costs 9,000.
  const cash = { press: 3_000 * tier, crisis: 8_000 * tier, interview: 1_500 * tier }[service];
  return {
    cash,
    // The press office can improve the relationship even during a break.
    ...(service !== 'crisis' && { activity: 'promotion' }),
    bookedAs: 'Promotion',
    of: 'Label PR',
    tooPoor: ['Insufficient Funds', 'You cannot cover this PR service.', 'info'],
  };
}

/** From this relationship on, there is no crisis to manage. */
const HEALTHY = 60;

export function useLabelPR(service: PressService): void {
  const { label } = state;
  if (!label.signed) return;
  pay(pressPrice(service));
  SERVICES[service]();
  done();
}

const SERVICES: Record<PressService, () => void> = {
  press() {
    state.buzz = orZero(state.buzz) + 500;
    changeScore('relationship', 5);
    showToast('Press Release Sent', 'Buzz +500. Label relationship improved.');
  },
  crisis() {
    // The limit is inclusive: 60 changes nothing, while 59 rises to 74.
    if (state.label.relationship >= HEALTHY) {
      showToast('No Crisis Detected', 'Your relationship is already healthy. No action needed.');
      return;
    }
    changeScore('relationship', 15);
    showToast('Crisis Contained', 'PR team neutralised the negative coverage. Relationship restored.');
  },
  interview() {
    state.buzz = orZero(state.buzz) + 200;
    changeScore('trust', 5);
    showToast('Interview Published', 'Buzz +200. Label trust improved slightly.');
  },
};

function done(): void {
  updateUI();
  open('openLabelHub');
}
