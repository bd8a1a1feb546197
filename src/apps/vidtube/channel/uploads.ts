import { count } from '../../../core/numbers';
import type { MusicVideo } from '../../../core/record/catalogue';
import { state } from '../../../core/state';

export type Order = 'latest' | 'popular' | 'oldest';

/** Newer videos have higher ids. Videos with equal views keep their order in the career, newest first. */
const ORDERS: Record<Order, (one: MusicVideo, other: MusicVideo) => number> = {
  latest: (one, other) => other.id - one.id,
  popular: (one, other) => count(other.views) - count(one.views),
  oldest: (one, other) => one.id - other.id,
};

export const uploadsIn = (order: Order): MusicVideo[] => [...state.videos].sort(ORDERS[order]);
