import { beforeEach, describe, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import { sections, tourOnSale } from '../../../testing/tours';
import { setChance } from '../../core/chance';
import type { Career } from '../../core/record/career';
import type { MerchItem } from '../../core/record/merch';
import type { FinishedTour } from '../../core/record/past-tour';
import { makeTour, type Tour, type TourLineupAct } from '../../core/record/tour';
import type { TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import type { TourStaffRole } from '../../data/tours';
import { attendance } from './attendance';
import { cvtTourAutoWeek } from './auto-run';
import { cancelRemainingTour, finishActiveTour } from './end-tour';
import { sellAtStand } from './merch-stand';
import { cvtEnsureTourExpansion } from './milestones';
import { playShow } from './play-show';
import { triggerTourRandomEvent } from './road-events';
import { cvtTourSellWeek, ticketDemand } from './sell-week';
import { settleShow } from './settle-show';
import { createInventory, inventoryLedger } from './tickets/inventory';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  setChance(() => 0.5);
});

const ga = (price: number) => [{ ...sections(price)[0]!, pct: 100 }];
let lastDate = 0;
const date = (fields: Partial<TourStop> = {}): TourStop => ({
  id: `date-${++lastDate}`,
  city: 'Anywhere',
  venue: 'Hall',
  maxCapacity: 100,
  scheduledWeek: 10,
  status: 'scheduled',
  ...fields,
});

/** On tour in week 10, with ten unreleased songs. */
function onTour(tour: Partial<Tour>, fields: Partial<Career> = {}): Tour {
  useCareer(career({ week: 10, fans: 10_000, buzz: 999, ...fields }));
  const { setup } = tourOnSale({ scale: 'small', seats: 1, price: 1, saleWeeks: 1 });
  const running = makeTour({
    id: 'tour-1',
    name: 'The Dawn',
    schemaVersion: 3,
    phase: 'on_road',
    setup,
    ...tour,
  });
  state.tour = running;
  return running;
}
const scaled = (id: string): Tour['setup'] => ({
  ...tourOnSale({ scale: 'small', seats: 1, price: 1, saleWeeks: 1 }).setup,
  scale: { id, name: id, cost: 0, capacity: 0 },
});

