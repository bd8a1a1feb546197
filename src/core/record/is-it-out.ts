import type { Project } from './project';
import type { Song } from './song';

type Work = Pick<Song | Project, 'status'>;

/** People can hear it: it earns and charts. */
export const isReleased = ({ status }: Work): boolean => status === 'released';

/** It has the day on which it comes out by itself. */
export const isScheduled = ({ status }: Work): boolean => status === 'scheduled';

/** It lies in the vault, with a date or without. What was only pressed on vinyl has a way out of its own. */
export const canComeOut = (work: Work): boolean => work.status === 'unreleased' || isScheduled(work);

/** Taken down, or given up after a leak: it stays what it was, and nothing more is done for it. */
export const isGone = ({ status }: Work): boolean => status === 'delisted' || status === 'scrapped';

/** People could hear it, now or once: it has figures, a chart run and earnings. */
export const wasReleased = (work: Work): boolean => isReleased(work) || work.status === 'delisted';
