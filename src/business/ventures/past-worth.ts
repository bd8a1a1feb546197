import { businessesWorth, resaleValue } from '../../common/holdings';
import type { Business } from '../../core/record/business';
import { state } from '../../core/state';
import { businessKind } from '../../data/business-kinds.data';

/**
 * What the player's businesses were worth together in the past weeks, and last what they are worth now. It begins with
 * the oldest week in which one of them was open.
 */
export function pastWorth(): number[] {
  const each = state.investments.map(worthOf);
  const weeks = Math.max(0, ...each.map(({ length }) => length));
  const past = Array.from({ length: weeks }, (_, week) =>
    each.reduce((sum, worth) => sum + (worth.at(week - weeks) ?? 0), 0),
  );
  // The last week may have been followed by a purchase or a withdrawal.
  return [...past.slice(0, -1), businessesWorth()];
}

/** The history of a new business begins with weeks in which it didn't exist. */
function worthOf(business: Business): number[] {
  const { history } = business;
  const opened = history.findIndex((worth) => worth > 0);
  if (opened < 0) return [];
  return history.slice(opened).map((worth) => resaleValue(businessKind(business)) + worth);
}
