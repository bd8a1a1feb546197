import { wasReleased } from '../../core/record/is-it-out';
import { isWorthSavingSongs } from '../catalog/next-format';
import { ownSongs } from '../catalog/ownership';
import { weeksOfSilence } from './waiting';

/** With fewer singles than this, nobody knows the artist yet. */
const FIRST_SINGLES = 2;

export const hasSinglesOut = (): boolean =>
  ownSongs().filter((song) => wasReleased(song) && !song.originalId).length >= FIRST_SINGLES;

/** After this many weeks without a release, songs no longer wait for an EP. */
const TOO_LONG = 10;

/** Whether songs in the vault should wait, because they are worth more together on an EP. */
export const isSavedForAnEP = (): boolean =>
  hasSinglesOut() && isWorthSavingSongs() && weeksOfSilence() < TOO_LONG;
