import type { GoneSongs } from '../../../common/gone-songs';
import { state } from '../../../core/state';

/** The player's playlists go on without them; a cover that came from one of them goes, too. */
export function takeOffPlaylists({ ids }: GoneSongs): void {
  for (const playlist of state.soundifyUserPlaylists) {
    playlist.songs = playlist.songs.filter((id) => !ids.has(String(id)));
    if (ids.has(String(playlist.coverSongId))) playlist.coverSongId = playlist.songs[0] ?? null;
  }
}
