import { Refusal } from '../core/refusal';
import { state } from '../core/state';

/**
 * Refuses if the player can't post. Call it first wherever a post by the player is the whole point, before anything is
 * paid.
 */
export function refuseUnlessOnChirp(): void {
  if (state.chirpBanned) {
    const title = 'Account Suspended';
    throw new Refusal(title, 'Your Chirp account is suspended. Go to Chirp to appeal.', 'error', title);
  }
  refuseWhileDeactivated();
}

export function refuseWhileDeactivated(): void {
  if (!state.chirpDeactivated) return;
  const title = 'Account Deactivated';
  throw new Refusal(title, 'Open Chirp and reactivate your account to post.', 'error', title);
}

/** The length of the current suspension in weeks. */
export const suspensionLength = (): number => state.chirpBanDuration || 4;

/** The weeks until it ends. */
export const suspensionWeeksLeft = (): number =>
  Math.max(0, state.chirpBanWeek + suspensionLength() - state.week);
