import { isServingSuspension } from '../../../common/chirp-account';
import { state } from '../../../core/state';

/** Opens the account again. What the player was warned of and suspended for stays on record. */
export function liftSuspension(): void {
  state.chirpBanned = false;
  state.chirpAppealed = false;
  state.chirpBanReason = '';
}

/** A suspension ends by itself when its weeks are over. */
export function liftServedSuspension(): void {
  if (state.chirpBanned && !state.chirpPermaBanned && !isServingSuspension()) liftSuspension();
}
