import { sumOf } from '../../../core/numbers';
import type { TourLineupAct } from '../../../core/record/tour';
import { isPending, type TourStop } from '../../../core/record/tour-stop';

export const SHOWS_A_WEEK = 2;

/** The travel costs between two dates in dollars. */
const WAY = { toRegion: 20_000, toCountry: 8_000, toCity: 2_500 };

export interface RouteLeg<Date> {
  stop: Date;
  /** The cost of the way from the last date. */
  cost: number;
  /** A date in another region needs a free week before it, which is missing. */
  conflict: boolean;
}

/** The future dates by week, with the way to each. */
export function route<Date extends TourStop>(dates: readonly Date[]): RouteLeg<Date>[] {
  const inOrder = dates.filter(isPending).sort((one, other) => one.scheduledWeek - other.scheduledWeek);
  return inOrder.map((stop, index) => {
    const before = inOrder[index - 1];
    if (!before) return { stop, cost: 0, conflict: false };
    const isFar = before.regionId !== stop.regionId;
    return {
      stop,
      cost: way(before, stop),
      conflict: isFar && stop.scheduledWeek - before.scheduledWeek < 2,
    };
  });
}

function way(from: TourStop, to: TourStop): number {
  if (from.regionId !== to.regionId) return WAY.toRegion;
  if (from.countryId !== to.countryId) return WAY.toCountry;
  return from.city === to.city ? 0 : WAY.toCity;
}

export const routeCost = (dates: readonly TourStop[]): number =>
  route(dates).reduce((sum, { cost }) => sum + cost, 0);

/** Whether an act plays on this date. Some only agreed to one country. */
export const covers = (
  { countryId }: Pick<TourLineupAct, 'countryId'>,
  date: Pick<TourStop, 'countryId'>,
): boolean => !countryId || countryId === date.countryId;

/** The guaranteed fees of the acts for these dates, past and future. */
export const contractCost = (
  acts: readonly Pick<TourLineupAct, 'fee' | 'countryId'>[],
  dates: readonly Pick<TourStop, 'countryId' | 'status'>[],
): number =>
  sumOf(
    acts,
    (act) => act.fee * dates.filter((date) => date.status !== 'cancelled' && covers(act, date)).length,
  );

type Act = Pick<TourLineupAct, 'name' | 'countryId' | 'unavailableWeeks'>;

/** The reasons why these dates aren't possible. Each is listed once. */
export function conflicts(dates: readonly TourStop[], acts: readonly Act[] = []): string[] {
  // Dates from older careers without a week can be played at any time.
  const dated = dates.filter((date) => isPending(date) && date.scheduledWeek > 0);
  const shows = new Map<number, number>();
  for (const { scheduledWeek: week } of dated) shows.set(week, (shows.get(week) ?? 0) + 1);

  const reasons = dated.flatMap((date) => [
    ...(shows.get(date.scheduledWeek)! > SHOWS_A_WEEK ? ['At most two shows per game week.'] : []),
    ...acts
      .filter((act) => covers(act, date) && act.unavailableWeeks.includes(date.scheduledWeek))
      .map(({ name }) => `${name} is unavailable in game week ${date.scheduledWeek}`),
  ]);
  if (route(dated).some(({ conflict }) => conflict)) {
    reasons.push('Leave a full travel/rest week between regions.');
  }
  return [...new Set(reasons)];
}

/** Like `conflicts`, for a change of dates. Problems that existed before the change don't count. */
export function newConflicts(
  before: readonly TourStop[],
  after: readonly TourStop[],
  acts: readonly Act[] = [],
): string[] {
  const known = conflicts(before, acts);
  return conflicts(after, acts).filter((reason) => !known.includes(reason));
}
