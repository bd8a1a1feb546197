import { live } from '../../core/live';
import { careerMemory } from '../../core/this-career';
import type { Entry, Order, Ranking } from './catalogue';

export type Section = Ranking | 'charts' | 'videos';

interface Place extends Order {
  section: Section;
  /** The entry whose page is open. */
  detail: Pick<Entry, 'id' | 'name'> | null;
}

const START: Place = { section: 'artists', query: '', sort: 'rank', descending: false, detail: null };

/** Where in the app the player is. */
export const place = careerMemory<Place>(() => START);
/** Stays as it was chosen, also when the app is opened anew. */
export const videoOrder = live<'trending' | 'latest'>('trending');

export const change = (fields: Partial<Place>): void => place.set({ ...place.value, ...fields });
export const goTo = (section: Section): void => place.set({ ...START, section });

export function backToList(): boolean {
  if (!place.value.detail) return false;
  change({ detail: null });
  return true;
}
