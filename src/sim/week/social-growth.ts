import { notBuilt } from '../../core/not-built';
import type { Week } from './week';

export const startSocialWeek: (week: Week) => void = notBuilt('startSocialWeek');
export const growSocially: (week: Week) => void = notBuilt('growSocially');
