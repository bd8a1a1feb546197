/*
 * Runs the rules of a tour against a small career and compares the figures they leave behind.
 * Before each test, messages are recorded anew and chance is fixed at 0.5, so results repeat. A
 * test builds dates, hands them to `onTour`, which replaces the career and the running tour in the
 * shared state, and then calls the rule. The rules write into these same objects, so the results
 * are read from the dates, the tour or the state.
 */
import { beforeEach, describe, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import { sections, tourOnSale } from '../../../testing/tours';
import { setChance } from '../../core/chance';
import { formatMoney } from '../../core/format';
import type { Career } from '../../core/record/career';
import type { MerchItem } from '../../core/record/merch';
import type { FinishedTour } from '../../core/record/past-tour';
import { makeTour, type Tour, type TourLineupAct } from '../../core/record/tour';
import type { TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { eventText } from '../../sim/week/end-of-week';
import type { WeeklyEventLog } from '../../sim/week/week';
import { attendance } from './attendance';
import { cvtTourAutoWeek } from './auto-run';
import { cancelRemainingTour, finishActiveTour } from './end-tour';
import type { TourStaffRole } from './equipment.data';
import { sellAtStand } from './merch-stand';
import { cvtEnsureTourExpansion } from './milestones';
import { playShow, possibleDebuts } from './night/night';
import { triggerTourRandomEvent } from './road-events';
import { cvtTourSellWeek, ticketDemand } from './sell-week';
import { settleShow } from './settle-show';
import { createInventory } from './tickets/inventory';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  setChance(() => 0.5);
});

const ga = (price: number) => [{ ...sections(price)[0]!, pct: 100 }];
/**
 * Counts on through the whole run, so tests take an id from its date instead of writing it down.
 */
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
  // Builds a new inventory each time. Two dates with the same one would add up their sales.
  const theater = () =>
    date({ maxCapacity: 2_500, scheduledWeek: 14, inventory: createInventory(2_500, tiers) });

  it('begins with a presale, for each date in its own time', () => {
    const stops = [theater(), { ...theater(), city: 'Bergen', addedWeek: 9 }];
    onTour({ schedule: stops, launchWeek: 4, setup: scaled('theater') });
    cvtTourSellWeek();
    const sold = stops.map(({ inventory }) => inventory!.lines.map((line) => line.sold));
    // In week 10, the first date has been on sale for six weeks since the launch in week 4. Bergen
    // was added in week 9 and counts from there, so it's still in its presale and sells less.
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

  // Returns a number at once. The table below calls it while the tests are collected, before
  // `beforeEach` has run, and each call replaces the career of the one before.
  const demand = (fields: Partial<TourStop>, tour: Partial<Tour> = {}, fame: Partial<Career> = {}) => {
    const stop = date({ maxCapacity: 2_500, inventory: createInventory(2_500, ga(25)), ...fields });
    return ticketDemand(onTour({ schedule: [stop], ...tour }, fame), stop, 10);
  };
  const act: TourLineupAct = {
    ...{ artistId: 1, name: 'Juno', fans: 90_000, buzz: 0, fee: 0, unavailableWeeks: [] },
    role: 'opening',
  };

  // Fans count by their square root: √10,000 / 1,250 is 0.08. An act with 90,000 fans adds 300 /
  // 1,250, which makes 0.32. The first row comes to 0.195, a campaign adds 0.12 to that, and four
  // times the price leaves a quarter. The last row shows the limit of 0.65.
  it.each<[string, number, number]>([
    ['fans and buzz', demand({}), 0.04 + 0.08 + 0.075],
    ['few fans', demand({}, {}, { fans: 300, buzz: 50 }), 0.04 + Math.sqrt(300) / 1_250 + 0.0427],
    ['an act, whatever its role', demand({}, { lineup: [act] }), 0.04 + 0.32 + 0.075],
    ['an act that plays elsewhere', demand({}, { lineup: [{ ...act, countryId: 'JP' }] }), 0.195],
    ['a campaign', demand({ campaignWeek: 10 }), 0.315],
    ['four times the usual price', demand({ inventory: createInventory(2_500, ga(100)) }), 0.195 / 4],
    ['great fame', demand({ campaignWeek: 10 }, {}, { fans: 1e12, buzz: 1e12 }), 0.65],
  ])('depends on %s', (_what, is, should) => {
    expect(is).toBeCloseTo(should, 3);
  });
});

