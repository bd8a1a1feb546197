import { keepInCareer } from '../../core/keep-in-career';
import { orZero } from '../../core/numbers';
import { state } from '../../core/state';

interface WrittenOffFields {
  /** Dollars that labels have lost with the artist: advances that neither royalties nor their own share brought back. */
  advancesWrittenOff: number;
}

declare module '../../core/record/career' {
  interface Career extends WrittenOffFields {}
}

keepInCareer<WrittenOffFields>({}, () => ({ advancesWrittenOff: 0 }));

/** What the royalties still owe the label. Whoever leaves it in peace, or renews, is forgiven that. */
export const unrecoupedAdvance = (): number =>
  Math.max(0, orZero(state.label.cashAdvance) - orZero(state.label.recouped));

/** The rest of what a label keeps has gone into the records that it paid for. */
const PROFIT = 0.5;

/** What this cycle of the contract has cost the label so far. Below zero it has earned. */
export function lossOfLabel(): number {
  const { keptByLabel, keptBefore } = state.label;
  return Math.floor(unrecoupedAdvance() - PROFIT * (orZero(keptByLabel) - orZero(keptBefore)));
}

/** A label that earns with the artist makes good what others have lost. */
export function writeOffAdvance(): void {
  state.advancesWrittenOff = Math.max(0, state.advancesWrittenOff + lossOfLabel());
  state.label.keptBefore = orZero(state.label.keptByLabel);
}

/**
 * Labels talk to each other: none pays once more what another has lost. Otherwise artists would live on signing and
 * leaving.
 */
export const beyondWrittenOff = (advance: number): number => Math.max(0, advance - state.advancesWrittenOff);
