import { onDemand } from '../../../shell/on-demand';
import { showScene } from '../../../shell/overlays/scenes';
import { goOnWithNight, HALL } from './ceremony';
import { nightHere } from './night';

export const NightScene = onDemand(async () => (await import('./scene/night-scene')).NightScene);

export function showNight(): void {
  const here = nightHere();
  if (here) showScene(HALL, here.show.name, NightScene);
}

/** Returns to a ceremony during which the game was closed. */
export function resumeNight(): void {
  showNight();
  goOnWithNight();
}
