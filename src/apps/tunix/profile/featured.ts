import { sameId } from '../../../core/ids';
import { updateUI } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { projects } from '../catalogue';
import { userPlaylist } from '../playlists';
import type { TunixFeatured, TunixUserPlaylist } from '../record';

export type Featured = { album: Project; playlist?: never } | { playlist: TunixUserPlaylist; album?: never };

/**
 * What visitors of the page see first. The choice stays stored while its album can't be heard, so it comes back with
 * the album.
 */
export function featured(): Featured | null {
  const { tunixFeatured: chosen } = state;
  if (chosen?.type === 'album') {
    const album = projects().find(({ id }) => sameId(id, chosen.id));
    return album ? { album } : null;
  }
  const playlist = chosen && userPlaylist(String(chosen.id));
  return playlist ? { playlist } : null;
}

/** Null leaves the place empty. */
export function feature(choice: TunixFeatured | null): void {
  state.tunixFeatured = choice;
  updateUI();
}