describe('a week of sales', () => {
  const tiers = [
    { ...sections(30)[0]!, pct: 90 },
    { ...sections(30)[2]!, pct: 10, price: 100 },
  ];
  const theater = () =>
    date({ maxCapacity: 2_500, scheduledWeek: 14, inventory: createInventory(2_500, tiers) });

  it('begins with a presale, for each date in its own time', () => {
    const stops = [theater(), { ...theater(), city: 'Bergen', addedWeek: 9 }];
    onTour({ schedule: stops, launchWeek: 4, setup: scaled('theater') });
    cvtTourSellWeek();
    const sold = stops.map(({ inventory }) => inventory!.lines.map((line) => line.sold));
    expect(sold).toEqual([
      [438, 36],
      [307, 25],
    ]);
    expect(stops.map(({ lastSalesPhase }) => lastSalesPhase)).toEqual(['Public sale', 'Fan presale']);
    state.week = 11;
    cvtTourSellWeek();
    expect(stops[1]!.inventory!.lines[0]!.batches.map(({ phase }) => phase)).toEqual([
      'fan presale',
      'public sale',
    ]);
  });

  /** The income of a club at this price, from ticket sales over this many weeks. */
  function taken(price: number, weeks: number, fame: Partial<Career>): number {
    const stop = date({
      maxCapacity: 1_000,
      scheduledWeek: 99,
      inventory: createInventory(1_000, ga(price)),
    });
    onTour({ schedule: [stop] }, fame);
    for (let week = 0; week < weeks; week++) {
      cvtTourSellWeek();
      state.week += 1;
    }
    return inventoryLedger(stop.inventory!).ticketGross;
  }

  it.each<[string, number, number, Partial<Career>]>([
    ['an unknown artist does best at the usual price', 25, 6, { fans: 3_000, buzz: 300 }],
    ['a long sale bears more', 35, 16, { fans: 3_000, buzz: 300 }],
    ['so does a great name', 50, 10, { fans: 10_000_000, buzz: 50_000 }],
  ])('%s', (_what, best, weeks, fame) => {
    const prices = [20, 25, 35, 50, 80, 200, 10_000, 1e6];
    const income = prices.map((price) => taken(price, weeks, fame));
    expect(prices[income.indexOf(Math.max(...income))]).toBe(best);
  });

  it('asks the same of a dear ticket, whether it began dear or became it', () => {
    const demand = (price: number, priceOverrides?: Record<string, number>) => {
      const stop = date({ maxCapacity: 500, priceOverrides, inventory: createInventory(500, ga(price)) });
      onTour({ schedule: [stop] });
      cvtTourSellWeek();
      return inventoryLedger(stop.inventory!).ticketsSold;
    };
    expect(demand(50)).toBe(demand(25, { ga: 50 }));
    expect(demand(50)).toBeLessThan(demand(25) / 3);
  });

  it('finds more people in some cities than in others', () => {
    const nights = ['Oslo', 'Paris', 'Lisbon', 'Rome'].map((city) =>
      date({ city, maxCapacity: 3_000, scheduledWeek: 99, inventory: createInventory(3_000, ga(25)) }),
    );
    onTour({ schedule: nights }, { fans: 10_000 });
    for (; state.week < 90; state.week++) cvtTourSellWeek();
    const sold = nights.map(({ inventory }) => inventoryLedger(inventory!).ticketsSold);
    expect(new Set(sold).size).toBe(4);
    for (const tickets of sold) expect(Math.abs(tickets / 2_500 - 1)).toBeLessThan(0.21);
  });

  it('finds no more people in a city than live there', () => {
    const nights = [1, 2, 3, 4].map(() =>
      date({ maxCapacity: 1_000, scheduledWeek: 99, inventory: createInventory(1_000, ga(25)) }),
    );
    onTour({ schedule: nights }, { fans: 3_000 });
    for (; state.week < 90; state.week++) cvtTourSellWeek();
    const sold = nights.reduce((sum, { inventory }) => sum + inventoryLedger(inventory!).ticketsSold, 0);
    expect(sold).toBeGreaterThan(1_300);
    expect(sold).toBeLessThan(1_400);
  });

  it('fills no arena for a newcomer because a star opens', () => {
    const act = (role: TourLineupAct['role']): TourLineupAct => ({
      ...{ artistId: 1, name: 'Juno', fans: 50_000_000, buzz: 0, fee: 0, unavailableWeeks: [] },
      role,
    });
    const people = (lineup: Tour['lineup']) => {
      const stop = date({ maxCapacity: 15_000, inventory: createInventory(15_000, ga(85)) });
      const tour = onTour({ schedule: [stop], setup: scaled('arena'), lineup }, { fans: 3_000 });
      return 15_000 * ticketDemand(tour, stop, 10);
    };
    const alone = people([]);
    // A support act costs more than an opener, so it must bring more.
    expect(people([act('opening')]) / alone).toBeCloseTo(1.3, 1);
    expect(people([act('support')]) / alone).toBeCloseTo(1.6, 1);
    expect(people([act('headline')])).toBeGreaterThan(8_000);
  });

  it('sells more for whatever was paid', () => {
    const setup = scaled('stadium');
    const people = (fields: Partial<TourStop>, tour: Partial<Tour> = {}, career: Partial<Career> = {}) => {
      const stop = date({ maxCapacity: 60_000, inventory: createInventory(60_000, ga(100)), ...fields });
      return ticketDemand(onTour({ schedule: [stop], setup, ...tour }, career), stop, 10);
    };
    const plain = people({});
    expect(people({ campaignWeek: 10 })).toBeGreaterThan(plain * 1.2);
    expect(people({}, { setup: { ...setup, production: 'screens' } })).toBeGreaterThan(plain * 1.1);
    expect(people({}, {}, { liveReputation: 80 })).toBeGreaterThan(plain * 1.05);
    expect(people({}, { morale: 20 })).toBeCloseTo(plain * 0.8, 9);
  });

  it('brings nobody by the size of the house alone', () => {
    const people = (seats: number, fans: number) => {
      const stop = date({ maxCapacity: seats, inventory: createInventory(seats, ga(25)) });
      return seats * ticketDemand(onTour({ schedule: [stop] }, { fans, buzz: 10 }), stop, 10);
    };
    expect(people(80_000, 300)).toBeLessThan(100);
    expect(people(80_000, 20_000_000)).toBeGreaterThan(30_000);
  });
});

