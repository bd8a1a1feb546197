import type { ChirpFields } from '../core/record/chirp';
import { state } from '../core/state';

/** The first week in which a suspended account is free again. */
const suspensionEnd = ({ chirpBanWeek, chirpBanDuration }: ChirpFields): number =>
  chirpBanWeek + (chirpBanDuration || 4);

/** Whether the player's account is suspended for some weeks that are not over yet. */
export const isServingSuspension = (): boolean =>
  state.chirpBanned && !state.chirpPermaBanned && state.week < suspensionEnd(state);
