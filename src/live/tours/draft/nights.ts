import type { TicketSection } from '../../../core/record/tour';
import type { PlannedStop } from '../route/planned-stop';
import { type ScaleId, scaleOfHall } from '../scales';
import { fairSections } from './choices.data';
import type { TourDraft } from './draft';

/**
 * The plan with these dates. What it is made for follows the halls that have most of its seats: one night in a club
 * makes no club tour. So do the prices.
 */
export function withStops(plan: TourDraft, stops: PlannedStop[]): TourDraft {
  const scale = scaleOf(stops) ?? plan.scale;
  return { ...plan, stops, scale, ticketTiers: pricedFor(scale, plan), isProposed: false };
}

/** Whoever asks a little more than usual goes on doing so in other halls. */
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
