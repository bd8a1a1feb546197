import { refuseOnBreak } from '../../../common/career-guard';
import { sentence } from '../../../i18n/sentence';
import { inSteps } from '../../../shell/making/in-steps';
import { showApp } from '../../../shell/phone/open-app';
import { stepOut } from '../../../shell/router/path';
import { way } from '../way';
import { draft, newPost } from './draft';
import { checkPost, publishInstapicPost } from './publish';

/** Starts a post, from anywhere in the game. If a song is given, it is attached. */
export function openComposer(songId?: number): void {
  refuseOnBreak('social');
  composer.begin(newPost(songId));
}

export const composer = inSteps(draft, {
  steps: ['New post'],
  check: checkPost,
  make: publishInstapicPost,
  show: () => showApp(way, 'composer'),
  leave(made) {
    if (made) way.goToTab('profile');
    else if (!way.stepBack()) stepOut();
  },
  found: ({ caption }) =>
    caption.trim()
      ? sentence`“${caption.trim()}” isn't shared yet. If you start fresh, it's gone.`
      : "Your post isn't shared yet. If you start fresh, it's gone.",
  unsaved: 'Do you want to keep this post as a draft?',
});

const isMaking = (): boolean => way.pages.value.at(-1)?.name === 'composer';

/** The app's back step. On the composer, it first asks what should happen to the draft. */
export const stepBack = (): boolean => isMaking() && composer.stepBack();
