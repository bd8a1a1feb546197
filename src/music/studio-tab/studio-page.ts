import { careerMemory } from '../../core/this-career';

export type StudioPage = 'overview' | 'catalog';

/** Which half of the Studio tab is open. */
export const studioPage = careerMemory<StudioPage>(() => 'overview');
