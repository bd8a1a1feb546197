import { canPay } from '../../common/price';
import { wasReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { ownSongs } from '../catalog/ownership';
import { isWorthSavingSongs } from './next-format';
import { weeksOfSilence } from './waiting';

/** With fewer singles than this, nobody knows the artist yet. */
const FIRST_SINGLES = 2;

export const hasSinglesOut = (): boolean =>
  ownSongs().filter((song) => wasReleased(song) && !song.originalId).length >= FIRST_SINGLES;

/**
 * After this many weeks without a release, songs no longer wait for an EP. Whoever has the money for one can also pay for
 * the songs that are missing, and gets more time for them.
 */
const TOO_LONG = { poor: 10, rich: 16 };
const PRICE_OF_EP = 30_000;
const isTooLong = (): boolean =>
  weeksOfSilence() >= (canPay({ cash: PRICE_OF_EP }) ? TOO_LONG.rich : TOO_LONG.poor);

/** With more fans than this, each single is an event, and an EP isn't heard more than its songs would be alone. */
const STAR = 2_000_000;
export const isSingleAnEvent = (): boolean => state.fans >= STAR;

/** Whether songs in the vault should wait, because they are worth more together on an EP. */
export const isSavedForAnEP = (): boolean =>
  isWorthSavingSongs() && !isSingleAnEvent() && hasSinglesOut() && !isTooLong();
