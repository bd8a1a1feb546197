import { state } from '../../core/state';
import { percentOfFans } from '../../shell/social/figures';

/**
 * The number of followers. Before the first ones are counted, 80% of the fans are shown instead, because most fans have
 * found the account already.
 */
export const followersShown = (): number => state.instapicFollowers || percentOfFans(80);
