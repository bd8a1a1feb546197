import type { Project } from '../../core/record/project';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';

/** True in the week of a concert. */
const isPlayingConcert = (): boolean => state.lastConcertWeek === state.week;

/** Live albums can only be released on tour or in the week of a concert. Always true for others. */
export const canComeOutHere = ({ type }: Pick<Project, 'type'>): boolean =>
  type !== 'Live Album' || state.tour.active || isPlayingConcert();

/** Refuses to create a live album while it can't be released, before the player pays for it. */
export function refuseLiveAlbumAtHome(album: Pick<Project, 'type'>): void {
  if (canComeOutHere(album)) return;
  throw new Refusal(
    '🎤 Live Albums Drop Live',
    'You can only release a Live Album while on an active tour or performing a concert.',
  );
}
