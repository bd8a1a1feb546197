import { notBuilt } from '../../core/not-built';
import type { Week } from './week';

export const sellAlbumCopies: (week: Week) => void = notBuilt('sellAlbumCopies');
export const recordAlbumDebuts: (week: Week) => void = notBuilt('recordAlbumDebuts');
