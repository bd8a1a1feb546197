import { sameId } from '../../core/ids';
import { isGone, isReleased, wasReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { state } from '../../core/state';
import { getDeluxeSongs, projectAllTracks, type TrackRow } from './tracks';

export interface CountedTrack extends TrackRow {
  /** The track is new on a later edition of the album. */
  isFromEdition: boolean;
}

/** The edition whose tracks count for the album too, such as its deluxe version. */
export const editionOf = ({ id }: Project): Project | undefined =>
  state.projects.find(
    (other) => isReleased(other) && other.parentId !== undefined && sameId(other.parentId, id),
  );

/**
 * The tracks that every report on an album adds up, so that all of them show the same totals. A song that was taken down
 * keeps the streams that it had.
 */
export function countedTracks(album: Project): CountedTrack[] {
  const edition = editionOf(album);
  const own = [...getDeluxeSongs(album), ...projectAllTracks(album).filter(({ song }) => !song)];
  const known = new Set(own.flatMap(({ song }) => song ?? []));
  const added = edition ? projectAllTracks(edition).filter(({ song }) => !song || !known.has(song)) : [];
  return [
    ...own.map((row) => ({ ...row, isFromEdition: false })),
    ...added.map((row) => ({ ...row, isFromEdition: true })),
  ]
    .filter(({ song, ...row }) => wasReleased(song ?? row) || !isGone(song ?? row))
    .map((row, index) => ({ ...row, trackNumber: index + 1 }));
}
