import { count } from '../../../core/numbers';
import type { MusicVideo, ScheduledVideo } from '../../../core/record/catalogue';
import { state } from '../../../core/state';

export type Order = 'latest' | 'popular' | 'oldest';

/** Ids grow with the time. Videos that are level stay as the channel has them, the newest first. */
const ORDERS: Record<Order, (one: MusicVideo, other: MusicVideo) => number> = {
  latest: (one, other) => other.id - one.id,
  popular: (one, other) => count(other.views) - count(one.views),
  oldest: (one, other) => one.id - other.id,
};

export const uploadsIn = (order: Order): MusicVideo[] => [...state.videos].sort(ORDERS[order]);

/** What is paid for and has its week, the next one first. */
export const videosToCome = (): ScheduledVideo[] =>
  [...state.scheduledVideos].sort((one, other) => one.scheduledWeek - other.scheduledWeek);
