import { closeApp, showApp } from '../../../shell/phone/open-app';
import { way } from '../way';
import { draft, newClip } from './draft';
import { publishTikTok } from './publish';

export function openComposer(songId?: number): void {
  draft.set(newClip(songId));
  showApp(way, 'composer');
}

/** The app's back step. The composer leads to the feed and discards the clip. The profile is the way out of the app. */
export function stepBack(): boolean {
  const here = way.pages.value.at(-1)?.name;
  if (here === 'composer') {
    draft.set(null);
    way.goToTab('fyp');
  } else if (here === 'profile') closeApp();
  else return way.stepBack();
  return true;
}

/** Posts the clip and shows it in the feed. */
export function post(): void {
  if (publishTikTok()) way.goToTab('fyp');
}
