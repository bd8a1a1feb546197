import { notBuilt } from '../../core/not-built';
import type { Week } from './week';

export const payUpkeep: (week: Week) => void = notBuilt('payUpkeep');
export const work: (week: Week) => void = notBuilt('work');
