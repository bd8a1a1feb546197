import { onDemand } from '../../../shell/on-demand';
import { showScene } from '../../../shell/overlays/scenes';
import { _skipEntireCeremony } from './ceremony';
import { HALL } from './go-home';
import { nightHere } from './night';

export const NightScene = onDemand(async () => (await import('./scene/night-scene')).NightScene);

export function showNight(): void {
  const here = nightHere();
  if (here) showScene(HALL, here.show.name, NightScene);
}

/** The game was closed in the middle of it: the rest was decided without a sound, and stands on the last page. */
export function resumeNight(): void {
  _skipEntireCeremony();
  showNight();
}
