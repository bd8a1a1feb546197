import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { projectWith, songWith } from '../../music/catalog/find';
import { projectAllTracks, type TrackRow } from '../../music/catalog/tracks';
import type { BlueprintCampaign } from './record';

export type Work = Song | Project;
export type Target = Pick<BlueprintCampaign, 'type' | 'targetId'>;

export const isAlbum = (work: Work): work is Project => 'songs' in work;

export const workOf = ({ type, targetId }: Target): Work | undefined =>
  type === 'p' ? projectWith(targetId) : songWith(targetId);

export const targetOf = (work: Work): Target => ({ type: isAlbum(work) ? 'p' : 's', targetId: work.id });

export const worksToPush = (): Work[] => [...state.songs, ...state.projects];

/** "Song · Night Bus", "EP · Atlas" */
export const nameOf = (work: Work): string =>
  `${isAlbum(work) ? work.type || 'Album' : 'Song'} · ${work.title}`;

const keyOf = (work: Work): string => `${isAlbum(work) ? 'p' : 's'}:${work.id}`;

/** All songs and albums, for a list to choose from. */
export const targetOptions = () => worksToPush().map((work) => ({ value: keyOf(work), label: nameOf(work) }));

export const workWithKey = (key: string | undefined): Work | undefined =>
  worksToPush().find((work) => keyOf(work) === key);

/** A song, or all tracks of an album. Tracks by other artists of a label album have no `song`. */
export type Tracks = readonly Pick<TrackRow, 'quality' | 'status' | 'song'>[];

export const tracksOf = (work: Work): Tracks =>
  isAlbum(work) ? projectAllTracks(work) : [{ quality: work.quality, status: work.status, song: work }];

/** An album counts as released, too, when all of its songs came out as singles. */
export const isOut = (work: Work, tracks: Tracks): boolean =>
  isReleased(work) || (tracks.length > 0 && tracks.every(isReleased));
