import { careerMemory } from '../../../core/this-career';

/** The player has left the running tour for the rest of their live career. */
export const isAtHome = careerMemory(() => false);
