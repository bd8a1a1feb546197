import { state } from '../core/state';

/** How many weeks the current suspension lasts in all. */
export const suspensionLength = (): number => state.chirpBanDuration || 4;

/** How many of them are left. */
export const suspensionWeeksLeft = (): number =>
  Math.max(0, state.chirpBanWeek + suspensionLength() - state.week);

/** Whether the player's account is suspended for some weeks that are not over yet. */
export const isServingSuspension = (): boolean =>
  state.chirpBanned && !state.chirpPermaBanned && suspensionWeeksLeft() > 0;
