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

/** Where a date is added: to the plan, which pays at its launch, or to the tour that is on sale, which pays at once. */
export type BookingMode = 'draft' | 'active';

/** What both have in common. */
export interface BookingTarget {
  dates: readonly TourStop[];
  reach: TourPlan['reach'];
  format: TourPlan['format'];
  lineup: readonly TourLineupAct[];
  equipment: Equipment;
  scale: ScaleId;
  /** What the player pays of each hall. */
  part: number;
  /** Before it, no date can stand. */
  earliestWeek: number;
  /** What the game proposes begins here: by then most of those who want to come have a ticket. */
  goodWeek: number;
}

/** In weeks. */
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

/** The date that binds a tour to its country or region. */
export const anchorOf = ({ dates }: Pick<BookingTarget, 'dates'>): TourStop | undefined =>
  dates.find(({ countryId, status }) => countryId && status !== 'cancelled');

/** The countries that a tour of this reach can still go to. */
export function openCountries(target: BookingTarget): readonly string[] {
  const anchor = anchorOf(target);
  if (!anchor || target.reach === 'world') return tourCountries;
  if (target.reach === 'national') return tourCountries.filter((country) => country === anchor.countryId);
  const inRegion = new Set(
    tourVenues.filter(({ regionId }) => regionId === anchor.regionId).map(({ countryId }) => countryId),
  );
  return tourCountries.filter((country) => inRegion.has(country));
}

/** What these nights cost in halls. */
export const hallCost = ({ part }: Pick<BookingTarget, 'part'>, nights: readonly PlannedStop[]): number =>
  Math.round(part * sumOf(nights, ({ bookingCost }) => bookingCost));

/** What more nights cost beside their halls: the way they are played, and the acts that play there. */
export function logistics(
  { equipment, lineup, dates }: BookingTarget,
  nights: readonly PlannedStop[],
): number {
  const { transport, production, crew } = nightly(equipment);
  return (transport + production + crew) * nights.length + moreForActs(lineup, dates, [...dates, ...nights]);
}
