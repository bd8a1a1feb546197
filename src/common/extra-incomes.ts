import { orZero } from '../core/numbers';
import { open } from '../core/page';
import type { Career } from '../core/record/career';
import { state } from '../core/state';
import { book } from './ledger';
import type { LEDGER_ICONS } from './ledger.data';
import { type Payment, receive } from './price';

/**
 * Income outside the weekly settlement, without a share for the label or the state. For a new kind, add a line here:
 * the weekly review lists it under this name, and a tap on it opens `leadsTo`.
 */
export const EXTRA_INCOMES = {
  Stage: { colour: '#ec4899', leadsTo: () => open('touring') },
  Presales: { colour: '#38bdf8', leadsTo: () => open('showReleasesScreen') },
  Trends: { colour: '#2dd4bf', leadsTo: () => open('career-evolution') },
  Features: { colour: '#fb923c', leadsTo: () => open('feature-history') },
  Awards: { colour: '#ffd770', leadsTo: () => open('openTrophyCabinet') },
  'Chirp Ads': { colour: '#1d9bf0', leadsTo: () => open('renderChirpCreatorStudio') },
  'Instapic Ads': { colour: '#ff6b93', leadsTo: undefined },
  Campaigns: { colour: '#c084fc', leadsTo: () => open('blueprint-campaigns') },
  Films: { colour: '#f97316', leadsTo: () => open('openCinematographyHub', { view: 'profile' }) },
  Netwatch: { colour: '#ff5a36', leadsTo: () => open('openNetwatch') },
  Parties: { colour: '#f0abfc', leadsTo: () => open('events') },
  Businesses: { colour: '#a3e635', leadsTo: () => open('openInvestmentHub') },
  Interest: { colour: '#2dd4a7', leadsTo: () => open('bank') },
  'Label Bonus': { colour: '#818cf8', leadsTo: () => open('openLabelHub') },
};
type Name = keyof typeof EXTRA_INCOMES;

/** Tours, songs and films keep their own totals, so these are not added to `otherIncome`. */
const KEEP_COUNT: readonly Payment['bookedAs'][] = ['Tour Show', 'Streaming', 'Film Pay', 'Netwatch'];

/** Pays the player. The next weekly review lists the income, even if the week is just ending. */
export function earn(name: Name, payment: Payment & { cash: number }): void {
  receive(payment);
  note(name, payment.cash);
  if (!KEEP_COUNT.includes(payment.bookedAs)) state.otherIncome += payment.cash;
}

/** Counts income that doesn't become cash at once, because it was paid into the player's bank. */
export function earnInBank(name: Name, dollars: number, bookedAs: keyof typeof LEDGER_ICONS): void {
  book(bookedAs, dollars);
  note(name, dollars);
  state.otherIncome += dollars;
}

/** Call this before the player deletes something that has earned money. Its income still counts afterwards. */
export function keepIncome(source: keyof NonNullable<Career['deletedIncome']>, dollars: number): void {
  if (!dollars) return;
  state.deletedIncome = {
    ...state.deletedIncome,
    [source]: orZero(state.deletedIncome?.[source]) + orZero(dollars),
  };
}

function note(name: Name, dollars: number): void {
  state.extraIncomes = { ...state.extraIncomes, [name]: orZero(state.extraIncomes[name]) + dollars };
}

/** Older versions counted only the income from the stage, in a field of its own. This moves it here. */
export function countOlderStagePay(): void {
  const older = state as Career & { stageIncome?: unknown };
  if (older.stageIncome) note('Stage', orZero(older.stageIncome));
  delete older.stageIncome;
}
