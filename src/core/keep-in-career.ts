import { addToBlankCareer } from './record/career';
import { describeLists } from './record/career-lists';
import { emptyLists, type Lists, type WithoutLists } from './record/list';
import { state } from './state';

/**
 * Declares what a feature keeps in the career: its lists with their rules, and the defaults of its other fields. Call
 * it in a file that the `feature.ts` imports, so that it has run before a career is read.
 */
export function keepInCareer<Fields extends object>(
  lists: Lists<Fields>,
  ...[others]: object extends WithoutLists<Fields> ? [] : [others: () => WithoutLists<Fields>]
): void {
  const blank = () => ({ ...emptyLists(lists), ...others?.() });
  describeLists(lists);
  addToBlankCareer(blank);
  Object.assign(state, { ...blank(), ...state });
}
