import type { Project } from './project';
import type { Song } from './song';

type Work = Pick<Song | Project, 'status'> &
  Partial<Pick<Song, 'mateApprovalStatus' | 'removedFromCompilation'>>;

/** People can hear it, so it earns and can chart. */
export const isReleased = ({ status }: Work): boolean => status === 'released';

/** The work has a release date and will come out by itself. */
export const isScheduled = ({ status }: Work): boolean => status === 'scheduled';

/**
 * Not released yet, with or without a date, and whether or not somebody else must agree first. If a release was scrapped
 * after a leak, the music can still come out another time.
 */
export const isAhead = ({ status }: Work): boolean =>
  status === 'unreleased' || status === 'scheduled' || status === 'scrapped';

const isAlbum = (work: Work): boolean => 'songs' in work;

/** An artist on the song has refused its release for good. An album can still come out without that track. */
export const isDeclined = (work: Work): boolean =>
  isAhead(work) &&
  !isAlbum(work) &&
  (Boolean(work.removedFromCompilation) || work.mateApprovalStatus === 'rejected');

/** The work can still be released digitally. Vinyl exclusives come out in another way. */
export const canComeOut = (work: Work): boolean => isAhead(work) && !isDeclined(work);

/** Music that was taken down, or refused for good. It can't come out. */
export const isGone = (work: Work): boolean => work.status === 'delisted' || isDeclined(work);

/** People can hear it, or could once: it has streams, a chart run and earnings. */
export const wasReleased = (work: Work): boolean => isReleased(work) || work.status === 'delisted';
