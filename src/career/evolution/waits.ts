import { state } from '../../core/state';

/** The weeks until an action is possible again. 0 if it is possible now. */
export const waitsFor = (last: number | undefined, rest: number): number =>
  last ? Math.max(0, rest - (state.week - last)) : 0;
