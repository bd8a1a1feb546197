import { atLuck } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import { keepInCareer } from '../../../core/keep-in-career';
import { state } from '../../../core/state';
import { buildFullCollabPool, type CollabCandidate } from '../../../world/artists/collab-pool';
import { crossover } from '../../release/projected-debut';

/** The same guest is only suggested again after this many songs with other guests. */
const SONGS_BETWEEN = 8;

/** Guests who said no aren't suggested again for this many weeks. */
const WEEKS_AFTER_NO = 8;

interface GuestFields {
  /** The week in which an artist said no, by name. Only for as long as it matters. */
  guestRefusals: Record<string, number>;
}

declare module '../../../core/record/career' {
  interface Career extends GuestFields {}
}

keepInCareer<GuestFields>({}, () => ({ guestRefusals: {} }));

const isRecent = (week: number | undefined): boolean =>
  week !== undefined && state.week - week < WEEKS_AFTER_NO;

export function noteRefusal(name: string): void {
  const others = Object.entries(state.guestRefusals).filter(([, week]) => isRecent(week));
  state.guestRefusals = { ...Object.fromEntries(others), [name]: state.week };
}

const saidNo = (name: string): boolean => isRecent(state.guestRefusals[name]);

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
