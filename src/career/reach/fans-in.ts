import { fansNow } from '../evolution/fanbase';
import type { ReachMarket } from './markets.data';

/** How many of the player's fans live in this market. */
export const fansIn = ({ share }: ReachMarket): number => Math.floor(fansNow() * share);
