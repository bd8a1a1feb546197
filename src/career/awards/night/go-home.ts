import { closeCover } from '../../../shell/overlays/covers';
import { leaveNight } from './ceremony';

export const HALL = 'award-night';

/** The hall empties, and the player is somewhere else. */
export function goHome(to: () => unknown): void {
  if (!leaveNight()) return;
  closeCover(HALL);
  to();
}
