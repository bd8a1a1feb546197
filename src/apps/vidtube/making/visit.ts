import { refuseOnBreak } from '../../../common/career-guard';
import { Refusal } from '../../../core/refusal';
import type { VideoWish } from '../../../music/promotion/campaigns/teaser';
import { inSteps } from '../../../shell/making/in-steps';
import { closeApp, showApp } from '../../../shell/phone/open-app';
import { goToChannel, way } from '../way';
import { draft, newVideo, songsToFilm } from './draft';
import { checkVideo, publishFullVideo, songOf } from './publish';

export const STEPS = ['Format', 'Add details', 'Review'] as const;

/** Opens the video creator. Without a wish, the player goes on with the video that they left by closing the app. */
export function openCreator(wish: VideoWish): void {
  refuseOnBreak('video');
  if (wish.songId !== null && songsToFilm().length === 0) {
    closeApp();
    throw new Refusal('Error', 'No available songs! Release more music.');
  }
  const left = Object.keys(wish).length === 0 ? draft.value : null;
  creator.begin(left && songOf(left) ? { ...left, step: 1 } : newVideo(wish));
}

export const creator = inSteps(draft, {
  steps: STEPS,
  check(video, step) {
    if (step === 2 && !video.cover) throw new Refusal('Error', 'Please upload a thumbnail first.');
    if (step === STEPS.length) checkVideo(video);
  },
  make: publishFullVideo,
  show: () => showApp(way, 'creator'),
  leave: (made) => goToChannel(made ? 'latest' : undefined),
});

const isMaking = (): boolean => way.pages.value.at(-1)?.name === 'creator';

/** The back button of the app. In the video creator it goes back one step. */
export const stepBack = (): boolean => isMaking() && creator.stepBack();
