import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Tour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { question } from '../../../shell/overlays/question';
import { beginBatch, chooseRoute, confirmBatch, previewRoute, takeLeftOut } from '../booking/batch';
import { bookNight } from '../booking/book-night';
import { resultOfNight, smallerHall } from '../booking/night-result';
import { batch } from '../booking/route-in-work';
import { checkLaunch, checkStep } from '../draft/checks';
import { changePlan, type TourDraft } from '../draft/draft';
import { launchTour } from '../draft/launch';
import { outlook } from '../draft/outlook';
import { isLoss, resultOf } from '../draft/propose';
import { quote } from '../draft/quote';
import { changeSection } from '../draft/sections';
import { acceptOffer, makeOffer } from '../lineup/offers';
import { conflicts } from '../route/route';
import { cvtTourSellWeek } from '../sell-week';
import { settleShow } from '../settle-show';
import { venueWithId } from '../venues/venue-catalogue';
import { chooseFormat, planTour, setSaleWeeks } from './begin';
import { cvtTourBeginRoad } from './begin-road';
import { ENOUGH, worthATour } from './worth-a-tour';

let page: PageRecord;
const plan = (): TourDraft => state.tourDraft!;
const tour = (): Tour => state.tour as Tour;

beforeEach(() => {
  page = recordPage();
  const songs = [1, 2, 3, 4, 5, 6].map((streams) => song({ streams }));
  useCareer(career({ week: 10, cash: 60_000, fans: 4_000, buzz: 40, country: 'UK', songs }));
  planTour();
});

const book = (id: string, week: number, seats?: number) => {
  const venue = venueWithId(id)!;
  bookNight('draft', { venue, week, seats: seats ?? venue.cap });
};

it('proposes a whole tour that can be launched as it is', () => {
  expect(plan().stops.length).toBeGreaterThanOrEqual(3);
  expect(plan().stops.every(({ countryId }) => countryId === 'GB')).toBe(true);
  expect(plan().setlistOrder.at(-1)).toBe(state.songs[5]!.id);
  const { total } = quote(plan());
  launchTour();
  expect([state.cash, state.tourDraft]).toEqual([60_000 - total, null]);
  expect(tour()).toMatchObject({
    phase: 'selling',
    launchWeek: 10,
    schemaVersion: 3,
    upfrontCost: total,
    playerGateShare: 1,
    region: { id: 'EU' },
  });
  const { inventory, venueCapacity, calendar } = tour().schedule[0]!;
  expect(inventory!.lines.reduce((seats, line) => seats + line.capacity, 0)).toBeGreaterThan(
    venueCapacity! * 0.98,
  );
  expect(calendar).toBeDefined();
  expect(page.toasts.at(-1)).toMatchObject({ title: 'Tour Launched' });
});

it('brings what the store has in stock', () => {
  const merch = [1, 2].map((id) => ({
    id,
    type: 'tshirt',
    name: 'Shirt',
    price: 30,
    stock: id === 1 ? 40 : 0,
  }));
  Object.assign(state, { merch, tourDraft: null });
  planTour();
  expect(plan().merchItemIds).toEqual(['1']);
});

it.each(['US', 'UK', 'SE', 'RW'])('proposes no loss to whoever has a few thousand fans: %s', (country) => {
  Object.assign(state, { country, cash: 20_000, fans: 3_000, buzz: 150, tourDraft: null });
  planTour();
  expect(plan().stops.length).toBeGreaterThanOrEqual(3);
  expect(isLoss(resultOf(plan()), quote(plan()).total)).toBe(false);
});

it.each([
  ['a star', 12_000_000, 2],
  ['whoever fills arenas', 400_000, 1],
])('takes %s around the world, one region after the other', (_who, fans, regionsAtOnce) => {
  Object.assign(state, { country: 'US', cash: 1e8, fans, buzz: 5_000 });
  const regions = new Set<string>();
  for (const tours of [1, 2, 3]) {
    state.tourDraft = null;
    planTour();
    const { stops } = plan();
    expect(resultOf(plan())).toBeGreaterThan(0);
    for (const { regionId } of stops) regions.add(regionId);
    expect(regions.size).toBeGreaterThanOrEqual(tours === 1 ? regionsAtOnce : tours);
    state.tourHistory.unshift({ schedule: stops } as never);
  }
});

