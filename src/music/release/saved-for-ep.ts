import { wasReleased } from '../../core/record/is-it-out';
import { isWorthSavingSongs } from '../catalog/next-format';
import { ownSongs } from '../catalog/ownership';
import { weeksOfSilence } from './waiting';

/** Nobody knows the artist before that many are out. */
const FIRST_SINGLES = 2;

export const hasSinglesOut = (): boolean =>
  ownSongs().filter((song) => wasReleased(song) && !song.originalId).length >= FIRST_SINGLES;

/** Then a song can't wait for its EP any more. */
const TOO_LONG = 10;

/** The songs of the vault are worth more together. */
export const isSavedForAnEP = (): boolean =>
  hasSinglesOut() && isWorthSavingSongs() && weeksOfSilence() < TOO_LONG;
