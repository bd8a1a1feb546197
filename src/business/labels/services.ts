import { type Price, pay } from '../../common/price';
import { changeEnergy } from '../../core/energy';
import { formatCompact } from '../../core/format';
import { orZero } from '../../core/numbers';
import { open, showToast, updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { changeScore, scoreOf } from './standing';

export const STUDIO = { least: 30, energy: 20, skill: 2, relationship: -5 } as const;

export function checkStudioTime(): void {
  if (state.label.relationship < STUDIO.least) throw new Refusal('Denied', "Label won't book it.");
}

/** Records in the label's studio. It costs some of the relationship instead of money. */
export function askForStudioTime(): void {
  const { label, skills } = state;
  if (!label.signed) return;
  checkStudioTime();
  changeEnergy(STUDIO.energy);
  // Jobs ask for the first one, songs for the second.
  for (const skill of ['production', 'producing'] as const) {
    skills[skill] = Math.min(100, orZero(skills[skill]) + STUDIO.skill);
  }
  changeScore('relationship', STUDIO.relationship);
  showToast('Booked', 'Production Skill +2. Relationship -5.');
  done();
}

export const BUDGET = { least: 40, perTier: 5_000, relationship: -10 } as const;

export function checkLabelBudget(): void {
  const { relationship, budgetPool } = state.label;
  if (relationship < BUDGET.least) throw new Refusal('Denied', 'Relationship too low.');
  if (budgetPool > 0) throw new Refusal('Wait', 'You still have budget left.');
}

/** The money for promotion that a label grants at a time. Once it is spent, the player can ask again. */
export const promoBudget = (tier: number): number => BUDGET.perTier * tier;

const ORDINARY = 40;

/** What a label spends on an artist: more if they are a priority, which new ones aren't. */
export const byPriority = (dollars: number): number =>
  Math.floor((dollars * scoreOf(state.label, 'priority')) / ORDINARY);

/** Asks for money that can only be spent on promotion. */
export function requestLabelBudget(): void {
  const { label } = state;
  if (!label.signed) return;
  checkLabelBudget();
  const budget = byPriority(promoBudget(label.tier));
  label.budgetPool = orZero(label.budgetPool) + budget;
  changeScore('relationship', BUDGET.relationship);
  showToast('Approved', `Label granted $${formatCompact(budget)} promo budget.`);
  done();
}

export type PressService = 'press' | 'crisis' | 'interview';

export function pressPrice(service: PressService): Price & { cash: number } {
  const { tier } = state.label;
  const cash = { press: 3_000 * tier, crisis: 8_000 * tier, interview: 1_500 * tier }[service];
  return {
    cash,
    // The press office can improve the relationship even during a break.
    ...(service !== 'crisis' && { activity: 'promotion' }),
    bookedAs: 'Promotion',
    of: 'Label PR',
    tooPoor: ['Insufficient Funds', 'You cannot cover this PR service.'],
  };
}

/** With a lower relationship, the player is offered help from the press office. */
const AT_ODDS = 60;
export const isInCrisis = (): boolean => state.label.relationship < AT_ODDS;

/** Each service can be used once a week. */
export function checkPress(service: PressService): void {
  if (state.label.pressWeeks?.[service] === state.week) {
    throw new Refusal('Already On It', "They've already done this for you this week.");
  }
}

export function useLabelPR(service: PressService): void {
  const { label, week } = state;
  if (!label.signed) return;
  checkPress(service);
  pay(pressPrice(service));
  label.pressWeeks = { ...label.pressWeeks, [service]: week };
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
    if (!isInCrisis()) {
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
