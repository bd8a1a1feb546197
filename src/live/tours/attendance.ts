import { count, sumOf, within } from '../../core/numbers';
import type { TicketSection, Tour } from '../../core/record/tour';
import type { TicketLedger, TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { drawOfEffects, drawOfMorale } from './equipment';
import { scaleOf } from './scales';
import { demandFor, ticketLedger } from './tickets/ledger';

export interface Night {
  tour: Tour;
  stop: TourStop;
  /** How good the setlist is, from 0 to 1. */
  strength: number;
  /** A discount for this show only, from an older career. */
  isFlashSale: boolean;
}

/** The audience of a show in an older career, where no tickets were sold in advance. */
export function attendance({ tour, stop, strength, isFlashSale }: Night): TicketLedger {
  const tiers = sectionsOf(tour);
  const price = usualPrice(tour, tiers);
  const fill = howFull({ tour, stop, strength, isFlashSale }) * whoPays(tour, price);
  return ticketLedger({
    capacity: stop.maxCapacity,
    tiers,
    price,
    overrides: tour.salePriceOverrides,
    fillRate: Math.max(0.04, fill),
    buzz: state.buzz,
    discount: isFlashSale ? 0.15 : 0,
  });
}

/** The sections of the venue. Older careers store them elsewhere or have a single price. */
export const sectionsOf = ({ ticketTiers, setup }: Tour): TicketSection[] =>
  ticketTiers ?? setup.ticketTiers ?? [];

function howFull({ tour, stop, strength, isFlashSale }: Night): number {
  const fans = count(state.fans);
  const people = fans <= 2_000_000 ? fans : 2_000_000 + (fans - 2_000_000) ** 0.68;
  const interest =
    Math.min(0.55, (count(state.buzz) / scaleOf(tour).buzz) * 0.45) +
    Math.min(0.45, people / Math.max(1, stop.maxCapacity * 9)) +
    (0.05 + strength * 0.22) +
    drawOfEffects(tour) +
    (tour.opener ? Math.min(0.12, Math.log10(count(tour.opener.buzz) + 1) * 0.025) : 0) +
    Math.min(0.4, tour.weeksSelling * 0.1) +
    (isFlashSale ? 0.15 : 0);
  return within(0.2, interest, 1) * drawOfMorale(tour);
}

/** The average price, with larger sections counting more. */
function usualPrice(tour: Tour, tiers: readonly TicketSection[]): number {
  const { price: liked } = scaleOf(tour);
  if (tiers.length === 0) return tour.setup.ticketPrice || liked;
  const priced = tiers
    .filter(({ enabled }) => enabled)
    .map(({ id, pct, price }) => ({
      price: tour.salePriceOverrides[id] ?? price,
      weight: (pct / 100) * demandFor(id, count(state.buzz)),
    }));
  const weight = sumOf(priced, (section) => section.weight);
  return weight > 0 ? sumOf(priced, (section) => section.price * section.weight) / weight : liked;
}

/** The share of interested people who accept this price. */
function whoPays(tour: Tour, price: number): number {
  const { price: liked, highestPrice } = scaleOf(tour);
  const ratio = price / liked;
  const dear = liked * 1.8;
  if (ratio <= 1.2) return 1;
  if (ratio <= 1.8) return 1 - ((ratio - 1.2) / 0.6) * 0.25;
  if (price <= highestPrice) return 0.75 - ((price - dear) / (highestPrice - dear)) * 0.4;
  return Math.max(0.04, 0.35 / (price / highestPrice) ** 2);
}
