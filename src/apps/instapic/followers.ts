import { state } from '../../core/state';
import { percentOfFans } from '../../shell/social/figures';

/** The number of followers. While it is 0, 80% of the fans are shown instead. */
export const followersShown = (): number => state.instapicFollowers || percentOfFans(80);
