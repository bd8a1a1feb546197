import { orZero } from '../core/numbers';
import { open } from '../core/page';
import type { Career } from '../core/record/career';
import { state } from '../core/state';
import { type Payment, receive } from './price';

/**
 * What pays by itself, outside the settlement of a week: no label and no tax takes of it. Another one is another line
 * here. The review counts it under its name, and a tap leads there.
 */
export const EXTRA_INCOMES = {
  Stage: { colour: '#ec4899', leadsTo: () => open('touring') },
  Presales: { colour: '#38bdf8', leadsTo: () => open('showReleasesScreen') },
  Trends: { colour: '#2dd4bf', leadsTo: () => open('career-evolution') },
  Features: { colour: '#fb923c', leadsTo: () => open('feature-history') },
  Awards: { colour: '#ffd770', leadsTo: () => open('openTrophyCabinet') },
  'Chirp Ads': { colour: '#1d9bf0', leadsTo: () => open('renderChirpCreatorStudio') },
  'Label Bonus': { colour: '#818cf8', leadsTo: () => open('openLabelHub') },
};
type Name = keyof typeof EXTRA_INCOMES;

/** Tours and songs know what they have earned. */
const KEEP_COUNT: readonly Payment['bookedAs'][] = ['Tour Show', 'Streaming'];

/** Pays it. The next review of a week tells of it, which is the one of this week also where the week is just ending. */
export function earn(name: Name, payment: Payment & { cash: number }): void {
  receive(payment);
  note(name, payment.cash);
  if (!KEEP_COUNT.includes(payment.bookedAs)) state.otherIncome += payment.cash;
}

function note(name: Name, dollars: number): void {
  state.extraIncomes = { ...state.extraIncomes, [name]: orZero(state.extraIncomes[name]) + dollars };
}

/** Older games counted the stage alone. */
export function countOlderStagePay(): void {
  const older = state as Career & { stageIncome?: unknown };
  if (older.stageIncome) note('Stage', orZero(older.stageIncome));
  delete older.stageIncome;
}
