/*
 * Plays whole tours for three sizes of artist, once well prepared and once in haste, and checks
 * that the money adds up. `play` sets up a career, runs the weekly steps until no date is pending,
 * and returns the finished entry with averages per show. The test then compares cash, ledgers and
 * transactions, and expects good preparation to pay off.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { type TourChoices, tourOnSale } from '../../../testing/tours';
import { seededChance, setChance } from '../../core/chance';
import { sumOf } from '../../core/numbers';
import type { Career } from '../../core/record/career';
import type { MerchItem } from '../../core/record/merch';
import { isPending } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { work } from '../../sim/week/life-and-work';
import { newWeek } from '../../sim/week/week';
import { cvtTourAutoWeek } from './auto-run';
import { finishActiveTour } from './end-tour';
import { cvtTourSellWeek } from './sell-week';
import { cents, dollarsOf } from './tickets/cents';

beforeEach(() => {
  recordPage();
  // A seeded chance repeats the same draws in every run, so the results can be compared.
  setChance(seededChance(3));
});

/**
 * Ids of the weak songs, with 200 streams and quality 35. `inHaste` fills its setlist with them.
 */
const UNKNOWN = [101, 102, 103, 104, 105];

const artist = (fans: number, buzz: number, streams: number, quality: number): Partial<Career> => ({
  fans,
  buzz,
  cash: 1e7,
  songs: [
    ...Array.from({ length: 12 }, () => song({ streams, quality })),
    ...UNKNOWN.map((id) => song({ id, streams: 200, quality: 35 })),
  ],
  merch: [product(1, 'tshirt', 30), product(2, 'hoodie', 60)],
});

const product = (id: number, type: string, price: number): MerchItem => ({
  id,
  type,
  name: type,
  price,
  stock: 1e6,
  revenue: 0,
  lastWeekProfit: 0,
  salesHistory: [],
});

/**
 * The ids are strings here, although the products have the numbers 1 and 2.
 */
const prepared = { saleWeeks: 8, merchItemIds: ['1', '2'] };
const inHaste = { saleWeeks: 1, setlist: UNKNOWN };

const CASES = {
  newcomer: {
    who: artist(3_000, 300, 30_000, 50),
    house: { scale: 'small' as const, seats: 800, price: 18 },
  },
  'middling artist': {
    who: artist(412_000, 3_140, 6_000_000, 72),
    house: {
      scale: 'theater' as const,
      seats: 3_000,
      price: 36,
      transport: 'bus',
      production: 'pyro',
      staff: ['manager', 'tech'],
    },
  },
  'great artist': {
    who: artist(62_000_000, 48_000, 400_000_000, 91),
    house: {
      scale: 'stadium' as const,
      seats: 60_000,
      price: 87,
      transport: 'jet',
      production: 'hologram',
      staff: ['manager', 'security', 'tech', 'stylist'],
    },
  },
};

function play(who: Partial<Career>, choices: TourChoices) {
  // The same `who` is played twice, so the copy keeps the first tour from changing the songs and
  // merch of the second.
  useCareer(career({ week: 30, ...structuredClone(who) }));
  state.tour = tourOnSale(choices);
  const { tour } = state;
  if (!tour.active) throw new Error('Nobody tours');
  // Read once the tour is on sale, so that `earned` covers only what happens from here on.
  const [cash, before] = [state.cash, tour.upfrontCost];
  // The limit ends the loop even if a date stays pending; the check for `completed` then fails.
  for (let weeks = 0; tour.schedule.some(isPending) && weeks < 60; weeks++) {
    // With 8 sale weeks, the tour goes on the road in the eighth pass (`weeks` is 7); with 1, in
    // the first.
    if (weeks === choices.saleWeeks - 1) tour.phase = 'on_road';
    const week = newWeek();
    work(week);
    // The week advances between `work` and the tour steps, so tickets are sold and shows played
    // under the new week number.
    state.week += 1;
    cvtTourSellWeek();
    cvtTourAutoWeek(week.weeklyEventsLog);
  }
  const entry = finishActiveTour()!;
  const mean = (figure: (stop: (typeof entry.schedule)[number]) => number) =>
    Math.round(sumOf(entry.schedule, figure) / entry.schedule.length);
  return {
    entry,
    before,
    earned: cents(state.cash - cash),
    repairs: dollarsOf(state.transactions, ({ category, amount }) =>
      category === 'Tour Repair' ? amount : 0,
    ),
    row: {
      seats: choices.seats,
      price: choices.price,
      sold: mean((stop) => stop.ticketsSold ?? 0),
      gross: mean((stop) => stop.ticketGross ?? 0),
      ticketNet: mean((stop) => stop.ledger?.ticketNet ?? 0),
      merch: mean((stop) => stop.merchRevenue ?? 0),
      costs: Math.round(entry.upfrontCost / entry.schedule.length),
      profit: Math.round((entry.earnings - entry.upfrontCost) / entry.schedule.length),
      all: Math.round(entry.earnings - entry.upfrontCost),
      review: mean((stop) => stop.reviewScore ?? 0),
      fans: entry.fansGained,
    },
  };
}

test.each(Object.entries(CASES))('twenty dates of a %s', (name, { who, house }) => {
  const good = play(who, { ...house, ...prepared });
  const bad = play(who, { ...house, ...inHaste });
  // To balance the rules, run this with `PRINT=1`: it prints the average show.
  if (process.env.PRINT) console.table({ [`${name}, well`]: good.row, [`${name}, badly`]: bad.row });
  for (const { entry, earned, before, repairs } of [good, bad]) {
    expect(entry.schedule.every(({ status }) => status === 'completed')).toBe(true);
    // Both sides are rounded to cents, because `toBe` would fail on tiny floating-point
    // differences.
    expect(dollarsOf(entry.schedule, ({ ledger }) => ledger!.gross - ledger!.expenses)).toBe(
      cents(entry.earnings),
    );
    expect(entry.upfrontCost).toBe(before);
    // Repairs change the cash but are not part of the entry's earnings, so their booked amounts
    // are added here. The check above shows that they don't raise `upfrontCost` either.
    expect(earned).toBe(cents(entry.earnings + repairs));
  }
  // `state` still holds the career played last, so only the hasty tour can be compared with its
  // transactions.
  expect(dollarsOf(state.transactions, ({ amount }) => amount)).toBe(bad.earned);
  expect(good.row.all).toBeGreaterThan(bad.row.all);
});
