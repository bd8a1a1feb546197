/*
 * Finds one sentence about the running tour for a week without a show. While tickets are being
 * sold, it looks at the dates still to come and turns with the weeks between the total, the
 * slowest date and a date that has just sold out. In other phases it measures the way from the
 * last played stop to the next one and picks a line by distance and transport. Both paths end in
 * say, which picks a line and fills its gaps. The sale news also marks in the tour what it has
 * told, so calling it twice in a week can give two different answers.
 */
import { freshLine } from '../../../common/read-lately';
import { worded } from '../../../common/worded';
import { formatNumber } from '../../../core/format';
import type { Tour } from '../../../core/record/tour';
import { isPending, isPlayed, type TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { transportOf } from '../equipment';
import { sumOf } from '../tickets/cents';
import { SALE, TRAVEL } from './road.data';
import { asWay, inOrder, kilometres } from './way';

/** A line about the tour for the review of a week without a show. Null if it has already said all there is to say. */
export function newsFromTheRoad(): string | null {
  // There are two ways to say nothing: an empty string means there is no news this week, and null
  // means that the sold-out tour was announced before. Keep them apart, as the return type does.
  const { tour } = state;
  if (!tour.active) return '';
  // Every phase but selling counts as travel. newsOfTravel returns an empty string itself if there
  // is no stop behind or none ahead.
  return tour.phase === 'selling' ? newsOfSale(tour) : newsOfTravel(tour);
}

/**
 * Adds up the tickets of all sections. A stop without an inventory counts as 0.
 */
const soldFor = ({ inventory }: TourStop): number => sumOf(inventory?.lines ?? [], ({ sold }) => sold);

/** Picks another topic every week. */
function newsOfSale(tour: Tour): string | null {
  const { schedule, weeksSelling } = tour;
  // Only dates that are still to come and already have tickets. Played shows would distort both
  // the total and the ranking.
  const dates = schedule.filter((stop) => isPending(stop) && stop.inventory);
  const all = sumOf(dates, soldFor);
  // This comes before the look at the total, so the first week gets its sentence even if nothing
  // has been sold yet.
  if (weeksSelling === 1) return 'Your fans can buy first.';
  // Also covers a tour without any date on sale, whose total is 0. The first and last of the
  // ranking below rely on this, because they are taken without a check.
  if (all === 0) return '';
  // The sold share: 450 of 500 seats give 0.9. The 1 keeps a capacity of 0 from dividing by zero.
  const part = (stop: TourStop) => soldFor(stop) / Math.max(1, stop.maxCapacity);
  const isFull = (stop: TourStop) => soldFor(stop) >= stop.maxCapacity;
  // Fullest first, so first is the date that sells best and last the slowest. Dates with equal
  // shares stay in the order of the schedule.
  const ranked = dates.toSorted((one, other) => part(other) - part(one));
  const [first, last] = [ranked[0]!, ranked.at(-1)!];
  // Gives every list the same four words. All is the total of the whole tour, whichever stop is
  // described.
  const about = (stop: TourStop) => ({
    city: stop.city,
    sold: formatNumber(soldFor(stop)),
    seats: formatNumber(stop.maxCapacity),
    all: formatNumber(all),
  });
  const full = ranked.filter(isFull);
  if (full.length === ranked.length) {
    // soldOutDates remembers how many dates the last such announcement covered. With 8 of 8 full,
    // it is made once and then gives null. If a ninth date is added and sells out as well, 9
    // differs from 8 and the news is told again.
    if (tour.soldOutDates === full.length) return null;
    tour.soldOutDates = full.length;
    // Marks each date as told, too. Otherwise, if a new date went on sale later, the code below
    // would announce these one by one.
    for (const stop of full) stop.toldSoldOut = true;
    return say('sale', SALE.allFull, about(first));
  }
  // Weeks 2, 3, 4 and 5 give 2, 0, 1 and 2. On 0 it is the total, on 1 the slowest date if less
  // than half of it is sold. Whatever is left goes on to the sold-out dates.
  const turn = weeksSelling % 3;
  if (turn === 0) return say('sale', SALE.all, about(first));
  if (turn === 1 && part(last) < 0.5) return say('sale', SALE.behind, about(last));
  // Takes the fullest date that hasn't been announced. Only one is told at a time, so two that
  // fill up in the same week get a sentence each, in different weeks.
  const gone = full.find(({ toldSoldOut }) => !toldSoldOut);
  // If some dates are full but all of them have been told, the total is used instead: the leading
  // date would be a full one, and that is old news.
  if (!gone) return say('sale', full.length > 0 ? SALE.all : SALE.ahead, about(first));
  gone.toldSoldOut = true;
  return say('sale', SALE.soldOut, about(gone));
}

/**
 * In kilometres, like the result of kilometres, whatever unit the player reads. Exactly 1,500
 * still goes by road.
 */
const FAR = 1_500;

function newsOfTravel({ schedule, setup }: Tour): string {
  const route = inOrder(schedule);
  // The route leaves out cancelled dates and is sorted by week, so find gives the nearest stop
  // ahead and findLast the latest one behind.
  const next = route.find(isPending);
  const last = route.findLast(isPlayed);
  // Before the first show there is no place to come from, and after the last one no place to go.
  if (!next || !last) return '';
  const km = kilometres(last.city, next.city);
  const { id } = transportOf({ setup });
  // Another region means a flight even over a short distance, and so does a long way within one
  // region.
  const isFlight = last.regionId !== next.regionId || km > FAR;
  const byRoad = id === 'van' ? TRAVEL.van : TRAVEL.bus;
  // The order decides. Two shows in the same city are a stay even for a tour with a jet, and a jet
  // gets its own lines on any distance. Only then does the distance matter: a van with 1,800 km to
  // go gets a flight line, with 300 km a van line.
  const lines = km === 0 ? TRAVEL.stay : id === 'jet' ? TRAVEL.jet : isFlight ? TRAVEL.flight : byRoad;
  return say('travel', lines, { city: next.city, way: asWay(km) });
}

/**
 * The key names the topic and the week, such as "tour sale 12", so travel and sale lines are asked
 * for separately, and each week anew.
 */
const say = (place: string, lines: readonly [string, ...string[]], words: Record<string, string>): string =>
  worded(freshLine(`tour ${place} ${state.week}`, lines), words);
