import { addNewest } from '../../core/add-newest';
import type { CareerHistoryEntry } from '../../core/record/career-evolution';

/** Becomes part of the artist's story. */
export const remember = (entry: CareerHistoryEntry): void => addNewest('careerEvolution.history', entry);
