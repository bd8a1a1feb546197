import { forThisCareer } from '../../../core/this-career';
import { untilThere } from '../../../core/wait';
import { onDemand } from '../../../shell/on-demand';
import { readInPeace } from '../../../shell/overlays/modal';
import { showScene } from '../../../shell/overlays/scenes';
import { interruptReview } from '../../../sim/week/end-of-week';
import { goOnWithNight, HALL } from './ceremony';
import { nightHere } from './night';

const NightScene = onDemand(async () => (await import('./scene/night-scene')).NightScene);

export function showNight(): void {
  const here = nightHere();
  if (here) showScene(HALL, here.show.name, NightScene);
}

// Also while its hall still loads.
readInPeace(() => nightHere() !== null);

/**
 * Returns to a ceremony during which the game was closed, as soon as its hall is there. The week's review may still wait
 * behind it.
 */
export async function resumeNight(): Promise<void> {
  if (!nightHere()) return;
  await forThisCareer(untilThere(NightScene.fetch));
  interruptReview();
  showNight();
  goOnWithNight();
}