test.each([
  [25, 1],
  [37.5, 0.875],
  [60, 0.5786],
  [160, 0.0875],
])('at $%d, a part of those who want to come to a club pays', (price, share) => {
  // One ticket is a share of 0.00001 here, small enough for a check to four digits.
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
    // The setup names the product by the text '7', while its own id is the number 7. Both have to
    // match for a sale.
    const tour = onTour(
      { setup: { ...scaled('small'), merch: true, merchItemIds: ['7'] } },
      { ...fame, merch: [item] },
    );
    // 30 fits the rows with another price too, because they sell 0 units.
    expect(sellAtStand(tour, 1_000, 1)).toEqual({ merchGross: units * 30, merchCost: 0, units });
    expect([item.stock, item.revenue, tour.merchUnitsSold]).toEqual([
      (fields.stock ?? 500) - units,
      units * 30,
      units,
    ]);
  });

  it('sells shirts without a name on tours of older careers', () => {
    // No product is named, so units, price and cost come from the rule itself: 20 units for 560
    // are 28 each.
    const setup = { ...scaled('small'), merch: true, merchItemIds: undefined };
    const tour = onTour({ setup }, { buzz: 30_000 });
    expect(sellAtStand(tour, 126, 1)).toEqual({ merchGross: 560, merchCost: 235, units: 20 });
    expect(tour.merchEarnings).toBe(325);
  });
});

describe('a show', () => {
  it('brings the player their part of what was sold, once', () => {
    const inventory = createInventory(100, ga(10));
    // Sold out by hand, so the show has 1,000 to share without a week of sales.
    Object.assign(inventory.lines[0]!, { sold: 100, gross: 1_000 });
    const stop = date({ inventory });
    const tour = onTour({ schedule: [stop], salePriceOverrides: {} }, { cash: 5, liveReputation: 50 });
    // Has to follow `onTour`, which puts a new career into the state.
    state.label.signed = true;
    settleShow(state.tour.schedule![0]!.id);
    // 1,000 - 595 - 81 leaves 324. The label takes 15 percent of it, 48.6, and 275.4 is left for
    // the player.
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
    expect(page.toasts.map(({ message }) => message)).toEqual([
      'First Night unlocked.',
      'No Empty Seats unlocked.',
    ]);
  });

  // Each row breaks a rule of its own. The first also has two shows this week, like the last, so
  // it shows that energy is checked before the number of shows.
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
    // A copy, as comparing the state with itself would prove nothing. A refused show may not leave
    // half of its changes behind.
    const before = structuredClone(state);
    expect(() => settleShow(state.tour.schedule![0]!.id)).toThrow(message);
    expect(state).toEqual(before);
  });

  it('may have a song that nobody has heard, and that stays unreleased', () => {
    const secret = song({ status: 'unreleased', quality: 74 });
    const givenUp = song({ status: 'scrapped' });
    const out = song({});
    const schedule = [date(), date(), date()];
    const tour = onTour({ schedule }, { songs: [secret, givenUp, out] });
    // A scrapped song can be played as a debut too, the third one can't.
    expect(possibleDebuts()).toEqual([secret, givenUp]);
    expect(playShow(schedule[0]!.id, String(secret.id))!.liveDebut).toMatchObject({
      songId: secret.id,
      buzz: 7,
    });
    expect([secret.liveDebuts, secret.status, secret.streams]).toEqual([1, 'unreleased', 0]);
    expect(playShow(schedule[1]!.id, out.id)!.liveDebut).toBeUndefined();
    // Two shows are done by now, and a third in the same week would be refused.
    tour.showsThisWeek = 0;
    // The song has been played live before and still counts as a debut, with the same 7 buzz.
    expect(playShow(schedule[2]!.id, secret.id)!.liveDebut).toMatchObject({ buzz: 7 });
  });

  // 595 is what the same sold-out show costs above. On a shared bill, half of the 324 left after
  // costs is cut, which is 162. Without a lineup and a share, as in older careers, there is no
  // such cut and the operating cost is higher instead.
  test.each<[string, Partial<Tour>, operatingCost: number, headlinerCut: number]>([
    ['opens for somebody', { format: 'opening', lineup: [] }, 858.25, 0],
    ['shares the bill', { format: 'coheadline', lineup: [], playerGateShare: 0.5 }, 595, 162],
    ['shared it in an older career', { format: 'coheadline' }, 696.25, 0],
  ])('of somebody who %s', (_who, terms, operatingCost, headlinerCut) => {
    const inventory = createInventory(100, ga(10));
    Object.assign(inventory.lines[0]!, { sold: 100, gross: 1_000 });
    const stop = date({ inventory });
    onTour({ schedule: [stop], ...terms });
    settleShow(stop.id);
    expect(stop.ledger).toMatchObject({ operatingCost, headlinerCut });
  });
});

