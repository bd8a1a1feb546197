import { searchedBy } from '../../../common/search';
import { careerMemory } from '../../../core/this-career';
import type { Tier } from '../roster';

export type ManagementTab = 'overview' | 'tasks' | 'activity';

/** The open tab. Without a manager, the list of managers is shown instead. */
export const managementTab = careerMemory<ManagementTab>(() => 'overview');
/** The search text. Empty shows everything. */
export const managementSearch = careerMemory(() => '');
/** The chosen tier in the list of managers. 0 for all. */
export const tierFilter = careerMemory<Tier | 0>(() => 0);

/** Opens a tab and clears the search. */
export function showTab(tab: ManagementTab): void {
  managementSearch.set('');
  managementTab.set(tab);
}

export const isFound = (...texts: readonly string[]): boolean => searchedBy(managementSearch.value)(...texts);
