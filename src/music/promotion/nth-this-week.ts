import { keepInCareer } from '../../core/keep-in-career';
import { state } from '../../core/state';

export type SongPromo = 'blog' | 'interview' | 'concert' | 'influencer';

interface SongPromoFields {
  /** How often the artist has promoted songs in one week. */
  songPromos: Record<SongPromo | 'week', number>;
}

declare module '../../core/record/career' {
  interface Career extends SongPromoFields {}
}

const none = () => ({ week: 0, blog: 0, interview: 0, concert: 0, influencer: 0 });

keepInCareer<SongPromoFields>({}, () => ({ songPromos: none() }));

/**
 * Counts a promotion, and returns 1 for the first of its kind in a week, 2 for the second. Divide the fans and the buzz
 * by it: the same people hear the artist again. Otherwise free interviews would bring more fans than a hit.
 */
export function nthThisWeek(kind: SongPromo): number {
  const { week } = state;
  const promos = state.songPromos.week === week ? state.songPromos : { ...none(), week };
  const nth = promos[kind] + 1;
  state.songPromos = { ...promos, [kind]: nth };
  return nth;
}
