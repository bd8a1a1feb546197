import { refuseOnBreak } from '../../../common/career-guard';
import { inSteps } from '../../../shell/making/in-steps';
import { showApp } from '../../../shell/phone/open-app';
import { stepOut } from '../../../shell/router/path';
import { way } from '../way';
import { draft, newPost } from './draft';
import { checkPost, publishInstapicPost } from './publish';

/** From wherever in the game the player wants to share something. */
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
    `${caption.trim() ? `“${caption.trim()}”` : 'Your post'} isn't shared yet. If you start fresh, it's gone.`,
  unsaved: 'Do you want to keep this post as a draft?',
});

const isMaking = (): boolean => way.pages.value.at(-1)?.name === 'composer';

/** Whoever leaves is asked first what becomes of their photos. */
export const stepBack = (): boolean => isMaking() && composer.stepBack();
