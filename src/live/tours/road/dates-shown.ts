/*
 * Decides which dates of a tour are listed and how each is described. A remembered filter holds
 * tab, country and search; `datesShown` applies them one after the other and sorts what is left by
 * week. `standingOf` works on a single stop and does not depend on the filter.
 */
import { searchedBy } from '../../../common/search';
import { formatNumber } from '../../../core/format';
import { isPending, isPlayed, type TourStop } from '../../../core/record/tour-stop';
import { careerMemory } from '../../../core/this-career';
import { inBothLanguages } from '../../../i18n/in-language';
import { soldSoFar } from '../tickets/inventory';

export const DATE_TABS = [
  ['week', 'This week'],
  ['upcoming', 'Upcoming'],
  ['completed', 'Completed'],
  ['cancelled', 'Cancelled'],
  ['all', 'All dates'],
] as const;

type DateTab = (typeof DATE_TABS)[number][0];

export interface DateFilter {
  tab: DateTab;
  /** The code of a country, or empty for all. */
  country: string;
  /** Matches the city or the venue. */
  search: string;
}

export const dateFilter = careerMemory<DateFilter>(() => ({ tab: 'upcoming', country: '', search: '' }));

const IN_TAB: Record<DateTab, (stop: TourStop, week: number) => boolean> = {
  // The last test is written as "not later" because a missing week compares as false either way.
  // So an undated pending stop is included, as is one from week 8 that is still pending in week
  // 10.
  week: (stop, week) =>
    stop.scheduledWeek === week ||
    (isPlayed(stop) && stop.showWeek === week) ||
    (isPending(stop) && !(stop.scheduledWeek > week)),
  upcoming: isPending,
  completed: isPlayed,
  cancelled: ({ status }) => status === 'cancelled',
  all: () => true,
};

/**
 * Sorts the copy made by `filter`, never the schedule itself, because a guest offer stores a
 * position in that. Dates without a week count as 0 and come first.
 */
export function datesShown(
  schedule: readonly TourStop[],
  { tab, country, search }: DateFilter,
  week: number,
): TourStop[] {
  const finds = searchedBy(search);
  return schedule
    .filter((stop) => IN_TAB[tab](stop, week))
    .filter(({ countryId }) => !country || countryId === country)
    .filter(({ city, venue }) => finds(inBothLanguages(city), inBothLanguages(venue)))
    .sort((one, other) => (one.scheduledWeek || 0) - (other.scheduledWeek || 0));
}

/** The state of a date in a few words. */
export function standingOf(stop: TourStop, week: number): string {
  if (isPlayed(stop)) return 'Performed';
  if (stop.status === 'cancelled') return 'Cancelled';
  const { scheduledWeek, maxCapacity } = stop;
  // A week of 0 is neither later nor overdue, so it ends up as due this week.
  const when =
    scheduledWeek > week ? 'Upcoming' : scheduledWeek && scheduledWeek < week ? 'Overdue' : 'Due this week';
  const tickets = soldSoFar(stop);
  return `${when} · ${tickets ? `${formatNumber(tickets.ticketsSold)} sold / ${formatNumber(maxCapacity)}` : 'Legacy booking'}`;
}
