import { type Price, pay } from '../../common/price';
import { chance, whole } from '../../core/chance';
import { changeEnergy, isEnergyUnlimited } from '../../core/energy';
import { capitalised } from '../../core/format';
import { keepInCareer } from '../../core/keep-in-career';
import { readNumber, within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import type { Skills } from '../../core/record/standing';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';

import { sentence } from '../../i18n/sentence';

export type SkillId = Exclude<keyof Skills, 'production'>;

/** What the player has done this week. Only naps matter if energy can run out, and all else only if it can't. */
interface TrainingWeek {
  week: number;
  sessions: number;
  practices: number;
  livestreams: number;
  naps: number;
}

interface TrainingFields {
  trainingWeek: TrainingWeek;
}

declare module '../../core/record/career' {
  interface Career extends TrainingFields {}
}

const nothingYet = (week: number): TrainingWeek => ({
  week,
  sessions: 0,
  practices: 0,
  livestreams: 0,
  naps: 0,
});

keepInCareer<TrainingFields>({}, () => ({ trainingWeek: nothingYet(0) }));

/** Players with unlimited energy can do as much in a week as 100 energy would allow. */
const MOST = { sessions: 5, practices: 1, livestreams: 1 };
type Kind = keyof typeof MOST;

const thisWeek = (): TrainingWeek =>
  state.trainingWeek.week === state.week
    ? { ...nothingYet(state.week), ...state.trainingWeek }
    : nothingYet(state.week);

export const left = (kind: Kind): number =>
  isEnergyUnlimited() ? Math.max(0, MOST[kind] - thisWeek()[kind]) : Number.POSITIVE_INFINITY;

function refuseIfDone(kind: Kind): void {
  if (left(kind) < 1) throw new Refusal('Tired', "That's enough for one week.");
}

function note(kind: Kind | 'naps'): void {
  const week = thisWeek();
  state.trainingWeek = { ...week, [kind]: week[kind] + 1 };
}

export const BEST = 100;
export const UNTRAINED = 10;

/** From 0 to 100. */
export const levelOf = (skill: SkillId): number =>
  within(0, readNumber(state.skills[skill]) ?? UNTRAINED, BEST);

/** Label staff can only be developed by somebody who has a label. */
export const isOpen = (skill: SkillId): boolean => skill !== 'management' || state.ownedLabel !== null;

export const trainingPrice = (skill: SkillId): Price & { cash: number } => ({
  cash: Math.floor(10 * levelOf(skill)),
  energy: 20,
  bookedAs: 'Training',
});

export function checkTraining(skill: SkillId): void {
  if (levelOf(skill) >= BEST) throw new Refusal('Maxed Out', 'This skill is already at level 100!');
  if (!isOpen(skill)) throw new Refusal('No Label Yet', 'You need a label of your own first.');
  refuseIfDone('sessions');
}

/** One session raises a skill by one level, and sometimes by two. */
export function trainSkill(skill: SkillId): void {
  checkTraining(skill);
  pay(trainingPrice(skill));
  note('sessions');
  const before = levelOf(skill);
  state.skills[skill] = Math.min(BEST, before + (chance(0.2) ? 2 : 1));
  const gain = state.skills[skill] - before;
  showToast('Level Up', sentence`${capitalised(skill)} increased by ${gain}!`, 'success');
  updateUI();
}

export const PRACTICE: Price = { energy: 20, tooTired: ['Tired', 'Need 20 Energy!'] };
export const LIVESTREAM: Price = { energy: 10, tooTired: ['Tired', 'Need 10 Energy!'], activity: 'social' };

export function checkPractice(): void {
  if (levelOf('vocals') >= BEST) throw new Refusal('Maxed Out', 'This skill is already at level 100!');
  refuseIfDone('practices');
}
export const checkLivestream = (): void => refuseIfDone('livestreams');

/** The two things that cost nothing but effort. */
export function performAction(type: 'practice' | 'social'): void {
  if (type === 'practice') practise();
  else stream();
  updateUI();
}

function practise(): void {
  checkPractice();
  pay(PRACTICE);
  note('practices');
  state.skills.vocals = Math.min(BEST, levelOf('vocals') + 1);
  showToast('Improved', 'Vocals +1', 'success');
}

function stream(): void {
  checkLivestream();
  pay(LIVESTREAM);
  note('livestreams');
  const fans = whole(5, 24);
  state.fans += fans;
  showToast('Social', `+${fans} Fans`, 'success');
}

export const NAP: Price = { cash: 50, bookedAs: 'Lifestyle', tooPoor: ['Broke', 'Need $50 for a nap.'] };
const REST = 20;
/** One a day. Otherwise cash would buy endless energy, and with it endless fans. */
const NAPS = 7;

export function checkNap(): void {
  if (thisWeek().naps >= NAPS) throw new Refusal('Rested', "You've had a nap every day this week.");
  if (state.energy >= 100 && state.cash >= 50) throw new Refusal('Full', 'Energy is already full.');
}

/** Only for players whose energy can run out. */
export function recoverEnergy(): void {
  checkNap();
  pay(NAP);
  note('naps');
  changeEnergy(REST);
  showToast('Rested', 'Recovered 20 Energy.', 'success');
  updateUI();
}
