import { JUST_SENT } from '../../../common/posts';
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';

/**
 * How old a post is: "7h", "1w", "12mo". Posts of this week keep the age that they were given when they were written. Those
 * of the player are new, also if the game wrote them at a tap.
 */
export function postAge({ week, time, isPlayer }: Pick<ChirpPost, 'week' | 'time' | 'isPlayer'>): string {
  const days = week && state.week ? 7 * (state.week - week) : 0;
  if (days < 1) return (!isPlayer && time) || JUST_SENT;
  if (days < 30) return `${Math.floor(days / 7)}w`;
  return days < 365 ? `${Math.floor(days / 30)}mo` : `${Math.floor(days / 365)}y`;
}
