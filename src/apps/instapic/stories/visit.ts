import { showApp } from '../../../shell/phone/open-app';
import { way } from '../way';
import { newStory } from './post-story';

/** Opens the page for a new story. A photo that was chosen earlier and not posted is still there. */
export function openCamera(): void {
  if (!newStory.value) newStory.set({ img: null });
  showApp(way, 'newStory');
}
