import { JUST_SENT } from '../../../common/posts';
import { WEEKS_A_YEAR } from '../../../core/calendar';
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';

/**
 * How old a post is: "7h", "1w", "11mo". Posts of this week keep the age that they were given when they were written. Those
 * of the player are new, also if the game wrote them at a tap.
 */
export function postAge({ week, time, isPlayer }: Pick<ChirpPost, 'week' | 'time' | 'isPlayer'>): string {
  const weeks = week && state.week ? state.week - week : 0;
  if (weeks < 1) return (!isPlayer && time) || JUST_SENT;
  if (weeks <= 4) return `${weeks}w`;
  return weeks < WEEKS_A_YEAR ? `${Math.floor(weeks / 4)}mo` : `${Math.floor(weeks / WEEKS_A_YEAR)}y`;
}
