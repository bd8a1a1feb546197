import type { TicketSection } from '../../../core/record/tour';
import type { PlannedStop } from '../route/planned-stop';
import { type ScaleId, scaleOfHall } from '../scales';
import { fairSections } from './choices.data';
import type { TourDraft } from './draft';

/**
 * The plan with these dates. Its scale and prices follow the venues with most of the seats, so that one club show
 * doesn't make it a club tour.
 */
export function withStops(plan: TourDraft, stops: PlannedStop[]): TourDraft {
  const scale = scaleOf(stops) ?? plan.scale;
  return { ...plan, stops, scale, ticketTiers: pricedFor(scale, plan) };
}

/**
 * Adjusts prices to the size of the venues, but keeps them as far above or below average as the player has set them.
 */
function pricedFor(scale: ScaleId, { scale: before, ticketTiers }: TourDraft): TicketSection[] {
  if (scale === before) return ticketTiers;
  const usual = (size: ScaleId) => new Map(fairSections(size).map(({ id, price }) => [id, price]));
  const [then, now] = [usual(before), usual(scale)];
  const priceOf = ({ id, price }: TicketSection) =>
    Math.max(1, Math.round((price * (now.get(id) ?? 1)) / (then.get(id) ?? 1)));
  return ticketTiers.map((section) => ({ ...section, price: priceOf(section) }));
}

export const withNights = (plan: TourDraft, nights: readonly PlannedStop[]): TourDraft =>
  withStops(plan, [...plan.stops, ...nights]);

/** Whether the tour stays in a country or region, or goes around the world. */
export function reachOf(stops: readonly PlannedStop[]): TourDraft['reach'] {
  if (new Set(stops.map(({ regionId }) => regionId)).size > 1) return 'world';
  return new Set(stops.map(({ countryId }) => countryId)).size > 1 ? 'regional' : 'national';
}

/** Null if there are only festivals, which don't count. */
function scaleOf(stops: readonly PlannedStop[]): ScaleId | null {
  const seats = new Map<ScaleId, number>();
  for (const { type, maxCapacity } of stops) {
    const scale = scaleOfHall(type);
    if (scale) seats.set(scale, (seats.get(scale) ?? 0) + maxCapacity);
  }
  const [most] = [...seats].sort(([, one], [, other]) => other - one);
  return most?.[0] ?? null;
}
