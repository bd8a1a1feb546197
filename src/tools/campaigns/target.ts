import { canComeOut, isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { projectWith, songWith } from '../../music/catalog/find';
import { type TrackRow, tracksStillOn } from '../../music/catalog/tracks';
import type { BlueprintCampaign } from './record';

export type Work = Song | Project;
export type Target = Pick<BlueprintCampaign, 'type' | 'targetId'>;

export const isAlbum = (work: Work): work is Project => 'songs' in work;

/** Music that was taken down, given up or is only on vinyl has nobody who could be reached. */
const canBePushed = (work: Work): boolean => isReleased(work) || canComeOut(work);

export function workOf({ type, targetId }: Target): Work | undefined {
  const work = type === 'p' ? projectWith(targetId) : songWith(targetId);
  return work && canBePushed(work) ? work : undefined;
}

export const targetOf = (work: Work): Target => ({ type: isAlbum(work) ? 'p' : 's', targetId: work.id });

/** Albums first, because most players have fewer of them. */
export const worksToPush = (): Work[] => [...state.projects, ...state.songs].filter(canBePushed);

/** A song, or all tracks of an album. Tracks by other artists of a label album have no `song`. */
export type Tracks = readonly Pick<TrackRow, 'quality' | 'status' | 'song'>[];

export const tracksOf = (work: Work): Tracks =>
  isAlbum(work) ? tracksStillOn(work) : [{ quality: work.quality, status: work.status, song: work }];

/** An album counts as released, too, when all of its songs came out as singles. */
export const isOut = (work: Work, tracks: Tracks): boolean =>
  isReleased(work) || (tracks.length > 0 && tracks.every(isReleased));
