import { type Price, pay, whyNotPay } from '../../../common/price';
import { formatMoney } from '../../../core/format';
import { nextId } from '../../../core/ids';
import { updateUI } from '../../../core/page';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { TOUR_SCALES } from '../draft/choices.data';
import { changePlan } from '../draft/draft';
import { withNights } from '../draft/nights';
import { refuse, titled } from '../refuse';
import { generate } from '../route/generate';
import type { PlannedStop } from '../route/planned-stop';
import { newConflicts, route, routeCost } from '../route/route';
import type { Place } from '../route/travel-order';
import { MAX_SHOWS } from '../schedule';
import { sumOf } from '../tickets/cents';
import type { TourVenue } from '../venues/venue';
import { homeCity, tourCountry, tourVenues, venueWithId } from '../venues/venue-catalogue';
import { followReach } from './book-night';
import { putOnSale } from './put-on-sale';
import { type Batch, batch, changeDates, type RouteChoice, USUAL } from './route-in-work';
import {
  anchorOf,
  type BookingMode,
  type BookingTarget,
  hallCost,
  logistics,
  openCountries,
  targetOf,
} from './target';

export function beginBatch(mode: BookingMode): void {
  const target = targetOf(mode);
  if (!target) return;
  const booked = target.dates.map(({ id }) => id).join();
  const choice: RouteChoice = {
    ...USUAL,
    type: TOUR_SCALES[target.scale]?.type ?? 'arena',
    startWeek: target.earliestWeek,
    countries: openCountries(target).slice(0, 1),
  };
  batch.set({ mode, booked, choice, dates: [] });
}

export function chooseRoute(change: Partial<RouteChoice>): void {
  if (batch.value) batch.set({ ...batch.value, choice: { ...batch.value.choice, ...change } });
}

/** Finds dates for the route without booking them. */
export function previewRoute(): void {
  const open = batch.value;
  const target = open && targetOf(open.mode);
  if (!target) return;
  titled('Cannot generate route', () => batch.set({ ...open, dates: datesFor(open.choice, target) }));
}

function datesFor(choice: RouteChoice, target: BookingTarget): PlannedStop[] {
  const venues = hallsFor(choice, target);
  if (choice.startWeek < target.earliestWeek) refuse('Start after the remaining selling period.');
  return generate({
    ...choice,
    venues: sharedOut(venues, choice.count),
    existing: target.dates,
    from: lastPlace(target.dates, choice.startWeek),
    artists: target.lineup,
  });
}

/** Where the player is before the new route begins. */
function lastPlace(dates: readonly TourStop[], startWeek: number): Place {
  const before = route(dates.filter(({ scheduledWeek }) => scheduledWeek <= startWeek)).at(-1)?.stop;
  return venueWithId(before?.venueId) ?? homeCity(tourCountry(state.country));
}

/** If there are more venues than shows, all chosen countries get a fair share. */
function sharedOut(halls: readonly TourVenue[], count: number): TourVenue[] {
  const countries = [...new Set(halls.map(({ countryId }) => countryId))];
  const inTurn = countries.map((country) => halls.filter(({ countryId }) => countryId === country));
  const most = Math.max(0, ...inTurn.map(({ length }) => length));
  return Array.from({ length: most }, (_, turn) => inTurn.flatMap((here) => here[turn] ?? []))
    .flat()
    .slice(0, count);
}

function hallsFor({ countries, type, percent }: RouteChoice, target: BookingTarget) {
  const { reach, format } = target;
  const anchor = anchorOf(target);
  if (!(percent >= 1 && percent <= 100)) refuse('Open seats must be between 1% and 100%.');
  const booked = residence(target);
  if (booked) return [booked];
  if (countries.length === 0) refuse('Choose at least one country.');
  if (reach === 'national' && countries.length !== 1) refuse('A national tour uses one country.');
  let halls = tourVenues.filter((hall) => hall.type === type && countries.includes(hall.countryId));
  if (reach === 'regional' && new Set(halls.map(({ regionId }) => regionId)).size > 1) {
    refuse('Choose countries in the same region.');
  }
  if (reach === 'national' && anchor && !countries.includes(anchor.countryId!)) {
    refuse('Stay in the original country.');
  }
  if (reach === 'regional' && anchor) halls = halls.filter(({ regionId }) => regionId === anchor.regionId);
  return format === 'residency' ? halls.slice(0, 1) : halls;
}

/** The venue where all nights of a residency take place, once one is booked. */
export const residence = ({ format, dates }: BookingTarget): TourVenue | undefined =>
  format === 'residency' ? venueWithId(dates[0]?.venueId) : undefined;

export function moveInBatch(id: string, scheduledWeek: number): void {
  changeDates((dates) => dates.map((date) => (date.id === id ? { ...date, scheduledWeek } : date)));
}

export const dropFromBatch = (id: string): void =>
  changeDates((dates) => dates.filter((date) => date.id !== id));

/** The cost of venues, staff and the additional travel. */
export function batchCost({ mode, dates }: Batch): number {
  const target = targetOf(mode);
  return target ? costOf(target, dates) : 0;
}

function costOf(target: BookingTarget, dates: readonly PlannedStop[]): number {
  const detour = Math.max(0, routeCost([...target.dates, ...dates]) - routeCost(target.dates));
  return detour + logistics(target, dates) + hallCost(target, dates);
}

/** Books all dates that are left. False if there are none. */
export function confirmBatch(): boolean {
  const open = batch.value;
  const target = open && targetOf(open.mode);
  if (!target) return false;
  const { mode, dates } = open;
  titled('Cannot confirm route', () => {
    if (dates.length === 0) refuse('No dates selected.');
    if (target.dates.length + dates.length > MAX_SHOWS) refuse('Maximum 200 dates per tour.');
    if (dates.some(({ scheduledWeek }) => scheduledWeek < target.earliestWeek)) {
      refuse('Start after the remaining selling period.');
    }
    const reasons = newConflicts(target.dates, [...target.dates, ...dates], target.lineup);
    if (reasons.length > 0) refuse(reasons.join(' '));
  });
  if (mode === 'draft') {
    changePlan(withNights(state.tourDraft!, dates));
  } else addToTour(open);
  batch.set(null);
  return true;
}

/** Dates on a running tour are paid when they are booked. Those of a plan wait for its launch. */
const priceOf = (open: Batch): Price => {
  const cash = batchCost(open);
  return {
    cash,
    activity: 'tour',
    bookedAs: 'Tour Setup',
    of: `${open.dates.length} more dates`,
    tooPoor: ['Cannot confirm route', `You need ${formatMoney(cash)} available cash.`],
  };
};

/** The reason why the dates can't be paid for, in a few words for the button. Null if they can. */
export const whyNotBook = (open: Batch): string | null =>
  open.mode === 'active' ? whyNotPay(priceOf(open)) : null;

function addToTour(open: Batch): void {
  const { tour } = state;
  if (!tour.active) return;
  const cost = batchCost(open);
  const target = targetOf('active')!;
  const share = (cost - sumOf(open.dates, (date) => hallCost(target, [date]))) / open.dates.length;
  const id = `${tour.id}-batch-${nextId()}`;
  const stops = open.dates.map((date, place) =>
    putOnSale(tour, { ...date, id: `${id}-${place}`, bookingCost: hallCost(target, [date]) + share }),
  );
  pay(priceOf(open));
  tour.schedule.push(...stops);
  tour.totalStops = tour.schedule.length;
  tour.upfrontCost += cost;
  followReach();
  updateUI();
}
