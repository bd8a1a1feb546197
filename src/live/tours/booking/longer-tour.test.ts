import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { plannedTour } from '../../../../testing/planned-tour';
import type { Tour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { launchTour } from '../draft/launch';
import { venueWithId } from '../venues/venue-catalogue';
import { batchCost, beginBatch, confirmBatch, previewRoute, whyNotBook } from './batch';
import { bookNight, freeWeek } from './book-night';
import { batch } from './route-in-work';
import { targetOf } from './target';

const tour = () => state.tour as Tour;

beforeEach(() => {
  recordPage();
  const songs = Array.from({ length: 12 }, () => song());
  useCareer(career({ week: 100, fans: 100_000, cash: 1e9, country: 'US', songs }));
  state.tourDraft = plannedTour();
  launchTour();
  tour().phase = 'on_road';
});

it('books no route that the player cannot pay for', () => {
  beginBatch('active');
  previewRoute();
  expect(whyNotBook(batch.value!)).toBeNull();
  state.cash = batchCost(batch.value!) - 1;
  expect(whyNotBook(batch.value!)).toContain('You need');
  expect(confirmBatch).toThrow('available cash.');
  state.cash += 1;
  expect(confirmBatch()).toBe(true);
  expect(state.cash).toBe(0);
});

it('proposes no week that is full, and none without a sale', () => {
  const hall = venueWithId(tour().schedule[0]!.venueId)!;
  const { goodWeek } = targetOf('active')!;
  const free = freeWeek('active', { venue: hall, seats: hall.cap }, goodWeek);
  expect(free).toBeGreaterThanOrEqual(state.week + 6);
  const room = () => freeWeek('active', { venue: hall, seats: 100 }, free);
  while (room() === free) bookNight('active', { venue: hall, seats: 100, week: free });
  expect(tour().schedule.filter(({ scheduledWeek }) => scheduledWeek === free)).toHaveLength(2);
});
