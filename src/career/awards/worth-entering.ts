import { awardSeasonYear } from '../../core/award-year';
import type { AwardShow } from './award-shows.data';
import { contendersOf } from './contender';
import { canEnter } from './eligibility';

/** None of the player's works fits any category of the show. */
export function isHopeless(show: AwardShow, contenders = contendersOf(awardSeasonYear())): boolean {
  const year = awardSeasonYear();
  return !contenders.some((work) => show.categories.some((category) => canEnter(category, work, year)));
}
