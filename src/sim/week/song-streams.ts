import { notBuilt } from '../../core/not-built';
import type { Week } from './week';

export const playSongs: (week: Week) => void = notBuilt('playSongs');
