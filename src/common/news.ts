import { nextId } from '../core/ids';
import type { NewsItem } from '../core/record/press';
import { state } from '../core/state';

/** Adds a story of this week as the newest one. */
export function printStory(story: Omit<NewsItem, 'id' | 'week'>): void {
  state.news.unshift({ id: nextId(), ...story, week: `Week ${state.week}` });
}

/** Drops the oldest stories beyond the limit, but never those that the player saved. */
export function trimNews(limit: number): void {
  if (state.news.length <= limit) return;
  const saved = new Set(state.savedNewsKeys);
  state.news = state.news.filter((story, place) => place < limit || saved.has(storyKey(story)));
}

/** The key under which a saved story is remembered. */
export const storyKey = ({ week, source, headline, refId }: NewsItem): string =>
  [week, source, headline, refId].map((part) => part ?? '').join('|');

/** Whether the story is based on real figures. The news screens only show those. */
export const isRecorded = ({ facts, refId }: NewsItem): boolean => Boolean(facts) || refId != null;
