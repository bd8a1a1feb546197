import { state } from '../../core/state';
import { inWeeks } from './words';

/** "2 weeks", until what was last done in this week can be done again. Nothing once it can. */
export function waitsFor(last: number | undefined, rest: number): string | null {
  const left = last ? rest - (state.week - last) : 0;
  return left > 0 ? inWeeks(left) : null;
}
