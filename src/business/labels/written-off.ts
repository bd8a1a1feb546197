import { keepInCareer } from '../../core/keep-in-career';
import { orZero } from '../../core/numbers';
import { state } from '../../core/state';

interface WrittenOffFields {
  /** Dollars that labels have paid the artist in advance and never had back. */
  advancesWrittenOff: number;
}

declare module '../../core/record/career' {
  interface Career extends WrittenOffFields {}
}

keepInCareer<WrittenOffFields>({}, () => ({ advancesWrittenOff: 0 }));

/** What the royalties still owe the label. Whoever leaves it in peace, or renews, is forgiven that. */
export const unrecoupedAdvance = (): number =>
  Math.max(0, orZero(state.label.cashAdvance) - orZero(state.label.recouped));

export function writeOffAdvance(): void {
  state.advancesWrittenOff += unrecoupedAdvance();
}

/**
 * Labels talk to each other: none pays once more what another has lost. Otherwise artists would live on signing and
 * leaving.
 */
export const beyondWrittenOff = (advance: number): number => Math.max(0, advance - state.advancesWrittenOff);
