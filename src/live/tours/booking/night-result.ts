import type { Tour } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { asOnPaper, differenceOf, playAhead } from '../ahead';
import { tourFrom } from '../draft/launch';
import { nightIn, type PlannedStop } from '../route/planned-stop';
import { tourVenues } from '../venues/venue-catalogue';
import { type Night, nightPrice } from './book-night';
import { putOnSale } from './put-on-sale';
import { type BookingMode, hallCost, logistics, targetOf } from './target';

/** The expected profit of one more show. */
export function resultOfNight(mode: BookingMode, night: Night): number {
  const { venue, week, seats } = night;
  const target = targetOf(mode);
  if (!target || !venue) return 0;
  const cost = nightPrice(target, night).cash ?? 0;
  return broughtBy(mode, [nightIn(venue, week, seats)]) - cost;
}

/**
 * The player's expected income from these shows. People with a ticket for another show in the same city won't buy one.
 */
export function broughtBy(mode: BookingMode, nights: readonly PlannedStop[]): number {
  const tour = tourIn(mode, new Set(nights.map(({ city }) => city)));
  const added = nights.map((night): TourStop => putOnSale(tour, night));
  return differenceOf(tour, [...tour.schedule, ...added]).net;
}

/**
 * The shows that make a profit. Each step drops the worst one in each city, which leaves more people for the others.
 */
export function payingNights(mode: BookingMode, nights: readonly PlannedStop[]): readonly PlannedStop[] {
  const target = targetOf(mode)!;
  const tour = tourIn(mode, new Set(nights.map(({ city }) => city)));
  const costOf = (night: PlannedStop) => hallCost(target, [night]) + logistics(target, [night]);
  for (let left = nights; ; ) {
    const schedule = asOnPaper([...tour.schedule, ...left.map((night) => putOnSale(tour, night))]);
    const brings = new Map(playAhead({ ...tour, schedule }).map(({ id, net }) => [id, net]));
    const resultOf = (night: PlannedStop) => brings.get(night.id)! - costOf(night);
    const worst = new Map<string, PlannedStop>();
    for (const night of left) {
      const known = worst.get(night.city);
      if (resultOf(night) < 0 && !(known && resultOf(known) <= resultOf(night))) worst.set(night.city, night);
    }
    if (worst.size === 0) return left;
    left = left.filter((night) => worst.get(night.city) !== night);
  }
}

/** The tour to which shows are added. For a plan, this is the tour it would become, reduced to these cities. */
function tourIn(mode: BookingMode, cities: ReadonlySet<string>): Tour {
  const { tour, tourDraft } = state;
  if (mode === 'active' && tour.active) return tour;
  return tourFrom({ ...tourDraft!, stops: tourDraft!.stops.filter(({ city }) => cities.has(city)) });
}

/** The smaller venue in the same city that would bring the highest profit. */
export function smallerHall(mode: BookingMode, { venue, week, seats }: Night) {
  const halls = tourVenues.filter(({ city, cap }) => city === venue?.city && cap < seats);
  return halls
    .map((hall) => ({ hall, result: resultOfNight(mode, { venue: hall, week, seats: hall.cap }) }))
    .sort((one, other) => other.result - one.result)[0];
}
