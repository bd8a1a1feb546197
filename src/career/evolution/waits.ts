import { state } from '../../core/state';
import { weeksLong } from './words';

/** The time until an action is possible again: "2 weeks". Null if it is possible now. */
export function waitsFor(last: number | undefined, rest: number): string | null {
  const left = last ? rest - (state.week - last) : 0;
  return left > 0 ? weeksLong(left) : null;
}
