import { state } from '../../../core/state';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { ScreenHeader } from '../../../ui/screen-header';

/** Videos that are watched one after the other. */
export function PlaylistPage({ id }: { id: string }) {
  const playlist = state.ytPlaylists.find((each) => each.id === id);
  useLeaveIfGone(playlist);
  return playlist ? <ScreenHeader title={playlist.title} /> : null;
}
