import { refuseOnBreak } from '../../../common/career-guard';
import { Refusal } from '../../../core/refusal';
import type { VideoWish } from '../../../music/promotion/campaigns/teaser';
import { inSteps } from '../../../shell/making/in-steps';
import { closeApp, showApp } from '../../../shell/phone/open-app';
import { goToChannel, way } from '../way';
import { draft, newVideo, songsToFilm } from './draft';
import { checkVideo, publishFullVideo, songOf } from './publish';

export const STEPS = ['Format', 'Add details', 'Review'] as const;
export type Step = (typeof STEPS)[number];

/** Opens the video creator. Without a wish, the player goes on with the video that they left by closing the app. */
export function openCreator(wish: VideoWish): void {
  refuseOnBreak('video');
  if (wish.songId !== null && songsToFilm().length === 0) {
    closeApp();
    throw new Refusal('Error', 'No available songs! Release more music.');
  }
  const left = Object.keys(wish).length === 0 ? draft.value : null;
  draft.set(left && songOf(left) ? { ...left, step: 1 } : newVideo(wish));
  showApp(way, 'creator');
}

export const creator = inSteps(draft, {
  steps: STEPS,
  check(video, step) {
    if (step === 'Add details' && !video.cover)
      throw new Refusal('Error', 'Please upload a thumbnail first.').at('vid-cover');
    if (step === 'Review') checkVideo(video);
  },
  make: publishFullVideo,
  finish: () => goToChannel('latest'),
  close() {
    draft.set(null);
    goToChannel();
  },
});

const isMaking = (): boolean => way.pages.value.at(-1)?.name === 'creator';

/** The back button of the app. In the video creator it goes back one step. */
export const stepBack = (): boolean => isMaking() && creator.stepBack();
