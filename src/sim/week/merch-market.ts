import { notBuilt } from '../../core/not-built';
import type { Week } from './week';

export const sellMerch: (week: Week) => void = notBuilt('sellMerch');
