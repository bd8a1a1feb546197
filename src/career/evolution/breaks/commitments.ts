import { isScheduled } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';

interface Commitment {
  name: string;
  /** What the artist has agreed to, as text. Null if there is nothing. */
  waits: string | null;
  /** A break can't start until this is done. */
  blocks?: true;
}

/** The artist's commitments. Some prevent a break, others go on without the artist. */
export function breakChecklist(): Commitment[] {
  const dated = [
    ...state.songs.filter(isScheduled),
    ...state.projects.filter((album) => isScheduled(album) || (album.scheduledReleaseWeek ?? 0) > state.week),
  ].length;
  // Entries that were turned down stay in the list.
  const entries = state.activeNominations.filter(({ status }) => status !== 'rejected').length;
  return [
    { name: 'Active tour', waits: state.tour.active ? 'Finish first' : null, blocks: true },
    { name: 'Cinema production', waits: state.activeProduction ? 'Finish first' : null, blocks: true },
    { name: 'Scheduled releases', waits: dated > 0 ? `${dated} scheduled` : null },
    { name: 'Award commitments', waits: entries > 0 ? `${entries} active` : null },
  ];
}

export const isBusy = (): boolean => breakChecklist().some(({ waits, blocks }) => blocks && waits);
