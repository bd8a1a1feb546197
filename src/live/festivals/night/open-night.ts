import { notBuilt } from '../../../core/not-built';

/** Begins the night at a festival that has the player on its bill. */
export const fesNightOpen = notBuilt('fesNightOpen') as (fid: string) => void;
