import { showApp } from '../../../shell/phone/open-app';
import { way } from '../way';
import { newStory } from './post-story';

/** A photo that was taken and never shared is still there. */
export function openCamera(): void {
  if (!newStory.value) newStory.set({ img: null });
  showApp(way, 'newStory');
}
