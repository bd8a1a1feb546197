import { careerMemory } from '../../core/this-career';

export type StudioPage = 'overview' | 'catalog';

/** The open page of the Studio tab. */
export const studioPage = careerMemory<StudioPage>(() => 'overview');
