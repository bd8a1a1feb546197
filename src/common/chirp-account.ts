import { Refusal } from '../core/refusal';
import { state } from '../core/state';

/** False while the player's Chirp account is suspended or deactivated: nobody can post from it then. */
export const isOnChirp = (): boolean => !state.chirpBanned && !state.chirpDeactivated;

/**
 * Refuses if the player can't post. Call it first wherever a post by the player is the whole point, before anything is
 * paid.
 */
export function refuseUnlessOnChirp(): void {
  if (state.chirpBanned) {
    throw new Refusal('Account Suspended', 'Your Chirp account is suspended. Go to Chirp to appeal.');
  }
  if (state.chirpDeactivated) {
    throw new Refusal('Account Deactivated', 'Open Chirp and reactivate your account to post.');
  }
}

/** The length of the current suspension in weeks. */
export const suspensionLength = (): number => state.chirpBanDuration || 4;

/** The weeks until it ends. */
export const suspensionWeeksLeft = (): number =>
  Math.max(0, state.chirpBanWeek + suspensionLength() - state.week);

export const isServingSuspension = (): boolean =>
  state.chirpBanned && !state.chirpPermaBanned && suspensionWeeksLeft() > 0;
