import type { Tour } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { sellDate } from '../sell-week';
import { setlistOf, setlistStrength } from '../setlist';
import { fansWon, termsOf } from '../settle-show';
import { sumOf } from '../tickets/cents';
import { inventoryLedger } from '../tickets/inventory';
import { settlement } from '../tickets/settlement';
import type { TourDraft } from './draft';
import { tourFrom } from './launch';

/** What a night is likely to bring, as its tickets would sell today. */
export interface NightOutlook {
  /** Of the planned night. */
  id: string;
  seats: number;
  sold: number;
  /** The player's part, in dollars. */
  net: number;
  /** Who come back. */
  fans: number;
}

export interface TourOutlook {
  nights: readonly NightOutlook[];
  seats: number;
  sold: number;
  net: number;
  fans: number;
}

/** Of a show: between 0.6 and 1. */
const MIDDLING_LUCK = 0.8;

/** Sells and plays the plan by the rules that will, without anybody knowing. Merch is left out. */
export function outlook(plan: TourDraft): TourOutlook {
  const inOrder = [...plan.stops].sort((one, other) => one.scheduledWeek - other.scheduledWeek);
  const nights = playAhead(tourFrom(plan)).map((night, place) => ({ ...night, id: inOrder[place]!.id }));
  return {
    nights,
    seats: sumOf(nights, ({ seats }) => seats),
    sold: sumOf(nights, ({ sold }) => sold),
    net: sumOf(nights, ({ net }) => net),
    fans: sumOf(nights, ({ fans }) => fans),
  };
}

/** Sells and plays dates of which nothing is sold yet. They are changed by it. */
export function playAhead(tour: Tour): NightOutlook[] {
  const strength = setlistStrength(setlistOf(tour));
  const terms = { ...termsOf(tour, strength), luck: MIDDLING_LUCK };
  sellAll(tour);
  return tour.schedule.map(({ id, inventory, maxCapacity: seats }): NightOutlook => {
    const ledger = inventoryLedger(inventory!);
    const { net } = settlement(ledger, terms);
    const sold = ledger.ticketsSold;
    return { id, seats, sold, net, fans: fansWon(tour, sold, strength) };
  });
}

/** Only dates in one city share their people: 200 dates are sold in a moment when each is alone with these. */
function sellAll(tour: Tour): void {
  const cities = new Map<string, TourStop[]>();
  for (const stop of tour.schedule) cities.set(stop.city, [...(cities.get(stop.city) ?? []), stop]);
  for (const schedule of cities.values()) sellCity({ ...tour, schedule });
}

function sellCity(tour: Tour): void {
  const presale = state.week + 1;
  let onSale = tour.schedule;
  for (let week = presale; onSale.length > 0; week++) {
    for (const stop of onSale) sellDate(tour, stop, stop.inventory!, week);
    // After a week without a buyer nobody comes any more.
    const isWanted = ({ inventory }: TourStop) =>
      week === presale || inventory!.lines.some(({ batches }) => batches.at(-1)?.week === week);
    onSale = onSale.filter((stop) => week < stop.scheduledWeek && isWanted(stop));
  }
}

const last = careerMemory<{ from: readonly unknown[]; outlook: TourOutlook } | null>(() => null);

/** The same for screens: several of them ask, and most of what is typed there sells no ticket. */
export function outlookNow(plan: TourDraft): TourOutlook {
  const { stops, lineup, ticketTiers, scale, format, setlistOrder, staff, production } = plan;
  const { week, fans, buzz, liveReputation, songs, label } = state;
  const from = [
    stops,
    lineup,
    ticketTiers,
    scale,
    format,
    setlistOrder,
    staff,
    production,
    week,
    fans,
    buzz,
    liveReputation,
    songs,
    label,
  ];
  const known = last.value;
  if (known?.from.every((value, index) => value === from[index])) return known.outlook;
  const fresh = outlook(plan);
  last.set({ from, outlook: fresh });
  return fresh;
}
