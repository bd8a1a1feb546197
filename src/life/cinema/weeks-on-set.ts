import { state } from '../../core/state';

/** The weeks that the artist still has to film, this one included. 0 if they aren't filming. */
export function weeksOnSet(): number {
  const { activeProduction: shoot } = state;
  return shoot ? Math.max(1, shoot.weeks - shoot.weeksDone) : 0;
}
