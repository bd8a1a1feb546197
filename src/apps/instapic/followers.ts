import { state } from '../../core/state';
import { percentOfFans } from '../../shell/social/figures';

/** Until the app counts for itself, four in five fans follow. */
export const followersShown = (): number => state.instapicFollowers || percentOfFans(80);
