/*
 * Launches a planned tour, sets it on the road and checks that a batch of new dates needs enough
 * cash.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { plannedTour } from '../../../../testing/planned-tour';
import type { Tour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { launchTour } from '../draft/launch';
import { batch, batchCost, beginBatch, confirmBatch, previewRoute } from './batch';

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
  // One less than the cost, to test just below the limit.
  state.cash = batchCost(batch.value!) - 1;
  expect(confirmBatch).toThrow('available cash.');
  // Now the cash equals the cost exactly, which has to be enough and leaves 0.
  state.cash += 1;
  expect(confirmBatch()).toBe(true);
  expect(state.cash).toBe(0);
});
