import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** The songs of every album, by its id as text: one pass for whoever lists many albums. */
export function songsByAlbum(songs: readonly Song[] = state.songs): Map<string, Song[]> {
  const albums = new Map<string, Song[]>();
  for (const song of songs) {
    if (song.project === null) continue;
    const key = String(song.project);
    const known = albums.get(key);
    if (known) known.push(song);
    else albums.set(key, [song]);
  }
  return albums;
}

export const streamsOf = (songs: readonly Song[]): number =>
  songs.reduce((sum, { streams }) => sum + streams, 0);
export const earningsOf = (songs: readonly Song[]): number =>
  songs.reduce((sum, { earnings }) => sum + earnings, 0);