test.each([
  [25, 1],
  [37.5, 0.875],
  [60, 0.5786],
  [160, 0.0875],
])('at $%d, a part of those who want to come to a club pays', (price, share) => {
  const stop = date({ maxCapacity: 100_000 });
  // If twice as many people want to come as fit in, the show is exactly full.
  const tour = onTour(
    { schedule: [stop], ticketTiers: ga(price), weeksSelling: 4 },
    { fans: 1e9, buzz: 200 },
  );
  const { ticketsSold } = attendance({ tour, stop, strength: 0.25, isFlashSale: false });
  expect(ticketsSold / 100_000).toBeCloseTo(share, 4);
});

describe('the stand', () => {
  const product = (fields: Partial<MerchItem>): MerchItem => ({
    id: 7,
    type: 'tshirt',
    name: 'Shirt',
    price: 30,
    stock: 500,
    revenue: 0,
    lastWeekProfit: 0,
    salesHistory: [],
    ...fields,
  });
  const fame = { fans: 100_000, buzz: 10_000 };

  test.each<[string, Partial<MerchItem>, number]>([
    ['a shirt at its price', {}, 126],
    ['the last ones', { stock: 9 }, 9],
    ['one that is not there yet', { status: 'preorder' }, 0],
    ['one at eight times its price', { price: 240 }, 0],
    ['one that costs nothing', { price: 0 }, 0],
  ])('sells %s', (_what, fields, units) => {
    const item = product(fields);
    const tour = onTour(
      { setup: { ...scaled('small'), merch: true, merchItemIds: ['7'] } },
      { ...fame, merch: [item] },
    );
    expect(sellAtStand(tour, 1_000, 1)).toEqual({ merchGross: units * 30, merchCost: 0, units });
    expect([item.stock, item.revenue, tour.merchUnitsSold]).toEqual([
      (fields.stock ?? 500) - units,
      units * 30,
      units,
    ]);
  });

  it('sells shirts without a name on tours of older careers', () => {
    const setup = { ...scaled('small'), merch: true, merchItemIds: undefined };
    const tour = onTour({ setup }, { buzz: 30_000 });
    expect(sellAtStand(tour, 126, 1)).toEqual({ merchGross: 560, merchCost: 235, units: 20 });
    expect(tour.merchEarnings).toBe(325);
  });
});

