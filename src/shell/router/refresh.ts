import { saveGame } from '../../core/page';
import { steps } from '../../core/steps';
import { nextFrame } from '../../platform/frames';
import { frontmost } from '../overlays/front';
import { LEVEL } from '../overlays/levels';
import { displayRevision } from '../revision';
import { isInApp } from './path';

/** Runs at every call of `updateUI`, before the screen is redrawn. */
export const onRefreshAsked = steps('display refresh asked for');
/** Runs at most once a frame, before drawing. */
export const onRefresh = steps('display refresh');
/** Runs at most once a frame, but not while a phone app or the crop screen covers the game. */
export const onOpenRefresh = steps('dashboard refresh');

let isScheduled = false;

/** Redraws the screen and saves the career. Several calls in a row cause only one redraw. */
export function updateUI(): void {
  onRefreshAsked.run();
  if (isScheduled) return;
  isScheduled = true;
  nextFrame(refresh);
}

function refresh(): void {
  isScheduled = false;
  onRefresh.run();
  if (!isInApp() && frontmost()?.level !== LEVEL.crop) onOpenRefresh.run();
  displayRevision.set(displayRevision.value + 1);
  saveGame();
}
