import { addNewest } from '../../core/add-newest';
import type { CareerHistoryEntry } from '../../core/record/career-evolution';

/** Adds an entry to the history of the career. */
export const remember = (entry: CareerHistoryEntry): void => addNewest('careerEvolution.history', entry);
