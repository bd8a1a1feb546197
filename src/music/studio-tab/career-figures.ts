import { canComeOut, isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { songsByAlbum } from '../../sim/model/album-songs';
import { earningsOf, streamsOf } from '../catalog/by-album';

const TOP = 10;

/** Of the whole career, albums and singles alike. The vault holds what can still come out. */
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

/** The most heard of these songs that are out. */
export const topTen = (songs: readonly Song[]): Song[] =>
  songs
    .filter(isReleased)
    .sort((one, other) => other.streams - one.streams)
    .slice(0, TOP);

export interface TopAlbum {
  album: Project;
  tracks: number;
  streams: number;
}

/** The album whose tracks were heard most; a new one has to beat it, not to equal it. Null before the first is out. */
export function topAlbum(): TopAlbum | null {
  // A best-of would beat every album that it collects.
  const songs = songsByAlbum({ songs: state.songs.filter(isReleased), projects: [] });
  let best: TopAlbum | null = null;
  for (const album of state.projects.filter(isReleased)) {
    const tracks = songs.get(String(album.id)) ?? [];
    const streams = streamsOf(tracks);
    if (!best || streams > best.streams) best = { album, tracks: tracks.length, streams };
  }
  return best;
}