it('proposes other cities after a tour', () => {
  Object.assign(state, { country: 'US', cash: 1e6, fans: 100_000, tourDraft: null });
  planTour();
  const before = plan().stops;
  const past = { name: 'Before', year: 2024, schedule: before.map((stop) => ({ ...stop, performed: true })) };
  Object.assign(state, { tourDraft: null, tourHistory: [past] });
  planTour();
  const again = plan().stops.filter(({ city }) => before.some((stop) => stop.city === city));
  expect(plan().stops.length).toBeGreaterThan(4);
  expect(again.length).toBeLessThan(before.length / 2);
});

it('gives every tour a name of its own', () => {
  state.songs.forEach((known, place) => {
    known.title = `Song ${place}`;
  });
  const names = [0, 1, 2].map(() => {
    state.tourDraft = null;
    planTour();
    state.tourHistory.unshift({ name: plan().title, schedule: [] } as never);
    return plan().title;
  });
  expect(names.slice(1)).toEqual(['Song 5 Tour', 'Song 4 Tour']);
});

it('names the smaller hall of a city in which a night would lose less', () => {
  Object.assign(state, { country: 'US', fans: 3_000, tourDraft: null });
  planTour();
  changePlan({ stops: [] });
  const venue = venueWithId('msg')!;
  const night = { venue, week: 30, seats: venue.cap };
  const better = smallerHall('draft', night)!;
  expect(resultOfNight('draft', night)).toBeLessThan(-50_000);
  expect(better.hall.city).toBe(venue.city);
  expect(better.result).toBeGreaterThan(0);
});

it.each(['US', 'UK', 'NG', 'JP', 'PL'])('pays for whoever is advised to plan one: %s', (country) => {
  expect(worthATour()).toBeUndefined();
  Object.assign(state, { country, ...ENOUGH, tourDraft: null });
  expect(worthATour()?.advice).toBeDefined();
  planTour();
  expect(outlook(plan()).net).toBeGreaterThan(quote(plan()).total);
  launchTour();
  expect(worthATour()).toBeUndefined();
});

it('finds the plan as it was left, with its dates after the sale', () => {
  changePlan({ title: 'Half Done', rehearsalCost: 5_000, rehearsalLevel: 1 });
  const weeks = plan().stops.map(({ scheduledWeek }) => scheduledWeek);
  state.week += 20;
  planTour();
  expect(plan()).toMatchObject({ title: 'Half Done', rehearsalCost: 5_000 });
  expect(plan().stops.map(({ scheduledWeek }) => scheduledWeek)).toEqual(weeks.map((week) => week + 20));
  setSaleWeeks(12);
  expect([plan().saleWeeks, plan().stops[0]!.scheduledWeek]).toEqual([8, 38]);
  setSaleWeeks(3);
  expect(plan().stops[0]!.scheduledWeek).toBe(33);
  expect(() => checkStep(plan(), 2)).not.toThrow();
});

it.each<[string, Partial<TourDraft>]>([
  ['Give your tour a name.', { title: ' ' }],
  ['Select at least five released songs.', { setlistOrder: [1, 2, 3, 4] }],
  ['Name the artist sharing the bill.', { format: 'support' }],
  ['Book at least one date.', { stops: [] }],
  ['A world tour needs dates in at least two countries.', { reach: 'world' }],
])('says "%s"', (message, change) => {
  changePlan(change);
  expect(() => checkLaunch(plan())).toThrow(message);
  expect(launchTour).toThrow(message);
  expect([state.cash, state.tour.active]).toEqual([60_000, false]);
});

it('takes nothing from whoever lacks a dollar, and all from whoever has just enough', () => {
  const { total } = quote(plan());
  state.cash = total - 1;
  expect(launchTour).toThrow('Not enough cash for the prepaid setup.');
  state.cash = total;
  launchTour();
  expect(state.cash).toBe(0);
  expect(() => planTour()).not.toThrow();
  expect(state.tourDraft).toBeNull();
});

it('keeps the sections of a hall together at all its seats', () => {
  changeSection('vip', { pct: 50 });
  changeSection('floor', { enabled: false });
  changeSection('ga', { pct: 97 });
  const shares = plan().ticketTiers.filter(({ enabled }) => enabled);
  expect(shares.reduce((sum, { pct }) => sum + pct, 0)).toBe(100);
  expect(() => checkStep(plan(), 2)).not.toThrow();
});

