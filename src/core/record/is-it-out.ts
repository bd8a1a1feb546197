import type { Project } from './project';
import type { Song } from './song';

type Work = Pick<Song | Project, 'status'>;

/** People can hear it: it earns and charts. */
export const isReleased = ({ status }: Work): boolean => status === 'released';

/** It has the day on which it comes out by itself. */
export const isScheduled = ({ status }: Work): boolean => status === 'scheduled';

/** Taken down, or given up after a leak. It stays what it was and never comes out again. */
export const isGone = ({ status }: Work): boolean => status === 'delisted' || status === 'scrapped';

/** Its release is still ahead of it. */
export const canComeOut = (work: Work): boolean => !isReleased(work) && !isGone(work);

/** People could hear it, now or once: it has figures, a chart run and earnings of its own. */
export const wasReleased = (work: Work): boolean => isReleased(work) || work.status === 'delisted';

/** The player can bring it out today. What was only pressed on vinyl has its own way out. */
export const isInVault = (song: Pick<Song, 'status' | 'physicalOnly'>): boolean =>
  canComeOut(song) && !song.physicalOnly;
