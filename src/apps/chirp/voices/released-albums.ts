import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

/** An album that people can hear, with its tracks that are out. */
export interface ReleasedAlbum {
  album: Project;
  tracks: readonly [Song, ...Song[]];
  /** The mean of its tracks. */
  quality: number;
}

export function releasedAlbums(): ReleasedAlbum[] {
  const tracksOf = new Map<string, [Song, ...Song[]]>();
  for (const song of state.songs) {
    if (!isReleased(song) || song.project === null) continue;
    const tracks = tracksOf.get(String(song.project));
    if (tracks) tracks.push(song);
    else tracksOf.set(String(song.project), [song]);
  }
  return state.projects.flatMap((album) => {
    const tracks = isReleased(album) && tracksOf.get(String(album.id));
    if (!tracks) return [];
    const quality = tracks.reduce((sum, track) => sum + track.quality, 0) / tracks.length;
    return [{ album, tracks, quality: Math.round(quality) }];
  });
}
