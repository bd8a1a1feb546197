import { live } from '../../core/live';
import type { NoProps } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import { appWay } from '../../shell/phone/app-way';
import type { Entry, Order, Ranking } from './catalogue';

export interface Pages extends Record<Ranking | 'charts' | 'videos', NoProps> {
  /** Opens the page of an artist, a song or an album. */
  entry: { ranking: Ranking } & Pick<Entry, 'id' | 'name'>;
}
export type Section = Exclude<keyof Pages, 'entry'>;

export const way = appWay<Pages>('artists');

const AS_RANKED: Order = { query: '', sort: 'rank', descending: false };

/** Search and order of the open ranking, and the choices on the pages behind it. */
export const order = careerMemory<Order>(() => AS_RANKED);
/** What the leaders are shown of, until the app is opened anew. */
export const chartTab = careerMemory<'worldwide' | 'countries' | 'careers'>(() => 'worldwide');
/** This choice is kept when the app is closed and opened again. */
export const videoOrder = live<'trending' | 'latest'>('trending');

/** A search that has been typed is kept in small letters, without spaces around it. */
export function change(fields: Partial<Order>): void {
  const query = order.value.query.trim().toLowerCase();
  order.set({ ...order.value, query, ...fields });
}

export function goTo(section: Section): void {
  order.set(AS_RANKED);
  way.goToTab(section);
}

/** Opens the page of an entry above its ranking, so that the way back always leads there. */
export function openEntry(ranking: Ranking, { id, name }: Entry): void {
  change({});
  if (way.currentTab() !== ranking) way.goToTab(ranking);
  way.visit('entry', { ranking, id, name });
}