it('books nights where the plan has room for them', () => {
  changePlan({ stops: [], reach: 'regional', saleWeeks: 2 });
  expect(() => book('olympia', 11)).toThrow('Choose a week after the remaining selling period.');
  expect(() => book('olympia', 12, 2_001)).toThrow('Open capacity must fit this venue.');
  book('olympia', 12);
  book('wembley', 12, 500);
  // The theatre still has most of the seats on sale.
  expect(plan().scale).toBe('theater');
  expect(() => book('olympia', 12)).toThrow('At most two shows per game week.');
  expect(() => book('tokyo_dome', 20)).toThrow('A regional tour stays in its original region.');
  changePlan({ reach: 'national' });
  expect(() => book('wembley', 20)).toThrow('A single-country run stays in France.');
  changePlan({ format: 'residency' });
  expect(() => book('paradiso', 20)).toThrow('A single-country run stays in France.');
  expect(state.cash).toBe(60_000);
});

it('books a night of a running tour at once, the longer way included', () => {
  launchTour();
  const nights = tour().schedule.length;
  Object.assign(state, { cash: 400_000 });
  const venue = venueWithId('tokyo_dome')!;
  tour().reach = 'world';
  const before = tour().upfrontCost;
  bookNight('active', { venue, week: 30, seats: 9_000 });
  const paid = 400_000 - state.cash;
  // The venue, basic lights, and the way to another region.
  expect(paid).toBe(220_000 + 1_000 + 20_000);
  expect(tour().upfrontCost - before).toBe(paid);
  expect(tour().schedule.at(-1)).toMatchObject({ bookingCost: paid, addedWeek: 10, maxCapacity: 9_000 });
  expect(() => bookNight('active', { venue, week: 31, seats: 9_000 })).toThrow('Not enough cash');
  expect(tour().schedule).toHaveLength(nights + 1);
});

it('builds twenty dates on two continents, with an act that shares the bill', () => {
  changePlan({ stops: [], reach: 'world' });
  chooseFormat('coheadline');
  makeOffer({ name: 'Juno', totalFans: 0, buzz: 0 } as never, 'headline');
  acceptOffer();
  expect(plan().partner).toBe('Juno');
  beginBatch('draft');
  chooseRoute({ count: 20, countries: ['FR', 'JP'], type: 'club' });
  previewRoute();
  expect(plan().stops).toHaveLength(0);
  expect(confirmBatch()).toBe(true);
  expect(batch.value).toBeNull();
  expect(conflicts(plan().stops, plan().lineup)).toEqual([]);
  state.cash = 10_000_000;
  launchTour();
  expect(tour()).toMatchObject({ totalStops: 20, playerGateShare: 0.5, opener: { name: 'Juno' } });
});

it('gives the chosen cities back to whoever thought of a residency', () => {
  changePlan({ isProposed: false });
  const halls = () => plan().stops.map(({ venueId }) => venueId);
  const [route, reach] = [halls(), plan().reach];
  chooseFormat('residency');
  expect(new Set(halls())).toEqual(new Set([route[0]]));
  expect(() => checkStep(plan(), 2)).not.toThrow();
  setSaleWeeks(8);
  chooseFormat('headline');
  expect([halls(), plan().reach]).toEqual([route, reach]);
  expect(plan().stops[0]!.scheduledWeek).toBe(18);
});

it.each([40_000, 200_000, 1e6])(
  'leads from a suggested tour into no losing residency, with %i fans',
  (fans) => {
    Object.assign(state, {
      fans,
      buzz: 5 * Math.sqrt(fans),
      cash: fans * 10,
      country: 'US',
      tourDraft: null,
    });
    planTour();
    const halls = plan().stops.map(({ venueId }) => venueId);
    chooseFormat('residency');
    expect(new Set(plan().stops.map(({ city }) => city)).size).toBe(1);
    expect(resultOf(plan())).toBeGreaterThan(0);
    chooseFormat('headline');
    expect(plan().stops.map(({ venueId }) => venueId)).toEqual(halls);
  },
);

it.each([
  ['US', 5_000, 10_000],
  ['US', 200_000, 1e6],
  ['US', 1e6, 4e6],
  ['PL', 40_000, 40_000],
])('proposes the halls that bring most: in %s, %i fans earn over $%i', (country, fans, least) => {
  Object.assign(state, { fans, buzz: 5 * Math.sqrt(fans), cash: fans * 20, country, tourDraft: null });
  planTour();
  const { sold, seats } = outlook(plan());
  expect(resultOf(plan())).toBeGreaterThan(least);
  expect(sold).toBeGreaterThanOrEqual(seats / 2);
});

