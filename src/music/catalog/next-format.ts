import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import { state } from '../../core/state';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { albumTypeOf } from './album-facts';

/** Weekly streams that a song must be able to have, or an EP doesn't earn what it costs. */
const WORTH_AN_EP = 250_000;

/** Three songs together then bring several times what they would one by one. */
export const isWorthSavingSongs = (): boolean => getLevelCeilings().streamPerSong >= WORTH_AN_EP;

/** Then it is time for an album: a year is remembered for one. */
const EPS_BEFORE = 2;

/** What the songs of the vault are saved for. */
export function nextFormat(): 'EP' | 'Studio Album' {
  const newestFirst = state.projects
    .filter(isReleased)
    .sort((one, other) => releaseWeekOf(other) - releaseWeekOf(one));
  const lately = newestFirst.slice(0, EPS_BEFORE);
  const isEnough = lately.length === EPS_BEFORE && lately.every((album) => albumTypeOf(album) === 'EP');
  return isEnough && isWorthSavingSongs() ? 'Studio Album' : 'EP';
}
