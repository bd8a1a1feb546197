import { isScheduled } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { AWARD_SHOWS } from '../../awards/award-shows.data';
import { activeEntries } from '../../awards/entries';
import { phaseOf } from '../../awards/phase';

interface Commitment {
  name: string;
  /** Null where nothing is waiting. */
  waits: string | null;
  /** No break begins before it is over. */
  blocks?: true;
}

/** What the artist has promised: some of it must be over before a break, the rest goes on without them. */
export function breakChecklist(): Commitment[] {
  const dated = [
    ...state.songs.filter(isScheduled),
    ...state.projects.filter((album) => isScheduled(album) || (album.scheduledReleaseWeek ?? 0) > state.week),
  ].length;
  const undecided = AWARD_SHOWS.filter((show) => phaseOf(show) !== 'concluded');
  const entries = undecided.flatMap(activeEntries).length;
  return [
    { name: 'Active tour', waits: state.tour.active ? 'Finish first' : null, blocks: true },
    { name: 'Cinema production', waits: state.activeProduction ? 'Finish first' : null, blocks: true },
    { name: 'Scheduled releases', waits: dated > 0 ? `${dated} scheduled` : null },
    { name: 'Award commitments', waits: entries > 0 ? `${entries} active` : null },
  ];
}

export const isBusy = (): boolean => breakChecklist().some(({ waits, blocks }) => blocks && waits);
