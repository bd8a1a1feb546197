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

/** The game was closed during the ceremony. All other categories have been decided, and the last page is shown. */
export function resumeNight(): void {
  _skipEntireCeremony();
  showNight();
}
