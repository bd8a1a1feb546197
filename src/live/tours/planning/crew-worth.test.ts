/*
 * Compares what `crewOf` foretells for a plan with what the real rules then do to the launched
 * tour. One test plays whole tours with chance held still, the other repeats the road events of
 * one night thousands of times. Both set the chance first and then go through `setOut`.
 */
import { expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { playToTheEnd } from '../../../../testing/tour-to-the-end';
import { seeded, setChance } from '../../../core/chance';
import type { Tour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { changePlan } from '../draft/draft';
import { launchTour } from '../draft/launch';
import { triggerTourRandomEvent } from '../road-events';
import { planTour } from './begin';
import { crewOf } from './crew-worth';

/** Launches a tour with this crew. */
function setOut(staff: string[]) {
  recordPage();
  const songs = Array.from({ length: 12 }, () => song({ streams: 1e6, quality: 72 }));
  useCareer(career({ week: 100, fans: 60_000, buzz: 900, cash: 1e9, country: 'US', songs }));
  planTour();
  changePlan({ staff });
  // This has to come before the launch, which clears the draft that the forecast is made from.
  const foretold = crewOf(state.tourDraft!);
  launchTour();
  return { foretold, tour: state.tour as Tour };
}

it.each([[[]], [['tech']], [['stylist', 'manager']]])('foretells the nights of a tour with %j', (staff) => {
  setChance(() => 0.5);
  const { foretold, tour } = setOut(staff);
  playToTheEnd();
  expect(tour.schedule.map(({ reviewScore }) => reviewScore)).toEqual(
    tour.schedule.map(() => foretold.score),
  );
  expect(Math.abs(tour.fansGained / foretold.fans - 1)).toBeLessThan(0.05);
});

it('knows how often something goes wrong, and nobody who is hired makes that worse', () => {
  const nights = 8_000;
  for (const staff of [[], ['security'], ['tech'], ['manager', 'security']]) {
    // Each crew starts from the same seed, so a run can be repeated. Over 8,000 nights the share
    // strays by about 0.006 at most as a standard error, well inside the 0.015 allowed below.
    setChance(seeded('on the road'));
    const { foretold, tour } = setOut(staff);
    let wentWrong = 0;
    for (let night = 0; night < nights; night++) {
      // Emptied each time, so that the first entry can only be news of this night.
      state.stageNights = [];
      triggerTourRandomEvent(tour, tour.schedule[0]!);
      if (/broke down|failure|rushed/.test(state.stageNights[0]?.news ?? '')) wentWrong += 1;
    }
    expect(Math.abs(wentWrong / nights - foretold.trouble)).toBeLessThan(0.015);
    for (const { worth } of foretold.roles) expect(worth.trouble).toBeLessThanOrEqual(0);
  }
});