// Without staff, the limit lies between 0.29 and 0.31, and with a manager between 0.11 and 0.13.
// An event roll of 0 costs 500, and one of 0.99 brings 10 buzz where security and tech are on the
// road.
test.each<[TourStaffRole[], luck: number, event: number, cash: number, buzz: number]>([
  [[], 0.29, 0, -500, 0],
  [[], 0.31, 0, 0, 0],
  [['manager'], 0.13, 0, 0, 0],
  [['manager'], 0.11, 0, -500, 0],
  [['security', 'tech'], 0, 0.99, 0, 10],
])('with %j on the road and a luck of %d, something happens or not', (staff, luck, event, cash, buzz) => {
  const tour = onTour({ setup: { ...scaled('arena'), staff } }, { cash: 1_000, buzz: 0 });
  // The first roll decides whether something happens, the second what. Without an event, the
  // second may stay unused.
  const rolls = [luck, event];
  setChance(() => rolls.shift()!);
  triggerTourRandomEvent(tour);
  expect([state.cash, state.buzz, tour.upfrontCost]).toEqual([1_000 + cash, buzz, 0]);
});

describe('a tour that runs by itself', () => {
  it('plays two shows a week, which the review names, and pauses after a rest', () => {
    const events: WeeklyEventLog = [];
    const schedule = [date(), date(), date(), date({ scheduledWeek: 20 })];
    // The rest was in week 9, so nothing is played in week 10, though three dates are due.
    const tour = onTour({ schedule, autoRun: true, restWeek: 9 });
    cvtTourAutoWeek(events);
    expect(tour.showsThisWeek).toBe(0);
    state.week = 11;
    cvtTourAutoWeek(events);
    // Called twice in one week, it still stops at two shows. The third date stays scheduled,
    // although its week has passed, and the one in week 20 isn't due.
    cvtTourAutoWeek(events);
    expect(schedule.map(({ status }) => status)).toEqual([
      'completed',
      'completed',
      'scheduled',
      'scheduled',
    ]);
    const played = schedule.slice(0, 2);
    expect(events.map(eventText)).toEqual(
      played.map(({ city, netEarnings }) => `Show in ${city}: +${formatMoney(netEarnings)}`),
    );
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
    // A played date keeps its ledger but not its inventory. A cancelled one keeps the inventory,
    // with its batches emptied.
    expect(played).not.toHaveProperty('inventory');
    expect(cancelled!.inventory!.lines[0]!.batches).toEqual([]);
    expect(merch.map(({ linkedTourId }) => linkedTourId)).toEqual([null, 'tour-2']);
    expect(state.tourMilestones).toMatchObject({
      totalTours: 1,
      longestTour: { shows: 1, name: 'The Dawn' },
    });
    expect(state.posts[0]!.text).toContain('Just wrapped up the Dawn!');
  });

  it('as cancelled, even if no date is left that could be called off', () => {
    onTour({ schedule: [date({ status: 'cancelled' })] });
    cancelRemainingTour();
    // The cooldown is 5 here, against 10 after a tour that was played to its end.
    expect([state.tour.cooldown, state.tourHistory[0]!.cancelled]).toEqual([5, true]);
  });

  it('or is called off, and everybody has their money back', () => {
    const stop = date({ inventory: inventory() });
    // Matches the one batch of the helper: 4 tickets at 10 are 40.
    Object.assign(stop.inventory!.lines[0]!, { sold: 4, gross: 40 });
    onTour({ schedule: [stop] }, { cash: 7, buzz: 3, liveReputation: 20 });
    cancelRemainingTour();
    expect(state.tourHistory).toMatchObject([{ id: 'tour-1', cancelled: true, active: false, cities: 0 }]);
    expect(state.tourHistory[0]!.schedule[0]).toMatchObject({
      cancelledWeek: 10,
      inventory: { refunded: 40 },
    });
    // The 40 go back to the buyers without touching the cash of 7. Buzz falls from 3 to 0 and
    // reputation from 20 to 15.
    expect([state.cash, state.buzz, state.liveReputation, state.tour.cooldown]).toEqual([7, 0, 15, 5]);
    expect(state.tourMilestones.totalTours).toBe(0);
  });
});

it('counts the tours of its past once, and says nothing of them', () => {
  const past = (schedule: Partial<TourStop>[], fields: Partial<FinishedTour> = {}) =>
    ({ name: 'Dusk', cities: 3, earnings: 500_000, schedule, ...fields }) as FinishedTour;
  const played = { status: 'completed', ticketsSold: 98, maxCapacity: 100, city: 'Bergen' } as const;
  // One tour has a show with its figures, one has no recorded dates, and in one the only date was
  // cancelled. An empty schedule counts its 3 cities as shows and the cancelled one adds 0, so
  // there are 1 + 3 + 0.
  onTour({}, { tourHistory: [past([played]), past([]), past([{ status: 'cancelled' }])] });
  cvtEnsureTourExpansion();
  // The second call gives the totals of a single count, with 3 * 500,000 as the revenue. 98 of 100
  // seats are enough for a sold-out show.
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
