import { firstSorted } from '../../core/first-sorted';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { ownSongsByAlbum } from '../../sim/model/album-songs';
import { earningsOf, streamsOf } from '../catalog/song-totals';
import { projectAllTracks } from '../catalog/tracks';

const TOP = 10;

/** Everything that isn't out, whatever became of it, except for what is only on vinyl. */
const isInVault = (song: Song): boolean => !isReleased(song) && !song.physicalOnly;

/** Totals of the career. */
export function careerFigures() {
  const released = releasedSongs();
  return {
    streams: streamsOf(released),
    earnings: earningsOf(released),
    tracks: released.length,
    albums: state.projects.filter(isReleased).length,
    inVault: state.songs.filter(isInVault).length,
  };
}

/** The ten most streamed of these songs. */
export const topTen = (songs: readonly Song[]): Song[] =>
  firstSorted(songs.filter(isReleased), TOP, (one, other) => other.streams - one.streams);

export interface TopAlbum {
  album: Project;
  tracks: number;
  streams: number;
}

/** The album with the most streams, or null. If two are equal, the older one stays. */
export function topAlbum(): TopAlbum | null {
  const songs = ownSongsByAlbum(releasedSongs());
  let best: Omit<TopAlbum, 'tracks'> | null = null;
  for (const album of state.projects.filter(isReleased)) {
    const streams = streamsOf(songs.get(String(album.id)) ?? []);
    if (!best || streams > best.streams) best = { album, streams };
  }
  if (!best) return null;
  const tracks = projectAllTracks(best.album);
  return { album: best.album, tracks: tracks.length, streams: streamsOf(tracks) };
}
