import { notBuilt } from '../../core/not-built';
import type { Week } from './week';

export const growFans: (week: Week) => void = notBuilt('growFans');
export const moveAudience: (week: Week) => void = notBuilt('moveAudience');