describe('a show', () => {
  it('brings the player their part of what was sold, once', () => {
    const inventory = createInventory(100, ga(10));
    Object.assign(inventory.lines[0]!, { sold: 100, gross: 1_000 });
    const stop = date({ inventory });
    const tour = onTour({ schedule: [stop], salePriceOverrides: {} }, { cash: 5, liveReputation: 50 });
    state.label.signed = true;
    settleShow(state.tour.schedule![0]!.id);
    const { ledger } = stop;
    // Half of the possible luck, and unknown songs.
    expect(ledger).toMatchObject({
      operatingCost: 595,
      performanceCost: 81,
      labelCut: 48.6,
      ticketNet: 275.4,
    });
    expect([state.cash, tour.earnings, state.transactions[0]!.amount]).toEqual([280.4, 275.4, 275.4]);
    expect(stop).toMatchObject({ status: 'completed', fillRate: 100, reviewScore: 64, showWeek: 10 });
    expect([state.liveReputation, tour.currentStopIndex, tour.showsThisWeek]).toEqual([53, 1, 1]);
    expect(() => settleShow(state.tour.schedule![0]!.id)).toThrow('This show is already completed.');
    expect(page.toasts.map(({ message }) => message)).toEqual(['First Night', 'No Empty Seats']);
  });

  test.each<[string, Partial<Tour>, Partial<TourStop>, Partial<Career>]>([
    ['You need 20 Energy to perform.', { showsThisWeek: 2 }, {}, { energy: 19 }],
    ['Launch the performing phase before playing a show.', { phase: 'selling' }, {}, {}],
    ['Advance to the scheduled week or reschedule this show.', {}, { scheduledWeek: 11 }, {}],
    ['This show has been cancelled.', {}, { status: 'cancelled' }, {}],
    ['Ticket prices and seat allocations must be positive.', { ticketTiers: ga(0) }, {}, {}],
    ["You've done 2 shows this week.", { showsThisWeek: 2 }, {}, {}],
  ])('is refused: %s', (message, tour, stop, fields) => {
    onTour(
      { schedule: [date(stop)], ...tour },
      { settings: { mogulInfiniteEnergy: false }, energy: 100, ...fields },
    );
    const before = structuredClone(state);
    expect(() => settleShow(state.tour.schedule![0]!.id)).toThrow(message);
    expect(state).toEqual(before);
  });

  it('may have a song that nobody has heard, and that stays unreleased', () => {
    const secret = song({ status: 'unreleased', quality: 74 });
    const out = song({});
    const schedule = [date(), date(), date()];
    const tour = onTour({ schedule }, { songs: [secret, out] });
    expect(playShow(schedule[0]!.id, String(secret.id))!.liveDebut).toMatchObject({
      songId: secret.id,
      buzz: 7,
    });
    expect([secret.liveDebuts, secret.status, secret.streams]).toEqual([1, 'unreleased', 0]);
    expect(playShow(schedule[1]!.id, out.id)!.liveDebut).toBeUndefined();
    // The second audience has heard of the song, so it causes less buzz.
    tour.showsThisWeek = 0;
    expect(playShow(schedule[2]!.id, secret.id)!.liveDebut).toMatchObject({ buzz: 2 });
  });

  it('that nobody came to makes no name and surprises nobody', () => {
    const secret = song({ status: 'unreleased', quality: 74 });
    const schedule = [date({ inventory: createInventory(100, ga(10)) })];
    onTour({ schedule }, { songs: [secret], liveReputation: 40, buzz: 9 });
    expect(playShow(schedule[0]!.id, secret.id)).toMatchObject({ reviewScore: 50, netEarnings: 0 });
    expect([state.liveReputation, state.buzz, secret.liveDebuts]).toEqual([40, 9, undefined]);
  });
});

test.each<[TourStaffRole[], number, number, number?]>([
  [[], 0.9, 4_000],
  [['manager'], 0.9, 4_000],
  [['manager'], 0.1, 0],
  [['security'], 0.9, 0],
  // Another headliner pays for most of it, as they earn most of the evening.
  [[], 0.9, 400, 0.1],
])(
  'with %j on the road, a rushed stage costs the tour what it costs the player',
  (staff, luck, cost, part) => {
    const tour = onTour({ setup: { ...scaled('arena'), staff }, partOfGate: part }, { cash: 10_000 });
    const rolls = [0.1, 0.9, luck];
    setChance(() => rolls.shift()!);
    triggerTourRandomEvent(tour, date({ ticketGross: 100_000 }));
    expect([state.cash, tour.upfrontCost]).toEqual([10_000 - cost, cost]);
  },
);

describe('a tour that runs by itself', () => {
  it('plays two shows a week, and pauses after a rest', () => {
    const schedule = [date(), date(), date(), date({ scheduledWeek: 20 })];
    const tour = onTour({ schedule, autoRun: true, restWeek: 9 });
    cvtTourAutoWeek();
    expect(tour.showsThisWeek).toBe(0);
    state.week = 11;
    cvtTourAutoWeek();
    cvtTourAutoWeek();
    expect(schedule.map(({ status }) => status)).toEqual([
      'completed',
      'completed',
      'scheduled',
      'scheduled',
    ]);
  });
});

