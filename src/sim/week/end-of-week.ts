import { notBuilt } from '../../core/not-built';
import type { Week } from './week';

export const endWeek: (week: Week) => void = notBuilt('endWeek');
