/*
 * Sets what lessons, practice, livestreams and naps cost and what they give. Each action follows
 * the same path: a check where there is one, then `pay`, then the change to `state`, a toast and
 * an update of the screen. `pay` throws when the player can't afford the price, so nothing after
 * it happens and no reward is given for free.
 */
import { type Price, pay } from '../../common/price';
import { chance, whole } from '../../core/chance';
import { changeEnergy } from '../../core/energy';
import { capitalised } from '../../core/format';
import { readNumber, within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import type { Skills } from '../../core/record/standing';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';

export type SkillId = Exclude<keyof Skills, 'production'>;

export const BEST = 100;
const UNTRAINED = 10;

/** From 0 to 100. */
export const levelOf = (skill: SkillId): number =>
  within(0, readNumber(state.skills[skill]) ?? UNTRAINED, BEST);

/**
 * Rounded down because levels may have fractions: 15.25 costs 152. Beyond level 100 the price
 * stays at 1,000, as `levelOf` caps it.
 */
export const trainingPrice = (skill: SkillId): Price & { cash: number } => ({
  cash: Math.floor(10 * levelOf(skill)),
  energy: 20,
  bookedAs: 'nowhere',
});

function checkTraining(skill: SkillId): void {
  if (levelOf(skill) < BEST) return;
  throw new Refusal('Maxed Out', 'This skill is already at level 100!', 'locked');
}

/** One session raises a skill by one level, and sometimes by two. */
export function trainSkill(skill: SkillId): void {
  // Has to come before `pay`, or a lesson at level 100 would cost money and give nothing.
  checkTraining(skill);
  pay(trainingPrice(skill));
  const before = levelOf(skill);
  // Levels may have fractions. Players read how many whole ones were gained.
  const gain = Math.min(chance(0.2) ? 2 : 1, Math.ceil(BEST - before));
  // From 99.4 a gain of 1 would lead to 100.4, so the level is cut to 100.
  state.skills[skill] = Math.min(BEST, before + gain);
  showToast('Level Up', sentence`${capitalised(skill)} increased by ${gain}!`, 'success');
  updateUI();
}

export const PRACTICE: Price = { energy: 20, tooTired: ['Tired', 'Need 20 Energy!'] };
export const LIVESTREAM: Price = { energy: 10, tooTired: ['Tired', 'Need 10 Energy!'] };

/** The two things that cost nothing but effort. */
export function performAction(type: 'practice' | 'social'): void {
  if (type === 'practice') practise();
  else stream();
  updateUI();
}

function practise(): void {
  pay(PRACTICE);
  // Practice has no end, unlike lessons.
  state.skills.vocals = (readNumber(state.skills.vocals) ?? UNTRAINED) + 1;
  showToast('Improved', 'Vocals +1', 'success');
}

function stream(): void {
  pay(LIVESTREAM);
  const fans = whole(5, 24);
  state.fans += fans;
  showToast('Social', `+${fans} Fans`, 'success');
}

export const NAP: Price = { cash: 50, bookedAs: 'nowhere', tooPoor: ['Broke', 'Need $50 for a nap.'] };
const REST = 20;

export function checkNap(): void {
  // With less than $50 this stays silent even at full energy, and `pay` refuses with its message
  // about the money instead.
  if (state.energy >= 100 && state.cash >= 50) throw new Refusal('Full', 'Energy is already full.');
}

export function recoverEnergy(): void {
  checkNap();
  pay(NAP);
  changeEnergy(REST);
  showToast('Rested', 'Recovered 20 Energy.', 'success');
  updateUI();
}
