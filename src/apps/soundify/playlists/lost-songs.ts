import type { GoneSongs } from '../../../common/gone-songs';
import { state } from '../../../core/state';

/** Removes lost songs from the player's playlists, and covers that came from these songs. */
export function takeOffPlaylists({ ids }: GoneSongs): void {
  for (const playlist of state.soundifyUserPlaylists) {
    playlist.songs = playlist.songs.filter((id) => !ids.has(String(id)));
    if (ids.has(String(playlist.coverSongId))) playlist.coverSongId = playlist.songs[0] ?? null;
  }
}
