/*
 * Checks the life of a date's tickets with small numbers that can be worked out by hand: seats are
 * cut into sections, sold week by week, moved to another hall or refunded, and finally settled.
 * The first group looks at a ledger computed in one go, the second at an inventory that each sale
 * changes in place, and the third at how the ticket income is divided. Expected figures are
 * written out, so a changed rate or rounding rule shows up here.
 */
import { describe, expect, it, test } from 'vitest';
import type { TicketSection } from '../../../core/record/tour';
import {
  createInventory,
  inventoryLedger,
  refundInventory,
  resizeInventory,
  sellInventory,
} from './inventory';
import { ticketLedger } from './ledger';
import { settlement } from './settlement';

const section = (id: string, pct: number, price = 50): TicketSection => ({
  id,
  name: id,
  pct,
  price,
  enabled: true,
});
const FOUR = [
  section('ga', 70, 25),
  section('floor', 20, 45),
  section('vip', 8, 100),
  section('platinum', 2, 200),
];
/**
 * The night is spread last, so a case replaces just the defaults it names.
 */
const ledger = (night: object) =>
  ticketLedger({ capacity: 1_000, tiers: FOUR, fillRate: 1, buzz: 750, ...night });
const seats = (tiers: TicketSection[], capacity = 1_000) =>
  createInventory(capacity, tiers).lines.map((line) => line.capacity);

describe('a venue is cut into sections', () => {
  it('whose seats are whole', () => {
    expect(seats(FOUR)).toEqual([700, 200, 80, 20]);
    expect(ledger({ capacity: 999, tiers: [section('a', 50), section('b', 50)] })).toMatchObject({
      allocated: 998,
      unscheduledSeats: 1,
    });
    // An empty list falls back to general admission for the whole house.
    expect(seats([])).toEqual([1_000]);
  });

  it('and known artists fill the dear ones', () => {
    const { lines, ticketsSold, ticketGross } = ledger({});
    // Floor sells 85% of 200 seats. A buzz of 750 is half of the 1,500 that fills vip, giving 40
    // of 80, and 15% of the 5,000 for platinum, giving 3 of 20.
    expect(lines.map(({ sold }) => sold)).toEqual([700, 170, 40, 3]);
    expect([ticketsSold, ticketGross]).toEqual([913, 700 * 25 + 170 * 45 + 40 * 100 + 3 * 200]);
    // Discounts stop at 90%, so 25 becomes 2.5 and not 1.25.
    expect(ledger({ discount: 0.95 }).lines[0]!.price).toBe(2.5);
  });

  // Each night passes the checks that come before the one it names. The duplicate sections add up
  // to exactly 100%, for example, and the negative override is not seen until the sale price is
  // worked out.
  test.each([
    ['Enable at least one ticket section.', { tiers: [{ ...FOUR[0]!, enabled: false }] }],
    ['Ticket prices and seat allocations must be positive.', { tiers: [section('ga', 100, 0)] }],
    [
      'Ticket sections cannot exceed 100% of the venue.',
      { tiers: [section('a', 60), section('b', 40.0001)] },
    ],
    ['Ticket section IDs must be unique.', { tiers: [section('a', 60), section('a', 40)] }],
    ['Ticket sale prices must be positive.', { overrides: { ga: -5 } }],
  ])('%s', (message, night) => {
    expect(() => ledger(night)).toThrow(message);
  });

  it('whose shares may miss the whole by a rounding error', () => {
    expect(seats([section('a', 60), section('b', 40.00001)])).toEqual([600, 400]);
  });
});

