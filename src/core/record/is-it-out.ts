import type { Project } from './project';
import type { Song } from './song';

type Work = Pick<Song | Project, 'status'> &
  Partial<Pick<Song, 'mateApprovalStatus' | 'removedFromCompilation'>>;

/** People can hear it, so it earns and can chart. */
export const isReleased = ({ status }: Work): boolean => status === 'released';

/** The work has a release date and will come out by itself. */
export const isScheduled = ({ status }: Work): boolean => status === 'scheduled';

/**
 * Not released yet, with or without a date, and whether or not somebody else must agree first. A song whose release was
 * scrapped after a leak is back in the vault; a scrapped album is given up for good.
 */
export const isAhead = (work: Work): boolean =>
  work.status === 'unreleased' || isScheduled(work) || (work.status === 'scrapped' && !isAlbum(work));

const isAlbum = (work: Work): boolean => 'songs' in work;

/** An artist on the song has refused its release for good. An album can still come out without that track. */
export const isDeclined = (work: Work): boolean =>
  isAhead(work) &&
  !isAlbum(work) &&
  (Boolean(work.removedFromCompilation) || work.mateApprovalStatus === 'rejected');

/** The work can still be released digitally. Vinyl exclusives come out in another way. */
export const canComeOut = (work: Work): boolean => isAhead(work) && !isDeclined(work);

/** A song that was taken down, an album that was given up after a leak, or music refused for good. It can't come out. */
export const isGone = (work: Work): boolean =>
  work.status === 'delisted' || (work.status === 'scrapped' && isAlbum(work)) || isDeclined(work);

/** People can hear it, or could once: it has streams, a chart run and earnings. */
export const wasReleased = (work: Work): boolean => isReleased(work) || work.status === 'delisted';
