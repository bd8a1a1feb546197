import { count } from '../../../core/numbers';
import type { Tour } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { covers } from '../route/route';
import { sumOf } from '../tickets/cents';
import { inventoryLedger, sellInventory } from '../tickets/inventory';
import { settlement } from '../tickets/settlement';
import { TOUR_SCALES } from './choices.data';
import { tourFrom } from './launch';
import type { TourDraft } from './plan';

/** What a night is likely to bring, as its tickets sell today. */
export interface NightOutlook {
  /** Of the planned night. */
  id: string;
  seats: number;
  sold: number;
  /** The player's part, in dollars. */
  net: number;
}

export interface TourOutlook {
  nights: NightOutlook[];
  seats: number;
  sold: number;
  net: number;
}

/** Sells and plays the plan, at middling luck, without anybody knowing. */
export function outlook(plan: TourDraft): TourOutlook {
  const tour = tourFrom(plan);
  const inOrder = [...plan.stops].sort((one, other) => one.scheduledWeek - other.scheduledWeek);
  const nights = tour.schedule.map((stop, place): NightOutlook => {
    const { ticketsSold, net } = play(tour, stop);
    return { id: inOrder[place]!.id, seats: stop.maxCapacity, sold: ticketsSold, net };
  });
  return {
    nights,
    seats: sumOf(nights, ({ seats }) => seats),
    sold: sumOf(nights, ({ sold }) => sold),
    net: sumOf(nights, ({ net }) => net),
  };
}

function play(tour: Tour, stop: TourStop) {
  const inventory = stop.inventory!;
  const demand = demandFor(tour, stop);
  for (let week = state.week + 1; week <= stop.scheduledWeek; week++) {
    sellInventory(inventory, { week, demand: week === state.week + 1 ? demand * 0.7 : demand });
  }
  const ledger = inventoryLedger(inventory);
  const { net } = settlement(ledger, {
    artistShare: 0.42,
    playerShare: tour.playerGateShare,
    luck: 0.8,
    labelRate: state.label?.signed ? 0.15 : 0,
  });
  return { ticketsSold: ledger.ticketsSold, net };
}

function demandFor(tour: Tour, stop: TourStop): number {
  const lineup = sumOf(
    (tour.lineup ?? []).filter((act) => covers(act, stop)),
    ({ fans }) => Math.sqrt(fans),
  );
  const reach = Math.min(0.5, (Math.sqrt(count(state.fans)) + lineup) / (Math.sqrt(stop.maxCapacity) * 25));
  const excitement = Math.min(0.2, Math.log10(count(state.buzz) + 1) * 0.025);
  const price = sumOf(stop.inventory!.lines, (line) => (line.price * line.pct) / 100);
  const fair = TOUR_SCALES[tour.setup.scale.id as keyof typeof TOUR_SCALES].fairPrice;
  return Math.min(0.65, (0.04 + reach + excitement) * Math.min(1, fair / Math.max(1, price)));
}
