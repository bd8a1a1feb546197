import { closeCover } from '../../../shell/overlays/covers';
import { leaveNight } from './ceremony';

export const HALL = 'award-night';

/** Closes the ceremony and opens another screen. */
export function goHome(to: () => unknown): void {
  if (!leaveNight()) return;
  closeCover(HALL);
  to();
}
