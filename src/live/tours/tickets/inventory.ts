import { orZero, sumOf, within } from '../../../core/numbers';
import type { TicketSection } from '../../../core/record/tour';
import type { InventoryLine, TicketInventory, TicketLedger, TourStop } from '../../../core/record/tour-stop';
import { refuse } from '../refuse';
import { cents } from './cents';
import { discounted, generalAdmission, ledgerOf, ticketLedger } from './ledger';

/** Divides the seats of a date into the sections of its tour. */
export function createInventory(capacity: number, tiers?: readonly TicketSection[]): TicketInventory {
  const sections = tiers?.length ? tiers : [generalAdmission(50)];
  const empty = ticketLedger({ capacity, tiers: sections, fillRate: 0, buzz: 0 });
  return {
    version: 1,
    capacity: empty.capacity,
    lastSaleWeek: null,
    cancelled: false,
    settled: false,
    refunded: 0,
    lines: empty.lines.map((line) => ({
      ...line,
      pct: sections.find(({ id, enabled }) => enabled && id === line.id)!.pct,
      batches: [],
    })),
  };
}

interface Sale {
  week: number;
  /** The share of the free seats that people would buy at the usual price. */
  demand?: number;
  /** Changed prices, by section. */
  prices?: Readonly<Record<string, number>>;
  discount?: number;
  phase?: string;
}

/**
 * Sells tickets for one week and returns how many. Does nothing if the week has been counted, or if the show is over or
 * cancelled.
 */
export function sellInventory(inventory: TicketInventory, sale: Sale): number {
  const { week, demand, prices, discount = 0, phase = 'public' } = sale;
  if (!Number.isInteger(week)) refuse('Invalid selling week.');
  if (inventory.cancelled || inventory.settled || inventory.lastSaleWeek === week) return 0;
  const offers = inventory.lines.map((line) => {
    const price = quote(prices?.[line.id] ?? line.price, discount);
    return { line, price, sold: wanted(line, price, within(0, orZero(demand), 1)) };
  });
  let tickets = 0;
  for (const { line, price, sold } of offers) {
    if (sold === 0) continue;
    const gross = cents(sold * price);
    line.batches.push({ week, phase, sold, price, gross });
    line.sold += sold;
    line.gross = cents(line.gross + gross);
    tickets += sold;
  }
  inventory.lastSaleWeek = week;
  return tickets;
}

function quote(price: number, discount: number): number {
  const quoted = discounted(orZero(price), discount);
  return quoted > 0 ? quoted : refuse('Ticket prices must be positive.');
}

/** Expensive sections sell more slowly. */
const PATIENCE: Readonly<Record<string, number>> = { vip: 0.75, platinum: 0.5 };

function wanted({ id, capacity, sold, price: usual }: InventoryLine, price: number, demand: number): number {
  const free = Math.max(0, capacity - sold);
  const bargain = within(0.1, usual / Math.max(1, price), 1.5);
  return Math.min(free, Math.floor(free * demand * bargain * (PATIENCE[id] ?? 1)));
}

/** The sales so far. */
export function inventoryLedger({ cancelled, capacity, lines }: TicketInventory): TicketLedger {
  if (cancelled) refuse('Ticket inventory was refunded.');
  return ledgerOf(
    2,
    capacity,
    lines.map(({ pct, batches, ...line }) => line),
  );
}

/** The sales of a date so far. Null for dates from older careers and for cancelled ones. */
export const soldSoFar = ({ inventory }: TourStop): TicketLedger | null =>
  inventory && !inventory.cancelled ? inventoryLedger(inventory) : null;

/** Adjusts the number of seats after a date has moved. Sold tickets stay valid. */
export function resizeInventory(inventory: TicketInventory, capacity: number): void {
  if (inventory.cancelled || inventory.settled) refuse('Only upcoming ticket inventory can change.');
  if (!(Number.isInteger(capacity) && capacity > 0)) refuse('Choose a positive capacity.');
  const seats = inventory.lines.map(({ pct }) => Math.floor((capacity * pct) / 100));
  if (sumOf(seats, (section) => section) > capacity) refuse('Section allocations exceed capacity.');
  if (inventory.lines.some(({ sold }, place) => sold > seats[place]!)) {
    refuse('This capacity would remove already-sold seats.');
  }
  inventory.capacity = capacity;
  for (const [place, line] of inventory.lines.entries()) line.capacity = seats[place]!;
}

/**
 * Cancels the sale and returns how much people get back. The promoter pays this, because the player hasn't received the
 * money yet.
 */
export function refundInventory(inventory: TicketInventory): number {
  if (inventory.settled) refuse('Completed show tickets cannot be refunded here.');
  if (inventory.cancelled) return 0;
  inventory.refunded = inventoryLedger(inventory).ticketGross;
  inventory.cancelled = true;
  return inventory.refunded;
}
