import { notBuilt } from '../../core/not-built';
import type { Week } from './week';

export const advanceDate: (week: Week) => void = notBuilt('advanceDate');
export const turnMonth: (week: Week) => void = notBuilt('turnMonth');
