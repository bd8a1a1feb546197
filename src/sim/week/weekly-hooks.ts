import { notBuilt } from '../../core/not-built';
import type { Week } from './week';

export const askEverybody: (week: Week) => void = notBuilt('askEverybody');
