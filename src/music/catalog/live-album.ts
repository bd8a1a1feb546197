import type { Project } from '../../core/record/project';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';

/** From the choice of a venue until the player looks for the next one, also after the show. */
export const isConcertBooked = careerMemory(() => false);

/** Live albums can only be released on tour or around a concert. Always true for others. */
export const canComeOutHere = ({ type }: Pick<Project, 'type'>): boolean =>
  type !== 'Live Album' || state.tour.active || isConcertBooked.value;

/** Refuses to create a live album while it can't be released, before the player pays for it. */
export function refuseLiveAlbumAtHome(album: Pick<Project, 'type'>): void {
  if (canComeOutHere(album)) return;
  throw new Refusal(
    '🎤 Live Albums Drop Live',
    'You can only release a Live Album while on an active tour or performing a concert.',
  );
}
