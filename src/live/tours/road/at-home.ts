import { careerMemory } from '../../../core/this-career';

/** The player has left the screen of the running tour to see the start page for touring. */
export const isAtHome = careerMemory(() => false);
