import { firstSorted } from '../../core/first-sorted';
import { canComeOut, isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { songsByAlbum } from '../../sim/model/album-songs';
import { earningsOf, streamsOf } from '../catalog/by-album';

const TOP = 10;

/** Totals of the career. The vault counts everything that can still be released. */
export function careerFigures() {
  const released = state.songs.filter(isReleased);
  return {
    streams: streamsOf(released),
    earnings: earningsOf(released),
    tracks: released.length,
    albums: state.projects.filter(isReleased).length,
    inVault: state.songs.filter((song) => canComeOut(song) && !song.physicalOnly).length,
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
  // Leave out compilations, which would have the streams of several albums.
  const songs = songsByAlbum({ songs: state.songs.filter(isReleased), projects: [] });
  let best: TopAlbum | null = null;
  for (const album of state.projects.filter(isReleased)) {
    const tracks = songs.get(String(album.id)) ?? [];
    const streams = streamsOf(tracks);
    if (!best || streams > best.streams) best = { album, tracks: tracks.length, streams };
  }
  return best;
}
