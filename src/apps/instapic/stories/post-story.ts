import { type Price, pay } from '../../../common/price';
import { addNewest } from '../../../core/add-newest';
import { now } from '../../../core/clock';
import { nextId } from '../../../core/ids';
import { inWork } from '../../../core/in-work';
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';

export const STORY: Price = {
  energy: 10,
  activity: 'social',
  tooTired: ['Tired', 'Need 10 Energy for a story.'],
};

/** The photo of a story that is not posted yet. */
export const newStory = inWork<{ img: string | null }>();

export const hasStoryThisWeek = (): boolean => state.instapicStories.some(({ week }) => week === state.week);

/**
 * Posts the story, with or without a photo. Only the first one of a week gives buzz, as players can post any number.
 */
export function postStoryNow(): void {
  pay(STORY);
  const isFirst = !hasStoryThisWeek();
  if (isFirst) state.buzz += 2;
  const img = newStory.value?.img ?? null;
  addNewest('instapicStories', { id: nextId(), time: now(), img, week: state.week });
  newStory.set(null);
  updateUI();
  showToast('Story Posted!', isFirst ? 'Live for 24h · +2 Buzz' : 'Live for 24h', 'info');
}
