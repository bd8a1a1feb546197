import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import { state } from '../../core/state';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { albumTypeOf } from '../catalog/album-facts';
import { LONG_SILENCE, weeksOfSilence } from './waiting';

/** An EP is worth its cost if a song can reach this many weekly streams. */
const WORTH_AN_EP = 250_000;

/** Three songs released together on an EP then get several times the streams of three singles. */
export const isWorthSavingSongs = (): boolean => getLevelCeilings().streamPerSong >= WORTH_AN_EP;

/** After this many EPs, suggest an album, which counts more when people look back at the year. */
const EPS_BEFORE = 2;

/**
 * The format for which the player should save their unreleased songs. Whoever needs long for an album makes another EP,
 * because a single instead would be heard by hardly anybody.
 */
export function nextFormat(): 'EP' | 'Studio Album' {
  const newestFirst = state.projects
    .filter(isReleased)
    .sort((one, other) => releaseWeekOf(other) - releaseWeekOf(one));
  const lately = newestFirst.slice(0, EPS_BEFORE);
  const isEnough = lately.length === EPS_BEFORE && lately.every((album) => albumTypeOf(album) === 'EP');
  return isEnough && isWorthSavingSongs() && weeksOfSilence() < LONG_SILENCE ? 'Studio Album' : 'EP';
}
