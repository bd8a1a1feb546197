import { sameId } from '../../core/ids';
import { isGone, wasReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { state } from '../../core/state';
import { streamsOf } from './song-totals';
import {
  ownSongsOf,
  projectAllTracks,
  quickSongsOf,
  type SongsOf,
  type TrackRow,
  withOriginals,
} from './tracks';

export interface CountedTrack extends TrackRow {
  /** The later edition of the album on which the track is new. */
  edition?: Project;
}

/** Everything that came out of the album later and counts for it too, such as its deluxe version. The oldest is first. */
export const countedEditions = ({ id }: Project): Project[] =>
  state.projects
    .filter((other) => wasReleased(other) && other.parentId !== undefined && sameId(other.parentId, id))
    .reverse();

/**
 * The tracks that every total of an album adds up, so that all screens show the same. What has counted once always
 * does: the new songs of every edition, and songs that were taken down.
 */
export function countedTracks(album: Project, songsOf: SongsOf = ownSongsOf): CountedTrack[] {
  const rows: CountedTrack[] = withOriginals(album, songsOf);
  const known = new Set(rows.flatMap(({ song }) => song ?? []));
  for (const edition of countedEditions(album)) {
    for (const row of projectAllTracks(edition, songsOf(edition))) {
      if (row.song && known.has(row.song)) continue;
      if (row.song) known.add(row.song);
      rows.push({ ...row, edition });
    }
  }
  return rows
    .filter(({ song, ...row }) => wasReleased(song ?? row) || !isGone(song ?? row))
    .map((row, index) => ({ ...row, trackNumber: index + 1 }));
}

/** The album's streams on all services, for apps that only list what can be heard on it today. */
export function countedStreams(album: Project): { streams: number; note: string } {
  const tracks = countedTracks(album);
  return { streams: streamsOf(tracks), note: whatElseCounts(tracks) };
}

/** Why the total of an album is more than the tracks that can be heard on it. Empty if it isn't. */
export function whatElseCounts(tracks: readonly Pick<CountedTrack, 'edition' | 'status'>[]): string {
  const hasEditions = tracks.some(({ edition }) => edition);
  if (!tracks.some((track) => !track.edition && isGone(track)))
    return hasEditions ? 'Streams of later editions count too' : '';
  return hasEditions
    ? 'Streams of later editions and of songs that were taken down count too'
    : 'Streams of songs that were taken down count too';
}

/** The same for all albums that are or were out. */
export function countedByAlbum(): ReadonlyMap<Project, CountedTrack[]> {
  const songsOf = quickSongsOf();
  return new Map(state.projects.filter(wasReleased).map((album) => [album, countedTracks(album, songsOf)]));
}
