import { isRecorded, storyKey } from '../../common/news';
import { plainText } from '../../common/search';
import { live } from '../../core/live';
import { updateUI } from '../../core/page';
import type { NewsItem } from '../../core/record/press';
import { state } from '../../core/state';

export type Tab = 'industry' | 'player' | 'saved';

/** The player's tab and search in the news. Both are kept until the game is closed. */
export const reading = live<{ tab: Tab; query: string }>({ tab: 'industry', query: '' });

export const newsRefreshTab = (tab: Tab): void => reading.set({ ...reading.value, tab });
export const searchNews = (query: string): void => reading.set({ ...reading.value, query });

/** The stories of a tab, newest first. */
export function feed({ tab, query }: typeof reading.value): NewsItem[] {
  const wanted = plainText(query);
  const isShown = (story: NewsItem) =>
    tab === 'saved' ? isSaved(story) : Boolean(story.isPlayer) === (tab === 'player');
  return state.news.filter((story) => isRecorded(story) && isShown(story) && speaksOf(story, wanted));
}

const speaksOf = ({ headline, body, source, artist }: NewsItem, wanted: string): boolean =>
  [headline, body, source, artist].some((text) => plainText(text ?? '').includes(wanted));

export const isSaved = (story: NewsItem): boolean => state.savedNewsKeys.includes(storyKey(story));

/** Saves the story, or removes it from the saved ones. */
export function toggleSaved(story: NewsItem): void {
  const key = storyKey(story);
  const others = state.savedNewsKeys.filter((each) => each !== key);
  state.savedNewsKeys = others.length === state.savedNewsKeys.length ? [key, ...others] : others;
  updateUI();
}
