/*
 * Plans several shows at once and adds them to a tour plan or to a running tour. The unfinished
 * route lives in `batch`: beginBatch creates it, chooseRoute and previewRoute fill it, moveInBatch
 * and dropFromBatch edit the dates, and confirmBatch books and clears it. The mode is stored
 * rather than the target, which targetOf looks up again for previews, costs and the confirmation.
 * Nothing is paid or scheduled before confirmBatch.
 */
import { pay } from '../../../common/price';
import { formatNumber } from '../../../core/format';
import { nextId } from '../../../core/ids';
import { inWork } from '../../../core/in-work';
import { sumOf } from '../../../core/numbers';
import { updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { TOUR_SCALES } from '../draft/choices.data';
import { changePlan, withNights } from '../draft/draft';
import { refuse, titled } from '../refuse';
import { generate } from '../route/generate';
import type { PlannedStop } from '../route/planned-stop';
import { newConflicts, routeCost } from '../route/route';
import { MAX_SHOWS } from '../schedule';
import type { VenueType } from '../venues/venue';
import { tourVenues } from '../venues/venue-catalogue';
import { followReach, putOnSale } from './book-night';
import { anchorOf, type BookingMode, type BookingTarget, logistics, openCountries, targetOf } from './target';

export interface RouteChoice {
  count: number;
  type: VenueType;
  /** The share of seats that are opened, in percent. */
  percent: number;
  showsPerWeek: number;
  restEvery: number;
  startWeek: number;
  countries: readonly string[];
}

/** The choices for a new route, and the dates found for it. */
export interface Batch {
  mode: BookingMode;
  choice: RouteChoice;
  dates: readonly PlannedStop[];
}

export const USUAL = { count: 10, percent: 100, showsPerWeek: 2, restEvery: 6 } as const;

/** The route that the player is finding dates for. */
export const batch = inWork<Batch>();

/**
 * Does nothing without an open batch, and sets a new object instead of changing the old one in
 * place.
 */
function changeDates(change: (dates: readonly PlannedStop[]) => readonly PlannedStop[]): void {
  if (batch.value) batch.set({ ...batch.value, dates: change(batch.value.dates) });
}

/** Begins a new route with the usual choices. */
export function beginBatch(mode: BookingMode): void {
  const target = targetOf(mode);
  if (!target) return;
  // If no country is open, slice gives an empty list, which hallsFor refuses once dates are
  // searched.
  const choice: RouteChoice = {
    ...USUAL,
    type: TOUR_SCALES[target.scale]?.type ?? 'arena',
    startWeek: target.earliestWeek,
    countries: openCountries(target).slice(0, 1),
  };
  batch.set({ mode, choice, dates: [] });
}

/**
 * Dates found earlier stay until previewRoute searches again.
 */
export function chooseRoute(change: Partial<RouteChoice>): void {
  if (batch.value) batch.set({ ...batch.value, choice: { ...batch.value.choice, ...change } });
}

/** Finds dates for the route without booking them. */
export function previewRoute(): void {
  const open = batch.value;
  const target = open && targetOf(open.mode);
  if (!target) return;
  // datesFor runs before batch.set, so if it throws, the earlier dates are kept.
  titled('Cannot generate route', () => batch.set({ ...open, dates: datesFor(open.choice, target) }));
}

function datesFor(choice: RouteChoice, target: BookingTarget): PlannedStop[] {
  const venues = hallsFor(choice, target);
  if (choice.startWeek < target.earliestWeek) refuse('Start after the remaining selling period.');
  return generate({
    ...choice,
    venues,
    existing: target.dates,
    artists: target.lineup,
  });
}

function hallsFor({ countries, type, percent }: RouteChoice, target: BookingTarget) {
  const { reach, format, dates } = target;
  const anchor = anchorOf(target);
  if (countries.length === 0) refuse('Choose at least one country.');
  // The negated form refuses NaN too, since NaN fails both comparisons.
  if (!(percent >= 1 && percent <= 100)) refuse('Open seats must be between 1% and 100%.');
  if (reach === 'national' && countries.length !== 1) refuse('A national tour uses one country.');
  let halls = tourVenues.filter((hall) => hall.type === type && countries.includes(hall.countryId));
  // Regions are taken from the halls found, so a chosen country without a hall of this type
  // doesn't count.
  if (reach === 'regional' && new Set(halls.map(({ regionId }) => regionId)).size > 1) {
    refuse('Choose countries in the same region.');
  }
  if (reach === 'national' && anchor && !countries.includes(anchor.countryId!)) {
    refuse('Stay in the original country.');
  }
  if (reach === 'regional' && anchor) halls = halls.filter(({ regionId }) => regionId === anchor.regionId);
  if (format !== 'residency') return halls;
  // All nights of a residency take place where the first one does.
  const [booked] = dates;
  // The booked venue is looked up among all venues, so the chosen type and countries don't narrow
  // it. Without a booking, the first matching hall is used, or an empty list if there is none.
  return booked ? tourVenues.filter(({ id }) => id === booked.venueId) : halls.slice(0, 1);
}

/**
 * The week isn't checked here; confirmBatch tests it against the earliest week and looks for
 * conflicts.
 */
export function moveInBatch(id: string, scheduledWeek: number): void {
  changeDates((dates) => dates.map((date) => (date.id === id ? { ...date, scheduledWeek } : date)));
}

export const dropFromBatch = (id: string): void =>
  changeDates((dates) => dates.filter((date) => date.id !== id));

/** The cost of venues, staff and the additional travel. */
export function batchCost({ mode, dates }: Batch): number {
  const target = targetOf(mode);
  if (!target) return 0;
  // Only the increase is charged: if the route costs 10,000 now and 13,000 with the new dates, the
  // detour is 3,000. A route that gets cheaper gives 0, not a refund.
  const detour = Math.max(0, routeCost([...target.dates, ...dates]) - routeCost(target.dates));
  return detour + sumOf(dates, (date) => nightCost(target, date));
}

const nightCost = (target: BookingTarget, date: PlannedStop): number =>
  date.bookingCost + logistics(target, date);

/** Books all dates that are left. False if there are none. */
export function confirmBatch(): boolean {
  const open = batch.value;
  const target = open && targetOf(open.mode);
  if (!target) return false;
  const { mode, dates } = open;
  // These checks come before the first change. The start week is tested again because dates may
  // have been moved since the search.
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
  // Cleared last, so if the booking throws, the batch stays open with its dates.
  batch.set(null);
  return true;
}

/** Dates on a running tour are paid when they are booked. Those of a plan wait for its launch. */
function addToTour(open: Batch): void {
  const { tour } = state;
  if (!tour.active) return;
  const cash = batchCost(open);
  const target = targetOf('active')!;
  const detour = cash - sumOf(open.dates, (date) => nightCost(target, date));
  const id = `${tour.id}-batch-${nextId()}`;
  const stops = open.dates.map((date, place) => {
    // The first date carries the detour, so the costs of all stops add up to the cash paid. With a
    // detour of 3,000 and nights of 5,000 and 7,000, the stops cost 8,000 and 7,000, and cash is
    // 15,000.
    const bookingCost = nightCost(target, date) + (place === 0 ? detour : 0);
    return putOnSale(tour, { ...date, id: `${id}-${place}`, bookingCost });
  });
  // Payment precedes the changes to the schedule and its totals, so if pay throws, they stay
  // untouched.
  pay({
    cash,
    activity: 'tour',
    bookedAs: 'Tour Setup',
    of: `${open.dates.length} more dates`,
    tooPoor: ['Cannot confirm route', `You need $${formatNumber(cash)} available cash.`],
  });
  tour.schedule.push(...stops);
  tour.totalStops = tour.schedule.length;
  tour.upfrontCost += cash;
  followReach();
  updateUI();
}
