import { notBuilt } from '../../core/not-built';
import type { Week } from './week';

export const shareIncome: (week: Week) => void = notBuilt('shareIncome');
