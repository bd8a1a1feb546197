import { careerMemory } from '../../../core/this-career';
import type { Tier } from '../roster';

export type ManagementTab = 'overview' | 'tasks' | 'activity';

/** What the management screen shows; without a manager it is the roster, whatever stands here. */
export const managementTab = careerMemory<ManagementTab>(() => 'overview');
/** As the player types it; empty shows everything. */
export const managementSearch = careerMemory(() => '');
/** Of the roster; 0 for all. */
export const tierFilter = careerMemory<Tier | 0>(() => 0);

/** Another page of it begins with everything on it. */
export function showTab(tab: ManagementTab): void {
  managementSearch.set('');
  managementTab.set(tab);
}

export const isFound = (terms: string): boolean =>
  terms.toLowerCase().includes(managementSearch.value.trim().toLowerCase());
