import { addToBlankCareer } from './record/career';
import { describeLists } from './record/career-lists';
import { emptyLists, type Lists, type WithoutLists } from './record/list';
import { state } from './state';

/**
 * What a feature keeps in the career for itself: its lists with all that must be known of them, and what other fields
 * begin with. Call it beside the rules that its `feature.ts` imports: they are there before a career is read.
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
