import { live } from '../../core/live';
import { saveGame } from '../../core/page';
import { steps } from '../../core/steps';
import { nextFrame } from '../../platform/frames';
import { isLayerOpen } from '../overlays/layers';
import { appOverlay } from '../phone/app-overlay-state';

/** Raised whenever the screen follows the career. What is drawn from `state` is drawn again then. */
export const displayRevision = live(0);

/** At every call, before the screen follows. */
export const onRefreshAsked = steps('display refresh asked for');
/** Once a frame, before anything is drawn. */
export const onRefresh = steps('display refresh');
/** Once a frame, unless a phone app or the photo cropper covers the game. */
export const onOpenRefresh = steps('dashboard refresh');

let isScheduled = false;

const isCovered = (): boolean => appOverlay.value !== null || isLayerOpen('cvt-image-crop');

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
  if (!isCovered()) onOpenRefresh.run();
  displayRevision.set(displayRevision.value + 1);
  saveGame();
}
