import { count } from '../../core/numbers';
import type { TourLineupAct, TourPlan } from '../../core/record/tour';
import { state } from '../../core/state';
import { sumOf } from './tickets/cents';

/** How well known an artist is. It grows more slowly than the number of fans. */
export const nameOf = (fans: number): number => Math.sqrt(count(fans));

/** How many people in a city would ever come, for each unit of `nameOf`. */
export const PEOPLE_A_NAME = 25;

const audienceOf = (fans: number): number => nameOf(fans) * PEOPLE_A_NAME;

/** Acts who only play a part of the evening get less of the ticket income. */
export const ROLE_SHARES: Partial<Record<TourPlan['format'], number>> = { opening: 0.35, support: 0.55 };

/** Artists with up to this many times the player's fans count as equals. */
const CLOSE = 1.1;

export const headlinersOn = <Act extends Pick<TourLineupAct, 'role'>>(lineup: readonly Act[] = []): Act[] =>
  lineup.filter(({ role }) => role === 'headline');

/**
 * Beside a bigger star, the player's share falls faster than the audience grows. Tickets for larger venues also cost
 * more, so an opening act would otherwise earn many times what their own tour brings.
 */
const FALLS = 1.5;

/**
 * The player's share of the ticket income, and of the rent. It is smaller beside a bigger star: the player gains new
 * fans instead. Otherwise, unknown artists could live on the stadium shows of others.
 */
export function partOfGate({ format, lineup }: Pick<TourPlan, 'format' | 'lineup'>): number {
  const others = headlinersOn(lineup);
  if (others.length === 0) return 1;
  const equal = 1 / (1 + others.length);
  // With several other headliners, each has their own share. An opening act isn't paid twice because there are two
  // stars. Nobody gets more for playing before the headliners than for being one of them.
  const usual = Math.min(equal, (ROLE_SHARES[format] ?? 1) / others.length);
  const theirs = nameOf(sumOf(others, (act) => count(act.fans)) / others.length);
  return usual * Math.min(1, (CLOSE * Math.max(1, nameOf(state.fans))) / Math.max(1, theirs)) ** FALLS;
}

/** An opening act can only win fans from an audience of up to this many times their own. */
const NOTICED = 3;

/** How many of the visitors can become fans of the player. */
export const whoNotice = (tickets: number): number => Math.min(tickets, NOTICED * audienceOf(state.fans));

/** A share as a percentage. Very small ones become "under 1%". */
export const inPercent = (part: number): string => (part < 0.01 ? 'under 1%' : `${Math.round(100 * part)}%`);
