import { nextId } from '../core/ids';
import type { NewsItem } from '../core/record/press';
import { state } from '../core/state';

/** Puts a story of this week at the head of the news. */
export function printStory(story: Omit<NewsItem, 'id' | 'week'>): void {
  state.news.unshift({ id: nextId(), ...story, week: `Week ${state.week}` });
}

/** The newest stories stay, and whatever the player saved. */
export function trimNews(limit: number): void {
  if (state.news.length <= limit) return;
  const saved = new Set(state.savedNewsKeys);
  state.news = state.news.filter((story, place) => place < limit || saved.has(storyKey(story)));
}

/** By which a story is known as saved. */
export const storyKey = ({ week, source, headline, refId }: NewsItem): string =>
  [week, source, headline, refId].map((part) => part ?? '').join('|');

/** Has facts behind it: only such stories are read. */
export const isRecorded = ({ facts, refId }: NewsItem): boolean => Boolean(facts) || refId != null;
