/*
 * Adds up the price of a plan from its equipment, route, venues, other acts and scale, without
 * changing anything, so it can be called for plans that are only being tried out.
 */
import { sumOf } from '../../../core/numbers';
import type { TourQuote } from '../../../core/record/tour';
import { TOUR_PRODUCTION, TOUR_STAFF_ROLES, TOUR_TRANSPORT } from '../equipment.data';
import { contractCost, routeCost } from '../route/route';
import { TOUR_SCALES } from './choices.data';
import type { TourDraft } from './draft';

export interface Equipment {
  transport: string;
  production: string;
  staff: readonly string[];
}

/**
 * An unknown id costs nothing instead of failing.
 */
const costIn = (table: readonly { id: string; cost: number }[], id: string): number =>
  table.find((row) => row.id === id)?.cost ?? 0;

/** The cost of each show besides the venue and the other acts. */
export const nightly = ({ transport, production, staff }: Equipment) => ({
  transport: costIn(TOUR_TRANSPORT, transport),
  production: costIn(TOUR_PRODUCTION, production),
  crew: sumOf(staff, (role) => costIn(TOUR_STAFF_ROLES, role)),
});

/** The total price before a tour goes on sale. */
export function quote(plan: TourDraft): TourQuote {
  // Equipment is paid per show, the scale once: at 350 a night, three shows cost 1,050 before the
  // rest. `routing` is listed separately and also within `travel`, so adding up all the fields
  // would give more than `total`.
  const { stops, lineup, scale } = plan;
  const { transport, production, crew } = nightly(plan);
  const routing = routeCost(stops);
  const support = contractCost(lineup, stops);
  const venues = sumOf(stops, ({ bookingCost }) => bookingCost);
  const nights = stops.length;
  return {
    travel: transport * nights + routing,
    production: production * nights,
    crew: crew * nights,
    support,
    venues,
    routing,
    total: (transport + production + crew) * nights + support + venues + routing + TOUR_SCALES[scale].cost,
  };
}
