import { orZero } from '../../core/numbers';
import { phoneApps } from '../features';

/** How many people each app of the phone brings the player to. */
export const reachOfApps = () =>
  phoneApps().map(({ mark, colour, reach }) => ({ mark, colour, people: orZero(reach?.()) }));

/** The player's reach in all apps together. */
export const totalReach = (): number => reachOfApps().reduce((total, { people }) => total + people, 0);
