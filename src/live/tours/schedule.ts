import { count } from '../../core/numbers';
import type { Tour } from '../../core/record/tour';
import { isPending, isPlayed, type TourStop } from '../../core/record/tour-stop';
import { refuse } from './refuse';

/** The most dates of a tour. Cancelled ones count, because they stay in the schedule. */
export const MAX_SHOWS = 200;

interface Limits {
  /** The current week. */
  week: number;
  /** The most shows in a week. */
  limit: number;
}

const canTakeOneMore = (dates: readonly TourStop[], week: number, limit: number): boolean =>
  dates.filter(({ status, scheduledWeek }) => status !== 'cancelled' && scheduledWeek === week).length <
  limit;

const isToCome = (week: number, now: number): boolean => Number.isInteger(week) && week >= now;

/** Adds a date to a tour that is on sale. Takes no money, but returns the `cash` that is left after paying. */
export function addShow(
  tour: Tour | undefined,
  show: Omit<TourStop, 'status' | 'performed' | 'bookingCost' | 'addedWeek'>,
  { week, limit, cash, ...terms }: Limits & { cash: number; bookingCost: number },
): { stop: TourStop; cash: number } {
  if (!tour?.active) refuse('No active tour.');
  if (tour.schedule.length >= MAX_SHOWS) refuse('Maximum 200 booked dates per tour.');
  if (!(show.city && show.venue && show.maxCapacity > 0)) refuse('Choose a valid venue.');
  if (!isToCome(show.scheduledWeek, week)) refuse('Choose this week or a future week.');
  if (!canTakeOneMore(tour.schedule, show.scheduledWeek, limit)) {
    refuse('That week already has the maximum number of shows.');
  }
  const bookingCost = count(terms.bookingCost);
  if (!(cash >= bookingCost)) refuse('Not enough cash for the booking.');
  const stop: TourStop = { ...show, status: 'scheduled', performed: false, bookingCost, addedWeek: week };
  tour.schedule.push(stop);
  tour.totalStops = tour.schedule.length;
  tour.upfrontCost += bookingCost;
  return { stop, cash: cash - bookingCost };
}

/** Moves a future date to another week. */
export function reschedule(tour: Tour, index: number, targetWeek: number, { week, limit }: Limits): void {
  const stop = tour.schedule[index];
  if (!(tour.active && stop && isPending(stop))) refuse('Only upcoming shows can be moved.');
  if (!isToCome(targetWeek, week)) refuse('Choose this week or a future week.');
  const others = tour.schedule.filter((other) => other !== stop);
  if (!canTakeOneMore(others, targetWeek, limit)) refuse('That week is fully booked.');
  stop.scheduledWeek = targetWeek;
}

/** The index of the next show, or the end of the schedule. */
export function nextStopIndex({ schedule }: Pick<Tour, 'schedule'>): number {
  const next = schedule.findIndex(isPending);
  return next === -1 ? schedule.length : next;
}

export const playedStops = ({ schedule }: Pick<Tour, 'schedule'>): TourStop[] => schedule.filter(isPlayed);
