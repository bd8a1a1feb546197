import { showApp } from '../../../shell/phone/open-app';
import { way } from '../way';
import { draft, newPost } from './draft';
import { publishInstapicPost } from './publish';

/** Starts an empty post, from anywhere in the game. */
export function openComposer(): void {
  draft.set(newPost());
  showApp(way, 'composer');
}

export function share(): void {
  if (!draft.value) return;
  publishInstapicPost(draft.value);
  draft.set(null);
  way.goToTab('profile');
}
