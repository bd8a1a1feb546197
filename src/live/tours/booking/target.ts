import type { TourLineupAct, TourPlan } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { asShownInOrder } from '../../../i18n/in-language';
import { saleWeeksOf } from '../draft/draft';
import { type Equipment, nightly } from '../draft/quote';
import { contractCost } from '../route/route';
import type { ScaleId } from '../scales';
import { countryName, tourCountries, tourVenues } from '../venues/venue-catalogue';

/** Where a date is added: to a plan, which is paid at its launch, or to a running tour, which is paid at once. */
export type BookingMode = 'draft' | 'active';

/** The common part of a plan and a running tour. */
export interface BookingTarget {
  dates: readonly TourStop[];
  reach: TourPlan['reach'];
  format: TourPlan['format'];
  lineup: readonly TourLineupAct[];
  equipment: Equipment;
  scale: ScaleId;
  /** The first week in which a show is possible. */
  earliestWeek: number;
}

export function targetOf(mode: BookingMode): BookingTarget | null {
  if (mode === 'draft') {
    const plan = state.tourDraft;
    if (!plan) return null;
    const { stops, reach, format, lineup, scale } = plan;
    return {
      dates: stops,
      reach,
      format,
      lineup,
      equipment: plan,
      scale,
      earliestWeek: state.week + saleWeeksOf(plan),
    };
  }
  const { tour } = state;
  if (!tour.active) return null;
  const { schedule, reach, format, lineup = [], setup, phase, saleWeeks, weeksSelling } = tour;
  const stillSelling = phase === 'selling' ? Math.max(0, saleWeeks - weeksSelling) : 0;
  return {
    dates: schedule,
    reach,
    format,
    lineup,
    equipment: setup,
    scale: setup.scale.id as ScaleId,
    earliestWeek: state.week + stillSelling,
  };
}

/** The show that limits a tour to its country or region. */
export const anchorOf = ({ dates }: Pick<BookingTarget, 'dates'>): TourStop | undefined =>
  dates.find(({ countryId, status }) => countryId && status !== 'cancelled');

/** The countries that the tour can still include, beginning with the player's own. */
export function openCountries(target: BookingTarget): readonly string[] {
  const home = state.country === 'UK' ? 'GB' : state.country;
  const isHome = (country: string) => Number(country === home);
  return possibleCountries(target).toSorted(
    (one, other) => isHome(other) - isHome(one) || asShownInOrder(countryName(one), countryName(other)),
  );
}

function possibleCountries(target: BookingTarget): readonly string[] {
  const anchor = anchorOf(target);
  if (!anchor || target.reach === 'world') return tourCountries;
  if (target.reach === 'national') return tourCountries.filter((country) => country === anchor.countryId);
  const inRegion = new Set(
    tourVenues.filter(({ regionId }) => regionId === anchor.regionId).map(({ countryId }) => countryId),
  );
  return tourCountries.filter((country) => inRegion.has(country));
}

/** What a show costs besides the venue: travel, production, crew and other acts. */
export function logistics(
  { equipment, lineup }: Pick<BookingTarget, 'equipment' | 'lineup'>,
  date: { countryId?: string | null },
): number {
  const { transport, production, crew } = nightly(equipment);
  return transport + production + crew + contractCost(lineup, [date]);
}
