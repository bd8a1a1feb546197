import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { ownSongsByAlbum } from '../../../sim/model/album-songs';

/** A released album with its released tracks. Compilations have none: their songs belong to other albums. */
export interface ReleasedAlbum {
  album: Project;
  tracks: readonly [Song, ...Song[]];
  /** The mean quality of the tracks. */
  quality: number;
}

export function releasedAlbums(isMeant: (album: Project) => boolean = () => true): ReleasedAlbum[] {
  const albums = state.projects.filter((album) => isReleased(album) && isMeant(album));
  if (albums.length === 0) return [];
  const songs = ownSongsByAlbum(releasedSongs());
  return albums.flatMap((album) => {
    const [first, ...others] = songs.get(String(album.id)) ?? [];
    if (!first) return [];
    const quality = others.reduce((sum, track) => sum + track.quality, first.quality) / (1 + others.length);
    return [{ album, tracks: [first, ...others], quality: Math.round(quality) }];
  });
}
