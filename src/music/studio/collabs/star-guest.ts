import { atLuck } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { buildFullCollabPool, type CollabCandidate } from '../../../world/artists/collab-pool';
import { crossover } from '../../release/projected-debut';

/** The same guest is only suggested again after this many songs with other guests. */
const SONGS_BETWEEN = 8;

/** Guests who said no aren't suggested again for this many weeks. */
const WEEKS_AFTER_NO = 8;
/** The week in which an artist last said no, by name. */
const refusals = careerMemory(() => new Map<string, number>());

export const noteRefusal = (name: string): void => void refusals.value.set(name, state.week);

const saidNo = (name: string): boolean =>
  state.week - (refusals.value.get(name) ?? Number.NEGATIVE_INFINITY) < WEEKS_AFTER_NO;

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
      ({ name, price, requiredBuzz }) =>
        price <= most && requiredBuzz <= state.buzz && !known.has(name) && !saidNo(name),
    )
    .reduce<CollabCandidate | undefined>(
      (best, guest) => (listeners(guest) > (best ? listeners(best) : 0) ? guest : best),
      undefined,
    );
}
