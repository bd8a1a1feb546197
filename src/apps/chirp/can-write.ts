import { refuseOnBreak } from '../../common/career-guard';
import { refuseUnlessOnChirp } from '../../common/chirp-account';

/** Refuses before the player writes something that they couldn't post. */
export function checkCanWrite(): void {
  refuseOnBreak('social');
  refuseUnlessOnChirp();
}
