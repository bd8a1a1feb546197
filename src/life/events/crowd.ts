import { state } from '../../core/state';

/** Below this buzz, a party or a gala changes nothing about the fans. */
const KNOWN = 500;

/** How many fans an evening wins or costs. */
export const fansFromNight = (fans: number): number =>
  state.buzz < KNOWN ? 0 : Math.max(-state.fans, Math.floor(fans));
