/*
 * Fills the weekly video step with what `notBuilt` returns for it.
 */
import { notBuilt } from '../../core/not-built';
import type { Week } from './week';

export const publishVideos: (week: Week) => void = notBuilt('publishVideos');
