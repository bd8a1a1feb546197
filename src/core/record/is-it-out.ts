import type { Project } from './project';
import type { Song } from './song';

type Work = Pick<Song | Project, 'status'> &
  Partial<Pick<Song, 'mateApprovalStatus' | 'removedFromCompilation'>>;

/** People can hear it: it earns and charts. */
export const isReleased = ({ status }: Work): boolean => status === 'released';

/** It has the day on which it comes out by itself. */
export const isScheduled = ({ status }: Work): boolean => status === 'scheduled';

/** It was never out: it lies in the vault, with a date or without, whoever has a word in it. */
export const isAhead = (work: Work): boolean => work.status === 'unreleased' || isScheduled(work);

/** An artist who is on the song has said no, and nobody asks them twice. An album goes on without their tracks. */
export const isDeclined = (work: Work): boolean =>
  isAhead(work) &&
  !('songs' in work) &&
  (Boolean(work.removedFromCompilation) || work.mateApprovalStatus === 'rejected');

/** It still can. What was only pressed on vinyl has a way out of its own. */
export const canComeOut = (work: Work): boolean => isAhead(work) && !isDeclined(work);

/** Taken down, given up after a leak, or declined: it stays what it was, and nothing more is done for it. */
export const isGone = (work: Work): boolean =>
  work.status === 'delisted' || work.status === 'scrapped' || isDeclined(work);

/** People could hear it, now or once: it has figures, a chart run and earnings. */
export const wasReleased = (work: Work): boolean => isReleased(work) || work.status === 'delisted';
