import type { PlannedStop } from '../route/planned-stop';
import { type ScaleId, scaleOfHall } from '../scales';
import { fairSections } from './choices.data';
import type { TourDraft } from './draft';

/**
 * The plan with these dates. What it is made for follows the halls that have most of its seats: one night in a club
 * makes no club tour. So do the prices, unless the player has set others.
 */
export function withStops(plan: TourDraft, stops: PlannedStop[]): TourDraft {
  const scale = scaleOf(stops) ?? plan.scale;
  const isUntouched = JSON.stringify(plan.ticketTiers) === JSON.stringify(fairSections(plan.scale));
  return { ...plan, stops, scale, ticketTiers: isUntouched ? fairSections(scale) : plan.ticketTiers };
}

export const withNights = (plan: TourDraft, nights: readonly PlannedStop[]): TourDraft =>
  withStops(plan, [...plan.stops, ...nights]);

/** How far these dates go. */
export function reachOf(stops: readonly PlannedStop[]): TourDraft['reach'] {
  if (new Set(stops.map(({ regionId }) => regionId)).size > 1) return 'world';
  return new Set(stops.map(({ countryId }) => countryId)).size > 1 ? 'regional' : 'national';
}

/** Festival sites say nothing about a tour. */
function scaleOf(stops: readonly PlannedStop[]): ScaleId | null {
  const seats = new Map<ScaleId, number>();
  for (const { type, maxCapacity } of stops) {
    const scale = scaleOfHall(type);
    if (scale) seats.set(scale, (seats.get(scale) ?? 0) + maxCapacity);
  }
  const [most] = [...seats].sort(([, one], [, other]) => other - one);
  return most?.[0] ?? null;
}
