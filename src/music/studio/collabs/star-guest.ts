import { atLuck } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import { state } from '../../../core/state';
import { buildFullCollabPool, type CollabCandidate } from '../../../world/artists/collab-pool';
import { crossover } from '../../release/projected-debut';

/** The same guest is only suggested again after this many songs with other guests. */
const SONGS_BETWEEN = 8;

/** The guest who would bring the most listeners, for at most this fee. */
export function starGuest(most: number): CollabCandidate | undefined {
  const fans = new Map(CHART_DATA.artists.map(({ name, totalFans }) => [name, totalFans ?? 0]));
  const listeners = ({ name }: CollabCandidate) => {
    const guestFans = fans.get(name) ?? 0;
    return guestFans * crossover(guestFans, state.fans);
  };
  const heard = state.songs.filter(({ collabs }) => collabs.length > 0).slice(0, SONGS_BETWEEN);
  const known = new Set(heard.flatMap(({ collabs }) => collabs.map(({ name }) => name)));
  return atLuck(0.5, buildFullCollabPool)
    .filter(
      ({ name, price, requiredBuzz }) => price <= most && requiredBuzz <= state.buzz && !known.has(name),
    )
    .reduce<CollabCandidate | undefined>(
      (best, guest) => (listeners(guest) > (best ? listeners(best) : 0) ? guest : best),
      undefined,
    );
}