describe('a date sells week by week', () => {
  it('a part of what is free, fewer of the dear seats, and only once a week', () => {
    const inventory = createInventory(1_000, [section('vip', 10, 100), section('ga', 90, 30)]);
    // Vip has 100 free seats, and 40% demand times its patience of 0.75 sells 30. General
    // admission sells 40% of 900.
    expect(sellInventory(inventory, { week: 5, demand: 0.4 })).toBe(30 + 360);
    expect(sellInventory(inventory, { week: 5, demand: 0.4 })).toBe(0);
    // The changed price of 20 less 15% is 17. The usual 30 is more than 1.5 times that, so the
    // bargain is capped at 1.5 and 540 free seats × 0.5 × 1.5 sell 405.
    sellInventory(inventory, { week: 6, demand: 0.5, prices: { ga: 20 }, discount: 0.15, phase: 'late' });
    const ga = inventory.lines[1]!;
    expect(ga.batches).toEqual([
      { week: 5, phase: 'public', sold: 360, price: 30, gross: 10_800 },
      { week: 6, phase: 'late', sold: 405, price: 17, gross: 6_885 },
    ]);
    // A changed price applies to its own week, so the line keeps its usual 30.
    expect(ga).toMatchObject({ price: 30, sold: 765, gross: 17_685 });
    const { ticketGross, lines } = inventoryLedger(inventory);
    expect(ticketGross).toBe(17_685 + inventory.lines[0]!.gross);
    expect(lines[0]).not.toHaveProperty('batches');
  });

  it.each([
    ['half the price', 50, 60],
    ['twenty times the price', 2_000, 4],
  ])('%s moves demand within limits', (_case, price, sold) => {
    // The bargain factor stays between 0.1 and 1.5: half the price gives 40 × 1.5, and twenty
    // times the price gives 40 × 0.1.
    const inventory = createInventory(100, [section('ga', 100, 100)]);
    expect(sellInventory(inventory, { week: 1, demand: 0.4, prices: { ga: price } })).toBe(sold);
  });

  it('or nothing at all, when one price is no price', () => {
    const inventory = createInventory(1_000, FOUR);
    const before = structuredClone(inventory);
    const give = { week: 5, demand: 1, prices: { platinum: 0 } };
    expect(() => sellInventory(inventory, give)).toThrow('Ticket prices must be positive.');
    // All prices are quoted before anything is sold, so one refusal leaves the other sections and
    // the last selling week untouched.
    expect(inventory).toEqual(before);
  });

  it('moves to another house with everybody who has a ticket', () => {
    const inventory = createInventory(1_000, [section('a', 70), section('b', 30)]);
    sellInventory(inventory, { week: 1, demand: 0.5 });
    // The sections have sold 350 and 150 tickets, which is just what 501 seats provide after
    // rounding down. With 499 the first section would get 349, one too few.
    resizeInventory(inventory, 501);
    expect(inventory.lines.map(({ capacity }) => capacity)).toEqual([350, 150]);
    expect(() => resizeInventory(inventory, 499)).toThrow('This capacity would remove already-sold seats.');
  });

  it('returns the money of a cancelled date once', () => {
    const inventory = createInventory(100);
    sellInventory(inventory, { week: 1, demand: 0.5 });
    expect([refundInventory(inventory), refundInventory(inventory)]).toEqual([2_500, 0]);
    expect(sellInventory(inventory, { week: 2, demand: 1 })).toBe(0);
    // Being settled is checked before being cancelled, so this throws although the date has
    // already been refunded.
    expect(() => refundInventory({ ...inventory, settled: true })).toThrow('Completed show tickets');
  });
});

describe('a night is settled', () => {
  const ticket = (gross: number) =>
    ticketLedger({ capacity: 100, fillRate: 1, buzz: 0, tiers: [section('ga', 100, gross / 100)] });

  it('after the house, the night itself, other headliners and the label', () => {
    // Artists get 4,000 of the 10,000. Luck of 0.8 costs 800 of that, the other headliners take
    // half of the remaining 3,200, and the label takes 15% of the last 1,600.
    const terms = { artistShare: 0.4, luck: 0.8, playerShare: 0.5, labelRate: 0.15 };
    expect(settlement(ticket(10_000), terms)).toMatchObject({
      operatingCost: 6_000,
      performanceCost: 800,
      headlinerCut: 1_600,
      labelCut: 240,
      ticketNet: 1_360,
    });
  });

  it('to the cent, whatever the terms', () => {
    for (let night = 1; night < 2_000; night++) {
      // Since 101 is prime, each step runs through all shares from 0 to 1, both ends included, in
      // a different order.
      const part = (step: number) => ((night * step) % 101) / 100;
      const settled = settlement(ticket(night * 13.37), {
        artistShare: part(7),
        luck: part(11),
        playerShare: part(13),
        labelRate: part(17),
        merchGross: night * 3,
        merchCost: part(19),
      });
      expect(settled.net).toBeCloseTo(settled.gross - settled.expenses, 6);
      expect(settled.ticketNet).toBeGreaterThanOrEqual(0);
    }
  });
});
