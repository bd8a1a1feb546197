import { type Price, pay } from '../../../common/price';
import { addNewest } from '../../../core/add-newest';
import { now } from '../../../core/clock';
import { nextId } from '../../../core/ids';
import { inWork } from '../../../core/in-work';
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { showApp } from '../../../shell/phone/open-app';
import { way } from '../way';

export const STORY: Price = {
  energy: 10,
  activity: 'social',
  tooTired: ['Tired', 'Need 10 Energy for a story.'],
};

/** The photo of a story that is not posted yet. */
export const newStory = inWork<{ img: string | null }>();

/** Posts the story, with or without a photo. */
export function postStoryNow(): void {
  pay(STORY);
  state.buzz += 2;
  addNewest('instapicStories', { id: nextId(), time: now(), img: newStory.value?.img ?? null });
  newStory.set(null);
  updateUI();
  showToast('Story Posted!', 'Live for 24h · +2 Buzz', 'info');
}

/** Opens the page for a new story. */
export function openCamera(): void {
  newStory.set({ img: null });
  showApp(way, 'newStory');
}
