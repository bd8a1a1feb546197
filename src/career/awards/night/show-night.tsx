import { onDemand } from '../../../shell/on-demand';
import { showScene } from '../../../shell/overlays/scenes';
import { interruptReview } from '../../../sim/week/end-of-week';
import { goOnWithNight, HALL } from './ceremony';
import { nightHere } from './night';

const NightScene = onDemand(async () => (await import('./scene/night-scene')).NightScene);

export function showNight(): void {
  const here = nightHere();
  if (here) showScene(HALL, here.show.name, NightScene);
}

/** Returns to a ceremony during which the game was closed. The week's review may still wait behind it. */
export function resumeNight(): void {
  if (!nightHere()) return;
  interruptReview();
  showNight();
  goOnWithNight();
}