it('goes to other cities when a tour that began as a residency becomes another one', () => {
  Object.assign(state, { fans: 100_000, cash: 1e6, country: 'US' });
  const cities = () => new Set(plan().stops.map(({ city }) => city)).size;
  state.tourDraft = null;
  planTour('residency');
  expect(cities()).toBe(1);
  chooseFormat('headline');
  expect(cities()).toBeGreaterThan(2);
});

it('plays only a few shows on a promo run, with the stage that the player has chosen', () => {
  Object.assign(state, { fans: 900_000, cash: 5e6, country: 'US', tourDraft: null });
  planTour();
  const nights = plan().stops.length;
  expect(nights).toBeGreaterThan(4);
  changePlan({ production: 'hologram' });
  chooseFormat('promo');
  expect([plan().stops.length, plan().production]).toEqual([3, 'hologram']);
  chooseFormat('headline');
  expect(plan().stops).toHaveLength(nights);
});

it('asks before the hub changes a plan that waits, and keeps its cities through a new start', () => {
  const halls = () => plan().stops.map(({ venueId }) => venueId);
  const route = halls();
  planTour('residency');
  expect([plan().format, halls()]).toEqual(['headline', route]);
  expect(question.value).toMatchObject({ title: 'Change your plan to: Residency?' });
  question.value!.onConfirm!();
  expect(new Set(halls()).size).toBe(1);
  useCareer(structuredClone(state));
  chooseFormat('headline');
  expect(halls()).toEqual(route);
});

it('flies overseas once, and stays for more nights where there are few halls', () => {
  changePlan({ stops: [], reach: 'world' });
  beginBatch('draft');
  chooseRoute({ count: 20, countries: ['BR', 'GB'], type: 'theater' });
  previewRoute();
  const { dates } = batch.value!;
  const changes = (place: 'regionId' | 'city') =>
    dates.filter((date, index) => index > 0 && date[place] !== dates[index - 1]![place]).length;
  expect(dates[0]).toMatchObject({ city: 'London' });
  expect([changes('regionId'), changes('city')]).toEqual([
    1,
    new Set(dates.map(({ city }) => city)).size - 1,
  ]);
});

it('plays in every country that was chosen, however many halls the first one has', () => {
  changePlan({ stops: [], reach: 'world' });
  beginBatch('draft');
  chooseRoute({ count: 10, countries: ['US', 'BR'], type: 'theater' });
  previewRoute();
  const inBrazil = batch.value!.dates.filter(({ countryId }) => countryId === 'BR');
  expect([batch.value!.dates.length, inBrazil.length]).toEqual([10, 3]);
});

it('adds a batch to a running tour, paid to the dollar', () => {
  launchTour();
  const nights = tour().schedule.length;
  state.cash = 200_000;
  const before = tour().upfrontCost;
  beginBatch('active');
  chooseRoute({ countries: ['GB'], startWeek: 20 });
  previewRoute();
  // Some dates would lose money. A player who wants ten nights can still book them all.
  takeLeftOut();
  confirmBatch();
  const added = tour().schedule.slice(nights);
  expect(added).toHaveLength(10);
  expect(added.reduce((sum, { bookingCost }) => sum + bookingCost!, 0)).toBe(200_000 - state.cash);
  expect(tour().upfrontCost - before).toBe(200_000 - state.cash);
  expect(added.every(({ inventory }) => inventory)).toBe(true);
});

it('takes in a club what people pay in clubs, whatever else is on the tour', () => {
  const clubs = () => outlook(plan()).nights.slice(0, 3);
  const alone = clubs();
  changePlan({ reach: 'regional' });
  book('ovo_hydro', 40);
  expect(plan().scale).toBe('arena');
  expect(clubs()).toEqual(alone);
});

it('foretells what a night brings', () => {
  changePlan({ stops: plan().stops.slice(0, 1), saleWeeks: 1 });
  const { net, sold } = outlook(plan());
  launchTour();
  const [show] = tour().schedule;
  while (state.week < show!.scheduledWeek) {
    state.week += 1;
    cvtTourSellWeek();
  }
  cvtTourBeginRoad();
  setChance(() => 0.5);
  settleShow(show!.id);
  expect([show!.ticketsSold, show!.netEarnings]).toEqual([sold, net]);
  expect(sold).toBeGreaterThan(0);
});
