import { refuseOnBreak } from '../../../common/career-guard';
import { open } from '../../../core/page';
import type { ClipTokVideo } from '../../../core/record/social';
import { whyNot } from '../../../core/refusal';
import { careerMemory } from '../../../core/this-career';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { showApp } from '../../../shell/phone/open-app';
import { way } from '../way';
import { draft, newClip } from './draft';
import { publishTikTok } from './publish';

/** Why the player can't make a clip now, or null. */
export const whyNoClip = (): string | null => whyNot(() => refuseOnBreak('social'));

/** Opens the composer. If the phone has closed the game over an unfinished clip, the player can go on with that one. */
export function openComposer(songId?: number): void {
  refuseOnBreak('social');
  const show = () => showApp(way, 'composer');
  const startFresh = () => {
    draft.set(newClip(songId));
    show();
  };
  const { kept } = draft;
  if (!kept) startFresh();
  else open('foundDraft', { text: whatWaits(kept.songId), resume: show, startFresh });
}

function whatWaits(songId: number | null): string {
  const song = songId === null ? undefined : songWith(songId);
  return song
    ? sentence`Your clip with “${song.title}” isn't posted yet. If you start fresh, it's gone.`
    : "Your clip isn't posted yet. If you start fresh, it's gone.";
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
