import { inSteps } from '../../../shell/making/in-steps';
import { showApp } from '../../../shell/phone/open-app';
import { way } from '../way';
import { draft, newPost } from './draft';
import { checkPost, publishInstapicPost } from './publish';

/** Starts a post, from anywhere in the game. If a song is given, it is attached. */
export function openComposer(songId?: number): void {
  composer.begin(newPost(songId));
}

export const composer = inSteps(draft, {
  steps: ['New post'],
  check: checkPost,
  make: publishInstapicPost,
  show: () => showApp(way, 'composer'),
  leave(made) {
    way.goToTab(made ? 'profile' : 'home');
  },
});

const isMaking = (): boolean => way.pages.value.at(-1)?.name === 'composer';

/** The app's back step. */
export const stepBack = (): boolean => isMaking() && composer.stepBack();
