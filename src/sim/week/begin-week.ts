import { notBuilt } from '../../core/not-built';
import type { Week } from './week';

export const startWeek: (week: Week) => void = notBuilt('startWeek');
export const pruneLists: (week: Week) => void = notBuilt('pruneLists');
export const startTotals: (week: Week) => void = notBuilt('startTotals');
export const stopForJailOrDeath: (week: Week) => 'stopped' | undefined = notBuilt('stopForJailOrDeath');
export const weighWeek: (week: Week) => void = notBuilt('weighWeek');
