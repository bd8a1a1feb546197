import type { ClipTokVideo } from '../../../core/record/social';
import { careerMemory } from '../../../core/this-career';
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

/** The id of the clip that was just posted. The feed counts up its views. */
export const justPosted = careerMemory<ClipTokVideo['id'] | null>(() => null);

/** Posts the clip and shows it in the feed. */
export function post(): void {
  const posted = publishTikTok();
  if (!posted) return;
  justPosted.set(posted.id);
  way.goToTab('fyp');
}
