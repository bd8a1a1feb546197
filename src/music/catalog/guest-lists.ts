import { state } from '../../core/state';
import { isRecord, type JsonRecord } from '../../platform/store/json';

/** No work names more guests than this. */
export const MOST_GUESTS = 4;
const LISTS = ['collabs', 'collaborators', 'featureArtists', 'featuredArtists', 'features'] as const;

/** Songs and albums keep their first four guests, each of them once. */
export function shortenGuestLists(): void {
  for (const work of [...state.songs, ...state.projects] as unknown as JsonRecord[]) {
    for (const list of LISTS) {
      const guests = work[list];
      if (Array.isArray(guests) && guests.length > 0) {
        const kept = firstGuests(guests);
        if (kept.length < guests.length) work[list] = kept;
      }
    }
  }
}

/** Whether the work names a guest in any of these lists. Older careers use all of them. */
export const namesGuests = (work: object): boolean =>
  LISTS.some((list) => {
    const guests = (work as JsonRecord)[list];
    return Array.isArray(guests) && firstGuests(guests).length > 0;
  });

/** Those of the guests who stay on a song or album. */
export function firstGuests<Guest>(guests: readonly Guest[]): Guest[] {
  const named = new Set<string>();
  return guests.filter((guest) => {
    const name = String((isRecord(guest) ? guest.name : guest) ?? '')
      .trim()
      .toLowerCase();
    if (!name || named.has(name) || named.size === MOST_GUESTS) return false;
    named.add(name);
    return true;
  });
}
