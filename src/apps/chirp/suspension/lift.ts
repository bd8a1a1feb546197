import { suspensionWeeksLeft } from '../../../common/chirp-account';
import { state } from '../../../core/state';

/** Opens the account again. Earlier warnings and suspensions stay on record. */
export function liftSuspension(): void {
  state.chirpBanned = false;
  state.chirpAppealed = false;
  state.chirpBanReason = '';
}

/** Ends a suspension when its weeks are over. */
export function liftServedSuspension(): void {
  if (state.chirpBanned && !state.chirpPermaBanned && suspensionWeeksLeft() === 0) liftSuspension();
}
