import { saveGame } from '../../core/page';
import { steps } from '../../core/steps';
import { nextFrame } from '../../platform/frames';
import { displayRevision } from '../revision';
import { isInApp } from './path';

/** At every call, before the screen follows. */
export const onRefreshAsked = steps('display refresh asked for');
/** Once a frame, before anything is drawn. */
export const onRefresh = steps('display refresh');
/** Once a frame, unless a phone app covers the game. */
export const onOpenRefresh = steps('dashboard refresh');

let isScheduled = false;

/** Brings the screen in line with the career and saves it. A burst of calls makes one refresh. */
export function updateUI(): void {
  onRefreshAsked.run();
  if (isScheduled) return;
  isScheduled = true;
  nextFrame(refresh);
}

function refresh(): void {
  isScheduled = false;
  onRefresh.run();
  if (!isInApp()) onOpenRefresh.run();
  displayRevision.set(displayRevision.value + 1);
  saveGame();
}
