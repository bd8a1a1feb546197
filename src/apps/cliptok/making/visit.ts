import type { ClipTokVideo } from '../../../core/record/social';
import { careerMemory } from '../../../core/this-career';
import { showApp } from '../../../shell/phone/open-app';
import { way } from '../way';
import { draft, newClip } from './draft';
import { publishTikTok } from './publish';

export function openComposer(songId?: number): void {
  draft.set(newClip(songId));
  showApp(way, 'composer');
}

/** Goes back one page. Leaving the composer discards the clip. */
export function stepBack(): boolean {
  if (way.pages.value.at(-1)?.name === 'composer') draft.set(null);
  return way.stepBack();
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
