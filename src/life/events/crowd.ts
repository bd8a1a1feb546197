import { state } from '../../core/state';

/** Below this buzz, a party or a gala changes nothing about the fans. */
export const KNOWN = 500;
const CROWD = 100_000;

/** How many fans an evening wins or costs. A star has more people watching, so both weigh more. */
export function fansFromNight(fans: number): number {
  if (state.buzz < KNOWN) return 0;
  return Math.max(-state.fans, Math.floor(fans * Math.max(1, state.fans / CROWD)));
}
