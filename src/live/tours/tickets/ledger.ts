/*
 * Cuts a venue into priced sections and works out how many seats each one sells at a given fill
 * rate and buzz. The sections are checked first, then seats, sale price and sales are worked out
 * line by line, and the lines are added up at the end. The totals step also serves inventories,
 * whose lines already hold their own sales. Bad sections and prices are refused, while a missing
 * or odd fill rate is brought into range.
 */
import { orZero, sumOf, within } from '../../../core/numbers';
import type { TicketSection } from '../../../core/record/tour';
import type { TicketLedger, TicketLine } from '../../../core/record/tour-stop';
import { refuse } from '../refuse';
import { cents, dollarsOf } from './cents';

interface Night {
  /** Seats. */
  capacity: number;
  tiers?: readonly TicketSection[];
  /** The price if there are no sections. */
  price?: number;
  /** Changed prices, by section. */
  overrides?: Readonly<Record<string, number>>;
  /** How full the venue is, as a share. */
  fillRate: number;
  buzz: number;
  /** As a share. */
  discount?: number;
}

/** The player types in shares, so their total can miss 100 by a rounding error. */
const ALL_SEATS = 100.000_01;

/** The sections of a venue with their sales, if it is this full. */
export function ticketLedger(night: Night): TicketLedger {
  const capacity = Math.max(0, Math.floor(orZero(night.capacity)));
  // No sections at all means one general section at the night's price. A list whose sections are
  // all disabled stays empty and is refused below.
  const sections = night.tiers?.length
    ? night.tiers.filter(({ enabled }) => enabled)
    : [generalAdmission(orZero(night.price))];
  checkSections(sections);
  let allocated = 0;
  const lines = sections.map((section): TicketLine => {
    const { id, name, pct } = section;
    // Seats are rounded down, so 999 seats in two halves give 499 each and leave one unscheduled.
    // The minimum keeps shares slightly above 100% from handing out more seats than there are.
    const seats = Math.min(capacity - allocated, Math.floor((capacity * pct) / 100));
    allocated += seats;
    const price = salePrice(night.overrides?.[id] ?? section.price, night.discount);
    const sold = Math.floor(seats * within(0, orZero(night.fillRate), 1) * demandFor(id, orZero(night.buzz)));
    return { id, name, capacity: seats, sold: Math.min(seats, sold), price, gross: cents(sold * price) };
  });
  return ledgerOf(1, capacity, lines);
}

export const generalAdmission = (price: number): TicketSection => ({
  id: 'ga',
  name: 'General Admission',
  pct: 100,
  price,
  enabled: true,
});

function checkSections(sections: readonly TicketSection[]): void {
  if (sections.length === 0) refuse('Enable at least one ticket section.');
  if (!sections.every(({ price, pct }) => orZero(price) > 0 && orZero(pct) > 0)) {
    refuse('Ticket prices and seat allocations must be positive.');
  }
  if (sumOf(sections, ({ pct }) => pct) > ALL_SEATS)
    refuse('Ticket sections cannot exceed 100% of the venue.');
  // Price overrides and inventories look sections up by ID, so a duplicate would be ambiguous.
  if (new Set(sections.map(({ id }) => id)).size < sections.length)
    refuse('Ticket section IDs must be unique.');
}

function salePrice(price: number, discount = 0): number {
  // A tiny price can round down to nothing: 0.01 with 90% off becomes 0 and is refused.
  const sale = discounted(Math.max(0, orZero(price)), discount);
  return sale > 0 ? sale : refuse('Ticket sale prices must be positive.');
}

export const discounted = (price: number, discount: number): number =>
  cents(price * (1 - within(0, orZero(discount), 0.9)));

/** Only well-known artists sell expensive seats. */
export function demandFor(section: string, buzz: number): number {
  if (section === 'vip') return within(0, buzz / 1_500, 1);
  if (section === 'platinum') return within(0, buzz / 5_000, 1);
  return section === 'floor' ? 0.85 : 1;
}

export function ledgerOf(
  version: TicketLedger['version'],
  capacity: number,
  lines: TicketLine[],
): TicketLedger {
  const allocated = sumOf(lines, (line) => line.capacity);
  return {
    version,
    capacity,
    allocated,
    unscheduledSeats: capacity - allocated,
    lines,
    ticketsSold: sumOf(lines, ({ sold }) => sold),
    ticketGross: dollarsOf(lines, ({ gross }) => gross),
  };
}
