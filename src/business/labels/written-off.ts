import { keepInCareer } from '../../core/keep-in-career';
import { orZero } from '../../core/numbers';
import { state } from '../../core/state';

interface WrittenOffFields {
  /**
   * Dollars that labels have lost with the artist, because advances were neither paid back nor earned in another way.
   */
  advancesWrittenOff: number;
}

declare module '../../core/record/career' {
  interface Career extends WrittenOffFields {}
}

keepInCareer<WrittenOffFields>({}, () => ({ advancesWrittenOff: 0 }));

/**
 * The part of the advance that isn't paid back. It is written off if the player leaves at the end of the contract or
 * renews it.
 */
export const unrecoupedAdvance = (): number =>
  Math.max(0, orZero(state.label.cashAdvance) - orZero(state.label.recouped));

/** The share of the label's income that is profit. The rest pays for making records. */
const PROFIT = 0.5;

/** The label's loss in this cycle. Negative if it has made a profit. */
export function lossOfLabel(): number {
  const { keptByLabel, keptBefore } = state.label;
  return Math.floor(unrecoupedAdvance() - PROFIT * (orZero(keptByLabel) - orZero(keptBefore)));
}

/** Adds the label's loss to the total. A profit reduces it. */
export function writeOffAdvance(): void {
  state.advancesWrittenOff = Math.max(0, state.advancesWrittenOff + lossOfLabel());
  state.label.keptBefore = orZero(state.label.keptByLabel);
}

/**
 * The advance, minus what other labels have lost with the artist. Otherwise, players could live on signing and leaving.
 */
export const beyondWrittenOff = (advance: number): number => Math.max(0, advance - state.advancesWrittenOff);
