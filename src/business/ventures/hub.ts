/*
 * Remembers which investments tab is open, starting with the businesses.
 */
import { careerMemory } from '../../core/this-career';

export type InvestTab = 'businesses' | 'stocks';
export const investTab = careerMemory<InvestTab>(() => 'businesses');
