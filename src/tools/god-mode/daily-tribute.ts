/*
 * Makes `checkDailyLogin` with `notBuilt`, which gets the same name.
 */
import { notBuilt } from '../../core/not-built';

export const checkDailyLogin = notBuilt('checkDailyLogin');
