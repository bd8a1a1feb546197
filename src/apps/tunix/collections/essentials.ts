import { sameId } from '../../../core/ids';
import { state } from '../../../core/state';
import { albumTracks } from '../album-tracks';
import { byStreams, own, projects, type Track } from '../catalogue';

/** The player's songs: first those on the albums that they call essential, then the most played. */
export function essentials(): Track[] {
  const chosen = projects()
    .filter(({ id }) => state.tunixEssentials.some((each) => sameId(each, id)))
    .flatMap(albumTracks)
    .filter(({ isMine }) => isMine);
  const all = [...chosen, ...[...own()].sort(byStreams)];
  return [...new Map(all.map((track) => [track.id, track])).values()];
}
