import { live } from '../../core/live';
import type { NoProps } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import { appWay } from '../../shell/phone/app-way';
import type { Entry, Order, Ranking } from './catalogue';

export interface Pages extends Record<Ranking | 'charts' | 'videos', NoProps> {
  /** An artist, a song or an album. */
  entry: { ranking: Ranking } & Pick<Entry, 'id' | 'name'>;
}
export type Section = Exclude<keyof Pages, 'entry'>;

export const way = appWay<Pages>('artists');

const AS_RANKED: Order = { query: '', sort: 'rank', descending: false };

/** How the open ranking is searched and sorted, and what is listed on the pages that it leads to. */
export const order = careerMemory<Order>(() => AS_RANKED);
/** Stays as it was chosen, also when the app is opened anew. */
export const videoOrder = live<'trending' | 'latest'>('trending');

export const change = (fields: Partial<Order>): void => order.set({ ...order.value, ...fields });

export function goTo(section: Section): void {
  order.set(AS_RANKED);
  way.goToTab(section);
}

/** Beneath the page lies the ranking that the entry stands in, wherever the player has met it. */
export function openEntry(ranking: Ranking, { id, name }: Entry): void {
  if (way.currentTab() !== ranking) way.goToTab(ranking);
  way.visit('entry', { ranking, id, name });
}
