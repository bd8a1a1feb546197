import { count } from '../../core/numbers';
import type { TourLineupAct, TourPlan } from '../../core/record/tour';
import { state } from '../../core/state';
import { sumOf } from './tickets/cents';

/** How widely somebody is known. It grows more slowly than the number of their fans. */
export const nameOf = (fans: number): number => Math.sqrt(count(fans));

/** Everybody who would ever come in one city, by how widely those on stage are known. */
export const PEOPLE_A_NAME = 25;

export const audienceOf = (fans: number): number => nameOf(fans) * PEOPLE_A_NAME;

/** The same for the player with everybody who shares the top of the bill. */
export const audienceOfBill = (lineup: readonly TourLineupAct[]): number =>
  audienceOf(state.fans) + sumOf(headlinersOn(lineup), ({ fans }) => audienceOf(fans));

/** Who doesn't play the whole evening gets less of the gate. */
export const ROLE_SHARES: Partial<Record<TourPlan['format'], number>> = { opening: 0.35, support: 0.55 };

/** Somebody with a few more fans still counts as an equal. */
const CLOSE = 1.1;

export const headlinersOn = <Act extends Pick<TourLineupAct, 'role'>>(lineup: readonly Act[] = []): Act[] =>
  lineup.filter(({ role }) => role === 'headline');

/**
 * The player's part of the gate, and with it of the halls. Next to a greater name it is smaller: a star's crowd pays the
 * star, and what it brings to the player are new fans. Otherwise a newcomer would live on the stadiums of others.
 */
export function partOfGate({ format, lineup }: Pick<TourPlan, 'format' | 'lineup'>): number {
  const others = headlinersOn(lineup);
  if (others.length === 0) return 1;
  const role = ROLE_SHARES[format];
  // Of several headliners each has a part of their own: a second star doesn't pay the opener twice.
  const usual = role ? role / others.length : 1 / (1 + others.length);
  const theirs = nameOf(sumOf(others, (act) => count(act.fans)) / others.length);
  return usual * Math.min(1, (CLOSE * Math.max(1, nameOf(state.fans))) / Math.max(1, theirs));
}

/** People notice who opens, as far as so many times the crowd that would have come for the player alone. */
const NOTICED = 3;

/** Who, of so many people, can become a fan of the player. */
export const whoNotice = (tickets: number): number => Math.min(tickets, NOTICED * audienceOf(state.fans));

/** As people say it: a half is 50%, and a crumb isn't nothing. */
export const inPercent = (part: number): string => (part < 0.01 ? 'under 1%' : `${Math.round(100 * part)}%`);
