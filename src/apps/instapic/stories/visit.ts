import { showApp } from '../../../shell/phone/open-app';
import { way } from '../way';
import { newStory } from './post-story';

/** Opens the page for a new story. */
export function openCamera(): void {
  newStory.set({ img: null });
  showApp(way, 'newStory');
}
