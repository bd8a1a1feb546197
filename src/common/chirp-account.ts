import { Refusal } from '../core/refusal';
import { state } from '../core/state';

/** Whether the player can be heard on Chirp: nobody posts from an account that is suspended or put away. */
export const isOnChirp = (): boolean => !state.chirpBanned && !state.chirpDeactivated;

/** The first line of whatever consists of a post by the player, before anything is paid. */
export function refuseUnlessOnChirp(): void {
  if (state.chirpBanned) {
    throw new Refusal('Account Suspended', 'Your Chirp account is suspended. Go to Chirp to appeal.');
  }
  if (state.chirpDeactivated) {
    throw new Refusal('Account Deactivated', 'Open Chirp and reactivate your account to post.');
  }
}

/** How many weeks the current suspension lasts in all. */
export const suspensionLength = (): number => state.chirpBanDuration || 4;

/** How many of them are left. */
export const suspensionWeeksLeft = (): number =>
  Math.max(0, state.chirpBanWeek + suspensionLength() - state.week);

/** Whether the player's account is suspended for some weeks that are not over yet. */
export const isServingSuspension = (): boolean =>
  state.chirpBanned && !state.chirpPermaBanned && suspensionWeeksLeft() > 0;
