import type { Project } from '../../core/record/project';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';

/** People still speak of the evening. */
const isPlayingConcert = (): boolean => state.lastConcertWeek === state.week;

/** A live album comes out where the artist is heard: on tour, or in the week of a concert. */
export const canComeOutHere = ({ type }: Pick<Project, 'type'>): boolean =>
  type !== 'Live Album' || state.tour.active || isPlayingConcert();

/** It isn't made, and nothing is paid for it, while it can't come out. */
export function refuseLiveAlbumAtHome(album: Pick<Project, 'type'>): void {
  if (canComeOutHere(album)) return;
  throw new Refusal(
    '🎤 Live Albums Drop Live',
    'You can only release a Live Album while on an active tour or performing a concert.',
  );
}
