import { beforeEach, describe, expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { playToTheEnd } from '../../../../testing/tour-to-the-end';
import { setChance } from '../../../core/chance';
import type { Tour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { changePlan } from '../draft/draft';
import { launchTour } from '../draft/launch';
import { planTour } from '../planning/begin';
import { nightIn } from '../route/planned-stop';
import { cvtTourSellWeek } from '../sell-week';
import { venueWithId } from '../venues/venue-catalogue';
import {
  affordable,
  batchCost,
  beginBatch,
  confirmBatch,
  dropFromBatch,
  keepInBatch,
  previewRoute,
  takeLeftOut,
  whyNotBook,
} from './batch';
import { bookNight, freeWeek } from './book-night';
import { broughtBy, payingNights, resultOfNight } from './night-result';
import { batch } from './route-in-work';
import { targetOf } from './target';

const tour = () => state.tour as Tour;

function onTour(fans: number, stay = false, country = 'US'): void {
  recordPage();
  const songs = Array.from({ length: 12 }, () => song({ streams: fans * 15, quality: 72 }));
  useCareer(career({ week: 100, fans, buzz: 5 * Math.sqrt(fans), cash: 1e9, country, songs }));
  planTour();
  if (stay) changePlan({ stops: state.tourDraft!.stops.slice(0, 1) });
  launchTour();
  tour().phase = 'on_road';
}

beforeEach(() => setChance(() => 0.5));

describe('a tour that is on the road', () => {
  it.each([20_000, 100_000, 1e6, 1e7])('goes on as proposed and pays, with %i fans', (fans) => {
    onTour(fans);
    playToTheEnd();
    beginBatch('active');
    previewRoute();
    const { dates } = batch.value!;
    expect(Math.min(...dates.map(({ scheduledWeek }) => scheduledWeek))).toBeGreaterThan(state.week + 4);
    const [cost, foretold] = [batchCost(batch.value!), broughtBy('active', dates)];
    confirmBatch();
    const brought = playToTheEnd();
    expect(brought).toBeGreaterThan(cost);
    expect(Math.abs(foretold / brought - 1)).toBeLessThan(0.1);
  });

  it.each([
    ['SE', 1e6],
    ['JP', 300_000],
  ])('proposes nights that pay where the large halls are played: %s with %i fans', (country, fans) => {
    onTour(fans, false, country);
    playToTheEnd();
    beginBatch('active');
    previewRoute();
    const { dates } = batch.value!;
    expect(broughtBy('active', dates)).toBeGreaterThan(batchCost(batch.value!));
    takeLeftOut();
    expect(batch.value!.dates).toHaveLength(10);
  });

  it('says that the dates are too expensive, and offers those that can be paid', () => {
    onTour(100_000);
    playToTheEnd();
    beginBatch('active');
    previewRoute();
    expect(whyNotBook(batch.value!)).toBeNull();
    state.cash = batchCost(batch.value!) / 2;
    expect(whyNotBook(batch.value!)).toContain('You need');
    const dates = affordable(batch.value!);
    expect(dates.length).toBeGreaterThan(0);
    expect(dates.length).toBeLessThan(batch.value!.dates.length);
    keepInBatch(dates);
    expect(whyNotBook(batch.value!)).toBeNull();
    expect(confirmBatch()).toBe(true);
    expect(state.cash).toBeGreaterThanOrEqual(0);
  });

  it('keeps a route that was being changed when the phone closed the game, until it is booked', () => {
    onTour(20_000);
    beginBatch('active');
    previewRoute();
    dropFromBatch(batch.value!.dates[0]!.id);
    const { dates } = batch.value!;
    useCareer(structuredClone(state));
    beginBatch('active');
    expect(batch.value!.dates).toEqual(dates);
    confirmBatch();
    beginBatch('active');
    expect(batch.value!.dates).toEqual([]);
  });

  it('leaves out the nights that nobody would come to', () => {
    onTour(1e6);
    playToTheEnd();
    beginBatch('active');
    previewRoute();
    const [fresh] = batch.value!.dates.toSorted((one, other) => other.maxCapacity - one.maxCapacity);
    const seen = venueWithId(tour().schedule[0]!.venueId)!;
    const again = [1, 2, 3, 4, 5, 6, 7, 8].map((night) => ({
      ...nightIn(seen, fresh!.scheduledWeek + night),
      id: `${night}`,
    }));
    keepInBatch([fresh!, ...again]);
    expect(broughtBy('active', batch.value!.dates)).toBeLessThan(batchCost(batch.value!));
    expect(payingNights('active', batch.value!.dates)).toEqual([fresh]);
  });

  it('knows what a second night in a city brings, where many have a ticket for the first', () => {
    const second = (isBooked: boolean) => {
      onTour(412_000, true);
      const [first] = tour().schedule;
      for (state.week = 101; state.week < 104; state.week++) cvtTourSellWeek();
      cvtTourSellWeek();
      const venue = venueWithId(first!.venueId)!;
      const night = { venue, seats: venue.cap, week: first!.scheduledWeek + 4 };
      const foretold = resultOfNight('active', night);
      if (isBooked) bookNight('active', night);
      return { foretold, left: playToTheEnd() - tour().upfrontCost };
    };
    const [without, booked] = [second(false), second(true)];
    expect(booked.foretold).toBeLessThan(-10_000);
    expect((booked.left - without.left) / booked.foretold).toBeCloseTo(1, 1);
  });
});

it('proposes no week that is full, and none without a sale', () => {
  onTour(412_000);
  const hall = venueWithId(tour().schedule[0]!.venueId)!;
  const { goodWeek } = targetOf('active')!;
  const free = freeWeek('active', { venue: hall, seats: hall.cap }, goodWeek);
  expect(free).toBeGreaterThanOrEqual(state.week + 6);
  const room = () => freeWeek('active', { venue: hall, seats: 100 }, free);
  while (room() === free) bookNight('active', { venue: hall, seats: 100, week: free });
  expect(tour().schedule.filter(({ scheduledWeek }) => scheduledWeek === free)).toHaveLength(2);
});
