import type { TourLineupAct, TourPlan } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { type Equipment, nightly } from '../draft/quote';
import type { PlannedStop } from '../route/planned-stop';
import { moreForActs } from '../route/route';
import type { ScaleId } from '../scales';
import { partOfGate } from '../shared-bill';
import { sumOf } from '../tickets/cents';
import { tourCountries, tourVenues } from '../venues/venue-catalogue';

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
  /** The share of the venue's price that the player pays. */
  part: number;
  /** The first week in which a show is possible. */
  earliestWeek: number;
  /** The first week that the game suggests, with enough time to sell most of the tickets. */
  goodWeek: number;
}

/** How many weeks that takes. */
const GOOD_SALE = 6;

export function targetOf(mode: BookingMode): BookingTarget | null {
  if (mode === 'draft') {
    const plan = state.tourDraft;
    if (!plan) return null;
    const { stops, reach, format, lineup, scale, saleWeeks } = plan;
    return {
      dates: stops,
      reach,
      format,
      lineup,
      equipment: plan,
      part: partOfGate(plan),
      scale,
      earliestWeek: state.week + saleWeeks,
      goodWeek: state.week + saleWeeks,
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
    part: tour.partOfGate ?? 1,
    scale: setup.scale.id as ScaleId,
    earliestWeek: state.week + stillSelling,
    goodWeek: state.week + Math.max(stillSelling, GOOD_SALE),
  };
}

/** The show that limits a tour to its country or region. */
export const anchorOf = ({ dates }: Pick<BookingTarget, 'dates'>): TourStop | undefined =>
  dates.find(({ countryId, status }) => countryId && status !== 'cancelled');

/** The countries that the tour can still include. */
export function openCountries(target: BookingTarget): readonly string[] {
  const anchor = anchorOf(target);
  if (!anchor || target.reach === 'world') return tourCountries;
  if (target.reach === 'national') return tourCountries.filter((country) => country === anchor.countryId);
  const inRegion = new Set(
    tourVenues.filter(({ regionId }) => regionId === anchor.regionId).map(({ countryId }) => countryId),
  );
  return tourCountries.filter((country) => inRegion.has(country));
}

/** What the player pays for these venues. */
export const hallCost = ({ part }: Pick<BookingTarget, 'part'>, nights: readonly PlannedStop[]): number =>
  Math.round(part * sumOf(nights, ({ bookingCost }) => bookingCost));

/** The other costs of these shows: travel, production, crew and supporting acts. */
export function logistics(
  { equipment, lineup, dates }: BookingTarget,
  nights: readonly PlannedStop[],
): number {
  const { transport, production, crew } = nightly(equipment);
  return (transport + production + crew) * nights.length + moreForActs(lineup, dates, [...dates, ...nights]);
}