describe('a tour ends', () => {
  const shirt = (linkedTourId: string) => ({ linkedTourId, linkedTourName: 'The Dawn' }) as MerchItem;
  const inventory = () => {
    const sold = createInventory(100, ga(10));
    sold.lines[0]!.batches.push({ week: 3, phase: 'public sale', sold: 4, price: 10, gross: 40 });
    return sold;
  };

  it('when all dates are played, and then rests', () => {
    const merch = [shirt('tour-1'), shirt('tour-2')];
    const schedule = [
      date({ inventory: inventory() }),
      date({ status: 'cancelled', inventory: inventory() }),
    ];
    onTour({ schedule, totalStops: 2 }, { merch });
    expect(finishActiveTour).toThrow('Perform or cancel remaining shows first.');
    settleShow(state.tour.schedule![0]!.id);
    finishActiveTour();
    expect(finishActiveTour()).toBeNull();
    expect(state.tour).toEqual({ active: false, cooldown: 10, log: [] });
    expect(state.tourHistory).toMatchObject([
      { name: 'The Dawn', cities: 2, schedule: [{ ledger: {} }, {}] },
    ]);
    const [played, cancelled] = state.tourHistory[0]!.schedule;
    expect(played).not.toHaveProperty('inventory');
    expect(cancelled!.inventory!.lines[0]!.batches).toEqual([]);
    expect(merch.map(({ linkedTourId }) => linkedTourId)).toEqual([null, 'tour-2']);
    expect(state.tourMilestones).toMatchObject({
      totalTours: 1,
      longestTour: { shows: 1, name: 'The Dawn' },
    });
    expect(state.posts[0]!.text).toContain('Just wrapped up the Dawn!');
  });

  it('as complete, where no date is left that could be called off, and nobody is thanked for coming', () => {
    const tour = onTour({ schedule: [date({ status: 'cancelled' })] });
    cancelRemainingTour();
    expect(state.tour).toBe(tour);
    finishActiveTour();
    expect(state.posts).toEqual([]);
  });

  it('or is called off, and everybody has their money back', () => {
    const stop = date({ inventory: inventory() });
    Object.assign(stop.inventory!.lines[0]!, { sold: 4, gross: 40 });
    onTour({ schedule: [stop] }, { cash: 7, buzz: 3, liveReputation: 20 });
    cancelRemainingTour();
    expect(state.tourHistory).toMatchObject([{ id: 'tour-1', cancelled: true, active: false, cities: 0 }]);
    expect(state.tourHistory[0]!.schedule[0]).toMatchObject({
      cancelledWeek: 10,
      inventory: { refunded: 40 },
    });
    expect([state.cash, state.buzz, state.liveReputation, state.tour.cooldown]).toEqual([7, 0, 15, 5]);
    expect(state.tourMilestones.totalTours).toBe(0);
  });
});

it('counts the tours of its past once, and says nothing of them', () => {
  const past = (schedule: Partial<TourStop>[], fields: Partial<FinishedTour> = {}) =>
    ({ name: 'Dusk', cities: 3, earnings: 500_000, schedule, ...fields }) as FinishedTour;
  const played = { status: 'completed', ticketsSold: 98, maxCapacity: 100, city: 'Bergen' } as const;
  onTour({}, { tourHistory: [past([played]), past([]), past([{ status: 'cancelled' }])] });
  cvtEnsureTourExpansion();
  expect(cvtEnsureTourExpansion()).toMatchObject({
    totalTours: 3,
    totalShows: 1 + 3 + 0,
    totalRevenue: 1_500_000,
    soldOutShows: 1,
    biggestCrowd: { attendance: 98, city: 'Bergen', tour: 'Dusk' },
    unlocked: ['first_show', 'sold_out', 'million_gross'],
  });
  expect(page.toasts).toEqual([]);
});
